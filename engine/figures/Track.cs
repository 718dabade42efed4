namespace Lanternfall.Engine;

/// <summary>How a value goes from one key to the next.</summary>
internal enum KeyEase { Curve, Linear, In, Out, Hold }

/// <param name="Time">Seconds; may lie past the length of a motion that loops.</param>
internal readonly record struct Key(float Time, Vector2 Value, KeyEase Ease);

/// <summary>
/// A value over the time of a motion, one or two numbers. The curve flows through the keys and never
/// passes them; in a loop the last key runs on into the first.
/// </summary>
internal sealed class Track
{
    readonly Key[] keys;
    readonly Vector2[] slopes;
    readonly float length;
    readonly bool loop;

    public Track(Key[] keys, float length, bool loop)
    {
        (this.keys, this.length, this.loop) = (keys, length, loop);
        slopes = new Vector2[keys.Length];
        for (int i = 0; i < keys.Length; i++)
            slopes[i] = SlopeAt(i);
    }

    /// <summary>The same keys in a motion of another length.</summary>
    public Track In(float length, bool loop) => length == this.length && loop == this.loop ? this : new Track(keys, length, loop);

    /// <param name="time">From 0 to the length of the motion.</param>
    public Vector2 At(float time)
    {
        if (keys.Length == 1)
            return keys[0].Value;
        if (loop)
            time += time < keys[0].Time ? length : 0;
        else if (time <= keys[0].Time)
            return keys[0].Value;
        else if (time >= keys[^1].Time)
            return keys[^1].Value;
        int i = keys.Length - 1;
        while (keys[i].Time > time)
            i--;
        int j = (i + 1) % keys.Length;
        float span = keys[j].Time + (j == 0 ? length : 0) - keys[i].Time;
        Vector2 from = keys[i].Value, to = keys[j].Value;
        if (span <= 0)
            return to;
        float u = (time - keys[i].Time) / span;
        switch (keys[i].Ease)
        {
            case KeyEase.Linear: return from + (to - from) * u;
            case KeyEase.In: return from + (to - from) * (u * u);
            case KeyEase.Out: return from + (to - from) * (1 - (1 - u) * (1 - u));
            case KeyEase.Hold: return from;
        }
        float u2 = u * u, u3 = u2 * u;
        return (2 * u3 - 3 * u2 + 1) * from + (u3 - 2 * u2 + u) * span * slopes[i] + (3 * u2 - 2 * u3) * to + (u3 - u2) * span * slopes[j];
    }

    Vector2 SlopeAt(int i)
    {
        int before = i - 1, after = i + 1;
        float early = 0, late = 0;
        if (loop && before < 0)
            (before, early) = (keys.Length - 1, -length);
        if (loop && after == keys.Length)
            (after, late) = (0, length);
        if (before < 0 || after == keys.Length)
            return default;
        float toHere = keys[i].Time - keys[before].Time - early, onward = keys[after].Time + late - keys[i].Time;
        if (toHere <= 0 || onward <= 0)
            return default;
        Vector2 p = (keys[i].Value - keys[before].Value) / toHere, q = (keys[after].Value - keys[i].Value) / onward;
        return new Vector2(Mean(p.X, q.X), Mean(p.Y, q.Y));
    }

    /// <summary>Flat wherever the value turns round, so that it never swings past a key.</summary>
    static float Mean(float p, float q) => p * q > 0 ? 2 * p * q / (p + q) : 0;
}
