/*
 * Collects scene and object names, animation events, chat markers, save intervals, pool sizes,
 * battle and event settings, stage and quest ids, and overlevel bonuses. Nothing is computed here,
 * and region variants are separate constants, so the caller picks between a _KR name and a _GB or
 * _Global one. Several values work in pairs, such as a pool's first size and its limit, and should
 * be changed together. As constants they are compiled into their users, which must be rebuilt
 * after a change.
 */
namespace Lanternfall;

/// <summary>Fixed names and tuning values. Times are seconds unless the name says otherwise.</summary>
public static partial class G_Constant
{
    // Scenes and the objects that code finds by name.
    public const string m_strSceneMGR = "SceneManager";
    public const string m_strSpawnPool = "SpawnPool";
    public const string m_strFieldPointsCtrl = "FieldPointsCtrl";
    public const string m_strLoadingSceneName = "LoadingScene";
    public const string m_strGameSceneName = "GameScene";

    // Events of the skeletal animations.
    public const string SKELETON_EVENT_RIDING_ATTACK = "attack";
    /// <summary>
    /// The riding event, attack, is also the beginning of these names, as order_change is of
    /// order_change_end. Compare the whole event name, or one event will be taken for another.
    /// </summary>
    public const string SKELETON_EVENT_ATTACK_1 = "attack_1";
    public const string SKELETON_EVENT_ATTACK_2 = "attack_2";
    public const string SKELETON_EVENT_ATTACK_3 = "attack_3";
    public const string SKELETON_EVENT_ATTACK_END = "attack_end";
    public const string SKELETON_EVENT_ORDER_CHANGE = "order_change";
    public const string SKELETON_EVENT_ORDER_CHANGE_END = "order_change_end";
    public const string SKELETON_EVENT_SKILL_MOTION_END = "skill_motion_end";
    public const string SKELETON_EVENT_ATTACK_WING_1 = "attack_wing_1";
    public const string SKELETON_EVENT_ATTACK_WING_2 = "attack_wing_2";

    public const string DEFAULT_UI_LABEL_TEXT = "Empty";
    public const string POPUP_RETURN_CONFIRM = "CONFIRM";
    public const string POPUP_RETURN_CANCEL = "CANCEL";

    // Chat. What a player writes must not hold the two symbols.
    public const string m_strChatChannel = "total";
    /// <summary>
    /// Splitting at this sign gives one more piece for each extra occurrence: a√b yields two parts
    /// where one was meant. It lies outside ASCII, so save this source in an encoding that keeps
    /// it.
    /// </summary>
    public const char m_cSplitSymbol = '√';
    /// <summary>Marks a line that announces a summon.</summary>
    public const string m_strSystemCheckSymbol = "ㅿ";

    public const string m_strURL_GLOBAL_DISCORD = "";

    // Saving
    public const float m_fContentsForceSaveTimer = 2f;
    public const float m_fForceSaveTimerInterval = 60f;

    // Pools
    public const int m_iMonsterPoolInitialSize = 20;
    public const int m_iSummonUnitPoolInitialSize = 3;
    public const int m_iGoldDropVFXPoolInitSize = 10;
    public const int m_iDamageLabelPoolInitionalCount = 20;
    public const int m_iDamageLabelPoolingLimitCount = 40;
    public const int m_iHpBarPoolInitionalCount = 10;
    public const int m_iUIChatPoolLimitCount = 20;
    public const int m_iDropInfoInitionalCount = 5;
    /// <summary>
    /// Equal to the starting count above, which leaves no room for growth; raising the starting
    /// count alone would put it over the limit.
    /// </summary>
    public const int m_iDropInfoLimitCount = 5;
    public const int m_iSkillHitFXLimitcount = 10;

    // Field time limits
    public const float m_fArenaTimeLimit = 20f;

    // Battle
    public const int m_iMonsterAngryPower = 5;
    public const float m_fMonsterAngrySpeed = 3f;
    public const int m_iMonsterRedDragonID = 200138;
    public const float m_fCharHpRegenTime = 3f;
    public const float m_fDashMoveSpeed = 55f;
    public const float m_fDashCooltime = 5f;
    public const float m_fKnockbackDistance = 6f;
    /// <summary>
    /// Over the distance of 6 above, a steady 60 units a second would give a knockback of 0.1
    /// seconds. Changing either value alone also changes that duration.
    /// </summary>
    public const float m_fKnockbackSpeed = 60f;
    public const float m_fGlobalSkillCoolTime = 1f;
    public const float m_fGlobalPresetCoolTime = 5f;
    public const int m_iSkillSlotMaxCount = 6;

    // Idle and offline
    public const float m_fBatterySaveTime = 120f;

    // Cool times
    public const float m_fReportChatUserCoolTime = 5f;

    // Hot time
    public const int m_iHotTimeStartHour_Global = 11;
    /// <summary>
    /// In hours, not seconds. Starting at 11 and lasting 3, the window closes at 14; a start later
    /// than 21 would carry it past midnight.
    /// </summary>
    public const int m_iHotTimeDurationHour = 3;
    public const int m_iHotTimeMultipleRatio = 2;

    // Presets and draws; weights of a draw are parts of a million
    public const int m_iMaxAbilityPreset = 5;
    public const int m_iPresetPageCount = 5;
    /// <summary>
    /// The whole of the scale: a weight of 10,000 is 1 percent and 250,000 is 25 percent.
    /// </summary>
    public const int m_iMaxProbValue = 1000000;
    public const int m_iMaxSpawnItemCount = 30;
    public const int m_iMaxSapwnSmallItemCount = 10;

    // Shop and events
    public const int m_iAdRemovePackageProductID = 601003;
    public const float m_fEventCurrencyDropRatio = 2f;
    /// <summary>
    /// Days, held as a float despite the i in the name, so it can be compared with a time that
    /// includes part of a day.
    /// </summary>
    public const float m_iPassRewardRemainDays = 3f;
    public const int m_iEventStageClearBannerID = 303;

    // The id that follows the last stage of each content: reaching it means that all are cleared
    public const int m_iAllClearConquestStageID = 1020701;
    /// <summary>
    /// The regions end at different ids, 2010041 here and 2010100 for Global. Checked against the
    /// Global id, a player who has cleared all Korean stages would still seem 59 ids short.
    /// </summary>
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
    /// <summary>
    /// One amount serves both regions. It counts for each overlevel, so 5 overlevels of a weapon
    /// come to 5 times 0.4, or 2.
    /// </summary>
    public const float m_fOverlevelEff_GrowValue_Weapon = 0.4f;
    public const GT_BaseStatType m_eOverlevelEff_StatType_Helmet_KR = GT_BaseStatType.Base_Increase_Defense;
    /// <summary>
    /// Helmet and armor are the two items whose stat depends on the region: defense in Korea,
    /// attack elsewhere. The rest name the same stat twice, so a change meant for both regions
    /// needs both constants edited.
    /// </summary>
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
    /// <summary>
    /// The largest step of the set: 5 overlevels of a wing come to 3, against 0.5 for a skill.
    /// </summary>
    public const float m_fOverlevelEff_GrowValue_Wing = 0.6f;
}
