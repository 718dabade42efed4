namespace Lanternfall;

public partial class G_DuvoBackendMGR
{
    /// <summary>Sends an event log, once a player is signed in. Nobody waits for it.</summary>
    /// <param name="strParams">Names and values by turns.</param>
    public void InsertLog(string strType, string[] strParams)
    {
        if (m_strUserID.Length == 0 || m_bSignedOut)
            return;
        string strCollection = strType.Replace(' ', '-').ToLowerInvariant();
        string strContent = string.Join(", ", strParams.Chunk(2).Where(static v => v.Length == 2).Select(static v => $"{v[0]} : {v[1]}"));
        StartRoutine(Post("/logs/insert-one", Body(("collection", strCollection), ("content", strContent)), null));
    }
}
