namespace Lanternfall.Gallery;

/// <summary>The keeper's picks, <c>--with few</c> the last two of them, <c>--with none</c> what is left then; <c>--with parcels</c> shows the long counter.</summary>
sealed class ShopPackages : ShopScene
{
    protected override void Play()
    {
        if (With == "few")
            foreach (int iID in new[] { 601002, 601003, 602001, 605001 })
                Player.a_vUserShopData.AddUserPurchaseData(iID, 1);
        if (With == "none")
            Step("buy all", () =>
            {
                foreach (var vProduct in Rows<G_ProductData>())
                    Player.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, 1);
            });
        Step("open the packages", () => Hud.ShowPackageShopPopup(null, With == "parcels" ? GT_UIShortcutType.Package_Shop_Limit : GT_UIShortcutType.None));
        Pause(0.5f);
    }
}
