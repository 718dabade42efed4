/*
 * Declares further keys, log titles, template paths, animation events and limits in the shared
 * constants class. A const value is copied into the code that uses it when that code is compiled,
 * so the built program keeps no link back to the field. To learn whether a name is in use, search
 * the source by identifier and recompile. Names declared here are taken for the rest of the class
 * too, where a second declaration would not compile.
 */
namespace Lanternfall;

// Nothing in the game reads these: changing one changes nothing.
public static partial class G_Constant
{
    public const string m_strSAVE_KEY_UserAdBuffData = "UserAdBuffData";
    public const string m_strColumn_Channel = "channel";
    public const string m_strColumn_Ranking_UserID = "userId";
    /// <summary>
    /// Differs from m_strColumn_Items only in the case of the identifier. C# treats them as two
    /// names, and both hold items in lower case.
    /// </summary>
    public const string m_strColumn_ITEMS = "items";
    public const string LOG_TITLE_BUY_PRODUCT = "BUY PRODUCT";
    public const string LOG_TITLE_BUY_PRODUCT_SINGLE_COSTUME = "BUY PRODUCT - SINGLE COSTUME";
    public const string LOG_TITLE_LAST_AUTO_SAVE_DATA = "LAST AUTO SAVE DATA";
    public const string LOG_TITLE_CONTENTS_ENTRY_LOG = "CONTENTS ENTRY LOG";
    public const string LOG_TITLE_QUEST_MISSION_CLEAR = "QUEST MISSION CLEAR";

    public const string m_strBossSummonStartFX = "Prefebs/Objects/Effects/TransformStart";
    public const string m_strBossSummonSlamFX = "Prefebs/Objects/Effects/Slam";
    public const string m_strUIWingDetailPopup = "Prefebs/UI/Popup/ui_popup_wing_detail";
    public const string m_strMirtCheatInputPopup = "Prefebs/UI/Renewal Popup/ui_popup_cheat_input";
    public const string m_strMirtSpecialPackagePopup = "Prefebs/UI/Renewal Popup/ui_popup_package_special";
    public const string m_strMirtUICurrencyItemCtrl = "Prefebs/UI/Renewal Component/currency_item_ctrl";
    /// <summary>
    /// The asset is called ui_extra_list_item_ctrl, so a search of the paths for rune does not lead
    /// to it. The rune list item has a path of its own, ending in ui_rune_list_item_ctrl.
    /// </summary>
    public const string m_strMirtRuneItemCtrl = "Prefebs/UI/Renewal Component/ui_extra_list_item_ctrl";
    public const string m_strUIWingListItemCtrl = "Prefebs/UI/UI Component/ui_item_wing_list_item_ctrl";
    public const string m_strUICostumeListItemCtrl = "Prefebs/UI/UI Component/ui_costume_list_item_ctrl";
    public const string m_strUISkillListItemCtrl = "Prefebs/UI/UI Component/ui_skill_list_item_ctrl";
    public const string m_strUIGrowthItemCtrl = "Prefebs/UI/UI Component/ui_item_growth_ctrl";
    public const string m_strUIAbilityItemCtrl = "Prefebs/UI/UI Component/ui_item_ability_ctrl";
    public const string m_strUIEnchantItemCtrl = "Prefebs/UI/UI Component/ui_item_enchant_ctrl";
    public const string m_strUIMountListItemCtrl = "Prefebs/UI/UI Component/ui_mount_list_item_ctrl";
    public const string m_strUISupportUnitListItemCtrl = "Prefebs/UI/UI Component/ui_support_unit_list_item_ctrl";

    public const string m_strGameArea = "@GAME_AREA";
    public const string SKELETON_EVENT_ATTACK_WING_3 = "attack_wing_3";
    public const string SKELETON_EVENT_ATTACK_WING_4 = "attack_wing_4";
    public const string SKELETON_EVENT_ATTACK_WING_5 = "attack_wing_5";
    public const string SKELETON_EVENT_ATTACK_WING_6 = "attack_wing_6";
    public const string SKELETON_EVENT_ATTACK_WING_7 = "attack_wing_7";
    public const string SKELETON_EVENT_ATTACK_WING_8 = "attack_wing_8";
    public const string SKELETON_EVENT_ATTACK_WING_9 = "attack_wing_9";
    /// <summary>
    /// attack_wing_1 is the beginning of this name and of the next two, so events have to be
    /// compared whole; a prefix test for wing 1 would also accept 10, 11 and 12.
    /// </summary>
    public const string SKELETON_EVENT_ATTACK_WING_10 = "attack_wing_10";
    public const string SKELETON_EVENT_ATTACK_WING_11 = "attack_wing_11";
    public const string SKELETON_EVENT_ATTACK_WING_12 = "attack_wing_12";
    public const string SKELETON_EVENT_CASTING_WING_1 = "casting_wing_1";
    public const string SKELETON_EVENT_CASTING_WING_2 = "casting_wing_2";
    /// <summary>
    /// Same symbol as m_cSplitSymbol, here as a string and there as a char, which decides the
    /// overload chosen in calls such as string.Split.
    /// </summary>
    public const string m_strSplitSymbol = "√";
    public const string m_strURL_GOOGLE_PLAY_STORE = "";
    public const string m_strURL_ONE_STORE = "";
    public const string m_strURL_APP_STORE = "";
    public const int m_iScreenResoultion = 720;
    public const int m_iFoldScreenResoultion = 1080;
    public const int m_iUICardPoolInitionalCount = 7;
    public const int m_iUIChatPoolInitionalCount = 20;
    public const float m_fZorevuRaveTimeLimit = 20f;
    public const float m_fDungeonSlimeTimeLimit = 30f;
    public const int m_iFieldArenaContentsID = 400001;
    public const float m_fArenaCharDistance = 2f;
    public const int m_iArenaRankEnemySearchArea = 10;
    public const int m_iArenaRankEnemyCount = 3;
    public const int m_iArenaEnemyRefreshTimeInterval = 120;
    public const float m_fUnitSizeOffsetBySize = 100f;
    public const double m_fOfflineRewardMinSec = 60;
    /// <summary>
    /// Counted in minutes, while the minimum above is in seconds. Convert before comparing: 720
    /// times 60 is 43,200 seconds, or 12 hours.
    /// </summary>
    public const int m_iOfflineRewardMaxMin = 720;
    public const float m_fStageEnterCoolTime = 20f;
    public const float m_fReportCheatUserCoolTime = 5f;
    public const int m_iAttendanceNormalDay = 14;
    public const int m_iAttendanceFirstDay = 7;
    public const int m_iNORMAL_POPUP_DEPTH = 100;
    public const int m_iNORMAL_POPUP_DEPTH_2 = 200;
    public const int m_iNORMAL_POPUP_DEPTH_3 = 300;
    /// <summary>
    /// Depths rise by 100 up to 300, then jump to 900 and 1000, which leaves room for further
    /// levels in between.
    /// </summary>
    public const int m_iREWARD_POPUP_DEPTH = 900;
    public const int m_iTOP_POPUP_DEPTH = 1000;
    public const int m_iHotTimeStartHour_KR = 11;
    public const int m_iProbRefValue = 10000;
    public const int m_iEventPassBannerID = 302;
    public const int m_iArtifactEnhanceCost = 1;
}
