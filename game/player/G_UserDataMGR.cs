/*
 * Holds the player's records in static fields, loads them from the device and writes them back.
 * Init loads record by record, then does the work that needs several of them together: the last
 * stage, the missions, the wing log and the saves of newly added currency and stat data.
 * CreateNewUserData fills the first records of an account and saves them one by one. During play,
 * OnFixedStep turns the flag m_bFlag_UserSaveByKillMonster into a save when the timer is due. The
 * static save-error state stands apart from this: its setter stops game time and shows a message.
 */
namespace Lanternfall;

/// <summary>
/// The one owner of the player's state. Init replaces every record, so read them through this manager each
/// time and never keep one.
/// </summary>
public partial class G_UserDataMGR : G_SimpleMGR<G_UserDataMGR>
{
    /// <summary>
    /// Handed to Due together with m_fSaveTimer. A longer time means fewer saves, but more progress
    /// at risk between two of them.
    /// </summary>
    const float m_fDeferredSaveTime = 2;

    float m_fSaveTimer;
    /// <summary>
    /// Raised to ask for a deferred save. However often it is raised, OnFixedStep makes at most one
    /// save per due time.
    /// </summary>
    public bool m_bFlag_UserSaveByKillMonster;
    /// <summary>
    /// This flag and the next ask Init for one extra save after loading. Init lowers both at its
    /// end, so a later Init saves again only if they were raised anew.
    /// </summary>
    bool m_bNewCurrencyDataAdd;
    bool m_bNewStatDataAdd;
    public SystemLanguage m_eSystemLanguage = SystemLanguage.Unknown;
    public GT_ServerIndex m_eServerIndex = GT_ServerIndex.None;
    static bool m_bNullReferenceExceptionOccurred;

    /// <summary>
    /// The records are static and thus shared by whoever reads them, with or without the manager
    /// instance. The properties below return the same objects and only silence the null warning: a
    /// read before Init gives null and fails at the caller, not here.
    /// </summary>
    public static G_UserOptionData? m_vUserOptionData;
    public static G_UserLocalData? m_vUserLocalData;
    public static G_UserBaseData? m_vUserBaseData;
    public static G_UserAccountData? m_vUserAccountData;
    public static G_UserCurrencyData? m_vUserCurrencyData;
    public static G_UserGrowthData? m_vUserGrowthData;
    public static G_UserStatData? m_vUserStatData;
    public static G_UserEquipmentData? m_vUserEquipmentData;
    public static G_UserSkillEquippedData? m_vUserSkillEquippedData;
    public static G_UserSkillOwnedData? m_vUserSkillOwnedData;
    public static G_UserAbilityData? m_vUserAbilityData;
    public static G_UserContentsStageData? m_vUserContentsStageData;
    public static G_UserMissionData? m_vUserMissionData;
    public static G_UserShopData? m_vUserShopData;
    public static G_UserAttendanceData? m_vUserAttendanceData;
    public static G_UserADData? m_vUserADData;
    public static G_UserRankingData? m_vUserRankingData;
    public static G_UserMailBoxData? m_vUserMailBoxData;
    public static G_UserBackendFlagData? m_vUserBackendFlagData;

