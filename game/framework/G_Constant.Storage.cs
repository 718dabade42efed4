/*
 * Fixes the strings under which game data is saved on the device, kept in server collections,
 * addressed inside documents and messages, and titled in event logs. There is no logic: a value is
 * found again when reader and writer pass the same constant. Identifiers may be renamed along with
 * their uses, but a changed string no longer matches what was stored under the old one. The class
 * is partial, so these names must be unique across all of its declarations.
 */
namespace Lanternfall;

// Names that stored files, server documents and event logs know.
public static partial class G_Constant
{
    // Keys of the device store.
    public const string m_strSAVE_KEY_UserOptionData = "UserOptionData";
    public const string m_strSAVE_KEY_UserBackendFlagData = "UserBackendFlagData";
    public const string m_strSAVE_KEY_UserAccountData = "UserAccountData";
    public const string m_strSAVE_KEY_UserCurrencyData = "UserCurrencyData";
    /// <summary>
    /// The stored text has no Data ending here or in the next key. Adding it for symmetry would
    /// look under a new key and miss what devices already hold as UserAttendance or UserAD.
    /// </summary>
    public const string m_strSAVE_KEY_UserAttendanceData = "UserAttendance";
    public const string m_strSAVE_KEY_UserADData = "UserAD";
    public const string m_strSAVE_KEY_UserLocalData = "UserLocalData";
    public const string m_strSAVE_KEY_UserBaseData = "UserBaseData";
    public const string m_strSAVE_KEY_UserGrowthData = "UserGrowthData";
    public const string m_strSAVE_KEY_UserStatData = "UserStatData";
    public const string m_strSAVE_KEY_UserEquipmentData = "UserEquipmentData";
    public const string m_strSAVE_KEY_UserSkillEquippedData = "UserSkillEquippedData";
    public const string m_strSAVE_KEY_UserSkillOwnedData = "UserSkillOwnedData";
    public const string m_strSAVE_KEY_UserAbilityData = "UserAbilityData";
    /// <summary>
    /// Holds UserGameProgressData, though the identifier and the matching collection,
    /// user-contents-stage-data, speak of contents stages. Search by this string when tracing a
    /// saved value, and keep it so that existing saves are still found.
    /// </summary>
    public const string m_strSAVE_KEY_UserContentsStageData = "UserGameProgressData";
    public const string m_strSAVE_KEY_UserMissionData = "UserMissionData";
    public const string m_strSAVE_KEY_UserShopData = "UserShopData";
    /// <summary>
    /// Has no collection of a matching name below, which is also true of the option, backend flag
    /// and local data keys.
    /// </summary>
    public const string m_strSAVE_KEY_UserRankingData = "UserRankingData";
    public const string m_strSAVE_KEY_DuvoBackend_PlatformCode = "DuvoBackendPlatformCode";
    public const string m_strSAVE_KEY_DuvoBackend_PlatformAuthToken = "DuvoBackendPlatformAuthToken";
    public const string m_strSAVE_KEY_Language = "GameLanguage";
    public const string m_strSAVE_KEY_ServerIndex = "GameServerIndex";

    // Server collections, one document a player in each.
    public const string m_strDuvoTable_UserBaseData = "user-base-data";
    public const string m_strDuvoTable_UserAccountData = "user-account-data";
    public const string m_strDuvoTable_UserCurrencyData = "user-currency-data";
    public const string m_strDuvoTable_UserGrowthData = "user-growth-data";
    public const string m_strDuvoTable_UserContentsStageData = "user-contents-stage-data";
    public const string m_strDuvoTable_UserStatData = "user-stat-data";
    public const string m_strDuvoTable_UserEquipmentData = "user-equipment-data";
    public const string m_strDuvoTable_UserSkillEquippedData = "user-skill-equipped-data";
    public const string m_strDuvoTable_UserSkillOwnedData = "user-skill-owned-data";
    public const string m_strDuvoTable_UserInstanceData = "user-instance-data";
    public const string m_strDuvoTable_UserAbilityData = "user-ability-data";
    public const string m_strDuvoTable_UserAdData = "user-ad-data";
    public const string m_strDuvoTable_UserAttendanceData = "user-attendance-data";
    /// <summary>
    /// The mission and shop collections end without -data. A name composed by the pattern of the
    /// rest, such as user-mission-data, would address a different collection.
    /// </summary>
    public const string m_strDuvoTable_UserMissionData = "user-mission";
    public const string m_strDuvoTable_UserShopData = "user-shop";

