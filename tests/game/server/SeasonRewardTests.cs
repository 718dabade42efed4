/*
 * Checks that the rewards reckoned from the game's tables equal those in the server's own season
 * file, for two regions and for places on both sides of the borders between bands.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SeasonRewardTests
{
    /// <summary>A server that runs alone pays by its own file, and must not pay otherwise.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(1000)]
    [InlineData(1001)]
    public void A_place_earns_what_the_tables_say_on_any_server(int iPlace)
    {
        using var vHost = new HeadlessHost(GameFolders.Resources);
        var vSeason = JsonNode.Parse(File.ReadAllText(Path.Combine(TestFolders.Root, "gameserver/operator/seed/season.json")))!;
        // A band whose last is 0 has no end and fits whatever place is asked for. It therefore has
        // to stand behind the others in the file, as the first match is taken.
        var vBand = vSeason["rewards"]!.AsArray().First(b => (int)b!["first"]! <= iPlace && iPlace <= (int)b["last"]! || (int)b["last"]! == 0)!;
        var vExpected = vBand["items"]!.AsArray().Select(i => new Attachment((int)i!["CHART_TYPE"]!, (int)i["TYPE"]!, Amount: (int)i["amount"]!));
        Assert.NotEmpty(vExpected);
        foreach (int iRegion in (int[])[(int)GT_ServerIndex.Global, (int)GT_ServerIndex.KR])
            Assert.Equal(vExpected, SeasonRewards.Of(iRegion, iPlace));
    }
}
