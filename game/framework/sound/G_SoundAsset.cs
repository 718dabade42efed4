using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanternfall;

/// <summary>
/// A sound of the game by its id: a track of music, or the clips of an effect that sound together. Read
/// from "Sound/ID.json", whose members are the fields below; a clip names its audio file.
/// </summary>
public sealed class G_SoundAsset
{
    static readonly JsonSerializerOptions m_vReading = new() { IncludeFields = true, Converters = { new AudioReader() } };

    public string id = "";
    public bool bgm;

    /// <summary>Music of one channel replaces what plays there.</summary>
    public int channel;
    public bool enabled3DSound;

    /// <summary>0 flat, 1 fully positional.</summary>
    public float spatialBlend = 1;
    public float distance = 10;
    public List<G_SoundClip> sound = [];

    /// <summary>The clips are takes of one noise: a play picks one, never the same twice in a row.</summary>
    public bool takes;
    int m_iTake;

    public void PlaySound() => G_SoundManager.a_instance.Play(this);

    public G_SoundClip NextTake() => sound[m_iTake = (m_iTake + 1 + Host.Current.LookRandom.Next(sound.Count - 1)) % sound.Count];

    /// <summary>Null when there is no such sound, or, with a line in the log, none that can be read.</summary>
    public static G_SoundAsset? Load(string strPath)
    {
        if (Host.Current.Resources.Text(strPath + ".json") is not { } strText || Read(strPath, strText) is not { } vAsset)
            return null;
        if (vAsset.id.Length == 0)
            vAsset.id = strPath[(strPath.LastIndexOf('/') + 1)..];
        // An effect without an end would start again in every frame.
        foreach (var vClip in vAsset.sound)
            if (vClip.duration <= 0 && vClip.audioClip is not null)
                vClip.duration = vClip.audioClip.Length;
        return vAsset;
    }

    static G_SoundAsset? Read(string strPath, string strText)
    {
        try
        {
            return JsonSerializer.Deserialize<G_SoundAsset>(strText, m_vReading) is { } vAsset && vAsset.sound?.Contains(null!) == false
                ? vAsset : throw new JsonException("It holds no sound.");
        }
        catch (JsonException vFault)
        {
            Log.Once(LogLevel.Error, $"{strPath}.json: {vFault.Message}");
            return null;
        }
    }

    sealed class AudioReader : JsonConverter<SoundClip>
    {
        public override SoundClip? Read(ref Utf8JsonReader vReader, Type vType, JsonSerializerOptions vOptions) =>
            SoundClip.Load(vReader.GetString() ?? "");

        public override void Write(Utf8JsonWriter vWriter, SoundClip vClip, JsonSerializerOptions vOptions) =>
            vWriter.WriteStringValue(vClip.Path);
    }
}

public sealed class G_SoundClip
{
    public SoundClip? audioClip;
    public float volume = 1;
    public float pitch = 1;
    public bool loop;

    /// <summary>Seconds before each start.</summary>
    public float delay;

    /// <summary>Seconds into the audio at which it starts.</summary>
    public float front;

    /// <summary>Seconds of play before the clip stops or repeats; left out, the length of the audio.</summary>
    public float duration;
}
