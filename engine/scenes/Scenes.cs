namespace Lanternfall.Engine;

/// <summary>
/// Loading and leaving scenes. A scene is a template with several roots, "Scenes/NAME" among the resources.
/// </summary>
public static class Scenes
{
    static SceneTree Tree => Host.Current.Tree;

    /// <summary>The scene that new root objects join.</summary>
    public static Scene Active
    {
        get => Tree.ActiveScene;
        set => Tree.ActiveScene = value;
    }

    public static IReadOnlyList<Scene> Loaded => Tree.Loaded;

    public static Scene? Get(string name) => Tree.Loaded.Find(s => s.Name == name);

    /// <summary>Replaces all scenes by this one at the end of the frame; what is kept stays.</summary>
    public static void Load(string name) => new SceneLoad(name, additive: false, background: false).Activate = true;

    /// <summary>
    /// Prepares a scene while the present ones go on. Its progress stops at 0.9 until
    /// <see cref="SceneLoad.Activate"/> is set; then it replaces the others.
    /// </summary>
    public static SceneLoad LoadInBackground(string name) => new(name, additive: false, background: true);

    /// <summary>Adds a scene beside the present ones; it is there when the handle is done.</summary>
    public static SceneLoad LoadAdditive(string name) => new(name, additive: true, background: false) { Activate = true };

    /// <summary>Ends all objects of the scene at the end of the frame.</summary>
    public static void Unload(Scene scene) => Host.Current.AtFrameEnd(() => Tree.Unload(scene));

    /// <summary>The object and all below it survive the change of scenes; it becomes a root.</summary>
    public static void Keep(SceneObject thing) => Move(thing, Tree.Kept);

    /// <summary>Hands an object to a scene, with which it then goes.</summary>
    public static void Move(SceneObject thing, Scene scene)
    {
        if (thing.Parent is not null)
            thing.SetParent(null, keepWorldPlace: true);
        thing.scene?.Take(thing);
        scene.Add(thing);
    }
}

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    readonly string name;
    readonly bool additive;

    internal SceneLoad(string name, bool additive, bool background)
    {
        this.name = name;
        this.additive = additive;
        var host = Host.Current;
        if (background)
            // Reading the template takes longest, and needs no main thread.
            host.WhenDone(Task.Run(() => host.Templates.Find(Templates.ScenePath(name))), _ => host.AtFrameEnd(Prepare));
        else
            host.AtFrameEnd(Prepare);
    }

    /// <summary>0 to 1; waits at 0.9 for its activation.</summary>
    public float Progress { get; private set; }

    public bool Done => Progress >= 1;

    /// <summary>Set to let the prepared scene take over at the end of the frame.</summary>
    public bool Activate { get; set; }

    /// <summary>Null until the scene is prepared, and for a name that has no scene: then the old ones stay.</summary>
    public Scene? Scene { get; private set; }

    void Prepare()
    {
        var host = Host.Current;
        if (host.Templates.Find(Templates.ScenePath(name)) is not { } plan)
        {
            // Better the old scene than none.
            Log.Error($"There is no scene \"{name}\"");
            Progress = 1;
            return;
        }
        var before = host.Tree.ActiveScene;
        Scene = host.Tree.ActiveScene = new Scene(name) { Held = true };
        try
        {
            plan.Build(null);
        }
        finally
        {
            host.Tree.ActiveScene = before;
        }
        Progress = 0.9f;
        TakeOver();
    }

    void TakeOver()
    {
        if (!Activate)
        {
            Host.Current.AtFrameEnd(TakeOver);
            return;
        }
        var tree = Host.Current.Tree;
        if (!additive)
        {
            tree.UnloadAll();
            tree.ActiveScene = Scene!;
        }
        tree.Loaded.Add(Scene!);
        Scene!.Held = false;
        Progress = 1;
        SceneObject.Refresh(Scene.Roots.ToArray());
    }
}
