namespace Lanternfall;

/// <summary>
/// The battle: the units on the field, the map they fight on and the mode that decides what happens there.
/// A field starts with <see cref="StartGameField"/>; its mode asks for a map, places the character and is
/// then called on each fixed step.
/// </summary>
public partial class G_GameFieldMGR : G_SimpleMGR<G_GameFieldMGR>
{
    const float m_fIdleSaveTime = 3;

    public GT_FieldType a_eGameMode { get; internal set; }
    public GT_FieldSubType a_eSubType { get; internal set; }

    /// <summary>Balances have changed since the start; they are saved every few seconds then.</summary>
    public bool a_bIdleCurrencySaveFlag { get; set; }

    /// <summary>Map and anchors are in place: the mode runs.</summary>
    public bool a_bFieldSettingComplete { get; private set; }

    /// <summary>A map is on its way: nothing else may be entered.</summary>
    public bool a_bLoadFieldState { get; private set; }

    /// <summary>The hero. Null until the first field starts and while the game scene is taken down: <c>?.</c> is safe on it.</summary>
    public static G_CharacterUnit? a_vCharUnit => a_instance.m_vCharUnit is { Alive: true } vUnit ? vUnit : null;
    public static G_CharacterUnitStatus? a_vCharStatus => a_vCharUnit?.m_vStatus;

    /// <summary>The screen doesn't save power. A window that covers the fight changes nothing: it is heard there, and its last blow is slow.</summary>
    public static bool a_bSeen => G_GameMGR.a_vGameSceneCtrl is not { a_bBatterySaveModeState: true }
        && a_vCharUnit is { m_vMainCameraAnchor.ActiveInHierarchy: true };

    public G_CharacterUnit? m_vCharUnit;
    public G_PetUnit? m_vPetUnit;

    public G_FieldNormalModeCtrl? m_vFieldNormalCtrl;
    public G_FieldConquestModeCtrl? m_vFieldConquestCtrl;
    public G_FieldDungeonModeCtrl? m_vFieldDungeonCtrl;
    public G_FieldChallengeModeCtrl? m_vFieldChallengeCtrl;
    public G_FieldArenaModeCtrl? m_vFieldArenaCtrl;
    public G_FieldWingTrialModeCtrl? m_vFieldWingTrialCtrl;
    readonly List<G_FieldModeBaseCtrl> m_vModes = [];

    float m_fIntervalTimer;

    /// <summary>Once a game scene has started.</summary>
    public void Init()
    {
        if (m_vSpawnPoolObject == null)
            m_vSpawnPoolObject = SceneObject.Find(G_Constant.m_strSpawnPool);
        FillPool(GT_PoolType.Monster, G_Constant.m_iMonsterPoolInitialSize);
        FillPool(GT_PoolType.SummonUnit, G_Constant.m_iSummonUnitPoolInitialSize);
        FillPool(GT_PoolType.GoldDropVFX, G_Constant.m_iGoldDropVFXPoolInitSize);
        if (m_vModes.Count > 0)
            return;
        m_vFieldNormalCtrl = CreateMode<G_FieldNormalModeCtrl>();
        m_vFieldConquestCtrl = CreateMode<G_FieldConquestModeCtrl>();
        m_vFieldDungeonCtrl = CreateMode<G_FieldDungeonModeCtrl>();
        m_vFieldChallengeCtrl = CreateMode<G_FieldChallengeModeCtrl>();
        m_vFieldArenaCtrl = CreateMode<G_FieldArenaModeCtrl>();
        m_vFieldWingTrialCtrl = CreateMode<G_FieldWingTrialModeCtrl>();
    }

    void FillPool(GT_PoolType ePool, int iCount) => G_GameMGR.a_instance.RegisterPool(ePool, iCount, m_vSpawnPoolObject);

    T CreateMode<T>() where T : G_FieldModeBaseCtrl
    {
        var vHost = LoadResource<Template>(G_Constant.m_strBaseInstance)!.Create(Object)!;
        vHost.Name = typeof(T).Name;
        var vMode = vHost.AddComponent<T>();
        m_vModes.Add(vMode);
        vMode.InitMode();
        return vMode;
    }

