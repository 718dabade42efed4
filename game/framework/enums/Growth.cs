// Levels, tabs and slots of growing stronger.
namespace Lanternfall;

/// <summary>How the cost of a level grows: Initial with (level - 1), Level with its square.</summary>
public enum GT_CalcValueBasisType { None, Initial, Level }

public enum GT_GrowthType { None, Status, Property, Wing }

public enum GT_UIGrowthTabType { None, Status, Property, Ability, Rune, Costume }

/// <summary>Levels that one press buys.</summary>
public enum GT_EnhanceUnitType { None, Enhance_1, Enhance_10, Enhance_100 }

public enum GT_UIEnchantType { None, Enchant, Overlevel, Wakeup }

public enum GT_UIOverlevelEffectType { None, Weapon, Helmet, Armor, Ring, Neckless, Skill, Pet, Wing }

/// <summary>What opens a potential slot.</summary>
public enum GT_PotentialConditionType { None, StageClear, Level }

/// <summary>Rows of slots that open one by one with the account level.</summary>
public enum GT_OpenConditionLevelContents { None, SkillSlot, AbilitySlot }

/// <summary>Draws that can repeat by themselves until a wanted class comes.</summary>
public enum GT_StopClassContents { None, Ability, Enchant, Potential }

/// <summary>Compared as numbers: a higher grade is better.</summary>
public enum GT_Grade { None, C, B, A, A_Plus, S, S_Plus, R, R_Plus, HR, HR_Plus, SR, SR_Plus, UR, UR_Plus, LR, LR_Plus }

public enum GT_Rarity { None, Low, Middle, High, Highest }

/// <summary>Of drawn options and of artifacts.</summary>
public enum GT_Class { None, Normal, Rare, Hero, Legend, Ancient, Mystic }
