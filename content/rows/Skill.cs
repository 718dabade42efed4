/*
 * Declares the rows for skills, buffs and debuffs, which carry data and defaults but no logic. One
 * skill is spread over SkillRow, SkillShapeRow and SkillLevelRow, which belong together by having
 * the same ID, so renumbering a skill means changing all three.
 */
namespace Lanternfall.Content;

[Sheet("Skill", "Skill")]
sealed class SkillRow : Row
{
    public Grade GRADE;
    public string? NAME_KEY;
    public GT_PossessionType POSSESION_TYPE = GT_PossessionType.Character;
    public string? ICON_SPRITE_KEY;
    public GT_SkillApplyType APPLY_TYPE = GT_SkillApplyType.Active;
    public GT_SkillType TYPE;
    public bool IS_SINGLE;
    public int SHAPE_ID;
    /// <summary>
    /// Each effect grows by level: with VALUE 0.1 and GROW_VALUE 0.02, level 5 gives 0.1 + 4 x 0.02
    /// = 0.18.
    /// </summary>
    [Lines(2)] public Effect[] HOLDING_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int OVERLEVEL_GROUP_ID;
    public Coin TEARDOWN_GET_CURRENCY_TYPE;
    public int TEARDOWN_GET_VALUE;
    public int POTENTIAL_ID;
    public string? DESC_KEY;
}

/// <summary>How a skill looks and sounds. Its id is the skill's.</summary>
[Sheet("Skill", "SkillShape")]
sealed class SkillShapeRow : Row
{
    public bool IS_WORLD;
    /// <summary>
    /// The word none stands in these text fields instead of null, so a row that sets nothing still
    /// has a string in each.
    /// </summary>
    public string USE_FX_ID = "none";
    public string HIT_FX_ID = "none";
    public string SHOOT_FX_ID = "none";
    public string SUMMON_FX_ID = "none";
    public string USE_SOUND_KEY = "none";
    public string RANGE_DETECTOR_ID = "none";
    public double CAM_SHAKE_POWER;
    public double CAM_SHAKE_TIME;
    public int MOTION_TYPE;
    public double MOTION_DELAY;
    public GT_SkillDarkEffectType DARK_EFFECT_TYPE;
}

/// <summary>What a skill does in battle. Its id is the skill's.</summary>
[Sheet("Skill", "SkillLevel")]
sealed class SkillLevelRow : Row
{
    public GT_SkillType SKILL_TYPE;
    /// <summary>
    /// Has another enum than the field of the same name in SkillRow, so the two can't be compared
    /// or assigned without a cast.
    /// </summary>
    public GT_SkillPossesionType POSSESION_TYPE = GT_SkillPossesionType.Character;
    public Stat EQUIP_EFFECT_TYPE;
    public double DAMAGE;
    public double DAMAGE_GROW_VALUE;
    public int MAX_TARGET_COUNT;
    /// <summary>
    /// Starts at 1, as does DETECT_COUNT, so a row that sets neither doesn't end up with 0.
    /// </summary>
    public int HIT_COUNT = 1;
    public int DETECT_COUNT = 1;
    public double COOL_TIME;
    public double SPEED;
    public double LIFE_TIME;
    public int SUMMON_COUNT;
    public int SUMMON_TYPE;
    public int SUMMON_AI_TYPE;
    public int SUMMON_DES_TYPE;
    public int UNIT_STATUS_ID;
    public int BUFF_ID;
    public int DEBUFF_ID;
}

[Sheet("Skill", "SkillBuff")]
sealed class BuffRow : Row
{
    public GT_BuffType TYPE;
    public double TIME;
    public double VALUE;
}

[Sheet("Skill", "SkillDebuff")]
sealed class DebuffRow : Row
{
    public GT_DebuffType TYPE;
    public double TIME;
    public double VALUE;
}

[Sheet("Skill", "AdBuff")]
sealed class AdBuffRow : Row
{
    public Stat TYPE;
    public string? NAME_KEY;
    public int TIME;
    public double VALUE;
    public double LEVELUP_GROW_VALUE;
    public int MAX_LEVEL;
    public int EXP;
}
