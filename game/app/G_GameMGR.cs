namespace Lanternfall;

/// <summary>
/// The game from its first screen to its last: what is played, what several screens share, and what happens
/// when the player looks away. Routines that must outlive a screen run here.
/// </summary>
public partial class G_GameMGR : G_SimpleMGR<G_GameMGR>
{
    const float m_fLocalSaveTime = 1, m_fPassNoticeTime = 3;

    public string a_vGameVersion { get; private set; } = "";

    /// <summary>
    /// The screen of the running game. Null outside the game scene, also while that is taken down: <c>?.</c> is safe on it.
    /// </summary>
    public static G_UIGameSceneCtrl? a_vGameSceneCtrl => a_instance.m_vGameSceneCtrl is { Alive: true } vScene ? vScene : null;
    G_UIGameSceneCtrl? m_vGameSceneCtrl;

    /// <summary>The game scene has started with its tables loaded.</summary>
    public bool a_bInitComplete { get; private set; }

    public GT_FieldType a_eGameMode { get; internal set; }
    public GT_FieldSubType a_eSubType { get; internal set; }
    public GT_FieldType a_ePrevGameMode { get; set; }
    public GT_FieldSubType a_ePrevSubType { get; set; }

    /// <summary>Runes of the older form were read: the loading sequence converts them.</summary>
    public bool a_bUpdateRuneInfo { get; set; }

    /// <summary>The running exchange event still has something to offer.</summary>
    public bool m_bRemainExchangeEventProduct;

    /// <summary>Hour of the server's day.</summary>
    public int a_iHotTimeStartHour { get; set; }

    public readonly G_OverlevelEffectBase m_vOverlevelEffectBase = new();
    public readonly G_OverlevelEffectData m_vOverlevelEffectData = new();

    /// <summary>What was granted last, for the popup that shows it.</summary>
    public List<G_UIRewardInfoClass>? a_vCommonRewardInfoList = [];

    /// <summary>Products that were bought with the store's points and are still to be given.</summary>
    public List<int>? a_vGooglePlayPointsRewardList = [];

    float m_fLocalSaveTimer, m_fUpdatePassTimer;
    bool m_bRefusalTold;

    protected override void OnCreated() => a_vGameVersion = Host.Current.Device.Version;

    /// <summary>Called by the game scene. False when the tables are missing: the loading scene is on its way then.</summary>
    public bool Init()
    {
        Initalize();
        if (a_bInitComplete)
            ResetGame();
        return a_bInitComplete;
    }

    protected override void Initalize()
    {
        if (!G_GlobalDataMGR.a_instance.a_bLoadComplete)
        {
            // Both go with this scene; the loading scene makes them anew.
            Scenes.Move(G_GlobalDataMGR.a_instance.Object, Scenes.Active);
            Scenes.Move(Object, Scenes.Active);
            Scenes.Load(G_Constant.m_strLoadingSceneName);
            return;
        }
        a_bInitComplete = true;
        ResetActiveScene(G_Constant.m_strGameSceneName);
        m_vGameSceneCtrl = GetCurrentSceneCtrl<G_UIGameSceneCtrl>();
        G_ProductData.CheckExchangeEventCurrencyData();
        G_Calculator.CheckEventMission_StageClear();
        InitializeOverlevelEffectBaseData();
        InitializeOverlevelEffectUserData();
        G_GameFieldMGR.a_instance.Init();
    }

    public void ResetActiveScene(string strSceneName)
    {
        EditorLog($"Reset Active Scene : {strSceneName}");
        if (Scenes.Get(strSceneName) is { } vScene)
            Scenes.Active = vScene;
    }

    public void ResetGame()
    {
        a_eGameMode = GT_FieldType.None;
        G_GameFieldMGR.a_instance.ResetField();
    }

    internal void StartGameMode(G_StageData vStage) => StartGameMode(vStage.a_eType, vStage.a_eSubType, vStage.a_iGroup, vStage.a_iStageNumber);

    /// <param name="iGroup">The world of stages.</param>
    /// <param name="iStageNumber">As players count, from 1.</param>
    public void StartGameMode(GT_FieldType eType, GT_FieldSubType eSubType, int iGroup, int iStageNumber)
    {
        (a_ePrevGameMode, a_ePrevSubType) = (a_eGameMode, a_eSubType);
        (a_eGameMode, a_eSubType) = (eType, eSubType);
        G_GameFieldMGR.a_instance.StartGameField(eType, eSubType, iGroup, iStageNumber);
        a_vGameSceneCtrl?.StartGameModeUI(eSubType);
    }

