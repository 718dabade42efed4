/*
 * Holds the server's defaults and gift files against the game's own tables, so that the two can't
 * drift apart unnoticed. The tables are searched as plain text and not parsed, so the checks
 * depend on their spelling without spaces.
 */
using System.Text.RegularExpressions;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.GameServer;

public class SeedTests : ServerTest
{
    [Fact]
    public void The_server_counts_on_as_much_room_for_runes_as_the_game_has()
    {
        // Fresh options are used because those of ServerTest set the capacity to 3.
        foreach (var file in new[] { "GlobalVariable.json", "GB_GlobalVariable.json" })
            Assert.Contains($"\"VARIABLE\":\"EXTRA_GEAR_INVENTORY_CAPACITY\",\"VAR_VALUE\":{new ServerOptions { DataFolder = Folder }.RuneCapacity}}}",
                File.ReadAllText(Path.Combine(TestFolders.Content, "TableDatas", file)));
    }

    [Fact]
    public void What_a_new_server_gives_away_exists_in_the_game()
    {
        var tables = string.Concat(Directory.GetFiles(Path.Combine(TestFolders.Content, "TableDatas"), "*.json").Select(File.ReadAllText));
        foreach (var file in new[] { "welcome.json", "coupons.json", "season.json" })
            foreach (Match item in Regex.Matches(File.ReadAllText(Path.Combine(Folder, file)), @"""TYPE"": (\d+)(?:, ""VALUE"": (\d+))?"))
            {
                // With a VALUE that is the id to look for, otherwise the TYPE is: 1 with 102 looks
                // for 102, a lone 5 for 5.
                var id = item.Groups[2].Success ? item.Groups[2].Value : item.Groups[1].Value;
                Assert.True(tables.Contains($"\"ID\":{id},"), $"{file} gives {item.Value}, which no table holds.");
            }
    }
}
