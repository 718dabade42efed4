namespace Lanternfall.Content;

/// <summary>Half steps above the key note.</summary>
static class Scale
{
    public static readonly int[]
        Major = [0, 2, 4, 5, 7, 9, 11], Minor = [0, 2, 3, 5, 7, 8, 10], Dorian = [0, 2, 3, 5, 7, 9, 10], Mixolydian = [0, 2, 4, 5, 7, 9, 10],
        Lydian = [0, 2, 4, 6, 7, 9, 11], Desert = [0, 1, 4, 5, 7, 8, 10];
}

/// <summary>Four bars or so: what is sung, and a chord a bar (its root's step in the scale; M makes it major, "4/5" are two in a bar).</summary>
sealed record Phrase(string Melody, string Chords);

/// <summary>
/// Somebody who accompanies. The pattern fills a bar and counts from each chord's root, so "1 5 3' 5" is a broken chord
/// whatever the chord is.
/// </summary>
/// <param name="Octave">Above or below where the melody is at home.</param>
/// <param name="Loudness">In decibels beside the melody's.</param>
/// <param name="Where">A sign for each phrase of the form, a dot where this one is silent, and from the front again if the form is longer; nothing is everywhere.</param>
sealed record Player(Instrument Instrument, string Pattern, int Octave, double Loudness, double Side = 0, double Far = 0.3, string Where = "");

/// <summary>A drum a line: its signs are the beats of a bar, from "x" loud over "o" to "." none.</summary>
sealed record Drum(Instrument Instrument, double Hertz, string Beats, double Loudness, double Side = 0, string Where = "");

/// <summary>A piece of music that goes round and round.</summary>
sealed class Tune
{
    /// <summary>Frequency of the key note, near middle C.</summary>
    public required double Key { get; init; }
    public required int[] Scale { get; init; }

    /// <summary>A minute; a bar has eight of them, or as many as said.</summary>
    public required double Beats { get; init; }
    public int Bar { get; init; } = 8;

    /// <summary>Share of a beat by which every second one is late.</summary>
    public double Swing { get; init; }

    /// <summary>The order of the phrases, by letter.</summary>
    public required string Form { get; init; }
    public required Dictionary<char, Phrase> Phrases { get; init; }
    public required Instrument Lead { get; init; }

    /// <summary>Who sings instead in phrases with a small letter in the form.</summary>
    public Instrument? Other { get; init; }
    public int LeadOctave { get; init; } = 1;
    public Player[] Players { get; init; } = [];
    public Drum[] Drums { get; init; } = [];

    /// <summary>Seconds that the room rings.</summary>
    public double Room { get; init; } = 1.6;

    public Tape Record(int rate)
    {
        var seconds = Seconds(Form.Sum(letter => ChordsOf(letter).Length) * Bar);
        Tape tape = new(rate, seconds, loop: true), alone = new(rate, seconds, loop: true);
        Join("", 0, (letter, start) => Sing(alone, letter, start));
        foreach (var player in Players)
            Join(player.Where, player.Loudness, (letter, start) => Accompany(alone, player, letter, start));
        foreach (var drum in Drums)
            Join(drum.Where, drum.Loudness, (letter, start) => Beat(alone, drum, start, ChordsOf(letter).Length));
        tape.AddRoom(Room);
        return tape;

        // Everybody is recorded alone first, so that the scores can say how loud they are heard.
        void Join(string where, double loudness, Action<char, int> play)
        {
            alone.Wipe();
            int start = 0, heard = 0;
            for (var phrase = 0; phrase < Form.Length; phrase++)
            {
                if (where.Length == 0 || where[phrase % where.Length] != '.')
                {
                    play(Form[phrase], start);
                    heard++;
                }
                start += ChordsOf(Form[phrase]).Length * Bar;
            }
            tape.Add(alone, loudness - (alone.Loudness() - 10 * Math.Log10((double)heard / Form.Length)));
        }
    }

    string[] ChordsOf(char letter) => Phrases[char.ToUpperInvariant(letter)].Chords.Split(' ');

    void Sing(Tape tape, char letter, int start)
    {
        var singer = char.IsLower(letter) && Other is { } other ? other : Lead;
        foreach (var note in Notes.Read(Phrases[char.ToUpperInvariant(letter)].Melody, Bar))
        {
            double at = Seconds(start + note.At), length = Seconds(start + note.At + note.Length) - at, hertz = Hertz(note.Step, note.Sharp, LeadOctave);
            var level = note.At % Bar == 0 ? 1 : 0.88;
            tape.Play(singer, at, hertz, 0.95 * length, level, -0.1, 0.35);
            // An answer from over the hills.
            tape.Play(singer, Seconds(start + note.At + 3), hertz, 0.95 * length, 0.16 * level, 0.6, 0.5);
        }
    }

    void Accompany(Tape tape, Player player, char letter, int start)
    {
        var pattern = Notes.Read(player.Pattern, Bar);
        foreach (var bar in ChordsOf(letter))
        {
            var chords = bar.Split('/');
            foreach (var note in pattern)
            {
                var chord = chords[(int)(note.At * chords.Length / Bar)];
                // Roots stay close together: the upper half of the scale lies below.
                var root = chord[0] - '1';
                var sharp = chord.EndsWith('M') && (note.Step % 7 + 7) % 7 == 2 ? 1 : 0;
                var at = Seconds(start + note.At);
                tape.Play(player.Instrument, at, Hertz(root + note.Step - (root > 3 ? 7 : 0), sharp, player.Octave), 0.95 * (Seconds(start + note.At + note.Length) - at),
                    note.At == 0 ? 1 : 0.85, player.Side, player.Far);
            }
            start += Bar;
        }
    }

    void Beat(Tape tape, Drum drum, int start, int bars)
    {
        for (var bar = 0; bar < bars; bar++)
            for (var i = 0; i < drum.Beats.Length; i++)
                if (drum.Beats[i] != '.')
                    tape.Play(drum.Instrument, Seconds(start + (bar + (double)i / drum.Beats.Length) * Bar), drum.Hertz, 0.1, drum.Beats[i] == 'x' ? 1 : 0.5, drum.Side, 0.2);
    }

    double Seconds(double beat)
    {
        var whole = Math.Floor(beat);
        // Between a beat and the next, time runs slower first if the music swings.
        var late = whole % 2 == 0 ? Swing * (beat - whole) : Swing * (1 - (beat - whole));
        return (beat + late) * 60 / Beats;
    }

    double Hertz(int step, int sharp, int octave)
    {
        var turns = (int)Math.Floor(step / 7.0);
        return Key * Math.Pow(2, octave + turns + (Scale[step - 7 * turns] + sharp) / 12.0);
    }
}
