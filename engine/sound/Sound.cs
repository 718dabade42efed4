namespace Lanternfall.Engine;

/// <summary>A piece of sound, loaded by path.</summary>
public sealed class SoundClip
{
    public required string Path { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }
    public static SoundClip? Load(string path) => null;
}

/// <summary>Plays one clip at a time.</summary>
public class SoundSource : Component
{
    public SoundClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>Seconds from the start of the clip.</summary>
    public float Position { get; set; }
    public bool Playing { get; private set; }

    /// <summary>0 heard everywhere alike, 1 fades with the distance up to <see cref="MaxDistance"/>.</summary>
    public float SpatialBlend { get; set; }
    public float MaxDistance { get; set; } = 20;

    public void Play() { }
    public void Stop() { }
    public void Pause() { }
    public void Resume() { }
}

/// <summary>What brings sound to the ear.</summary>
public abstract class SoundDevice;

/// <summary>Plays nothing, but clips take their time.</summary>
public sealed class SilentSoundDevice : SoundDevice;
