// Products, passes and summons.
namespace Lanternfall;

/// <summary>In hundreds for each area of the shop.</summary>
public enum GT_ProductType
{
    None,
    Guild = 101, Prize, Exchange,
    Pass = 201,
    Mileage = 301,
    Ruby = 401, Normal, AD,
    First_Purchase = 501, Chance,
    Limit = 601, Daily, Weekly, Monthly, Costume,
    Stepup_Package = 701,
    Exchange_Currency = 801,
    Google_Play_Point = 901,
}

/// <summary>The time after which a product can be bought again.</summary>
public enum GT_ProductLimitType { None, Account, Daily, Weekly, Monthly }

public enum GT_PassType { None, Kill_Monster, Growth, Stage, Attendence }

public enum GT_PassCategory { None, Season, Normal, Event }

public enum GT_PassRewardType { Free, Pay }

/// <summary>The server keeps the member names.</summary>
public enum GT_SpawnTabType
{
    None, Weapon, Helmet, Armor, Ring, Neckless, Skill, SupportUnit, Artifact_Normal, Artifact_Advanced,
    Artifact_Exchange,
}

public enum GT_UISpawnItemType { None, Big, Small }

/// <summary>The two buttons that cost something; None is the summon for watching an ad.</summary>
public enum GT_UISpawnCountType { None, Type_1, Type_2 }

public enum GT_BannerType { None, Shop_Recommend_Product, Popup_Package, Event }
