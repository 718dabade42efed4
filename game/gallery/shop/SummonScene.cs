/*
 * Gives summon scenes a player with a million rubies and a weapon summon record, and the means to
 * open the summon popup and reach its result.
 */
namespace Lanternfall.Gallery;

/// <summary>The running game of a player who can afford many summons.</summary>
abstract class SummonScene : RunningGame
{
    /// <summary>
    /// To be used only after OpenSummon, which brings the popup up.
    /// </summary>
    protected static G_Mirt_UIPopupSummon Summon => Hud.a_vMirtPopupSummon!;

    protected override void Prepare()
    {
        GrownPlayer.Grow(0.1f);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 1_000_000);
        Player.a_vUserShopData.m_dicSpawnData[GT_SpawnTabType.Weapon] = new(GT_SpawnTabType.Weapon, 7, 212, 3);
    }

    protected void OpenSummon(GT_UIShortcutType eShortcut = GT_UIShortcutType.None)
    {
        Step("open the summons", () => Hud.ShowSummonPopup(eShortcut));
        Pause(0.5f);
    }

    /// <summary>
    /// Searched below the summon popup on each use, and null while no result is there.
    /// </summary>
    protected static G_UIPopupSpawnReward? Result => Summon.Object.GetComponentBelow<G_UIPopupSpawnReward>();
}
