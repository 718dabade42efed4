/*
 * Fills the slot from a pet's record, or empties it on null, with the inherited m_iUsedID holding
 * the pet's id, or 0, for a later touch.
 */
namespace Lanternfall;

/// <summary>A pet that goes along, or room for one.</summary>
public class G_Mirt_UIEquipPetSlot : G_Mirt_UIEquipSlot
{
    protected Sprite m_vIconSprite;
    protected SceneObject m_vObject_empty;
    protected Sprite m_vSprite_border_grade;

    public override void Initialize() => ResetCtrl(null);

    public void ResetCtrl(G_SupportUnitData? vPet)
    {
        m_iUsedID = vPet?.a_iID ?? 0;
        if (vPet is null)
            SetTooltip("menu_pet", "text_key_pet", "text_key_pet_slot_empty");
        else
            SetTooltip(G_ItemLook.OfPet(vPet.a_iID));
        m_vObject_empty.SetActive(vPet is null);
        m_vIconSprite.Object.SetActive(vPet is not null);
        m_vIconSprite.Picture = vPet?.a_strSpriteKey ?? "";
        // White takes off the grade colour of a pet that was here before.
        m_vSprite_border_grade.Color = vPet is null ? Color.White : BBCodeToColor32(G_Calculator.GetGradeColorCode(vPet.a_eGrade));
    }
}
