/*
 * Rolls a costume's potential and the enchantments of wings in their own popups. Both scenes take
 * their player from GrowthScene but replace its Play without calling it, so the growth popup stays
 * closed. Each rolls through the hold button of its popup and checks the stored data.
 */
namespace Lanternfall.Gallery;

/// <summary>A costume's sleeping power, rolled once.</summary>
sealed class Potential : GrowthScene
{
    static int First => Rows<G_CostumeData>().First().a_iID;

    protected override void Play()
    {
        Step("open it", () => Hud.ShowSettingPotenitalPopup(GT_EquipmentType.Costume, First, null));
        Pause(0.3f);
        Step("roll", () => Hud.a_vUIPopupSettingPotential!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!.OnBtnInvoke(false));
        Check("it is awake", () => Player.a_vUserEquipmentData.m_dicCostumes[First].m_fPotentialValue > 0);
        Pause(0.4f);
    }
}

/// <summary>The enchantments of a pair of wings, one of them locked.</summary>
sealed class Enchantments : GrowthScene
{
    static int Wings => Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing);
    /// <summary>
    /// Looked up by the worn wings, so it throws if none are worn or they have no enchantments
    /// stored.
    /// </summary>
    static List<G_ConfirmedEnchantData> Lines => Player.a_vUserEquipmentData.m_dicWingEnchantDatas[Wings];
    int m_iKept;

    /// <summary>Nobody has wings from the start.</summary>
    protected override float Way => Math.Max(base.Way, 0.1f);

    protected override void Play()
    {
        Step("open it", () => Hud.ShowSettingEnchantPopup(GT_EquipmentType.Wing, Wings, null));
        Pause(0.3f);
        Step("roll", Roll);
        Step("lock the first", () =>
        {
            Hud.a_vUIPopupSettingEnchant!.Object.GetComponentBelow<G_UIEnchantItemCtrl>()!.OnTochedLock();
            // Read after the first roll and before the second; the last check compares against it.
            m_iKept = Lines[0].m_iBaseID;
        });
        Step("roll again", Roll);
        Check("it is kept", () => Lines[0].m_iBaseID == m_iKept && Lines[0].m_bIsLocked);
    }

    static void Roll() => Hud.a_vUIPopupSettingEnchant!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!.OnBtnInvoke(false);
}
