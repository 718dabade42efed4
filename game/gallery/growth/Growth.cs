/*
 * Opens the growth popup over the running game on the tab a scene asks for and tries out
 * levelling, rolling and dressing there. GrowthScene prepares the player by Way and opens the
 * popup on Tab; a derived scene overrides one or both, or adds steps after base.Play. Potential
 * and Enchantments reuse the preparation too, but open popups of their own. LatePlayer stands
 * apart: it only prepares a player and has no steps.
 */
namespace Lanternfall.Gallery;

/// <summary>The growth screen over the running game, opened on one of its tabs.</summary>
abstract class GrowthScene : RunningGame
{
    protected static G_Mirt_UIPopupGrowth Popup => Hud.a_vMirtPopupGrowth!;
    /// <summary>
    /// Searched anew at each call, so it finds the rows that are there at that moment. Before the
    /// popup is open there is nothing to search.
    /// </summary>
    protected static List<G_Mirt_UIGrowthItem> Items => Popup.Object.GetComponentsBelow<G_Mirt_UIGrowthItem>();

    /// <summary>0 for a new player, 1 for one who has everything.</summary>
    protected virtual float Way => GrownPlayer.Asked;
    protected virtual GT_UIShortcutType Tab => GT_UIShortcutType.Growth_Status;

    protected override void Prepare() => GrownPlayer.GrowOrBegin(Way);

    protected override void Play()
    {
        Step("open it", () => Hud.ShowGrowthPopup(null, Tab));
        Pause(0.5f);
    }
}

/// <summary>A new player buys his first level and hits harder.</summary>
sealed class GrowthFirstLevel : GrowthScene
{
    BigInteger m_iPower;
    double m_dAttack;

    protected override float Way => 0;

    protected override void Play()
    {
        base.Play();
        // Both values are noted just before the touch, so the check sees only what this one level
        // adds. It goes through the TouchArea, as a real touch would.
        Step("level attack", () =>
        {
            m_iPower = G_GameFieldMGR.a_vCharStatus!.a_iBattlePower;
            m_dAttack = G_GameFieldMGR.a_vCharStatus.m_dAttack;
            Items[0].Object.GetComponentBelow<G_UIHoldBtnCtrl>()!.GetComponent<TouchArea>()!.Touch();
        });
        Check("the hero is stronger", () => G_GameFieldMGR.a_vCharStatus!.m_dAttack > m_dAttack && G_GameFieldMGR.a_vCharStatus.a_iBattlePower > m_iPower);
        // The stat starts at level 1, so one touch must give exactly 2. The check needs attack to
        // be the first row of the tab, and it compares the stored level as well as the label.
        Check("and it is paid and kept", () => Player.a_vUserStatData.GetBaseStatValue(GT_BaseStatType.Base_Attack) == 2 && Text(Items[0], "m_vLabel_level") == "Lv.2");
    }
}

sealed class GrowthStats : GrowthScene
{
    protected override void Play()
    {
        base.Play();
        // The button is found by its label. The bracket after x10 keeps a label such as x100 from
        // matching; if none matches, First throws.
        Step("ten levels at once", () => Popup.Object.GetComponentsBelow<G_UITabButtonCtrl>().First(v => Text(v, "m_vLabel_title")!.Contains("x10[")).OnTouched());
    }
}

/// <summary>Where no monster hurts, HP says what it is still good for.</summary>
sealed class GrowthHint : GrowthScene
{
    /// <summary>
    /// Grow is what sets the server where this holds. A new player doesn't pass through it and
    /// keeps the server he had.
    /// </summary>
    protected override void Play()
    {
        base.Play();
        Step("touch the mark", () => Popup.Object.GetComponentBelow<G_UIStatHintCtrl>()!.KeepTooltip());
    }
}

/// <summary>
/// Only the tab differs; the base opens it and no step follows.
/// </summary>
sealed class GrowthProperties : GrowthScene
{
    protected override GT_UIShortcutType Tab => GT_UIShortcutType.Growth_Property;
}

/// <summary>
/// With a way of 1 each stat stands at the highest level of its table, so the rows show their
/// finished state.
/// </summary>
sealed class GrowthEverything : GrowthScene
{
    protected override float Way => 1;
}

sealed class GrowthTalents : GrowthScene
{
    protected override GT_UIShortcutType Tab => GT_UIShortcutType.Growth_Ability;

    protected override void Play()
    {
        base.Play();
        Step("roll", () => Popup.Object.GetComponentBelow<G_Mirt_UIGrowthAbilityView>()!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!.OnBtnInvoke(false));
        // Compares the talents stored in list 1 with the cells whose state is None, which are the
        // open ones here. A roll that leaves an open place empty makes the counts differ.
        Check("every open place has a talent", () => Player.a_vUserAbilityData.GetAbilityDataList(1)!.Count
            == Popup.Object.GetComponentsBelow<G_UIAbilityItemCtrl>().Count(v => v.GetState() == G_UIAbilityItemCtrl.GT_UIAbilityItemState.None));
    }
}

sealed class GrowthCostumes : GrowthScene
{
    protected override GT_UIShortcutType Tab => GT_UIShortcutType.Growth_Costume;

    protected override void Play()
    {
        base.Play();
        // Grow leaves the last owned costume on, so with more than one owned the first is a real
        // change. Of ten costumes at 0.4 of the way, four are owned and the fourth is worn.
        int iFirst = Rows<G_CostumeData>().First().a_iID;
        Step("touch the first one", () => Popup.OnTouchedCostumeItem(iFirst));
        Pause(0.3f);
        Step("put it on", () => Popup.Object.GetComponentBelow<G_Mirt_UICostumeDetail>()!.OnTouchedEquip());
        Check("he wears it", () => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume) == iFirst);
    }
}

/// <summary>The game of a player who owns nearly everything; <c>bench</c> levels on from here.</summary>
sealed class LatePlayer : RunningGame
{
    /// <summary>
    /// Since 0.9 isn't exactly 1, some equipment is still missing and overlevels stay at 2 or less,
    /// which leaves room to go on.
    /// </summary>
    protected override void Prepare() => GrownPlayer.Grow(0.9f);
    protected override void Play() { }
}

/// <summary>In the middle of a hold.</summary>
sealed class GrowthHeld : GrowthScene
{
    protected override void Play()
    {
        base.Play();
        var vButton = default(G_UIHoldBtnCtrl);
        // Pressed and never let go, so the pause that follows passes with the button still held.
        Step("hold the button", () => (vButton = Items[0].Object.GetComponentBelow<G_UIHoldBtnCtrl>()!).OnBtnPress());
        Pause(1.2f);
    }
}

/// <summary>With little money: what can be bought stands out.</summary>
sealed class GrowthPoor : GrowthScene
{
    /// <summary>
    /// Has to come after the base, because Grow sets gold to a huge power of ten and would
    /// overwrite this amount.
    /// </summary>
    protected override void Prepare()
    {
        base.Prepare();
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 1_000_000);
    }
}
