using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Plays through the sound card.</summary>
internal sealed unsafe class SpeakerDevice : SoundDevice
{
    const int Rate = 44100;

    // The library calls back without telling for whom.
    static readonly Mixer mixer = new(Rate);

    readonly Dictionary<SoundSource, Mixer.Voice> voices = [];
    readonly AudioStream stream;

    SpeakerDevice()
    {
        Raylib.SetAudioStreamBufferSizeDefault(1024);
        stream = Raylib.LoadAudioStream(Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Null without a sound card: every further call of the library would crash then.</summary>
    public static SpeakerDevice? TryOpen()
    {
        if (OperatingSystem.IsLinux() && !HasSoundServer && !Directory.Exists("/dev/snd"))
            return null;
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady() ? new SpeakerDevice() : null;
    }

    static bool HasSoundServer =>
        Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } folder && Directory.Exists(Path.Combine(folder, "pulse"));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => mixer.Mix(new Span<float>(buffer, (int)frames * 2));

    internal override void Start(SoundSource source)
    {
        Stop(source);
        if (source.Clip is not { } clip)
            return;
        var voice = new Mixer.Voice { Clip = clip, Frame = source.Position * clip.Rate };
        if (clip.IsLong)
            ThreadPool.UnsafeQueueUserWorkItem(static voice => Read(voice), voice, preferLocal: false);
        else
            voice.Samples = clip.Samples;
        voices[source] = voice;
        Follow(source, voice);
        mixer.Add(voice);
    }

    static void Read(Mixer.Voice voice)
    {
        try
        {
            voice.Samples = voice.Clip.Samples;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Once(LogLevel.Error, $"Sound \"{voice.Clip.Path}\": {fault.Message}");
        }
    }

    internal override void Stop(SoundSource source)
    {
        if (voices.Remove(source, out var voice))
            mixer.Remove(voice);
    }

    Vector3 ear;

    internal override void Update(Vector3 ear)
    {
        this.ear = ear;
        foreach (var (source, voice) in voices)
            if (source.Playing)
                Follow(source, voice);
            else
                Stop(source);
    }

    void Follow(SoundSource source, Mixer.Voice voice)
    {
        voice.Pitch = source.Pitch;
        voice.Loop = source.Loop;
        float volume = Math.Clamp(source.Volume, 0, 1), side = 0;
        if (source.SpatialBlend > 0 && source.MaxDistance > 0)
        {
            // The world is seen from the side: only what lies left and right of the picture is far away.
            float away = (source.Object.Position.X - ear.X) / source.MaxDistance;
            volume *= 1 - source.SpatialBlend * Math.Clamp(MathF.Abs(away), 0, 1);
            side = source.SpatialBlend * Math.Clamp(away, -1, 1);
        }
        voice.Left = volume * MathF.Min(1, 1 - side);
        voice.Right = volume * MathF.Min(1, 1 + side);
    }

    public override void Dispose()
    {
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        base.Dispose();
    }
}
