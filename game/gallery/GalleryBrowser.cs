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
    readonly List<int> taken = [];
    readonly FileSystemWatcher files = new(GameFolders.Resources.Split(Path.PathSeparator)[0]) { IncludeSubdirectories = true };

    /// <summary>When a file was last saved, in milliseconds; 0 when all is read.</summary>
    long saved;

    protected override void OnCreated()
    {
        files.Changed += (_, _) => saved = Environment.TickCount64;
        // Many editors write beside the file and then change names.
        files.Renamed += (_, _) => saved = Environment.TickCount64;
        files.EnableRaisingEvents = true;
    }

    protected override void OnDestroyed() => files.Dispose();

    /// <summary>Shows the open scene again, as far as its steps were taken, when a template, drawing, figure or effect has been saved.</summary>
    void Watch()
    {
        const int settling = 100;
        if (shown is null || saved == 0 || Environment.TickCount64 < saved + settling)
            return;
        saved = 0;
        Host.Current.ForgetFiles();
        int[] again = [.. taken];
        StartRoutine(Take(OpenScene(shown), again));
    }

    IEnumerator Take(GalleryScene scene, int[] steps)
    {
        foreach (int step in steps)
        {
            yield return null;
            TakeStep(scene, step);
        }
    }

    internal void TakeStep(GalleryScene scene, int step)
    {
        taken.Add(step);
        scene.Steps[step].Action!();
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
        taken.Clear();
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
    void OnStep(int index) => Browser!.TakeStep(Scene!, index);
}
