namespace Lanternfall;

/// <summary>
/// The device copies of the records. Saving a record only marks it: its text is made when the store is next
/// flushed, so that a kill costs no serialisation. What is marked is written before the same key is read.
/// </summary>
public partial class G_UserDataMGR
{
    const string strLanguageKey = "GameLanguage", strServerIndexKey = "GameServerIndex";

    /// <summary>
    /// Set while a first sign-in isn't through. "load": the server's copy of the records counts as newest.
    /// </summary>
    public const string strSignInUnfinished = "SignInUnfinished";

    readonly Dictionary<string, object> m_dicUnsaved = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        m_bNullReferenceExceptionOccurred = false;
        Host.Current.Store.Flushing += WriteUnsaved;
    }

    protected override void OnDestroyed()
    {
        SavePending();
        WriteUnsaved();
        Host.Current.Store.Flushing -= WriteUnsaved;
        base.OnDestroyed();
    }

    protected override void OnPaused(bool bPaused)
    {
        if (bPaused)
            SavePending();
    }

    /// <summary>
    /// Saves what waits for the deferred save. To be called before an upload: the device copies must never
    /// be older than what the server has.
    /// </summary>
    public void SavePending()
    {
        if (!m_bFlag_UserSaveByKillMonster)
            return;
        SaveUserMissionData();
        SaveUserAccountData();
        m_bFlag_UserSaveByKillMonster = false;
    }

    T Load<T>(string strKey) where T : new()
    {
        Write(strKey);
        var vStore = Host.Current.Store;
        string strCopy = vStore.GetText(strKey);
        if (strCopy.Length == 0)
            return new T();
        try
        {
            return G_RecordCopy.Read<T>(strCopy);
        }
        catch (Exception vFault) when (vFault is FormatException or System.Text.Json.JsonException or NotSupportedException)
        {
            SetAside(strKey, strCopy, vFault);
            return new T();
        }
    }

    /// <summary>
    /// A copy that can't be read is kept under a key of its own, and the server's records are asked for:
    /// otherwise the next save would replace a player's progress by nothing.
    /// </summary>
    static void SetAside(string strKey, string strCopy, Exception vFault)
    {
        var vStore = Host.Current.Store;
        string strAside = $"{strKey}.unreadable";
        for (int i = 2; vStore.Has(strAside) && vStore.GetText(strAside) != strCopy; i++)
            strAside = $"{strKey}.unreadable{i}";
        vStore.Set(strAside, strCopy);
        vStore.Delete(strKey);
        vStore.Set(strSignInUnfinished, "load");
        vStore.Flush();
        Log.Error($"G_UserDataMGR :: Load :: the device copy {strKey} can't be read and is kept as {strAside} :: {vFault.GetType().Name}");
    }

    void Save<T>(string strKey, ref T? vSlot, Func<T> vLoad) where T : class
    {
        if (m_bNullReferenceExceptionOccurred)
            return;
        if (vSlot is not null)
        {
            m_dicUnsaved[strKey] = vSlot;
            return;
        }
        // A save before any load would write nothing over the player's record.
        vSlot = vLoad();
        a_bNullReferenceExceptionOccurred = true;
    }

    void WriteUnsaved()
    {
        foreach (string strKey in m_dicUnsaved.Keys.ToArray())
            Write(strKey);
    }

    void Write(string strKey)
    {
        if (!m_dicUnsaved.Remove(strKey, out object? vRecord) || m_bNullReferenceExceptionOccurred)
            return;
        try
        {
            Host.Current.Store.Set(strKey, G_RecordCopy.Write(vRecord));
        }
        catch (Exception vFault)
        {
            Log.Error($"G_UserDataMGR :: Save :: {strKey} :: {vFault}");
            a_bNullReferenceExceptionOccurred = true;
        }
    }

    void Forget(string strKey)
    {
        m_dicUnsaved.Remove(strKey);
        Host.Current.Store.Delete(strKey);
    }

    public G_UserBackendFlagData LoadUserBackendFlagData() => Load<G_UserBackendFlagData>("UserBackendFlagData");
    public G_UserLocalData LoadUserLocalData() => Load<G_UserLocalData>("UserLocalData");
    public G_UserBaseData LoadUserBaseData() => Load<G_UserBaseData>("UserBaseData");
    public G_UserAccountData LoadUserAccountData() => Load<G_UserAccountData>("UserAccountData");
    public G_UserSkillOwnedData LoadUserSkillOwnedData() => Load<G_UserSkillOwnedData>("UserSkillOwnedData");
    public G_UserEquipmentData LoadUserEquipmentData() => Load<G_UserEquipmentData>("UserEquipmentData");
    public G_UserAbilityData LoadUserAbilityData() => Load<G_UserAbilityData>("UserAbilityData");
    public G_UserContentsStageData LoadUserContentsStageData() => Load<G_UserContentsStageData>("UserGameProgressData");
    public G_UserMissionData LoadUserMissionData() => Load<G_UserMissionData>("UserMissionData");
    public G_UserShopData LoadUserShopData() => Load<G_UserShopData>("UserShopData");
    public G_UserADData LoadUserAdData() => Load<G_UserADData>("UserAD");
    public G_UserRankingData LoadUserRankingData() => Load<G_UserRankingData>("UserRankingData");
    public G_UserAttendanceData LoadUserAttendanceData() => Load<G_UserAttendanceData>("UserAttendance");

    public G_UserOptionData LoadUserOptionData()
    {
        var vRecord = Load<G_UserOptionData>("UserOptionData");
        vRecord.FillMissing();
        return vRecord;
    }

    public G_UserCurrencyData LoadUserCurrencyData()
    {
        bool bStored = IsStored("UserCurrencyData");
        var vRecord = Load<G_UserCurrencyData>("UserCurrencyData");
        if (!bStored)
            return vRecord;
        // Currencies that came later than the copy.
        var vServer = G_DuvoBackendMGR.a_instance;
        vServer.FLAG_UPDATE_USER_CURRENCY_DATA_DB = false;
        for (var eType = GT_CurrencyType.Talent; eType <= GT_CurrencyType.ArtifactPiece; eType++)
            if (vRecord.AddNewCurrency(eType))
                vServer.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        if (vRecord.AddNewCurrency(GT_CurrencyType.Ticket_HallOfTrial))
            vServer.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        m_bNewCurrencyDataAdd |= vServer.FLAG_UPDATE_USER_CURRENCY_DATA_DB;
        return vRecord;
    }

    public G_UserGrowthData LoadUserGrowthData()
    {
        var vRecord = Load<G_UserGrowthData>("UserGrowthData");
        if (vRecord.m_dicCoreRunes is null || vRecord.m_dicPartsRunes is null)
            G_GameMGR.a_instance.a_bUpdateRuneInfo = true;
        vRecord.m_dicCoreRunes ??= [];
        vRecord.m_dicPartsRunes ??= [];
        return vRecord;
    }

    public G_UserStatData LoadUserStatData()
    {
        bool bStored = IsStored("UserStatData");
        var vRecord = Load<G_UserStatData>("UserStatData");
        if (!bStored)
            return vRecord;
        if (vRecord.m_dicArtifactStatData is null)
        {
            G_DuvoBackendMGR.a_instance.FLAG_UPDATE_USER_STAT_DATA_DB = true;
            m_bNewStatDataAdd = true;
        }
        vRecord.CheckAndCreateFirstData();
        return vRecord;
    }

    public G_UserSkillEquippedData LoadUserSkillEquippedData()
    {
        var vRecord = Load<G_UserSkillEquippedData>("UserSkillEquippedData");
        vRecord.CheckAndCreateFirstData();
        return vRecord;
    }

    bool IsStored(string strKey) => m_dicUnsaved.ContainsKey(strKey) || Host.Current.Store.GetText(strKey).Length > 0;

    public void SaveUserBackendFlagData() => Save("UserBackendFlagData", ref m_vUserBackendFlagData, LoadUserBackendFlagData);
    public void SaveUserOptionData() => Save("UserOptionData", ref m_vUserOptionData, LoadUserOptionData);
    public void SaveUserLocalData() => Save("UserLocalData", ref m_vUserLocalData, LoadUserLocalData);
    public void SaveUserBaseData() => Save("UserBaseData", ref m_vUserBaseData, LoadUserBaseData);
    public void SaveUserAccountData() => Save("UserAccountData", ref m_vUserAccountData, LoadUserAccountData);
    public void SaveUserCurrencyData() => Save("UserCurrencyData", ref m_vUserCurrencyData, LoadUserCurrencyData);
    public void SaveUserGrowthData() => Save("UserGrowthData", ref m_vUserGrowthData, LoadUserGrowthData);
    public void SaveUserStatData() => Save("UserStatData", ref m_vUserStatData, LoadUserStatData);
    public void SaveUserSkillOwnedData() => Save("UserSkillOwnedData", ref m_vUserSkillOwnedData, LoadUserSkillOwnedData);
    public void SaveUserSkillEquippedData() => Save("UserSkillEquippedData", ref m_vUserSkillEquippedData, LoadUserSkillEquippedData);
    public void SaveUserEquipmentData() => Save("UserEquipmentData", ref m_vUserEquipmentData, LoadUserEquipmentData);
    public void SaveUserAbilityData() => Save("UserAbilityData", ref m_vUserAbilityData, LoadUserAbilityData);
    public void SaveUserContentsStageData() => Save("UserGameProgressData", ref m_vUserContentsStageData, LoadUserContentsStageData);
    public void SaveUserMissionData() => Save("UserMissionData", ref m_vUserMissionData, LoadUserMissionData);
    public void SaveUserShopData() => Save("UserShopData", ref m_vUserShopData, LoadUserShopData);
    public void SaveUserADData() => Save("UserAD", ref m_vUserADData, LoadUserAdData);
    public void SaveUserRankingData() => Save("UserRankingData", ref m_vUserRankingData, LoadUserRankingData);
    public void SaveUserAttendanceData() => Save("UserAttendance", ref m_vUserAttendanceData, LoadUserAttendanceData);

    public void LoadUserLanguageData()
    {
        var vStore = Host.Current.Store;
        if (!vStore.Has(strLanguageKey))
            vStore.Set(strLanguageKey, (int)SystemLanguages.OfDevice);
        m_eSystemLanguage = (SystemLanguage)vStore.GetNumber(strLanguageKey);
    }

    public void SaveUserLanguageData(SystemLanguage eLanguage)
    {
        m_eSystemLanguage = eLanguage;
        Host.Current.Store.Set(strLanguageKey, (int)eLanguage);
    }

    public void LoadUserServerIndexData() =>
        m_eServerIndex = (GT_ServerIndex)Host.Current.Store.GetNumber(strServerIndexKey, (int)GT_ServerIndex.None);

    public void SaveUserServerIndexData(GT_ServerIndex eServerIndex)
    {
        m_eServerIndex = eServerIndex;
        Host.Current.Store.Set(strServerIndexKey, (int)eServerIndex);
        Host.Current.Store.Flush();
    }
}
