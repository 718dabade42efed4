using System.Text.Json.Nodes;

namespace Lanternfall;

// Whose copy of the records is newer, the device's or the server's?
public partial class G_DuvoBackendMGR
{
    // What SignInUnfinished may say. It is removed with the last answer; a start that finds it takes the sign-in up again.

    /// <summary>The account has a name, but perhaps not all of its documents.</summary>
    const string m_strCreate = "create";

    /// <summary>The account is new, but the device's records are this player's own: it gets those.</summary>
    const string m_strRestore = "restore";

    /// <summary>The device may hold a part of the server's records, so those count as newest.</summary>
    const string m_strLoad = "load";

    /// <summary>The device holds another account's records.</summary>
    const string m_strOther = "other";

    static string Unfinished
    {
        get => Host.Current.Store.GetText(G_UserDataMGR.m_strSignInUnfinished);
        set
        {
            if (value.Length > 0)
                Host.Current.Store.Set(G_UserDataMGR.m_strSignInUnfinished, value);
            else
                Host.Current.Store.Delete(G_UserDataMGR.m_strSignInUnfinished);
        }
    }

    Routine? m_vSignInLoad;
    int m_iLoadInfoProgress;
    int m_iLoginLoadStep = -1;
    bool m_bWaitUserInfo, m_bFirstUserDataLoadState, m_bFirstRankingDownload;

    /// <summary>In the order in which a sign-in loads them.</summary>
    Action<Action<GT_DuvoServerResultCode>>[] LoadedDocuments => field ??=
    [
        LoadUserCurrencyData, LoadUserGrowthData, LoadUserStatData, LoadUserEquipmentData, LoadUserAbilityData, LoadUserContentsStageData, LoadUserAttendanceData,
        LoadUserSkillEquippedData, LoadUserSkillOwnedData, LoadUserMissionData, LoadUserAdData, LoadUserShopData, LoadUserInstanceData,
    ];

    /// <summary>Which document is being loaded, from 1; 0 when none is.</summary>
    public int a_iLoadInfoProgress => m_iLoadInfoProgress;
    public int a_iLoadInfoCount => LoadedDocuments.Length;

    /// <summary>-1 begun, 0 documents, 1 ranking and the end.</summary>
    public int a_iLoginLoadStep => m_iLoginLoadStep;

    /// <summary>The title waits for the records.</summary>
    public bool a_bWaitUserInfo => m_bWaitUserInfo;

    /// <summary>The records are loaded.</summary>
    public bool a_bFirstUserDataLoadState => m_bFirstUserDataLoadState;

    /// <summary>Setting it clears it, whatever the value.</summary>
    public bool a_bFirstRankingDownload { get => m_bFirstRankingDownload; set => m_bFirstRankingDownload = false; }

    /// <summary>Starts the load of the signed-in player; <see cref="a_bFirstUserDataLoadState"/> tells its end.</summary>
    /// <param name="bGameInitialize">The title shows how it goes on.</param>
    public void LoadUserBaseData(bool bGameInitialize)
    {
        m_iLoadInfoProgress = 0;
        m_iLoginLoadStep = -1;
        m_bFirstUserDataLoadState = false;
        m_bSigningIn = true;
        m_vSignInLoad?.Stop();
        m_vSignInLoad = StartRoutine(LoadPlayer(bGameInitialize));
    }

    IEnumerator LoadPlayer(bool bGameInitialize)
    {
        if (Unfinished is m_strCreate or m_strRestore)
            yield return InsertMissingDocuments();
        var (eCode, vRow) = (GT_DuvoServerResultCode.Error404, (JsonNode?)null);
        for (int i = 0; i < 2 && eCode == GT_DuvoServerResultCode.Error404; i++)
        {
            if (i > 0)
                yield return InsertMissingDocuments();
            bool bAnswered = false;
            LoadUserTableData(G_Constant.m_strDuvoTable_UserBaseData, (e, v) => (eCode, vRow, bAnswered) = (e, v, true));
            yield return Wait.Until(() => bAnswered);
        }
        if (eCode != GT_DuvoServerResultCode.Success)
        {
            FailLoad();
            yield break;
        }
        if (IsOlderThan(vRow.Text(G_Constant.m_strColumn_LastVersion)))
        {
            EndGame("text_key_notice", G_Text.Get("text_key_last_version_bigger_than_client_version"));
            yield break;
        }
        m_bWaitUserInfo = true;
        if (bGameInitialize)
            News.RecordsAwaited();
        TakeBaseData(vRow);
        yield return CheckAndLoadData();
    }

    /// <summary>The digits count as one number. What is no version bars nobody.</summary>
    static bool IsOlderThan(string? strLastVersion) =>
        G_ServerText.TryInt(strLastVersion?.Replace(".", ""), out int iLast) && G_ServerText.TryInt(Host.Current.Device.Version.Replace(".", ""), out int iOwn) && iOwn < iLast;

    void TakeBaseData(JsonNode? vRow)
    {
        if (vRow.Text(G_Constant.m_strColumn_DeviceToken) is { } strToken)
        {
            bool bTokenSame = strToken == Player.a_vUserBaseData.m_strDeviceToken;
            Player.a_vUserBaseData = Player.LoadUserBaseData();
            string strNickname = vRow.Text(G_Constant.m_strColumn_Nickname) ?? "";
            if (Player.a_vUserLocalData.m_bFirstStart || !bTokenSame || strNickname != Player.a_vUserBaseData.m_strNickname || Unfinished == m_strOther)
                Wipe();
            var vBase = Player.a_vUserBaseData;
            (vBase.m_strNickname, vBase.m_strInDate) = (strNickname, vRow.Text(G_Constant.m_strColumn_ID) ?? "");
            vBase.m_strPlatform = vRow.Text(G_Constant.m_strColumn_Platform) ?? vBase.m_strPlatform;
        }
        Player.a_vUserBaseData.m_strDeviceToken = Host.Current.Device.UniqueId;
        Player.a_vUserBaseData.m_strLastVersion = Host.Current.Device.Version;
        Player.SaveUserBaseData();
        UpdateUserBaseData();
    }

