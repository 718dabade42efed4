namespace Lanternfall.Engine;

/// <summary>One playing of a motion.</summary>
public sealed class FigureEntry(string motion, int track, bool loop, float length)
{
    public string Motion { get; } = motion;
    public int Track { get; } = track;
    public bool Loop { get; } = loop;

    /// <summary>Seconds at speed 1.</summary>
    public float Length { get; } = length;

    /// <summary>Seconds of the motion's own time; goes on counting in a loop.</summary>
    public float Time { get; internal set; }

    /// <summary>Played through, or no longer shown: cleared, replaced or re-initialised.</summary>
    public bool Complete { get; internal set; }
}

public readonly record struct FigureEvent(string Name, string Text);
