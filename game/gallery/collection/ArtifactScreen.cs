/*
 * Opens the artifact popup over the running game for a player who owns about four in five
 * artifacts, at mixed levels and with mixed stocks of what they cost.
 */
namespace Lanternfall.Gallery;

/// <summary>The attic with its trunks; <c>--with precious</c> opens the better one.</summary>
sealed class ArtifactScreen : RunningGame
{
    protected override void Prepare()
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 1250);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Talent, 912);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.ArtifactPiece, 260);
        var vRows = Rows<G_ArtifactData>().ToList();
        // Rows 3, 8, 13 and so on are left out, and rows 1, 6, 11 get their highest level; the
        // others vary, as row 7 with 3 + 49 % 40 = 12.
        for (int i = 0; i < vRows.Count; i++)
            if (i % 5 != 3)
            {
                Player.a_vUserStatData.SetArtifactStatValue(vRows[i].a_iID, i % 5 == 1 ? vRows[i].a_iMaxLevel : 3 + i * 7 % 40);
                Player.a_vUserCurrencyData.SetCurrency(vRows[i].a_eCostType, i * 11 % 20);
            }
    }

    protected override void Play()
    {
        Step("open the attic", () => Hud.ShowArtifactPopup(null, GT_UIShortcutType.None));
        Pause(0.5f);
        if (With == "precious")
            Step("the better trunk", () => Hud.a_vMirtPopupArtifact!.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(2));
        Pause(0.3f);
    }
}