    static void Wipe()
    {
        Unfinished = m_strLoad;
        Player.ClearAllData(true);
        Player.a_vUserLocalData.m_bFirstStart = false;
        Player.SaveUserLocalData();
    }

    IEnumerator CheckAndLoadData()
    {
        yield return GetUserBaseData(null);
        bool bLoaded = false, bServerNewest = false;
        yield return IsServerDataNewest((bRetLoadSuccess, bRetIsNewest) => (bLoaded, bServerNewest) = (bRetLoadSuccess, bRetIsNewest));
        Player.a_vUserStatData.CheckAndCreateFirstData();
        if (bLoaded && bServerNewest)
        {
            (m_iLoadInfoProgress, m_iLoginLoadStep) = (1, 0);
            foreach (var vLoad in LoadedDocuments)
            {
                yield return WaitForRequest(vLoad);
                bLoaded &= CountLoaded();
            }
        }
        if (bLoaded)
        {
            (m_iLoadInfoProgress, m_iLoginLoadStep) = (1, 1);
            yield return WaitForRequest(vAnswer => GetAroundRankings(GT_RankingType.StageAllTime, 0, eCode => vAnswer(MissingIsFine(eCode))));
            bLoaded = CountLoaded();
        }
        if (bLoaded)
            FinishLoad();
        else
            FailLoad();
    }

    bool CountLoaded()
    {
        if (m_eProtocolState != GT_ProtocolState.Success)
            return false;
        m_iLoadInfoProgress++;
        return true;
    }

    static GT_DuvoServerResultCode MissingIsFine(GT_DuvoServerResultCode eCode) => eCode == GT_DuvoServerResultCode.Error404 ? GT_DuvoServerResultCode.Success : eCode;

    void FinishLoad()
    {
        Unfinished = "";
        Player.Init();
        m_bWaitUserInfo = m_bSigningIn = false;
        m_bFirstRankingDownload = m_bFirstUserDataLoadState = true;
        m_iLoadInfoProgress = 0;
    }

    void FailLoad()
    {
        m_bConnectionState = false;
        EndGame("text_key_server_error_title", G_Text.Get("text_key_server_error_data_load_fail"));
    }

    /// <param name="vCallback">Gets whether the account could be read, and whether the server's copy is the newer one.</param>
    public IEnumerator IsServerDataNewest(Action<bool, bool> vCallback)
    {
        G_UserDataMGR.m_vUserAccountData = Player.LoadUserAccountData();
        var eCode = GT_DuvoServerResultCode.Error404;
        bool bNewest = false;
        for (int i = 0; i < 2 && eCode == GT_DuvoServerResultCode.Error404; i++)
        {
            if (i > 0)
                yield return InsertMissingDocuments();
            bool bAnswered = false;
            LoadUserTableData(G_Constant.m_strDuvoTable_UserAccountData, (e, vRow) =>
            {
                (eCode, bAnswered) = (e, true);
                if (eCode == GT_DuvoServerResultCode.Success && vRow is not null)
                    bNewest = TakeAccountData(vRow);
            });
            yield return Wait.Until(() => bAnswered);
        }
        vCallback(eCode == GT_DuvoServerResultCode.Success, bNewest);
    }

    /// <summary>
    /// Takes level and experience over only from a newer copy, and notes with them that the other documents have to
    /// follow: a start after a crash would else take the device's older ones for as new.
    /// </summary>
    static bool TakeAccountData(JsonNode vRow)
    {
        var (vTheirs, vOurs) = (new G_UserAccountData(), Player.a_vUserAccountData);
        vTheirs.ReadDocument(vRow);
        int iAhead = vTheirs.m_iLevel != vOurs.m_iLevel ? vTheirs.m_iLevel.CompareTo(vOurs.m_iLevel) : vTheirs.GetExp().CompareTo(vOurs.GetExp());
        bool bNewest = iAhead > 0 || Unfinished.Length > 0;
        if (bNewest)
        {
            Unfinished = m_strLoad;
            vOurs.ReadDocument(vRow);
        }
        else
            vOurs.m_strInDate = vTheirs.m_strInDate;
        Player.SaveUserAccountData();
        // A server that lags behind may have been set back to an old copy.
        if (!bNewest && iAhead < 0)
            a_instance.DoActiveAllFLAG();
        return bNewest;
    }

    public IEnumerator LoadMyRankings(Action vStartLoadingUI, Action<bool> vOnResult)
    {
        m_bWaitUserInfo = true;
        (m_iLoadInfoProgress, m_iLoginLoadStep) = (1, 1);
        vStartLoadingUI();
        bool bLoaded = true;
        foreach (var eType in m_arrayRankings)
        {
            yield return WaitForRequest(vAnswer => LoadUserRankingData(eType, eCode => vAnswer(MissingIsFine(eCode))));
            bLoaded &= CountLoaded();
        }
        if (bLoaded)
            (m_bWaitUserInfo, m_iLoadInfoProgress) = (false, 0);
        else
            m_bConnectionState = false;
        vOnResult(bLoaded);
    }
}
