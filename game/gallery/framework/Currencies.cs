/*
 * Gives the player four known balances, then stacks the currency bars of four screens that display
 * them. Afterwards it shows a tooltip, spends the rubies and swaps the tooltip for the popup that
 * lists what the player owns. The balance and the bars are updated separately: the steps change
 * the first and then tell the second.
 */
namespace Lanternfall.Gallery;

/// <summary>The bars of several screens, the tooltip of a currency, and all the player owns.</summary>
sealed class Currencies : PlayerScene
{
    protected override void Fill()
    {
        var vBalance = Player.a_vUserCurrencyData;
        (GT_CurrencyType, long)[] arrayAmount =
            [(GT_CurrencyType.Gold, 12_340_000_000), (GT_CurrencyType.Ruby, 1250), (GT_CurrencyType.Aether, 86), (GT_CurrencyType.Circuit_Equipment, 0)];
        // Set before any bar exists, so that the bars' first ResetCtrl already finds these
        // amounts.
        foreach (var (eType, iAmount) in arrayAmount)
            vBalance.SetCurrency(eType, iAmount);

        var vBars = new List<G_UICurrencyGroupCtrl>();
        GT_UIContentsType[] arrayScreen = [GT_UIContentsType.Main, GT_UIContentsType.Growth_Status, GT_UIContentsType.Equipment, GT_UIContentsType.Summons];
        foreach (var eScreen in arrayScreen)
        {
            // The count is read before the new bar is added, so the tops are 30, 86, 142 and 198;
            // with a height of 42 that leaves 14 between bars.
            var vBar = Show($"""
                <Group size="166 42" right="40" top="{30 + 56 * vBars.Count}"><Use template="Prefebs/UI/Common/currency_bar" m_eUIMenuType="{eScreen}"/></Group>
                """).GetComponentBelow<G_UICurrencyGroupCtrl>()!;
            vBar.ResetCtrl();
            vBars.Add(vBar);
        }
        Show("""<Sprite component="G_UICurrencyIconCtrl" m_vSprite_icon="#" m_eType="Feather" size="64 64" left="60" top="60"/>""").GetComponent<G_UICurrencyIconCtrl>()!.ResetCtrl();
        var vTooltip = Open<G_UICurrencyTooltipCtrl>("currency_tooltip");
        Step("hold the picture of aether", () =>
        {
            vTooltip.ResetCtrl(GT_CurrencyType.Aether, -0.5f, 0.6f, 0);
            vTooltip.EnableObject();
        });
        Step("spend the rubies", () =>
        {
            vBalance.SetCurrency(GT_CurrencyType.Ruby, 0);
            // Each bar is told, whichever currencies its screen shows.
            vBars.ForEach(b => b.UpdateCurrency(GT_CurrencyType.Ruby));
        });
        Step("open the pouch", () =>
        {
            vTooltip.DisableObject();
            var vPopup = Open<G_Mirt_UIPopupCurrencyInfo>("ui_popup_currency_info");
            // The popup is handed its own removal as the callback, which is why it needs a
            // variable before ResetPopup is called.
            vPopup.ResetPopup(() => vPopup.DestroySelf());
        });
        // Counts reward items on the whole screen, not only in the popup, and accepts 21 to 39.
        // Another control with such items in this scene would change the count.
        Check("it lists what players hold for itself", () => Screen.GetComponentsBelow<G_UIRewardItemCtrl>().Count is > 20 and < 40);
    }
}
