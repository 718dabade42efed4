/*
 * Checks that ids and text keys in the tables lead to rows that exist, once for each set of
 * tables. Fixed links stand as strings in references and go through Lost. Where another column
 * decides which sheet an id belongs to, the local function Follow picks the sheet row by row. Both
 * add readable messages to one list, so a single run shows all the broken links together.
 */
using Xunit;

namespace Lanternfall.Tests.Content;

/// <summary>A cell that names something must name something: at run time a broken one is only a silent zero.</summary>
public class ReferenceTests
{
    /// <summary>
    /// No sheet has this name: Lost recognises the part before the dot and searches all the text
    /// sheets together.
    /// </summary>
    const string Text = "Texts.TEXT";

    /// <summary>From and to as SHEET.COLUMN. Where the last word is "optional", 0 or nothing is fine.</summary>
    static readonly string[] references =
    [
        "Skill.SHAPE_ID SkillShape.ID", "Skill.ID SkillLevel.ID", "Skill.OVERLEVEL_GROUP_ID OverLevel.OVERLEVEL_GROUP_ID", "Skill.LEVELUP_COST_TYPE Currency.ID",
        "SkillLevel.BUFF_ID SkillBuff.ID optional", "SkillLevel.UNIT_STATUS_ID Status.ID optional",
        "Monster.STATUS_ID Status.ID",
        "Stage.MONSTER_ID_* Monster.ID", "Stage.BOSS_ID Monster.ID optional", "Stage.DISPLAY_REWARD Loot.GROUP_ID optional", "Stage.NORMAL_REWARD Loot.GROUP_ID optional",
        "Stage.CLEAR_REWARD Loot.GROUP_ID optional", "Stage.OFFLINE_REWARD OfflineReward.GROUP_ID optional", "Loot.PROB_GROUP_ID Probability.PROB_GROUP_ID",
        "Dungeon.ENTER_CURRENCY_TYPE Currency.ID", "Currency.PROB_GROUP_ID Probability.PROB_GROUP_ID optional", "CurrencyGroup.CURRENCY_TYPE Currency.ID",
        "Reward.PROB_GROUP_ID Probability.PROB_GROUP_ID optional", "Rank.REWARD_ID Reward.REWARD_ID", "Attendance.REWARD_ID Reward.REWARD_ID",
        "Stat.COST_TYPE Currency.ID optional", "Property.COST_TYPE Currency.ID", "WingStat.COST_TYPE Currency.ID", "Property.LOCK_TYPE Property.TYPE optional",
        "Ability.PROB_CLASS_ID Probability.ID", "Ability.PROB_GROUP_ID Probability.PROB_GROUP_ID", "Potential.PROB_GROUP_ID Probability.PROB_GROUP_ID", "Potential.POTENTIAL_OPEN_VALUE Stage.ID optional",
        "Equipment.OVERLEVEL_GROUP_ID OverLevel.OVERLEVEL_GROUP_ID", "Equipment.SYNTHESIS_GET_ITEM_ID Equipment.ID optional", "Equipment.POTENTIAL_ID Potential.ID optional", "Equipment.GRADE Grade.ID",
        "Costume.OVERLEVEL_GROUP_ID OverLevel.OVERLEVEL_GROUP_ID", "Costume.POTENTIAL_ID Potential.ID", "SupportUnit.OVERLEVEL_GROUP_ID OverLevel.OVERLEVEL_GROUP_ID",
        "Wing.OVERLEVEL_GROUP_ID OverLevel.OVERLEVEL_GROUP_ID", "Wing.PROB_GROUP_ID Probability.PROB_GROUP_ID", "Wing.GET_CONDITION_CLEAR_STAGE_ID Stage.ID", "Wing.REQ_WING_ID Wing.ID optional",
        "Artifact.COST_TYPE Currency.ID", "Artifact.SELL_CURRENCY Currency.ID",
        "Mission.NORMAL_REWARD_ID Reward.REWARD_ID", "Mission.REQ_MISSION_ID Mission.ID optional", "Mission.CONDITION_VALUE Stage.ID optional", "Mission.LINK_PASS_ID Pass.ID optional",
        "Product.REWARD_ID Reward.REWARD_ID optional", "Product.COST_CURRENCY_TYPE Currency.ID",
        "Pass.PRODUCT_ID Product.ID", "Pass.PRODUCT_GROUP_ID PassProduct.GROUP_ID", "Pass.MISSION_ID Mission.ID", "PassProduct.REWARD_ID Reward.REWARD_ID",
        "Summon.REWARD_ID Reward.REWARD_ID", "Summon.LV_UP_REWARD_ID Reward.REWARD_ID optional",
        $"Skill.NAME_KEY {Text}", $"Skill.DESC_KEY {Text}", $"AdBuff.NAME_KEY {Text}", $"Stage.NAME_KEY {Text}", $"Dungeon.NAME_KEY {Text}", $"Dungeon.DESC_KEY {Text}",
        $"Currency.NAME_TEXT_ID {Text}", $"Currency.DESC_TEXT_ID {Text} optional", $"Stat.NAME_KEY {Text}", $"Property.NAME_KEY {Text}", $"WingStat.NAME_KEY {Text}",
        $"Probability.NAME_TEXT_KEY {Text} optional", $"Equipment.NAME_TEXT_KEY {Text}", $"Costume.NAME_TEXT_KEY {Text}", $"SupportUnit.NAME_TEXT_KEY {Text}", $"ExtraGear.NAME_TEXT_KEY {Text}",
        $"Wing.NAME_TEXT_KEY {Text}", $"Artifact.NAME_KEY {Text}", $"Artifact.CLASS_NAME_TEXT_KEY {Text}", $"Mission.NAME_KEY {Text}", $"Mission.DESC {Text}",
        $"Product.NAME_KEY {Text}", $"Product.DESC_KEY {Text}", $"Pass.PASS_CONDITION_KEY {Text}", $"Banner.NAME_KEY {Text}", $"Banner.DESC_KEY {Text}",
    ];

