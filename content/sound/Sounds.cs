namespace Lanternfall.Content;

/// <summary>Records everything that can be heard, and writes beside it the definitions by which the game plays it.</summary>
static class Sounds
{
    /// <summary>Samples a second. Our orchestra has no cymbals: music needs nothing above ten thousand hertz.</summary>
    const int MusicRate = 22050, EffectRate = 32000;

    /// <summary>Decibels below full scale. Music stays under what happens.</summary>
    const double MusicLoudness = -25.5, EffectLoudness = -15;

    public static void Write(string folder)
    {
        folder = Path.Combine(folder, "Sound");
        Directory.CreateDirectory(folder);
        Parallel.ForEach(Music.All, piece =>
        {
            piece.Value.Record(MusicRate).Save(Path.Combine(folder, piece.Key + ".wav"), MusicLoudness, stereo: true);
            Define(piece.Key, "\"bgm\": true", piece.Key);
        });
        Parallel.ForEach(SoundEffect.All, effect =>
        {
            var takes = effect.Value.Record(EffectRate).Select((tape, take) =>
            {
                var audio = take == 0 ? effect.Key : $"{effect.Key}_{take + 1}";
                tape.Save(Path.Combine(folder, audio + ".wav"), EffectLoudness - effect.Value.Softer, stereo: false);
                return audio;
            }).ToArray();
            Define(effect.Key, "\"takes\": true", takes);
        });

        void Define(string name, string kind, params string[] audio) =>
            File.WriteAllText(Path.Combine(folder, name + ".json"), $$"""{"id": "{{name}}", {{kind}}, "sound": [{{string.Join(", ", audio.Select(file => $$"""{"audioClip": "Sound/{{file}}"}"""))}}]}""" + "\n");
    }
}
