using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine;

/// <summary>Plays through the sound card.</summary>
internal sealed unsafe class SpeakerDevice : SoundDevice
{
    const int Rate = 44100;

    /// <summary>Milliseconds between two looks at whether there is anything to play through.</summary>
    const int LookEvery = 5000;

    // The thread of the sound card calls back without an object.
    static readonly Mixer mixer = new(Rate);

    readonly Dictionary<SoundSource, Mixer.Voice> voices = [];

    /// <summary>Linux plays through a server, which may end and begin anew.</summary>
    readonly bool served = SDL_GetCurrentAudioDriver() == "pulseaudio";
    SDL_AudioStream* stream;
    long lastLook = Environment.TickCount64;
    Vector3 ear;

    /// <summary>Null where Linux has neither a server nor a sound card: each further look would complain on the terminal.</summary>
    public static SpeakerDevice? TryOpen()
    {
        // The first alone tells when its server ends. Without a sound card the others would complain on the terminal.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, Directory.Exists("/dev/snd") ? "pulseaudio,pipewire,alsa"u8 : "pulseaudio"u8);
        // Sound in store: half as much, which is the library's own choice, leaves gaps while the processor is busy.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        // While its server is away, the game would take the sound card from it.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        var device = new SpeakerDevice();
        device.Connect();
        return device.stream != null || !OperatingSystem.IsLinux() ? device : null;
    }

    void Connect()
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (stream == null)
            return;
        // As loud as ever, beside other programs.
        SDL_SetAudioStreamGain(stream, 0.69f);
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>
    /// The library stays with a server that has ended, and the game would be silent from then on. Elsewhere the first headphones may
    /// be plugged in when it has long begun.
    /// </summary>
    void LookAfter()
    {
        lastLook = Environment.TickCount64;
        using var devices = SDL_GetAudioPlaybackDevices();
        if (stream != null && (!served || devices is { Count: > 0 }))
            return;
        if (served)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        Connect();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint self, SDL_AudioStream* stream, int wanted, int all)
    {
        const int most = 1024;
        float* buffer = stackalloc float[most];
        for (int left = wanted / sizeof(float); left > 0; left -= most)
        {
            int count = Math.Min(most, left);
            mixer.Mix(new Span<float>(buffer, count));
            SDL_PutAudioStreamData(stream, (nint)buffer, count * sizeof(float));
        }
    }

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

    internal override void Update(Vector3 ear)
    {
        this.ear = ear;
        if (Environment.TickCount64 >= lastLook + LookEvery)
            LookAfter();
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
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        base.Dispose();
    }
}
