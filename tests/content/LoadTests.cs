using Lanternfall.Tests.Game;
using Xunit;

namespace Lanternfall.Tests.Content;

public class LoadTests : GameTest
{
    /// <summary>The game forgives a bad cell with a warning and a zero; here it doesn't get away with it.</summary>
    [Theory, InlineData(GT_ServerIndex.KR), InlineData(GT_ServerIndex.Global)]
    public void The_game_reads_every_cell_without_a_complaint(GT_ServerIndex eRegion)
    {
        foreach (var file in Directory.EnumerateFiles(Path.Combine(TestFolders.Content, "TableDatas")))
            Write("TableDatas/" + Path.GetFileName(file), File.ReadAllText(file));
        G_UserDataMGR.a_instance.a_eServerIndex = eRegion;

        G_GlobalDataMGR.a_instance.Init();
        G_GlobalDataMGR.a_instance.LoadClientData();
        Assert.True(Host.RunUntil(() => G_GlobalDataMGR.a_instance.a_bLoadComplete, 60));
        Assert.DoesNotContain(Said, line => line.Contains("Parse Warning"));
    }
}
