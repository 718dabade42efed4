namespace Lanternfall.Engine;

/// <summary>Game time, real time and the fixed steps of one host.</summary>
public sealed class Clock
{
    /// <summary>
    /// A hair above 0.02, so that sums of 32-bit steps reach their mark in the right step: fifty of
    /// them make a second, not fifty-one.
    /// </summary>
    public const float FixedStep = 0.0200001f;

    /// <summary>The length of a step in time; only sums kept by callers use the constant above.</summary>
    const double StepTime = 0.02;
    const double MostCatchUp = 0.25;

    double untilStep;

    public double Now { get; private set; }
    public double RealNow { get; private set; }
    public float Delta { get; private set; }
    public float RealDelta { get; private set; }
    public long FrameNumber { get; private set; }

    /// <summary>Speed of game time: 1 normal, 0 stands still.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>How much of the next fixed step has passed, 0 to 1: where to draw between two steps.</summary>
    public float StepShare { get; private set; }

    /// <summary>Moves on by a frame and says how many fixed steps are due.</summary>
    internal int Advance(double realSeconds)
    {
        FrameNumber++;
        RealNow += realSeconds;
        RealDelta = (float)realSeconds;
        double scaled = Math.Min(realSeconds, MostCatchUp) * Scale;
        Delta = (float)scaled;
        Now += scaled;
        untilStep += scaled;
        // A frame of exactly one step must bring one, whatever the sum has lost in rounding.
        int steps = (int)(untilStep / StepTime + 1e-6);
        untilStep -= steps * StepTime;
        StepShare = Math.Clamp((float)(untilStep / StepTime), 0, 1);
        return steps;
    }
}

/// <summary>The clocks of the running host.</summary>
public static class Time
{
    static Clock Clock => Host.Current.Clock;

    /// <summary>Length of a fixed step in seconds, see <see cref="Clock.FixedStep"/>.</summary>
    public const float FixedStep = Clock.FixedStep;

    /// <summary>Scaled seconds of this frame.</summary>
    public static float Delta => Clock.Delta;

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now => Clock.Now;
    public static double RealNow => Clock.RealNow;

    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = value;
    }

    public static DateTime UtcNow => Host.Current.UtcNow;

    /// <summary>To be shown. An hour of it comes twice in autumn and never in spring, so durations are counted in UTC.</summary>
    public static DateTime LocalNow => Host.Current.LocalNow;

    /// <summary>What is left of a pause. When it would outlast its length, the clock was set back: then nothing.</summary>
    public static TimeSpan Left(DateTime end, TimeSpan pause) => end - UtcNow is var left && left > TimeSpan.Zero && left <= pause ? left : TimeSpan.Zero;
}
