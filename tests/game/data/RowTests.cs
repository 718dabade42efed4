/*
 * Feeds small JSON tables to the game's row classes and checks what their static lookups answer.
 * Each test loads its rows with Rows, calls the lookups, which mostly hand the result back through
 * a ref parameter, and compares that with the rows it wrote. Tables, user data and server time
 * live in shared a_instance objects, so a test sets the region, balances or clock that it depends
 * on before it asks. The expected values fix the edge cases: gaps, repeated rows, ties, numbers
 * out of range and tables without rows.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class RowTests : GameTest
{
    [Fact]
    public void Effects_and_materials_without_a_type_leave_no_gap()
    {
        // Effect 1 has a value but type 0, so it is dropped and effect 2 becomes the only entry.
        // Resource 2 is absent and resource 3 moves up behind resource 1. Wing 7 stands after wing
        // 12, which shows that the last wing id is not simply that of the final row.
        Rows(GT_DataTable.Wing, """
            [{"ID":12,"HOLDING_EFFECT_1_TYPE":0,"HOLDING_EFFECT_1_VALUE":1,"HOLDING_EFFECT_2_TYPE":105,"HOLDING_EFFECT_2_VALUE":0.5,"HOLDING_EFFECT_2_GROW_VALUE":0.1,
              "WAKE_UP_RESOURCE_1_TYPE":1,"WAKE_UP_RESOURCE_1_ID":5,"WAKE_UP_RESOURCE_3_TYPE":7,"WAKE_UP_RESOURCE_3_ID":6,"WAKE_UP_RESOURCE_3_COUNT":2},
             {"ID":7}]
            """);
        var vWing = Row<G_WingData>(12)!;
        var vEffect = Assert.Single(vWing.a_vHoldingEffects);
        Assert.Equal((GT_BaseStatType.Base_Increase_Attack, 0.5f, 0.1f), (vEffect.a_eStatType, vEffect.a_fValue, vEffect.a_fGrowValue));
        // Resource 1 names no count and is still kept, with a count of 0: only a missing type
        // drops an entry.
        Assert.Equal([(5, 0), (6, 2)], vWing.a_vWakeupResources.Select(vResource => (vResource.a_iResourceID, vResource.a_iResourceCount)));
        Assert.Equal(12, G_WingData.a_iLastWingID);
        // The last wing id is static and outlives the rows, so clearing the tables has to reset it
        // too.
        G_GlobalDataMGR.a_instance.ClearAllData();
        Assert.Equal(0, G_WingData.a_iLastWingID);
    }

    [Fact]
    public void Slots_open_in_the_order_of_their_rows()
    {
        // The row of slot 2 stands before that of slot 1, and the two ability rows must stay out
        // of the answer for skills.
        Rows(GT_DataTable.GlobalVariable, """
            [{"ID":2,"VARIABLE":"SKILL_SLOT_2_OPEN_ACCOUNT_LEVEL","VAR_VALUE":10.9},{"ID":1,"VARIABLE":"SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL","VAR_VALUE":1},
             {"ID":15,"VARIABLE":"ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL","VAR_VALUE":3},{"ID":14,"VARIABLE":"ABILITY_SLOT_COUNT","VAR_VALUE":6}]
            """);
        OrderedDictionary<int, int>? dicLevels = null;
        Assert.False(G_GlobalVariableData.GetOpenConditionData(GT_OpenConditionLevelContents.None, ref dicLevels));
        Assert.True(G_GlobalVariableData.GetOpenConditionData(GT_OpenConditionLevelContents.SkillSlot, ref dicLevels));
        // Keys are places in the order of the rows, counted from 0, not slot numbers: slot 2 comes
        // first and gets key 0. Its level of 10.9 is cut to 10, while the variable itself, read
        // below, keeps its fraction.
        Assert.Equal([new(0, 10), new(1, 1)], dicLevels);
        Assert.Equal(10.9f, G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.SKILL_SLOT_2_OPEN_ACCOUNT_LEVEL));
        // No row was loaded for this variable, and it reads as 0 instead of failing.
        Assert.Equal(0, G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.PET_POINT_MAX));
    }

    [Theory]
    [InlineData(GT_ServerIndex.KR, new[] { 104, 109 })]
    [InlineData(GT_ServerIndex.Global, new[] { 137 })]
    public void The_character_details_list_what_counts_in_the_region(GT_ServerIndex eRegion, int[] arrayType)
    {
        G_UserDataMGR.a_instance.a_eServerIndex = eRegion;
        // Type 105 stands twice and is on neither region's list; the types that are listed keep
        // the order of their rows.
        Rows(GT_DataTable.BaseStat, """[{"ID":1,"TYPE":105},{"ID":2,"TYPE":104},{"ID":3,"TYPE":137},{"ID":4,"TYPE":109},{"ID":5,"TYPE":105}]""");
        List<GT_BaseStatType>? vView = null;
        G_BaseStatData.GetStatviewList(ref vView);
        Assert.Equal(arrayType, vView!.Select(eType => (int)eType));
        G_StatData? vStat = null;
        G_BaseStatData.GetStatData(GT_BaseStatType.Base_Increase_Attack, ref vStat);
        // Of the two rows of type 105, the first answers.
        Assert.Equal(1, vStat!.a_iID);
        // No property rows are loaded here and vStat goes in holding row 1; it must come out the
        // same, not as null.
        G_PropertyStatData.GetStatData(GT_BaseStatType.Base_Increase_Attack, ref vStat);
        Assert.Equal(1, vStat!.a_iID);
    }

    [Fact]
    public void Stages_are_found_by_content_world_and_number()
    {
        // Stage 2 is there twice, the dungeon stages have no group, the only conquest world is 4,
        // and two wing trials share number 2. Each of these feeds one of the checks below.
        Rows(GT_DataTable.Stage, """
            [{"ID":1,"SUB_TYPE":101,"GROUP":1},{"ID":2,"SUB_TYPE":101,"GROUP":1},{"ID":2,"SUB_TYPE":101,"GROUP":1},{"ID":3,"SUB_TYPE":101,"GROUP":2},
             {"ID":4,"SUB_TYPE":201},{"ID":5,"SUB_TYPE":201},{"ID":6,"SUB_TYPE":102,"GROUP":4},
             {"ID":7,"TYPE":200,"SUB_TYPE":200,"STAGE_NUMBER":2},{"ID":8,"TYPE":200,"SUB_TYPE":200,"STAGE_NUMBER":2}]
            """);
        var eNormal = GT_FieldSubType.Stage_Normal;
        Assert.Equal((1, 2, 3), (G_StageData.GetFirstStageID(eNormal, 1), G_StageData.GetLastStageID(eNormal, 1), G_StageData.GetFinalStageID(eNormal)));
        Assert.Equal((4, 5), (G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_KingsArsenal), G_StageData.GetFinalStageID(GT_FieldSubType.Dungeon_KingsArsenal)));
        // The number is a place in the world counted from 0, so 0 gives stage 1 and 1 gives stage
        // 2. The repeated row of stage 2 makes no third place: number 2 gives 0, as do -1 and the
        // largest int.
        Assert.Equal([1, 2, 0, 0, 0], new[] { 0, 1, 2, -1, int.MaxValue }.Select(iNumber => G_StageData.GetStageID(eNormal, 1, iNumber)));
        Assert.Equal((2, 0), (G_StageData.GetMaxWorldCount(eNormal, 2), G_StageData.GetMaxWorldCount(eNormal, 99)));
        // Of two trials with the same number the first row is taken, and a kind of stage without
        // rows gives 0.
        Assert.Equal((7, 0), (G_StageData.GetWingTrialStageID(2), G_StageData.GetFirstWingTestStageID()));
        // Worlds that don't count from 1 have no last one.
        Assert.Equal(0, G_StageData.GetFinalStageID(GT_FieldSubType.Stage_Conquest));
    }

    [Fact]
    public void Every_score_has_its_band()
    {
        G_TreasureHouseRankReward? vBand = null;
        // Without rows the lookup leaves the band at null.
        G_TreasureHouseRankReward.GetRankData(5, ref vBand);
        Assert.Null(vBand);
        Rows(GT_DataTable.TreasureHouseRankReward, """[{"ID":1,"SCORE":100},{"ID":2,"SCORE":1000},{"ID":3,"SCORE":5000}]""");
        // A band reaches from its own score up to just below the next: 999 is still band 1 and
        // 1000 is band 2. Scores below the first row get band 1 as well. The last score is larger
        // than a 64-bit number can hold, hence the BigInteger.
        foreach (var (strScore, iBand) in new[] { ("50", 1), ("999", 1), ("1000", 2), ("4999", 2), ("5000", 3), ("99999999999999999999", 3) })
        {
            G_TreasureHouseRankReward.GetRankData(BigInteger.Parse(strScore), ref vBand);
            Assert.Equal(iBand, vBand!.a_iID);
        }
    }

    [Fact]
    public void Tickets_of_past_events_go_with_the_next_one_and_one_kind_at_a_time()
    {
        // Rows 1 and 2 have a start that is no usable time and never count as running. Rows 3 and
        // 4 overlap, and row 5 brings the currency of row 3 back for a later event.
        Rows(GT_DataTable.Product, """
            [{"ID":1,"TYPE":801,"COST_CURRENCY_TYPE":117,"START_TIME":"0","END_TIME":"0"},
             {"ID":2,"TYPE":801,"COST_CURRENCY_TYPE":117,"START_TIME":"soon","END_TIME":"2099-01-01 00:00:00"},
             {"ID":3,"TYPE":801,"COST_CURRENCY_TYPE":118,"START_TIME":"2026-03-01 00:00:00","END_TIME":"2026-04-01 00:00:00"},
             {"ID":4,"TYPE":801,"COST_CURRENCY_TYPE":119,"START_TIME":"2026-03-01 00:00:00","END_TIME":"2026-04-01 00:00:00"},
             {"ID":5,"TYPE":801,"COST_CURRENCY_TYPE":118,"START_TIME":"2026-05-01 00:00:00","END_TIME":"2026-06-01 00:00:00"}]
            """);
        var vUser = G_UserDataMGR.a_instance;
        vUser.Init();
        for (int i = 0; i < 3; i++)
            vUser.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.EventShopTicket1 + i, 5);
        // The last access is set once, inside the events of rows 3 and 4, and stays there while
        // the server time moves on below.
        G_DuvoBackendMGR.a_instance.a_vServerTime = vUser.a_vUserAccountData.a_vLastAccessTime = new DateTime(2026, 3, 15);
        // Runs the check exactly once and then reads the three balances, so each assertion that
        // calls it stands for one further pass.
        string After()
        {
            G_ProductData.CheckExchangeEventCurrencyData();
            return string.Join(" ", Enumerable.Range(0, 3).Select(i => vUser.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.EventShopTicket1 + i)));
        }
        // Row 3 is the first running event, so its currency stays. One pass empties one other kind
        // only: the first balance goes now, the third on the next pass, and after that nothing
        // changes.
        Assert.Equal("0 5 5", After());
        Assert.Equal(3, G_ProductData.a_vExchangeEventCurrencyData!.a_iID);
        Assert.Equal("0 5 0", After());
        Assert.Equal("0 5 0", After());
        // This is the very moment at which rows 3 and 4 end. The end no longer belongs to the
        // event, so none is running, yet the balance stays as long as no new event begins.
        G_DuvoBackendMGR.a_instance.a_vServerTime = new DateTime(2026, 4, 1);
        Assert.Equal("0 5 0", After());
        Assert.Null(G_ProductData.a_vExchangeEventCurrencyData);
        // Row 5 starts at this moment, and the start does belong to the event. The last access
        // lies before it, so what is left from row 3 is taken although the currency is the same.
        G_DuvoBackendMGR.a_instance.a_vServerTime = new DateTime(2026, 5, 1);
        Assert.Equal("0 0 0", After());
    }

    [Fact]
    public void Products_and_levels_come_in_their_order()
    {
        Rows(GT_DataTable.Product, """[{"ID":1,"RECOMMEND_ORDER":3},{"ID":2,"RECOMMEND_ORDER":1},{"ID":3,"RECOMMEND_ORDER":3},{"ID":4},{"ID":5,"TYPE":502}]""");
        List<G_ProductData>? vProducts = null;
        G_ProductData.GetRecommendProducts(ref vProducts);
        // Products without an order are left out, and the two with order 3 keep the order of their
        // rows.
        Assert.Equal([2, 1, 3], vProducts!.Select(vProduct => vProduct.a_iID));
        Assert.Equal((5, 0), (G_ProductData.GetChancePackageID(0), G_ProductData.GetChancePackageID(1)));

        Rows(GT_DataTable.PassProduct, """[{"ID":1,"GROUP_ID":1,"TYPE":1},{"ID":2,"GROUP_ID":1},{"ID":3,"GROUP_ID":1,"TYPE":1},{"ID":4,"GROUP_ID":2,"TYPE":1}]""");
        // The list starts with a value in it to show that the lookup replaces what it is given and
        // does not append.
        List<int>? vLevels = [99];
        G_PassProductData.GetProductIDList(1, GT_PassRewardType.Pay, ref vLevels);
        Assert.Equal([1, 3], vLevels);

        // This has to run before mission rows are loaded: it shows the fixed id that is returned
        // without them. With rows, the last one in the table counts, so 200 is returned and not
        // the larger 300.
        Assert.Equal(10065800, G_MissionData.GetLastGuideQuestID());
        Rows(GT_DataTable.Mission, """[{"ID":300,"CATEGORY":1},{"ID":100,"CATEGORY":1},{"ID":200,"CATEGORY":1}]""");
        Assert.Equal(200, G_MissionData.GetLastGuideQuestID());

        Rows(GT_DataTable.OverLevel, """[{"ID":1,"OVERLEVEL_GROUP_ID":5},{"ID":2,"OVERLEVEL_GROUP_ID":5}]""");
        // Messages from earlier steps must go, because the whole list is compared below.
        Said.Clear();
        G_OverLevelData? vStep = null;
        // Steps count from 0, so two rows give steps 0 and 1. Step 2 is past the end: the result
        // stays null and a message is written. Step 1 is the second row.
        G_OverLevelData.GetOverlevelStepData(5, 2, ref vStep);
        Assert.Null(vStep);
        Assert.Equal(["LANTERN : GetOverlevelStepData :: Not found data by level : 2"], Said);
        G_OverLevelData.GetOverlevelStepData(5, 1, ref vStep);
        Assert.Equal(2, vStep!.a_iID);
    }
}
