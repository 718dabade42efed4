/*
 * Moves the server time kept by G_DuvoBackendMGR, or the device's network, by hand and then lets
 * the host run for some seconds. What follows is read from the HUD, the hot time popup, the
 * account data or the message box.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GameClockTests : HudTest
{
    [Theory]
    [InlineData("10:59:58", true, "02:59:59")]
    [InlineData("13:59:57", false, "00:00:00")]
    public void Hot_time_lasts_three_hours_of_the_servers_day(string strTime, bool bAfter, string strLeft)
    {
        Hud.ShowHottimeInfoPopup();
        Host.Run(2.01);
        G_DuvoBackendMGR.a_instance.a_vServerTime = new DateTime(2026, 1, 5) + TimeSpan.Parse(strTime);
        // The window runs from 11:00 to 14:00. From 10:59:58 two seconds reach its start with
        // 02:59:59 left; from 13:59:57 they stop just before its end, and the extra second below
        // closes it.
        Host.Run(2.02);
        Assert.Equal(strLeft, Text(Hud, "m_vHotTimeLabel"));
        Host.Run(1);
        Assert.Equal((bAfter, bAfter), (Seen(Hud, "m_vHotTimeObj"), Seen(Hud.a_vMirtPopupHottimeInfo!, "m_vLabel_remain_time")));
    }

    [Fact]
    public void A_new_day_renews_the_quests_at_midnight()
    {
        var vNight = new DateTime(2026, 1, 6);
        Player.a_vUserAccountData.m_vLastAccessTime = vNight.AddHours(-5);
        // Eight seconds from 23:59:55 pass midnight, so the last access moves to the new date.
        G_DuvoBackendMGR.a_instance.a_vServerTime = vNight.AddSeconds(-5);
        Host.Run(8);
        Assert.Equal(vNight, Player.a_vUserAccountData.m_vLastAccessTime.Date);
    }

    [Fact]
    public void Without_a_network_the_clock_stops_for_good_and_the_message_comes_back()
    {
        Host.Run(1);
        Host.Device.Network = NetworkKind.None;
        Host.Run(0.2);
        var vTime = G_DuvoBackendMGR.a_instance.a_vServerTime;
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnBackIgnore();
        Host.Device.Network = NetworkKind.Wifi;
        Host.Run(3);
        Assert.Equal(vTime, G_DuvoBackendMGR.a_instance.a_vServerTime);
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
        Assert.True(Host.Quitting);
    }
}
