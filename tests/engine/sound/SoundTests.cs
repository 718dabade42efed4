/*
 * Checks the timing of SoundSource without a sound card, and the Mixer on its own. The constructor
 * writes a clip one second long whose samples rise evenly, and Source makes a voice for it.
 * Host.Run moves the voices on in place of a card, while the mixer test reads the samples out of a
 * buffer.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class SoundTests : EngineTest
{
    public SoundTests() => WriteSound("ramp.wav");

    SoundSource Source(bool loop = false)
    {
        var source = new SceneObject("voice").AddComponent<SoundSource>();
        source.Clip = SoundClip.Load("ramp");
        source.Loop = loop;
        return source;
    }

    /// <summary>
    /// The position is seconds * pitch, so 0.4 s at pitch 2 give 0.8. A loop takes off whole
    /// rounds, 3.2 becoming 0.2, and a clip that has ended is back at 0.
    /// </summary>
    [Theory]
    [InlineData(false, 1f, 0.5, true, 0.5f)]
    [InlineData(false, 1f, 1.02, false, 0f)]
    [InlineData(false, 2f, 0.4, true, 0.8f)]
    [InlineData(false, 2f, 0.52, false, 0f)]
    [InlineData(true, 1f, 3.2, true, 0.2f)]
    public void Without_a_sound_card_a_clip_takes_its_time(bool loop, float pitch, double seconds, bool playing, float position)
    {
        var source = Source(loop);
        source.Pitch = pitch;
        source.Play();
        // Sound must not follow slow motion; otherwise 0.5 s would read 0.2.
        Time.Scale = 0.4f;
        Host.Run(seconds);
        Assert.Equal(playing, source.Playing);
        Assert.Equal(position, source.Position, 0.001f);
    }

    [Fact]
    public void A_pause_keeps_the_position_and_a_stop_forgets_it()
    {
        var source = Source();
        source.Position = 0.3f;
        source.Play();
        Host.Run(0.2);
        source.Pause();
        Host.Run(5);
        // 0.3 set by hand and 0.2 played; the 5 s of the pause add nothing.
        Assert.Equal((false, 0.5f), (source.Playing, MathF.Round(source.Position, 3)));
        source.Resume();
        Host.Run(0.1);
        Assert.Equal((true, 0.6f), (source.Playing, MathF.Round(source.Position, 3)));
        source.Object.SetActive(false);
        // Switching the object off counts as a stop, not as a pause.
        Assert.Equal((false, 0f), (source.Playing, source.Position));
    }

    [Fact]
    public void Music_wraps_without_a_gap()
    {
        var clip = SoundClip.Load("ramp")!;
        var mixer = new Mixer(clip.Rate);
        // 200 floats are 100 frames of left and right, so the first Mix uses up exactly the last
        // 100 frames and the second begins at frame 0.
        mixer.Add(new Mixer.Voice { Clip = clip, Samples = clip.Samples, Frame = clip.Frames - 100, Loop = true, Left = 1, Right = 1 });
        var buffer = new float[200];
        mixer.Mix(buffer);
        mixer.Mix(buffer);
        // The first buffer fades in; this one starts exactly at the wrap and goes up step by step.
        for (int i = 0; i < 100; i++)
            Assert.Equal(i / 32768f, buffer[i * 2], 1e-6f);
    }
}
