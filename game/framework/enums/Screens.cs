// Popups, jumps between them and the parts that screens share.
namespace Lanternfall;

/// <summary>Popups of the main screen.</summary>
public enum GT_UIType
{
    None, Growth, Equipment, Equipment_Extragear, Wing, Skill, Pet, Stage, Dungeon, Challenge, Arena, Quest, Shop,
    Summon, Pass, WingDetail, WingWakeup, SettingEnchant, Decomposition, SkillSetting, SettingPotential, PetSetting,
    Ranking, Mailbox, Notice, CheatInput, ProductDetail, PackageShop, PackageSpecial, Help, Option, SettingCount,
    ChatProfileMenu, HotTime, Event_Exchange, Event_StageClear, Artifact, SelectLanguage, Review,
}

/// <summary>Where quests, banners and shop links lead.</summary>
public enum GT_UIShortcutType
{
    None, Growth_Status, Growth_Property, Growth_Ability, Growth_Rune, Growth_Costume, Equipment, Skill, Pet,
    Spawn_Weapon, Spawn_Skill, Spawn_Pet, Challenge_Normal_Dungeon, Challenge_Special_Dungeon, Normal_Attendance,
    Shop_AD, Wing_Wing, Wing_Status, Contents_Event, Contents_New, Pass, Package_Shop_Limit, Package_Shop_Monthly,
    Package_Shop_Costume, Package_Shop_Stepup, Shop, Event_Exchange_Shop, Event_Stage_Clear,
}

/// <summary>What unlocks a content.</summary>
public enum GT_ContentsOpenType { None, AccountLevel, Stage, GuideQuest }

/// <summary>Representative is the large cell of the selected item.</summary>
public enum GT_UIListItemType { Representative, ListItem, EquipItem }

public enum GT_ToggleButtonType { None, OneSprite_OnOff, TwoSprite_Change }

/// <summary>Which component tells how wide a widget is.</summary>
public enum GT_ObjectSizeTarget { Widget, BoxCollider }
