/*
 * Ties a table to its record class and to the function that makes such a record from a row, in one
 * dictionary that serves both directions. While a sheet loads, G_GlobalDataTable.Load reaches Read
 * for each row through G_GlobalDataClass.CreateTableData. The other way round, G_Table asks
 * TableOf, so that Row<G_WingData>(iID) finds the Wing table by itself. A new table needs an entry
 * here besides its sheet in G_FileData, or its rows are dropped.
 */
namespace Lanternfall;

/// <summary>Which table holds which records.</summary>
static class G_TableKinds
{
    /// <summary>The rows of the others nobody needs.</summary>
    static readonly Dictionary<GT_DataTable, (Type Class, Func<TableRow, G_GlobalDataClass> Read)> m_dicKinds = new()
    {
        [GT_DataTable.TEST_FILE] = Kind(static v => new G_TestClass(v)),
        [GT_DataTable.Text] = Kind(static v => new G_LocalizeText(v)),
        [GT_DataTable.Skill] = Kind(static v => new G_SkillData(v)),
        [GT_DataTable.SkillShape] = Kind(static v => new G_SkillShapeData(v)),
        [GT_DataTable.SkillLevel] = Kind(static v => new G_SkillLevelData(v)),
        [GT_DataTable.MonsterStatus] = Kind(static v => new G_MonsterStatusData(v)),
        [GT_DataTable.ExpAccount] = Kind(static v => new G_ExpAccountData(v)),
        [GT_DataTable.Attendance] = Kind(static v => new G_AttendanceData(v)),
        [GT_DataTable.Currency] = Kind(static v => new G_CurrencyData(v)),
        [GT_DataTable.Reward] = Kind(static v => new G_RewardData(v)),
        [GT_DataTable.RankReward] = Kind(static v => new G_RankRewardData(v)),
        [GT_DataTable.BaseStat] = Kind(static v => new G_BaseStatData(v)),
        [GT_DataTable.PropertyStat] = Kind(static v => new G_PropertyStatData(v)),
        [GT_DataTable.WingStat] = Kind(static v => new G_WingStatData(v)),
        [GT_DataTable.OverLevel] = Kind(static v => new G_OverLevelData(v)),
        [GT_DataTable.Potential] = Kind(static v => new G_PotentialData(v)),
        [GT_DataTable.Equipment] = Kind(static v => new G_EquipmentData(v)),
        [GT_DataTable.Costume] = Kind(static v => new G_CostumeData(v)),
        [GT_DataTable.Mission] = Kind(static v => new G_MissionData(v)),
        [GT_DataTable.Grade] = Kind(static v => new G_GradeData(v)),
        [GT_DataTable.CurrencyGroup] = Kind(static v => new G_CurrencyGroupData(v)),
        [GT_DataTable.GlobalVariable] = Kind(static v => new G_GlobalVariableData(v)),
        [GT_DataTable.StartPossession] = Kind(static v => new G_StartPossessionData(v)),
        [GT_DataTable.Probability] = Kind(static v => new G_ProbabilityData(v)),
        [GT_DataTable.Ability] = Kind(static v => new G_AbilityData(v)),
        [GT_DataTable.ExtraGear] = Kind(static v => new G_ExtragearData(v)),
        [GT_DataTable.SupportUnit] = Kind(static v => new G_SupportUnitData(v)),
        [GT_DataTable.Stage] = Kind(static v => new G_StageData(v)),
        [GT_DataTable.Dungeon] = Kind(static v => new G_DungeonData(v)),
        [GT_DataTable.Loot] = Kind(static v => new G_LootData(v)),
        [GT_DataTable.Monster] = Kind(static v => new G_MonsterData(v)),
        [GT_DataTable.Buff] = Kind(static v => new G_BuffData(v)),
        [GT_DataTable.Debuff] = Kind(static v => new G_DebuffData(v)),
        [GT_DataTable.AdBuff] = Kind(static v => new G_AdBuffData(v)),
        [GT_DataTable.Wing] = Kind(static v => new G_WingData(v)),
        [GT_DataTable.TreasureHouseRankReward] = Kind(static v => new G_TreasureHouseRankReward(v)),
        [GT_DataTable.Product] = Kind(static v => new G_ProductData(v)),
        [GT_DataTable.Pass] = Kind(static v => new G_PassData(v)),
        [GT_DataTable.PassProduct] = Kind(static v => new G_PassProductData(v)),
        [GT_DataTable.Summon] = Kind(static v => new G_SummonData(v)),
        [GT_DataTable.OfflineReward] = Kind(static v => new G_OfflineRewardData(v)),
        [GT_DataTable.Banner] = Kind(static v => new G_BannerData(v)),
        [GT_DataTable.ContentsOpen] = Kind(static v => new G_ContentsOpenData(v)),
        [GT_DataTable.TestHallRankReward] = Kind(static v => new G_TestHallRankRewardData(v)),
        [GT_DataTable.Artifact] = Kind(static v => new G_ArtifactData(v)),
    };

    /// <summary>
    /// T is inferred from what the lambda returns, so the class noted for look-up can't differ from
    /// the class that is built. The function converts to one returning the base class because T is
    /// a reference type.
    /// </summary>
    static (Type, Func<TableRow, G_GlobalDataClass>) Kind<T>(Func<TableRow, T> vRead) where T : G_GlobalDataClass => (typeof(T), vRead);

    /// <summary>
    /// Null makes the loader skip the row. The loader moves one TableRow along the whole sheet, so
    /// a record must take its values while it is being made and not read the row later.
    /// </summary>
    public static G_GlobalDataClass? Read(GT_DataTable eTable, TableRow vRow) => m_dicKinds.TryGetValue(eTable, out var vKind) ? vKind.Read(vRow) : null;

    /// <summary>
    /// Compares classes exactly, so a base class such as G_GlobalDataClass isn't found, and First
    /// then throws. The search runs through the entries one by one, but G_Table keeps the answer in
    /// a static field per class and pays for it once. For the same reason a class without an entry
    /// fails in that field's initializer, at the first Row or Rows that names no table.
    /// </summary>
    public static GT_DataTable TableOf(Type vClass) => m_dicKinds.First(v => v.Value.Class == vClass).Key;
}
