namespace Lanternfall;

/// <summary>
/// The base of every record. A record takes its columns out of the row that makes it and never changes;
/// entering its table it also enters the indexes of its class.
/// </summary>
public abstract class G_GlobalDataClass(TableRow vRow)
{
    public int a_iID { get; } = vRow.GetINT("ID");

    public virtual void AddData(G_GlobalDataTable vTable) => vTable.AddData(this);

    /// <summary>Null for tables whose rows nobody needs.</summary>
    public static G_GlobalDataClass? CreateTableData(GT_DataTable eTableType, TableRow vRow) => eTableType switch
    {
        GT_DataTable.TEST_FILE => new G_TestClass(vRow),
        GT_DataTable.Text => new G_LocalizeText(vRow),
        GT_DataTable.Skill => new G_SkillData(vRow),
        GT_DataTable.SkillShape => new G_SkillShapeData(vRow),
        GT_DataTable.SkillLevel => new G_SkillLevelData(vRow),
        GT_DataTable.MonsterStatus => new G_MonsterStatusData(vRow),
        GT_DataTable.ExpAccount => new G_ExpAccountData(vRow),
        GT_DataTable.Attendance => new G_AttendanceData(vRow),
        GT_DataTable.Currency => new G_CurrencyData(vRow),
        GT_DataTable.Reward => new G_RewardData(vRow),
        GT_DataTable.RankReward => new G_RankRewardData(vRow),
        GT_DataTable.BaseStat => new G_BaseStatData(vRow),
        GT_DataTable.PropertyStat => new G_PropertyStatData(vRow),
        GT_DataTable.WingStat => new G_WingStatData(vRow),
        GT_DataTable.OverLevel => new G_OverLevelData(vRow),
        GT_DataTable.Potential => new G_PotentialData(vRow),
        GT_DataTable.Equipment => new G_EquipmentData(vRow),
        GT_DataTable.Costume => new G_CostumeData(vRow),
        GT_DataTable.Mission => new G_MissionData(vRow),
        GT_DataTable.Grade => new G_GradeData(vRow),
        GT_DataTable.CurrencyGroup => new G_CurrencyGroupData(vRow),
        GT_DataTable.GlobalVariable => new G_GlobalVariableData(vRow),
        GT_DataTable.StartPossession => new G_StartPossessionData(vRow),
        GT_DataTable.Probability => new G_ProbabilityData(vRow),
        GT_DataTable.Ability => new G_AbilityData(vRow),
        GT_DataTable.ExtraGear => new G_ExtragearData(vRow),
        GT_DataTable.SupportUnit => new G_SupportUnitData(vRow),
        GT_DataTable.Stage => new G_StageData(vRow),
        GT_DataTable.Dungeon => new G_DungeonData(vRow),
        GT_DataTable.Loot => new G_LootData(vRow),
        GT_DataTable.Monster => new G_MonsterData(vRow),
        GT_DataTable.Buff => new G_BuffData(vRow),
        GT_DataTable.Debuff => new G_DebuffData(vRow),
        GT_DataTable.AdBuff => new G_AdBuffData(vRow),
        GT_DataTable.Wing => new G_WingData(vRow),
        GT_DataTable.TreasureHouseRankReward => new G_TreasureHouseRankReward(vRow),
        GT_DataTable.Product => new G_ProductData(vRow),
        GT_DataTable.Pass => new G_PassData(vRow),
        GT_DataTable.PassProduct => new G_PassProductData(vRow),
        GT_DataTable.Summon => new G_SummonData(vRow),
        GT_DataTable.OfflineReward => new G_OfflineRewardData(vRow),
        GT_DataTable.Banner => new G_BannerData(vRow),
        GT_DataTable.ContentsOpen => new G_ContentsOpenData(vRow),
        GT_DataTable.TestHallRankReward => new G_TestHallRankRewardData(vRow),
        GT_DataTable.Artifact => new G_ArtifactData(vRow),
        _ => null,
    };
}
