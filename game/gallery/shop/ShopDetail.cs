namespace Lanternfall.Gallery;

/// <summary>Several of one thing; <c>--with money</c> shows one for money, <c>--with ad</c> one for an ad, <c>--with 601003</c> the product of that number.</summary>
sealed class ShopDetail : ShopScene
{
    protected override void Play()
    {
        OpenShop();
        Step("take it off the shelf", () => Hud.a_vMirtPopupShop!.OnTouchedBuy(With switch { "money" => 401003, "ad" => 403001, "" => 402001, var strID => int.Parse(strID) }));
        Pause(0.5f);
        if (With.Length > 0)
            return;
        Step("all of them", () => Hud.a_vMirtPopupProductDetail!.OnTouchedMax());
        Pause(0.2f);
    }
}