    /// <summary>What a type column makes of the id beside it.</summary>
    static readonly Dictionary<string, string> byItemKind = new()
    {
        ["101"] = "Equipment", ["102"] = "Equipment", ["103"] = "Equipment", ["104"] = "Equipment", ["105"] = "Equipment", ["200"] = "ExtraGear", ["300"] = "Wing", ["400"] = "SupportUnit", ["500"] = "Costume",
    };

    /// <summary>
    /// Numbered apart from the item kinds above: here "4" is Equipment and "6" is Wing. A number
    /// without an entry leads to no check.
    /// </summary>
    static readonly Dictionary<string, string> byPrize = new()
    {
        ["3"] = "Currency", ["4"] = "Equipment", ["5"] = "ExtraGear", ["6"] = "Wing", ["7"] = "SupportUnit", ["8"] = "Costume", ["9"] = "Skill", ["10"] = "Artifact",
    };

    [Theory, InlineData(false), InlineData(true)]
    public void Every_name_in_the_tables_leads_somewhere(bool global)
    {
        var tables = GameTables.Of(global);
        // ToList runs the lazy searches now and gives Follow a list to add to.
        var lost = references.SelectMany(reference => Lost(tables, reference.Split(' '))).ToList();

        // Equipment stands in the map five times, and ToDictionary throws on a repeated key, hence
        // Distinct. The sets must be ready before the first call of Follow, which looks into them.
        var ids = byItemKind.Values.Concat(byPrize.Values).Distinct().ToDictionary(sheet => sheet, sheet => tables[sheet].Select(row => row["ID"]).ToHashSet());
        // The type decides first, the detail type second: TYPE "1" with DETAIL_TYPE "300" means
        // that VALUE must be the ID of a Wing. Types and details that aren't listed give null and
        // are passed over.
        Follow("Reward", row => row["TYPE"] switch { "1" => byItemKind.GetValueOrDefault(row["DETAIL_TYPE"]), "2" => "Currency", "3" => "Skill", _ => null }, "VALUE");
        // The indexer is stricter than the lookup above: a detail type outside the map throws here
        // and fails the test.
        Follow("StartPossession", row => row["TYPE"] switch { "1" => byItemKind[row["DETAIL_TYPE"]], "3" => "Skill", _ => null }, "ITEM_ID");
        // The column holds a type or an id. Only rows whose TARGET_TYPE is in byPrize are held to
        // have an id there.
        Follow("Probability", row => byPrize.GetValueOrDefault(row["TARGET_TYPE"]), "TARGET_TYPE_OR_ID");
        // A stage whose condition type isn't in the map, "0" for one, has no item to look for.
        Follow("Stage", row => byItemKind.GetValueOrDefault(row["ENTER_CONDITION_EQUIP_ITEM_TYPE"]), "ENTER_CONDITION_EQUIP_ITEM_ID");
        Assert.Empty(lost);

        // Reports each row whose id is missing from the sheet that target names; null means that
        // there is nothing to check. AddRange walks the query at once, so the messages are in the
        // list before the final assertion.
        void Follow(string sheet, Func<Dictionary<string, string>, string?> target, string column) => lost.AddRange(
            from row in tables[sheet]
            let to = target(row)
            where to is not null && !ids[to].Contains(row[column])
            select $"{sheet} {row["ID"]}, {column}: {row[column]} is not in {to}");
    }

    /// <summary>
    /// Yields a message for each cell of the source column whose value the target column doesn't
    /// hold. The reference comes split at its spaces, into source, target and perhaps a third word.
    /// </summary>
    static IEnumerable<string> Lost(GameTables tables, string[] reference)
    {
        // "Stage.MONSTER_ID_* Monster.ID" becomes Stage and MONSTER_ID_*, Monster and ID. A star
        // works only in the source, which goes through Cells; the target column is read by its
        // exact name.
        var (source, target) = (reference[0].Split('.'), reference[1].Split('.'));
        var known = (target[0] == "Texts" ? tables.Texts : tables[target[0]]).Select(row => row[target[1]]).ToHashSet();
        // Only the presence of a third word counts, not its spelling. Without one, "0" and an
        // empty cell must be found in the target like other values.
        if (reference.Length > 2)
            known.UnionWith(["0", ""]);
        // Cells gives the row's index, which leads back to the ID for the message. A column name
        // that matches nothing yields no cells, so a source has to be spelled exactly as in the
        // sheet.
        return tables.Cells(source[0], source[1])
            .Where(cell => !known.Contains(cell.Value))
            .Select(cell => $"{source[0]} {tables[source[0]][cell.Row]["ID"]}, {cell.Column}: {cell.Value} is not in {reference[1]}");
    }
}
