// What the player holds and is given.
namespace Lanternfall;

/// <summary>How a currency comes back by itself.</summary>
public enum GT_CurrencyRefillType { None, Second, Daily, Weekly }

/// <summary>The sign in front of an amount: Cross "x", Plus "+", Minus "-"; Max is the word "MAX".</summary>
public enum GT_CurrencyFormatType { None, Normal, Cross, Plus, Minus, Max, Count }

/// <summary>Normal groups the digits by commas, Alphabet shortens to a unit letter.</summary>
public enum GT_CurrencyWriteType { None, Normal, Alphabet }

/// <summary>The server keeps the member names of what is equipped.</summary>
public enum GT_EquipmentType
{
    None,
    Weapon = 101, Helmet, Armor, Ring, Neckless,
    Extra = 200,
    Wing = 300,
    SupportUnit = 400,
    Costume = 500,
}

/// <summary>Places on the panel of equipped items, in the order shown there.</summary>
public enum GT_EquipSlotType { Helmet, Armor, Neckless, Ring, Weapon, Wing, Costume, Pet }

/// <summary>The two kinds of runes.</summary>
public enum GT_ExtragearType { None, Core, Parts }

public enum GT_ArtifactType { None, Normal, Advanced }

/// <summary>Items that carry a unique id of their own.</summary>
public enum GT_Guid { None, Rune }

public enum GT_RewardType { None, Item, Currency, Skill, RemoveAD }

/// <summary>What a new player starts with.</summary>
public enum GT_StartPossessionType { None, Item, Currency, Skill }

public enum GT_FieldLootType { None, Item, Currency, Exp }

public enum GT_OfflineRewardType { None, Item, Currency, Exp }

public enum GT_FieldRewardType
{
    None, Exp, Gold, WOG, OverStone, Equipment, Aura, Crystal, SlimePiece, SkillEngraveTicket, GoldDungeonKey,
    PsivSkillStone_1, PsivSkillStone_2, PsivSkillStone_3, PsivSkillStone_4, Count,
}

/// <summary>What a draw yields; Status is a stat option, Mount one of the five equipment slots.</summary>
public enum GT_ProbTargetType
{
    None, Status, Exp, Currency, Mount, Extragear, Wing, SupportUnit, Costume, Skill, Artifact,
}

/// <summary>What a mail brings; CS is a service notice without an amount.</summary>
public enum GT_MailChartType { None, Currency, Item, Skill, CS }

/// <summary>What the awakening of a wing consumes.</summary>
public enum GT_WingWakeupResourceType { None, Weapon, Helmet, Armor, Ring, Neckless, SupportUnit, Skill }

/// <summary>Who fights with a skill: the hero or the summoned access unit.</summary>
public enum GT_PossessionType { None, Character, Access, Count }

/// <summary>The same choice, as the levels of a skill hold it.</summary>
public enum GT_SkillPossesionType { None, Character, Access }
