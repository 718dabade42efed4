namespace Lanternfall.Engine;

internal sealed record BoneTracks(Track? Rotate, Track? Move, Track? Scale)
{
    public BoneTracks In(float length, bool loop) => new(Rotate?.In(length, loop), Move?.In(length, loop), Scale?.In(length, loop));
}

/// <param name="Show">Looks from a time on: "" the default one, null nothing.</param>
internal sealed record SlotTracks((float Time, string? Look)[]? Show, Track? Opacity)
{
    public SlotTracks In(float length, bool loop) => new(Show, Opacity?.In(length, loop));

    public string? LookAt(float time, bool loop)
    {
        for (int i = Show!.Length - 1; i >= 0; i--)
            if (Show[i].Time <= time + 1e-6f)
                return Show[i].Look;
        return Show[loop ? Show.Length - 1 : 0].Look;
    }
}

internal readonly record struct MotionEvent(float Time, FigureEvent What);

/// <summary>What bones, slots and listeners of a figure get to do over some time.</summary>
internal sealed record Motion
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public required float Length { get; init; }
    public required bool Loop { get; init; }
    public Track? Opacity { get; init; }
    public required Dictionary<string, BoneTracks> Bones { get; init; }
    public required Dictionary<string, SlotTracks> Slots { get; init; }

    /// <summary>In the order of their times.</summary>
    public required MotionEvent[] Events { get; init; }

    /// <summary>Tracks by the numbers of the figure's bones.</summary>
    public BoneTracks?[] ByBone { get; init; } = [];

    /// <summary>The time within the motion; before and after it for one that doesn't loop.</summary>
    public float Wrap(double time)
    {
        if (!Loop)
            return (float)Math.Clamp(time, 0, Length);
        double rest = time % Length;
        return (float)(rest < 0 ? rest + Length : rest);
    }

    public float FadeAt(double time) => Opacity is null ? 1 : Math.Clamp(Opacity.At(Wrap(time)).X, 0, 1);
}
