// Fields, units and skills.
namespace Lanternfall;

public enum GT_FieldType { None, Stage = 101, Wing_Trial = 200, Dungeon_Normal, Dungeon_Special = 301, Arena = 401 }

/// <summary>The hundreds agree with GT_FieldType.</summary>
public enum GT_FieldSubType
{
    None,
    Stage_Normal = 101, Stage_Conquest,
    Wing_Trial = 200, Dungeon_KingsArsenal, Dungeon_SagesForest, Dungeon_FallenAngelsCemetery,
    Dungeon_TreasureHouse = 301, Dungeon_TempleDestiny, Dungeon_HallOfTrials,
    Arena_1 = 401,
}

public enum GT_PopupStageType { None, WorldStage, Dungeon }

/// <summary>What the popup that asks for a number is asked for.</summary>
public enum GT_CountPopupType
{
    None, Dungeon_Arsenal_Sweep, Dungeon_Sages_Sweep, Dungeon_FallenAngel_Sweep, Dungeon_Destiny,
}

/// <summary>What a unit is doing.</summary>
public enum GT_STATE { CREATE, IDLE, MOVE, ATTACK, DIE, SKILL, TRANSFORM, DASH_READY, DASH_MOVE, KNOCKBACK, COUNT }

public enum GT_UnitType { Character, Monster, Summons, Pet, WingFairy, Count }

public enum GT_TeamType { Alliance, Enemy, Count }

public enum GT_Direction { Left, Right }

/// <summary>On foot or on the back of the leading pet.</summary>
public enum GT_TransformType { Normal, Riding }

public enum GT_MonsterType { None, Normal, Boss, Count }

public enum GT_SkillType { None, Range, Shoot, Summon, Buff, Count }

public enum GT_SkillApplyType { None, Active, Passive }

/// <summary>How far the screen darkens while a skill is cast.</summary>
public enum GT_SkillDarkEffectType { None, Type_1, Type_2, Type_3 }

public enum GT_BuffType
{
    None, Increase_Attack, Increase_Defense, Increase_AttackSpeed, Increase_MoveSpeed, Increase_AttackDamage,
    Increase_SkillDamage, Increase_CriticalDamage, Increase_SuperCriticalDamage, Increase_HyperCriticalDamage,
    Trigger_Extra_Attack, Trigger_Extra_Skill_Attack, Aggressive,
}

public enum GT_DebuffType { None, Decrease_Attack, Decrease_Defense, Decrease_AttackSpeed, Decrease_MoveSpeed }

/// <summary>Also picks the look of the damage number.</summary>
public enum GT_AttackDamageType { None, Normal, Critical, SuperCritical, HyperCritical }

/// <summary>Moments of a boss entrance that have an effect of their own.</summary>
public enum GT_BossSpawnVFXType { SummonStart, Moment, Release, Slam }

public enum GT_CameraProductionType { None, LeftMove, RightMove, Stand, Count }

/// <summary>Body, mount and what is worn play on tracks of their own.</summary>
public enum GT_SkeletonTrackIndex { None, Character, PetRiding, Weapon, Wing, SummonAccess }

public enum GT_SkeletonAnimationType { None, Motion, Attachment }

/// <summary>The number and the name of the engine's layer.</summary>
public enum GT_LayerType { MainObject = 8, Count }

/// <summary>Objects that are kept for the next use.</summary>
public enum GT_PoolType { Monster, SummonUnit, UIDamage, HpBar, UIChatMessgae, UIDropInfo, GoldDropVFX, Count }
