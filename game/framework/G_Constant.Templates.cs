/*
 * Gives the resource paths from which game objects, skills, effects, popups, list items and side
 * views are created, plus one shader path. Creating code takes a constant whole, except for the
 * skill folders, which end in a slash and are completed with a resource name. The compiler accepts
 * any text here, so a moved or renamed asset shows up only when something asks for it. Paths use
 * forward slashes and carry no extension, and all but the shader start in the same top folder.
 */
namespace Lanternfall;

// Paths of the templates that code creates.
public static partial class G_Constant
{
    /// <summary>
    /// The folder spelling Prefebs is part of the value and recurs in each template path. Changing
    /// it here alone would separate the constant from the assets, so folder and strings must move
    /// together.
    /// </summary>
    public const string m_strBaseInstance = "Prefebs/Base/BaseGameObject";
    public const string m_strBaseSkill = "Prefebs/Base/SkillBase";

    public const string m_strCharacterBase = "Prefebs/Objects/Alliances/Character";
    public const string m_strSummonBase = "Prefebs/Objects/Alliances/SummonUnit";

    /// <summary>
    /// The identifier says Mosnter but the path says Monster, so renaming the identifier needs no
    /// change to the asset.
    /// </summary>
    public const string m_strMosnterBase = "Prefebs/Objects/Enemy/Monster";

    // A skill's own resource name follows.
    public const string m_strRangeDetectorPath = "Prefebs/Skills/Range/";
    /// <summary>
    /// The closing slash matters, since the name is appended as it is: with a name of Slash_01 the
    /// result is Prefebs/Skills/UseFX/Slash_01, and without the separator it would be
    /// Prefebs/Skills/UseFXSlash_01, a path in the wrong folder.
    /// </summary>
    public const string m_strSkillUseFXPath = "Prefebs/Skills/UseFX/";
    /// <summary>
    /// Use, hit, shoot and summon effects have a folder each, so one resource name can follow any
    /// of the four prefixes and still lead to a different effect.
    /// </summary>
    public const string m_strSkillHitFXPath = "Prefebs/Skills/HitFX/";
    public const string m_strSkillShootFXPath = "Prefebs/Skills/ShootFX/";
    public const string m_strSkillSummonFXPath = "Prefebs/Skills/SummonFX/";

    public const string m_strBossSummonFX = "Prefebs/Objects/Effects/BossSummonFX";
    public const string m_strItemDropVFX = "Prefebs/Objects/Effects/ItemDropVFX";
    public const string m_strGoldDropVFX = "Prefebs/Objects/Effects/GoldDropVFX";

    /// <summary>
    /// Both damage items come from UI_old, where the endings _2 and _3 tell them apart. The damage
    /// item without a number, m_strUIDamageFontCtrl, is under Renewal Component instead.
    /// </summary>
    public const string m_strUIDamageCtrl2 = "Prefebs/UI_old/Items/ui_item_damage_ctrl_2";
    public const string m_strUIDamageCtrl3 = "Prefebs/UI_old/Items/ui_item_damage_ctrl_3";

    /// <summary>
    /// Shares its last segment, ui_popup_notice, with m_strMirtNoticePopup. The folder alone
    /// differs, so a cache or lookup keyed by the asset name without its folder would mix up the
    /// two popups.
    /// </summary>
    public const string m_strUINoticePopup = "Prefebs/UI/Popup/ui_popup_notice";
    public const string m_strUIChallengeMenuPopup = "Prefebs/UI/Popup/ui_popup_challenge_menu";
    public const string m_strUISkillDetailPopup = "Prefebs/UI/Popup/ui_popup_skill_detail";
    public const string m_strUIDecomposePopup = "Prefebs/UI/Popup/ui_popup_decomposition";
    /// <summary>
    /// The three spawn popups from here on have counterparts under Renewal Popup, where the asset
    /// names say summon in place of spawn. A change to the one set does not reach the other.
    /// </summary>
    public const string m_strUISpawnRewardPopup = "Prefebs/UI/Popup/ui_popup_spawn_reward";
    public const string m_strUISpawnRewardInfoPopup = "Prefebs/UI/Popup/ui_popup_spawn_reward_info";
    public const string m_strUISpawnPercentInfoPopup = "Prefebs/UI/Popup/ui_popup_spawn_percent_info";

