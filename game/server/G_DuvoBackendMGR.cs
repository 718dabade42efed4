using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// The client of the game server. Nothing is sent yet: changes raise the flags of their documents and wait.
/// What its save cycle and sign-in must keep to is written where they will stand.
/// </summary>
public partial class G_DuvoBackendMGR : G_SimpleMGR<G_DuvoBackendMGR>
{
    public enum GT_DuvoServerResultCode
    {
        Success, AccountSettingFailed, Maintenance, HttpOrNetworkError, EmptyDownloadText, Error400, Error401, Error404, TooManyRequest, TimedOut,
        Error_Empty_InDate, Failed,
    }

    /// <summary>UTC; runs on with the device's clock until the server has told its own.</summary>
    public DateTime m_vServerTime = Time.UtcNow;
    public bool m_bInitDaily, m_bInitWeekly, m_bInitMonthly;
    public bool m_bLoginState, m_bInitComplete, m_bSyncEnable, m_bConnectionState;
    public string m_strUserID = "";

    public DateTime a_vServerTime { get => m_vServerTime; set => m_vServerTime = value; }
    public bool a_bInitDaily => m_bInitDaily;
    public bool a_bInitWeekly => m_bInitWeekly;
    public bool a_bInitMonthly => m_bInitMonthly;
    public bool a_bLoginState { get => m_bLoginState; set => m_bLoginState = value; }

    public void Init()
    {
        if (!m_bInitComplete)
            Initalize();
    }

    public JsonNode? GetData(ref JsonNode? vData, string strKey) => (vData as JsonObject)?[strKey];

    public DateTime UnixTimeToDateTime(long iUnixTimeStamp) => G_ServerText.ToTime(iUnixTimeStamp);

    public long DateTimeToUnixTimeStamp(DateTime vDateTime) => G_ServerText.ToStamp(vDateTime);

    /// <summary>Sends an event log, once a player is signed in.</summary>
    /// <param name="arrayPairs">Names and values by turns.</param>
    public void InsertLog(string strType, string[] arrayPairs) { }

    public void PushNotificationInit() => Log.Info("G_DuvoBackendMGR :: PushNotificationInit :: no push service on this device");

    public void UpdateUserAdData(Action<GT_DuvoServerResultCode>? vOnResult) => vOnResult?.Invoke(GT_DuvoServerResultCode.AccountSettingFailed);

    public void UpdateUserInstanceData(Action<GT_DuvoServerResultCode>? vOnResult) => vOnResult?.Invoke(GT_DuvoServerResultCode.AccountSettingFailed);

    /// <summary>Asks for the server's clock.</summary>
    public IEnumerator GetServerTime()
    {
        yield break;
    }

    /// <summary>
    /// Will renew daily, weekly and monthly contents when their time has come. It notes the visit already:
    /// who was last here before an exchange event began loses the tickets of that event.
    /// </summary>
    public IEnumerator CheckInitializeRefreshContents()
    {
        G_UserDataMGR.a_instance.a_vUserAccountData.a_vLastAccessTime = m_vServerTime;
        G_UserDataMGR.a_instance.SaveUserAccountData();
        yield break;
    }

    /// <summary>Gives what the time away has earned.</summary>
    public void CheckOfflineReward(Action? vOnFinish) => vOnFinish?.Invoke();

    public void UpdateUserRankingData(GT_RankingType eType) { }
}
