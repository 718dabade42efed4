/*
 * Reads the game's sources as text and its files as names to keep two rules of the house. A
 * pattern made of the names of the screens' files must not be found in the folders below them, and
 * no two paths may differ in upper and lower case alone. New files are covered without a change
 * here.
 */
using System.Text.RegularExpressions;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Which folders of the game may call which, and how its files are named.</summary>
public class HouseTests
{
    [Fact]
    public void Tables_records_rules_and_the_servers_client_know_no_screen()
    {
        // Managers outlive the screens and belong to everybody.
        var vScreens = Sources("app", "screens").Select(strFile => Path.GetFileName(strFile).Split('.')[0]).Where(strClass => !strClass.EndsWith("MGR"));
        var vScreen = new Regex($@"\b({string.Join('|', vScreens.Distinct().Append(nameof(G_GameMGR.a_vGameSceneCtrl)).Append(nameof(G_Everywhere.Hud)))})\b");
        // Guards the test itself: if the folders were read wrongly and the pattern knew no screen,
        // the next check would pass for nothing.
        Assert.Matches(vScreen, "G_Mirt_UIPopupShop");
        Assert.Empty(Sources("data", "player", "rules", "server").SelectMany(strFile => File.ReadLines(strFile)
            .Select((strLine, iLine) => (Call: vScreen.Match(strLine), Place: $"{Path.GetFileName(strFile)}({iLine + 1})")))
            .Where(v => v.Call.Success).Select(v => $"{v.Place}: {v.Call.Value}. Say it through {nameof(G_News)}."));
    }

    [Fact]
    public void No_two_files_for_players_are_one_on_Windows()
    {
        var vFiles = new[] { TestFolders.Resources, TestFolders.Content }.SelectMany(strFolder => Directory.EnumerateFiles(strFolder, "*", SearchOption.AllDirectories));
        // Whole paths are compared, so "UI/Shop.png" and "UI/shop.png" count as two of one name.
        Assert.DoesNotContain(vFiles.CountBy(strFile => strFile.ToLowerInvariant()), vName => vName.Value > 1);
    }

    static IEnumerable<string> Sources(params string[] arrayFolders) => arrayFolders.SelectMany(strFolder =>
        Directory.EnumerateFiles(Path.Combine(TestFolders.Root, "game", strFolder), "*.cs", SearchOption.AllDirectories));
}