    // Null only before the first Init.
    public G_UserOptionData a_vUserOptionData { get => m_vUserOptionData!; set => m_vUserOptionData = value; }
    public G_UserLocalData a_vUserLocalData { get => m_vUserLocalData!; set => m_vUserLocalData = value; }
    public G_UserBaseData a_vUserBaseData { get => m_vUserBaseData!; set => m_vUserBaseData = value; }
    /// <summary>
    /// From here on the properties have no setter; only the option, local and base records can be
    /// replaced through theirs.
    /// </summary>
    public G_UserAccountData a_vUserAccountData => m_vUserAccountData!;
    public G_UserCurrencyData a_vUserCurrencyData => m_vUserCurrencyData!;
    public G_UserGrowthData a_vUserGrowthData => m_vUserGrowthData!;
    public G_UserStatData a_vUserStatData => m_vUserStatData!;
    public G_UserEquipmentData a_vUserEquipmentData => m_vUserEquipmentData!;
    public G_UserSkillEquippedData a_vUserSkillEquippedData => m_vUserSkillEquippedData!;
    public G_UserSkillOwnedData a_vUserSkillOwnedData => m_vUserSkillOwnedData!;
    public G_UserAbilityData a_vUserAbilityData => m_vUserAbilityData!;
    public G_UserContentsStageData a_vUserContentsStageData => m_vUserContentsStageData!;
    public G_UserMissionData a_vUserMissionData => m_vUserMissionData!;
    public G_UserShopData a_vUserShopData => m_vUserShopData!;
    public G_UserAttendanceData a_vUserAttendanceData => m_vUserAttendanceData!;
    public G_UserADData a_vUserADData => m_vUserADData!;
    public G_UserRankingData a_vUserRankingData => m_vUserRankingData!;
    public G_UserMailBoxData a_vUserMailBoxData => m_vUserMailBoxData!;
    public G_UserBackendFlagData a_vUserBackendFlagData => m_vUserBackendFlagData!;

    public bool a_bFlag_UserSaveByKillMonster { get => m_bFlag_UserSaveByKillMonster; set => m_bFlag_UserSaveByKillMonster = value; }
    public SystemLanguage a_eSystemLanguage { get => m_eSystemLanguage; set => m_eSystemLanguage = value; }
    public GT_ServerIndex a_eServerIndex { get => m_eServerIndex; set => m_eServerIndex = value; }

    /// <summary>
    /// The fatal save error: the game stands still behind a message and nothing is saved any more, so that
    /// the last good copies survive. Entered once, never left.
    /// </summary>
    public static bool a_bNullReferenceExceptionOccurred
    {
        get => m_bNullReferenceExceptionOccurred;
        set
        {
            // Compared with the old value before it is overwritten, so setting true a second time
            // doesn't open a second message box.
            bool bEnters = value && !m_bNullReferenceExceptionOccurred;
            m_bNullReferenceExceptionOccurred = value;
            if (bEnters)
                StopForSaveError();
        }
    }

