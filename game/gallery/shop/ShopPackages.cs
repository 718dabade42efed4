namespace Lanternfall.Gallery;

/// <summary>The keeper's picks; <c>--with parcels</c> shows the long counter.</summary>
sealed class ShopPackages : ShopScene
{
    protected override void Play()
    {
        Step("open the packages", () => Hud.ShowPackageShopPopup(null, With == "parcels" ? GT_UIShortcutType.Package_Shop_Limit : GT_UIShortcutType.None));
        Pause(0.5f);
    }
}
