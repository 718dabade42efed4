using System.Text.Json;
using Lanternfall.GameServer;

namespace Lanternfall;

/// <summary>
/// What the places of the weekly ranking earn. Read from the table files themselves: the server settles a season that
/// ended overnight before the game has loaded its tables, and on threads of its own.
/// </summary>
static class SeasonRewards
{
    public static IReadOnlyList<Attachment> Of(int iRegion, int iPlace)
    {
        var vFile = G_FileData.Rules((GT_ServerIndex)iRegion).First(vFile => vFile.a_vSheets.Any(vSheet => vSheet.Type == GT_DataTable.RankReward));
        using var vDocument = G_JSONCtrl.LoadFromTextFile(G_GlobalDataMGR.m_strTableDataPath + vFile.a_strFileName);
        if (vDocument is null)
            return [];
        var vBand = Rows(vDocument, "Rank", static vRow => new G_RankRewardData(vRow)).Find(vBand =>
            vBand.a_eContentsType == GT_RankRewardContentsType.TreasureHouse
            && (vBand is { a_iBeginRank: 0, a_iEndRank: 0 } || vBand.a_iBeginRank <= iPlace && iPlace <= vBand.a_iEndRank));
        return [.. Rows(vDocument, "Reward", static vRow => new G_RewardData(vRow))
            .Where(vReward => vReward.a_iRewardID == vBand?.a_iRewardID).Select(ToAttachment)];
    }

    static List<T> Rows<T>(JsonDocument vDocument, string strSheet, Func<TableRow, T> vMake)
    {
        var vRow = new TableRow();
        var vRows = new List<T>();
        foreach (var vNode in vDocument.RootElement.GetProperty(strSheet).EnumerateArray())
        {
            vRow.MoveTo(vNode);
            vRows.Add(vMake(vRow));
        }
        return vRows;
    }

    /// <summary>Mail names what it holds by other numbers than the reward tables.</summary>
    static Attachment ToAttachment(G_RewardData vReward)
    {
        int iCount = Numbers.ToInt(vReward.a_iCount);
        return vReward.a_eType switch
        {
            GT_RewardType.Currency => new Attachment(1, Type: vReward.a_iValue, Amount: iCount),
            GT_RewardType.Item => new Attachment(2, Type: (int)vReward.a_eDetailType, Value: vReward.a_iValue, Amount: iCount),
            GT_RewardType.Skill => new Attachment(3, Type: vReward.a_iValue, Amount: iCount),
            _ => new Attachment(4, Value: G_Constant.m_iAdRemovePackageProductID),
        };
    }
}
