/*
 * Draws one pet as a cell, both in lists and in the detail view. ResetCtrl binds the row and
 * UpdateUserData then fills in level, copies, lock and equipped mark; until a row is bound,
 * UpdateUserData does nothing.
 */
namespace Lanternfall;

/// <summary>A pet in the list.</summary>
public class G_Mirt_UIPetItem : G_UICollectionCellCtrl
{
    G_SupportUnitData? m_vBaseData;

    protected Sprite? m_vSprite_border_grade;

    protected override int a_iID => m_vBaseData?.a_iID ?? 0;

    public override void Initialize()
    {
        base.Initialize();
        // White is what remains for a grade without a colour code, since ResetCtrl then skips
        // ShowGrade.
        if (m_vSprite_border_grade != null)
            m_vSprite_border_grade.Color = Color.White;
    }

    /// <summary>The first action that the cell gets stays.</summary>
    public override void ResetCtrl(int iID, GT_UIListItemType eType, Action<int>? vOnTouched)
    {
        m_eItemType = eType;
        m_vOnTouched ??= vOnTouched;
        // An unknown ID keeps the row and picture from before, though the type is already set.
        if (Row<G_SupportUnitData>(iID) is not { } vRow)
            return;
        m_vBaseData = vRow;
        m_vSprite_Icon.Picture = $"BIG_{vRow.a_strSpriteKey}";
        if (G_Calculator.GetGradeColorCode(vRow.a_eGrade).Length > 0)
            ShowGrade(vRow.a_eGrade, m_vLabel_grade, m_vSprite_border_grade);
        UpdateUserData();
    }

    public override void UpdateUserData()
    {
        if (m_vBaseData is null)
            return;
        var vOwned = Player.a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(a_iID);
        // Only list cells are locked. An entry with a count of 0 locks as well as a missing one.
        if (m_eItemType == GT_UIListItemType.ListItem)
            SetLockState(vOwned is not { m_iCount: > 0 });
        // A pet without an entry is shown at level 1, with no overlevel and no material.
        ShowLevels(vOwned?.m_iLevel ?? 1, vOwned?.m_iOverLevel ?? 0, vOwned?.GetMaterialCount() ?? 0, m_vBaseData.a_iOverlevelGroupID);
        UpdateEquippedState();
    }

    public override void UpdateEquippedState() =>
        SetEquippedState(Player.a_vUserGrowthData.GetIsEquippedPNEItem(GT_EquipmentType.SupportUnit, a_iID));

    public void GetBaseData(out G_SupportUnitData? vRow) => vRow = m_vBaseData;
}
