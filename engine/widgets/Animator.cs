namespace Lanternfall.Engine;

/// <summary>Plays named clips of tweens and calls; keeps its place while its object is inactive.</summary>
public class Animator : Component
{
    public IReadOnlyList<string> Clips => [.. Timelines.Select(t => t.Name)];

    /// <summary>Filled by templates.</summary>
    public List<Clip> Timelines { get; } = [];
    public string? Current => null;
    public float Speed { get; set; } = 1;

    /// <summary>Plays the clip from its start.</summary>
    public void Play(string clip) { }

    public float LengthOf(string clip) => 0;

    /// <summary>Adds a call at a time of a clip, for this animator alone.</summary>
    public void AddCall(string clip, float at, EventCall call) { }

    public void Stop() { }
}