    // Keys inside server documents and messages.
    public const string m_strColumn_ID = "_id";
    /// <summary>
    /// Capitals belong to the key: C# string equality is exact about case, so TYPE and type are two
    /// keys. VALUE, CHART_TYPE and NAME follow the same style.
    /// </summary>
    public const string m_strColumn_TYPE = "TYPE";
    public const string m_strColumn_VALUE = "VALUE";
    public const string m_strColumn_Nickname = "nickname";
    public const string m_strColumn_Platform = "platform";
    public const string m_strColumn_DeviceToken = "deviceToken";
    public const string m_strColumn_LastVersion = "lastVersion";
    /// <summary>
    /// Same text as m_strColumn_Level below. The two cannot both be labels of one switch or hold
    /// separate entries in one document, and changing one alone separates names that now mean the
    /// same key.
    /// </summary>
    public const string m_strColumn_AccountLevel = "level";
    public const string m_strColumn_AccountExp = "exp";
    public const string m_strColumn_UserCurrencyData = "currencyData";
    public const string m_strColumn_Level = "level";
    public const string m_strColumn_EquippedData = "equippedData";
    public const string m_strColumn_CoreExtraData = "coreExtraData";
    public const string m_strColumn_SelectedExtraPreset = "selectedExtraPreset";
    public const string m_strColumn_SupportUnitData = "supportUnitData";
    public const string m_strColumn_SelectedSUPreset = "selectedSUPreset";
    public const string m_strColumn_BaseStatData = "baseStatData";
    public const string m_strColumn_WingStatData = "wingStatData";
    public const string m_strColumn_PropertyStatData = "propertyStatData";
    public const string m_strColumn_ArtifactStatData = "artifactStatData";
    public const string m_strColumn_MountData = "mountData";
    public const string m_strColumn_ExtraData = "extraData";
    public const string m_strColumn_WingData = "wingData";
    public const string m_strColumn_CostumeData = "costumeData";
    public const string m_strColumn_WingEnchantData = "wingEnchantData";
    /// <summary>
    /// Stage keys put the word level first, as in levelNormalStage, whereas their identifiers put
    /// it last. The full string also keeps them apart from the plain level key.
    /// </summary>
    public const string m_strColumn_NormalStageLevel = "levelNormalStage";
    public const string m_strColumn_KingsArsenalLevel = "levelKingsArsenal";
    public const string m_strColumn_SagesTowerLevel = "levelSagesTower";
    public const string m_strColumn_ArchangelsTowerLevel = "levelArchangelsTower";
    public const string m_strColumn_TempleDestinyLevel = "levelTempleDestiny";
    public const string m_strColumn_ConquestStageLevel = "levelConquestStage";
    public const string m_strColumn_WingTestStageLevel = "levelWingTestStage";
    public const string m_strColumn_LastAccessTime = "lastAccessTime";
    public const string m_strColumn_AttendanceData = "attendanceData";
    public const string m_strColumn_LastQuitTime = "lastQuitTime";
    public const string m_strColumn_PlayTime = "playTime";
    public const string m_strColumn_UsedRuby = "usedRuby";
    public const string m_strColumn_BaseAdInfo = "baseAdInfo";
    public const string m_strColumn_AdBuffInfo = "adBuffInfo";
    /// <summary>
    /// Distinct from selectedExtraPreset and selectedSUPreset above, so the three choices could
    /// stand side by side in one document without overwriting each other.
    /// </summary>
    public const string m_strColumn_SelectedPreset = "selectedPreset";
    public const string m_strColumn_AbilityData = "abilityData";
    public const string m_strColumn_QuestData = "questData";
    public const string m_strColumn_MissionData = "missionData";
    /// <summary>
    /// This identifier and the next have no underscore after Column, so a search for m_strColumn_
    /// misses them.
    /// </summary>
    public const string m_strColumnLastPresetIndex = "lastPresetIndex";
    public const string m_strColumnPresetInfo = "presetInfo";
    public const string m_strColumn_SkillOwnedData = "skillOwnedData";
    public const string m_strColumn_SummonInfo = "summonInfo";
    public const string m_strColumn_PurchaseInfo = "purchaseInfo";
    public const string m_strColumn_PassInfo = "passInfo";
    public const string m_strColumn_Ranking_UserName = "userName";
    public const string m_strColumn_Ranking_Score = "score";
    public const string m_strColumn_Ranking_Rank = "ranking";
    public const string m_strColumn_Ranking_Target = "target";
    public const string m_strColumn_Ranking_Note = "note";
    public const string m_strColumn_Ranking_BestDamage = "bestDamage";
    public const string m_strColumn_Ranking_Stage = "stage";
    public const string m_strColumn_Ranking_SimpleInfo = "simpleInfo";
    /// <summary>
    /// All lower case, unlike bestDamage or simpleInfo; writing battlePower would name another key.
    /// </summary>
    public const string m_strColumn_Ranking_BattlePower = "battlepower";
    public const string m_strColumn_Items = "items";
    public const string m_strColumn_CHART_TYPE = "CHART_TYPE";
    public const string m_strColumn_NAME = "NAME";
    public const string m_strColumn_Amount = "amount";
    public const string m_strColumn_Title = "title";
    public const string m_strColumn_Content = "content";
    public const string m_strColumn_ExpiredAt = "expiredAt";
    public const string m_strColumn_PublishedAt = "publishedAt";

    // Titles of event logs.
    public const string LOG_TITLE_STAGE_CLEAR = "STAGE CLEAR";
    /// <summary>
    /// Begins with the whole of the plain stage clear title, as does the next one. Filter logs by
    /// equality: a prefix test for STAGE CLEAR would pick up these titles too.
    /// </summary>
    public const string LOG_TITLE_STAGE_CLEAR_RECORD = "STAGE CLEAR RECORD";
    public const string LOG_TITLE_STAGE_CLEAR_USED_RUBY = "STAGE CLEAR USED RUBY";
}
