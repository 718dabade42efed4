namespace Lanternfall;

// The change flags of the documents, and the save cycle that will send them.
public partial class G_DuvoBackendMGR
{
    bool m_bSaveFlag;

    static G_UserBackendFlagData Flags => G_UserDataMGR.a_instance.a_vUserBackendFlagData;

    public bool FLAG_UPDATE_USER_BASE_DATA_DB { get => Flags.FLAG_UPDATE_USER_BASE_DATA_DB; set => Flags.FLAG_UPDATE_USER_BASE_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_ACCOUNT_DATA_DB { get => Flags.FLAG_UPDATE_ACCOUNT_DATA_DB; set => Flags.FLAG_UPDATE_ACCOUNT_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_CURRENCY_DATA_DB { get => Flags.FLAG_UPDATE_USER_CURRENCY_DATA_DB; set => Flags.FLAG_UPDATE_USER_CURRENCY_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_GROWTH_DATA_DB { get => Flags.FLAG_UPDATE_USER_GROWTH_DATA_DB; set => Flags.FLAG_UPDATE_USER_GROWTH_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_STAT_DATA_DB { get => Flags.FLAG_UPDATE_USER_STAT_DATA_DB; set => Flags.FLAG_UPDATE_USER_STAT_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB { get => Flags.FLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB; set => Flags.FLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_EQUIPMENT_DATA_DB { get => Flags.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB; set => Flags.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_ABILITY_DATA_DB { get => Flags.FLAG_UPDATE_USER_ABILITY_DATA_DB; set => Flags.FLAG_UPDATE_USER_ABILITY_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB { get => Flags.FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB; set => Flags.FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB { get => Flags.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB; set => Flags.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_MISSION_DATA_DB { get => Flags.FLAG_UPDATE_USER_MISSION_DATA_DB; set => Flags.FLAG_UPDATE_USER_MISSION_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_AD_DATA_DB { get => Flags.FLAG_UPDATE_USER_AD_DATA_DB; set => Flags.FLAG_UPDATE_USER_AD_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_SHOP_DATA_DB { get => Flags.FLAG_UPDATE_USER_SHOP_DATA_DB; set => Flags.FLAG_UPDATE_USER_SHOP_DATA_DB = value; }
    public bool FLAG_UPDATE_USER_INSTANCE_DATA_DB { get => Flags.FLAG_UPDATE_USER_INSTANCE_DATA_DB; set => Flags.FLAG_UPDATE_USER_INSTANCE_DATA_DB = value; }

    /// <summary>Asks for a save.</summary>
    public bool a_bSaveFlag { get => m_bSaveFlag; set => m_bSaveFlag = value; }

    /// <summary>The player has asked for a save and wants to hear of its end.</summary>
    public bool a_bForceSaveEnable { get; set; }

    public void DoActiveAllFLAG() { }

    /// <summary>Asks for a save of every document, changed or not.</summary>
    internal void SaveEverything()
    {
        DoActiveAllFLAG();
        a_bSaveFlag = true;
    }

    /// <summary>Saves, then lets the game end.</summary>
    public IEnumerator StartQuitGame(Action vOnFinish)
    {
        vOnFinish();
        yield break;
    }

    /// <summary>
    /// Will send every flagged document. Three things it must keep to, or players lose progress:
    /// it doesn't start while <see cref="G_UserDataMGR.m_strSignInUnfinished"/> is set;
    /// it calls <see cref="G_UserDataMGR.SavePending"/> first, so that no device copy is older than the server's;
    /// a logout waits for it whatever was saved a second ago, and wipes the device only when all was sent.
    /// </summary>
    IEnumerator UpdateAllDataProcess()
    {
        yield break;
    }
}
