/*
 * Starts the title with one broken table and checks that its name is shown and the game doesn't
 * finish loading.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class LoadingTests : TitleTest
{
    readonly string m_strFolder = Directory.CreateTempSubdirectory("lanternfall-loading").FullName;

    /// <summary>
    /// The game is closed first, so that it no longer needs the folder when that is deleted.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(m_strFolder, recursive: true);
    }

    [Theory]
    [InlineData("LocalizeText")]
    [InlineData("GB_Mission")]
    public void A_damaged_file_is_named_and_no_game_begins(string strFile)
    {
        Directory.CreateDirectory(Path.Combine(m_strFolder, "TableDatas"));
        // A lone brace is JSON that breaks off, so the file exists but can't be parsed.
        File.WriteAllText(Path.Combine(m_strFolder, "TableDatas", strFile + ".json"), "{");
        var vDevice = new Store();
        vDevice.Set("GameServerIndex", 0);
        // The folder with the broken table comes first in the list and so goes before the real
        // resources.
        Open(vStore: vDevice, strResources: $"{m_strFolder}{Path.PathSeparator}{GameFolders.Resources}");
        See($"{strFile}: missing or damaged");
        Assert.False(G_GameMGR.a_instance.a_bInitComplete);
    }
}
