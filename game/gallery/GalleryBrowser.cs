namespace Lanternfall.Gallery;

/// <summary>Shows the gallery in the window: a list of all scenes, and the steps of the open one. Escape leads back to the list.</summary>
public sealed class GalleryBrowser : Component
{
    SceneObject? list;
    SceneObject? bar;

    /// <param name="scene">Opened at once; null for the list.</param>
    /// <param name="play">Runs all its steps by itself, without buttons: for pictures.</param>
    /// <returns>Seconds until they are over.</returns>
    public static float Open(string? scene, bool play)
    {
        var browser = new SceneObject("GalleryBrowser").AddComponent<GalleryBrowser>();
        Scenes.Keep(browser.Object);
        if (scene is not null)
            return browser.OpenScene(scene, play).Steps.Sum(s => s.Seconds + 0.02f);
        browser.ShowList();
        return 0;
    }

    string? shown;
    DateTime read = DateTime.UtcNow;
    double asked;

    /// <summary>Shows the open scene again when a template or the theme has been saved.</summary>
    void Watch()
    {
        if (shown is null || Time.RealNow < asked)
            return;
        asked = Time.RealNow + 0.3;
        var folder = new DirectoryInfo(GameFolders.Resources.Split(Path.PathSeparator)[0]);
        var newest = folder.EnumerateFiles("*.xml", SearchOption.AllDirectories).Max(f => f.LastWriteTimeUtc);
        if (newest <= read)
            return;
        read = newest;
        long at = System.Diagnostics.Stopwatch.GetTimestamp();
        Templates.Forget();
        OpenScene(shown);
        Console.WriteLine($"read again in {System.Diagnostics.Stopwatch.GetElapsedTime(at).TotalMilliseconds:0} ms");
    }

    void ShowList()
    {
        Clear();
        list = Root("List", 0);
        var names = GalleryScene.All.Select(t => $"""<Button style="secondary" size="230 52" onClick="OnScene({t.Name})"><Label fontSize="20" text="{t.Name}"/></Button>""");
        Templates.CreateFrom($"""
            <Group component="GalleryMenu" margin="0">
              <Sprite picture="popup_sky" squeeze="true" margin="0"/>
              <Label style="title" text="Gallery" top="20"/>
              <Scroll margin="20 80 20 10"><Table columns="5" padding="5 4" top="0">{string.Concat(names)}</Table></Scroll>
            </Group>
            """, "GalleryBrowser", list).GetComponent<GalleryMenu>()!.Browser = this;
    }

    internal GalleryScene OpenScene(string name, bool play = false)
    {
        Clear();
        shown = name;
        var scene = GalleryScene.Make(name);
        scene.Start();
        if (play)
            StartRoutine(Play(scene));
        else
            ShowSteps(scene);
        return scene;
    }

    static IEnumerator Play(GalleryScene scene)
    {
        foreach (var step in scene.Steps)
        {
            step.Action?.Invoke();
            yield return Wait.Seconds(step.Seconds);
            if (step.Holds?.Invoke() == false)
                Log.Error($"{scene.GetType().Name}: \"{step.Name}\" does not hold");
        }
    }

    void ShowSteps(GalleryScene scene)
    {
        bar = Root("Steps", 20000);
        var buttons = scene.Steps.Select((s, i) => s.Action is null ? "" : $"""<Button style="secondary" size="210 44" onClick="OnStep({i})"><Label fontSize="16" text="{System.Security.SecurityElement.Escape(s.Name)}"/></Button>""");
        var menu = Templates.CreateFrom($"""
            <Group component="GalleryMenu" margin="0"><Table columns="6" padding="1 1" bottom="0">{string.Concat(buttons)}</Table></Group>
            """, "GalleryBrowser", bar).GetComponent<GalleryMenu>()!;
        (menu.Browser, menu.Scene) = (this, scene);
    }

    SceneObject Root(string name, int depth)
    {
        var root = new SceneObject(name);
        Scenes.Keep(root);
        root.AddComponent<ScreenRoot>();
        root.AddComponent<Panel>().Depth = depth;
        return root;
    }

    void Clear()
    {
        foreach (var root in Scenes.Active.Roots.ToArray())
            root.Remove();
        foreach (var own in new[] { list, bar })
            if (own != null)
                own.Remove();
        Time.Scale = 1;
    }

    protected override void OnFrame()
    {
        Watch();
        if (Host.Current.Input.BackNow && list == null)
            ShowList();
    }
}

/// <summary>The buttons of the gallery.</summary>
internal sealed class GalleryMenu : Component
{
    public GalleryBrowser? Browser { get; set; }
    public GalleryScene? Scene { get; set; }

    void OnScene(string name) => Browser!.OpenScene(name);
    void OnStep(int index) => Scene!.Steps[index].Action!();
}
