using System.Runtime.CompilerServices;

namespace Lanternfall;

// What has changed goes to the server: a change raises the flag of its document, a save sends the flagged ones.
public partial class G_DuvoBackendMGR
{
    /// <summary>Seconds that a player who wants to go waits for a server that doesn't answer.</summary>
    const float m_fLongestFarewell = 10;

    bool m_bSaveFlag, m_bSaveProtocolState, m_bLeaving;
    float m_fSaveTimer;
    Routine? m_vUpdateAllSaveEnumerator;
    DateTime m_vLastAllSaveTime;

    /// <summary>Flags that were raised while their document was under way: it has changed again.</summary>
    readonly HashSet<string> m_vRaised = [];

    static G_UserBackendFlagData Flags => Player.a_vUserBackendFlagData;

    public bool FLAG_UPDATE_USER_BASE_DATA_DB { get => Flags.FLAG_UPDATE_USER_BASE_DATA_DB; set => Flags.FLAG_UPDATE_USER_BASE_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_ACCOUNT_DATA_DB { get => Flags.FLAG_UPDATE_ACCOUNT_DATA_DB; set => Flags.FLAG_UPDATE_ACCOUNT_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_CURRENCY_DATA_DB { get => Flags.FLAG_UPDATE_USER_CURRENCY_DATA_DB; set => Flags.FLAG_UPDATE_USER_CURRENCY_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_GROWTH_DATA_DB { get => Flags.FLAG_UPDATE_USER_GROWTH_DATA_DB; set => Flags.FLAG_UPDATE_USER_GROWTH_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_STAT_DATA_DB { get => Flags.FLAG_UPDATE_USER_STAT_DATA_DB; set => Flags.FLAG_UPDATE_USER_STAT_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB { get => Flags.FLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB; set => Flags.FLAG_UPDATE_USER_GAME_PROGRESS_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_EQUIPMENT_DATA_DB { get => Flags.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB; set => Flags.FLAG_UPDATE_USER_EQUIPMENT_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_ABILITY_DATA_DB { get => Flags.FLAG_UPDATE_USER_ABILITY_DATA_DB; set => Flags.FLAG_UPDATE_USER_ABILITY_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB { get => Flags.FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB; set => Flags.FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB { get => Flags.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB; set => Flags.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_MISSION_DATA_DB { get => Flags.FLAG_UPDATE_USER_MISSION_DATA_DB; set => Flags.FLAG_UPDATE_USER_MISSION_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_AD_DATA_DB { get => Flags.FLAG_UPDATE_USER_AD_DATA_DB; set => Flags.FLAG_UPDATE_USER_AD_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_SHOP_DATA_DB { get => Flags.FLAG_UPDATE_USER_SHOP_DATA_DB; set => Flags.FLAG_UPDATE_USER_SHOP_DATA_DB = Note(value); }
    public bool FLAG_UPDATE_USER_INSTANCE_DATA_DB { get => Flags.FLAG_UPDATE_USER_INSTANCE_DATA_DB; set => Flags.FLAG_UPDATE_USER_INSTANCE_DATA_DB = Note(value); }

    bool Note(bool bValue, [CallerMemberName] string strFlag = "")
    {
        if (bValue)
            m_vRaised.Add(strFlag);
        return bValue;
    }

    /// <summary>In the order in which they are sent.</summary>
    (string Flag, Func<bool> IsUp, Action<bool> Set, Action<Action<GT_DuvoServerResultCode>> Upload)[] FlaggedDocuments => field ??=
    [
        (nameof(FLAG_UPDATE_USER_BASE_DATA_DB), () => FLAG_UPDATE_USER_BASE_DATA_DB, bUp => FLAG_UPDATE_USER_BASE_DATA_DB = bUp, UpdateUserBaseData),
        (nameof(FLAG_UPDATE_USER_ACCOUNT_DATA_DB), () => FLAG_UPDATE_USER_ACCOUNT_DATA_DB, bUp => FLAG_UPDATE_USER_ACCOUNT_DATA_DB = bUp, UpdateUserAccountData),
        (nameof(FLAG_UPDATE_USER_CURRENCY_DATA_DB), () => FLAG_UPDATE_USER_CURRENCY_DATA_DB, bUp => FLAG_UPDATE_USER_CURRENCY_DATA_DB = bUp, UpdateUserCurrencyData),
        (nameof(FLAG_UPDATE_USER_GROWTH_DATA_DB), () => FLAG_UPDATE_USER_GROWTH_DATA_DB, bUp => FLAG_UPDATE_USER_GROWTH_DATA_DB = bUp, UpdateUserGrowthData),
        (nameof(FLAG_UPDATE_USER_STAT_DATA_DB), () => FLAG_UPDATE_USER_STAT_DATA_DB, bUp => FLAG_UPDATE_USER_STAT_DATA_DB = bUp, UpdateUserStatData),
        (nameof(FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB), () => FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB, bUp => FLAG_UPDATE_USER_CONTENTS_STAGE_DATA_DB = bUp, UpdateUserContentsStageData),
        (nameof(FLAG_UPDATE_USER_EQUIPMENT_DATA_DB), () => FLAG_UPDATE_USER_EQUIPMENT_DATA_DB, bUp => FLAG_UPDATE_USER_EQUIPMENT_DATA_DB = bUp, UpdateUserEquipmentData),
        (nameof(FLAG_UPDATE_USER_ABILITY_DATA_DB), () => FLAG_UPDATE_USER_ABILITY_DATA_DB, bUp => FLAG_UPDATE_USER_ABILITY_DATA_DB = bUp, UpdateUserAbilityData),
        (nameof(FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB), () => FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB, bUp => FLAG_UPDATE_USER_SKILL_EQUIPPED_DATA_DB = bUp, UpdateUserSkillEquippedData),
        (nameof(FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB), () => FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB, bUp => FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = bUp, UpdateUserSkillOwnedData),
        (nameof(FLAG_UPDATE_USER_MISSION_DATA_DB), () => FLAG_UPDATE_USER_MISSION_DATA_DB, bUp => FLAG_UPDATE_USER_MISSION_DATA_DB = bUp, UpdateUserMissionData),
        (nameof(FLAG_UPDATE_USER_AD_DATA_DB), () => FLAG_UPDATE_USER_AD_DATA_DB, bUp => FLAG_UPDATE_USER_AD_DATA_DB = bUp, UpdateUserAdData),
        (nameof(FLAG_UPDATE_USER_SHOP_DATA_DB), () => FLAG_UPDATE_USER_SHOP_DATA_DB, bUp => FLAG_UPDATE_USER_SHOP_DATA_DB = bUp, UpdateUserShopData),
        (nameof(FLAG_UPDATE_USER_INSTANCE_DATA_DB), () => FLAG_UPDATE_USER_INSTANCE_DATA_DB, bUp => FLAG_UPDATE_USER_INSTANCE_DATA_DB = bUp, UpdateUserInstanceData),
    ];

    /// <summary>Whether the last save has left anything out. What was changed meanwhile doesn't count: the fight goes on.</summary>
    public bool a_bUnsaved { get; private set; }

    public bool a_bSaving => m_bSaveProtocolState;

    /// <summary>The game ends with the save that runs.</summary>
    public bool a_bLeaving => m_bLeaving;

    /// <summary>Asks for a save, which begins at once when it can.</summary>
    public bool a_bSaveFlag
    {
        get => m_bSaveFlag;
        set
        {
            m_bSaveFlag = value;
            StepSaveCycle();
        }
    }

    /// <summary>Every document was flagged for a save.</summary>
    public bool a_bForceSaveFlag { get; set; }

    /// <summary>The player has asked for a save and wants to hear of its end.</summary>
    public bool a_bForceSaveEnable { get; set; }

    protected override void OnFixedStep() => StepSaveCycle();

    void StepSaveCycle()
    {
        // Until the sign-in is through, the device may hold another player than this run.
        if (!m_bSyncEnable || m_bSigningIn)
            return;
        if (m_bInitComplete && (m_fSaveTimer += Time.FixedStep) > G_Constant.m_fForceSaveTimerInterval)
        {
            m_fSaveTimer = 0;
            m_bSaveFlag = true;
            Player.a_vUserBaseData.m_strDeviceToken = Host.Current.Device.UniqueId;
            Player.SaveUserBaseData();
            FLAG_UPDATE_USER_ACCOUNT_DATA_DB = true;
            EditorLog("Force Save By Timer");
        }
        if (!m_bSaveFlag || Unfinished.Length > 0)
            return;
        m_bSaveFlag = false;
        m_bSaveProtocolState = a_bUnsaved = true;
        m_vUpdateAllSaveEnumerator?.Stop();
        m_vUpdateAllSaveEnumerator = StartRoutine(UpdateAllDataProcess());
    }

    IEnumerator UpdateAllDataProcess()
    {
        if (!m_bConnectionState || !CheckCommonRequestCondition())
        {
            EndSave();
            yield break;
        }
        // Either way: a clock that was set back must not end all saving.
        if ((Time.UtcNow - m_vLastAllSaveTime).Duration() < TimeSpan.FromSeconds(1))
        {
            EditorLog("Save Skiped By Small Interval");
            EndSave();
            yield break;
        }
        // Not in the middle of the deed that asks for it, or the server gets one half of it.
        yield return Wait.EndOfFrame;
        bool bAll = true;
        foreach (var vDocument in FlaggedDocuments)
        {
            if (!vDocument.IsUp())
                continue;
            var eLast = GT_DuvoServerResultCode.Success;
            yield return WaitForRequest(vAnswered =>
            {
                m_vRaised.Remove(vDocument.Flag);
                vDocument.Upload(eCode => vAnswered(eLast = eCode));
            });
            bAll &= m_eProtocolState == GT_ProtocolState.Success;
            // The others would fare no better without an answer, or on a full disk, and somebody may wait for the end.
            if (eLast == GT_DuvoServerResultCode.HttpOrNetworkError || eLast != GT_DuvoServerResultCode.Success && Host.Current.Store.Refused > 0)
                break;
            // The flag stays up until the server has what it stands for: also for the next run, should this one end here.
            if (m_eProtocolState == GT_ProtocolState.Success && !m_vRaised.Contains(vDocument.Flag))
                vDocument.Set(false);
        }
        Player.SaveUserBackendFlagData();
        m_vLastAllSaveTime = Time.UtcNow;
        a_bUnsaved = !bAll;
        EndSave();
    }

    void EndSave()
    {
        a_bForceSaveEnable &= !a_bUnsaved;
        News.SaveAwaited(false);
        m_bSaveProtocolState = false;
    }

    public void DoActiveAllFLAG()
    {
        a_bForceSaveFlag = true;
        try
        {
            foreach (var vDocument in FlaggedDocuments)
                vDocument.Set(true);
        }
        catch (NullReferenceException vFault)
        {
            EndGame("text_key_server_error_title", G_Text.Get("text_key_server_error_forbidden_private_table") + vFault.Message);
        }
    }

    /// <summary>Asks for a save of every document, changed or not.</summary>
    /// <param name="bAtOnce">Also when the last save has only just ended: for those who wipe the device next.</param>
    internal void SaveEverything(bool bAtOnce = false)
    {
        if (bAtOnce)
            m_vLastAllSaveTime = default;
        DoActiveAllFLAG();
        a_bSaveFlag = true;
    }

    /// <summary>For the player who asks: he waits, and is told once the server has everything.</summary>
    public void SaveForPlayer()
    {
        News.SaveAwaited(true);
        a_bForceSaveEnable = m_bSyncEnable;
        SaveEverything(bAtOnce: true);
    }

    /// <summary>Saves every document. Afterwards <see cref="a_bUnsaved"/> tells whether the server has them all.</summary>
    public IEnumerator ForceSave(Action vOnFinish)
    {
        SaveEverything(bAtOnce: true);
        yield return Wait.Until(() => !m_bSaveProtocolState);
        vOnFinish();
    }

    /// <summary>Saves, then lets the game end. What doesn't reach the server in time stays flagged on the device.</summary>
    public IEnumerator StartQuitGame(Action vOnFinish)
    {
        m_bLeaving = true;
        News.Leaving();
        SaveEverything();
        double dEnd = Time.RealNow + m_fLongestFarewell;
        yield return Wait.Until(() => !m_bSaveProtocolState || Time.RealNow >= dEnd);
        vOnFinish();
    }

    /// <summary>The window's own button saves as the game's does. Who presses it again doesn't want to wait.</summary>
    bool SaveBeforeClosing()
    {
        if (m_bLeaving || !m_bSyncEnable || !m_bConnectionState || !CheckCommonRequestCondition() || !G_GameMGR.a_instance.a_bInitComplete)
            return false;
        StartRoutine(StartQuitGame(Host.Current.Quit));
        return true;
    }
}
