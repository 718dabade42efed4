using Lanternfall.Engine;
using Lanternfall.Gallery;
using Lanternfall.Tests.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GalleryTests : EngineTest
{
    public GalleryTests() : base(GameFolders.Resources) => G_Managers.Create();

    public static TheoryData<string> Names => [.. GalleryScene.All.Select(t => t.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_scene_plays_its_steps_without_a_word_of_complaint(string name)
    {
        var scene = GalleryScene.Make(name);
        scene.Start();
        Host.Run(0.1);
        foreach (var step in scene.Steps)
        {
            step.Action?.Invoke();
            Host.Run(step.Seconds);
            Assert.True(step.Holds?.Invoke() ?? true, step.Name);
        }
        Assert.Empty(Said);
    }

    [Fact]
    public void The_list_opens_a_scene_with_its_steps_as_buttons_and_escape_leads_back()
    {
        GalleryBrowser.Open(null, play: false);
        Host.Run(0.1);
        Touch("Buttons");
        Host.Run(0.1);
        Assert.Null(Find("Widgets"));
        Touch("open the second tab");
        Host.Input.BackNow = true;
        Host.Run(0.1);
        Assert.NotNull(Find("Widgets"));
    }

    static TouchArea? Find(string label) =>
        Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<TouchArea>())
            .FirstOrDefault(t => t.Object.GetComponentBelow<Label>()?.Text == label);

    static void Touch(string label) => Find(label)!.Touch();
}
