namespace Lanternfall;

// Signing in decides whose copy of the records is newer, the device's or the server's.
public partial class G_DuvoBackendMGR
{
    /// <summary>
    /// Will load the player's documents. <see cref="G_UserDataMGR.m_strSignInUnfinished"/> is set to "load" and
    /// flushed before the device's records are wiped, and removed after the last answer: a start that finds it
    /// takes the server's copy for the newest, however the levels compare. Where the server's copy isn't newer,
    /// the device keeps its own level and experience and flags the account.
    /// </summary>
    IEnumerator CheckAndLoadData()
    {
        yield break;
    }

    /// <summary>
    /// Will write a new account's documents. The mark is "create" from the accepted nickname on: the next
    /// sign-in then inserts only what the server answers with "not found". Each insert is repeated until it is
    /// answered; none may be missing when the game begins. The account's own insert adds one point of
    /// experience, which makes the server's copy newer than a wiped device.
    /// </summary>
    IEnumerator CreateNewUserDB()
    {
        yield break;
    }
}
