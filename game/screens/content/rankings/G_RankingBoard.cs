using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>What screens of rankings share: when a ranking is asked for anew, and how its entries are read.</summary>
static class G_RankingBoard
{
    static readonly TimeSpan m_vFresh = TimeSpan.FromSeconds(600);

    /// <summary>
    /// Brings the best hundred up to date, then the player's own place. The screen waits meanwhile; a refused request leaves
    /// what was known before.
    /// </summary>
    /// <param name="bOwnEntry">Whether the own entry is wanted itself, not only the rank in the record.</param>
    /// <param name="vOnOwn">Gets the own entry, null when none was asked for or the player has no place.</param>
    public static IEnumerator Refresh(GT_RankingType eType, bool bOwnEntry, int[] arrayQuietCodes, Action<JsonArray?> vOnList, Action<JsonNode?> vOnOwn)
    {
        DateTime vListTime = default;
        Server.GetLastRankingUpdateTime(eType, ref vListTime);
        JsonNode? vList = null;
        Server.GetRankingDataList(eType, ref vList);
        // The first of all wants to see himself there.
        bool bNewList = vList is not JsonArray { Count: > 0 } || (Time.UtcNow - vListTime).Duration() >= m_vFresh;
        if (bNewList)
        {
            ShowWait(true);
            yield return Server.GetTopRankings(eType, _ => { });
            ShowWait(false);
        }
        Server.GetRankingDataList(eType, ref vList);
        vOnList(vList as JsonArray);
        JsonNode? vOwn = null;
        yield return RefreshOwn(eType, bNewList || bOwnEntry, arrayQuietCodes, v => vOwn = v);
        vOnOwn(vOwn);
    }

    /// <param name="bAnyway">Also when the last answer is fresh.</param>
    public static IEnumerator RefreshOwn(GT_RankingType eType, bool bAnyway, int[] arrayQuietCodes, Action<JsonNode?>? vOnEntry = null)
    {
        DateTime vOwnTime = default;
        Server.GetLastMyRankingUpdateTime(eType, ref vOwnTime);
        if (!bAnyway && (Time.UtcNow - vOwnTime).Duration() < m_vFresh)
            yield break;
        ShowWait(true);
        yield return Server.GetAroundRankings(eType, 0, (eCode, vData) =>
        {
            // Place 0 is what the last season has left.
            if (eCode == G_DuvoBackendMGR.GT_DuvoServerResultCode.Success && vData is JsonArray { Count: > 0 } vEntries && GetRank(vEntries[0]) > 0)
                vOnEntry?.Invoke(vEntries[0]);
        }, arrayQuietCodes);
        ShowWait(false);
    }

    /// <summary>A screen asks for one ranking at a time: a newer question takes the place of the older.</summary>
    public static void Ask(ref Routine? vRunning, IEnumerator vSteps)
    {
        if (vRunning is { Ended: false })
        {
            vRunning.Stop();
            ShowWait(false);
        }
        vRunning = G_GameMGR.a_instance.StartRoutine(vSteps);
    }

    static void ShowWait(bool bState) => G_GameMGR.a_vGameSceneCtrl?.OnShowNetworkWait(bState);

    /// <summary>How a ranked player looks: costume, weapon, wing, whether it is awake, leading pet and, but for stages, the value as text. Null when it reads otherwise.</summary>
    public static string[]? GetInfo(GT_RankingType eType, JsonNode? vEntry)
    {
        string[] arrayInfo = G_Text.Plain(G_Calculator.GetRankingValue_String(vEntry, "note")).Split('^');
        return arrayInfo.Length == (eType == GT_RankingType.StageAllTime ? 5 : 6) ? arrayInfo : null;
    }

    public static int GetInfoNumber(string[]? arrayInfo, int iField) => arrayInfo is not null && int.TryParse(arrayInfo[iField], out int iValue) ? iValue : 0;

    public static int GetRank(JsonNode? vEntry) => G_Calculator.GetRankingValue_Integer(vEntry, "ranking");
    public static int GetTarget(JsonNode? vEntry) => G_Calculator.GetRankingValue_Integer(vEntry, "target");
    public static string GetName(JsonNode? vEntry) => G_Calculator.GetRankingValue_String(vEntry, "userName");
}
