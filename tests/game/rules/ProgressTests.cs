/*
 * Checks the limits of growth and the conditions for going further: overlevel steps of a mount,
 * the next wing test, entry to and sweeping of dungeons, and the gear a conquest asks for. Each
 * test seeds just the tables its rule needs, puts the player at a known point and asks the
 * calculator on both sides of the limit. IDs and steps without a row are asked for too, and have
 * to give 0 or false.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>How far things can rise, and what opens the next one.</summary>
public class ProgressTests : PlayerTest
{
    [Fact]
    public void Steps_count_by_their_place_and_the_material_up_to_the_last()
    {
        Rows(GT_DataTable.Equipment, """[{"ID":1,"TYPE":101,"OVERLEVEL_GROUP_ID":7},{"ID":2,"TYPE":101,"OVERLEVEL_GROUP_ID":8}]""");
        // One row per step. The last one has no cost, since nothing follows it.
        Rows(GT_DataTable.OverLevel, """
            [{"ID":1,"OVERLEVEL_GROUP_ID":7,"NOW_OVERLEVEL_STEP":0,"MAX_OVERLEVEL_STEP":2,"MAX_LEVEL":100,"OVERLEVEL_COST_OBJECT_COUNT":5},
             {"ID":2,"OVERLEVEL_GROUP_ID":7,"NOW_OVERLEVEL_STEP":1,"MAX_OVERLEVEL_STEP":2,"MAX_LEVEL":150,"OVERLEVEL_COST_OBJECT_COUNT":8},
             {"ID":3,"OVERLEVEL_GROUP_ID":7,"NOW_OVERLEVEL_STEP":2,"MAX_OVERLEVEL_STEP":2,"MAX_LEVEL":220}]
            """);
        // Step 3 has no row, so its level is 0 and not the 220 of the step before.
        Assert.Equal([100, 150, 220, 0], Enumerable.Range(0, 4).Select(i => G_Calculator.GetMountMaxLevel(1, i)));
        // The count is what is still needed from a given step to the last: 5 + 8 = 13 from step 0,
        // 8 from step 1 and nothing from step 2.
        Assert.Equal([13, 8, 0], Enumerable.Range(0, 3).Select(i => G_Calculator.GetMountMaxOverlevelMaterialCount(1, i)));
        // Item 2 points to a group without rows, and item 3 does not exist itself; both give 0.
        Assert.Equal((2, 220, 0, 0), (G_Calculator.GetMountMaxOverlevel(1), G_Calculator.GetMountEndLevel(1), G_Calculator.GetMountMaxOverlevel(2), G_Calculator.GetMountEndLevel(3)));
    }

    /// <summary>
    /// Only the sum over the stats matters. Wing 2 asks for level 10 in two stats, and levels count
    /// from 1, which makes 2 * (10 - 1) = 18. Levels 12 and 8 give 11 + 7 = 18 and pass, while 12
    /// and 7 give 17.
    /// </summary>
    [Theory]
    [InlineData(12, 8, true)]
    [InlineData(12, 7, false)]
    public void High_wing_stats_make_up_for_low_ones(int iFirst, int iSecond, bool bReady)
    {
        Rows(GT_DataTable.Wing, """[{"ID":1,"GET_CONDITION_WING_STAT_LEVEL":1},{"ID":2,"REQ_WING_ID":1,"GET_CONDITION_WING_STAT_LEVEL":10}]""");
        Rows(GT_DataTable.WingStat, """[{"ID":1,"TYPE":201,"UI_ON_OFF_TYPE":1},{"ID":2,"TYPE":202,"UI_ON_OFF_TYPE":1}]""");
        Player.a_vUserStatData.CheckAndCreateFirstData();
        // Before any wing is owned the target is wing 1, whose condition of level 1 is met by the
        // stats as first created.
        Assert.Equal((true, true), (G_Calculator.GetPossibleChallengeWingTest(), G_Calculator.GetIsPossibleTestOfWing()));
        // Owning wing 1 moves the target on to wing 2, which requires it.
        Player.a_vUserEquipmentData.UpdateWingData(1, 1, 0, false, 1);
        Player.a_vUserStatData.SetWingStatValue(GT_BaseStatType.Wing_Increase_Attack, iFirst);
        Player.a_vUserStatData.SetWingStatValue(GT_BaseStatType.Wing_Increase_HP, iSecond);
        Assert.Equal((bReady, bReady, 18), (G_Calculator.GetPossibleChallengeWingTest(), G_Calculator.GetIsPossibleTestOfWing(), G_Calculator.GetConditionForChallengeTestOfWing()));
    }

    [Fact]
    public void Dungeons_open_up_to_the_stage_reached_and_are_swept_below_it()
    {
        Rows(GT_DataTable.Stage, """
            [{"ID":1,"TYPE":201,"SUB_TYPE":201},{"ID":2,"TYPE":201,"SUB_TYPE":201},{"ID":3,"TYPE":201,"SUB_TYPE":201},{"ID":9,"TYPE":301,"SUB_TYPE":303}]
            """);
        Player.a_vUserContentsStageData.m_iKingsArsenalStageID = 2;
        // The first digit is entering, the second sweeping. Stage 2 is the one reached, so it can
        // be entered but not yet swept. Stage 9 is of another type and not held back by this
        // progress, and stage 10 has no row.
        Assert.Equal("11 10 00 11 00", string.Join(" ", new[] { 1, 2, 3, 9, 10 }.Select(i => $"{(G_Calculator.AvailableEnterDungeon(i) ? 1 : 0)}{(G_Calculator.AvailableSweepDungeon(i) ? 1 : 0)}")));
    }

    [Fact]
    public void Conquests_ask_for_what_is_worn()
    {
        Rows(GT_DataTable.Grade, """[{"ID":5,"IS_USE":1,"NAME":"S","COLOR":"FFAA00"}]""");
        Rows(GT_DataTable.Equipment, """[{"ID":1,"TYPE":101,"GRADE":5,"RARITY":4,"NAME_TEXT_KEY":"sword"}]""");
        Rows(GT_DataTable.SupportUnit, """[{"ID":1,"GRADE":5,"NAME_TEXT_KEY":"cat"}]""");
        // Stage 1 asks for the weapon that is put on below, stage 2 for a support unit that is not
        // in use, and stage 3 for nothing.
        Rows(GT_DataTable.Stage, """
            [{"ID":1,"ENTER_CONDITION_EQUIP_ITEM_TYPE":101,"ENTER_CONDITION_EQUIP_ITEM_ID":1},{"ID":2,"ENTER_CONDITION_EQUIP_ITEM_TYPE":400,"ENTER_CONDITION_EQUIP_ITEM_ID":1},{"ID":3}]
            """);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Weapon, 1);
        var vSeen = new List<string>();
        foreach (int i in new[] { 1, 2, 3 })
        {
            var vStage = Row<G_StageData>(i);
            vSeen.Add($"{G_Calculator.CheckStageEnterCondition(vStage)} {G_Calculator.GetStageEnterConditionItem(vStage)} {G_Calculator.GetStageEnterConditionContent(vStage)}");
        }
        // The text keys come back as they are. Only equipment gets a rarity part, and a stage
        // without a condition answers False with an empty item name, so False alone does not mean
        // that gear is missing.
        Assert.Equal(["True [[FFAA00]S[-]] text_key_name_equip_item_rarity_04 sword text_key_conquest_enter_condition_with_rarity",
            "False [[FFAA00]S[-]] cat text_key_conquest_enter_condition", "False  text_key_conquest_empty_enter_condition"], vSeen);
    }
}
