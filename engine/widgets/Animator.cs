namespace Lanternfall.Engine;

/// <summary>Plays named clips of tweens and calls, in game time; keeps its place while its object is inactive.</summary>
public class Animator : Component
{
    Clip? clip;
    float time, length;
    int plays;

    public IReadOnlyList<string> Clips => [.. Timelines.Select(t => t.Name)];

    /// <summary>Filled by templates.</summary>
    public List<Clip> Timelines { get; } = [];

    /// <summary>The name of the clip that plays; null when none does.</summary>
    public string? Current => clip?.Name;
    public float Speed { get; set; } = 1;

    /// <summary>Plays the clip from its start.</summary>
    public void Play(string clip)
    {
        plays++;
        this.clip = Find(clip);
        if (this.clip is null)
        {
            Log.Once(LogLevel.Warning, $"{this} has no clip \"{clip}\"");
            return;
        }
        length = this.clip.Length;
        time = -1;
        // What begins later shows its first value until then; of several in a row the earliest.
        foreach (var tween in this.clip.Tweens.OrderByDescending(t => t.At))
            tween.Show(Target(tween), 0);
    }

    public float LengthOf(string clip) => Find(clip)?.Length ?? 0;

    /// <summary>
    /// Adds a call at a time of a clip, for this animator alone. The same one counts once: a copy has the calls of
    /// its source already.
    /// </summary>
    public void AddCall(string clip, float at, EventCall call)
    {
        if (Find(clip) is { } found && !found.Calls.Exists(c => c.At == at && c.Do.Contains(call)))
            found.Calls.Add(new ClipCall { At = at, Do = { call } });
    }

    public void Stop()
    {
        plays++;
        clip = null;
    }

    Clip? Find(string name) => Timelines.Find(t => t.Name == name);

    SceneObject Target(ClipTween tween) => tween.Of == null ? Object : tween.Of;

    internal override TickPhases ExtraPhases => TickPhases.Animators;

    internal override void Tick(TickPhases phase, float seconds)
    {
        if (clip is not { } playing)
            return;
        float before = time;
        time = MathF.Min(length, MathF.Max(0, time) + seconds * Speed);
        foreach (var tween in playing.Tweens)
            if (tween.At <= time && tween.At + tween.Time >= before)
                tween.Show(Target(tween), tween.Time > 0 ? MathF.Min(1, (time - tween.At) / tween.Time) : 1);
        int play = plays;
        for (int i = 0; i < playing.Calls.Count && play == plays; i++)
            if (playing.Calls[i].At is var at && at > before && at <= time)
                playing.Calls[i].Do.Run(this);
        // A call may have started another clip, or this one again.
        if (play != plays || time < length)
            return;
        if (playing.Loop)
            time = -1;
        else
            clip = null;
    }
}
