/*
 * Checks the tables for rules that a lookup of names can't see: numbering, row order, sums and
 * rows that have to exist. Each test takes a set from GameTables, mostly once for Global and once
 * for the others, and turns text cells into numbers with the small helpers at the top. Sequences
 * are compared in the order of the sheet, so a row in the wrong place fails just like a missing
 * one, unless the test sorts first.
 */
using System.Globalization;
using Xunit;

namespace Lanternfall.Tests.Content;

/// <summary>What the game's code takes for granted about the order and completeness of rows.</summary>
public class RuleTests
{
    static int Number(Dictionary<string, string> row, string column) => int.Parse(row[column]);

    /// <summary>
    /// The tables write a point in fractions, whatever the machine's culture prefers.
    /// </summary>
    static double Real(Dictionary<string, string> row, string column) => double.Parse(row[column], CultureInfo.InvariantCulture);

    static IEnumerable<int> Column(IEnumerable<Dictionary<string, string>> rows, string column) => rows.Select(row => Number(row, column));

    /// <summary>
    /// The amount comes first, then the start: Count(3) is 1, 2, 3 and Count(3, 0) is 0, 1, 2.
    /// </summary>
    static IEnumerable<int> Count(int count, int first = 1) => Enumerable.Range(first, count);

    [Theory, InlineData(false), InlineData(true)]
    public void Stages_are_numbered_without_gaps_and_ids_rise_along_the_road(bool global)
    {
        foreach (var mode in GameTables.Of(global)["Stage"].GroupBy(row => Number(row, "SUB_TYPE")))
        {
            var groups = mode.GroupBy(row => Number(row, "GROUP")).ToList();
            // Groups keep the order in which they first appear, so this checks their order too.
            // Three groups must be 1, 2, 3 in modes 101 and 102, and 0, 1, 2 in the others.
            Assert.Equal(Count(groups.Count, mode.Key is 101 or 102 ? 1 : 0), groups.Select(group => group.Key));
            foreach (var group in groups)
                Assert.Equal(Count(group.Count()), Column(group, "STAGE_NUMBER"));
            // Compares the ids with themselves sorted, within one mode only.
            Assert.Equal(mode.Select(row => Number(row, "ID")).Order(), Column(mode, "ID"));
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Every_stage_can_be_won(bool global)
    {
        // The number of places that the sum below counts on.
        const int fewestPlaces = 4;
        var tables = GameTables.Of(global);
        var bosses = tables["Monster"].Where(row => row["TYPE"] == "2").Select(row => row["ID"]).ToHashSet();
        foreach (var row in tables["Stage"])
        {
            var mode = Number(row, "SUB_TYPE");
            // A gauge that gains nothing would never fill. The third argument names the stage when
            // the check fails.
            if (mode is 101 or 102)
                Assert.True(Number(row, "BOSS_SUMMON_GAUGE_MAX_VALUE") > 0 && Number(row, "BOSS_SUMMON_GAUGE_GET_VALUE") > 0 && Real(row, "SPAWN_DELAY") > 0.5, row["ID"]);
            // All the monsters together must be worth the goal: 5 a place, 4 places and 2 points
            // each make 40, so a goal of 41 fails.
            if (mode is 201 or 202 or 203 or 302)
                Assert.True(Number(row, "SPAWN_COUNT") * fewestPlaces * Number(row, "KILL_POINT") >= Number(row, "GOAL_POINT"), row["ID"]);
            // Mode 302 has to pass both this check and the one for points. Elsewhere the BOSS_ID
            // may be 0; here it must be a monster of TYPE 2.
            if (mode is not (201 or 202 or 203))
                Assert.Contains(row["BOSS_ID"], bosses);
            Assert.True(Real(row, "TIME_LIMIT") >= 20, row["ID"]);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Fixed_ids_beyond_the_last_stage_stay_free(bool global)
    {
        var stages = GameTables.Of(global)["Stage"];
        var conquest = stages.Where(row => row["SUB_TYPE"] == "102").ToList();
        Assert.True(Column(conquest, "ID").Max() < 1020700);
        // Every world has the same number of stages: counts of 20, 20 and 20 leave one distinct
        // value, 20 and 19 leave two.
        Assert.Single(conquest.GroupBy(row => row["GROUP"]).Select(world => world.Count()).Distinct());
        Assert.DoesNotContain(conquest, row => row["ENTER_CONDITION_EQUIP_ITEM_TYPE"] == "0");
        Assert.DoesNotContain(stages, row => row["ID"] is "2010041" or "2020041" or "2030041" or "2010100" or "2020100" or "2030100");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Ladders_climb_step_by_step(bool global)
    {
        var tables = GameTables.Of(global);
        foreach (var group in tables["OverLevel"].GroupBy(row => row["OVERLEVEL_GROUP_ID"]))
        {
            Assert.Equal(Count(group.Count(), 0), Column(group, "NOW_OVERLEVEL_STEP"));
            // Steps start at 0, so a group of five rows ends at step 4, and each of its rows must
            // give 4 as the highest.
            Assert.All(Column(group, "MAX_OVERLEVEL_STEP"), highest => Assert.Equal(group.Count() - 1, highest));
            Assert.Equal(Column(group, "MAX_LEVEL").Order(), Column(group, "MAX_LEVEL"));
        }
        foreach (var kind in tables["Equipment"].GroupBy(row => row["TYPE"]))
        {
            // Tuples compare from left to right: grade first, then rarity, then ID.
            var steps = kind.Select(row => (Number(row, "GRADE"), Number(row, "RARITY"), Number(row, "ID"))).ToList();
            Assert.Equal(steps.Order(), steps);
            // Each piece is made into the one in the next row, and the last into nothing: IDs 11,
            // 12, 13 need the column to read 12, 13, 0.
            Assert.Equal([.. steps.Skip(1).Select(step => step.Item3), 0], Column(kind, "SYNTHESIS_GET_ITEM_ID"));
        }
        foreach (var track in tables["Attendance"].GroupBy(row => row["TYPE"]))
            Assert.Equal(Count(track.Count()), Column(track, "DAY"));
        foreach (var track in tables["PassProduct"].GroupBy(row => (row["GROUP_ID"], row["TYPE"])))
            Assert.Equal(Count(track.Count()), Column(track, "LEVEL"));
        foreach (var tab in tables["Summon"].GroupBy(row => row["TAB_TYPE"]))
            Assert.Equal(Count(tab.Count()), Column(tab, "LEVEL"));
        var account = tables["Account"];
        Assert.Equal(Count(account.Count), Column(account, "ID"));
        // Exactly one row has EXP 0, and it is the last.
        Assert.Equal([account[^1]], account.Where(row => row["EXP"] == "0"));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Draws_that_show_their_odds_sum_to_a_hundred_percent(bool global)
    {
        var tables = GameTables.Of(global);
        var weights = tables["Probability"].GroupBy(row => row["PROB_GROUP_ID"]).ToDictionary(group => group.Key, group => Column(group, "PROB_VALUE").ToList());
        // Group 0 stands for no draw and has no odds to add up.
        var shown = tables["Reward"].Select(row => row["PROB_GROUP_ID"]).Where(group => group != "0").ToList();
        Assert.NotEmpty(shown);
        // Weights are millionths: 10,000 is one percent. A group without rows in Probability
        // throws here.
        Assert.All(shown, group => Assert.Equal(1_000_000, weights[group].Sum()));
        // This holds for all groups, shown or not: the first row in sheet order must have a
        // weight.
        Assert.All(weights.Values, group => Assert.NotEqual(0, group[0]));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_guide_asks_only_for_what_it_can_count(bool global)
    {
        var tables = GameTables.Of(global);
        var guide = tables["Mission"].Where(row => row["CATEGORY"] == "1").ToList();
        // Mission types barred from the guide, which is category 1; other categories may use them.
        int[] neverReported = [4, 5, 21, 65, 69, 70, 71, 72, 91, 92, 93];
        Assert.DoesNotContain(guide, row => neverReported.Contains(Number(row, "TYPE")));
        Assert.Equal(Column(guide, "ID").Order(), Column(guide, "ID"));
        Assert.All(Column(tables["Mission"], "TARGET_VALUE"), target => Assert.True(target >= 1));
        // && binds tighter than ||: the first two ids are barred in both sets, the last three only
        // in Global.
        Assert.DoesNotContain(tables["Mission"], row => row["ID"] is "21300400" or "21300700" || global && row["ID"] is "21300900" or "21301000" or "21301300");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Rows_that_the_start_depends_on_are_there(bool global)
    {
        var tables = GameTables.Of(global);
        Assert.Equal(Count(38, 101), Column(tables["Stat"], "TYPE"));
        // Sorted first, so the order of rows is free, but the ids must be exactly 101 to 151 and
        // 200 to 206.
        Assert.Equal([.. Count(51, 101), .. Count(7, 200)], Column(tables["Currency"], "ID").Order());
        Assert.Equal(Count(90), Column(tables["GlobalVariable"], "ID"));
        // Without an attendance pass the daily check-in is refused, and its popup hides the way out.
        Assert.Single(tables["Pass"], row => row["TYPE"] == "4");
        Assert.All(tables["SkillLevel"], row => Assert.True(Number(row, "HIT_COUNT") > 0 && Number(row, "DETECT_COUNT") > 0));
        // Loose numbers are read as 32-bit floats, which lose whole numbers above this.
        Assert.All(tables["GlobalVariable"], row => Assert.True(Real(row, "VAR_VALUE") < 1 << 24));
    }

    [Fact]
    public void Each_text_stands_once_in_all_six_languages()
    {
        // Both sets load the same text file, so one of them is enough.
        var texts = GameTables.Of(false).Texts.ToList();
        Assert.Equal(texts.Count, texts.Select(row => row["TEXT"]).Distinct().Count());
        Assert.All(texts, row => Assert.DoesNotContain(row.Values, string.IsNullOrWhiteSpace));
    }
}
