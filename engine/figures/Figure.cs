namespace Lanternfall.Engine;

/// <summary>
/// A jointed drawing that plays motions. Advances with the fixed steps, drawn or not: the hits of a fight
/// come from its events. Shows one motion at a time, whatever the track.
/// </summary>
public partial class Figure : Component
{
    Rig? rig;
    FigureEntry? current, shown;
    Motion? motion;
    double time, lastAdvance;
    int advancedInStep;
    Action<FigureEntry, FigureEvent>? happened;

    /// <summary>"Skeleton/Monster/X/X_SkeletonData" and the like; the last part names the figure.</summary>
    public string Data { get; set; } = "";

    /// <summary>Stored only: looks are put on with <see cref="SetLook"/>.</summary>
    public string Skin { get; set; } = "default";

    /// <summary>Stored only: all drawings face right.</summary>
    public bool Flipped { get; set; }

    /// <summary>Speed of all motions.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Whether there is a figure of the name in <see cref="Data"/>.</summary>
    public bool Ready => Rig is not null;

    /// <summary>An entry and the event it passed. Adding a listener twice counts once.</summary>
    public event Action<FigureEntry, FigureEvent>? Happened
    {
        add
        {
            happened -= value;
            happened += value;
        }
        remove => happened -= value;
    }

    internal Rig? Rig
    {
        get
        {
            if (rig is null && Data.Length > 0)
                Initialize(overwrite: false);
            return rig;
        }
    }

    /// <summary>
    /// Takes up the figure named by <see cref="Data"/>; entries and listeners of the old one are gone. When
    /// there is no such figure, the old one stays.
    /// </summary>
    public void Initialize(bool overwrite = true)
    {
        if (rig is not null && !overwrite)
            return;
        if (Engine.Rig.Find(Data, Host.Current.Resources) is not { } found)
        {
            Log.Once(LogLevel.Warning, $"No figure \"{Data}\", asked by {this}");
            return;
        }
        ClearTracks();
        rig = found;
        motion = null;
        if (overwrite)
            happened = null;
        shown = null;
        looks.Clear();
        pose = null;
    }

    /// <summary>Shows the motion from its start; a name it doesn't know changes nothing and gives null.</summary>
    public FigureEntry? Play(int track, string motion, bool loop)
    {
        if (Rig is not { } rig)
            return null;
        if (!rig.Motions.TryGetValue(motion, out var found))
        {
            Log.Once(LogLevel.Information, $"Figure {rig.Name} has no motion \"{motion}\"");
            return null;
        }
        ClearTracks();
        this.motion = found;
        time = lastAdvance = 0;
        var entry = shown = current = new FigureEntry(found.Name, track, loop, found.Length);
        foreach (var due in found.Events)
            if (due.Time <= 0 && current == entry)
                happened?.Invoke(entry, due.What);
        return entry;
    }

    public bool Has(string motion) => Rig?.Motions.ContainsKey(motion) == true;

    /// <summary>The motion that was last asked for, if it was on this track.</summary>
    public FigureEntry? GetEntry(int track) => current?.Track == track ? current : null;

    /// <summary>Ends the motion; the figure keeps its pose.</summary>
    public void ClearTracks()
    {
        if (current is not null)
            current.Complete = true;
        current = null;
    }

    /// <summary>Bones and looks as drawn, unless a motion plays.</summary>
    public void ToSetupPose()
    {
        looks.Clear();
        BonesToSetupPose();
    }

    public void BonesToSetupPose()
    {
        if (current is null)
            (motion, shown) = (null, null);
    }

    internal override TickPhases ExtraPhases => TickPhases.Figures;

    internal override void Tick(TickPhases phase, float seconds)
    {
        if (current is not { Complete: false } entry || TimeScale <= 0)
            return;
        double from = time;
        time += seconds * TimeScale;
        if (!entry.Loop && time > entry.Length)
            time = entry.Length;
        lastAdvance = time - from;
        advancedInStep = Object.Tree.StepNumber;
        entry.Time = (float)time;
        if (motion!.Events.Length > 0)
            Deliver(entry, motion.Events, from);
        if (!entry.Loop && time >= entry.Length)
            entry.Complete = true;
    }

    /// <summary>
    /// Every event since the last step, in order, also when several rounds went by. A listener may show another
    /// motion: what is left of this one is dropped.
    /// </summary>
    void Deliver(FigureEntry entry, MotionEvent[] events, double from)
    {
        double to = time;
        for (double round = entry.Loop && entry.Length > 0 ? Math.Floor(from / entry.Length) * entry.Length : 0; round <= to; round += entry.Length)
        {
            foreach (var due in events)
                if (round + due.Time > from && round + due.Time <= to)
                {
                    happened?.Invoke(entry, due.What);
                    if (current != entry)
                        return;
                }
            if (!entry.Loop || entry.Length <= 0)
                return;
        }
    }
}
