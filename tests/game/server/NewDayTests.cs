/*
 * Checks what the game renews or takes away when the server's clock passes a day, a month or the
 * end of an event. The tests set the player's last visit back or the server's time forward, let
 * Refresh or plain running frames do the work, and then read flags, times or what the open screen
 * shows.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class NewDayTests : HudTest
{
    static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    void Refresh()
    {
        Server.StartRoutine(Server.CheckInitializeRefreshContents());
        Host.Run(0.1);
    }

    [Fact]
    public void A_new_month_fills_the_events_shelves_and_monsters_carry_its_tickets_again()
    {
        List<int>? vWares = null;
        G_ProductData.GetProductTypeList(GT_ProductType.Exchange, ref vWares);
        // A thousand purchases of each ware are meant to use up its limit, so that the check after
        // it finds nothing left to exchange.
        vWares!.ForEach(i => Player.a_vUserShopData.AddUserPurchaseData(i, 1000));
        G_Calculator.CheckPurchaseAllExchangeEventProduct();
        Assert.False(G_GameMGR.a_instance.m_bRemainExchangeEventProduct);
        Player.a_vUserAccountData.m_vLastAccessTime = Server.a_vServerTime.AddMonths(-1);
        Refresh();
        Assert.True(G_GameMGR.a_instance.m_bRemainExchangeEventProduct);
    }

    [Theory]
    [InlineData(GT_UIShortcutType.Shop_AD, GT_ProductType.AD)]
    // Its first page leaves out what is sold out.
    [InlineData(GT_UIShortcutType.Package_Shop_Stepup, GT_ProductType.Daily)]
    public void A_shop_that_is_open_at_midnight_sells_again_what_was_sold_out(GT_UIShortcutType eShop, GT_ProductType eType)
    {
        // Bought exactly up to its daily limit before the shop opens, so that one item is sold out
        // on the screen.
        var vProduct = G_ProductList.Of(eType).First(v => v.a_eLimitType == GT_ProductLimitType.Daily);
        Player.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, vProduct.a_iLimitCount);
        Scene.m_vNormalModeUI.GotoShortCut(eShop, 0);
        Host.Run(0.5);
        int iSold = Sold();
        Player.a_vUserAccountData.m_vLastAccessTime = Server.a_vServerTime.AddDays(-1);
        Refresh();
        Assert.Equal(iSold + 1, Sold());

        // Counts the items that don't show the mark of a completed purchase, that is, those still
        // for sale. The renewed product therefore raises the number by one.
        int Sold() => Hud.Object.GetComponentAbove<ScreenRoot>()!.Object.GetComponentsBelow<G_Mirt_UIShopListItemCtrl>().Count(v => !Seen(v, "m_vObject_purchase_complete"));
    }

    [Theory]
    [InlineData(GT_UIShortcutType.Contents_Event, "text_key_name_banner_exchange")]
    [InlineData(GT_UIShortcutType.Pass, "text_key_pass_festival")]
    public void A_screen_that_is_open_when_the_festival_ends_leaves_it_out(GT_UIShortcutType eScreen, string strName)
    {
        var vMidnight = G_Table.Rows<G_BannerData>().First(v => v.a_eType == GT_BannerType.Event).a_vEndTime;
        Server.a_vServerTime = vMidnight.AddHours(-1);
        Host.Run(2);
        if (eScreen == GT_UIShortcutType.Contents_Event)
            Hud.ShowEventMenu();
        else
            Hud.GotoShortCut(eScreen, 0);
        Host.Run(0.5);
        int iBefore = Named();
        // Half a second before the end, so the two seconds that follow cross it while the screen
        // is open. One active label with the name must then be gone.
        Server.a_vServerTime = vMidnight.AddSeconds(-0.5);
        Host.Run(2);
        Assert.Equal(iBefore - 1, Named());

        int Named() => Hud.Object.GetComponentAbove<ScreenRoot>()!.Object.GetComponentsBelow<Label>()
            .Count(v => v.Object.ActiveInHierarchy && v.Text?.Contains(G_Text.Get(strName)) == true);
    }

    /// <summary>
    /// Half an hour and just over an hour ahead remain a wait. 9000 hours, more than a year, can
    /// only come from a wrong clock, and after the refresh the summon must be free at once.
    /// </summary>
    [Theory]
    [InlineData(0.5, false)]
    [InlineData(1.001, false)]
    [InlineData(9000, true)]
    public void No_free_summon_waits_for_a_clock_that_was_ahead(double dHours, bool bFree)
    {
        Player.a_vUserADData.SetSpawnADTime(GT_SpawnTabType.Weapon, Server.a_vServerTime.AddHours(dHours));
        Refresh();
        var vNext = DateTime.MaxValue;
        Player.a_vUserADData.GetSpawnADTime(GT_SpawnTabType.Weapon, ref vNext);
        Assert.Equal(bFree, vNext < Server.a_vServerTime);
    }
}
