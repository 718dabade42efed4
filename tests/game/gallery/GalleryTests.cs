using Lanternfall.Engine;
using Lanternfall.Gallery;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GalleryTests
{
    public static TheoryData<string> Names => [.. GalleryScene.All.Select(t => t.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_scene_plays_its_steps_without_a_word_of_complaint(string name)
    {
        var said = new List<string>();
        void Listen(LogLevel level, string line)
        {
            if (level > LogLevel.Information)
                lock (said)
                    said.Add(line);
        }
        using var host = new HeadlessHost(GameFolders.Resources);
        G_Managers.Create();
        Log.Written += Listen;
        var scene = GalleryScene.Make(name);
        scene.Start();
        host.Run(0.1);
        foreach (var step in scene.Steps)
        {
            step.Action?.Invoke();
            host.Run(step.Seconds);
            Assert.True(step.Holds?.Invoke() ?? true, step.Name);
        }
        Log.Written -= Listen;
        Assert.Empty(said);
    }
}