    static void StopForSaveError()
    {
        Time.Scale = 0;
        const string strTitle = "Exception Error", strText = "Exception error has occurred.\nThe game will be terminated.";
        // The player leaves through the message box, whose callback quits the game. Without a
        // current scene there is nothing to show it on, and the error goes to the log only.
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene != null)
            vScene.CreateMessageBox(true, strTitle, strText, Host.Current.Quit, null, true);
        else
            EditorLog($"G_UserDataMGR :: {strTitle} :: {strText}", 2);
    }

    /// <summary>Loads every record from the device. Works before the rule tables are there, too.</summary>
    public void Init()
    {
        Initalize();
        // Flags first: the repairs of later records raise some of them.
        m_vUserBackendFlagData = LoadUserBackendFlagData();
        m_vUserOptionData = LoadUserOptionData();
        m_vUserLocalData = LoadUserLocalData();
        m_vUserBaseData = LoadUserBaseData();
        m_vUserAccountData = LoadUserAccountData();
        m_vUserCurrencyData = LoadUserCurrencyData();
        m_vUserGrowthData = LoadUserGrowthData();
        m_vUserStatData = LoadUserStatData();
        m_vUserSkillOwnedData = LoadUserSkillOwnedData();
        m_vUserSkillEquippedData = LoadUserSkillEquippedData();
        m_vUserEquipmentData = LoadUserEquipmentData();
        m_vUserAbilityData = LoadUserAbilityData();
        m_vUserContentsStageData = LoadUserContentsStageData();
        m_vUserMissionData = LoadUserMissionData();
        m_vUserShopData = LoadUserShopData();
        m_vUserADData = LoadUserAdData();
        m_vUserRankingData = LoadUserRankingData();
        m_vUserAttendanceData = LoadUserAttendanceData();
        // Created empty rather than loaded, so nothing from the previous mailbox record is carried
        // over an Init.
        m_vUserMailBoxData = new G_UserMailBoxData();

        // An ID of 0 means that no last stage is noted yet. The normal stage of the contents
        // record takes its place, so both records must be loaded by now; the result is saved at
        // once.
        if (m_vUserLocalData.m_iLastStageContentsID == 0)
        {
            m_vUserLocalData.m_iLastStageContentsID = m_vUserContentsStageData.m_iNormalStageID;
            SaveUserLocalData();
        }
        m_vUserMissionData.UpdateAllMissionData();
        // Reads the base and equipment records, so it must stay below their loads. Further up it
        // would log the replaced records or, on the first Init, nothing.
        WingEnchantLog();
        // A save still pending from before belonged to the replaced records, so the flag and the
        // timer start afresh.
        m_bFlag_UserSaveByKillMonster = false;
        m_fSaveTimer = 0;
        // Both flags are looked at only after the last load, so a load that raises one still gets
        // its save in the same Init.
        if (m_bNewCurrencyDataAdd)
            SaveUserCurrencyData();
        if (m_bNewStatDataAdd)
            SaveUserStatData();
        m_bNewCurrencyDataAdd = m_bNewStatDataAdd = false;
    }

    /// <summary>First records of a new account.</summary>
    public void CreateNewUserData(string strNickname, string strPlatform, string strDeviceToken)
    {
        // Must come first: the lines below write into the records, and clearing later would wipe
        // the start values.
        ClearAllData(true);
        // Who changes the region leaves his presets behind, and their numbers with them.
        (a_vUserGrowthData.m_iSUPresetID, a_vUserGrowthData.m_iExtraPresetID) = (0, 0);
        (a_vUserBaseData.m_strNickname, a_vUserBaseData.m_strPlatform, a_vUserBaseData.m_strDeviceToken) = (strNickname, strPlatform, strDeviceToken);
        a_vUserBaseData.m_strLastVersion = Host.Current.Device.Version;
        SaveUserBaseData();
        // Here and below, a record is filled before its save; the other way round, the stored copy
        // would lack the start values.
        a_vUserStatData.CheckAndCreateFirstData();
        SaveUserStatData();
        a_vUserCurrencyData.SetStartPossession();
        SaveUserCurrencyData();
        a_vUserEquipmentData.SetStartPossession();
        SaveUserEquipmentData();
        a_vUserGrowthData.SetStartPossession();
        SaveUserGrowthData();
    }

    /// <summary>The worn wing exists and is owned.</summary>
    public bool GetEquippedStateWing()
    {
        // Owned means that m_dicWings has the key; the count isn't looked at. The row is checked
        // as well, since a worn ID may no longer be in the tables.
        int iWing = a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing);
        return Row<G_WingData>(iWing) is not null && a_vUserEquipmentData.m_dicWings.ContainsKey(iWing);
    }

    /// <summary>Tells the server's log how the wings are enchanted. Sent only once a player is signed in.</summary>
    public void WingEnchantLog()
    {
        // Tests the fields because both are null before the first Init. The lambda keeps these two
        // record objects, so the entry describes them even if Init replaces the records before the
        // logger builds the list.
        if (m_vUserEquipmentData is { } vOwned && m_vUserBaseData is { } vBase)
            G_ServerLogger.Insert("Mirt-wing-enchant", () =>
            [
                "NICKNAME", vBase.m_strNickname, "WING_ENCHANT", vOwned.GetSendSeverData_WingEnchant(), "CLIENT_VERSION", Host.Current.Device.Version, "STORE", "GOOGLE",
            ]);
    }

    protected override void OnFixedStep()
    {
        // Due is asked first, on each step, so the timer is served whether or not a save is
        // wanted. The flag only has to be up at the moment the timer is due.
        if (!Due(ref m_fSaveTimer, m_fDeferredSaveTime) || !m_bFlag_UserSaveByKillMonster)
            return;
        // FightSaved is announced after the call to save, so its listeners don't hear of a save
        // that hasn't been tried.
        SavePending();
        News.FightSaved();
    }
}
