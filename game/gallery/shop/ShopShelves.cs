/*
 * Opens the shop and visits tabs 2 to 5, or just the one that With names, and checks that each
 * lists more than five items.
 */
namespace Lanternfall.Gallery;

/// <summary>All shelves of the shop; <c>--with</c> 2 to 5 stays at one.</summary>
sealed class ShopShelves : ShopScene
{
    protected override void Play()
    {
        OpenShop();
        for (int i = 2; i <= 5; i++)
        {
            // A copy for each round, because lambdas that captured i would share one variable.
            int iTab = i;
            if (With.Length > 0 && With != iTab.ToString())
                continue;
            Step($"shelf {iTab}", () => Hud.a_vMirtPopupShop!.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(iTab));
            Pause(0.5f);
            Check("is full", () => Hud.a_vMirtPopupShop!.Object.GetComponentsBelow<G_Mirt_UIShopListItemCtrl>().Count > 5);
        }
    }
}
