using System.Text.Json.Nodes;

namespace Lanternfall;

// The four rankings as everybody sees them. Screens ask again after ten minutes.
public partial class G_DuvoBackendMGR
{
    readonly Dictionary<GT_RankingType, JsonNode> m_dicRankingData = [];

    // By the device's clock, UTC.
    readonly Dictionary<GT_RankingType, DateTime> m_dicLastRankingUpdateTime = [], m_dicLastMyRankingUpdateTime = [];

    // These leave the result as it is when nothing was fetched yet.

    public void GetLastRankingUpdateTime(GT_RankingType eType, ref DateTime vRetData) =>
        vRetData = m_dicLastRankingUpdateTime.GetValueOrDefault(eType, vRetData);

    public void GetLastMyRankingUpdateTime(GT_RankingType eType, ref DateTime vRetData) =>
        vRetData = m_dicLastMyRankingUpdateTime.GetValueOrDefault(eType, vRetData);

    public void GetRankingDataList(GT_RankingType eType, ref JsonNode? vRetData) => vRetData = m_dicRankingData.GetValueOrDefault(eType) ?? vRetData;

    /// <summary>The best hundred, for <see cref="GetRankingDataList"/>.</summary>
    public IEnumerator GetTopRankings(GT_RankingType eType, Action<GT_DuvoServerResultCode> vOnResult) => m_strUserID.Length == 0 ? Nothing()
        : Get(TopPath(eType, 100), (eCode, vData) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success && vData is not null)
            {
                m_dicRankingData[eType] = vData;
                m_dicLastRankingUpdateTime[eType] = Time.UtcNow;
            }
            vOnResult(eCode);
        });

    static string TopPath(GT_RankingType eType, int iCount) => $"/rankings/{G_Calculator.GetRankingName(eType)}/fetch-top?count={iCount}";

    /// <summary>The players around this one.</summary>
    /// <param name="iRange">How many on each side. 0 asks for the own entry, which the ranking record takes over.</param>
    public IEnumerator GetAroundRankings(GT_RankingType eType, int iRange, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult, int[]? arrayExceptErrorCode) =>
        m_strUserID.Length == 0 ? Nothing()
        : SendWebRequest(GT_WebRequsetType.GET, $"/rankings/{G_Calculator.GetRankingName(eType)}/fetch-around-user/{Escape(m_strUserID)}?range={iRange}", "", (eCode, vData) =>
        {
            if (eCode == GT_DuvoServerResultCode.Success && vData is not null && iRange == 0)
                TakeOwnEntry(eType, vData);
            vOnResult(eCode, IfRead(eCode, vData));
        }, arrayExceptErrorCode);

    public void GetAroundRankings(GT_RankingType eType, int iRange, Action<GT_DuvoServerResultCode> vOnResult)
    {
        if (m_strUserID.Length == 0)
            vOnResult(GT_DuvoServerResultCode.Failed);
        else
            StartRoutine(GetAroundRankings(eType, iRange, (eCode, _) => vOnResult(eCode), m_arrayMissing));
    }

    void TakeOwnEntry(GT_RankingType eType, JsonNode vData)
    {
        if (vData is JsonArray { Count: > 0 } vEntries && G_UserDataMGR.m_vUserRankingData is { } vRanking)
        {
            var vOwn = vEntries[0];
            // A record that got lost on its way is sent again. Elsewhere the server's value may well be lower: a season ends, power is taken off.
            if (eType == GT_RankingType.ZorevuRaveAllTime && G_Calculator.GetRankingValue_Integer(vOwn, G_Constant.m_strColumn_Ranking_Target) < vRanking.GetValue(eType))
                UpdateUserRankingData(eType);
            else
                vRanking.SetRankingData(eType, ref vOwn);
        }
        m_dicLastMyRankingUpdateTime[eType] = Time.UtcNow;
    }

    public IEnumerator GetTop10Rankers(GT_RankingType eType, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => GetTop(eType, 10, vOnResult);

    public IEnumerator GetTop3Rankers(GT_RankingType eType, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => GetTop(eType, 3, vOnResult);

    IEnumerator GetTop(GT_RankingType eType, int iCount, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) =>
        Get(TopPath(eType, iCount), (eCode, vData) => vOnResult(eCode, IfRead(eCode, vData)));

    public IEnumerator GetArenaEnemy(Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => m_strUserID.Length == 0 ? Nothing()
        : Get($"/rankings/arena/match-one/{Escape(m_strUserID)}", (eCode, vData) => vOnResult(eCode, eCode == GT_DuvoServerResultCode.Success ? vData : JsonValue.Create("")));
}
