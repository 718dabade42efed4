/*
 * Declares the rows of monsters, unit speeds, stages, dungeons and loot as plain data: the types
 * hold no logic, only defaults that a row keeps where nothing sets the field.
 */
namespace Lanternfall.Content;

[Sheet("Unit", "Monster")]
sealed class MonsterRow : Row
{
    public GT_MonsterType TYPE = GT_MonsterType.Normal;
    /// <summary>HP, attack and defense are factors on what the stage's level gives every monster.</summary>
    public double HP = 1;
    /// <summary>
    /// 1 leaves the stage's figure as it is and 1.5 makes it half as large again, so a row need
    /// only name the factors by which its monster differs.
    /// </summary>
    public double ATK = 1;
    public double DEF = 1;
    public double UNIT_SIZE = 1;
    public double FX_SIZE = 1;
    public double ANI_ACCEL = 1;
    public int STATUS_ID;
    public string? SHAPE_ID;
    public bool AGGRESSIVE;
}

/// <summary>How fast monsters and summoned units walk and strike.</summary>
[Sheet("Unit", "Status")]
sealed class UnitStatusRow : Row
{
    public double ATTACK_COOL_TIME;
    public double ATTACK_RANGE;
    public double ATTACK_SPEED;
    public double MOVE_SPEED;
}

[Sheet("Field", "Stage")]
sealed class StageRow : Row
{
    public Field TYPE;
    public Mode SUB_TYPE;
    public int GROUP;
    public int STAGE_NUMBER;
    public int LEVEL;
    public string? NAME_KEY;
    public string? FIELD_NAME;
    public int KILL_POINT;
    public int GOAL_POINT;
    public double TIME_LIMIT;
    public double SPAWN_DELAY;
    public int SPAWN_COUNT;
    public int MAX_SPAWN_COUNT;
    /// <summary>
    /// Starts as an empty array, so code that loops over it finds nothing instead of null.
    /// </summary>
    [Lines(3)] public int[] MONSTER_ID = [];
    public int BOSS_ID;
    public int SPECIAL_REQ;
    public int DISPLAY_REWARD;
    public int NORMAL_REWARD;
    public int CLEAR_REWARD;
    public int OFFLINE_REWARD;
    public Item ENTER_CONDITION_EQUIP_ITEM_TYPE;
    public int ENTER_CONDITION_EQUIP_ITEM_ID;
    public int BOSS_SUMMON_GAUGE_MAX_VALUE;
    public int BOSS_SUMMON_GAUGE_GET_VALUE;
    public int PET_POINT_MAX;
    public int MONSTER_KILL_GET_PET_POINT;
}

[Sheet("Field", "Dungeon")]
sealed class DungeonRow : Row
{
    public Field TYPE;
    public Mode SUB_TYPE;
    public string? NAME_KEY;
    public string? DESC_KEY;
    public Coin ENTER_CURRENCY_TYPE;
}

/// <summary>
/// Chances are whole numbers here: 250,000 in DROP_PROB is 25 %, and 1,000,000 is certain.
/// </summary>
[Sheet("Field", "Loot")]
sealed class LootRow : Row
{
    public int GROUP_ID;
    public GT_FieldLootType TYPE;
    public Stat APPLY_STAT_TYPE;
    /// <summary>Out of 1,000,000.</summary>
    public int DROP_PROB;
    public int PROB_GROUP_ID;
}
