namespace Lanternfall;

/// <summary>The bar of six skills, their presets and the switch that uses them by itself.</summary>
public partial class G_UISkillSystemCtrl : G_UIBase
{
    public bool m_bAutoSkill;
    protected DateTime m_vPresetCoolEndTime;

    public bool a_bAutoSkill { get => m_bAutoSkill; set => m_bAutoSkill = value; }
    public DateTime a_vPresetCoolEndTime => m_vPresetCoolEndTime;

    public void InitCtrl() { }
    public void ResetSlotState() { }
    public void ResetCtrl() { }
    public void UpdateUserSkills(bool bGlobalCoolTime) { }
    public void UpdateUserSkillPreset(int iIndex) { }
    public void UpdateSkillPresetByChange() { }
    public void ProcessLevelup() { }
    public void OnTouchedAutoSkill() { }
    public void AlwaysUpdate() { }
    public void SetTransformState(bool bState) { }
}
