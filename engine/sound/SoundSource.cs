namespace Lanternfall.Engine;

/// <summary>
/// Plays one clip at a time, in real time whatever the speed of the game. It keeps the time itself, so
/// positions and ends are the same with and without a sound card.
/// </summary>
public class SoundSource : Component
{
    float pitch = 1;
    bool loop, playing;

    // Where in the clip it stood at which time.
    double position, since;

    static double Clock => Host.Current.Clock.RealNow;

    /// <summary>Another one stops the old.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            Stop();
            field = value;
        }
    }

    public float Volume { get; set; } = 1;

    public float Pitch
    {
        get => pitch;
        set
        {
            CountFromHere();
            pitch = value;
        }
    }

    /// <summary>Starts again at its end, without a gap.</summary>
    public bool Loop
    {
        get => loop;
        set
        {
            CountFromHere();
            loop = value;
        }
    }

    /// <summary>Seconds from the start of the clip.</summary>
    public float Position
    {
        get => (float)At;
        set
        {
            position = Math.Clamp(value, 0, Clip?.Length ?? float.MaxValue);
            since = Clock;
            if (playing)
                Host.Current.Sound.Start(this);
        }
    }

    /// <summary>False when paused, stopped or played through.</summary>
    public bool Playing => playing && Clip is { } clip && (loop || position + (Clock - since) * pitch < clip.Length);

    /// <summary>0 heard everywhere alike, 1 fades with the distance up to <see cref="MaxDistance"/>.</summary>
    public float SpatialBlend { get; set; }
    public float MaxDistance { get; set; } = 20;

    double At
    {
        get
        {
            if (!playing || Clip is not { } clip)
                return position;
            double now = position + (Clock - since) * pitch;
            return loop && clip.Length > 0 ? now % clip.Length : now < clip.Length ? now : 0;
        }
    }

    void CountFromHere() => (position, since) = (At, Clock);

    /// <summary>Starts at <see cref="Position"/>, which is 0 after a stop and after the clip's end.</summary>
    public void Play()
    {
        CountFromHere();
        playing = Clip is not null && IsActive;
        if (playing)
            Host.Current.Sound.Start(this);
    }

    public void Stop()
    {
        Pause();
        position = 0;
    }

    /// <summary>Keeps the position.</summary>
    public void Pause()
    {
        CountFromHere();
        if (playing)
            Host.Current.Sound.Stop(this);
        playing = false;
    }

    /// <summary>Goes on after a pause.</summary>
    public void Resume()
    {
        if (!playing && position > 0)
            Play();
    }

    protected override void OnDisabled() => Stop();
}
