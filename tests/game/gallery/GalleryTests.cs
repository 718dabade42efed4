/*
 * Drives the gallery's demonstration scenes through a host that advances frames on demand. One
 * test plays a scene's steps in order and checks what they claim, another walks from the list into
 * a scene and back, and the last touches a resource file and waits for the scene to be rebuilt.
 * Touches go through Find, which identifies a button by the text of its label.
 */
using Lanternfall.Engine;
using Lanternfall.Gallery;
using Lanternfall.Tests.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GalleryTests : EngineTest
{
    public GalleryTests() : base(GameFolders.Resources) => G_Managers.Create();

    /// <summary>
    /// One theory case per scene, so a failure names its scene.
    /// </summary>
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
            // Both delegates are optional: a step without an action just lets time pass, and one
            // without a condition counts as held.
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

    [Fact]
    public void A_saved_file_shows_the_open_scene_anew_as_far_as_its_steps_were_taken()
    {
        GalleryBrowser.Open("Buttons", play: false);
        Host.Run(0.1);
        string[] Texts() => [.. Scenes.Active.Roots.SelectMany(r => r.GetComponentsBelow<Label>()).Select(l => l.Text ?? "")];
        string[] untouched = Texts();
        Touch("open the second tab");
        Host.Run(0.1);
        string[] touched = Texts();
        var before = Scenes.Active.Roots[0];
        string theme = Path.Combine(GameFolders.Resources.Split(Path.PathSeparator)[0], "theme.xml");
        // Writing the file's own time back touches it while content and timestamp stay as they
        // were.
        File.SetLastWriteTimeUtc(theme, File.GetLastWriteTimeUtc(theme));
        // The local is not reassigned, so it can equal null only once the engine's comparison
        // reports the object as destroyed. The sleeps allow at least five seconds.
        for (int i = 0; i < 500 && before != null; i++)
        {
            Thread.Sleep(10);
            Host.Frame();
        }
        Assert.True(before == null);
        Host.Run(0.1);
        // Without this check, a step that changed no label would make the next comparison prove
        // nothing.
        Assert.NotEqual(untouched, touched);
        Assert.Equal(touched, Texts());
    }

    static TouchArea? Find(string label) =>
        Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<TouchArea>())
            .FirstOrDefault(t => t.Object.GetComponentBelow<Label>()?.Text == label);

    static void Touch(string label) => Find(label)!.Touch();
}
