namespace Lanternfall.Content;

/// <summary>Records everything that can be heard, and writes beside it the definitions by which the game plays it.</summary>
static class Sounds
{
    /// <summary>Samples a second. Our orchestra has no cymbals: music needs nothing above ten thousand hertz.</summary>
    const int MusicRate = 22050, EffectRate = 32000;

    /// <summary>Decibels below full scale. Music stays under what happens.</summary>
    const double MusicLoudness = -31, EffectLoudness = -15;

    /// <summary>The game spells this one both ways.</summary>
    static readonly (string Name, string Audio)[] twins = [("Stage_fail", "stage_fail")];

    public static void Write(string folder)
    {
        folder = Path.Combine(folder, "Sound");
        Directory.CreateDirectory(folder);
        Parallel.ForEach(Music.All, piece =>
        {
            piece.Value.Record(MusicRate).Save(Path.Combine(folder, piece.Key + ".wav"), MusicLoudness, stereo: true);
            Define(piece.Key, piece.Key, music: true);
        });
        Parallel.ForEach(SoundEffect.All, effect =>
        {
            effect.Value.Record(EffectRate).Save(Path.Combine(folder, effect.Key + ".wav"), EffectLoudness - effect.Value.Softer, stereo: false);
            Define(effect.Key, effect.Key, music: false);
        });
        foreach (var (name, audio) in twins)
            Define(name, audio, music: false);

        void Define(string name, string audio, bool music) =>
            File.WriteAllText(Path.Combine(folder, name + ".json"), $$"""{"id": "{{name}}", "bgm": {{(music ? "true" : "false")}}, "sound": [{"audioClip": "Sound/{{audio}}"}]}""" + "\n");
    }
}
