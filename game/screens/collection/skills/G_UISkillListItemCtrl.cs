/*
 * Draws one skill as a cell with icon, grade, levels, lock and equipped mark. ResetCtrl binds the
 * cell to a skill row, draws what depends on that row and ends in UpdateUserData. That method
 * reads the player's data for the row kept in m_vBaseData, so it can be called alone when only
 * that data has changed.
 */
namespace Lanternfall;

public class G_UISkillListItemCtrl : G_UICollectionCellCtrl
{
    G_SkillData? m_vBaseData;

    protected Sprite? m_vSprite_GradeBack;

    protected override int a_iID => m_vBaseData?.a_iID ?? 0;

    public override void ResetCtrl(int iID, GT_UIListItemType eType, Action<int>? vOnTouched)
    {
        m_eItemType = eType;
        // A null callback keeps the earlier one, so a reset doesn't cost the cell its touch
        // action.
        m_vOnTouched = vOnTouched ?? m_vOnTouched;
        if (Row<G_SkillData>(iID) is not { } vRow)
        {
            EditorLog($"G_UISkillListItemCtrl :: ResetCtrl :: No SkillBaseData By ID : {iID}");
            return;
        }
        m_vBaseData = vRow;
        m_vSprite_Icon.Picture = vRow.a_strIconSpriteKey;
        if (m_vSprite_GradeBack != null && G_Calculator.GetGradeFrameSpriteName(vRow.a_eGrade) is { Length: > 0 } strFrame)
            m_vSprite_GradeBack.Picture = strFrame;
        ShowGrade(vRow.a_eGrade, m_vLabel_grade, m_vSprite_GradeBack);
        UpdateUserData();
    }

    public override void UpdateUserData()
    {
        if (m_vBaseData is null)
            return;
        var vOwned = Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(a_iID);
        // Other types, such as the Representative cell of the skill popup, don't have their lock
        // state set here. A record with a count of 0 locks like a missing one.
        if (m_eItemType == GT_UIListItemType.ListItem)
            SetLockState(vOwned is not { m_iCount: > 0 });
        ShowLevels(vOwned?.m_iLevel ?? 1, vOwned?.m_iOverLevel ?? 0, vOwned?.GetMaterialCount() ?? 0, m_vBaseData.a_iOverlevelGroupID);
        if (m_vOverlevelData is null)
            EditorLog($"G_UISkillListItemCtrl :: UpdateUserData :: overleveldata is null .. skillid : {a_iID}");
        UpdateEquippedState();
    }

    /// <summary>What nobody has learnt has no level to show.</summary>
    public override void SetLockState(bool bLocked)
    {
        base.SetLockState(bLocked);
        foreach (var vWidget in (Widget?[])[m_vLabel_level, m_vLabel_overlevel, m_vLabel_overlevel_material_state, m_vOverlevel_material_gauge])
            Show(vWidget, !bLocked);
    }

    public override void UpdateEquippedState() => SetEquippedState(Player.a_vUserSkillEquippedData.IsDuplicateSkillInCurrentPreset(a_iID));
}
