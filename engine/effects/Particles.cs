namespace Lanternfall.Engine;

/// <summary>
/// An effect from effects.json, by name, in game time. It stands on the ground at its object's place, or at
/// its middle when the object is held higher, and follows the scale of the objects above it; 0 counts as 1.
/// </summary>
public partial class Particles : Component
{
    string name = "";
    Effect? effect;
    bool searched;
    double start = double.NaN, stopped;
    uint seed;

    public string Effect
    {
        get => name;
        set => (name, searched) = (value, false);
    }

    /// <summary>Names of all effects.</summary>
    public static IEnumerable<string> All => Engine.Effect.Names(Host.Current.Resources);

    public bool PlayOnEnable { get; set; }

    /// <summary>Leaves the picture around it alone: no darkening, no shaking, no frozen figures.</summary>
    public bool Alone { get; set; }

    /// <summary>Begins anew whenever it has ended, until it is stopped.</summary>
    public bool Loop { get; set; }

    public bool Playing => !double.IsNaN(start) && Clock < stopped && (Loop || Clock - start < Length);

    /// <summary>Seconds that one playing lasts.</summary>
    public float Length => Found?.Length ?? 0;

    static double Clock => Host.Current.Clock.Now;

    Effect? Found
    {
        get
        {
            if (searched)
                return effect;
            searched = true;
            effect = name.Length == 0 || name.Equals("none", StringComparison.OrdinalIgnoreCase) ? null : Engine.Effect.Find(name, Host.Current.Resources);
            if (effect is null && name.Length > 0)
                Log.Once(LogLevel.Warning, $"No effect \"{name}\", asked by {this}");
            return effect;
        }
    }

    /// <summary>Begins anew.</summary>
    public void Play()
    {
        if (Found is null)
            return;
        start = Clock;
        stopped = double.PositiveInfinity;
        seed = (uint)Host.Current.LookRandom.Next();
        middleKnown = null;
        fresh = true;
        crowd = Object.Tree.SeenParticles;
    }

    /// <summary>No new particles come; those there are live on.</summary>
    public void Stop() => stopped = Math.Min(stopped, Clock);

    /// <summary>Removes all particles.</summary>
    public void Clear() => start = double.NaN;

    public void Rewind()
    {
        if (Playing)
            start = Clock;
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void OnDisabled() => Clear();
}