    /// <summary>
    /// The space in Renewal Popup, and likewise in Renewal Component, Side View and UI Component,
    /// belongs to the folder name. Trimming or escaping it gives a different path.
    /// </summary>
    public const string m_strMirtEquipmentPopup = "Prefebs/UI/Renewal Popup/ui_popup_equipment";
    public const string m_strMirtGrowthPopup = "Prefebs/UI/Renewal Popup/ui_popup_growth";
    public const string m_strMirtSettingPotentialPopup = "Prefebs/UI/Renewal Popup/ui_popup_setting_potential";
    public const string m_strMirtMessageBoxPopup = "Prefebs/UI/Renewal Popup/ui_popup_message_box";
    public const string m_strMirtADBuffPopup = "Prefebs/UI/Renewal Popup/ui_popup_ad_buff";
    /// <summary>
    /// The asset is named for creating a nickname, ui_popup_create_nickname, so the path cannot be
    /// guessed from the identifier. The same holds for m_strMirtReviewPopup, which ends in
    /// ui_popup_store_rate_review.
    /// </summary>
    public const string m_strMirtNicknamePopup = "Prefebs/UI/Renewal Popup/ui_popup_create_nickname";
    public const string m_strMirtAttendancePopup = "Prefebs/UI/Renewal Popup/ui_popup_attendance";
    public const string m_strMirtFirstAttendancePopup = "Prefebs/UI/Renewal Popup/ui_popup_first_attendance";
    public const string m_strMirtSkillPopup = "Prefebs/UI/Renewal Popup/ui_popup_skill";
    public const string m_strMirtSkillSettingPopup = "Prefebs/UI/Renewal Popup/ui_popup_skill_setting";
    public const string m_strMirtPetPopup = "Prefebs/UI/Renewal Popup/ui_popup_pet";
    public const string m_strMirtPetSettingPopup = "Prefebs/UI/Renewal Popup/ui_popup_pet_setting";
    public const string m_strMirtWingPopup = "Prefebs/UI/Renewal Popup/ui_popup_wing";
    public const string m_strMirtSettingEnchantPopup = "Prefebs/UI/Renewal Popup/ui_popup_setting_enchant";
    public const string m_strMirtWingWakeupPopup = "Prefebs/UI/Renewal Popup/ui_popup_wing_wakeup";
    public const string m_strMirtStageSelectPopup = "Prefebs/UI/Renewal Popup/ui_popup_stage_select";
    public const string m_strMirtDungeonSelectPopup = "Prefebs/UI/Renewal Popup/ui_popup_dungeon_select";
    public const string m_strMirtPassPopup = "Prefebs/UI/Renewal Popup/ui_popup_pass";
    public const string m_strMirtOfflineRewardPopup = "Prefebs/UI/Renewal Popup/ui_popup_offline_reward";
    public const string m_strMirtPublicRewardPopup = "Prefebs/UI/Renewal Popup/ui_popup_public_reward";
    public const string m_strMirtSummonPopup = "Prefebs/UI/Renewal Popup/ui_popup_summon";
    public const string m_strMirtSummonRewardPopup = "Prefebs/UI/Renewal Popup/ui_popup_summon_reward";
    public const string m_strMirtSummonRewardInfoPopup = "Prefebs/UI/Renewal Popup/ui_popup_summon_reward_info";
    public const string m_strMirtSummonPercentInfoPopup = "Prefebs/UI/Renewal Popup/ui_popup_summon_percent_info";
    public const string m_strMirtRankingPopup = "Prefebs/UI/Renewal Popup/ui_popup_ranking";
    public const string m_strMirtNoticePopup = "Prefebs/UI/Renewal Popup/ui_popup_notice";
    public const string m_strMirtShopPopup = "Prefebs/UI/Renewal Popup/ui_popup_shop";
    public const string m_strMirtProductDetailPopup = "Prefebs/UI/Renewal Popup/ui_popup_product_detail";
    public const string m_strMirtPackageShopPopup = "Prefebs/UI/Renewal Popup/ui_popup_package_shop";
    public const string m_strMirtChancePackagePopup = "Prefebs/UI/Renewal Popup/ui_popup_package_chance";
    public const string m_strMirtChatBlockListPopup = "Prefebs/UI/Renewal Popup/ui_popup_chat_block_list";
    public const string m_strMirtBatchSweepResultPopup = "Prefebs/UI/Renewal Popup/ui_popup_batch_sweep_result";
    public const string m_strMirtSeasonRewardInfoPopup = "Prefebs/UI/Renewal Popup/ui_popup_season_reward_info";
    public const string m_strMirtHelpPopup = "Prefebs/UI/Renewal Popup/ui_popup_help";
    public const string m_strMirtOptionPopup = "Prefebs/UI/Renewal Popup/ui_popup_option";
    public const string m_strMirtCurrencyInfoPopup = "Prefebs/UI/Renewal Popup/ui_popup_currency_info";
    public const string m_strMirtSettingCountPopup = "Prefebs/UI/Renewal Popup/ui_popup_setting_count";
    public const string m_strMirtChatProfileMenuPopup = "Prefebs/UI/Renewal Popup/ui_popup_chat_profile_menu";
    public const string m_strMirtHottimeInfoPopup = "Prefebs/UI/Renewal Popup/ui_popup_hottime_info";
    /// <summary>
    /// Same path as above plus _gb. A constant cannot depend on the region, so code that needs the
    /// variant has to pick between the two names itself.
    /// </summary>
    public const string m_strMirtHottimeInfoPopup_GB = "Prefebs/UI/Renewal Popup/ui_popup_hottime_info_gb";
    public const string m_strMirtEventExchangePopup = "Prefebs/UI/Renewal Popup/ui_popup_event_exchange";
    public const string m_strMirtEventStageClearPopup = "Prefebs/UI/Renewal Popup/ui_popup_event_stage_clear";
    public const string m_strMirtArtifactPopup = "Prefebs/UI/Renewal Popup/ui_popup_artifact";
    public const string m_strMirtReviewPopup = "Prefebs/UI/Renewal Popup/ui_popup_store_rate_review";
    public const string m_strMirtSelectLanguage = "Prefebs/UI/Renewal Popup/ui_popup_select_language";
    public const string m_strMirtPlayPointsPopup = "Prefebs/UI/Renewal Popup/ui_popup_play_points_reward";

