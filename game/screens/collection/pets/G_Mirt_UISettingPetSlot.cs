namespace Lanternfall;

/// <summary>A slot of the preset, for a pet that goes along.</summary>
public class G_Mirt_UISettingPetSlot : G_UIBase
{
    /// <summary>0 is the leader's.</summary>
    protected int m_iSlotNumber;
    protected SceneObject m_vObject_empty_slot;
    protected G_Mirt_UIEquipItemSlot m_vPet_slot;

    /// <summary>Null while the slot is empty.</summary>
    public G_SupportUnitData? a_vBaseData => m_vPet_slot.a_vBaseData as G_SupportUnitData;

    public int GetSlotNumber() => m_iSlotNumber;

    public override void Initialize()
    {
        m_vPet_slot.SetIconSubState(true);
        m_vPet_slot.DisableObject();
        m_vPet_slot.Initialize();
        m_vObject_empty_slot.SetActive(true);
    }

    public void ResetCtrl(int iPetID)
    {
        if (!m_vPet_slot.ResetCtrl(GT_EquipmentType.SupportUnit, iPetID))
            return;
        m_vPet_slot.EnableObject();
        m_vObject_empty_slot.SetActive(false);
    }
}
