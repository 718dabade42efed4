/*
 * Moves the player's records between memory and the device's key-value store. A save puts the
 * record into m_dicUnsaved; the store's Flushing event then runs WriteUnsaved, which turns what is
 * marked into text. A load first writes a waiting mark for its key, then reads the text, and gives
 * a new record when there is none or it can't be read. Some loaders also fill in what an older
 * copy lacks. Language and server index go past the marks, straight to the store. OnCreated must
 * have subscribed before flushes can write anything.
 */
namespace Lanternfall;

/// <summary>
/// The device copies of the records. Saving a record only marks it: its text is made when the store is next
/// flushed, so that a kill costs no serialisation. What is marked is written before the same key is read.
/// </summary>
public partial class G_UserDataMGR
{
    /// <summary>Set while a sign-in isn't through; G_DuvoBackendMGR.SignInLoad.cs tells what it may say.</summary>
    public const string m_strSignInUnfinished = "SignInUnfinished";

    /// <summary>
    /// Save key to the live record, not to a snapshot: changes made between the save and the flush
    /// are written too. Saving one key ten times leaves one entry and costs one serialisation.
    /// </summary>
    readonly Dictionary<string, object> m_dicUnsaved = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        m_bNullReferenceExceptionOccurred = false;
        // Without this subscription, marks would be written only when their key is loaded or the
        // manager is destroyed.
        Host.Current.Store.Flushing += WriteUnsaved;
    }

    protected override void OnDestroyed()
    {
        // SavePending only adds marks, so it has to come before WriteUnsaved. The handler is
        // removed last, when nothing is left to write.
        SavePending();
        WriteUnsaved();
        Host.Current.Store.Flushing -= WriteUnsaved;
        base.OnDestroyed();
    }

    protected override void OnPaused(bool bPaused)
    {
        // This marks the mission and account records; their text is still made at the next flush.
        if (bPaused)
            SavePending();
    }

    /// <summary>
    /// Saves what waits for the deferred save. To be called before an upload: the device copies must never
    /// be older than what the server has.
    /// </summary>
    public void SavePending()
    {
        // The flag stands for mission and account changes whose save was put off. While it is down
        // there is nothing to mark, so calling this often costs nothing.
        if (!m_bFlag_UserSaveByKillMonster)
            return;
        SaveUserMissionData();
        SaveUserAccountData();
        m_bFlag_UserSaveByKillMonster = false;
    }

    T Load<T>(string strKey) where T : new()
    {
        // The store may hold an older text than a record that is still marked. Writing that one
        // key first makes the load see the latest save.
        Write(strKey);
        string strCopy = Host.Current.Store.GetText(strKey);
        // An absent copy shows as empty text and simply means a new record; only text that fails
        // to parse goes to SetAside.
        if (strCopy.Length == 0)
            return new T();
        try
        {
            return G_RecordCopy.Read<T>(strCopy);
        }
        catch (Exception vFault)
        {
            var vRecord = new T();
            SetAside(strKey, strCopy, vFault, vRecord is IServerDocument);
            return vRecord;
        }
    }

    /// <summary>
    /// A copy that can't be read is kept under a key of its own, and the server's records are asked for:
    /// otherwise the next save would replace a player's progress by nothing. What the server doesn't have,
    /// such as the options, is no reason to go back to its records.
    /// </summary>
    static void SetAside(string strKey, string strCopy, Exception vFault, bool bOnServer)
    {
        var vStore = Host.Current.Store;
        string strAside = $"{strKey}.unreadable";
        // Looks for a key that is free or already holds this very text. If "X.unreadable" holds
        // another text, "X.unreadable2" is tried, then "X.unreadable3"; the same broken copy met
        // twice takes up one key only.
        for (int i = 2; vStore.Has(strAside) && vStore.GetText(strAside) != strCopy; i++)
            strAside = $"{strKey}.unreadable{i}";
        // Kept under the new key before the old one is deleted, so the text is in the store at
        // each moment.
        vStore.Set(strAside, strCopy);
        vStore.Delete(strKey);
        if (bOnServer)
            vStore.Set(m_strSignInUnfinished, "load");
        // The flush also writes the other marked records. It can't bring this key back, because
        // Load has already taken its mark out.
        vStore.Flush();
        EditorLog($"G_UserDataMGR :: Load :: the device copy {strKey} can't be read and is kept as {strAside} :: {vFault.GetType().Name}", 2);
    }

    /// <summary>
    /// Marks the record in the slot for the next flush. An empty slot means that nothing was
    /// loaded: then the error flag goes up, the slot is filled from the device, and nothing is
    /// marked. While the flag is up, saves are ignored, so the device copies keep their last good
    /// state.
    /// </summary>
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
        a_bNullReferenceExceptionOccurred = true;
        vSlot = vLoad();
    }

    void WriteUnsaved()
    {
        // The keys are copied first, since Write takes entries out of the dictionary during the
        // loop.
        foreach (string strKey in m_dicUnsaved.Keys.ToArray())
            Write(strKey);
    }

    // Also after the fatal save error: what was saved before it belongs together.
    void Write(string strKey)
    {
        // The mark is taken out before the text is made, so a record that can't be serialised is
        // tried once and not again at each flush. In that case Set isn't reached, the previous
        // device copy stays, and the error flag stops further saves.
        if (!m_dicUnsaved.Remove(strKey, out object? vRecord))
            return;
        try
        {
            Host.Current.Store.Set(strKey, G_RecordCopy.Write(vRecord));
        }
        catch (Exception vFault)
        {
            EditorLog($"G_UserDataMGR :: Save :: {strKey} :: {vFault}", 2);
            a_bNullReferenceExceptionOccurred = true;
        }
    }

    void Forget(string strKey)
    {
        // Deleting the copy alone wouldn't be enough: the mark would write it again at the next
        // flush.
        m_dicUnsaved.Remove(strKey);
        Host.Current.Store.Delete(strKey);
    }

    public G_UserBackendFlagData LoadUserBackendFlagData()
    {
        const string strKey = G_Constant.m_strSAVE_KEY_UserBackendFlagData;
        // Asked before and after the load, because SetAside deletes a copy that can't be read.
        // Stored before and gone afterwards therefore means unreadable, while a new player's
        // missing copy is false both times and raises no flags.
        bool bStored = IsStored(strKey);
        var vRecord = Load<G_UserBackendFlagData>(strKey);
        // Nobody knows any more what is unsent: everything may be.
        if (bStored && !IsStored(strKey))
        {
            vRecord.SetAll(true);
            m_dicUnsaved[strKey] = vRecord;
        }
        return vRecord;
    }

    /// <summary>
    /// The plain loaders only return the record; putting it into its slot is left to the caller, as
    /// Save does for an empty slot.
    /// </summary>
    public G_UserLocalData LoadUserLocalData() => Load<G_UserLocalData>(G_Constant.m_strSAVE_KEY_UserLocalData);
    public G_UserBaseData LoadUserBaseData() => Load<G_UserBaseData>(G_Constant.m_strSAVE_KEY_UserBaseData);
    public G_UserAccountData LoadUserAccountData() => Load<G_UserAccountData>(G_Constant.m_strSAVE_KEY_UserAccountData);
    public G_UserSkillOwnedData LoadUserSkillOwnedData() => Load<G_UserSkillOwnedData>(G_Constant.m_strSAVE_KEY_UserSkillOwnedData);
    public G_UserEquipmentData LoadUserEquipmentData() => Load<G_UserEquipmentData>(G_Constant.m_strSAVE_KEY_UserEquipmentData);
    public G_UserAbilityData LoadUserAbilityData() => Load<G_UserAbilityData>(G_Constant.m_strSAVE_KEY_UserAbilityData);
    public G_UserContentsStageData LoadUserContentsStageData() => Load<G_UserContentsStageData>(G_Constant.m_strSAVE_KEY_UserContentsStageData);
    public G_UserMissionData LoadUserMissionData() => Load<G_UserMissionData>(G_Constant.m_strSAVE_KEY_UserMissionData);
    public G_UserShopData LoadUserShopData() => Load<G_UserShopData>(G_Constant.m_strSAVE_KEY_UserShopData);
    public G_UserRankingData LoadUserRankingData() => Load<G_UserRankingData>(G_Constant.m_strSAVE_KEY_UserRankingData);
    public G_UserAttendanceData LoadUserAttendanceData() => Load<G_UserAttendanceData>(G_Constant.m_strSAVE_KEY_UserAttendanceData);

    public G_UserADData LoadUserAdData()
    {
        var vRecord = Load<G_UserADData>(G_Constant.m_strSAVE_KEY_UserADData);
        // Levels may take more or less experience than when the copy was made.
        foreach (var vBuff in vRecord.m_dicAdBuffs.Values)
            vBuff.UpdateMaxExp();
        vRecord.AddNewSpawnADTime();
        return vRecord;
    }

    public G_UserOptionData LoadUserOptionData()
    {
        var vRecord = Load<G_UserOptionData>(G_Constant.m_strSAVE_KEY_UserOptionData);
        vRecord.FillMissing();
        return vRecord;
    }

    public G_UserCurrencyData LoadUserCurrencyData()
    {
        // Asked before Load, which may delete an unreadable copy. A player without a copy gets the
        // new record as it is, and no upload is flagged.
        bool bStored = IsStored(G_Constant.m_strSAVE_KEY_UserCurrencyData);
        var vRecord = Load<G_UserCurrencyData>(G_Constant.m_strSAVE_KEY_UserCurrencyData);
        if (!bStored)
            return vRecord;
        // Currencies that came later than the copy. A flag that is up already stays: it stands for what was not sent before the end of the last run.
        bool bNew = false;
        foreach (var eType in Enum.GetValues<GT_CurrencyType>())
            if (eType is >= GT_CurrencyType.Talent and < GT_CurrencyType.Ticket_Arena or >= GT_CurrencyType.Ticket_HallOfTrial)
                bNew |= vRecord.AddNewCurrency(eType);
        if (bNew)
            m_bNewCurrencyDataAdd = Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        return vRecord;
    }

    public G_UserGrowthData LoadUserGrowthData()
    {
        var vRecord = Load<G_UserGrowthData>(G_Constant.m_strSAVE_KEY_UserGrowthData);
        // Tested before the gaps are filled; the other way round, a copy without runes would never
        // raise a_bUpdateRuneInfo.
        if (vRecord.m_dicCoreRunes is null || vRecord.m_dicPartsRunes is null)
            G_GameMGR.a_instance.a_bUpdateRuneInfo = true;
        vRecord.m_dicCoreRunes ??= [];
        vRecord.m_dicPartsRunes ??= [];
        return vRecord;
    }

    public G_UserStatData LoadUserStatData()
    {
        bool bStored = IsStored(G_Constant.m_strSAVE_KEY_UserStatData);
        var vRecord = Load<G_UserStatData>(G_Constant.m_strSAVE_KEY_UserStatData);
        if (!bStored)
            return vRecord;
        // Looks at the record as it was read, ahead of CheckAndCreateFirstData. A copy without
        // artifact stats is flagged for upload, whereas a player without any copy has already left
        // above, without the first data.
        if (vRecord.m_dicArtifactStatData is null)
        {
            Server.FLAG_UPDATE_USER_STAT_DATA_DB = true;
            m_bNewStatDataAdd = true;
        }
        vRecord.CheckAndCreateFirstData();
        return vRecord;
    }

    public G_UserSkillEquippedData LoadUserSkillEquippedData()
    {
        var vRecord = Load<G_UserSkillEquippedData>(G_Constant.m_strSAVE_KEY_UserSkillEquippedData);
        // Runs for a new record too, unlike in LoadUserStatData, so there is no look at whether a
        // copy was stored.
        vRecord.CheckAndCreateFirstData();
        return vRecord;
    }

    /// <summary>
    /// A marked record counts as stored although the store may have no text yet, since Load writes
    /// the mark before it reads.
    /// </summary>
    bool IsStored(string strKey) => m_dicUnsaved.ContainsKey(strKey) || Host.Current.Store.GetText(strKey).Length > 0;

    /// <summary>
    /// Each of these hands over its key, its slot by reference and its loader. The loader runs only
    /// when the slot is empty, so with a loaded record a save costs no reading. Key, slot and
    /// loader must belong to the same record.
    /// </summary>
    public void SaveUserBackendFlagData() => Save(G_Constant.m_strSAVE_KEY_UserBackendFlagData, ref m_vUserBackendFlagData, LoadUserBackendFlagData);
    public void SaveUserOptionData() => Save(G_Constant.m_strSAVE_KEY_UserOptionData, ref m_vUserOptionData, LoadUserOptionData);
    public void SaveUserLocalData() => Save(G_Constant.m_strSAVE_KEY_UserLocalData, ref m_vUserLocalData, LoadUserLocalData);
    public void SaveUserBaseData() => Save(G_Constant.m_strSAVE_KEY_UserBaseData, ref m_vUserBaseData, LoadUserBaseData);
    public void SaveUserAccountData() => Save(G_Constant.m_strSAVE_KEY_UserAccountData, ref m_vUserAccountData, LoadUserAccountData);
    public void SaveUserCurrencyData() => Save(G_Constant.m_strSAVE_KEY_UserCurrencyData, ref m_vUserCurrencyData, LoadUserCurrencyData);
    public void SaveUserGrowthData() => Save(G_Constant.m_strSAVE_KEY_UserGrowthData, ref m_vUserGrowthData, LoadUserGrowthData);
    public void SaveUserStatData() => Save(G_Constant.m_strSAVE_KEY_UserStatData, ref m_vUserStatData, LoadUserStatData);
    public void SaveUserSkillOwnedData() => Save(G_Constant.m_strSAVE_KEY_UserSkillOwnedData, ref m_vUserSkillOwnedData, LoadUserSkillOwnedData);
    public void SaveUserSkillEquippedData() => Save(G_Constant.m_strSAVE_KEY_UserSkillEquippedData, ref m_vUserSkillEquippedData, LoadUserSkillEquippedData);
    public void SaveUserEquipmentData() => Save(G_Constant.m_strSAVE_KEY_UserEquipmentData, ref m_vUserEquipmentData, LoadUserEquipmentData);
    public void SaveUserAbilityData() => Save(G_Constant.m_strSAVE_KEY_UserAbilityData, ref m_vUserAbilityData, LoadUserAbilityData);
    public void SaveUserContentsStageData() => Save(G_Constant.m_strSAVE_KEY_UserContentsStageData, ref m_vUserContentsStageData, LoadUserContentsStageData);
    public void SaveUserMissionData() => Save(G_Constant.m_strSAVE_KEY_UserMissionData, ref m_vUserMissionData, LoadUserMissionData);
    public void SaveUserShopData() => Save(G_Constant.m_strSAVE_KEY_UserShopData, ref m_vUserShopData, LoadUserShopData);
    public void SaveUserADData() => Save(G_Constant.m_strSAVE_KEY_UserADData, ref m_vUserADData, LoadUserAdData);
    public void SaveUserRankingData() => Save(G_Constant.m_strSAVE_KEY_UserRankingData, ref m_vUserRankingData, LoadUserRankingData);
    public void SaveUserAttendanceData() => Save(G_Constant.m_strSAVE_KEY_UserAttendanceData, ref m_vUserAttendanceData, LoadUserAttendanceData);

    public void LoadUserLanguageData()
    {
        var vStore = Host.Current.Store;
        // On the first start the device's language is stored and then read back like a chosen one.
        // Later changes of the device's language no longer count while the key exists.
        if (!vStore.Has(G_Constant.m_strSAVE_KEY_Language))
            vStore.Set(G_Constant.m_strSAVE_KEY_Language, (int)SystemLanguages.OfDevice);
        m_eSystemLanguage = (SystemLanguage)vStore.GetNumber(G_Constant.m_strSAVE_KEY_Language);
    }

    public void SaveUserLanguageData(SystemLanguage eLanguage)
    {
        m_eSystemLanguage = eLanguage;
        Host.Current.Store.Set(G_Constant.m_strSAVE_KEY_Language, (int)eLanguage);
    }

    public void LoadUserServerIndexData() =>
        m_eServerIndex = (GT_ServerIndex)Host.Current.Store.GetNumber(G_Constant.m_strSAVE_KEY_ServerIndex, (int)GT_ServerIndex.None);

    public void SaveUserServerIndexData(GT_ServerIndex eServerIndex)
    {
        m_eServerIndex = eServerIndex;
        Host.Current.Store.Set(G_Constant.m_strSAVE_KEY_ServerIndex, (int)eServerIndex);
        // Flushed at once, unlike the language; the flush writes the marked records along with it.
        Host.Current.Store.Flush();
    }
}
