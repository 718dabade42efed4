namespace Lanternfall.Engine;

/// <summary>Uniform draws from the host's generator: the only source of luck in the game.</summary>
public static class Chance
{
    static Random Random => Host.Current.Random;

    /// <summary>A whole number from <paramref name="from"/> up to but without <paramref name="end"/>; an empty range gives its start.</summary>
    public static int Range(int from, int end) => end > from ? Random.Next(from, end) : from;

    /// <summary>A number between both bounds, each of them possible.</summary>
    public static float Range(float from, float to) => from + (to - from) * Share;

    /// <summary>0 to 1, both possible.</summary>
    public static float Share => Random.Next(0, (1 << 24) + 1) / (float)(1 << 24);

    public static Vector2 InsideCircle()
    {
        float angle = Share * MathF.Tau, distance = MathF.Sqrt(Share);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * distance;
    }

    public static Vector3 InsideSphere()
    {
        for (;;)
        {
            var point = new Vector3(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }
}
