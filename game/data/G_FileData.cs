/*
 * Lists which JSON files hold the game's tables and which table each of their sheets fills.
 * G_GlobalDataMGR loads Texts on its own and the files of Rules once the server region is known,
 * in the order given here. For the Global region Rules makes new entries with GB_ before the file
 * name and the same sheets; for others it hands out the shared array itself, which callers must
 * leave unchanged.
 */
namespace Lanternfall;

/// <summary>A table file and the table that each of its sheets fills, in the order of loading.</summary>
public sealed class G_FileData(string strFileName, params (string Name, GT_DataTable Type)[] arraySheet)
{
    /// <summary>
    /// Without folder or extension: Skill is read from TableDatas/Skill.json, or from
    /// TableDatas/GB_Skill.json for the Global region.
    /// </summary>
    public string a_strFileName { get; } = strFileName;
    /// <summary>
    /// A name must match a property of the file's root object exactly, case included. A sheet that
    /// the file lacks leaves its table empty and the load goes on.
    /// </summary>
    public IReadOnlyList<(string Name, GT_DataTable Type)> a_vSheets { get; } = arraySheet;

    /// <summary>
    /// Ten sheets can share one table because the clearing before each sheet spares the texts by
    /// key. A key that comes again in a later sheet replaces the earlier text.
    /// </summary>
    public static readonly G_FileData Texts = new("LocalizeText",
        [.. new[] { "Text", "Word", "Contents", "Status", "Message", "Skill", "Item", "Shop", "Error", "Mission" }
            .Select(strSheet => (strSheet, GT_DataTable.Text))]);

    /// <summary>The files of a server region; the Global one has a set of its own.</summary>
    public static IEnumerable<G_FileData> Rules(GT_ServerIndex eRegion) =>
        eRegion == GT_ServerIndex.Global ? m_arrayRule.Select(vFile => new G_FileData("GB_" + vFile.a_strFileName, [.. vFile.a_vSheets])) : m_arrayRule;

    /// <summary>
    /// Each table stands here once, because loading a sheet clears the records by id: of two sheets
    /// for one table only the later would remain. Tables without an entry in G_TableKinds, such as
    /// Field, are read but get no records.
    /// </summary>
    static readonly G_FileData[] m_arrayRule =
    [
        new("Skill",
            ("Skill", GT_DataTable.Skill),
            ("SkillShape", GT_DataTable.SkillShape),
            ("SkillLevel", GT_DataTable.SkillLevel),
            ("SkillBuff", GT_DataTable.Buff),
            ("SkillDebuff", GT_DataTable.Debuff),
            ("AdBuff", GT_DataTable.AdBuff)),
        new("Unit",
            ("Monster", GT_DataTable.Monster),
            ("Status", GT_DataTable.MonsterStatus)),
        new("Field",
            ("Data", GT_DataTable.Field),
            ("Contents", GT_DataTable.FieldContents),
            ("Reward", GT_DataTable.FieldReward),
            ("Stage", GT_DataTable.Stage),
            ("Dungeon", GT_DataTable.Dungeon),
            ("Loot", GT_DataTable.Loot)),
        new("Exp",
            ("Account", GT_DataTable.ExpAccount),
            ("ArenaTier", GT_DataTable.ExpArenaTier)),
        new("Attendance",
            ("Attendance", GT_DataTable.Attendance)),
        new("Value",
            ("Currency", GT_DataTable.Currency),
            ("CurrencyGroup", GT_DataTable.CurrencyGroup),
            ("ContentsOpen", GT_DataTable.ContentsOpen),
            ("Item", GT_DataTable.Item),
            ("Grade", GT_DataTable.Grade)),
        new("Reward",
            ("Reward", GT_DataTable.Reward),
            ("Rank", GT_DataTable.RankReward),
            ("ZorevuRaveRank", GT_DataTable.TreasureHouseRankReward),
            ("OfflineReward", GT_DataTable.OfflineReward),
            ("TestHallRank", GT_DataTable.TestHallRankReward)),
        new("Character",
            ("Stat", GT_DataTable.BaseStat),
            ("Property", GT_DataTable.PropertyStat),
            ("WingStat", GT_DataTable.WingStat),
            ("Ability", GT_DataTable.Ability),
            ("SupportUnit", GT_DataTable.SupportUnit),
            ("ExtraGear", GT_DataTable.ExtraGear),
            ("OverLevel", GT_DataTable.OverLevel),
            ("Potential", GT_DataTable.Potential),
            ("Probability", GT_DataTable.Probability),
            ("Equipment", GT_DataTable.Equipment),
            ("StartPossession", GT_DataTable.StartPossession),
            ("EquipEffect", GT_DataTable.CharacterEquipEffect),
            ("Costume", GT_DataTable.Costume),
            ("Wing", GT_DataTable.Wing),
            ("Artifact", GT_DataTable.Artifact)),
        new("Shop",
            ("Product", GT_DataTable.Product),
            ("Pass", GT_DataTable.Pass),
            ("PassProduct", GT_DataTable.PassProduct),
            ("Summon", GT_DataTable.Summon),
            ("Banner", GT_DataTable.Banner)),
        new("Mission",
            ("Mission", GT_DataTable.Mission)),
        new("GlobalVariable",
            ("GlobalVariable", GT_DataTable.GlobalVariable)),
    ];
}
