namespace Lanternfall.Engine;

/// <summary>What brings sound to the ear.</summary>
public abstract class SoundDevice : IDisposable
{
    /// <summary>The speakers, or silence on a machine without any.</summary>
    internal static SoundDevice Open() => SpeakerDevice.TryOpen() ?? (SoundDevice)new SilentSoundDevice();

    /// <summary>From the source's position on; a source that plays starts anew.</summary>
    internal virtual void Start(SoundSource source) { }
    internal virtual void Stop(SoundSource source) { }

    /// <summary>Once a frame: follows volumes and places.</summary>
    internal virtual void Update(Vector3 ear) { }

    public virtual void Dispose() => GC.SuppressFinalize(this);
}

/// <summary>Plays nothing, but clips take their time: see <see cref="SoundSource"/>.</summary>
public sealed class SilentSoundDevice : SoundDevice;
