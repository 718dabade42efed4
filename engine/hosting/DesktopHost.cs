namespace Lanternfall.Engine;

/// <summary>Opens the window and runs the game in it until it is closed.</summary>
public sealed class DesktopHost : Host
{
    public DesktopHost(DesktopOptions options, Store? store = null, Device? device = null)
        : base(new Resources(options.Resources), store ?? new Store(), device ?? new Device(), new Random()) => Options = options;

    public DesktopOptions Options { get; }
    public override DateTime UtcNow => DateTime.UtcNow;
    public override DateTime LocalNow => DateTime.Now;
    public override SoundDevice Sound { get; } = new SilentSoundDevice();

    /// <summary>Returns when the window has been closed or the game has quit.</summary>
    public void Run() { }

    protected override void Draw() { }
}

public sealed record DesktopOptions
{
    public string Title { get; init; } = "";
    public string Resources { get; init; } = "resources";

    /// <summary>Of the window, in pixels.</summary>
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Saves the picture there after <see cref="ShotAfter"/> seconds, then quits.</summary>
    public string? Shot { get; init; }
    public double ShotAfter { get; init; } = 3;
}
