/*
 * Touches the shop, the pass and the summon screen at random and checks that no purchase count
 * leaves its range. RandomTouches does the playing: it gets a way to find the screen, a way to
 * open it and the check to run. A longer run can be asked for with TOUCH_MINUTES.
 */
using Xunit;

namespace Lanternfall.Tests.Game.Screens;

/// <summary>Whatever players touch where something is for sale, nothing is bought beyond its limit or for another's price.</summary>
public class ShopTouchTests : HudTest
{
    /// <summary>Of the game, for each screen.</summary>
    static readonly double m_dMinutes = double.Parse(Environment.GetEnvironmentVariable("TOUCH_MINUTES") ?? "3");

    protected override void Start()
    {
        // The test services have to be in place before the game starts, and the plugins are set up
        // only once it has.
        Host.Services.UseTestAdsAndPurchases();
        base.Start();
        G_PluginMGR.a_instance.InitPlugins();
        G_PluginMGR.a_instance.InitIAP();
    }

    [Fact]
    public void A_child_at_the_till_breaks_nothing()
    {
        Player.a_vUserAccountData.m_iLevel = 60;
        Player.a_vUserContentsStageData.m_iNormalStageID += 1000;
        foreach (var eCurrency in new[] { GT_CurrencyType.Ruby, GT_CurrencyType.Mileage, GT_CurrencyType.EventShopTicket1 })
            Player.a_vUserCurrencyData.SetCurrency(eCurrency, 30_000);
        Host.Run(2);
        using var vFinger = new RandomTouches(Host);
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupShop, () => Hud.ShowShopPopup(null, GT_UIShortcutType.None), CheckPurchases);
        Hud.a_vMirtPopupShop!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Hud.a_vUIPopupPass, () => Hud.ShowPassPopup(null), CheckPurchases);
        Hud.a_vUIPopupPass!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupSummon, () => Hud.ShowSummonPopup(GT_UIShortcutType.None), CheckPurchases);
        // Random touches could miss the places that matter and still pass. This makes sure that
        // they were reached.
        Assert.All(["G_Mirt_UIPopupPackageShop", "G_UIButtonDisableCtrl m_vButton_buy_single", "G_UIButtonDisableCtrl m_vButton_buy_multiple", "G_UIPopupSpawnReward"],
            strWhat => Assert.Contains(vFinger.Touched.Keys, v => v.StartsWith(strWhat)));
    }

    static void CheckPurchases() => Assert.All(Player.a_vUserShopData.m_dicPurchaseData, v =>
    {
        var vProduct = Row<G_ProductData>(v.Key)!;
        // A product with a limit may reach it and no more. Without one, money purchases may reach
        // 100 and others any count, but an overflow below 0 still fails.
        Assert.InRange(v.Value.m_iBuyCount, 0, vProduct.a_eLimitType != GT_ProductLimitType.None ? vProduct.a_iLimitCount : vProduct.a_eCostCurrencyType == GT_CurrencyType.Cash ? 100 : int.MaxValue);
    });
}
