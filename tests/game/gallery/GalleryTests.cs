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

    [Fact]
    public void The_list_opens_a_scene_with_its_steps_as_buttons_and_escape_leads_back()
    {
        using var host = new HeadlessHost(GameFolders.Resources);
        G_Managers.Create();
        GalleryBrowser.Open(null, play: false);
        host.Run(0.1);
        Touch("Buttons");
        host.Run(0.1);
        Assert.Null(Find("Widgets"));
        Touch("open the second tab");
        host.Input.BackNow = true;
        host.Run(0.1);
        Assert.NotNull(Find("Widgets"));
    }

    static TouchArea? Find(string label) =>
        Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<TouchArea>())
            .FirstOrDefault(t => t.Object.GetComponentBelow<Label>()?.Text == label);

    static void Touch(string label) => Find(label)!.Touch();
}
