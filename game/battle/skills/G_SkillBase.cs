namespace Lanternfall;

/// <summary>One use of a skill, from its effect to its last hit.</summary>
public class G_SkillBase : G_Object
{
    protected G_CharacterUnit? m_vCharacter;
    protected G_SkillData? m_vSkillData;
    protected G_SkillShapeData? m_vSkillShapeData;
    protected G_SkillLevelData? m_vLevelData;

    public G_SkillData? a_vSkillData => m_vSkillData;
    public G_SkillShapeData? a_vSkillShapeData => m_vSkillShapeData;
    public G_SkillLevelData? a_vLevelData => m_vLevelData;
    public G_CharacterUnit? a_vCharacter => m_vCharacter;

    public void ClearSkill() { }
    public virtual void ResetSkill(G_CharacterUnit vCharacter, G_SkillData vSkill, G_SkillShapeData vShape, G_SkillLevelData vLevel, Action? vNotifyEnd) { }
    public void CreateRangeDetector(Vector3 vPosition, Action? vNotifyEnd) { }
    public void OnNotifyDetectedUnit(List<G_UnitBase>? vDetected) { }
    public void OnNotifyDetectorEnd() { }
    public void OnNotifySummonEnd(G_SummonUnit vUnit) { }
    public void OnSkillEnd() { }
    public static void ClearSkillFXPool() { }
}
