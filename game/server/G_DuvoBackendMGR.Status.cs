using System.Text.Json.Nodes;

namespace Lanternfall;

// Is the server there, what time is it, may this version play, and may this player?
public partial class G_DuvoBackendMGR
{
    readonly Dictionary<GT_ServerIndex, G_ServerDataClass> m_dicServerList = [];
    int m_iServerVersion;

    /// <summary>How often the time was asked for, and which of these questions was the last to be answered.</summary>
    int m_iTimeAsked, m_iTimeTold;

    /// <summary>UTC; runs on with the game's clock until the server has told its own.</summary>
    public DateTime m_vServerTime = Time.UtcNow;

    public DateTime a_vServerTime { get => m_vServerTime; set => m_vServerTime = value; }

    /// <summary>The only way back to a connection.</summary>
    public IEnumerator GetServerStatus(Action<bool>? vOnResult) => Get("/status", (eCode, vData) =>
    {
        if (eCode != GT_DuvoServerResultCode.Success)
            OnCommonErrorProcess(eCode);
        else
            m_bConnectionState = vData.Text("status") == "1";
        vOnResult?.Invoke(eCode == GT_DuvoServerResultCode.Success && m_bConnectionState);
    });

    /// <summary>Asks for the server's clock. Without a connection nothing is sent and nothing answered.</summary>
    public IEnumerator GetServerTime(Action<bool>? vOnResult = null)
    {
        double dAsked = Time.RealNow;
        int iQuestion = ++m_iTimeAsked;
        return !m_bConnectionState ? Nothing() : Get("/server-time", (eCode, vData) =>
        {
            bool bTold = G_ServerText.TryLong(vData.Text("timestamp"), out long iTime) && eCode == GT_DuvoServerResultCode.Success;
            if (bTold && iQuestion > m_iTimeTold)
            {
                // Overtaken answers would bring back the time before a sleep, which then counted twice.
                m_iTimeTold = iQuestion;
                SetServerTime(UnixTimeToDateTime(iTime), TimeSpan.FromSeconds(Time.RealNow - dAsked));
            }
            else if (eCode != GT_DuvoServerResultCode.Success)
                OnCommonErrorProcess(eCode);
            vOnResult?.Invoke(bTold);
        });
    }

    /// <param name="vUnderWay">How old the answer is at most. A late one must not bring yesterday back.</param>
    void SetServerTime(DateTime vTold, TimeSpan vUnderWay)
    {
        if (vTold <= m_vServerTime && m_vServerTime <= vTold + vUnderWay)
            return;
        // Whichever answer comes first tells of a sleep: the network may take a while to be back.
        if (vTold - m_vServerTime > m_vLongestLag)
            m_vSlept += vTold - m_vServerTime;
        m_vServerTime = vTold;
        EditorLog($"Server Time : {m_vServerTime}");
    }

    /// <param name="vOnResult">Gets true when this version is too old. A failure ends in a message and answers nothing.</param>
    public IEnumerator GetClientVersion(Action<bool> vOnResult) => Get("/fetch-latest-client-version/1", (eCode, vData) =>
    {
        if (eCode == GT_DuvoServerResultCode.Success && GetData(vData, "latestVersion") is not null
            && ReadVersion(GetData(vData, "latestNecessaryVersion").Text("versionString")) is { } vNeeded && ReadVersion(Host.Current.Device.Version) is { } vOwn)
            vOnResult(vOwn < vNeeded);
        else
            EndGame("text_key_server_error_title", "load version info failed...");
    });

    /// <summary>Three whole numbers, or it is none.</summary>
    static Version? ReadVersion(string? strVersion) =>
        strVersion?.Split('.') is { Length: 3 } arrayParts && G_ServerText.TryInts(arrayParts, out int[] arrayNumbers) && arrayNumbers.All(i => i >= 0)
            ? new Version(arrayNumbers[0], arrayNumbers[1], arrayNumbers[2])
            : null;

