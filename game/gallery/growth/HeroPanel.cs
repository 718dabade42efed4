/*
 * Shows the hero panel twice, side by side: first for freshly created user data, then after the
 * same player has been given top equipment, wings, costume and pet. Fill opens and fills the
 * panels, and WearTheBest changes the data in between.
 */
namespace Lanternfall.Gallery;

/// <summary>The hero of a new player, and one who wears the best of all tables.</summary>
sealed class HeroPanel : PlayerScene
{
    protected override void Fill()
    {
        Player.CreateNewUserData("Mirabel", "Guest", "");
        var vScreen = Show("""<Group margin="40 60 40 60"/>""");
        Open<G_Mirt_UICharacterPreviewCtrl>("hero_panel", vScreen).ResetCtrl();

        // Both panels read the same player, so this must wait until the first has been filled.
        WearTheBest(Player);
        var vPanel = Open<G_Mirt_UICharacterPreviewCtrl>("hero_panel", Show("""<Group margin="420 60 40 60"/>"""));
        vPanel.ResetCtrl();
        vPanel.UpdateButtonHelp(GT_UIContentsType.Equipment);
    }

    static void WearTheBest(G_UserDataMGR vPlayer)
    {
        var vOwned = vPlayer.a_vUserEquipmentData;
        var vWorn = vPlayer.a_vUserGrowthData;
        vPlayer.a_vUserAccountData.m_iLevel = 1280;
        for (var eType = GT_EquipmentType.Weapon; eType <= GT_EquipmentType.Neckless; eType++)
        {
            List<G_EquipmentData>? vRows = null;
            G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
            // Among rows of the same highest grade, MaxBy keeps the first.
            int iBest = vRows!.MaxBy(v => v.a_eGrade)!.a_iID;
            vOwned.UpdateMountData(iBest, 40, 2, 7, 0);
            vWorn.SetSEID(eType, iBest);
        }
        int iWing = Rows<G_WingData>().Last().a_iID, iPet = Rows<G_SupportUnitData>().Last().a_iID;
        // Wings and pet are written straight into the dictionaries, under the same ID that they
        // carry themselves, and only then put on.
        vOwned.m_dicWings[iWing] = new G_EquipmentWing { m_iID = iWing, m_iLevel = 90, m_iCount = 1, m_bIsWakeup = true };
        vWorn.SetSEID(GT_EquipmentType.Wing, iWing);
        vWorn.SetSEID(GT_EquipmentType.Costume, Rows<G_CostumeData>().Last().a_iID);
        vOwned.m_dicSupportUnits[iPet] = new G_EquipmentSupportUnit { m_iID = iPet, m_iLevel = 12, m_iCount = 1 };
        vWorn.UpdateNEID(GT_EquipmentType.SupportUnit, vWorn.m_iSUPresetID, 0, iPet);
    }
}
