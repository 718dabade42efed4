/*
 * Checks what the player's reward methods hand out and which code they return when something is
 * missing or does not fit. The constructor fills the data tables and gives the player one wing
 * before each test case. Reward then writes a bundle into the Reward table and reads it back as a
 * list, which Give or Stack passes to the player. Both pass m_vGot by reference, so within one
 * test a later call meets the entries of an earlier one, and Got turns them into text to compare
 * with balances and send strings.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class RewardTests : PlayerTest
{
    const int iItem = (int)GT_RewardType.Item, iCurrency = (int)GT_RewardType.Currency, iSkill = (int)GT_RewardType.Skill;
    const int iSkillCoupon = (int)GT_CurrencyType.SummonCoupon_Skill_Grade_A, iPetCoupon = (int)GT_CurrencyType.SummonCoupon_Pet_Grade_C;

    /// <summary>
    /// Null until a grant fills it. Stack adds to what is already here, so it has to follow a
    /// successful Give.
    /// </summary>
    List<G_UIRewardInfoClass>? m_vGot;

    public RewardTests()
    {
        Rows(GT_DataTable.Equipment, """[{"ID":1001,"TYPE":101}]""");
        Rows(GT_DataTable.ExtraGear, """[{"ID":2001,"TYPE":200,"EXTRA_GEAR_TYPE":2}]""");
        Rows(GT_DataTable.Wing, """[{"ID":301},{"ID":302}]""");
        Rows(GT_DataTable.SupportUnit, """[{"ID":401}]""");
        Rows(GT_DataTable.Skill, """[{"ID":701}]""");
        Rows(GT_DataTable.Currency, $$"""[{"ID":{{iSkillCoupon}},"PROB_GROUP_ID":1},{"ID":{{iPetCoupon}},"PROB_GROUP_ID":2}]""");
        Rows(GT_DataTable.Probability, """
            [{"ID":1,"PROB_GROUP_ID":1,"PROB_VALUE":1,"TARGET_TYPE_OR_ID":701},{"ID":2,"PROB_GROUP_ID":2,"PROB_VALUE":1,"TARGET_TYPE_OR_ID":401},
             {"ID":3,"TARGET_TYPE":3,"TARGET_TYPE_OR_ID":101,"COUNT":500},{"ID":4,"TARGET_TYPE":6,"TARGET_TYPE_OR_ID":301,"COUNT":1},
             {"ID":5,"TARGET_TYPE":5,"TARGET_TYPE_OR_ID":2001,"COUNT":2},{"ID":6,"TARGET_TYPE":2,"TARGET_TYPE_OR_ID":1,"COUNT":25},{"ID":7,"TARGET_TYPE":1,"TARGET_TYPE_OR_ID":1,"COUNT":1}]
            """);
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY}},"VARIABLE":"EXTRA_GEAR_INVENTORY_CAPACITY","VAR_VALUE":5}]""");
        // Wing 301 is owned beforehand, so that a bundle holding it shows how a second copy is
        // treated.
        Player.a_vUserEquipmentData.UpdateWingData(301, 9, 0, true, 1);
        // Cleared after the setup, so that a true flag later can only come from the grant under
        // test.
        Server.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB = false;
    }

    /// <summary>
    /// The rows get IDs from 1 upwards in the order of the arguments and share REWARD_ID 1, so the
    /// list that is read back is the bundle just written.
    /// </summary>
    static List<G_RewardData> Reward(params (int Type, int Kind, int Value, int Count)[] arrayRows)
    {
        Rows(GT_DataTable.Reward, $"[{string.Join(',', arrayRows.Select((v, i) =>
            $$"""{"ID":{{i + 1}},"REWARD_ID":1,"TYPE":{{v.Type}},"DETAIL_TYPE":{{v.Kind}},"VALUE":{{v.Value}},"COUNT":{{v.Count}}}"""))}]");
        List<G_RewardData>? vRows = null;
        G_RewardData.GetRewardListByRewardID(1, ref vRows);
        return vRows!;
    }

    GT_GlobalResultCode Give(List<G_RewardData>? vRows, int iTimes) => Player.OnGiveReward(ref vRows, ref m_vGot, iTimes);
    GT_GlobalResultCode Stack(List<G_RewardData>? vRows) => Player.OnGiveReward_ResultStack(ref vRows, ref m_vGot);

    string Got => string.Join(' ', m_vGot!.Select(v => $"{v.a_iValue}x{v.a_iAmount}"));

    [Fact]
    public void Everything_is_given_as_often_as_bought_but_no_wing_twice()
    {
        var vRows = Reward((iCurrency, 0, 101, 10), (iItem, 300, 301, 1), (iItem, 101, 1001, 2), ((int)GT_RewardType.RemoveAD, 0, 1, 1), (iItem, 300, 302, 1));
        // 10 gold three times is 30 and 2 items three times are 6. Wing 301 is missing because it
        // is owned, and RemoveAD leaves no entry either.
        Assert.Equal((GT_GlobalResultCode.SUCCESS, "101x30 1001x6 302x3"), (Give(vRows, 3), Got));
        Assert.Equal((30, "1001_1_0_6_0", "301_9_0_1_1^302_1_0_1_0", true),
            ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Player.a_vUserEquipmentData.GetSendServerData_Mount(),
                Player.a_vUserEquipmentData.GetSendServerData_Wing(), Server.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB));
    }

    /// <summary>
    /// The inventory holds 5 runes. 5 fit exactly; 6 at once, or 3 given twice, are refused as a
    /// whole row, so 0 runes arrive rather than 5.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 0, 5)]
    [InlineData(6, 1, 1, 0)]
    [InlineData(3, 2, 1, 0)]
    public void Runes_that_do_not_fit_end_a_grant_but_take_nothing_back(int iCount, int iTimes, int iCode, int iRunes)
    {
        var vRows = Reward((iCurrency, 0, 101, 1), (iItem, 200, 2001, iCount), (iCurrency, 0, 102, 1));
        Assert.Equal((iCode, iRunes), ((int)Give(vRows, iTimes), Player.a_vUserEquipmentData.GetExtraListCount()));
        // The gold row before the runes stays paid, once per iTimes, while the ruby row after them
        // is not reached. The result list holds 1 entry instead of 3.
        Assert.Equal((iTimes, iCode == 0 ? iTimes : 0, iCode == 0 ? 3 : 1),
            ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby), m_vGot!.Count));
    }

    [Fact]
    public void What_can_be_claimed_again_is_given_whole_or_not_at_all()
    {
        // Each rune row would fit alone, but 3 + 3 = 6 exceeds the 5 places. The sum has to be
        // checked before the gold of the first row is paid.
        var vRows = Reward((iCurrency, 0, 101, 1), (iItem, 200, 2001, 3), (iItem, 200, 2001, 3));
        List<G_UIRewardInfoClass>? vEntries = [.. vRows.Select(v => new G_UIRewardInfoClass(v))];
        const GT_GlobalResultCode eFull = GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN;
        Assert.Equal((eFull, eFull, 0, 0), (Player.OnGiveReward(ref vRows!, ref m_vGot, 1, bWhole: true), Player.OnGiveReward(ref vEntries),
            (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Player.a_vUserEquipmentData.GetExtraListCount()));
    }

    [Fact]
    public void Coupons_are_drawn_at_once_and_stacked()
    {
        var vRows = Reward((iCurrency, 0, iSkillCoupon, 3), (iCurrency, 0, iPetCoupon, 2), (iSkill, 0, 701, 4));
        Assert.Equal((GT_GlobalResultCode.SUCCESS, "701x3 401x2 701x4"), (Give(vRows, 1), Got));
        // The second call adds to the first entry with the same ID: 3 + 3 + 4 = 10 for skill 701
        // and 2 + 2 = 4 for unit 401. The later 701x4 entry stays as it was.
        Assert.Equal((GT_GlobalResultCode.SUCCESS, "701x10 401x4 701x4"), (Stack(vRows), Got));
        Assert.Equal(("701_1_0_14", "401_1_0_4", 0),
            (Player.a_vUserSkillOwnedData.GetSendServerData(), Player.a_vUserEquipmentData.GetSendServerData_SupportUnit(), (int)Player.a_vUserCurrencyData.GetCurrency((GT_CurrencyType)iSkillCoupon)));
    }

    [Fact]
    public void A_grant_says_what_it_lacks()
    {
        Assert.Equal((GT_GlobalResultCode.ERROR_BASE_IS_NULL, GT_GlobalResultCode.ERROR_PARAM_DATA_IS_NULL, GT_GlobalResultCode.ERROR_BASE_IS_NULL),
            (Give(null, 1), Stack(Reward((iCurrency, 0, 101, 1))), Give(Reward((iItem, 101, 9, 1)), 1)));
    }

    [Fact]
    public void Summons_give_what_was_drawn_as_often_as_it_was()
    {
        Rows(GT_DataTable.ExpAccount, """[{"ID":1,"EXP":10},{"ID":2,"EXP":10},{"ID":3,"EXP":10}]""");
        Rows(GT_DataTable.Mission, """[{"ID":1,"CATEGORY":2,"TYPE":1,"TARGET_VALUE":9}]""");
        // Keys are IDs of Probability rows, values how often each was drawn. Row 99 does not exist
        // and must not stop the rest; the order of the keys is the order of the results.
        var dicDrawn = new OrderedDictionary<int, int> { [3] = 10, [4] = 1, [6] = 1, [7] = 1, [99] = 1, [5] = 2 };
        Assert.Equal(GT_GlobalResultCode.SUCCESS, Player.OnGiveRewardByProbability(ref dicDrawn, true));
        // 500 gold ten times is 5000 and 2 runes twice are 4. The owned wing 301 adds no entry.
        Assert.Equal(["101x5000", "2001x4"], G_GameMGR.a_instance.a_vCommonRewardInfoList!.Select(v => $"{v.a_iValue}x{v.a_iAmount}"));
        // 25 experience pays for two levels of 10 each, which leads to level 3 with 5 left over.
        Assert.Equal((3, "5", "1_0_3"), (Player.a_vUserAccountData.a_iLevel, Player.a_vUserAccountData.a_strExp, Player.a_vUserMissionData.GetSendServerData_Mission()));
        var vDrawn = new List<int> { 3, 5 };
        // Row 3 still pays its 500 gold, then the 2 runes of row 5 would make 6 where 5 fit, so 4
        // remain.
        Assert.Equal((GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN, (BigInteger)5500, 4),
            (Player.OnGiveRewardByProbability(ref vDrawn), Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Player.a_vUserEquipmentData.GetExtraListCount()));
    }
}
