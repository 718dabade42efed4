namespace Lanternfall.Engine;

/// <summary>Adds up all voices, on the thread of the sound card.</summary>
internal sealed class Mixer(int rate)
{
    /// <summary>One clip being played.</summary>
    public sealed class Voice
    {
        public required SoundClip Clip { get; init; }

        /// <summary>Empty while they are being read: until then it waits.</summary>
        public short[] Samples { get; set; } = [];
        public required double Frame { get; set; }
        public float Pitch = 1, Left, Right;
        public bool Loop;
        internal float HeardLeft, HeardRight;
    }

    readonly List<Voice> voices = [];

    public void Add(Voice voice)
    {
        lock (voices)
            voices.Add(voice);
    }

    public void Remove(Voice voice)
    {
        lock (voices)
            voices.Remove(voice);
    }

    /// <summary>Fills the buffer with pairs of left and right; voices that reach their end fall away.</summary>
    public void Mix(Span<float> buffer)
    {
        buffer.Clear();
        lock (voices)
            for (int i = voices.Count - 1; i >= 0; i--)
                if (!Mix(voices[i], buffer))
                    voices.RemoveAt(i);
        // Many blows at once get loud, but never harsh.
        foreach (ref float value in buffer)
            value = MathF.Abs(value) <= 0.7f ? value : MathF.CopySign(0.7f + 0.3f * MathF.Tanh((MathF.Abs(value) - 0.7f) / 0.3f), value);
    }

    bool Mix(Voice voice, Span<float> buffer)
    {
        int frames = voice.Clip.Frames, channels = voice.Clip.Channels;
        if (frames == 0)
            return false;
        var samples = voice.Samples;
        if (samples.Length == 0)
            return true;
        double step = voice.Pitch * voice.Clip.Rate / rate, at = voice.Frame;
        // Volumes glide over the buffer: a jump would click.
        float left = voice.HeardLeft, right = voice.HeardRight;
        float toLeft = (voice.Left - left) * 2 / buffer.Length, toRight = (voice.Right - right) * 2 / buffer.Length;
        for (int i = 0; i < buffer.Length; i += 2)
        {
            if (at >= frames)
            {
                if (!voice.Loop)
                    return false;
                at %= frames;
            }
            int first = (int)at, second = first + 1 < frames ? first + 1 : voice.Loop ? 0 : first;
            float share = (float)(at - first);
            float l = Between(samples[first * channels], samples[second * channels], share);
            float r = channels == 1 ? l : Between(samples[first * 2 + 1], samples[second * 2 + 1], share);
            buffer[i] += l * left;
            buffer[i + 1] += r * right;
            left += toLeft;
            right += toRight;
            at += step;
        }
        voice.Frame = at;
        (voice.HeardLeft, voice.HeardRight) = (voice.Left, voice.Right);
        return true;
    }

    static float Between(short a, short b, float share) => (a + (b - a) * share) / 32768;
}