    public IEnumerator GetServerList(Action<bool>? vOnResult)
    {
        m_dicServerList.Clear();
        return Get("/server-list", (eCode, vData) =>
        {
            foreach (var vRow in vData as JsonArray ?? [])
                if (G_ServerText.TryInt(vRow.Text("index"), out int iIndex) && G_ServerText.TryInt(vRow.Text("status"), out int iStatus)
                    && iIndex >= 0 && iStatus > 0 && vRow.Text("name") is { Length: > 0 } strName)
                    m_dicServerList.TryAdd((GT_ServerIndex)iIndex, new G_ServerDataClass { a_strServerName = strName, a_bAvailable = iStatus < 2 });
            vOnResult?.Invoke(eCode == GT_DuvoServerResultCode.Success);
        });
    }

    public void GetServerList(out IReadOnlyDictionary<GT_ServerIndex, G_ServerDataClass> vRetData) => vRetData = m_dicServerList;

    /// <summary>Leaves the result as it is when the region isn't listed.</summary>
    public void GetServerData(GT_ServerIndex eServerIndex, ref G_ServerDataClass? vRetData) => vRetData = m_dicServerList.GetValueOrDefault(eServerIndex) ?? vRetData;

    public string GetCurrentServerName() => m_dicServerList.GetValueOrDefault(Player.a_eServerIndex)?.a_strServerName ?? "";

    /// <param name="vResult">Not called when there is no connection or nobody is signed in.</param>
    public IEnumerator CheckUserKickState(Action<bool>? vResult) =>
        !m_bConnectionState || m_strUserID.Length == 0 ? Nothing() : Get($"/users/{Escape(m_strUserID)}/check-kicked", (eCode, vData) =>
        {
            if (eCode != GT_DuvoServerResultCode.Success)
                OnCommonErrorProcess(eCode);
            bool bKicked = vData.Text("isKicked") == "true";
            if (bKicked)
            {
                m_bConnectionState = false;
                EndGame("text_key_notice", "The game is currently unavailable. please try after a while.");
            }
            vResult?.Invoke(bKicked);
        });

    IEnumerator UpdateServerTime()
    {
        while (true)
        {
            yield return Wait.Seconds(60);
            yield return GetServerTime();
            yield return CheckUserKickState(static bKicked => EditorLog($"Check Kick State : {bKicked}"));
        }
    }

    public IEnumerator GetServerVersion() => Get("", (eCode, vData) =>
    {
        if (eCode != GT_DuvoServerResultCode.Success)
        {
            OnCommonErrorProcess(eCode);
            return;
        }
        vData.Read("versionNumber", ref m_iServerVersion);
        m_bConnectionState = true;
    });

    /// <summary>Leads a player whose game is too old to the store.</summary>
    public static void AskForUpdate()
    {
        var vBox = ShowMessage("text_key_server_notice", G_Text.Get("text_key_update_available"), static () =>
        {
            Host.Current.Device.OpenWebPage(GameSettings.StorePage);
            Host.Current.Quit();
        }, bQuitByBack: false);
        if (vBox != null)
            vBox.ResetButtonLabel(G_Text.Get("text_key_ok"), G_Text.Get("text_key_confirm"), G_Text.Get("text_key_ignore"));
    }

    /// <summary>All checks in a row, for a start without the title.</summary>
    public IEnumerator ProcessBackendInit()
    {
        yield return GetServerVersion();
        bool bOpen = false, bOld = true;
        yield return GetServerStatus(bAnswer => bOpen = bAnswer);
        yield return Wait.Until(() => bOpen);
        yield return GetServerTime();
        yield return GetClientVersion(bAnswer =>
        {
            bOld = bAnswer;
            if (bOld)
                AskForUpdate();
        });
        yield return Wait.Until(() => !bOld);
        m_bSyncEnable = m_bInitComplete = true;
    }
}