    /// <summary>Whether another content may be entered now; a boss fight in the way is named to the player.</summary>
    public bool CheckEntryContents()
    {
        var vFieldMGR = G_GameFieldMGR.a_instance;
        if (vFieldMGR.a_bLoadFieldState)
            return false;
        if (vFieldMGR.m_vFieldNormalCtrl is not { m_bBossFight: true })
            return true;
        ShowToast("text_key_cannot_enter_during_boss");
        return false;
    }

    public void InitializeOverlevelEffectBaseData()
    {
        m_vOverlevelEffectBase.m_iMaxWeapon += SumMounts(GT_EquipmentType.Weapon);
        m_vOverlevelEffectBase.m_iMaxHelmet += SumMounts(GT_EquipmentType.Helmet);
        m_vOverlevelEffectBase.m_iMaxArmor += SumMounts(GT_EquipmentType.Armor);
        m_vOverlevelEffectBase.m_iMaxRing += SumMounts(GT_EquipmentType.Ring);
        m_vOverlevelEffectBase.m_iMaxNeckless += SumMounts(GT_EquipmentType.Neckless);
        List<int>? vSkills = null;
        G_SkillData.GetSkillApplyTypeList(GT_SkillApplyType.Active, ref vSkills);
        m_vOverlevelEffectBase.m_iMaxSkill += (vSkills ?? []).Sum(G_Calculator.GetSkillMaxOverLevel);
        m_vOverlevelEffectBase.m_iMaxPet += Sum(Rows<G_SupportUnitData>(), G_Calculator.GetSupportUnitMaxOverlevel);
        m_vOverlevelEffectBase.m_iMaxWing += Sum(Rows<G_WingData>(), G_Calculator.GetWingMaxOverlevel);
        EditorLog("InitializeOverlevelEffectBaseData Complete");

        static int SumMounts(GT_EquipmentType eType)
        {
            List<G_EquipmentData>? vRows = null;
            G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
            return Sum(vRows ?? [], G_Calculator.GetMountMaxOverlevel);
        }

        static int Sum(IEnumerable<G_GlobalDataClass> vRows, Func<int, int> vMaxOverlevel) => vRows.Sum(v => vMaxOverlevel(v.a_iID));
    }

    public void InitializeOverlevelEffectUserData()
    {
        m_vOverlevelEffectData.UpdateWeaponInfo();
        m_vOverlevelEffectData.UpdateHelmetInfo();
        m_vOverlevelEffectData.UpdateArmorInfo();
        m_vOverlevelEffectData.UpdateRingInfo();
        m_vOverlevelEffectData.UpdateNecklessInfo();
        m_vOverlevelEffectData.UpdateSkillInfo();
        m_vOverlevelEffectData.UpdatePetInfo();
        m_vOverlevelEffectData.UpdateWingInfo();
        EditorLog("SetOverlevelEffectUserData Complete");
    }

    protected override void OnFixedStep()
    {
        if (a_eSubType == GT_FieldSubType.Stage_Normal && a_eGameMode == GT_FieldType.Stage)
            UpdateNormalGame();
        if (!Due(ref m_fLocalSaveTimer, m_fLocalSaveTime))
            return;
        Host.Current.Store.Note();
        TellRefusal();
    }

    /// <summary>That the disk takes no save. Once: the game can be played on, and saves when there is room again.</summary>
    void TellRefusal()
    {
        if (m_bRefusalTold || Host.Current.Store.Refused < 3 || !G_GlobalDataMGR.a_instance.a_bLoadTextComplete)
            return;
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene == null)
            return;
        m_bRefusalTold = true;
        vScene.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get("text_key_device_refuses"), null, null);
    }

    /// <summary>The dot at the pass follows the missions of the fight.</summary>
    void UpdateNormalGame()
    {
        if (m_vGameSceneCtrl == null || m_vGameSceneCtrl.m_vNormalModeUI is not { a_bPassPopupShown: false } vHud)
            return;
        if (Due(ref m_fUpdatePassTimer, m_fPassNoticeTime))
            vHud.UpdatePassNotice();
    }
}
