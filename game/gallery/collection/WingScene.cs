/*
 * Prepares a player who owns the first seven wings and wears the last of these, and fixes the way
 * through the popup: Play opens it with Shortcut, waits, calls Look and waits again. Subclasses
 * vary Shortcut and Look, and pick wings by their index in AllWings.
 */
namespace Lanternfall.Gallery;

/// <summary>The running game of a player with half of all wings, who wears the last of them.</summary>
abstract class WingScene : RunningGame
{
    protected static G_Mirt_UIPopupWing Wings => Hud.a_vMirtPopupWing!;
    protected static List<int> AllWings => [.. Rows<G_WingData>().Select(v => v.a_iID)];

    protected override void Prepare()
    {
        Player.a_vUserAccountData.m_iLevel = 128;
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Feather, 12_480);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Enchant, 86);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_OverLevel, 1250);
        (int Level, int Overlevel)[] arrayWings = [(100, 4), (100, 4), (62, 2), (50, 1), (33, 1), (12, 0), (34, 1)];
        // Only the first pair gets true as its fourth value; pairs from index 7 on are not granted
        // here.
        for (int i = 0; i < arrayWings.Length; i++)
            Player.a_vUserEquipmentData.UpdateWingData(AllWings[i], arrayWings[i].Level, arrayWings[i].Overlevel, i == 0, 1);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, AllWings[6]);
        foreach (var vStat in Rows<G_WingStatData>())
            Player.a_vUserStatData.SetWingStatValue(vStat.a_eType, 64 + vStat.a_iID % 5);
        // Grants each mount listed as needed to wake the pair at index 1, which is the one that
        // the scenes about waking touch.
        foreach (var vMaterial in Row<G_WingData>(AllWings[1])!.a_vWakeupResources)
            Player.a_vUserEquipmentData.UpdateMountData(vMaterial.a_iResourceID, 1, 0, vMaterial.a_eResourceType == GT_WingWakeupResourceType.Armor ? 4 : 8, 0);
    }

    protected sealed override void Play()
    {
        Step("open the wings", () => Hud.ShowWingPopup(null, Shortcut));
        Pause(0.5f);
        Look();
        Pause(0.5f);
    }

    protected virtual GT_UIShortcutType Shortcut => GT_UIShortcutType.Wing_Wing;

    protected virtual void Look() { }
}
