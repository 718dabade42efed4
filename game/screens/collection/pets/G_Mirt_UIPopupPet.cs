/*
 * Fills the inherited collection list with the IDs of the whole pet table, without a check for
 * ownership, and leaves the picture to one preview control. Resets and account levels go straight
 * to that control. After a change of equipped pets, UpdateRepPetSlots has it renew its slots, then
 * its equip slot, then the preview.
 */
namespace Lanternfall;

/// <summary>All pets, the three that go along, and the chosen one.</summary>
public class G_Mirt_UIPopupPet : G_UICollectionPopup
{
    public enum GT_Mirt_UIPopupTab { None, Pet }

    protected G_Mirt_UIPetCharacterViewCtrl m_vCharacterPreview;

    protected override string a_strCellTemplate => G_Constant.m_strMirtUIPetListItemCtrl;
    protected override GT_UIShortcutType a_eShortcut => GT_UIShortcutType.Pet;
    protected override GT_UIOverlevelEffectType a_eOverlevelEffect => GT_UIOverlevelEffectType.Pet;

    protected override IReadOnlyList<int> GetIDs() => [.. Rows<G_SupportUnitData>().Select(v => v.a_iID)];

    protected override void ResetPreview() => m_vCharacterPreview.ResetCtrl();

    public void UpdateAccountLevel() => m_vCharacterPreview.UpdateAccountLevel();

    public void UpdateRepPetSlots()
    {
        m_vCharacterPreview.UpdatePetSlots();
        m_vCharacterPreview.UpdateEquipSlot(false);
        m_vCharacterPreview.UpdatePreview();
    }
}
