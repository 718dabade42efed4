namespace Lanternfall.Content;

/// <summary>Makes a single note, seen from the middle of the room.</summary>
abstract class Instrument
{
    /// <param name="seconds">For how long the note is held; it may ring on.</param>
    public abstract float[] Play(int rate, double hertz, double seconds);

    /// <summary>Rises and falls without a click.</summary>
    protected static void Soften(float[] note, int rate, double attack, double release)
    {
        int rise = Math.Min(note.Length, (int)(attack * rate)), fall = Math.Min(note.Length, (int)(release * rate));
        for (var i = 0; i < rise; i++)
            note[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / rise));
        for (var i = 0; i < fall; i++)
            note[^(i + 1)] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / fall));
    }
}

/// <summary>
/// Something that is hit or plucked and rings: each partial is a sine of its own that dies away. Seconds are the time to
/// a thousandth at middle C; higher notes are shorter, as they are on wood and strings.
/// </summary>
sealed class Struck(double attack, params (double Ratio, double Level, double Seconds)[] partials) : Instrument
{
    const double MiddleC = 261.6;

    /// <summary>Overtones in tune: the first one's time to ring, how fast the higher ones are softer and shorter.</summary>
    public static Struck String(int count, double seconds, double softer, double shorter, double attack = 0.003) =>
        new(attack, [.. Enumerable.Range(1, count).Select(n => ((double)n, Math.Pow(n, -softer), seconds * Math.Pow(n, -shorter)))]);

    public override float[] Play(int rate, double hertz, double seconds)
    {
        var shorter = Math.Sqrt(MiddleC / hertz);
        var heard = partials.Where(partial => partial.Ratio * hertz < 0.42 * rate).ToArray();
        var note = new float[(int)(heard.Max(partial => partial.Seconds) * shorter * rate)];
        foreach (var (ratio, level, ring) in heard)
        {
            // A sine that shrinks by the same share each sample needs only its two last values.
            double turn = 2 * Math.PI * ratio * hertz / rate, shrink = Math.Pow(0.001, 1 / (ring * shorter * rate));
            double last = 0, now = level * Math.Sin(turn) * shrink, keep = 2 * shrink * Math.Cos(turn), drop = shrink * shrink;
            var end = Math.Min(note.Length, (int)(1.3 * ring * shorter * rate));
            for (var i = 1; i < end; i++)
            {
                note[i] += (float)now;
                (last, now) = (now, keep * now - drop * last);
            }
        }
        Soften(note, rate, attack, 0.02);
        return note;
    }
}

/// <summary>Something that sounds as long as it is blown or bowed.</summary>
sealed class Sung : Instrument
{
    const int Cycle = 1024;

    /// <summary>The overtones' levels, the deepest first.</summary>
    public required double[] Overtones { get; init; }

    /// <summary>Seconds.</summary>
    public double Attack { get; init; } = 0.04;
    public double Release { get; init; } = 0.1;

    /// <summary>Share by which the pitch sways once the note has settled.</summary>
    public double Vibrato { get; init; }

    /// <summary>Several players, this share of the pitch apart.</summary>
    public int Players { get; init; } = 1;
    public double Apart { get; init; } = 0.004;

    public double Breath { get; init; }

    public override float[] Play(int rate, double hertz, double seconds)
    {
        var cycle = OneCycle(rate, hertz);
        var note = new float[(int)((seconds + Release) * rate)];
        for (var player = 0; player < Players; player++)
        {
            var at = player * 0.37 * Cycle;
            double own = Cycle * hertz * (1 + Apart * (player - 0.5 * (Players - 1))) / rate, step = own;
            for (var i = 0; i < note.Length; i++)
            {
                if (i % 64 == 0)
                {
                    var time = (double)i / rate;
                    step = own * (1 + Vibrato * Math.Clamp(3 * time - 0.6, 0, 1) * Math.Sin(2 * Math.PI * (5.1 + 0.3 * player) * time));
                }
                at += step;
                if (at >= Cycle)
                    at -= Cycle;
                var first = (int)at;
                note[i] += (cycle[first] + (cycle[first + 1] - cycle[first]) * (float)(at - first)) / Players;
            }
        }
        if (Breath > 0)
        {
            var air = new Filter(rate, 2.5 * hertz, 0.7);
            var noise = new Noise();
            for (var i = 0; i < note.Length; i++)
                note[i] += (float)(Breath * air.Band(noise.Next()));
        }
        Soften(note, rate, Math.Min(Attack, 0.6 * seconds), Release);
        return note;
    }

    /// <summary>Only overtones that the rate can carry: the others would come back as wrong notes.</summary>
    float[] OneCycle(int rate, double hertz)
    {
        var cycle = new float[Cycle + 1];
        for (var n = 1; n <= Overtones.Length && n * hertz < 0.42 * rate; n++)
            for (var i = 0; i <= Cycle; i++)
                cycle[i] += (float)(Overtones[n - 1] * Math.Sin(2 * Math.PI * n * i / Cycle));
        return cycle;
    }
}

/// <summary>A tone on its way from one pitch to another: drums, drops and swoops. The end is a multiple of the note's pitch.</summary>
sealed class Slide(double end, double slideSeconds, double ring, double attack = 0.002, double second = 0) : Instrument
{
    public override float[] Play(int rate, double hertz, double seconds)
    {
        var note = new float[(int)(ring * rate)];
        double phase = 0, fade = Math.Pow(0.003, 1.0 / note.Length), level = 1;
        for (var i = 0; i < note.Length; i++, level *= fade)
        {
            phase += 2 * Math.PI * hertz * Math.Pow(end, Math.Min(1, i / (slideSeconds * rate))) / rate;
            note[i] = (float)(level * (Math.Sin(phase) + second * Math.Sin(2 * phase)));
        }
        Soften(note, rate, attack, 0.01);
        return note;
    }
}

/// <summary>Air: brushes, shakers, wind and fire. The note's pitch is the colour of the noise, which may wander to a multiple of it.</summary>
sealed class Rush(double ring, double sharpness = 0.5, double attack = 0.002, double end = 1, double crackle = 0) : Instrument
{
    public override float[] Play(int rate, double hertz, double seconds)
    {
        var note = new float[(int)(ring * rate)];
        var noise = new Noise();
        // One after the other: a single one leaves too much hiss.
        Filter first = new(rate, hertz, sharpness), second = new(rate, hertz, sharpness);
        double fade = Math.Pow(0.003, 1.0 / note.Length), level = 1, spark = 1, crack = 1;
        for (var i = 0; i < note.Length; i++, level *= fade)
        {
            if (i % 64 == 0)
            {
                var colour = hertz * Math.Pow(end, (double)i / note.Length);
                first.Tune(colour);
                second.Tune(colour);
                spark = 1 - crackle + crackle * 4 * Math.Max(0, noise.Next() - 0.5);
            }
            crack += 0.08 * (spark - crack);
            note[i] = (float)(level * crack * second.Band(first.Band(noise.Next())));
        }
        Soften(note, rate, attack, 0.01);
        return note;
    }
}
