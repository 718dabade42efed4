/*
 * Makes, loads and updates the player's row in a ranking. The row's server ID, kept in
 * Player.a_vUserRankingData as the primary key, decides the path: with a key an update is sent
 * directly, without one FindRankingRow first looks for the row and settles which record counts.
 * White-listed players send no inserts or updates.
 */
namespace Lanternfall;

// The player's own row in each of the four rankings.
public partial class G_DuvoBackendMGR
{
    public void InsertUserRankingData(GT_RankingType eType, Action<GT_DuvoServerResultCode>? vOnResult = null)
    {
        // Returns without calling vOnResult, so nobody may wait for that call here.
        if (IsWhiteList())
            return;
        var vMembers = new SortedDictionary<string, object>(StringComparer.Ordinal);
        Player.a_vUserRankingData.GetSendServerData_Insert(eType, ref vMembers);
        InsertUserTableData(G_Calculator.GetRankingTableName(eType), vMembers, (eCode, vData) =>
        {
            EditorLog($"Insert ranking {eType} : {eCode}");
            if (eCode == GT_DuvoServerResultCode.Success && vData is not null)
            {
                // Without this key, later updates would have to search for the row first.
                if (vData.Text(G_Constant.m_strColumn_ID) is { } strKey)
                    Player.a_vUserRankingData.SetPrimaryKey(eType, strKey);
                Player.SaveUserRankingData();
            }
            vOnResult?.Invoke(eCode);
        });
    }

    /// <summary>A row that is missing is made, and counts as a success.</summary>
    public void LoadUserRankingData(GT_RankingType eType, Action<GT_DuvoServerResultCode>? vOnResult = null) =>
        LoadUserTableData(G_Calculator.GetRankingTableName(eType), (eCode, vData) =>
        {
            // The insert is only started here. Success is reported before its answer is in, and
            // even if it fails later.
            if (eCode == GT_DuvoServerResultCode.Error404)
            {
                InsertUserRankingData(eType);
                eCode = GT_DuvoServerResultCode.Success;
            }
            else if (eCode == GT_DuvoServerResultCode.Success && vData is not null)
                Player.a_vUserRankingData.SetRankingData(eType, ref vData);
            vOnResult?.Invoke(eCode);
        });

    public void UpdateUserRankingData(GT_RankingType eType, Action<GT_DuvoServerResultCode>? vOnResult = null)
    {
        if (IsWhiteList())
            return;
        // Success here means only that the search has begun. The record itself goes out from
        // FindRankingRow, if at all.
        if (Player.a_vUserRankingData.GetPrimaryKey(eType).Length == 0)
        {
            FindRankingRow(eType);
            vOnResult?.Invoke(GT_DuvoServerResultCode.Success);
            return;
        }
        var vMembers = new SortedDictionary<string, object>(StringComparer.Ordinal);
        Player.a_vUserRankingData.GetSendServerData_Update(eType, ref vMembers);
        UpdateUserTableData(G_Calculator.GetRankingTableName(eType), vMembers, (eCode, _) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success)
                EditorLog($"Update ranking {eType}");
            vOnResult?.Invoke(eCode);
        });
    }

    /// <summary>The server's row may be older than the record that has just been set here: the better one stays, and is sent.</summary>
    void FindRankingRow(GT_RankingType eType) => LoadUserTableData(G_Calculator.GetRankingTableName(eType), (eCode, vData) =>
    {
        // The insert sends the record as it stands now, so no update has to follow.
        if (eCode == GT_DuvoServerResultCode.Error404)
            InsertUserRankingData(eType);
        else if (eCode == GT_DuvoServerResultCode.Success && vData.Text(G_Constant.m_strColumn_ID) is { } strKey)
        {
            int iTheirs = 0;
            vData.Read(eType == GT_RankingType.StageAllTime ? G_Constant.m_strColumn_Ranking_Stage : G_Constant.m_strColumn_Ranking_Score, ref iTheirs);
            // With 150 here and 150 or more there, the server's row is taken over whole. With 120
            // there, only its key is taken and the record held here is sent.
            if (iTheirs >= Player.a_vUserRankingData.GetValue(eType))
            {
                Player.a_vUserRankingData.SetRankingData(eType, ref vData);
                return;
            }
            // The key must be set before the update below. Without it, UpdateUserRankingData would
            // come back here and search again, round and round.
            Player.a_vUserRankingData.SetPrimaryKey(eType, strKey);
            Player.SaveUserRankingData();
            UpdateUserRankingData(eType);
        }
    });
}
