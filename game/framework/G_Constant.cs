namespace Lanternfall;

/// <summary>Fixed names and tuning values. Times are seconds unless the name says otherwise.</summary>
public static partial class G_Constant
{
    // Scenes and the objects that code finds by name.
    public const string m_strSceneMGR = "SceneManager";
    public const string m_strGameArea = "@GAME_AREA";
    public const string m_strSpawnPool = "SpawnPool";
    public const string m_strFieldPointsCtrl = "FieldPointsCtrl";
    public const string m_strLoadingSceneName = "LoadingScene";
    public const string m_strGameSceneName = "GameScene";

    // Events of the skeletal animations.
    public const string SKELETON_EVENT_RIDING_ATTACK = "attack";
    public const string SKELETON_EVENT_ATTACK_1 = "attack_1";
    public const string SKELETON_EVENT_ATTACK_2 = "attack_2";
    public const string SKELETON_EVENT_ATTACK_3 = "attack_3";
    public const string SKELETON_EVENT_ATTACK_END = "attack_end";
    public const string SKELETON_EVENT_ORDER_CHANGE = "order_change";
    public const string SKELETON_EVENT_ORDER_CHANGE_END = "order_change_end";
    public const string SKELETON_EVENT_SKILL_MOTION_END = "skill_motion_end";
    public const string SKELETON_EVENT_ATTACK_WING_1 = "attack_wing_1";
    public const string SKELETON_EVENT_ATTACK_WING_2 = "attack_wing_2";
    public const string SKELETON_EVENT_ATTACK_WING_3 = "attack_wing_3";
    public const string SKELETON_EVENT_ATTACK_WING_4 = "attack_wing_4";
    public const string SKELETON_EVENT_ATTACK_WING_5 = "attack_wing_5";
    public const string SKELETON_EVENT_ATTACK_WING_6 = "attack_wing_6";
    public const string SKELETON_EVENT_ATTACK_WING_7 = "attack_wing_7";
    public const string SKELETON_EVENT_ATTACK_WING_8 = "attack_wing_8";
    public const string SKELETON_EVENT_ATTACK_WING_9 = "attack_wing_9";
    public const string SKELETON_EVENT_ATTACK_WING_10 = "attack_wing_10";
    public const string SKELETON_EVENT_ATTACK_WING_11 = "attack_wing_11";
    public const string SKELETON_EVENT_ATTACK_WING_12 = "attack_wing_12";
    public const string SKELETON_EVENT_CASTING_WING_1 = "casting_wing_1";
    public const string SKELETON_EVENT_CASTING_WING_2 = "casting_wing_2";

    public const string DEFAULT_UI_LABEL_TEXT = "Empty";
    public const string POPUP_RETURN_CONFIRM = "CONFIRM";
    public const string POPUP_RETURN_CANCEL = "CANCEL";

    // Chat. What a player writes must not hold the two symbols.
    public const string m_strChatChannel = "total";
    public const char m_cSplitSymbol = '√';
    public const string m_strSplitSymbol = "√";
    /// <summary>Marks a line that announces a summon.</summary>
    public const string m_strSystemCheckSymbol = "ㅿ";

    public const string m_strURL_GOOGLE_PLAY_STORE = "";
    public const string m_strURL_ONE_STORE = "";
    public const string m_strURL_APP_STORE = "";
    public const string m_strURL_GLOBAL_DISCORD = "";

    // Saving
    public const float m_fContentsForceSaveTimer = 2f;
    public const float m_fForceSaveTimerInterval = 60f;

    // Screen
    public const int m_iScreenResoultion = 720;
    public const int m_iFoldScreenResoultion = 1080;

    // Pools
    public const int m_iMonsterPoolInitialSize = 20;
    public const int m_iSummonUnitPoolInitialSize = 3;
    public const int m_iGoldDropVFXPoolInitSize = 10;
    public const int m_iDamageLabelPoolInitionalCount = 20;
    public const int m_iDamageLabelPoolingLimitCount = 40;
    public const int m_iHpBarPoolInitionalCount = 10;
    public const int m_iUICardPoolInitionalCount = 7;
    public const int m_iUIChatPoolInitionalCount = 20;
    public const int m_iUIChatPoolLimitCount = 20;
    public const int m_iDropInfoInitionalCount = 5;
    public const int m_iDropInfoLimitCount = 5;
    public const int m_iSkillHitFXLimitcount = 10;

    // Field time limits
    public const float m_fZorevuRaveTimeLimit = 20f;
    public const float m_fDungeonSlimeTimeLimit = 30f;
    public const float m_fArenaTimeLimit = 20f;

    // Arena
    public const int m_iFieldArenaContentsID = 400001;
    public const float m_fArenaCharDistance = 2f;
    public const int m_iArenaRankEnemySearchArea = 10;
    public const int m_iArenaRankEnemyCount = 3;
    public const int m_iArenaEnemyRefreshTimeInterval = 120;

    // Battle
    public const int m_iMonsterAngryPower = 5;
    public const float m_fMonsterAngrySpeed = 3f;
    public const float m_fUnitSizeOffsetBySize = 100f;
    public const int m_iMonsterRedDragonID = 200138;
    public const float m_fCharHpRegenTime = 3f;
    public const float m_fDashMoveSpeed = 55f;
    public const float m_fDashCooltime = 5f;
    public const float m_fKnockbackDistance = 6f;
    public const float m_fKnockbackSpeed = 60f;
    public const float m_fGlobalSkillCoolTime = 1f;
    public const float m_fGlobalPresetCoolTime = 5f;
    public const int m_iSkillSlotMaxCount = 6;

