using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class LoadingTests : IDisposable
{
    readonly string m_strFolder = Directory.CreateTempSubdirectory("lanternfall-loading").FullName;

    public void Dispose() => Directory.Delete(m_strFolder, recursive: true);

    [Theory]
    [InlineData("LocalizeText")]
    [InlineData("GB_Mission")]
    public void A_damaged_file_is_named_and_no_game_begins(string strFile)
    {
        Directory.CreateDirectory(Path.Combine(m_strFolder, "TableDatas"));
        File.WriteAllText(Path.Combine(m_strFolder, "TableDatas", strFile + ".json"), "{");
        using var vHost = new HeadlessHost($"{m_strFolder}{Path.PathSeparator}{GameFolders.Resources}");
        G_Managers.Create();
        Scenes.Load(G_Constant.m_strLoadingSceneName);
        vHost.Run(5);
        Assert.False(G_GameMGR.a_instance.a_bInitComplete);
        var vLabels = SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Label>();
        Assert.Contains($"{strFile}: missing or damaged", vLabels.Select(v => v.Text));
        G_GlobalDataMGR.a_instance.ClearAllData();
    }
}
