/*
 * Pairs a public field with a property for each document, and the property setters share the
 * helper Set. Raising a flag through its property stores it and saves the record, whereas writing
 * the field, Clear or SetAll changes memory only and leaves the saving to the caller. The flags do
 * not affect one another. A new document needs a field, a property and a place in the chain inside
 * SetAll.
 */
namespace Lanternfall;

/// <summary>
/// Which documents have changed since their last upload. Kept on the device, so that a change made right
/// before a crash is still sent after the next start: raising a flag saves the record, lowering it waits
/// for the end of the save cycle.
/// </summary>
public class G_UserBackendFlagData
{
    /// <summary>
    /// Assigning one of these fields directly goes round the save in Set. Use the property when the
    /// change has to outlive a restart.
    /// </summary>
    public bool m_bFLAG_UPDATE_ACCOUNT_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_BASE_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_CURRENCY_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_GROWTH_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_STAT_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_INSTANCE_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_EQUIPMENT_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_SKILL_OWNED_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_ABILITY_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_PET_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_MISSION_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_ATTENDANCE_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_AD_DATA_DB;
    public bool m_bFLAG_UPDATE_USER_SHOP_DATA_DB;

    /// <summary>
    /// Setting true twice in a row saves once, so callers may raise a flag after each small change
    /// at little cost.
    /// </summary>
    public bool FLAG_UPDATE_ACCOUNT_DATA_DB { get => m_bFLAG_UPDATE_ACCOUNT_DATA_DB; set => Set(ref m_bFLAG_UPDATE_ACCOUNT_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_BASE_DATA_DB { get => m_bFLAG_UPDATE_USER_BASE_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_BASE_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_CURRENCY_DATA_DB { get => m_bFLAG_UPDATE_USER_CURRENCY_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_CURRENCY_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_GROWTH_DATA_DB { get => m_bFLAG_UPDATE_USER_GROWTH_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_GROWTH_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_STAT_DATA_DB { get => m_bFLAG_UPDATE_USER_STAT_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_STAT_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_INSTANCE_DATA_DB { get => m_bFLAG_UPDATE_USER_INSTANCE_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_INSTANCE_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_EQUIPMENT_DATA_DB { get => m_bFLAG_UPDATE_USER_EQUIPMENT_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_EQUIPMENT_DATA_DB, value); }
    /// <summary>
    /// Equipped and owned skills have separate flags, so a change that touches both has to raise
    /// both.
    /// </summary>
    public bool FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB { get => m_bFLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB { get => m_bFLAG_UPDATE_USER_SKILL_OWNED_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_SKILL_OWNED_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_ABILITY_DATA_DB { get => m_bFLAG_UPDATE_USER_ABILITY_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_ABILITY_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_PET_DATA_DB { get => m_bFLAG_UPDATE_USER_PET_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_PET_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB { get => m_bFLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_MISSION_DATA_DB { get => m_bFLAG_UPDATE_USER_MISSION_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_MISSION_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_ATTENDANCE_DATA_DB { get => m_bFLAG_UPDATE_USER_ATTENDANCE_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_ATTENDANCE_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_AD_DATA_DB { get => m_bFLAG_UPDATE_USER_AD_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_AD_DATA_DB, value); }
    public bool FLAG_UPDATE_USER_SHOP_DATA_DB { get => m_bFLAG_UPDATE_USER_SHOP_DATA_DB; set => Set(ref m_bFLAG_UPDATE_USER_SHOP_DATA_DB, value); }

    /// <summary>
    /// Takes the field by reference, so the comparison, the store and the save are written once for
    /// all the properties.
    /// </summary>
    static void Set(ref bool bFlag, bool bValue)
    {
        // Worked out before the store, since afterwards the old value is gone. Only false to true
        // counts as a rise; true to true and true to false do not.
        bool bRises = bValue && !bFlag;
        // Stored ahead of the save, so that the saved record already holds the raised flag.
        bFlag = bValue;
        // A lowered flag stays up in the device copy until the next save. A crash in between
        // therefore costs a repeated upload, not a lost change.
        if (bRises)
            Player.SaveUserBackendFlagData();
    }

    /// <summary>Lowers all flags without saving.</summary>
    public void Clear() => SetAll(false);

    /// <summary>Without saving.</summary>
    public void SetAll(bool bUp)
    {
        // Writes the fields, because going through the properties would save 16 times when all
        // flags rise from false. After SetAll(true), setting a property to true is no longer a
        // rise and saves nothing, so the caller has to save the record itself. A flag left out of
        // this chain would stay up after Clear.
        m_bFLAG_UPDATE_ACCOUNT_DATA_DB = m_bFLAG_UPDATE_USER_BASE_DATA_DB = m_bFLAG_UPDATE_USER_CURRENCY_DATA_DB =
            m_bFLAG_UPDATE_USER_GROWTH_DATA_DB = m_bFLAG_UPDATE_USER_STAT_DATA_DB = m_bFLAG_UPDATE_USER_INSTANCE_DATA_DB =
            m_bFLAG_UPDATE_USER_EQUIPMENT_DATA_DB = m_bFLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB =
            m_bFLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = m_bFLAG_UPDATE_USER_ABILITY_DATA_DB = m_bFLAG_UPDATE_USER_PET_DATA_DB =
            m_bFLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB = m_bFLAG_UPDATE_USER_MISSION_DATA_DB =
            m_bFLAG_UPDATE_USER_ATTENDANCE_DATA_DB = m_bFLAG_UPDATE_USER_AD_DATA_DB = m_bFLAG_UPDATE_USER_SHOP_DATA_DB = bUp;
    }
}
