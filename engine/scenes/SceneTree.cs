namespace Lanternfall.Engine;

/// <summary>Everything that lives in the running host: its scenes, their callbacks and their end.</summary>
internal sealed class SceneTree
{
    static readonly TickPhases[] phases =
        [TickPhases.FixedStep, TickPhases.Figures, TickPhases.Frame, TickPhases.Tweens, TickPhases.Animators, TickPhases.Layout];

    readonly Dictionary<TickPhases, TickList> lists = phases.ToDictionary(p => p, p => new TickList(p));
    readonly List<Component> toStart = [];
    readonly List<EngineObject> toDestroy = [];

    public SceneTree(Clock clock)
    {
        Clock = clock;
        Routines = new RoutineRunner(clock);
        Screen = new ScreenView(this);
        Kept = new Scene("Kept");
        ActiveScene = new Scene("Empty");
        Loaded.Add(Kept);
        Loaded.Add(ActiveScene);
    }

    public Clock Clock { get; }
    public RoutineRunner Routines { get; }
    public LayoutQueue Layouts { get; } = new();
    public ScreenView Screen { get; }
    public List<Scene> Loaded { get; } = [];
    public Scene ActiveScene { get; set; }

    /// <summary>The colliders that overlap questions can find.</summary>
    public List<BoxCollider> Colliders { get; } = [];

    /// <summary>Particles in the last picture.</summary>
    public int SeenParticles { get; set; }

    /// <summary>See <see cref="Particles.Home"/>.</summary>
    public Widget? ParticlesHome { get; set; }

    /// <summary>Holds what survives the change of scenes.</summary>
    public Scene Kept { get; }

    public bool InStep { get; private set; }
    public int StepNumber { get; private set; }

    public void Enlist(Component component)
    {
        if (!component.HasStarted)
            toStart.Add(component);
        var hooks = TickHooks.Of(component);
        foreach (var phase in phases)
            if ((hooks & phase) != 0)
                lists[phase].Add(component);
    }

    /// <summary>Start hooks of all components that became active since the last call.</summary>
    public void StartNew()
    {
        // Hooks may bring further components to life: they start in the same pass.
        for (int i = 0; i < toStart.Count; i++)
            if (toStart[i] is { Running: true, HasStarted: false } component)
                component.Start();
        toStart.Clear();
    }

    public void Step(float seconds)
    {
        InStep = true;
        StepNumber++;
        StartNew();
        lists[TickPhases.FixedStep].Run(seconds);
        lists[TickPhases.Figures].Run(seconds);
        InStep = false;
    }

    public void Frame(float seconds)
    {
        StartNew();
        lists[TickPhases.Frame].Run(seconds);
        lists[TickPhases.Tweens].Run(seconds);
        lists[TickPhases.Animators].Run(seconds);
        lists[TickPhases.Layout].Run(seconds);
        Layouts.RunBeforeReading();
    }

    public void DestroyLater(EngineObject what) => toDestroy.Add(what);

    /// <summary>Whether the end of the frame takes the object away.</summary>
    public bool WillEnd(SceneObject thing)
    {
        for (SceneObject? at = thing; at is not null; at = at.Parent)
            if (toDestroy.Contains(at))
                return true;
        return false;
    }

    public void RemoveDestroyed()
    {
        for (int i = 0; i < toDestroy.Count; i++)
        {
            if (toDestroy[i] is SceneObject thing)
                thing.End();
            else if (toDestroy[i] is Component { Alive: true } component)
                component.Object.Drop(component);
        }
        toDestroy.Clear();
    }

    public SceneObject? Find(string name)
    {
        foreach (var root in Roots())
            if (Find(root, name) is { } found)
                return found;
        return null;
    }

    static SceneObject? Find(SceneObject at, string name)
    {
        if (!at.ActiveInHierarchy)
            return null;
        if (at.Name == name)
            return at;
        foreach (var child in at.Children)
            if (Find(child, name) is { } found)
                return found;
        return null;
    }

    public T? FindComponent<T>() where T : class
    {
        foreach (var root in Roots())
            if (root.GetComponentBelow<T>() is { } found)
                return found;
        return null;
    }

    public IEnumerable<SceneObject> Roots()
    {
        for (int i = 0; i < Loaded.Count; i++)
            for (int j = 0; j < Loaded[i].Roots.Count; j++)
                yield return Loaded[i].Roots[j];
    }

    /// <summary>How many objects live, for leak checks.</summary>
    public int CountObjects()
    {
        static int Count(SceneObject at) => 1 + at.Children.Sum(Count);
        return Roots().Sum(Count);
    }

    public void Unload(params Scene[] scenes)
    {
        // The last hooks may leave new objects behind in any of the scenes, and those again: not for ever.
        const int mostRounds = 10;
        for (int round = 0; round < mostRounds; round++)
            foreach (var root in scenes.SelectMany(s => s.Roots).ToArray())
                root.End();
        Loaded.RemoveAll(scenes.Contains);
    }

    /// <summary>All scenes together, but not what is kept.</summary>
    public void UnloadAll() => Unload([.. Loaded.Where(s => s != Kept)]);

    public void Tell(Action<Component> news)
    {
        foreach (var root in Roots().ToArray())
            foreach (var component in root.GetComponentsBelow<Component>())
                news(component);
    }
}
