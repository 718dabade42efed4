/*
 * Makes the server's rows for an account, either all at sign-up or just those that an interrupted
 * start left out. CreateNewUserDB and InsertMissingDocuments both walk NewDocuments and send one
 * request at a time through WaitForRequest, reading its outcome from m_eProtocolState before the
 * next begins. Unfinished holds the stage reached: m_strCreate goes in before fresh records are
 * made, and m_strLoad follows only when every document went through.
 */
namespace Lanternfall;

// A new account gets a document for each record.
public partial class G_DuvoBackendMGR
{
    static readonly GT_RankingType[] m_arrayRankings =
        [GT_RankingType.ZorevuRaveWeekly, GT_RankingType.ZorevuRaveAllTime, GT_RankingType.StageAllTime, GT_RankingType.BattlePowerAllTime];

    /// <summary>In the order in which they are made.</summary>
    (Func<IServerDocument> Record, Action<Action<GT_DuvoServerResultCode>?> Insert)[] NewDocuments => field ??=
    [
        (static () => Player.a_vUserBaseData, InsertUserBaseData), (static () => Player.a_vUserAccountData, InsertUserAccountData),
        (static () => Player.a_vUserCurrencyData, InsertUserCurrencyData), (static () => Player.a_vUserGrowthData, InsertUserGrowthData),
        (static () => Player.a_vUserStatData, InsertUserStatData), (static () => Player.a_vUserEquipmentData, InsertUserEquipmentData),
        (static () => Player.a_vUserContentsStageData, InsertUserContentsStageData), (static () => Player.a_vUserAbilityData, InsertUserAbilityData),
        (static () => Player.a_vUserSkillEquippedData, InsertUserSkillEquippedData), (static () => Player.a_vUserSkillOwnedData, InsertUserSkillOwnedData),
        (static () => Player.a_vUserMissionData, InsertUserMissionData), (static () => Player.a_vUserADData, InsertUserAdData),
        (static () => Player.a_vUserShopData, InsertUserShopData), (static () => Player.a_vUserLocalData, InsertUserInstanceData),
        (static () => Player.a_vUserAttendanceData, InsertUserAttendanceData),
    ];

    /// <summary>Gives a named account its first records. What fails is made up for by the load that follows.</summary>
    public IEnumerator CreateNewUserDB(string strNickname, string strPlatform, string strDeviceToken, Action vOnFinish)
    {
        // Under m_strRestore the records already held are sent as they stand. Otherwise they are
        // made anew, with the mark set first so that an interruption leaves it behind.
        if (Unfinished != m_strRestore)
        {
            Unfinished = m_strCreate;
            Player.CreateNewUserData(strNickname, strPlatform, strDeviceToken);
        }
        bool bAll = true;
        foreach (var (_, vInsert) in NewDocuments)
        {
            yield return WaitForRequest(vInsert);
            // A failure doesn't stop the loop. With 14 of the 15 documents made, bAll ends false
            // and the mark stays.
            bAll &= m_eProtocolState == GT_ProtocolState.Success;
        }
        // Neither waited for nor counted in bAll, since LoadUserRankingData makes a row that is
        // still missing.
        foreach (var eType in m_arrayRankings)
            InsertUserRankingData(eType);
        if (bAll)
            Unfinished = m_strLoad;
        vOnFinish();
    }

    /// <summary>
    /// Completes an account whose making was interrupted. Who has played on this device keeps what is there, and the
    /// server gets it.
    /// </summary>
    IEnumerator InsertMissingDocuments()
    {
        var vBase = Player.a_vUserBaseData;
        if (Unfinished != m_strRestore && (Unfinished.Length > 0 || Player.a_vUserLocalData.m_bFirstStart || !HasPlayed))
        {
            Unfinished = m_strCreate;
            Player.CreateNewUserData(vBase.m_strNickname, vBase.m_strPlatform, vBase.m_strDeviceToken);
        }
        bool bAll = true;
        foreach (var (vRecord, vInsert) in NewDocuments)
        {
            // Each try looks again before it inserts, so a row whose answer got lost is found and
            // not made twice. A row that exists answers Success without an insert.
            yield return WaitForRequest(vAnswer => CheckExistRow(vRecord().Collection, (eCode, strID) =>
            {
                if (eCode == GT_DuvoServerResultCode.Success && strID.Length == 0)
                    vInsert(vAnswer);
                else
                    vAnswer(eCode);
            }));
            bAll &= m_eProtocolState == GT_ProtocolState.Success;
        }
        // An account that came in without a mark leaves without one.
        if (bAll && Unfinished.Length > 0)
            Unfinished = m_strLoad;
    }
}
