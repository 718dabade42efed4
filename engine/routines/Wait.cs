namespace Lanternfall.Engine;

/// <summary>
/// What a routine may yield: one of these, null (until the next frame), an iterator (runs as a part of
/// the routine), or a <see cref="Routine"/> (until that one has ended, in whatever way).
/// </summary>
public abstract class Wait
{
    /// <summary>After the frame has been drawn.</summary>
    public static readonly Wait EndOfFrame = new EndOfFrameWait();

    /// <summary>Seconds of game time: they stretch with the time scale.</summary>
    public static Wait Seconds(float seconds) => new SecondsWait(Host.Current.Clock.Now + seconds);

    /// <summary>Seconds of the wall clock; none for 0.</summary>
    public static Wait RealSeconds(float seconds) => new RealSecondsWait(Host.Current.Clock.RealNow + seconds);

    /// <summary>Tested at once, then each frame.</summary>
    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    /// <summary>What the sum of many frames may fall short of its mark, in seconds.</summary>
    const double Rounding = 1e-6;

    internal abstract bool Over(Clock clock);

    /// <summary>Whether the wait may end before the next frame.</summary>
    internal virtual bool OverAtOnce(Clock clock) => false;

    internal sealed class EndOfFrameWait : Wait
    {
        internal override bool Over(Clock clock) => false;
    }

    sealed class SecondsWait(double end) : Wait
    {
        internal override bool Over(Clock clock) => clock.Now >= end - Rounding;
    }

    sealed class RealSecondsWait(double end) : Wait
    {
        internal override bool Over(Clock clock) => clock.RealNow >= end - Rounding;
        internal override bool OverAtOnce(Clock clock) => Over(clock);
    }

    sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool Over(Clock clock) => condition();
        internal override bool OverAtOnce(Clock clock) => condition();
    }
}
