namespace Lanternfall;

/// <summary>A slot of the presets, or the skill that is to be placed. Nothing cools down here.</summary>
public class G_Mirt_UISkillSlot : G_UISkillSlotCtrl
{
    /// <summary>Says that a touch places something here.</summary>
    protected SceneObject? m_vObject_empty;

    public bool a_bIsLocked => m_bIsLocked;

    /// <param name="vSkill">Null for an empty slot.</param>
    public void ResetCtrl(GT_UISkillSlotApplyType eType, Action<G_Mirt_UISkillSlot>? vOnSelect, G_SkillData? vSkill)
    {
        ResetCtrl(eType, vOnSelect is null ? null : v => vOnSelect((G_Mirt_UISkillSlot)v), vSkill, false);
        Show(m_vObject_empty, !m_bIsLocked && vSkill is null);
    }
}
