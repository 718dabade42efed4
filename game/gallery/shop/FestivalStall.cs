namespace Lanternfall.Gallery;

/// <summary>Presents for what monsters drop during the festival.</summary>
sealed class FestivalStall : ShopScene
{
    protected override void Play()
    {
        Step("open the stall", () =>
        {
            // What was left of an earlier festival is gone since the game began.
            Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.EventShopTicket1, 2340);
            Hud.ShowEventExchangePopup(Rows<G_BannerData>().First(v => v.a_eShortcutType == GT_UIShortcutType.Event_Exchange_Shop).a_iID);
        });
        Pause(0.5f);
    }
}
