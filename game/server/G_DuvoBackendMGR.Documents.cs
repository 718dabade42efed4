/*
 * Keeps the player's records and their documents on the server alike. The public methods name a
 * record and pass it to Insert, Update or Load; these go through the table methods to SendTable,
 * which sends reads at once and changes through SendChange, after the disk has them and one at a
 * time for each table. A record's a_strInDate holds the id of its row: while it is empty, Update
 * looks for the row first and makes one if there is none. m_iOpenRequests and m_vUnderWay are
 * given back when the answer comes, and logging out waits for the first.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

// Each of the player's records is one document on the server, always written whole. The records know their members.
public partial class G_DuvoBackendMGR
{
    /// <summary>Whoever is new has no rows and no ranks: that is no fault.</summary>
    static readonly int[] m_arrayMissing = [(int)GT_DuvoServerErrorCode.Error404];

    /// <summary>Documents whose last change hasn't been answered yet. The next one waits, or an older copy could arrive last.</summary>
    readonly HashSet<string> m_vUnderWay = [];

    /// <summary>Requests for the player's rows that are still unanswered.</summary>
    int m_iOpenRequests;

    /// <summary>A save or another request for the player's rows is under way. What is left of it when another player signs in would concern him.</summary>
    public bool a_bUnderWay => m_bSaveProtocolState || m_iOpenRequests > 0;

    /// <summary>
    /// Body makes the text here, during the call. What changes in the record while the request
    /// waits its turn is not in it and needs an update of its own.
    /// </summary>
    public void InsertUserTableData(string strTable, SortedDictionary<string, object> vMembers, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult) =>
        SendTable(strTable, "insert-one", Body(vMembers), vOnResult);

    /// <summary>
    /// The text is fixed at the call, as for an insert.
    /// </summary>
    public void UpdateUserTableData(string strTable, SortedDictionary<string, object> vMembers, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult) =>
        SendTable(strTable, "update-one", Body(vMembers), vOnResult);

    /// <summary>
    /// The null body is what makes SendTable ask with GET instead of sending a change.
    /// </summary>
    public void LoadUserTableData(string strTable, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult) => SendTable(strTable, "fetch-one", null, vOnResult);

    /// <summary>
    /// Every request for a row passes here. The answer goes to vOnResult first and then, if it is a
    /// failure other than Error404, to the common error handling.
    /// </summary>
    void SendTable(string strTable, string strDeed, string? strBody, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult)
    {
        // A refusal here calls vOnResult before this method returns, and nothing is counted as
        // open. Callers must be ready for an answer during their own call.
        if (!CheckCommonRequestCondition() || m_bSignedOut)
        {
            vOnResult?.Invoke(GT_DuvoServerResultCode.AccountSettingFailed, null);
            return;
        }
        // Counted before the routine starts: a change waits in SendChange for some frames before
        // it is sent, and a_bUnderWay must be true for that time, too, or a logout could overtake
        // it.
        m_iOpenRequests++;
        // The user's id is put in now, so a change that has to wait still goes to the player it
        // was made for.
        string strUrl = $"/custom-tables/{strTable}/{Escape(m_strUserID)}/{strDeed}";
        // Only changes take their turn in SendChange. A read waits neither for the disk nor for
        // other changes.
        StartRoutine(strBody is null ? SendWebRequest(GT_WebRequsetType.GET, strUrl, "", Answer, m_arrayMissing) : SendChange(strTable, strUrl, strBody, Answer));

        void Answer(GT_DuvoServerResultCode eCode, JsonNode? vData)
        {
            // If the callback throws, the count must still go down. Otherwise a_bUnderWay would
            // stay true and StartLogout, which waits for it, would never go on.
            try
            {
                // For example, Load gets Error404 and calls Insert from here: the count goes from
                // 1 to 2 and, after the finally, back to 1. It doesn't touch 0 in between, so
                // nobody who waits takes the work for done.
                vOnResult?.Invoke(eCode, vData);
            }
            finally
            {
                // Not before: the answer may lead to the next request.
                m_iOpenRequests--;
            }
            // Error404 is left to the callbacks: CheckExistRow and Load take it for a new player,
            // Update for a lost row.
            if (eCode is not (GT_DuvoServerResultCode.Success or GT_DuvoServerResultCode.Error404))
                OnCommonErrorProcess(eCode);
        }
    }

    /// <summary>
    /// The device knows first what the server is told: after a crash its copy must not be the older one, or it would
    /// undo what the server has.
    /// </summary>
    IEnumerator SendChange(string strTable, string strUrl, string strBody, Action<GT_DuvoServerResultCode, JsonNode?> vAnswer)
    {
        // Whoever asks may be in the middle of a deed, with the price paid and the goods still to come.
        yield return Wait.EndOfFrame;
        // Taken after the end of the frame, so that the flush includes what the deed has changed
        // since the request was made.
        var vStore = Host.Current.Store;
        vStore.Flush();
        // Kept in a local, so that the loop watches the write as it stands after this Flush and
        // doesn't ask the store anew in each frame.
        var vWritten = vStore.Written;
        // Add both tests and takes the table's turn, and is only tried when the write is done.
        // With two updates of one table, the first adds the name and goes out; the second gets
        // false and looks again every frame until the first is answered. Other tables aren't held
        // up.
        while (!vWritten.IsCompleted || !m_vUnderWay.Add(strTable))
            yield return null;
        yield return Post(strUrl, strBody, (eCode, vData) =>
        {
            // Given back before the callback runs: if that threw first, the table would stay taken
            // and every later change of it would wait for ever.
            m_vUnderWay.Remove(strTable);
            vAnswer(eCode, vData);
        });
    }

    /// <summary>Finds the player's row. The id is empty when there is none.</summary>
    public void CheckExistRow(string strTable, Action<GT_DuvoServerResultCode, string> vOnResult) => LoadUserTableData(strTable, (eCode, vData) =>
    {
        // No row counts as a success with an empty id, so that callers can tell it from a question
        // that failed. A row that has members but no id is an error instead: with an empty id,
        // FindRowAndUpdate would insert a second row beside it.
        if (eCode == GT_DuvoServerResultCode.Error404)
            vOnResult(GT_DuvoServerResultCode.Success, "");
        else if (eCode == GT_DuvoServerResultCode.Success && vData is JsonObject { Count: > 0 } && vData.Text(G_Constant.m_strColumn_ID) is null)
            vOnResult(GT_DuvoServerResultCode.Error_Empty_InDate, "");
        else
            vOnResult(eCode, IfRead(eCode, vData).Text(G_Constant.m_strColumn_ID) ?? "");
    });

    /// <summary>
    /// Makes a new dictionary each time, so Update can add the row's id without touching the
    /// record.
    /// </summary>
    static SortedDictionary<string, object> MembersOf(IServerDocument vRecord)
    {
        // What the server gets must be saved here, too.
        Player.SavePending();
        // Ordinal order doesn't depend on the language of the device, so the members come in the
        // same order everywhere.
        var vMembers = new SortedDictionary<string, object>(StringComparer.Ordinal);
        vRecord.WriteDocument(vMembers);
        return vMembers;
    }

    // Records are asked for each time: a load may have put others in their place.

    void Insert(Func<IServerDocument> vRecord, Action<GT_DuvoServerResultCode>? vOnResult) =>
        InsertUserTableData(vRecord().Collection, MembersOf(vRecord()), (eCode, vData) =>
        {
            EditorLog($"Insert {vRecord().Collection} : {eCode}");
            // With the id in the record, the next Update writes straight to the row and needn't
            // search.
            if (eCode == GT_DuvoServerResultCode.Success && vData is not null)
                KeepRow(vRecord(), vData.Text(G_Constant.m_strColumn_ID));
            vOnResult?.Invoke(eCode);
        });

    /// <summary>
    /// Null and empty differ here: null, from an answer that names no id, leaves the old one, while
    /// an empty string clears it and so sends the next Update searching.
    /// </summary>
    static void KeepRow(IServerDocument vRecord, string? strID)
    {
        vRecord.a_strInDate = strID ?? vRecord.a_strInDate;
        vRecord.Save();
    }

    /// <summary>
    /// Writes the record to its row. Without a known id it leaves the work to FindRowAndUpdate,
    /// which comes back here as soon as it has one.
    /// </summary>
    void Update(Func<IServerDocument> vRecord, Action<GT_DuvoServerResultCode>? vOnResult)
    {
        if (vRecord().a_strInDate.Length == 0)
        {
            FindRowAndUpdate(vRecord, vOnResult);
            return;
        }
        // Read only now, so after a search the server gets the record as it is by then, not as it
        // was at the first call.
        var vMembers = MembersOf(vRecord());
        vMembers[G_Constant.m_strColumn_ID] = vRecord().a_strInDate;
        UpdateUserTableData(vRecord().Collection, vMembers, (eCode, _) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success)
                EditorLog($"Update {vRecord().Collection}");
            // The row is gone. The next try looks for another one, or makes it.
            else if (eCode == GT_DuvoServerResultCode.Error404)
                KeepRow(vRecord(), "");
            // Error404 is passed on as well: this change was not written, and nothing here sends
            // it again.
            vOnResult?.Invoke(eCode);
        });
    }

    void FindRowAndUpdate(Func<IServerDocument> vRecord, Action<GT_DuvoServerResultCode>? vOnResult) => CheckExistRow(vRecord().Collection, (eCode, strID) =>
    {
        // The request itself succeeded, so SendTable reports nothing; the unusable row has to be
        // reported here.
        if (eCode == GT_DuvoServerResultCode.Error_Empty_InDate)
            OnCommonErrorProcess(eCode);
        else if (eCode != GT_DuvoServerResultCode.Success)
            vOnResult?.Invoke(eCode);
        else if (strID.Length == 0)
            Insert(vRecord, vOnResult);
        else
        {
            // The id is not empty in this branch. Update therefore takes its direct way, and the
            // two methods can't call each other without end.
            KeepRow(vRecord(), strID);
            Update(vRecord, vOnResult);
        }
    });

    /// <summary>
    /// Fills the record from its row, or makes the row from what the device holds when there is
    /// none.
    /// </summary>
    void Load(Func<IServerDocument> vRecord, Action<GT_DuvoServerResultCode>? vOnResult) => LoadUserTableData(vRecord().Collection, (eCode, vData) =>
    {
        // The Insert gets no callback, because vOnResult is called below and would otherwise hear
        // two answers to one load.
        if (eCode == GT_DuvoServerResultCode.Error404)
            Insert(vRecord, null);
        else if (eCode == GT_DuvoServerResultCode.Success && vData is not null)
        {
            vRecord().ReadDocument(vData);
            // Saved at once, so that the device's copy agrees with what was just read.
            vRecord().Save();
        }
        // A new player's caller gets Error404 here, before the Insert begun above has been
        // answered.
        vOnResult?.Invoke(eCode);
    });

    /// <summary>
    /// For this and the methods below, vOnResult may be left out: a request that fails with
    /// anything but Error404 still reaches the common error handling in SendTable.
    /// </summary>
    public void InsertUserBaseData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserBaseData, vOnResult);
    public void UpdateUserBaseData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserBaseData, vOnResult);

    /// <summary>One point of experience makes the new account's copy the newer one, so that every device takes it over.</summary>
    public void InsertUserAccountData(Action<GT_DuvoServerResultCode>? vOnResult = null)
    {
        // Must come before Insert, which puts the members into the body at once. Each call adds
        // another point.
        Player.a_vUserAccountData.AddEXP(1);
        Insert(static () => Player.a_vUserAccountData, vOnResult);
    }

    public void UpdateUserAccountData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserAccountData, vOnResult);
    /// <summary>
    /// A missing row is made by Insert itself, not by InsertUserAccountData, so no point is added
    /// on this way.
    /// </summary>
    public void LoadUserAccountData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserAccountData, vOnResult);

    /// <summary>
    /// The lambdas here are static and can't capture a record by accident; one that is added should
    /// ask Player in the same way.
    /// </summary>
    public void InsertUserCurrencyData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserCurrencyData, vOnResult);
    public void UpdateUserCurrencyData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserCurrencyData, vOnResult);
    public void LoadUserCurrencyData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserCurrencyData, vOnResult);

    public void InsertUserGrowthData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserGrowthData, vOnResult);
    public void UpdateUserGrowthData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserGrowthData, vOnResult);
    public void LoadUserGrowthData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserGrowthData, vOnResult);

    public void InsertUserStatData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserStatData, vOnResult);
    public void UpdateUserStatData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserStatData, vOnResult);
    public void LoadUserStatData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserStatData, vOnResult);

    public void InsertUserEquipmentData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserEquipmentData, vOnResult);
    public void UpdateUserEquipmentData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserEquipmentData, vOnResult);
    public void LoadUserEquipmentData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserEquipmentData, vOnResult);

    public void InsertUserAbilityData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserAbilityData, vOnResult);
    public void UpdateUserAbilityData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserAbilityData, vOnResult);
    public void LoadUserAbilityData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserAbilityData, vOnResult);

    public void InsertUserContentsStageData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserContentsStageData, vOnResult);
    public void UpdateUserContentsStageData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserContentsStageData, vOnResult);
    public void LoadUserContentsStageData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserContentsStageData, vOnResult);

    public void InsertUserAttendanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserAttendanceData, vOnResult);
    /// <summary>
    /// SaveAttendance calls this right after saving the device's copy, without a callback.
    /// </summary>
    public void UpdateUserAttendanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserAttendanceData, vOnResult);
    public void LoadUserAttendanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserAttendanceData, vOnResult);

    public void InsertUserInstanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserLocalData, vOnResult);
    /// <summary>
    /// The record behind this name is a_vUserLocalData, with the time of the last quit.
    /// CheckOfflineReward sends it after moving that time forward, so that the same absence isn't
    /// paid again.
    /// </summary>
    public void UpdateUserInstanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserLocalData, vOnResult);
    public void LoadUserInstanceData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserLocalData, vOnResult);

    public void InsertUserSkillEquippedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserSkillEquippedData, vOnResult);
    public void UpdateUserSkillEquippedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserSkillEquippedData, vOnResult);
    public void LoadUserSkillEquippedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserSkillEquippedData, vOnResult);

    public void InsertUserSkillOwnedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserSkillOwnedData, vOnResult);
    public void UpdateUserSkillOwnedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserSkillOwnedData, vOnResult);
    public void LoadUserSkillOwnedData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserSkillOwnedData, vOnResult);

    public void InsertUserMissionData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserMissionData, vOnResult);
    /// <summary>
    /// MayCheckIn compares the progress in this record with the passes in a_vUserShopData. The two
    /// go up as separate documents, and one may arrive when the other fails.
    /// </summary>
    public void UpdateUserMissionData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserMissionData, vOnResult);
    public void LoadUserMissionData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserMissionData, vOnResult);

    public void InsertUserAdData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserADData, vOnResult);
    public void UpdateUserAdData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserADData, vOnResult);
    public void LoadUserAdData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserADData, vOnResult);

    public void InsertUserShopData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Insert(static () => Player.a_vUserShopData, vOnResult);
    public void UpdateUserShopData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Update(static () => Player.a_vUserShopData, vOnResult);
    public void LoadUserShopData(Action<GT_DuvoServerResultCode>? vOnResult = null) => Load(static () => Player.a_vUserShopData, vOnResult);
}
