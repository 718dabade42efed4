namespace Lanternfall.Engine;

/// <summary>
/// Runs the game with no window and no sound, as fast as the processor allows, on clocks, a date and
/// randomness that the caller sets: the same seed gives the same game.
/// </summary>
public sealed class HeadlessHost : Host
{
    DateTime start;

    /// <summary>Frame length in seconds; one fixed step a frame by default.</summary>
    public double FrameTime { get; set; } = 0.02;

    /// <summary>Of the local clock.</summary>
    public TimeSpan AheadOfUtc { get; set; }

    public HeadlessHost(string resources, int seed = 1, DateTime? utcStart = null, Store? store = null, Device? device = null)
        : this(new Resources(resources), seed, utcStart, store, device) { }

    public HeadlessHost(Resources resources, int seed = 1, DateTime? utcStart = null, Store? store = null, Device? device = null)
        : base(resources, store ?? new Store(), device ?? new Device(), new Random(seed))
    {
        start = utcStart ?? new DateTime(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);
    }

    public override DateTime UtcNow => start.AddSeconds(Clock.RealNow);
    public override DateTime LocalNow => DateTime.SpecifyKind(UtcNow + AheadOfUtc, DateTimeKind.Local);
    public override SoundDevice Sound { get; } = new SilentSoundDevice();

    /// <summary>Lets the date go on, or back, without the game: the player's clock was set, or nobody was there.</summary>
    public void Leave(TimeSpan away) => start += away;

    /// <summary>Runs frames for that many real seconds of the game.</summary>
    public void Run(double seconds)
    {
        for (double end = Clock.RealNow + seconds - FrameTime / 2; Clock.RealNow < end && !Quitting;)
            Frame();
    }

    /// <summary>Runs until the condition holds; false when it didn't within the time.</summary>
    public bool RunUntil(Func<bool> condition, double seconds)
    {
        for (double end = Clock.RealNow + seconds; Clock.RealNow < end && !Quitting; Frame())
            if (condition())
                return true;
        return condition();
    }

    public void Frame()
    {
        while (Unanswered)
            Thread.Sleep(0);
        RunFrame(FrameTime);
    }

    /// <summary>Called where other hosts draw: somebody may want to look.</summary>
    internal Action? Drawing { get; set; }

    protected override void Draw() => Drawing?.Invoke();
}
