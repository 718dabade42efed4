using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>
/// What the game runs on. Time, date, randomness, storage, device, resources and drawing are read from
/// here and nowhere else, so the same game runs in a window, in a test and in a simulation.
/// </summary>
public abstract partial class Host : IDisposable
{
    static Host? current;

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

    public Clock Clock { get; } = new();
    public Resources Resources { get; }
    internal PictureCatalogue Pictures { get => field ??= new PictureCatalogue(Resources, "sprites"); private set; }
    internal PictureCatalogue EffectPictures { get => field ??= new PictureCatalogue(Resources, "effects", whole: false); private set; }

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

    /// <summary>The host's date for others: a game server on it lives in the same time as the game.</summary>
    public TimeProvider TimeProvider => field ??= new HostTime(this);

    sealed class HostTime(Host host) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(host.UtcNow);
    }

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

    /// <summary>Set while the player waits for the game: one frame follows the other at once, and few of them are drawn.</summary>
    public bool Hurries { get; set; }

    /// <summary>Asked when the player closes the window: true when the game sees to its end itself and will quit.</summary>
    public Func<bool>? Closing { get; set; }

    protected void CloseWindow()
    {
        if (Closing?.Invoke() != true)
            Quit();
    }

    /// <summary>For whoever edits templates, drawings, figures or effects meanwhile: what is made from now on is read anew. Scenery stays.</summary>
    public void ForgetFiles()
    {
        Templates.Forget();
        (Pictures, EffectPictures) = (null!, null!);
        Rig.Forget();
        Effect.Forget();
        Log.ForgetSaid();
    }

    public virtual void Dispose()
    {
        if (current != this)
            return;
        Quitting = true;
        Guard(Input.Touches.LetGo);
        // What is kept goes last: the others lean on it to the end.
        Tree.UnloadAll();
        Tree.Unload(Tree.Kept);
        Store.Flush(wait: true);
        current = null;
        GC.SuppressFinalize(this);
    }
}
