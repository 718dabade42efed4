namespace Lanternfall;

/// <summary>One place on the hero's body, and what he wears there.</summary>
public class G_Mirt_UIEquipInfoSlot : G_UIBase
{
    protected GT_EquipSlotType m_eSlotType;

    /// <summary>Shows what belongs here as long as nothing is worn.</summary>
    protected Sprite m_vSprite_icon_equip_kind;
    protected G_Mirt_UIEquipItemSlot? m_vEquipItemSlot;

    (GT_EquipmentType Type, string Sign) Place => m_eSlotType switch
    {
        GT_EquipSlotType.Helmet => (GT_EquipmentType.Helmet, "helmet"),
        GT_EquipSlotType.Armor => (GT_EquipmentType.Armor, "armor"),
        GT_EquipSlotType.Neckless => (GT_EquipmentType.Neckless, "neckless"),
        GT_EquipSlotType.Ring => (GT_EquipmentType.Ring, "ring"),
        GT_EquipSlotType.Weapon => (GT_EquipmentType.Weapon, ""), // the template has it
        GT_EquipSlotType.Wing => (GT_EquipmentType.Wing, "wing"),
        GT_EquipSlotType.Costume => (GT_EquipmentType.Costume, "costume"),
        GT_EquipSlotType.Pet => (GT_EquipmentType.SupportUnit, "pet"),
        _ => (GT_EquipmentType.None, ""),
    };

    public void ResetCtrl()
    {
        if (Place.Sign is { Length: > 0 } strSign)
            m_vSprite_icon_equip_kind.Picture = $"slot_frame_icon_{strSign}";
        UpdateSlot(false);
    }

    public void UpdateSlot(bool bInitialize)
    {
        if (m_vEquipItemSlot == null)
            return;
        var vWorn = Player.a_vUserGrowthData;
        var eType = Place.Type;
        m_vEquipItemSlot.Object.SetActive(m_vEquipItemSlot.ResetCtrl(eType, eType == GT_EquipmentType.SupportUnit ? vWorn.GetCurrentPresetLeaderPet() : vWorn.GetSEID(eType)));
    }
}
