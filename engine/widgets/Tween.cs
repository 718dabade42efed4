namespace Lanternfall.Engine;

public enum Repeat { None, Again, BackAndForth }

/// <summary>
/// Leads the place, scale, opacity or colour of its object from one value to another, in game time. Stands
/// still while its object is inactive and goes on afterwards.
/// </summary>
public class Tween : Component, IMotion
{
    // Seconds from the start, and of the delay that are left.
    float time, wait;
    bool backwards;

    public (Vector3 From, Vector3 To)? Position { get; set; }
    public (Vector3 From, Vector3 To)? Scale { get; set; }
    public (float From, float To)? Alpha { get; set; }
    public (Color From, Color To)? Tint { get; set; }

    /// <summary>Of a figure: 1 shows it white.</summary>
    public (float From, float To)? Flash { get; set; }

    /// <summary>Seconds.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Before each play from the start.</summary>
    public float Delay { get; set; }
    public Ease Ease { get; set; }
    public Repeat Repeat { get; set; }

    /// <summary>Plays from the start whenever its object is switched on.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>Tweens of one object that are played together, see <see cref="TweenPlayer"/>.</summary>
    public int Group { get; set; }

    /// <summary>At either end; never while it repeats.</summary>
    public List<EventCall> OnFinish { get; } = [];
    public bool Playing { get; private set; }

    /// <summary>Goes on from where it stands toward the end.</summary>
    public void PlayForward()
    {
        if (time <= 0)
            wait = Delay;
        (Playing, backwards) = (true, false);
    }

    /// <summary>Goes on from where it stands toward the start.</summary>
    public void PlayReverse() => (Playing, backwards, wait) = (true, true, 0);

    /// <summary>Shows the first value; plays on only if it was playing.</summary>
    public void ResetToStart()
    {
        (time, wait) = (0, Delay);
        this.Show(Object, 0);
    }

    /// <summary>Plays forward from the start, also when it had finished.</summary>
    public void Restart()
    {
        ResetToStart();
        PlayForward();
    }

    public void Stop() => Playing = false;

    protected override void OnEnabled()
    {
        if (PlayOnEnable)
            Restart();
    }

    internal override TickPhases ExtraPhases => TickPhases.Tweens;

    internal override void Tick(TickPhases phase, float seconds)
    {
        if (!Playing)
            return;
        if (wait > 0)
        {
            wait -= seconds;
            if (wait > 0)
                return;
            seconds = -wait;
        }
        time += backwards ? -seconds : seconds;
        bool ended = backwards ? time <= 0 : time >= Duration;
        if (ended && Repeat != Repeat.None && Duration > 0)
        {
            ended = false;
            if (Repeat == Repeat.Again)
                time = backwards ? Duration : 0;
            else
                backwards = !backwards;
        }
        time = Math.Clamp(time, 0, Duration);
        this.Show(Object, Duration > 0 ? time / Duration : backwards ? 0 : 1);
        if (!ended)
            return;
        Playing = false;
        OnFinish.Run(this);
    }
}
