/*
 * Puts one pet into the slots of a preset and watches the three places where that shows: the
 * growth data, the figure in the field and the hero's critical damage. The constructor leaves the
 * game with the pet chosen and the preset window waiting for a slot, so a test begins with Touch.
 * Slot 0 is the leader's.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class PetScreenTests : HudTest
{
    static G_Mirt_UIPopupPet Popup => Hud.a_vMirtPopupPet!;
    static G_Mirt_UIPopupPetSetting Presets => Hud.a_vMirtPopupPetSetting!;
    static G_Mirt_UIPetCharacterViewCtrl View => Popup.Object.GetComponentsBelow<G_Mirt_UIPetCharacterViewCtrl>(inactiveToo: true).Single();
    static bool PetSeen => Field.m_vPetUnit!.Object.GetComponentsBelow<Figure>().Count > 0;
    /// <summary>
    /// 0 when no pet leads.
    /// </summary>
    static int Leader => Player.a_vUserGrowthData.GetCurrentPresetLeaderPet();

    /// <summary>Gives critical damage to those whom it goes along with.</summary>
    readonly int m_iPet;

    /// <summary>
    /// The order matters: the pet must be owned before the popup lists it, and its detail view
    /// exists only after the touch on the list. Presets are emptied first so that no other pet
    /// leads or adds to the values.
    /// </summary>
    public PetScreenTests()
    {
        m_iPet = Rows<G_SupportUnitData>().First(v => v.a_vEquipEffects[0].a_eStatType == GT_BaseStatType.Base_CriticalDamage).a_iID;
        Player.a_vUserEquipmentData.UpdateSupportUnitData(m_iPet, 10, 0, 1);
        Player.a_vUserGrowthData.m_dicPNEIDs[GT_EquipmentType.SupportUnit].Clear();
        Host.Run(3);
        Hud.ShowSupportUnitPopup(null);
        Popup.OnTouchedListItem(m_iPet);
        Popup.Object.GetComponentBelow<G_Mirt_UIPetDetailView>()!.OnTouchedEquip();
    }

    static void Touch(int iSlot) => Presets.OnTouchedPetSlot(Presets.Object.GetComponentsBelow<G_Mirt_UISettingPetSlot>().Single(v => v.GetSlotNumber() == iSlot));

    [Fact]
    public void A_pet_that_takes_the_lead_walks_beside_the_hero_and_makes_him_stronger_at_once()
    {
        double dBefore = Hero.m_vStatus.m_dCriticalDamage;
        Touch(0);
        Assert.Equal((m_iPet, true), (Leader, PetSeen));
        Assert.True(Hero.m_vStatus.m_dCriticalDamage > dBefore);
        // The pet already has a place in this preset, so a touch on slot 1 must not give it a
        // second one.
        Touch(1);
        Assert.Single(Player.a_vUserGrowthData.m_dicPNEIDs[GT_EquipmentType.SupportUnit][0].m_vNEList);
        // Touching the slot that holds the pet takes it out again, and the critical damage falls
        // back to exactly what it was.
        Touch(0);
        Assert.Equal((0, false, dBefore), (Leader, PetSeen, Hero.m_vStatus.m_dCriticalDamage));
    }

    [Fact]
    public void Pets_that_an_update_took_away_give_their_places_free()
    {
        // All three slots are taken by ids meant to have no pet behind them; the touch must still
        // find slot 0 free.
        Player.a_vUserGrowthData.m_dicPNEIDs[GT_EquipmentType.SupportUnit].Add(new G_PNEData { m_vNEList = [new(0, -1), new(1, -2), new(2, -3)] });
        Touch(0);
        Assert.Equal(m_iPet, Leader);
    }

    [Fact]
    public void A_preset_without_pets_sends_them_home_and_the_first_calls_them_back()
    {
        double dBefore = Hero.m_vStatus.m_dCriticalDamage;
        Touch(0);
        Presets.OnBtnClose();
        double dWith = Hero.m_vStatus.m_dCriticalDamage;
        // Buttons count from 1 and presets from 0, so this is preset 1, which holds nothing.
        View.OnTouchedPresetButton(2);
        Assert.Equal((false, dBefore), (PetSeen, Hero.m_vStatus.m_dCriticalDamage));
        View.OnTouchedPresetButton(1);
        // Gives the field a moment to bring the figure back.
        Host.Run(0.1);
        Assert.Equal((true, dWith), (PetSeen, Hero.m_vStatus.m_dCriticalDamage));
    }

    [Fact]
    public void Who_rides_keeps_his_leader_and_preset()
    {
        Touch(0);
        Hero.m_eTransformType = GT_TransformType.Riding;
        // Without the ride this touch would take the leader out, and the button below would select
        // preset 1. Both must be refused.
        Touch(0);
        View.OnTouchedPresetButton(2);
        Assert.Equal((m_iPet, 0), (Leader, Player.a_vUserGrowthData.m_iSUPresetID));
    }
}
