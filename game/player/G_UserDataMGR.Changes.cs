/*
 * Pairs a record's device save with the flag that asks for its upload, so that code which has
 * changed a record needs one call for both. Neither half does its work at once: the save enters
 * the record in m_dicUnsaved until the store is flushed, and the flag stays up until the save
 * cycle looks at it. Call these after the change.
 */
namespace Lanternfall;

// After a change: the device keeps the record, and the next save cycle sends it to the server.
public partial class G_UserDataMGR
{
    internal void SaveAndFlagCurrency()
    {
        SaveUserCurrencyData();
        Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
    }

    internal void SaveAndFlagEquipment()
    {
        SaveUserEquipmentData();
        Server.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB = true;
    }

    internal void SaveAndFlagGrowth()
    {
        SaveUserGrowthData();
        Server.FLAG_UPDATE_USER_GROWTH_DATA_DB = true;
    }

    internal void SaveAndFlagMissions()
    {
        SaveUserMissionData();
        Server.FLAG_UPDATE_USER_MISSION_DATA_DB = true;
    }

    internal void SaveAndFlagShop()
    {
        SaveUserShopData();
        Server.FLAG_UPDATE_USER_SHOP_DATA_DB = true;
    }

    internal void SaveAndFlagStages()
    {
        SaveUserContentsStageData();
        Server.FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB = true;
    }

    internal void SaveAndFlagSkills()
    {
        SaveUserSkillOwnedData();
        Server.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = true;
    }

    internal void SaveAndFlagStats()
    {
        SaveUserStatData();
        Server.FLAG_UPDATE_USER_STAT_DATA_DB = true;
    }

    internal void SaveAndFlagAbilities()
    {
        SaveUserAbilityData();
        Server.FLAG_UPDATE_USER_ABILITY_DATA_DB = true;
    }

    /// <summary>
    /// Presets are kept in the record of equipped skills, apart from the owned skills of
    /// SaveAndFlagSkills, so a change to both needs both calls.
    /// </summary>
    internal void SaveAndFlagSkillPresets()
    {
        SaveUserSkillEquippedData();
        Server.FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB = true;
    }
}
