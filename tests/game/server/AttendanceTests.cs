/*
 * Checks what the change of day does to the stamp book, the attendance pass, daily limits and the
 * reward for time away. The days follow Server.a_vServerTime, which runs on between the server's
 * answers and is set right by them. Tests use Host.Leave to jump to a few seconds before the
 * server's midnight and then run across it. HeldLine delays or replaces answers, to bring about
 * the orders of events in which a day could be lost or counted twice.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class AttendanceTests : SignedInGame
{
    [Fact]
    public void A_day_counts_once_and_the_calendar_begins_anew_after_its_last()
    {
        Assert.False(Server.IsAttendance(GT_AttendanceType.Normal));
        Assert.True(Server.CheckAttendance(GT_AttendanceType.Normal));
        Assert.False(Server.CheckAttendance(GT_AttendanceType.Normal));
        // The live record: the changes below act on the player's data, and the refresh shows in
        // it.
        var days = Player.a_vUserAttendanceData.m_dicAttendanceDetails[GT_AttendanceType.Normal];
        Assert.Equal((1, true), (days.m_iProgress, Server.IsAttendance(GT_AttendanceType.Normal)));
        days.m_iProgress = G_AttendanceData.GetAttendanceMaxSize(GT_AttendanceType.Normal);
        Server.CheckRefreshAttendance(GT_AttendanceType.Normal);
        // On the day of the last stamp the full calendar stays as it is.
        Assert.NotEqual(0, days.m_iProgress);
        // Makes the last stamp one of yesterday, and only then does the refresh empty the full
        // calendar.
        days.m_vLastAccessTime = days.m_vLastAccessTime.AddDays(-1);
        Server.CheckRefreshAttendance(GT_AttendanceType.Normal);
        Assert.Equal(0, days.m_iProgress);
    }

    [Fact]
    public void The_first_day_after_a_claimed_pass_counts_for_its_next_round_before_the_server_has_answered()
    {
        Host.Run(1);
        var pass = G_PassData.m_vAttendancePassData!;
        G_MissionProgressData? days = null;
        Player.a_vUserMissionData.GetProcessMissionData(pass.a_iMissionID, ref days);
        // Puts the mission and the claimed reward level both at the last level, so the pass counts
        // as finished and fully claimed.
        days!.m_iValue = Player.a_vUserShopData.m_dicPassData[pass.a_iID].m_iNormalRewardLevel = pass.a_iLevelCount;
        SceneObject.FindComponent<G_Mirt_UIPopupAttendance>()!.TouchedReceive();
        Server.StartRoutine(Server.CheckInitializeRefreshContents());
        Host.Run(1);
        // The value is 1 and neither 0 nor one above the last level: the round was begun anew and
        // the stamp counted after that.
        Assert.Equal(1, days.m_iValue);
    }

    /// <summary>
    /// 59 seconds are no whole minute, 90 seconds are one, and 20 hours are cut from 1200 minutes
    /// to 720.
    /// </summary>
    [Theory]
    [InlineData(59, 0)]
    [InlineData(90, 1)]
    [InlineData(20 * 3600, 720)]
    public void The_time_away_earns_by_whole_minutes_up_to_twelve_hours(int seconds, int minutes)
    {
        Player.a_vUserLocalData.m_vLastQuitTime = Server.a_vServerTime.AddSeconds(-seconds);
        // The callback runs only when there is nothing to pay.
        bool nothing = false;
        var gold = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold);
        Server.CheckOfflineReward(() => nothing = true);
        Assert.Equal(minutes == 0, nothing);
        Assert.Equal(minutes > 0, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold) > gold);
        // Payment moves the quit time up to now, so the same absence can't be paid again. Without
        // payment it stays, and the seconds are not lost.
        Assert.Equal(minutes > 0, Player.a_vUserLocalData.m_vLastQuitTime == Server.a_vServerTime);
    }

    [Fact]
    public void The_stamp_book_that_lies_open_at_midnight_offers_the_new_day()
    {
        // The length of the jump is the way from the host's clock to 5 seconds before the server's
        // next midnight.
        Host.Leave(Server.a_vServerTime.Date.AddDays(1).AddSeconds(-5) - Host.UtcNow);
        Scene.m_vSubMenuSystemUI.OnBtnAttendance();
        Host.Run(1);
        var book = SceneObject.FindComponent<G_Mirt_UIPopupAttendance>()!;
        book.TouchedReceive();
        Host.Run(1);
        Assert.False(HasOffer());
        // About 3 seconds are left before midnight here, so 6 more carry the open book about 3
        // seconds into the new day.
        Host.Run(6);
        Assert.True(HasOffer());

        // Only labels that can be seen count, as the book may hold hidden ones with the same text.
        bool HasOffer() => book.Object.GetComponentsBelow<Label>().Any(v => v.Object.ActiveInHierarchy && v.Text == G_Text.Get("text_key_button_stamp"));
    }

    [Fact]
    public void A_stamp_that_is_quicker_than_the_servers_new_day_counts_for_that_days_quest()
    {
        Host.Leave(Server.a_vServerTime.Date.AddDays(1).AddSeconds(-5) - Host.UtcNow);
        Server.StartRoutine(Server.GetServerTime());
        Scene.m_vSubMenuSystemUI.OnBtnAttendance();
        Host.Run(1);
        // Taken after the server's time has been asked for, while it is still the old day, so
        // adding one gives the day to come.
        var day = Server.a_vServerTime.Date.AddDays(1);
        // From here each answer needs 0.3 seconds. The game's own clock passes midnight first, and
        // the stamp falls into that gap.
        HeldLine.Insert().Delay = _ => 0.3;
        Assert.True(Host.RunUntil(() => Server.a_vServerTime >= day, 6));
        SceneObject.FindComponent<G_Mirt_UIPopupAttendance>()!.TouchedReceive();
        Host.Run(2);
        var quest = Rows<G_MissionData>().First(v => v is { a_eSubCategory: GT_MissionSubCategory.Main_Daily, a_eType: GT_MissionType.Reward_Attend });
        // A daily reset that ran after the stamp would have put this back to 0.
        Assert.Equal(1, Player.a_vUserMissionData.m_dicMissionProgressData[quest.a_iID].m_iValue);
    }

    [Fact]
    public void Who_stamps_a_moment_before_the_servers_midnight_has_taken_the_new_day()
    {
        var midnight = Server.a_vServerTime.Date.AddDays(1);
        Host.Leave(midnight.AddSeconds(-3) - Host.UtcNow);
        // The game's clock is put 3 seconds ahead, so for the game the new day has begun while the
        // server still has the old one.
        Server.a_vServerTime = midnight;
        Assert.True(Server.CheckAttendance(GT_AttendanceType.Normal));
        Host.Run(1);
        // The server's answer has set the clock back before midnight. The stamp already given must
        // not be offered again, now or when midnight comes a second time.
        Assert.True(Server.a_vServerTime < midnight);
        Assert.False(Server.CheckAttendance(GT_AttendanceType.Normal));
        Host.Run(4);
        Assert.True(Server.a_vServerTime > midnight);
        Assert.False(Server.CheckAttendance(GT_AttendanceType.Normal));
    }

    [Fact]
    public void A_day_that_began_a_moment_before_the_servers_midnight_does_not_begin_again()
    {
        Host.Run(1);
        var midnight = Server.a_vServerTime.Date.AddDays(1);
        Host.Leave(midnight.AddSeconds(-3) - Host.UtcNow);
        // The last answer was long on its way, and the day's goods are bought already.
        Player.a_vUserAccountData.m_vLastAccessTime = midnight.AddSeconds(0.3);
        var ware = Rows<G_ProductData>().First(v => v.a_eLimitType == GT_ProductLimitType.Daily);
        // The count of a daily product shows whether the day begins again, since a new day would
        // clear it.
        Player.a_vUserShopData.AddUserPurchaseData(ware.a_iID, 1);
        // As at each look into the stamp book.
        Server.StartRoutine(Server.CheckInitializeRefreshContents());
        Host.Run(5);
        Assert.True(Server.a_vServerTime > midnight);
        // Real midnight has passed, but the last access already lies in that day, so the count
        // stays.
        Assert.Equal(1, Player.a_vUserShopData.CountBought(ware.a_iID));
    }

    [Fact]
    public void While_the_server_owes_the_new_day_the_stamp_book_does_not_count_below_nothing()
    {
        Host.Leave(Server.a_vServerTime.Date.AddDays(1).AddSeconds(-5) - Host.UtcNow);
        Server.StartRoutine(Server.GetServerTime());
        Host.Run(1);
        Scene.m_vSubMenuSystemUI.OnBtnAttendance();
        var book = SceneObject.FindComponent<G_Mirt_UIPopupAttendance>()!;
        Host.Run(2);
        // About 2 seconds are left, so the countdown stands at zero for both its numbers.
        Assert.True(Counts());
        // No request is answered from now on, so the game passes midnight without hearing of the
        // new day.
        HeldLine.Insert().Delay = _ => double.PositiveInfinity;
        Host.Run(70);
        Assert.False(Counts());

        bool Counts() => book.Object.GetComponentsBelow<Label>().Any(v => v.Text == G_Calculator.Fill("text_key_refresh_time", 0, 0));
    }

    [Fact]
    public void An_answer_that_was_on_its_way_at_midnight_does_not_bring_yesterday_back()
    {
        Host.Leave(Server.a_vServerTime.Date.AddDays(1).AddSeconds(-3) - Host.UtcNow);
        Server.StartRoutine(Server.GetServerTime());
        Host.Run(1);
        var day = Server.a_vServerTime.AddDays(1).Date;
        // This answer is asked for about 2 seconds before midnight and comes about 4 seconds after
        // it.
        HeldLine.Insert().Delay = _ => 6;
        Server.StartRoutine(Server.GetServerTime());
        Assert.True(Host.RunUntil(() => Server.a_vServerTime.Date == day, 5));
        // Watches the 5 seconds after midnight, in which the late answer arrives. The date must
        // not change in any frame, not even for a moment.
        Assert.False(Host.RunUntil(() => Server.a_vServerTime.Date != day, 5));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clock_that_was_a_moment_ahead_of_the_servers_still_brings_the_new_day(bool bToldOfMidnight)
    {
        var (now, midnight) = (Server.a_vServerTime, Server.a_vServerTime.Date.AddDays(1));
        // Waits for the clock to move, so the half second that follows starts at a known point.
        Host.RunUntil(() => Server.a_vServerTime != now, 2);
        // The clock goes by whole seconds: now it is half a second from its next.
        Host.Run(0.5);
        Host.Leave(midnight.AddSeconds(-3) - Host.UtcNow);
        Server.a_vServerTime = midnight.AddSeconds(-3);
        // In one case the server is asked just after its midnight, in the other the game has to
        // find the new day by itself.
        if (bToldOfMidnight)
        {
            Host.RunUntil(() => Host.UtcNow > midnight, 4);
            Server.StartRoutine(Server.GetServerTime());
        }
        Host.Run(6);
        Assert.Equal(midnight, Player.a_vUserAccountData.m_vLastAccessTime.Date);
    }

    /// <summary>
    /// The cases are a night without trouble, a first question in the morning that gets no answer,
    /// and an answer from before the night that comes 5 seconds late.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(0, 5)]
    public void A_night_that_the_computer_slept_through_is_paid_once_at_the_next_start(int unanswered, int late)
    {
        var line = HeldLine.Insert();
        // What was asked before the night may be answered after what is asked in the morning.
        line.Delay = request => request.Address.EndsWith("/server-time") ? late : 0;
        Host.Pause(true);
        Host.Run(0.1);
        // The morning's requests are answered at once, so they can overtake the one sent before
        // the night.
        line.Delay = _ => 0;
        // Only requests for the time use up the count, since the address is looked at first. Once
        // it has run out, null lets the real answer through.
        line.Instead = request => request.Address.EndsWith("/server-time") && unanswered-- > 0 ? new ServerAnswer(0, "") : null;
        Host.Leave(TimeSpan.FromHours(8));
        Host.Pause(false);
        Host.Run(130);
        // Eight hours are 480 minutes, and the 130 seconds since add about two. The quit time must
        // not have moved while the game was running again, or the night would go unpaid.
        Assert.InRange(Away(), 480, 482);
        Server.CheckOfflineReward(null);
        Host.Run(70);
        // The payment has set the quit time to that moment, so only the 70 seconds since are left.
        Assert.InRange(Away(), 0, 2);

        static double Away() => (Server.a_vServerTime - Player.a_vUserLocalData.m_vLastQuitTime).TotalMinutes;
    }
}
