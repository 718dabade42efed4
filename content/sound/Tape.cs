using System.Runtime.InteropServices;

namespace Lanternfall.Content;

/// <summary>
/// What is recorded: notes at their time and place, and the room around them. On a loop whatever rings on past the end
/// is heard at the start, so the seam can't be told from any other moment.
/// </summary>
sealed class Tape(int rate, double seconds, bool loop)
{
    readonly float[] left = new float[(int)Math.Round(seconds * rate)], right = new float[(int)Math.Round(seconds * rate)], room = new float[(int)Math.Round(seconds * rate)];
    readonly Dictionary<(Instrument, double, double), float[]> played = [];

    /// <param name="at">Seconds from the start.</param>
    /// <param name="side">-1 left to 1 right.</param>
    /// <param name="far">0 beside the ear, 1 at the other end of the room.</param>
    public void Play(Instrument instrument, double at, double hertz, double seconds = 0.2, double level = 1, double side = 0, double far = 0.3)
    {
        if (!played.TryGetValue((instrument, hertz, seconds), out var note))
            played[(instrument, hertz, seconds)] = note = Levelled(instrument.Play(rate, hertz, seconds));
        float toLeft = (float)(level * Math.Sqrt((1 - side) / 2)), toRight = (float)(level * Math.Sqrt((1 + side) / 2)), toRoom = (float)(level * far);
        var place = (int)Math.Round(at * rate);
        for (var done = 0; done < note.Length && (loop || place < left.Length);)
        {
            place %= left.Length;
            var piece = note.AsSpan(done, Math.Min(note.Length - done, left.Length - place));
            Mix(left.AsSpan(place), piece, toLeft);
            Mix(right.AsSpan(place), piece, toRight);
            Mix(room.AsSpan(place), piece, toRoom);
            done += piece.Length;
            place += piece.Length;
        }
    }

    /// <summary>Most of the time goes by here, so eight samples are added at once.</summary>
    static void Mix(Span<float> tape, ReadOnlySpan<float> more, float level)
    {
        var wide = MemoryMarshal.Cast<float, Vector<float>>(more);
        var wideTape = MemoryMarshal.Cast<float, Vector<float>>(tape);
        for (var i = 0; i < wide.Length; i++)
            wideTape[i] += wide[i] * level;
        for (var i = wide.Length * Vector<float>.Count; i < more.Length; i++)
            tape[i] += more[i] * level;
    }

    public void Wipe()
    {
        left.AsSpan().Clear();
        right.AsSpan().Clear();
        room.AsSpan().Clear();
    }

    public void Add(Tape other, double decibels)
    {
        var level = (float)Math.Pow(10, decibels / 20);
        Mix(left, other.left, level);
        Mix(right, other.right, level);
        Mix(room, other.room, level);
    }

    /// <summary>All instruments are equally strong; who is heard more is for the score to say.</summary>
    static float[] Levelled(float[] note)
    {
        var peak = note.Max(Math.Abs);
        for (var i = 0; i < note.Length; i++)
            note[i] /= peak;
        return note;
    }

    /// <summary>Four walls that throw the sound to each other, a little duller each time.</summary>
    public void AddRoom(double seconds)
    {
        int[] walls = [.. new[] { 0.0297, 0.0371, 0.0411, 0.0437 }.Select(delay => (int)(delay * rate))];
        var air = walls.Select(length => new float[length]).ToArray();
        var back = walls.Select(length => (float)Math.Pow(0.001, length / (seconds * rate))).ToArray();
        Span<float> dull = stackalloc float[4];
        // What still rings from the end of a loop is there when it begins.
        var before = loop ? Math.Min(left.Length, (int)(1.5 * seconds * rate)) : 0;
        for (var frame = -before; frame < left.Length; frame++)
        {
            var place = frame < 0 ? frame + left.Length : frame;
            var turn = frame + before;
            float a = air[0][turn % walls[0]], b = air[1][turn % walls[1]], c = air[2][turn % walls[2]], d = air[3][turn % walls[3]];
            if (frame >= 0)
            {
                left[place] += 0.5f * (a + c);
                right[place] += 0.5f * (b + d);
            }
            var half = (a + b + c + d) / 2;
            Throw(0, a, dull);
            Throw(1, b, dull);
            Throw(2, c, dull);
            Throw(3, d, dull);

            void Throw(int wall, float came, Span<float> dull)
            {
                dull[wall] += 0.6f * (back[wall] * (came - half) - dull[wall]);
                air[wall][turn % walls[wall]] = dull[wall] + room[place];
            }
        }
    }

    public void FadeOut(double seconds)
    {
        var count = (int)(seconds * rate);
        for (var i = 0; i < count; i++)
        {
            left[^(i + 1)] *= (float)i / count;
            right[^(i + 1)] *= (float)i / count;
        }
    }

    /// <summary>
    /// How loud it seems, in decibels below full scale: the whole of a loop, the loudest tenth of a second of an effect.
    /// Ears care little for deep tones.
    /// </summary>
    public double Loudness()
    {
        int window = loop ? left.Length : Math.Min(left.Length, rate / 10);
        double share = 1 - Math.Exp(-2 * Math.PI * 250 / rate), deepLeft = 0, deepRight = 0, sum = 0, loudest = 0;
        for (var i = 0; i < left.Length; i++)
        {
            deepLeft += share * (left[i] - deepLeft);
            deepRight += share * (right[i] - deepRight);
            double highLeft = left[i] - deepLeft, highRight = right[i] - deepRight;
            sum += (highLeft * highLeft + highRight * highRight) / 2;
            if ((i + 1) % window == 0)
                (loudest, sum) = (Math.Max(loudest, sum / window), 0);
        }
        return 10 * Math.Log10(Math.Max(loudest, 1e-12));
    }

    /// <summary>A WAV file with 16-bit samples.</summary>
    /// <param name="loudness">In decibels below full scale.</param>
    public void Save(string file, double loudness, bool stereo)
    {
        // Deep sounds may be loud without seeming so; they keep some distance from the ceiling.
        var level = Math.Min(Math.Pow(10, (loudness - Loudness()) / 20), 0.7 / Math.Max(left.Max(Math.Abs), right.Max(Math.Abs)));
        var channels = stereo ? 2 : 1;
        var samples = new short[left.Length * channels];
        for (var i = 0; i < left.Length; i++)
            if (stereo)
                (samples[2 * i], samples[2 * i + 1]) = (Sample(left[i]), Sample(right[i]));
            else
                samples[i] = Sample((left[i] + right[i]) / 2);

        var bytes = samples.Length * 2;
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        writer.Write(MemoryMarshal.AsBytes<short>(samples));

        short Sample(float value) => (short)(short.MaxValue * level * value);
    }
}
