/*
 * Draws one piece of equipment as a cell. ResetCtrl finds the row by id and sets what is fixed,
 * such as picture, grade and rarity; UpdateUserData adds what depends on the player, such as lock,
 * levels and marks. The row is kept, so later changes need only UpdateUserData or
 * UpdateEquippedState.
 */
namespace Lanternfall;

/// <summary>A piece of equipment, as a cell of the list or on the anvil.</summary>
public class G_UIMountListItemCtrl : G_UICollectionCellCtrl
{
    /// <summary>
    /// Null until a ResetCtrl has found its row; a_iID is 0 and UpdateUserData does nothing until
    /// then.
    /// </summary>
    G_EquipmentData? m_vBaseData;

    protected Label? m_vLabel_rarity;
    protected SceneObject? m_vObject_rarity;
    protected Sprite? m_vSprite_GradeBack;

    /// <summary>The hero shows this weapon, whichever he fights with.</summary>
    protected SceneObject? m_vIcon_apply_skin;

    protected override int a_iID => m_vBaseData?.a_iID ?? 0;

    public override void Initialize()
    {
        base.Initialize();
        Write(m_vLabel_rarity, G_Constant.DEFAULT_UI_LABEL_TEXT);
    }

    public override void ResetCtrl(int iID, GT_UIListItemType eType, Action<int>? vOnTouched)
    {
        m_eItemType = eType;
        // Passing null keeps the callback given earlier.
        m_vOnTouched = vOnTouched ?? m_vOnTouched;
        // With an unknown id the cell goes on showing its previous piece, though type and callback
        // are already replaced.
        if (Row<G_EquipmentData>(iID) is not { } vRow)
        {
            EditorLog($"G_UIMountItemCtrl :: ResetCtrl :: No EquipmentBaseData By ID : {iID}");
            return;
        }
        m_vBaseData = vRow;
        m_vSprite_Icon.Picture = vRow.a_strSpriteKey;
        if (m_vSprite_GradeBack != null && Row<G_GradeData>((int)vRow.a_eGrade) is { } vGrade)
            m_vSprite_GradeBack.Picture = vGrade.a_strSpriteFrameName;
        ShowGrade(vRow.a_eGrade, m_vLabel_grade, m_vSprite_GradeBack);
        ShowRarity(vRow.a_eRarity, m_vLabel_rarity, m_vObject_rarity);
        UpdateUserData();
    }

    public override void UpdateUserData()
    {
        if (m_vBaseData is null)
            return;
        var vOwned = Player.a_vUserEquipmentData.m_dicMounts.GetValueOrDefault(a_iID);
        // Cells of other types keep their lock state, even for a piece the player doesn't own.
        if (m_eItemType == GT_UIListItemType.ListItem)
            SetLockState(vOwned is not { m_iCount: > 0 });
        ShowLevels(vOwned?.m_iLevel ?? 1, vOwned?.m_iOverLevel ?? 0, vOwned?.GetMaterialCount() ?? 0, m_vBaseData.a_iOverlevelGroupID);
        UpdateEquippedState();
        Show(m_vIcon_apply_skin, Player.a_vUserOptionData.m_iWeaponSkinID == a_iID);
    }

    /// <summary>What nobody owns has no level to show.</summary>
    public override void SetLockState(bool bLocked)
    {
        base.SetLockState(bLocked);
        foreach (var vWidget in (Widget?[])[m_vLabel_level, m_vLabel_overlevel_material_state, m_vOverlevel_material_gauge])
            Show(vWidget, !bLocked);
    }

    /// <summary>
    /// A cell without a row is never marked as worn.
    /// </summary>
    public override void UpdateEquippedState() => SetEquippedState(m_vBaseData is not null && Player.a_vUserGrowthData.GetSEID(m_vBaseData.a_eType) == a_iID);
}
