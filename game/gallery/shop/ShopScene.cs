namespace Lanternfall.Gallery;

/// <summary>The running game of a customer with full pockets, who has bought one thing up.</summary>
abstract class ShopScene : RunningGame
{
    protected override void Prepare()
    {
        GrownPlayer.Grow(0.1f);
        // The store names its prices.
        G_PluginMGR.a_instance.InitIAP();
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 12_500);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Mileage, 318);
        Player.a_vUserShopData.AddUserPurchaseData(402003, 5);
        Player.a_vUserShopData.AddUserPurchaseData(601001, 1);
    }

    protected void OpenShop(GT_UIShortcutType eShortcut = GT_UIShortcutType.None)
    {
        Step("open the shop", () => Hud.ShowShopPopup(null, eShortcut));
        Pause(0.5f);
    }
}
