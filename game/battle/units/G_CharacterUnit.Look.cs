namespace Lanternfall;

// What the player has put on, at once and on every field.
public partial class G_CharacterUnit
{
    public void UpdateCostume()
    {
        if (m_vUserGrowthData is null || Row<G_CostumeData>(m_vUserGrowthData.GetSEID(GT_EquipmentType.Costume)) is not { } vCostume)
            return;
        InitShape(vCostume.a_strAttachmentName);
        ForcedUpdateState();
        SetAttackEvent();
    }

    /// <summary>A chosen look wins over the weapon itself.</summary>
    public void UpdateWeaponShape()
    {
        if (m_vUserGrowthData is null)
            return;
        var vWeapon = Row<G_EquipmentData>(Player.a_vUserOptionData.m_iWeaponSkinID)
            ?? Row<G_EquipmentData>(m_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon));
        if (vWeapon is not null)
            m_vWeaponSkeleton.SetLook("weapon1", vWeapon.a_strAttachmentName);
    }

    /// <summary>A look whose wings the player doesn't own changes nothing.</summary>
    public void UpdateWingShape()
    {
        if (m_vUserGrowthData is null)
            return;
        var vWing = Row<G_WingData>(Player.a_vUserOptionData.m_iWingSkinID)
            ?? Row<G_WingData>(m_vUserGrowthData.GetSEID(GT_EquipmentType.Wing));
        if (vWing is null)
        {
            m_vWingSkeletonAnchor.SetActive(false);
            m_vWingFairyAnchor.Object.SetActive(false);
            return;
        }
        if (!Player.a_vUserEquipmentData.m_dicWings.TryGetValue(vWing.a_iID, out var vOwned))
            return;
        InitWingShape(vWing.a_strAttachmentName, vOwned.m_bIsWakeup);
        m_vWingSkeletonAnchor.SetActive(!IsRiding);
        ShowFairy(IsRiding);
    }

    /// <summary>The pet that is ridden.</summary>
    public void UpdateTransformShape()
    {
        if (m_vUserGrowthData is null || Row<G_SupportUnitData>(m_vUserGrowthData.GetCurrentPresetLeaderPet()) is not { } vPet)
            return;
        InitPetShape(vPet.a_strAttachmentName);
        ForcedUpdateState();
        SetAttackEvent();
    }

    public void InitPetShape(string strShape) => ChangeFigure(m_vPetSkeleton, "Skeleton/SupportUnit/", strShape, bFlipped: true);

    public void InitWingShape(string strShape, bool bIsWakeup)
    {
        string strPath = $"Skeleton/Character/Wing/{(bIsWakeup ? "Wakeup" : "Normal")}/";
        string strName = bIsWakeup ? $"WAKEUP_{strShape}" : strShape;
        ChangeFigure(m_vWingSkeleton, strPath, strName, bFlipped: true);
        ChangeFigure(m_vWingFairySkeleton, strPath, strName, bFlipped: false);
    }
}
