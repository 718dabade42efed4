/*
 * Checks how table rows turn into rewards when a dungeon is swept, a loot group is rolled or time
 * away is paid out. The constructor seeds linked rows, from stage to loot group to probability
 * group, and hangs a character status on the field manager, where the calculator finds the gold
 * bonus. Each test sets that bonus, calls the calculator and compares the list handed back by
 * reference; the sweep and the time away are also checked against what the player then owns.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class LootTests : PlayerTest
{
    const int iGold = (int)GT_CurrencyType.Gold, iGoldGain = (int)GT_BaseStatType.Base_Increase_Gain_GoldAmount;

    readonly G_CharacterUnitStatus m_vStatus;

    public LootTests()
    {
        Rows(GT_DataTable.Stage, $$"""
            [{"ID":1010101,"TYPE":101,"SUB_TYPE":101,"GROUP":1,"STAGE_NUMBER":1,"OFFLINE_REWARD":1},
             {"ID":2010001,"TYPE":{{(int)GT_FieldType.Dungeon_Normal}},"SUB_TYPE":201,"GOAL_POINT":10,"NORMAL_REWARD":1,"CLEAR_REWARD":2}]
            """);
        Rows(GT_DataTable.Loot, $$"""
            [{"ID":1,"GROUP_ID":1,"TYPE":2,"DROP_PROB":1000000,"PROB_GROUP_ID":1},{"ID":2,"GROUP_ID":2,"TYPE":1,"DROP_PROB":500000,"APPLY_STAT_TYPE":{{iGoldGain}},"PROB_GROUP_ID":2}]
            """);
        Rows(GT_DataTable.Probability, $$"""
            [{"ID":1,"PROB_GROUP_ID":1,"TARGET_TYPE":3,"TARGET_TYPE_OR_ID":{{iGold}},"COUNT":3},{"ID":2,"PROB_GROUP_ID":1,"TARGET_TYPE":3,"TARGET_TYPE_OR_ID":102,"COUNT":3},
             {"ID":3,"PROB_GROUP_ID":2,"TARGET_TYPE":4,"TARGET_TYPE_OR_ID":1,"COUNT":2}]
            """);
        Rows(GT_DataTable.Equipment, """[{"ID":1,"TYPE":101}]""");
        Player.a_vUserContentsStageData.Clear();
        var vUnit = new SceneObject("character").AddComponent<G_CharacterUnit>();
        m_vStatus = vUnit.m_vStatus = vUnit.Object.AddComponent<G_CharacterUnitStatus>();
        G_GameFieldMGR.a_instance.m_vCharUnit = vUnit;
    }

    [Fact]
    public void A_sweep_rolls_every_kill_and_every_end_and_stacks_what_it_found()
    {
        // At 1.0 a row drops twice as often: always, here.
        m_vStatus.m_fIncrease_Gain_GoldAmount = 1;
        List<G_UILootInfoClass>? vLoot = [];
        Assert.True(G_Calculator.SweepDungeon(2010001, 3, ref vLoot));
        // Three sweeps with a goal of 10 make 30 rolls of loot group 1: 30 * 3 * 2 gold with the
        // bonus, and 30 * 3 of currency 102, which the bonus leaves alone. The three clears bring
        // 2 of the item each.
        Assert.Equal(["101 0 180", "102 0 90", "4 1 6"], vLoot!.Select(v => $"{v.a_iSubType} {v.a_iID} {v.a_iAmount}"));
        Assert.Equal(((BigInteger)180, "1_1_0_6_0"), (Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Player.a_vUserEquipmentData.GetSendServerData_Mount()));
        // A refused stage empties the list as well, though it still held the three rewards of the
        // sweep before.
        Assert.False(G_Calculator.SweepDungeon(1010101, 1, ref vLoot));
        Assert.Empty(vLoot!);
    }

    [Fact]
    public void Hot_time_doubles_gold_before_it_is_cut_to_whole_points()
    {
        m_vStatus.m_fIncrease_Gain_GoldAmount = 0.25f;
        // The roll makes the list itself when it is handed null.
        List<G_UILootInfoClass>? vLoot = null;
        G_Calculator.RollLoot(1, 2, ref vLoot);
        // 3 * 1.25 * 2, and rubies are never doubled.
        Assert.Equal([7, 3], vLoot!.Select(v => (int)v.a_iAmount));
    }

    [Theory]
    [InlineData(0, 30, 300)]
    [InlineData(0.2f, 30, 360)]
    [InlineData(0, 0, 0)]
    public void Time_away_pays_by_the_unit(float fGain, int iUnits, int iExpected)
    {
        // For 30 units the gold row pays 30 * 0.5 * 10 * 2 = 300, or 360 with a gain of 0.2. The
        // second row comes to 0.3, less than one whole piece, so it adds no entry.
        Rows(GT_DataTable.OfflineReward, $$"""
            [{"ID":1,"GROUP_ID":1,"TYPE":2,"VALUE":{{iGold}},"APPLY_STAT_TYPE":{{iGoldGain}},"DROP_PROB":0.5,"COUNT":10,"REWARD_MODULUS":2},
             {"ID":2,"GROUP_ID":1,"TYPE":2,"VALUE":102,"DROP_PROB":0.01,"COUNT":1,"REWARD_MODULUS":1}]
            """);
        m_vStatus.m_fIncrease_Gain_GoldAmount = fGain;
        List<G_UIOfflineRewardInfoClass>? vPaid = [];
        G_Calculator.GetOffLineRewardList(ref vPaid, iUnits);
        Assert.Equal((iExpected, iExpected == 0 ? 0 : 1), ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), vPaid!.Count));
    }
}