    // Idle and offline
    public const float m_fBatterySaveTime = 120f;
    public const double m_fOfflineRewardMinSec = 60;
    public const int m_iOfflineRewardMaxMin = 720;

    // Cool times
    public const float m_fStageEnterCoolTime = 20f;
    public const float m_fReportCheatUserCoolTime = 5f;
    public const float m_fReportChatUserCoolTime = 5f;

    // Attendance
    public const int m_iAttendanceNormalDay = 14;
    public const int m_iAttendanceFirstDay = 7;

    // Popup depths
    public const int m_iNORMAL_POPUP_DEPTH = 100;
    public const int m_iNORMAL_POPUP_DEPTH_2 = 200;
    public const int m_iNORMAL_POPUP_DEPTH_3 = 300;
    public const int m_iREWARD_POPUP_DEPTH = 900;
    public const int m_iTOP_POPUP_DEPTH = 1000;

    // Hot time
    public const bool m_bHotTimeState = true;
    public const int m_iHotTimeStartHour_KR = 11;
    public const int m_iHotTimeStartHour_Global = 11;
    public const int m_iHotTimeDurationHour = 3;
    public const int m_iHotTimeMultipleRatio = 2;

    // Presets and draws; weights of a draw are parts of a million
    public const int m_iMaxAbilityPreset = 5;
    public const int m_iPresetPageCount = 5;
    public const int m_iMaxProbValue = 1000000;
    public const int m_iProbRefValue = 10000;
    public const int m_iMaxSpawnItemCount = 30;
    public const int m_iMaxSapwnSmallItemCount = 10;

    // Shop and events
    public const int m_iAdRemovePackageProductID = 601003;
    public const float m_fEventCurrencyDropRatio = 2f;
    public const float m_iPassRewardRemainDays = 3f;
    public const int m_iEventPassBannerID = 302;
    public const int m_iEventStageClearBannerID = 303;
    public const int m_iArtifactEnhanceCost = 1;

    // The id that follows the last stage of each content: reaching it means that all are cleared
    public const int m_iAllClearConquestStageID = 1020701;
    public const int m_iAllClearKingsArsenalID_KR = 2010041;
    public const int m_iAllClearKingsArsenalID_Global = 2010100;
    public const int m_iAllClearSagesForestID_KR = 2020041;
    public const int m_iAllClearSagesForestID_Global = 2020100;
    public const int m_iAllClearFallenAngelsCemetery_KR = 2030041;
    public const int m_iAllClearFallenAngelsCemetery_Global = 2030100;

    // Quests
    public const int m_iLastGuideQuestID = 10065800;
    public const int m_iRepeatQuest_ResetAbility = 21300400;
    public const int m_iRepeatQuest_Summon = 21300700;
    public const int m_iRepeatQuest_Reset_Weapon_Potential = 21300900;
    public const int m_iRepeatQuest_Reset_Costume_Potential = 21301000;
    public const int m_iRepeatQuest_Reset_Wing_Enchant = 21301300;

    // What each overlevel of an item raises, in the Korean and in all other regions, and by how much.
    public const GT_BaseStatType m_eOverlevelEff_StatType_Weapon_KR = GT_BaseStatType.Base_Increase_Attack;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Weapon_GB = GT_BaseStatType.Base_Increase_Attack;
    public const float m_fOverlevelEff_GrowValue_Weapon = 0.4f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Helmet_KR = GT_BaseStatType.Base_Increase_Defense;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Helmet_GB = GT_BaseStatType.Base_Increase_Attack;
    public const float m_fOverlevelEff_GrowValue_Helmet = 0.4f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Armor_KR = GT_BaseStatType.Base_Increase_Defense;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Armor_GB = GT_BaseStatType.Base_Increase_Attack;
    public const float m_fOverlevelEff_GrowValue_Armor = 0.4f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Ring_KR = GT_BaseStatType.Base_Increase_Attack_BaseDamage;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Ring_GB = GT_BaseStatType.Base_Increase_Attack_BaseDamage;
    public const float m_fOverlevelEff_GrowValue_Ring = 0.2f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Neckless_KR = GT_BaseStatType.Base_CriticalDamage;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Neckless_GB = GT_BaseStatType.Base_CriticalDamage;
    public const float m_fOverlevelEff_GrowValue_Neckless = 0.2f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Skill_KR = GT_BaseStatType.Base_Increase_SkillDamage;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Skill_GB = GT_BaseStatType.Base_Increase_SkillDamage;
    public const float m_fOverlevelEff_GrowValue_Skill = 0.1f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Pet_KR = GT_BaseStatType.Base_CriticalDamage;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Pet_GB = GT_BaseStatType.Base_CriticalDamage;
    public const float m_fOverlevelEff_GrowValue_Pet = 0.4f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Wing_KR = GT_BaseStatType.Base_Increase_Attack;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Wing_GB = GT_BaseStatType.Base_Increase_Attack;
    public const float m_fOverlevelEff_GrowValue_Wing = 0.6f;
}
