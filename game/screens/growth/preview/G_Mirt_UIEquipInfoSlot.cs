/*
 * Ties one slot type to the item worn there. Place translates m_eSlotType into the equipment type,
 * icon sign and name that the other methods use. ResetCtrl sets the icon of the kind and goes on
 * to UpdateSlot, which looks up the worn ID, has the inner item slot draw it and then sets the
 * tooltip. OpenIn later uses the ID that UpdateSlot stored.
 */
namespace Lanternfall;

/// <summary>One place on the hero's body, and what he wears there.</summary>
public class G_Mirt_UIEquipInfoSlot : G_Mirt_UIEquipSlot
{
    protected GT_EquipSlotType m_eSlotType;

    /// <summary>Shows what belongs here as long as nothing is worn.</summary>
    protected Sprite m_vSprite_icon_equip_kind;
    protected G_Mirt_UIEquipItemSlot? m_vEquipItemSlot;

    (GT_EquipmentType Type, string Sign, string NameKey) Place => m_eSlotType switch
    {
        GT_EquipSlotType.Helmet => (GT_EquipmentType.Helmet, "helmet", "text_key_equipment_mount_menu_helmet"),
        GT_EquipSlotType.Armor => (GT_EquipmentType.Armor, "armor", "text_key_equipment_mount_menu_armor"),
        GT_EquipSlotType.Neckless => (GT_EquipmentType.Neckless, "neckless", "text_key_equipment_mount_menu_neckless"),
        GT_EquipSlotType.Ring => (GT_EquipmentType.Ring, "ring", "text_key_equipment_mount_menu_ring"),
        GT_EquipSlotType.Weapon => (GT_EquipmentType.Weapon, "", "text_key_equipment_mount_menu_weapon"), // the template has its sign
        GT_EquipSlotType.Wing => (GT_EquipmentType.Wing, "wing", "text_key_main_menu_title_wing"),
        GT_EquipSlotType.Costume => (GT_EquipmentType.Costume, "costume", "text_key_growth_costume"),
        GT_EquipSlotType.Pet => (GT_EquipmentType.SupportUnit, "pet", "text_key_pet"),
        _ => (GT_EquipmentType.None, "", ""),
    };

    public void ResetCtrl()
    {
        // A place without a sign keeps the picture it already has.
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
        // The pet comes from the leader of the current preset, everything else from the worn IDs.
        m_iUsedID = eType == GT_EquipmentType.SupportUnit ? vWorn.GetCurrentPresetLeaderPet() : vWorn.GetSEID(eType);
        // ResetCtrl returns false when there is no table row for the ID, and the item's object is
        // then hidden.
        m_vEquipItemSlot.Object.SetActive(m_vEquipItemSlot.ResetCtrl(eType, m_iUsedID));
        Explain(eType, m_iUsedID);
    }

    protected override bool OpenIn(G_UICollectionPopup vList) => vList.OpenPlace(Place.Type, m_iUsedID);

    void Explain(GT_EquipmentType eType, int iID)
    {
        // Tried in order: the general item look, then the wings table if that gave no title, and
        // last the text for an empty slot with the icon and name of the place.
        SetTooltip(G_ItemLook.OfItem(eType, iID));
        if (m_vTooltipInfo.a_strTitleKey.Length > 0)
            return;
        // Rewards don't explain wings.
        if (Row<G_WingData>(iID) is { } vWings)
            SetTooltip(vWings.a_strSpriteKey, vWings.a_strNameTextKey, "text_key_desc_tooltip_wings");
        else
            SetTooltip(m_vSprite_icon_equip_kind.Picture, Place.NameKey, "text_key_slot_still_empty");
    }
}
