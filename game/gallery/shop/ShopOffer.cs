namespace Lanternfall.Gallery;

/// <summary>The package that is offered after a lost stage.</summary>
sealed class ShopOffer : ShopScene
{
    protected override void Play()
    {
        Step("lose", () =>
        {
            G_Calculator.CheckShowChancePackage();
            Hud.CheckChancePackage(true);
            Hud.ShowChancePackagePopup(Row<G_ProductData>(G_ProductData.GetChancePackageID(0)));
        });
        Pause(1.5f);
    }
}
