namespace Lanternfall.Engine;

/// <summary>An effect from effects.json, by name. Follows the scale of the objects above it; 0 counts as 1.</summary>
public class Particles : Component
{
    public string Effect { get; set; } = "";
    public bool PlayOnEnable { get; set; }
    public bool Playing { get; private set; }

    /// <summary>Seconds that one playing lasts.</summary>
    public float Length => 0;

    public void Play() { }
    public void Stop() { }
    public void Clear() { }
    public void Rewind() { }

    /// <summary>Draws right after that widget instead of in the world.</summary>
    public void DrawAfter(Widget? widget, int order = 0) { }
}
