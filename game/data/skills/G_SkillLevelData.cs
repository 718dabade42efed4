namespace Lanternfall;

/// <summary>The numbers of a skill in battle, under the id of the skill.</summary>
public sealed class G_SkillLevelData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_SkillType a_eSkillType { get; } = (GT_SkillType)vRow.GetINT("SKILL_TYPE");
    public GT_SkillPossesionType a_ePossesionType { get; } = (GT_SkillPossesionType)vRow.GetINT("POSSESION_TYPE");
    public GT_BaseStatType a_eEquipEffectType { get; } = (GT_BaseStatType)vRow.GetINT("EQUIP_EFFECT_TYPE");
    public float a_fDamage { get; } = vRow.GetFLOAT("DAMAGE"); // factor on the attack at level 1
    public float a_fDamageGrowValue { get; } = vRow.GetFLOAT("DAMAGE_GROW_VALUE");
    public int a_iMaxTargetCount { get; } = vRow.GetINT("MAX_TARGET_COUNT"); // 0 for no limit
    public int a_iHitCount { get; } = vRow.GetINT("HIT_COUNT");
    public int a_iDetectCount { get; } = vRow.GetINT("DETECT_COUNT"); // damage on monsters is divided by it
    public float a_fCoolTime { get; } = vRow.GetFLOAT("COOL_TIME"); // seconds
    public float a_fSpeed { get; } = vRow.GetFLOAT("SPEED");
    public float a_fLifeTime { get; } = vRow.GetFLOAT("LIFE_TIME"); // seconds
    public int a_iSummonCount { get; } = vRow.GetINT("SUMMON_COUNT");
    public int a_iSummonType { get; } = vRow.GetINT("SUMMON_TYPE"); // 1 a template of its own, 2 a unit from the pool
    public int a_iSummonAIType { get; } = vRow.GetINT("SUMMON_AI_TYPE");
    public int a_iSummonDestroyType { get; } = vRow.GetINT("SUMMON_DES_TYPE"); // 1 ends with the first attack
    public int a_iUnitStatusID { get; } = vRow.GetINT("UNIT_STATUS_ID");
    public int a_iBuffID { get; } = vRow.GetINT("BUFF_ID");
    public int a_iDebuffID { get; } = vRow.GetINT("DEBUFF_ID");
}
