/*
 * Opens the equipment popup over the running game and plays out what a player does there: wear,
 * level and combine. EquipmentScene prepares a player according to Way and opens the popup; the
 * derived scenes call its Play first and then act through Popup. They check the outcome in the
 * player's data and the hero's attack rather than on the screen.
 */
namespace Lanternfall.Gallery;

/// <summary>The equipment screen over the running game.</summary>
abstract class EquipmentScene : RunningGame
{
    /// <summary>
    /// Read from the Hud at each use and declared as never null, so use it only inside steps and
    /// checks that come after "open it".
    /// </summary>
    protected static G_Mirt_UIPopupEquipment Popup => Hud.a_vMirtPopupEquipment!;
    protected static G_UIHoldBtnCtrl LevelButton => Popup.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!;

    /// <summary>0 for a new player, 1 for one who has everything.</summary>
    protected virtual float Way => GrownPlayer.Asked;

    protected override void Prepare() => GrownPlayer.GrowOrBegin(Way);

    protected override void Play()
    {
        Step("open it", () => Hud.ShowEquipmentPopup(null));
        Pause(0.5f);
    }
}

/// <summary>A new player has found a better sword, wears it and levels it.</summary>
sealed class EquipmentFirstSword : EquipmentScene
{
    protected override float Way => 0;
    double m_dAttack;

    /// <summary>
    /// The base comes first, then the gifts. For a new player GrowOrBegin sets only the currencies
    /// for talents and potentials, so the one for equipment is added here.
    /// </summary>
    protected override void Prepare()
    {
        base.Prepare();
        Player.a_vUserEquipmentData.UpdateMountData(Second, 1, 0, 1, 0);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Equipment, 1000);
    }

    /// <summary>
    /// The fourth row of the table in spite of the name; a table with fewer than four rows throws.
    /// The check expects it to be a weapon that is stronger than what is worn at the start.
    /// </summary>
    static int Second => Rows<G_EquipmentData>().Skip(3).First().a_iID;
    static double Attack => G_GameFieldMGR.a_vCharStatus!.m_dAttack;

    protected override void Play()
    {
        base.Play();
        Step("touch the new one", () => Popup.OnTouchedListItem(Second));
        Pause(0.3f);
        // The attack is noted right before the piece is put on, so the check compares only this
        // change.
        Step("wear it", () =>
        {
            m_dAttack = Attack;
            Popup.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!.OnTouchedEquip();
        });
        Check("the hero hits harder", () => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon) == Second && Attack > m_dAttack);
        // Noted again with the new sword already worn, otherwise the gain from wearing it would
        // let the next check pass without any level.
        Step("level it", () =>
        {
            m_dAttack = Attack;
            LevelButton.OnBtnInvoke(false);
        });
        Check("and harder still", () => Attack > m_dAttack);
    }
}

/// <summary>
/// Adds no steps, so it shows the popup as it opens, with the player that the command line asks
/// for, or one at 0.4 of the way.
/// </summary>
sealed class EquipmentList : EquipmentScene;

sealed class EquipmentEverything : EquipmentScene
{
    protected override float Way => 1;

    protected override void Play()
    {
        base.Play();
        Step("the last ring", () =>
        {
            Popup.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(4);
            // GrowEquipment has put on the best ring owned, so the worn ID leads to it.
            Popup.OnTouchedListItem(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Ring));
        });
    }
}

/// <summary>Everything that can be done with one piece on the way.</summary>
sealed class EquipmentPiece : EquipmentScene
{
    static int Worn => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon);

    protected override void Play()
    {
        base.Play();
        Step("combine all", () => Popup.OnTouchedBatchSynthesis());
        // Looks only at weapons that have a next piece to turn into. The last of the line has
        // none, so its spare copies may pile up without failing the check.
        Check("no spare copies are left to combine", () => Player.a_vUserEquipmentData.m_dicMounts.Values
            .Where(v => Row<G_EquipmentData>(v.m_iID) is { a_eType: GT_EquipmentType.Weapon, a_iSynthesisGetItemID: > 0 })
            .All(v => v.GetMaterialCount() < G_Mirt_UIPopupEquipment.SynthesisCost));
        Step("touch the worn weapon", () => Popup.OnTouchedListItem(Worn));
        Pause(0.5f);
    }
}
