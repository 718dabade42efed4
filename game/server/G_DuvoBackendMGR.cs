using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// The client of the game server: who is signed in, what the server has said, and every request. A request is a
/// routine that answers its caller once. Read Requests.cs first, then SaveCycle.cs and SignInLoad.cs.
/// </summary>
public partial class G_DuvoBackendMGR : G_SimpleMGR<G_DuvoBackendMGR>
{
    public enum GT_WebRequsetType { GET, POST }

    public enum GT_DuvoServerResultCode
    {
        Success, AccountSettingFailed, Maintenance, HttpOrNetworkError, EmptyDownloadText, Error400, Error401, Error404, TooManyRequest, TimedOut,
        Error_Empty_InDate, Failed,
    }

    public enum GT_DuvoServerErrorCode { Error400 = 400, Error401 = 401, Error404 = 404, Error503 = 503 }

    public enum GT_ProtocolState { None, Wait, Success, Fail }

    /// <summary>Nicknames that pass a closed server; a setting of the build.</summary>
    public static readonly HashSet<string> m_vWhiteList = [];

    public bool m_bInitComplete, m_bSyncEnable, m_bConnectionState;
    public string m_strUserID = "", m_strAuthToken = "";

    /// <summary>The message after which the game can only end. While it is open no second one is needed.</summary>
    G_UIMessageBoxCtrl? m_vLastMessage;

    /// <summary>The checks of the start are done.</summary>
    public bool a_bInitComplete { get => m_bInitComplete; set => m_bInitComplete = value; }

    /// <summary>Changes may be saved on the server.</summary>
    public bool a_bSyncEnable { get => m_bSyncEnable; set => m_bSyncEnable = value; }

    /// <summary>The server has said that it is open, and nothing since that it isn't.</summary>
    public bool a_bConnectionState => m_bConnectionState;

    public string a_strUserID { get => m_strUserID; set => m_strUserID = value; }

    /// <summary>Proves who asks. Kept in memory only, and never written to a log.</summary>
    public string a_strAuthToken { get => m_strAuthToken; set => m_strAuthToken = value; }

    /// <summary>Set by the chat strip once it has begun to listen.</summary>
    public bool a_bConnectedChat { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Host.Current.Closing = SaveBeforeClosing;
    }

    public void Init()
    {
        if (m_bInitComplete)
            return;
        Initalize();
        StartRoutine(UpdateServerTime());
    }

    public static JsonNode? GetData(JsonNode? vData, string strKey) => (vData as JsonObject)?[strKey];

    public static DateTime UnixTimeToDateTime(long iUnixTimeStamp) => G_ServerText.ToTime(iUnixTimeStamp);

    public static long DateTimeToUnixTimeStamp(DateTime vDateTime) => G_ServerText.ToStamp(vDateTime);

    public bool IsWhiteList() => G_UserDataMGR.m_vUserBaseData is { } vBase && m_vWhiteList.Contains(vBase.m_strNickname);

    /// <summary>Whether somebody is signed in.</summary>
    public bool CheckCommonRequestCondition() => m_strUserID.Length > 0 && m_strAuthToken.Length > 0;

    /// <summary>Tells the player what ends the game.</summary>
    public void OnCommonErrorProcess(GT_DuvoServerResultCode eResult)
    {
        EditorLog($"G_DuvoBackendMGR :: {eResult}", 2);
        string? strText = eResult switch
        {
            GT_DuvoServerResultCode.Maintenance => "text_key_server_error_offline",
            GT_DuvoServerResultCode.Error401 or GT_DuvoServerResultCode.Error_Empty_InDate => "text_key_server_error_server_info_access_denine",
            _ => null,
        };
        if (strText is not null)
        {
            m_bConnectionState = false;
            EndGame("text_key_server_error_title", G_Text.Get(strText));
        }
        else if (eResult == GT_DuvoServerResultCode.HttpOrNetworkError)
            EndGame("text_key_server_error_title", G_Text.Get("text_key_server_error_no_answer"));
    }

    /// <summary>
    /// A message whose button quits. Only the first of several shows: a server that is gone fails every document,
    /// and each of them would bring its own.
    /// </summary>
    void EndGame(string strTitleKey, string strText, Action? vFirst = null)
    {
        EditorLog($"G_DuvoBackendMGR :: {strText}", 2);
        // Who has left has his farewell on the screen.
        if (m_vLastMessage == null && !m_bSignedOut)
            m_vLastMessage = ShowMessage(strTitleKey, strText, () =>
            {
                vFirst?.Invoke();
                Host.Current.Quit();
            }, bQuitByBack: false);
    }

    static G_UIMessageBoxCtrl? ShowMessage(string strTitleKey, string strText, Action? vConfirm = null, bool bQuitByBack = true)
    {
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        return vScene == null ? null : vScene.CreateMessageBox(true, G_Text.Get(strTitleKey), strText, vConfirm, null, bQuitByBack);
    }
}