    /// <summary>The mode of the content that is played.</summary>
    internal G_FieldModeBaseCtrl? a_vMode => a_eSubType switch
    {
        GT_FieldSubType.Stage_Normal => m_vFieldNormalCtrl,
        GT_FieldSubType.Stage_Conquest => m_vFieldConquestCtrl,
        GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials => m_vFieldChallengeCtrl,
        >= GT_FieldSubType.Dungeon_KingsArsenal and <= GT_FieldSubType.Dungeon_HallOfTrials => m_vFieldDungeonCtrl,
        GT_FieldSubType.Arena_1 => m_vFieldArenaCtrl,
        _ => a_eGameMode == GT_FieldType.Wing_Trial ? m_vFieldWingTrialCtrl : null,
    };

    /// <summary>The same, where a boss makes an entrance that the mode waits for.</summary>
    internal G_FieldModeBaseCtrl? a_vBossMode => a_eSubType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest or GT_FieldSubType.Dungeon_TempleDestiny
        || a_eGameMode == GT_FieldType.Wing_Trial ? a_vMode : null;

    /// <summary>A normal or a conquest stage is played. Everywhere else camera and weapons have other places.</summary>
    internal bool a_bOnStage => a_eSubType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest;

    /// <param name="iStageNumber">As players count, from 1.</param>
    public void StartGameField(GT_FieldType eType, GT_FieldSubType eSubType, int iGroup, int iStageNumber)
    {
        StopStageChange();
        ResetField();
        a_eGameMode = eType;
        a_eSubType = eSubType;
        switch (eSubType)
        {
            case GT_FieldSubType.Stage_Normal:
                PlayStageField(iGroup, iStageNumber);
                break;
            case GT_FieldSubType.Stage_Conquest:
                PlayConquestField(iGroup, iStageNumber);
                break;
            case GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials:
                PlayChallengeField(eSubType);
                break;
            case >= GT_FieldSubType.Dungeon_KingsArsenal and <= GT_FieldSubType.Dungeon_HallOfTrials:
                PlayDungeonField(G_StageData.GetStageID(eSubType, iGroup, iStageNumber - 1));
                break;
            default:
                if (eType == GT_FieldType.Wing_Trial)
                    PlayWingTrialField(G_StageData.GetWingTrialStageID(iStageNumber));
                break;
        }
    }

    public void PlayStageField(int iWorld, int iStage)
    {
        if (m_vFieldNormalCtrl != null)
            m_vFieldNormalCtrl.StartMode(iWorld, iStage);
    }

    public void PlayConquestField(int iWorld, int iStage)
    {
        if (m_vFieldConquestCtrl != null)
            m_vFieldConquestCtrl.StartMode(iWorld, iStage);
    }

    public void PlayDungeonField(int iStageID)
    {
        if (m_vFieldDungeonCtrl != null)
            m_vFieldDungeonCtrl.StartMode(iStageID);
    }

    public void PlayChallengeField(GT_FieldSubType eSubType)
    {
        if (m_vFieldChallengeCtrl != null)
            m_vFieldChallengeCtrl.StartMode(eSubType);
    }

    public void PlayWingTrialField(int iStageID)
    {
        if (m_vFieldWingTrialCtrl != null)
            m_vFieldWingTrialCtrl.StartMode(iStageID);
    }

    protected override void OnFixedStep()
    {
        UpdateField();
        if (Due(ref m_fIntervalTimer, m_fIdleSaveTime) && a_bIdleCurrencySaveFlag)
            Player.SaveUserCurrencyData();
    }

    public void UpdateField()
    {
        if (a_bFieldSettingComplete && a_vMode is { a_vCurrentStageData: not null, a_bStageEnd: false } vMode)
            vMode.UpdateMode();
    }

    /// <summary>The mount's gauge on this stage, and what a kill adds to it.</summary>
    public int GetPetPointMax() => a_vMode?.a_iPetPointMax ?? 0;
    public int GetMonsterKillGetPetPoint() => a_vMode?.a_iMonsterKillGetPetPoint ?? 0;

    /// <summary>Whether a boss is making its entrance.</summary>
    public bool GetBossSpawnState() => a_vMode is { a_bProcessingBossSpawn: true };

    /// <summary>Also true as long as no stage runs at all.</summary>
    public bool GetCurrentFieldStageEnd() => !a_bFieldSettingComplete || a_vMode is { a_bStageEnd: true };

    public void OnLanguageChange()
    {
        if (a_eSubType == GT_FieldSubType.Stage_Normal && m_vFieldNormalCtrl != null)
            m_vFieldNormalCtrl.OnLanguageChange();
    }
}
