using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>
/// What the game runs on. Time, date, randomness, storage, device, resources and drawing are read from
/// here and nowhere else, so the same game runs in a window, in a test and in a simulation.
/// One frame: input, fixed steps with figures, frame callbacks, tweens, animators, layouts, routines
/// that are due, drawing, routines that waited for it, removal of the destroyed.
/// </summary>
public abstract class Host : IDisposable
{
    static Host? current;
    readonly List<Action> frameEnd = [];
    readonly System.Collections.Concurrent.ConcurrentQueue<Action> handedBack = new();

    protected Host(Resources resources, Store store, Device device, Random random)
    {
        current?.Dispose();
        current = this;
        Log.ForgetSaid();
        DeviceCulture ??= CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Resources = resources;
        Store = store;
        Device = device;
        Random = random;
        Tree = new SceneTree(Clock);
        Templates = new TemplateLibrary(resources);
    }

    public static Host Current => current ?? throw new InvalidOperationException("No host runs: make a HeadlessHost or a DesktopHost first.");

    /// <summary>How the player's system writes dates and clocks. Everything else is written without regard to it.</summary>
    public static CultureInfo? DeviceCulture { get; private set; }
    public static bool Running => current is not null;

    public Clock Clock { get; } = new();
    public Resources Resources { get; }
    internal PictureCatalogue Pictures { get => field ??= new PictureCatalogue(Resources, "sprites"); private set; }
    internal PictureCatalogue EffectPictures { get => field ??= new PictureCatalogue(Resources, "effects", whole: false); private set; }

    /// <summary>For whoever edits templates, drawings, figures or effects meanwhile: what is made from now on is read anew. Scenery stays.</summary>
    public void ForgetFiles()
    {
        Templates.Forget();
        (Pictures, EffectPictures) = (null!, null!);
        Rig.Forget();
        Effect.Forget();
        Log.ForgetSaid();
    }
    public Store Store { get; }
    public Device Device { get; }

    /// <summary>Accounts, messages, ads and purchases of the outside world.</summary>
    public Services Services { get; } = new();

    /// <summary>Decides the game's draws.</summary>
    public Random Random { get; }

    /// <summary>Draws of effects and figures: looking changes no result.</summary>
    public Random LookRandom { get; } = new(1);

    public abstract DateTime UtcNow { get; }
    public abstract DateTime LocalNow { get; }

    /// <summary>Where sound is played; the silent device keeps positions and ends.</summary>
    public abstract SoundDevice Sound { get; }

    public Input Input { get; } = new();

    /// <summary>Set by <see cref="Quit"/>; the host stops after the frame.</summary>
    public bool Quitting { get; private set; }

    internal SceneTree Tree { get; }
    internal TemplateLibrary Templates { get; }

    /// <summary>How many scene objects and routines live: what leak checks compare.</summary>
    public (int Objects, int Routines) Census => (Tree.CountObjects(), Tree.Routines.Count);

    public void Quit() => Quitting = true;

    /// <summary>Asked when the player closes the window: true when the game sees to its end itself and will quit.</summary>
    public Func<bool>? Closing { get; set; }

    protected void CloseWindow()
    {
        if (Closing?.Invoke() != true)
            Quit();
    }

    /// <summary>Runs the action on the main thread in one of the next frames; may be called from any thread.</summary>
    public void OnMainThread(Action action) => handedBack.Enqueue(action);

    /// <summary>
    /// Hands the result of work that goes on elsewhere back to the main thread. A headless host starts no
    /// frame before that, so requests take no game time.
    /// </summary>
    public void WhenDone<T>(Task<T> work, Action<Task<T>> then)
    {
        Interlocked.Increment(ref unanswered);
        work.ContinueWith(done =>
        {
            OnMainThread(() => then(done));
            Interlocked.Decrement(ref unanswered);
        }, TaskScheduler.Default);
    }

    int unanswered;
    internal bool Unanswered => Volatile.Read(ref unanswered) > 0;

    /// <summary>The host's date for others: a game server on it lives in the same time as the game.</summary>
    public TimeProvider TimeProvider => field ??= new HostTime(this);

    sealed class HostTime(Host host) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(host.UtcNow);
    }

    internal void AtFrameEnd(Action action) => frameEnd.Add(action);

    protected void RunFrame(double realSeconds)
    {
        while (handedBack.TryDequeue(out var action))
            Guard(action);
        int steps = Clock.Advance(realSeconds);
        Tree.StartNew();
        Input.Dispatch(Tree);
        for (; steps > 0; steps--)
            Tree.Step(Clock.FixedStep);
        Tree.Frame(Clock.Delta);
        Tree.Routines.RunDue();
        Draw();
        Tree.Routines.RunFrameEnd();
        Input.Touches.LetGo(Tree);
        Tree.RemoveDestroyed();
        var last = frameEnd.ToArray();
        frameEnd.Clear();
        foreach (var action in last)
            Guard(action);
        Input.EndFrame();
    }

    protected abstract void Draw();

    /// <summary>Tells the game that it was sent to the background or comes back.</summary>
    public void Pause(bool paused) => Tree.Tell(c => c.TellPaused(paused));

    public void Focus(bool focused)
    {
        // The system lifts the finger when another window comes up: that is no click.
        if (!focused)
            Guard(Input.Touches.LetGo);
        Tree.Tell(c => c.TellFocused(focused));
    }

    static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Log.Fault(null, "frame", fault);
        }
    }

    public virtual void Dispose()
    {
        if (current != this)
            return;
        Quitting = true;
        Guard(Input.Touches.LetGo);
        // What is kept goes last: the others lean on it to the end.
        foreach (var scene in Tree.Loaded.OrderBy(scene => scene == Tree.Kept).ToArray())
            Tree.Unload(scene);
        Store.Flush(wait: true);
        current = null;
        GC.SuppressFinalize(this);
    }
}
