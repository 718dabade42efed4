namespace Lanternfall.Engine;

/// <summary>A jointed drawing that plays motions. Advances with the fixed steps, drawn or not.</summary>
public class Figure : Component
{
    /// <summary>"Skeleton/Monster/X/X_SkeletonData" and the like; the last part names the figure.</summary>
    public string Data { get; set; } = "";
    public string Skin { get; set; } = "default";

    /// <summary>Stored only: all drawings face right.</summary>
    public bool Flipped { get; set; }

    /// <summary>Speed of all motions.</summary>
    public float TimeScale { get; set; } = 1;
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether there is a figure of the name in <see cref="Data"/>.</summary>
    public bool Ready => false;

    /// <summary>An entry and the event it passed. Adding a listener twice counts once.</summary>
    public event Action<FigureEntry, FigureEvent>? Happened;

    /// <summary>Takes up the figure named by <see cref="Data"/>; entries and listeners of the old one are gone.</summary>
    public void Initialize(bool overwrite = true) { }

    /// <summary>Shows the motion from its start; a name it doesn't know changes nothing and gives null.</summary>
    public FigureEntry? Play(int track, string motion, bool loop) => null;

    public FigureEntry? GetEntry(int track) => null;
    public void ClearTracks() { }
    public void ToSetupPose() { }
    public void BonesToSetupPose() { }

    /// <summary>Puts a look into a slot; an unknown one keeps the old look.</summary>
    public void SetLook(string slot, string look) { }

    protected void Raise(FigureEntry entry, FigureEvent what) => Happened?.Invoke(entry, what);
}

/// <summary>One playing of a motion.</summary>
public sealed class FigureEntry(string motion, int track, bool loop, float length)
{
    public string Motion { get; } = motion;
    public int Track { get; } = track;
    public bool Loop { get; } = loop;

    /// <summary>Seconds at speed 1.</summary>
    public float Length { get; } = length;
    public float Time { get; internal set; }

    /// <summary>Played through, or no longer shown: cleared, replaced or re-initialised.</summary>
    public bool Complete { get; internal set; }
}

public readonly record struct FigureEvent(string Name, string Text);
