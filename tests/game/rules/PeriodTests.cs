/*
 * Checks what depends on the server clock and on weekly flags: purchase limits, attendance passes,
 * the date of the weekly reset, the time in which a pass counts or sells, and the stage clear
 * event. The tests set the server time or flag, load the player's state from its saved text form,
 * run the calculator and compare the text written back. Entries are joined by ^ and their fields
 * by _, so one string shows both what changed and what had to stay.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class PeriodTests : PlayerTest
{
    [Fact]
    public void A_new_week_lifts_its_limits_and_a_full_attendance_pass_starts_over()
    {
        // One product for each limit type; the weekly flag brings only type 3 back to 0.
        Rows(GT_DataTable.Product, """[{"ID":1,"LIMIT_TYPE":1},{"ID":2,"LIMIT_TYPE":2},{"ID":3,"LIMIT_TYPE":3},{"ID":4,"LIMIT_TYPE":4}]""");
        // The product ID is the digit 1 followed by the pass ID, so pass 5 sells as product 15,
        // the one marked as bought below.
        string Pass(int iID, GT_PassType eType, int iLevels) => $$"""{"ID":{{iID}},"TYPE":{{(int)eType}},"LEVEL_COUNT":{{iLevels}},"MISSION_ID":{{iID}},"PRODUCT_ID":1{{iID}},"START_TIME":"0","END_TIME":"0"}""";
        // Only pass 1 meets every condition to start over. Pass 2 stands at 5 of 6 levels, pass 3
        // is of another type, and pass 5 is full but bought, with its paid track at 3 of 5.
        Rows(GT_DataTable.Pass, $"[{Pass(1, GT_PassType.Attendence, 5)},{Pass(2, GT_PassType.Attendence, 6)},{Pass(3, GT_PassType.Growth, 5)},{Pass(5, GT_PassType.Attendence, 5)}]");
        Rows(GT_DataTable.Mission, """[{"ID":1,"CATEGORY":5,"TYPE":6,"TARGET_VALUE":99},{"ID":2,"CATEGORY":5,"TYPE":6,"TARGET_VALUE":99}]""");
        var vShop = Player.a_vUserShopData;
        vShop.SetPurchaseData("1_2^2_2^3_2^4_2^15_1");
        // The paid rewards of the last one still wait.
        vShop.SetPassData("1_5_3^2_5_3^3_5_3^5_5_3");
        Player.a_vUserMissionData.SetMissionData("1_0_5^2_0_5");
        Server.m_bInitWeekly = true;
        G_Calculator.ResetPeriodProduct();
        G_Calculator.ResetPassData();
        // The mission of pass 1 goes back to 0 together with the pass, or its old count would fill
        // the new round at once. Mission 2 keeps its 5.
        Assert.Equal(("1_2^2_2^3_0^4_2^15_1", "1_0_0^2_5_3^3_5_3^5_5_3", "1_0_0^2_0_5"),
            (vShop.GetSendServerData_Purchase(), vShop.GetSendServerData_Pass(), Player.a_vUserMissionData.GetSendServerData_Mission()));
    }

    /// <summary>
    /// The first date is itself a Saturday and yields its own midnight, though that has passed by
    /// nine o'clock. The Sunday after it yields the coming Saturday.
    /// </summary>
    [Theory]
    [InlineData("2026-03-14T09:00", "2026-03-14")]
    [InlineData("2026-03-15T09:00", "2026-03-21")]
    public void A_week_begins_on_Saturday(string strNow, string strStart)
    {
        Server.m_vServerTime = DateTime.Parse(strNow);
        Assert.Equal(DateTime.Parse(strStart), G_Calculator.GetWeeklyInitTime());
    }

    [Fact]
    public void Passes_stop_counting_three_days_before_their_end()
    {
        Rows(GT_DataTable.Product, """[{"ID":1,"START_TIME":"2026-03-05","END_TIME":"2026-04-01"},{"ID":2,"START_TIME":"0","END_TIME":"0"}]""");
        Rows(GT_DataTable.Pass, """
            [{"ID":1,"PRODUCT_ID":1,"START_TIME":"2026-03-01","END_TIME":"2026-03-20"},{"ID":2,"PRODUCT_ID":2,"START_TIME":"0","END_TIME":"0"},
             {"ID":4,"PRODUCT_ID":1,"START_TIME":"0","END_TIME":"0"}]
            """);
        var vSeen = new List<string>();
        // Each pair of times sits on both sides of an edge. The pass counts from its own start,
        // but can be bought only once the product has started too. Both stop at midnight three
        // days before the pass ends, and the last minute before that still counts.
        foreach (string strNow in new[] { "2026-02-28T23:59", "2026-03-01", "2026-03-05", "2026-03-16T23:59", "2026-03-17" })
        {
            Server.m_vServerTime = DateTime.Parse(strNow);
            vSeen.Add($"{G_Calculator.CheckPeriodPassActive(1)} {G_Calculator.CheckPeriodBuyPass(1)}");
        }
        Assert.Equal(["False False", "True False", "True True", "True True", "False False"], vSeen);
        // The clock still shows the last time of the loop. A pass whose dates are "0" has no
        // limits, and an ID without a row is not active.
        Assert.Equal((true, true, false), (G_Calculator.CheckPeriodPassActive(2), G_Calculator.CheckPeriodBuyPass(2), G_Calculator.CheckPeriodPassActive(3)));
        // The product opens it, and nothing ends it.
        Assert.True(G_Calculator.CheckPeriodBuyPass(4));
    }

    [Fact]
    public void The_event_counts_stages_cleared_before_it_and_the_next_one_begins_anew()
    {
        string Mission(int iID, int iStage) =>
            $$"""{"ID":{{iID}},"CATEGORY":6,"SUB_CATEGORY":{{(int)GT_MissionSubCategory.Sub_Event_StageClear}},"TYPE":{{(int)GT_MissionType.Clear_FieldStage_First}},"CONDITION_VALUE":{{iStage}},"TARGET_VALUE":1}""";
        // With stage 11 as the one reached, stage 10 counts as cleared and stage 11 does not.
        // Mission 3 starts in state 2, while a mission that is merely fulfilled gets state 1.
        Rows(GT_DataTable.Mission, $"[{Mission(1, 10)},{Mission(2, 11)},{Mission(3, 9)}]");
        Player.a_vUserMissionData.SetMissionData("3_2_1");
        Player.a_vUserContentsStageData.m_iNormalStageID = 11;
        Event("2026-03-01", "2026-03-20");
        Assert.Equal(("3_2_1^1_1_1^2_0_0", true), Visit("2026-03-14", strLast: "2026-03-13"));
        // Nobody gets its rewards twice who comes by with a wrong date.
        Assert.Equal(("3_2_1^1_1_1^2_0_0", false), Visit("2026-03-23", strLast: "2026-03-14"));
        Assert.Equal(("3_2_1^1_1_1^2_0_0", true), Visit("2026-03-15", strLast: "2026-03-23"));
        Event("2026-04-01", "2026-04-20");
        // The last visit lies before the new start, so the old states are dropped. Mission 3 falls
        // from 2 to 1, because stage 9 is still cleared and counts afresh.
        Assert.Equal(("3_1_1^1_1_1^2_0_0", true), Visit("2026-04-02", strLast: "2026-03-15"));

        void Event(string strStart, string strEnd) =>
            Rows(GT_DataTable.Banner, $$"""[{"ID":{{G_Constant.m_iEventStageClearBannerID}},"START_TIME":"{{strStart}}","END_TIME":"{{strEnd}}"}]""");

        (string, bool) Visit(string strNow, string strLast)
        {
            (Server.m_vServerTime, Player.a_vUserAccountData.m_vLastAccessTime) = (DateTime.Parse(strNow), DateTime.Parse(strLast));
            // The plain check and the refresh both run on each visit, so neither may undo what the
            // other has set.
            G_Calculator.CheckEventMission_StageClear();
            G_Calculator.CheckEventMission_StageClear(bRefresh: true);
            return (Player.a_vUserMissionData.GetSendServerData_Mission(), G_Calculator.GetEventStageClearNoticeState());
        }
    }
}
