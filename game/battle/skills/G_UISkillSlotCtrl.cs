/*
 * Answers for a skill slot with fixed values, and keeps just the G_SkillUseCtrl assigned to it.
 */
namespace Lanternfall;

public class G_UISkillSlotCtrl : G_UIBase
{
    public enum GT_UISkillSlotApplyType { MainSkillSystem, UISkillSetting, UISkillSetting_TargetSkill }

    public G_SkillUseCtrl? a_vSkillUseCtrl { get; set; }
    public bool a_bCoolTime => false;
    public G_SkillData? a_vSkillData => null;
    public int GetSlotNumber() => 0;
}
