namespace Lanternfall;

/// <summary>
/// What the menu can open. 1xx main screen, 2xx growth, 3xx equipment, 4xx skills, 5xx arena, 6xx summons,
/// 7xx shops, 8xx stages and dungeons, 9xx special dungeons.
/// </summary>
public enum GT_UIContentsType
{
    None = 0,
    Main = 101,
    Main_Quest = 102,
    Main_Mail = 103,
    Main_Attendance = 104,
    Main_First_Attendance = 105,
    Coupon = 106,

    Growth_Status = 201,
    Growth_Property = 202,
    Growth_Ability = 203,
    Growth_Rune = 204,
    Growth_Costume = 205,

    Equipment = 301,
    Wing = 302,
    SupportUnit = 303,

    Skill = 401,

    Arena = 501,

    Summons = 601,
    Summons_Helmet = 602,
    Summons_Armor = 603,
    Summons_Ring = 604,
    Summons_Neckless = 605,
    Summons_Skill = 611,
    Summons_Pet = 621,
    Artifact = 631,

    Shop_Contents_Guild = 701,
    Shop_Contents_Prize = 702,
    Shop_Contents_Exchange = 703,
    Pass = 711,
    Shop = 720,
    Mileage = 721,
    Shop_Currency_Ruby = 731,
    Shop_Currency_Normal = 732,
    Shop_Currency_AD = 733,
    Package_Shop_Recommend = 741,
    Package_Shop_Limit = 742,
    Package_Shop_Daily = 743,
    Package_Shop_Weekly = 744,
    Package_Shop_Monthly = 745,
    Package_Shop_Stepup = 751,

    Stage = 800,
    Base_Dungeon_1 = 801,
    Base_Dungeon_2 = 802,
    Base_Dungeon_3 = 803,
    Base_Dungeon_4 = 804,

    Special_Dungeon_1 = 901,
    Special_Dungeon_2 = 902,
    Special_Dungeon_3 = 903,
    Special_Dungeon_4 = 904,
    Special_Dungeon_5 = 905,

    Dungeon = 9000,

    All = 10000,
}
