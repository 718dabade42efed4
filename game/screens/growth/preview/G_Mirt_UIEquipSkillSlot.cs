/*
 * Shows a skill, an empty place or a lock, and keeps the skill's id in m_iUsedID for the touch.
 * ResetCtrl settles the lock first, because the empty sign and the tooltip both depend on it.
 */
namespace Lanternfall;

/// <summary>A skill that the hero carries, room for one, or a slot that a later level opens.</summary>
public class G_Mirt_UIEquipSkillSlot : G_Mirt_UIEquipSlot
{
    bool m_bIsLocked;

    /// <summary>From 0.</summary>
    protected int m_iSlotNumber;
    protected Sprite m_vIconSprite;
    protected Label m_vLabel_lock_condition;
    protected SceneObject[] m_arrayLockObjects = [];
    protected SceneObject m_vObject_empty;
    protected Sprite m_vSprite_border_grade;

    public void ResetCtrl(G_SkillData? vSkill)
    {
        m_iUsedID = vSkill?.a_iID ?? 0;
        // A filled slot counts as open whatever the level; an empty one asks the account level.
        if (vSkill is null)
            UpdateLockState();
        else
            SetLockState(false);
        m_vObject_empty.SetActive(vSkill is null && !m_bIsLocked);
        m_vIconSprite.Object.SetActive(vSkill is not null);
        m_vIconSprite.Picture = vSkill?.a_strIconSpriteKey ?? "";
        if (vSkill is not null)
            SetTooltip(G_ItemLook.OfSkillMaterial(vSkill.a_iID));
        else
            SetTooltip("menu_skill", "text_key_skill", m_bIsLocked ? G_Calculator.Fill("text_key_contentsopen_guide_type_account_level", a_iOpenLevel) : "text_key_skill_slot_empty");
        m_vSprite_border_grade.Color = vSkill is null ? Color.White : BBCodeToColor32(G_Calculator.GetGradeColorCode(vSkill.a_eGrade));
    }

    /// <summary>
    /// Counts on the levels standing one after another in the enum: slot 0 reads the named entry,
    /// slot 2 the second one after it.
    /// </summary>
    int a_iOpenLevel => (int)Variable(GT_GlobalVariable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + m_iSlotNumber);

    public void UpdateLockState()
    {
        m_vLabel_lock_condition.Text = $"Lv. {a_iOpenLevel}";
        // Reaching the level is enough: at level 10, a slot that opens at 10 is unlocked.
        SetLockState(Player.a_vUserAccountData.m_iLevel < a_iOpenLevel);
    }

    public void SetLockState(bool bLocked)
    {
        m_bIsLocked = bLocked;
        foreach (var vObject in m_arrayLockObjects)
            vObject.SetActive(bLocked);
    }
}
