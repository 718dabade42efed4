/*
 * Checks the rules in G_Calculator: how numbers are written, what levels cost, how draws are
 * weighted, which stage comes next, what runes weigh, and what letters and coupons bring. Each
 * test fills just the tables it needs through Rows, sets up the player where the rule depends on
 * him, and compares the result with numbers worked out by hand. The redeeming tests call one
 * method several times on the same player and the same result list, so the order of their calls is
 * part of what they check.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Xunit;

namespace Lanternfall.Tests.Game;

public class CalculatorTests : PlayerTest
{
    /// <summary>
    /// A letter stands for three more zeros, and after Z come pairs: 78 / 3 = 26 is Z, 81 / 3 = 27
    /// is AA. Two decimals are cut, not rounded, so 12345 gives 12.34A. From 10^468, step 156 = 5 *
    /// 26 + 26, the text is EZ without decimals. Negative amounts stay plain digits.
    /// </summary>
    [Theory]
    [InlineData(0, "999", "999")]
    [InlineData(0, "1000", "1.00A")]
    [InlineData(0, "1999", "1.99A")]
    [InlineData(0, "12345", "12.34A")]
    [InlineData(0, "123456", "123.45A")]
    [InlineData(6, "1", "1.00B")]
    [InlineData(78, "1", "1.00Z")]
    [InlineData(81, "1", "1.00AA")]
    [InlineData(467, "1", "100.00EY")]
    [InlineData(468, "1", "1EZ")]
    [InlineData(0, "-12345", "-12345")]
    public void Large_amounts_are_short(int iZeros, string strDigits, string strExpected) =>
        Assert.Equal(strExpected, G_Calculator.GetLargeValue(BigInteger.Parse(strDigits) * BigInteger.Pow(10, iZeros)));

    /// <summary>
    /// Attack is written out up to 99,999,999 and shortened from 1e8 on. Rates are multiplied by
    /// 100 first: 1000 is still written out as 100,000%, while 1000.1 becomes 100010 and so
    /// 100.01A%.
    /// </summary>
    [Theory]
    [InlineData(GT_BaseStatType.Base_Attack, 99999999, "99,999,999")]
    [InlineData(GT_BaseStatType.Base_Attack, 1e8, "100.00B")]
    [InlineData(GT_BaseStatType.Base_CriticalRate, 0, "0.00%")]
    [InlineData(GT_BaseStatType.Base_CriticalRate, 0.004, "0.40%")]
    [InlineData(GT_BaseStatType.Base_CriticalRate, 0.125, "12.5%")]
    [InlineData(GT_BaseStatType.Base_CriticalRate, 1000, "100,000%")]
    [InlineData(GT_BaseStatType.Base_CriticalRate, 1000.1, "100.01A%")]
    [InlineData(GT_BaseStatType.Base_ExtraGear_Payload, 0.5, ".5")]
    public void Stats_are_written_with_their_unit(GT_BaseStatType eType, double dValue, string strExpected) =>
        Assert.Equal(strExpected, In("de-DE", () => G_Calculator.GetStatInputValue(eType, dValue)));

    /// <summary>
    /// Level 1 costs the initial price. Level 11 is ten steps on: 100 * 10 * 1.5 = 1500 fits the
    /// Initial basis, and the Level basis gives ten times as much. A basis of None costs nothing.
    /// </summary>
    [Theory]
    [InlineData(100, 0.5f, 1, GT_CalcValueBasisType.Level, "100")]
    [InlineData(100, 0.5f, 11, GT_CalcValueBasisType.Initial, "1500")]
    [InlineData(100, 0.5f, 11, GT_CalcValueBasisType.Level, "15000")]
    [InlineData(100, 0.5f, 11, GT_CalcValueBasisType.None, "0")]
    // More than 32 bits hold: a negative cost would pay the player.
    [InlineData(2000000000, 0f, 3, GT_CalcValueBasisType.Initial, "4000000000")]
    public void The_next_level_has_its_price(int iInitial, float fGrow, int iLevel, GT_CalcValueBasisType eBasis, string strExpected) =>
        Assert.Equal(strExpected, G_Calculator.GetLevelupCost(iInitial, fGrow, iLevel, eBasis).ToString());

    /// <summary>
    /// The result is a whole number with the fraction dropped: 7 * 0.33333333 is about 2.33 and
    /// gives 2.
    /// </summary>
    [Theory]
    [InlineData("1000", 0.5, "500")]
    [InlineData("7", 0.33333333, "2")]
    [InlineData("10", 0.12345678, "1")]
    public void A_ratio_counts_with_seven_decimals(string strTarget, double dRatio, string strExpected) =>
        Assert.Equal(strExpected, G_Calculator.GetRatio(BigInteger.Parse(strTarget), dRatio).ToString());

    /// <summary>
    /// A balance that equals the price is enough and gives null. With 5000 of 20000 the missing
    /// 15000 is named, not the price, in the short form 15.00A.
    /// </summary>
    [Theory]
    [InlineData("20000", null)]
    [InlineData("5000", "Gold: 15.00A. From monsters.")]
    public void Who_is_poor_hears_how_much_he_lacks_and_where_it_comes_from(string strBalance, string? strExpected)
    {
        // The template takes the name, the missing amount and the source in this order. "Gold" and
        // "From monsters." have no row in the Text table and appear in the result as they stand.
        Rows(GT_DataTable.Text, """[{"ID": 1, "TEXT": "text_key_not_enough_currency", "EN": "{0}: {1}. {2}"}]""");
        Rows(GT_DataTable.Currency, """[{"ID": 101, "NAME_TEXT_ID": "Gold", "SOURCE_TEXT_ID": "From monsters.", "WRITE_TYPE": 2}]""");
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, BigInteger.Parse(strBalance));
        Assert.Equal(strExpected, G_Calculator.GetShortage(GT_CurrencyType.Gold, 20_000));
    }

    [Fact]
    public void A_draw_includes_the_sum_of_the_weights()
    {
        Rows(GT_DataTable.Probability, """[{"ID":1,"PROB_GROUP_ID":5,"PROB_VALUE":3},{"ID":2,"PROB_GROUP_ID":5,"PROB_VALUE":7}]""");
        List<G_ProbabilityData>? vRows = null;
        G_ProbabilityData.GetProbabilityGroup(5, ref vRows);
        // A ratio over 40,000 draws strays by about 0.0025, far inside the tolerance of 0.02. The
        // two expected shares lie 0.036 apart, so a draw that ignores bWithSum fails one of the
        // checks.
        double Share(bool bWithSum) => Enumerable.Range(0, 40_000).Count(_ => G_Calculator.Draw(vRows!, bWithSum)!.a_iID == 1) / 40_000.0;
        // 0 to 3 of 0 to 10, or of 0 to 9.
        Assert.Equal(4 / 11.0, Share(true), 0.02);
        Assert.Equal(4 / 10.0, Share(false), 0.02);
    }

    [Fact]
    public void Stages_follow_each_other_over_the_borders_of_worlds()
    {
        // The IDs jump from 12 to 21, so a neighbour found by adding 1 to the ID would miss the
        // second world.
        Rows(GT_DataTable.Stage, """
            [{"ID":11,"TYPE":101,"SUB_TYPE":101,"GROUP":1,"STAGE_NUMBER":1},{"ID":12,"TYPE":101,"SUB_TYPE":101,"GROUP":1,"STAGE_NUMBER":2},
             {"ID":21,"TYPE":101,"SUB_TYPE":101,"GROUP":2,"STAGE_NUMBER":1}]
            """);
        int Neighbour(int iID, bool bNext)
        {
            var vStage = Row<G_StageData>(iID);
            G_StageData? vFound = null;
            if (bNext)
                G_Calculator.GetNextNormalStageData(vStage, ref vFound);
            else
                G_Calculator.GetBeforeStageData(vStage, ref vFound);
            // No neighbour leaves vFound null, which is counted as 0. This is expected after the
            // last stage and before the first.
            return vFound?.a_iID ?? 0;
        }
        Assert.Equal([12, 21, 0, 0, 11, 12], new[] { Neighbour(11, true), Neighbour(12, true), Neighbour(21, true), Neighbour(11, false), Neighbour(12, false), Neighbour(21, false) });
    }

    [Fact]
    public void Runes_weigh_on_presets()
    {
        // Runes 1 to 3 are the parts with a weight, and only rune 1 grows heavier, by 1 a level.
        // Rune 4 is of the other type and goes into the core, where its effect raises the limit.
        Rows(GT_DataTable.ExtraGear, """
            [{"ID":1,"EXTRA_GEAR_TYPE":2,"WEIGHT_VALUE":1,"WEIGHT_GROW_VALUE":1},{"ID":2,"EXTRA_GEAR_TYPE":2,"WEIGHT_VALUE":8.5},{"ID":3,"EXTRA_GEAR_TYPE":2,"WEIGHT_VALUE":5},
             {"ID":4,"EXTRA_GEAR_TYPE":1,"EQUIP_EFFECT_1_TYPE":135,"EQUIP_EFFECT_1_VALUE":2,"EQUIP_EFFECT_1_GROW_VALUE":1}]
            """);
        // The capacity of 9 only has to leave room for the four runes created below.
        Rows(GT_DataTable.GlobalVariable, $$"""
            [{"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_START_LOAD_VALUE}},"VARIABLE":"EXTRA_GEAR_START_LOAD_VALUE","VAR_VALUE":8},
             {"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY}},"VARIABLE":"EXTRA_GEAR_INVENTORY_CAPACITY","VAR_VALUE":9}]
            """);
        foreach (int i in new[] { 1, 2, 3, 4 })
            Player.a_vUserEquipmentData.CreateRune($"r{i}", i);
        var vGrowth = Player.a_vUserGrowthData;
        vGrowth.UpdateCoreRune(0, "r4");
        // Preset 1 is close to the limit, preset 3 has room to spare, and preset 4 does not hold
        // r1 at all.
        foreach (var (iPreset, strKey) in new[] { (1, "r1"), (1, "r2"), (3, "r1"), (3, "r3"), (4, "r2") })
            vGrowth.InsertPartsRune(iPreset, strKey);
        var vOver = new List<int>();
        G_Calculator.IsOverweightNextLevelAllPreset("r1", vOver);
        // The limit is 8 + 2 = 10 and preset 1 weighs 1 + 8.5 = 9.5. One more level of r1 makes
        // that 10.5, which is too much, while preset 3 only reaches 2 + 5 = 7.
        Assert.Equal((10f, 9.5f, "1"), (G_Calculator.GetMaxCoreRuneWeight(), G_Calculator.GetTargetPresetLoadPartsWeight(1), string.Join(",", vOver)));
        vGrowth.UpdateCoreRune(1, "r1");
        // After the update with r1, a rune of the parts type, the limit reads 0 and not the start
        // value of 8.
        Assert.Equal(0, G_Calculator.GetMaxCoreRuneWeight());
    }

    [Fact]
    public void Letters_bring_their_contents_and_leave_runes_that_do_not_fit()
    {
        Rows(GT_DataTable.Currency, """[{"ID":101}]""");
        Rows(GT_DataTable.ExtraGear, """[{"ID":1,"EXTRA_GEAR_TYPE":2}]""");
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY}},"VARIABLE":"EXTRA_GEAR_INVENTORY_CAPACITY","VAR_VALUE":3}]""");
        List<G_UIRewardInfoClass>? vGot = null;
        int Open(string strJson)
        {
            var vData = JsonNode.Parse(strJson);
            return G_Calculator.ApplyReceiveMail(vData, ref vGot);
        }
        // Codes in order: 0 for an amount given as text or as a number, 2 for currency 102, which
        // has no row, 3 for a missing amount and for one too large for 32 bits, and 0 for two
        // runes that fit.
        Assert.Equal([0, 0, 2, 3, 3, 0], new[]
        {
            Open("""{"CHART_TYPE":1,"TYPE":101,"VALUE":0,"amount":"5"}"""), Open("""{"CHART_TYPE":1,"TYPE":101,"VALUE":0,"amount":6}"""),
            Open("""{"CHART_TYPE":1,"TYPE":102,"VALUE":0,"amount":5}"""), Open("""{"CHART_TYPE":1,"TYPE":101,"VALUE":0}"""),
            Open("""{"CHART_TYPE":1,"TYPE":101,"VALUE":0,"amount":"9999999999"}"""),
            Open("""{"CHART_TYPE":2,"TYPE":200,"VALUE":1,"amount":2}"""),
        });
        // The two gold gifts 5 and 6 share one entry of 11, and the refused calls leave neither
        // gold nor an entry.
        Assert.Equal((11, 2, "11 2"), ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Player.a_vUserEquipmentData.GetExtraListCount(), string.Join(" ", vGot!.Select(v => v.a_iAmount))));

        string Mail(string strID, int iRunes) => $$"""{"_id":"{{strID}}","title":"Dragon cave Weekly","content":"","expiredAt":1,"items":[{"CHART_TYPE":2,"TYPE":200,"VALUE":1,"NAME":"","amount":{{iRunes}}}]}""";
        // One of three places is free here. Letter a needs two, b takes the last one, and c then
        // finds none, so the room has to be counted down from letter to letter. Letter d has no
        // items and is not listed as an exception.
        Player.a_vUserMailBoxData.SetMailList(JsonNode.Parse($"[{Mail("a", 2)},{Mail("b", 1)},{Mail("c", 1)},{{\"_id\":\"d\"}}]"));
        string strB = "b";
        Assert.Equal(("a,c", 0, "Treasure Vault of the GuardianWeekly"), (G_Calculator.GetExceptMails(), G_Calculator.CheckMailAttachment(strB), Player.a_vUserMailBoxData.m_vMailList[0].a_strTitle));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_letter_that_is_open_and_a_coupon_bring_as_many_runes_as_fit_and_everything_else(bool bLetter)
    {
        // Letters and coupons run through the same steps with the same expected numbers, so a
        // change to one that the other does not share shows up here.
        Rows(GT_DataTable.ExtraGear, """[{"ID":1,"EXTRA_GEAR_TYPE":2}]""");
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY}},"VARIABLE":"EXTRA_GEAR_INVENTORY_CAPACITY","VAR_VALUE":3}]""");
        Rows(GT_DataTable.Reward, $$"""[{"ID":1,"REWARD_ID":1,"TYPE":{{(int)GT_RewardType.Item}},"DETAIL_TYPE":200,"VALUE":1,"COUNT":5},{"ID":2,"REWARD_ID":1,"TYPE":{{(int)GT_RewardType.Currency}},"VALUE":101,"COUNT":7}]""");
        Rows(GT_DataTable.Product, """[{"ID":9,"REWARD_ID":1}]""");
        List<G_UIRewardInfoClass>? vGot = null;
        int Redeem(string strJson) => bLetter ? G_Calculator.ApplyReceiveMail(JsonNode.Parse(strJson), ref vGot) : G_Calculator.ApplyCoupon(JsonNode.Parse(strJson), ref vGot);
        // The first call takes one of three places. Product 9 then brings 5 runes, of which 2 fit,
        // and still returns 0 because something was given. The last rune meets a full inventory
        // and returns 1.
        Assert.Equal((0, 0, 1), (Redeem("""{"CHART_TYPE":2,"TYPE":200,"VALUE":1,"amount":1}"""), Redeem("""{"CHART_TYPE":4,"TYPE":0,"VALUE":9,"amount":1}"""),
            Redeem("""{"CHART_TYPE":2,"TYPE":200,"VALUE":1,"amount":1}""")));
        // The runes stack to 1 + 2 = 3. The 7 gold arrive although their row follows the runes
        // that did not all fit, unlike in a plain grant, which ends there.
        Assert.Equal((3, "1x3 101x7"), (Player.a_vUserEquipmentData.GetExtraListCount(), string.Join(' ', vGot!.Select(v => $"{v.a_iValue}x{v.a_iAmount}"))));
    }

    [Fact]
    public void Coupons_turn_into_what_they_draw_and_wings_and_costumes_come_once()
    {
        Rows(GT_DataTable.Currency, """[{"ID":121,"PROB_GROUP_ID":1},{"ID":125,"PROB_GROUP_ID":2}]""");
        // Each group has a single row, so the draws have a certain outcome and their counts can be
        // compared exactly.
        Rows(GT_DataTable.Probability, """
            [{"ID":1,"PROB_GROUP_ID":1,"TARGET_TYPE":9,"TARGET_TYPE_OR_ID":77,"PROB_VALUE":1},{"ID":2,"PROB_GROUP_ID":2,"TARGET_TYPE":7,"TARGET_TYPE_OR_ID":78,"PROB_VALUE":1}]
            """);
        Rows(GT_DataTable.Skill, """[{"ID":77}]""");
        Rows(GT_DataTable.SupportUnit, """[{"ID":78}]""");
        Rows(GT_DataTable.Costume, """[{"ID":5}]""");
        Rows(GT_DataTable.Wing, """[{"ID":6}]""");
        List<G_UIRewardInfoClass>? vGot = null;
        int Redeem(GT_MailChartType eChart, int iType, int iValue, int iAmount)
        {
            var vData = JsonNode.Parse($$"""{"CHART_TYPE":{{(int)eChart}},"TYPE":{{iType}},"VALUE":{{iValue}},"amount":{{iAmount}}}""");
            return G_Calculator.ApplyCoupon(vData, ref vGot);
        }
        // A second copy of the costume or the wing returns 0 like the first but adds no entry. The
        // last two calls name a wing and a skill without a row and return 2.
        Assert.Equal([0, 0, 0, 0, 0, 0, 2, 2], new[]
        {
            Redeem(GT_MailChartType.Currency, 121, 0, 10), Redeem(GT_MailChartType.Currency, 125, 0, 3),
            Redeem(GT_MailChartType.Item, 500, 5, 2), Redeem(GT_MailChartType.Item, 500, 5, 2),
            Redeem(GT_MailChartType.Item, 300, 6, 2), Redeem(GT_MailChartType.Item, 300, 6, 2),
            Redeem(GT_MailChartType.Item, 300, 7, 2), Redeem(GT_MailChartType.Skill, 7, 0, 2),
        });
        // The entries name what was drawn, not the coupon: ten draws of coupon 121 become one
        // entry for skill 77.
        Assert.Equal("Skill 77 10, Item 78 3, Item 5 2, Item 6 2", string.Join(", ", vGot!.Select(v => $"{v.a_eType} {v.a_iValue} {v.a_iAmount}")));
        Assert.Equal((10, 3), (Player.a_vUserSkillOwnedData.m_dicHasSkillList[77].m_iCount, Player.a_vUserEquipmentData.m_dicSupportUnits[78].m_iCount));
    }

    [Fact]
    public void A_chance_package_comes_back_a_few_times_and_then_the_next()
    {
        Rows(GT_DataTable.Product, $$"""[{"ID":1,"TYPE":{{(int)GT_ProductType.Chance}}},{"ID":2,"TYPE":{{(int)GT_ProductType.Chance}}},{"ID":3,"TYPE":{{(int)GT_ProductType.Chance}}}]""");
        // The names "a" and "b" show that these values are found by ID. A package may appear 2
        // times and stays open for 5 minutes.
        Rows(GT_DataTable.GlobalVariable, $$"""
            [{"ID":{{(int)GT_GlobalVariable.CHANCE_PACKAGE_MAX_APPEAR_COUNT}},"VARIABLE":"a","VAR_VALUE":2},{"ID":{{(int)GT_GlobalVariable.CHANCE_PACKAGE_BUY_TIME_LIMIT_M}},"VARIABLE":"b","VAR_VALUE":5}]
            """);
        // Product 2 counts as bought, so its position, 1 when counted from 0, must not turn up in
        // vShown.
        Player.a_vUserShopData.AddUserPurchaseData(2, 1);
        var vShown = new List<int>();
        for (int i = 0; i < 8; i++)
        {
            if (G_Calculator.CheckShowChancePackage())
                vShown.Add(Player.a_vUserOptionData.a_iChancePackageOrder);
            // Asking again at the same moment must give false, because the package just shown is
            // still open.
            Assert.False(G_Calculator.CheckShowChancePackage());
            // 6 minutes exceed the limit of 5, so the offer has run out before the next turn.
            Server.m_vServerTime += TimeSpan.FromMinutes(6);
        }
        // The first package comes twice, then the bought one is passed over. Five of the eight
        // turns show a package; the others leave no trace in the list.
        Assert.Equal([0, 0, 2, 2, 2], vShown);
    }

    [Fact]
    public void Tickets_fill_up_on_a_new_day()
    {
        // Tickets of RIFILL_TYPE 2 are refilled by the daily reset and those of type 3 are not.
        Rows(GT_DataTable.Currency, $$"""[{"ID":201,"RIFILL_TYPE":2,"REFILL_AMOUNT":5,"REFILL_MAXIMUM":5},{"ID":202,"RIFILL_TYPE":3,"REFILL_AMOUNT":5,"REFILL_MAXIMUM":5},{"ID":203,"RIFILL_TYPE":2,"REFILL_AMOUNT":5,"REFILL_MAXIMUM":5}]""");
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ticket_Arsenal, 3);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ticket_FallenAngel, 6);
        Server.m_bInitDaily = true;
        G_Calculator.ResetCurrency();
        // 3 + 5 is capped at the maximum of 5. The 6 already above the maximum are kept, since a
        // refill must not take tickets away.
        Assert.Equal("5 0 6", string.Join(" ", new[] { GT_CurrencyType.Ticket_Arsenal, GT_CurrencyType.Ticket_Sages, GT_CurrencyType.Ticket_FallenAngel }.Select(Player.a_vUserCurrencyData.GetCurrency)));
    }
}
