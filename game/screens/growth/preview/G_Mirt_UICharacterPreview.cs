namespace Lanternfall;

/// <summary>
/// The hero as the player has dressed him, or anybody out of the rankings. A part that the template leaves out isn't
/// shown; one that a call doesn't speak of stays as it was.
/// </summary>
public class G_Mirt_UICharacterPreview : G_UISkeletonViewCtrl
{
    const string m_strPetPath = "Skeleton/SupportUnit/", m_strWeaponSlot = "weapon1";

    /// <summary>Wings reach far: whoever wears some steps back.</summary>
    protected float m_fWingedScale = 0.78f;
    Vector3 m_vScale;

    /// <summary>Where no screen asks for more than the hero as he is, he dresses by himself whenever he is shown.</summary>
    protected bool m_bDressesHimself;

    protected Figure? m_vWingSkeleton;
    protected Figure? m_vWeaponSkeleton;

    /// <summary>The leader pet beside the hero, and the one that he rides.</summary>
    protected Figure? m_vPetSkeleton;
    protected Figure? m_vRidepetSkeleton;

    static int Worn(GT_EquipmentType eType) => Player.a_vUserGrowthData.GetSEID(eType);

    static G_SupportUnitData? LeaderPet =>
        Row<G_SupportUnitData>(Player.a_vUserGrowthData.GetCurrentPresetLeaderPet());

    protected override void OnCreated()
    {
        base.OnCreated();
        m_vScale = m_vSkeletonObj == null ? Vector3.One : m_vSkeletonObj.Object.LocalScale;
    }

    protected override void OnEnabled()
    {
        if (!m_bDressesHimself)
            return;
        ResetCtrl(true);
        // Who has none yet is met by the template's.
        if (LeaderPet is not null)
            UpdatePetSkeleton();
    }

    /// <summary>A chosen look wins over what is worn.</summary>
    public void ResetCtrl(bool bShowWeapon)
    {
        DressBody(Worn(GT_EquipmentType.Costume), bShowWeapon ? "idle" : "idle_ui");

        var vOption = Player.a_vUserOptionData;
        var vWeapon = Row<G_EquipmentData>(vOption.m_iWeaponSkinID)
            ?? Row<G_EquipmentData>(Worn(GT_EquipmentType.Weapon));
        ShowWeapon(bShowWeapon ? vWeapon : null);

        var vWing = Row<G_WingData>(vOption.m_iWingSkinID) ?? Row<G_WingData>(Worn(GT_EquipmentType.Wing));
        var vOwned = vWing is null ? null : Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(vWing.a_iID);
        ShowWing(vOwned is null ? null : vWing, vOwned?.m_bIsWakeup == true);
    }

    /// <summary>The hero tries a pair of wings on, his or not.</summary>
    public void UpdateWingPreview(int iWingID, bool bWakeup)
    {
        DressBody(Worn(GT_EquipmentType.Costume), "idle_ui");
        ShowWeapon(null);
        if (Row<G_WingData>(iWingID) is { } vWing)
            ShowWing(vWing, bWakeup);
        else
            Show(m_vWingSkeleton, true);
    }

    public void UpdatePetSkeleton()
    {
        if (LeaderPet is not { } vPet)
        {
            Show(m_vPetSkeleton, false);
            Show(m_vRidepetSkeleton, false);
            return;
        }
        if (!Player.a_vUserEquipmentData.m_dicSupportUnits.ContainsKey(vPet.a_iID))
            return;
        ShowFigure(m_vPetSkeleton, m_strPetPath, vPet.a_strAttachmentName, "idle_2");
        ShowFigure(m_vRidepetSkeleton, m_strPetPath, vPet.a_strAttachmentName, "idle");
    }

    /// <summary>Beside the hero, or under him.</summary>
    public void UpdateViewPetSkeleton()
    {
        int iType = LeaderPet is null ? 0 : Player.a_vUserLocalData.m_iPetPreviewType;
        Show(m_vSkeletonObj, iType == 0);
        Show(m_vRidepetSkeleton, iType == 1);
        // The one that is ridden doesn't walk beside itself.
        Show(m_vPetSkeleton, iType == 0 && LeaderPet is not null);
    }

    /// <summary>Another player, as the rankings tell.</summary>
    public void UpdateRankingSkeleton(int iCostumeID, int iWeaponID, int iWingID, bool bWakeup, int iPetID)
    {
        DressBody(iCostumeID, "idle");
        ShowWeapon(Row<G_EquipmentData>(iWeaponID));
        ShowWing(Row<G_WingData>(iWingID), bWakeup);
        if (Row<G_SupportUnitData>(iPetID) is { } vPet)
            ShowFigure(m_vPetSkeleton, m_strPetPath, vPet.a_strAttachmentName, "idle_2");
        else
            Show(m_vPetSkeleton, false);
    }

    void DressBody(int iCostumeID, string strMotion)
    {
        if (Row<G_CostumeData>(iCostumeID) is { } vCostume)
            SetFigure(m_vSkeletonObj, "Skeleton/Character/MainCharacter/", vCostume.a_strAttachmentName, strMotion);
    }

    void ShowWeapon(G_EquipmentData? vWeapon)
    {
        Show(m_vWeaponSkeleton, vWeapon is not null);
        if (m_vWeaponSkeleton != null && vWeapon is not null)
            m_vWeaponSkeleton.SetLook(m_strWeaponSlot, vWeapon.a_strAttachmentName);
    }

    void ShowWing(G_WingData? vWing, bool bWakeup)
    {
        if (m_vSkeletonObj != null && m_vWingSkeleton != null)
            m_vSkeletonObj.Object.LocalScale = vWing is null ? m_vScale : m_vScale * m_fWingedScale;
        if (vWing is null)
            Show(m_vWingSkeleton, false);
        else if (bWakeup)
            ShowFigure(m_vWingSkeleton, "Skeleton/Character/Wing/Wakeup/", $"WAKEUP_{vWing.a_strAttachmentName}", null);
        else
            ShowFigure(m_vWingSkeleton, "Skeleton/Character/Wing/Normal/", vWing.a_strAttachmentName, null);
    }

    static void ShowFigure(Figure? vFigure, string strPath, string strShape, string? strMotion)
    {
        Show(vFigure, true);
        SetFigure(vFigure, strPath, strShape, strMotion);
    }
}