    /// <summary>
    /// Component assets follow two patterns, with item_ctrl at the end as here or with item near
    /// the front as in ui_item_growth_ctrl, and some have no ctrl at all. Take the exact string
    /// from the asset; a path assembled from the identifier may not exist.
    /// </summary>
    public const string m_strMirtUIEffectInfoLabelItemCtrl = "Prefebs/UI/Renewal Component/ui_effect_info_label_item_ctrl";
    public const string m_strMirtUIMountListItemCtrl = "Prefebs/UI/Renewal Component/ui_mount_list_item_ctrl";
    public const string m_strMirtUIPotentialLabelItemCtrl = "Prefebs/UI/Renewal Component/ui_potential_info_label_item_ctrl";
    /// <summary>
    /// Ends in the same asset name as m_strUIGrowthItemCtrl, which lies under UI Component. The two
    /// identifiers differ by Mirt alone, so check the folder before swapping one for the other.
    /// </summary>
    public const string m_strMirtUIGrowthItemCtrl = "Prefebs/UI/Renewal Component/ui_item_growth_ctrl";
    public const string m_strMirtUIAbilityItemCtrl = "Prefebs/UI/Renewal Component/ui_item_ability_ctrl";
    public const string m_strMirtUIAttendanceItemCtrl = "Prefebs/UI/Renewal Component/ui_attendance_item_ctrl";
    public const string m_strMirtUICostumeItemCtrl = "Prefebs/UI/Renewal Component/ui_costume_list_item_ctrl";
    public const string m_strMirtUISkillListItemCtrl = "Prefebs/UI/Renewal Component/ui_skill_list_item_ctrl";
    public const string m_strMirtUIPetListItemCtrl = "Prefebs/UI/Renewal Component/ui_pet_list_item_ctrl";
    public const string m_strMirtUIWingListItemCtrl = "Prefebs/UI/Renewal Component/ui_wing_list_item_ctrl";
    public const string m_strMirtEnchantLockbuttonItemCtrl = "Prefebs/UI/Renewal Component/ui_item_lockbutton_enchant_ctrl";
    public const string m_strMirtStageListItemCtrl = "Prefebs/UI/Renewal Component/ui_stage_list_item_ctrl";
    public const string m_strMirtLootItemCtrl = "Prefebs/UI/Renewal Component/ui_loot_item_ctrl";
    public const string m_strMirtDungeonKindItemCtrl = "Prefebs/UI/Renewal Component/ui_item_dungeon_kind";
    public const string m_strMirtQuestItemCtrl = "Prefebs/UI/Renewal Component/ui_item_quest_ctrl";
    public const string m_strMirtRewardItemCtrl = "Prefebs/UI/Renewal Component/ui_reward_item_ctrl";
    public const string m_strMirtPassItemCtrl = "Prefebs/UI/Renewal Component/ui_item_pass_ctrl";
    public const string m_strMirtBatterySaveModeLootItemCtrl = "Prefebs/UI/Renewal Component/ui_battery_save_mode_loot_item_ctrl";
    /// <summary>
    /// The size is chosen by constant, not by a parameter: this path and the next differ only in
    /// _big and _small, and each needs a template of its own.
    /// </summary>
    public const string m_strMirtSpawnRewardItemCtrl_Big = "Prefebs/UI/Renewal Component/ui_spawn_reward_item_ctrl_big";
    public const string m_strMirtSpawnRewardItemCtrl_Small = "Prefebs/UI/Renewal Component/ui_spawn_reward_item_ctrl_small";
    public const string m_strMirtSpawnPercentInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_item_spawn_percent_info";
    /// <summary>
    /// Summon in the identifier, spawn in the asset. Keep that in mind when searching from the
    /// asset side, since a search of the paths for summon will not reach this one.
    /// </summary>
    public const string m_strMirtSummonRewardInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_spawn_reward_info_item_ctrl";
    public const string m_strMirtFieldLootInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_item_field_drop_info";
    public const string m_strMirtHpBarCtrl = "Prefebs/UI/Renewal Component/ui_item_hp_bar";
    public const string m_strMirtChallengeRewardInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_challenge_reward_info_item_ctrl";
    public const string m_strMirtChallengeRewardInfoItemCtrl_Big = "Prefebs/UI/Renewal Component/ui_challenge_reward_info_item_ctrl_big";
    public const string m_strMirtEquipRuneItemCtrl = "Prefebs/UI/Renewal Component/ui_equip_rune_item_ctrl";
    public const string m_strMirtRuneListItemCtrl = "Prefebs/UI/Renewal Component/ui_rune_list_item_ctrl";
    /// <summary>
    /// The asset name is spelled teasure. Paths are matched as text, so the string has to keep this
    /// spelling for as long as the asset does.
    /// </summary>
    public const string m_strMirtTreasureHouseRankingItemCtrl = "Prefebs/UI/Renewal Component/ui_item_teasure_house_ranking";
    public const string m_strMirtTotalRankingItemCtrl = "Prefebs/UI/Renewal Component/ui_item_total_ranking";
    public const string m_strMirtRewardMailItemCtrl = "Prefebs/UI/Renewal Component/ui_item_mail_reward";
    public const string m_strMirtMailItemCtrl = "Prefebs/UI/Renewal Component/ui_item_mail_ctrl";
    public const string m_strMirtNoticeTitleItemCtrl = "Prefebs/UI/Renewal Component/ui_item_notice_title";
    public const string m_strMirtShopListItemCtrl = "Prefebs/UI/Renewal Component/ui_shop_list_item_ctrl";
    public const string m_strMirtPageDotCtrl = "Prefebs/UI/Renewal Component/ui_item_page_dot";
    public const string m_strMirtPackageShopTabItemCtrl = "Prefebs/UI/Renewal Component/ui_item_package_shop_tab";
    public const string m_strMirtPackageListItemCtrl = "Prefebs/UI/Renewal Component/ui_package_list_item_ctrl";
    public const string m_strMirtPackageSpecialTabItemCtrl = "Prefebs/UI/Renewal Component/ui_item_package_special_tab";
    public const string m_strMirtStatusInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_item_status_info";
    public const string m_strMirtGuideQuestVFX = "Prefebs/UI/Renewal Component/ui_item_guide_quest_vfx";
    public const string m_strMirtChatMessageItemCtrl = "Prefebs/UI/Renewal Component/ui_item_chat_message";
    public const string m_strMirtChatBlockItemCtrl = "Prefebs/UI/Renewal Component/ui_item_chat_block_info";
    public const string m_strMirtMainTooltipCtrl = "Prefebs/UI/Renewal Component/ui_tooltip";
    public const string m_strMirtSeasonRewardInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_item_season_reward_info";
    public const string m_strMirtCurrencyInfoItemCtrl = "Prefebs/UI/Renewal Component/ui_currency_info_item_ctrl";
    public const string m_strMirtEventMissionItemCtrl = "Prefebs/UI/Renewal Component/ui_item_event_mission_ctrl";
    /// <summary>
    /// Here the identifier alone is spelled Gwowth; the path reads growth. Renaming the identifier
    /// touches its users and leaves the asset as it is.
    /// </summary>
    public const string m_strMirtArtifactGwowthItemCtrl = "Prefebs/UI/Renewal Component/ui_item_artifact_growth_ctrl";
    public const string m_strMirtTitleRankingCtrl = "Prefebs/UI/Renewal Component/ui_item_title_ranking_ctrl";
    /// <summary>
    /// The one entry in this group without Mirt in its identifier, though it sits in Renewal
    /// Component all the same. The folder, not the prefix, decides which template is loaded.
    /// </summary>
    public const string m_strUIDamageFontCtrl = "Prefebs/UI/Renewal Component/ui_item_damage_ctrl";

    public const string m_strMirtQuestView = "Prefebs/UI/Side View/ui_sideview_quest";
    public const string m_strMirtMailView = "Prefebs/UI/Side View/ui_sideview_mail";
    public const string m_strMirtEventView = "Prefebs/UI/Side View/ui_sideview_event";

    /// <summary>
    /// The four items in this group repeat asset names found under Renewal Component, for example
    /// ui_stage_list_item_ctrl. The folder is what separates each pair, so an edit to one template
    /// does not reach its namesake.
    /// </summary>
    public const string m_strUIStageListItemCtrl = "Prefebs/UI/UI Component/ui_stage_list_item_ctrl";
    public const string m_strUISpawnRewardItemCtrl_Big = "Prefebs/UI/UI Component/ui_spawn_reward_item_ctrl_big";
    public const string m_strUISpawnRewardItemCtrl_Small = "Prefebs/UI/UI Component/ui_spawn_reward_item_ctrl_small";
    public const string m_strUIAttendanceItemCtrl = "Prefebs/UI/UI Component/ui_attendance_item_ctrl";

    /// <summary>Of disabled buttons.</summary>
    public const string m_strUIShaderGrayscale = "Shader/grayscale_1";
}
