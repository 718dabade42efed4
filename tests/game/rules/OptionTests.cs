/*
 * Checks the random options of abilities, wings and potentials: what a roll costs, which values it
 * can give, which class a value falls in, and which wing comes next. The constructor links the
 * tables by probability group, so a roll first draws a class by weight and then a value between
 * that row's MIN and MAX. The tests fill the player's data and ask the calculator; the roll test
 * repeats 200 times and judges the set of values seen.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class OptionTests : PlayerTest
{
    const int iAncient = (int)GT_Class.Ancient;

    public OptionTests()
    {
        // Groups 5 and 6 hold one row each, which fixes the class drawn. In group 7 the first row
        // has no weight and the second has 100, so potentials come from the second range, 0.05 to
        // 0.052.
        Rows(GT_DataTable.Probability, $$"""
            [{"ID":1,"PROB_GROUP_ID":5,"PROB_VALUE":1,"CLASS":1},{"ID":2,"PROB_GROUP_ID":6,"PROB_VALUE":1,"CLASS":{{iAncient}}},
             {"ID":3,"PROB_GROUP_ID":7},{"ID":4,"PROB_GROUP_ID":7,"PROB_VALUE":100}]
            """);
        Rows(GT_DataTable.Ability, """[{"ID":11,"PROB_GROUP_ID":5,"PROB_CLASS_ID":1,"MIN":1,"MAX":5},{"ID":12,"PROB_GROUP_ID":6,"PROB_CLASS_ID":2,"MIN":0.998,"MAX":1}]""");
        Rows(GT_DataTable.Wing, """[{"ID":301,"GRADE":3,"PROB_GROUP_ID":6,"ENCHANT_SLOT_COUNT":3}]""");
        Rows(GT_DataTable.Grade, """[{"ID":3,"IS_USE":1,"ENCHANT_COST":70}]""");
        Rows(GT_DataTable.Potential, """
            [{"ID":1,"PROB_GROUP_ID":7,"POTENTIAL_MIN_1":0.01,"POTENTIAL_MAX_1":0.05,"POTENTIAL_MIN_2":0.05,"POTENTIAL_MAX_2":0.052,"POTENTIAL_MIN_3":1,"POTENTIAL_MAX_3":1,"POTENTIAL_MIN_4":1,"POTENTIAL_MAX_4":1,"POTENTIAL_MIN_5":1,"POTENTIAL_MAX_5":1}]
            """);
        // The slot levels are looked up by the VARIABLE text, the other settings by ID. An account
        // at level 9 has the slots for 1, 5 and 9 open, and the one for 10 still shut.
        Rows(GT_DataTable.GlobalVariable, $$"""
            [{"ID":{{(int)GT_GlobalVariable.ABILITY_PROB_GROUP_ID}},"VARIABLE":"a","VAR_VALUE":5},{"ID":{{(int)GT_GlobalVariable.ABILITY_RESET_COST}},"VARIABLE":"b","VAR_VALUE":100},
             {"ID":{{(int)GT_GlobalVariable.ABILITY_SLOT_COUNT}},"VARIABLE":"c","VAR_VALUE":6},
             {"ID":1,"VARIABLE":"ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL","VAR_VALUE":1},{"ID":2,"VARIABLE":"ABILITY_SLOT_2_OPEN_ACCOUNT_LEVEL","VAR_VALUE":5},
             {"ID":3,"VARIABLE":"ABILITY_SLOT_3_OPEN_ACCOUNT_LEVEL","VAR_VALUE":9},{"ID":4,"VARIABLE":"ABILITY_SLOT_4_OPEN_ACCOUNT_LEVEL","VAR_VALUE":10}]
            """);
    }

    /// <summary>
    /// Each locked line adds the base price once more: with two locked, 100 * 3 = 300 for the
    /// ability and 70 * 3 = 210 for the wing. With all three locked there is nothing left to roll,
    /// and the price is 0.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 70)]
    [InlineData(1, 200, 140)]
    [InlineData(2, 300, 210)]
    [InlineData(3, 0, 0)]
    public void Locked_lines_make_the_next_roll_dearer(int iLocked, int iAbility, int iWing)
    {
        Player.a_vUserAccountData.m_iLevel = 9;
        for (int i = 0; i < 3; i++)
        {
            Player.a_vUserAbilityData.UpdateAbilityData(1, i, 11, 1);
            Player.a_vUserAbilityData.UpdateAbilityLockState(1, i, i < iLocked);
            Player.a_vUserEquipmentData.UpdateEnchantData_Wing(301, i, 12, 1);
            Player.a_vUserEquipmentData.UpdateEnchantLockState_Wing(301, i, i < iLocked);
        }
        Assert.Equal((iAbility, iWing), ((int)G_Calculator.GetAbilitySettingCost(), (int)G_Calculator.GetWingEnchantCost(301)));
    }

    [Fact]
    public void Rolls_keep_to_their_range_and_good_ones_count_for_missions()
    {
        var eRare = GT_MissionType.GetClass_Enchant_Grade_Rare_Wing;
        // Four missions take the four consecutive types that start at the rare wing grade. An
        // Ancient enchant counts for each of them, so 200 rolls bring every counter to 200, while
        // the ability and potential rolls add nothing.
        Rows(GT_DataTable.Mission, $"[{string.Join(',', Enumerable.Range(0, 4).Select(i => $$"""{"ID":{{i + 1}},"CATEGORY":2,"TYPE":{{(int)eRare + i}},"TARGET_VALUE":999}"""))}]");
        var vAbility = new G_ConfirmedAbilityData();
        var vEnchant = new G_ConfirmedEnchantData();
        var (vAbilities, vEnchants, vPotentials) = (new SortedSet<float>(), new SortedSet<float>(), new SortedSet<float>());
        bool bBest = false;
        for (int i = 0; i < 200; i++)
        {
            Assert.Equal((1, 1), (G_Calculator.GetNewAbilityValue(vAbility), G_Calculator.GetNewEnchantValue_Wing(301, vEnchant)));
            vAbilities.Add(vAbility.m_fValue);
            vEnchants.Add(vEnchant.m_fValue);
            vPotentials.Add(G_Calculator.GetNewPotentialValue(1, ref bBest));
        }
        // The step follows the range: 1 to 5 moves in whole numbers, 0.998 to 1 in thousandths,
        // with both ends included. Two hundred rolls make a missing value very unlikely.
        Assert.Equal([1, 2, 3, 4, 5], vAbilities);
        Assert.Equal([0.998f, 0.999f, 1], vEnchants);
        Assert.Equal((0.052f, true), (vPotentials.Max, bBest));
        Assert.Equal("1_0_200^2_0_200^3_0_200^4_0_200", Player.a_vUserMissionData.GetSendServerData_Mission());
    }

    /// <summary>
    /// The first two ranges share the edge 0.05, which goes to the earlier one, class 0. The value
    /// 0.25 lies in the gap between 0.052 and 1, so no class holds it and the answer is -1.
    /// </summary>
    [Theory]
    [InlineData(0.05f, 0)]
    [InlineData(0.051f, 1)]
    [InlineData(0.25f, -1)]
    public void A_potential_belongs_to_the_first_class_that_holds_it(float fValue, int iClass) =>
        Assert.Equal(iClass, G_Calculator.GetClassFromPotentialValue(1, fValue));

    /// <summary>
    /// The next wing is the first one not owned, or 0 when none is left. The current one is the
    /// last before that gap, so owning 1 and 3 gives 2 and 1; with no wing at all it is still 1.
    /// </summary>
    [Theory]
    [InlineData("", 1, 1)]
    [InlineData("1 2 3", 4, 3)]
    [InlineData("1 3", 2, 1)]
    [InlineData("1 2 3 4", 0, 4)]
    public void Wings_are_won_in_their_order(string strOwned, int iNext, int iCurrent)
    {
        Rows(GT_DataTable.Wing, """[{"ID":1},{"ID":2},{"ID":3},{"ID":4}]""");
        // Without RemoveEmptyEntries the empty case would yield one empty string, and int.Parse
        // would throw.
        foreach (string strID in strOwned.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Player.a_vUserEquipmentData.UpdateWingData(int.Parse(strID), 1, 0, false, 1);
        Assert.Equal((iNext, iCurrent), (G_Calculator.GetTestTargetWingID(), G_Calculator.GetCurrentTargetWingID()));
    }
}
