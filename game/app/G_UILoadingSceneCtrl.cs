namespace Lanternfall;

/// <summary>
/// The first scene: loads texts, records and rules, signs in who has signed in before, then opens the game. Nobody
/// signs up yet, so a new player begins here as a guest of the global region.
/// </summary>
public class G_UILoadingSceneCtrl : G_UISceneBase
{
    protected Figure m_vTitleSkeleton;
    protected Label m_vLoadingStatusLabel;

    protected override void OnStarted()
    {
        m_vTitleSkeleton.Play(0, "idle", true);
        StartRoutine(LoadingProcess());
    }

    IEnumerator LoadingProcess()
    {
        var (vTables, vUser, vDevice) = (G_GlobalDataMGR.a_instance, G_UserDataMGR.a_instance, Host.Current.Device);
        // Each frame reads one sheet: without waiting for the screen, the game begins a second sooner.
        int iFrameRate = vDevice.FrameRate;
        vDevice.FrameRate = 0;
        vUser.LoadUserLanguageData();
        vUser.LoadUserServerIndexData();
        vTables.Init();
        yield return Wait.Until(() => vTables.a_bLoadTextComplete || vTables.a_strLoadFailure is not null);
        m_vLoadingStatusLabel.Text = G_Text.Get("text_key_loading_game_data");

        vUser.Init();
        if (vUser.a_eServerIndex == GT_ServerIndex.None)
            vUser.SaveUserServerIndexData(GT_ServerIndex.Global);
        // Without texts nobody could read the game: their fault is told below.
        if (vTables.a_bLoadTextComplete)
            vTables.LoadClientData();
        yield return Wait.Until(() => vTables.a_bLoadComplete || vTables.a_strLoadFailure is not null);
        vDevice.FrameRate = iFrameRate;
        if (vTables.a_strLoadFailure is { } strFailure)
        {
            // Nothing can be played without its rules.
            CreateMessageBox(true, "Data Error", strFailure, Host.Current.Quit, null, bQuitByBack: false);
            yield break;
        }
        // Once more, now that the rules can say what a record begins with that has no copy yet, such as the first skill.
        vUser.Init();
        if (G_GameMGR.a_instance.a_bUpdateRuneInfo)
            G_Calculator.UpdateOldRuneDatas();
        if (Host.Current.Store.Has(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken))
            yield return SignIn();
        // Who owns a weapon isn't new, even when the name can't be read any more: a new guest would wipe everything.
        if (vUser.a_vUserBaseData.a_strNickname.Length == 0 && vUser.a_vUserEquipmentData.m_dicMounts.Count == 0)
            CreateGuest(vUser);
        Scenes.Load(G_Constant.m_strGameSceneName);
    }

    static IEnumerator SignIn()
    {
        var vServer = G_DuvoBackendMGR.a_instance;
        vServer.Init();
        yield return vServer.GetServerStatus(null);
        yield return vServer.GetServerTime();
        vServer.a_bInitComplete = vServer.a_bSyncEnable = true;
        var eProcess = GT_GameLoginProcess.None;
        yield return vServer.TryGuestSilenceLogin(e => eProcess = e);
        if (eProcess == GT_GameLoginProcess.Complete)
            yield return Wait.Until(() => vServer.a_bLoginState);
    }

    /// <summary>The player's records are on their way: shows how far they are.</summary>
    public void StartLoadUserDataProcess(bool bCallLoginComplete) { }

    public void OnBtnTouchToStart() { }

    /// <summary>The road shall go on by itself from the first minute, and what a player begins with be worn and cast.</summary>
    static void CreateGuest(G_UserDataMGR vUser)
    {
        vUser.CreateNewUserData("Guest", "Guest", "");
        int iSlot = 0;
        foreach (int iSkill in vUser.a_vUserSkillOwnedData.m_dicHasSkillList.Keys)
            vUser.a_vUserSkillEquippedData.SetPreset(0, iSlot++, iSkill);
        vUser.SaveUserSkillEquippedData();
        vUser.a_vUserLocalData.m_bAutoSummonBoss = vUser.a_vUserLocalData.m_bSkillAutoState = true;
        vUser.SaveUserLocalData();
    }
}
