/*
 * Holds the title and field music as data and gives it out by name through the dictionary All.
 * Each Tune sets a key in hertz, a scale, a speed, the order of its phrases and the instruments
 * that carry them, which Orchestra supplies under their bare names. Tunes are written in steps of
 * the scale, not in pitches, so one set of phrases can serve several pieces: lullaby is used by
 * both BGM_TITLE, in F, and BGM_FIELD_00, in C and faster, and an edit to it is heard in both. The
 * first use of All builds everything, first the fields in their written order, then the static
 * constructor, which adds the dungeon pieces.
 */
using static Lanternfall.Content.Orchestra;

namespace Lanternfall.Content;

/// <summary>
/// The pieces by the names that the game asks for. The road's tunes serve again further on: after the tenth world it
/// counts from one. How to read the numbers: see <see cref="Notes"/>.
/// </summary>
static partial class Music
{
    /// <summary>
    /// The keys in hertz, from the F below middle C up to the E above it, in equal steps counted
    /// from A: C lies three semitones higher, 220 * 2^(3/12) = 261.63. All lie within one octave,
    /// so changing a piece's Key moves it by less than an octave and its instruments stay in their
    /// usual range. A new key should keep to that span: E flat would be 311.13, not 155.56. Step 5
    /// of a major scale in F is 174.61 * 2^(7/12), again 261.63. Members of this class win over
    /// names brought in from Orchestra, so these letters keep their meaning here.
    /// </summary>
    const double F = 174.61, G = 196, A = 220, BFlat = 233.08, B = 246.94, C = 261.63, D = 293.66, E = 329.63;

    /// <summary>The night on which they all fell down, remembered kindly.</summary>
    static readonly Dictionary<char, Phrase> lullaby = new()
    {
        ['A'] = new("3 - 5 - 1' - | 7 - - 5 - - | 6 - 1' - 3' - | 2' - - - - -", "1 3 4 5"),
        ['B'] = new("3' - 2' - 1' - | 6 - - 1' - - | 4 - 6 - 2' - | 7 - - 5 - -", "6 4 2 5"),
        ['C'] = new("3 - 5 - 1' - | 2' - - 6 - - | 5 - 4 - 7, - | 1 - - - - -", "1 2 5 1"),
        ['D'] = new("6 - - 5 - 4 | 7 - - 6 - 5 | 5 - 3' - - 2' | 1' - - - - -", "4 5 3 6"),
        ['E'] = new("6 - - 5 - 4 | 5 - - 1' - - | 2' - 1' - 6 - | 2' - - 7 - -", "4 1 2 5"),
        ['F'] = new("4' - - 3' - 2' | 3' - - 1' - - | 2' - 3' - 1' - | 7 - - 5 - -", "4 1 2 5"),
    };

    /// <summary>
    /// Must stay below lullaby: static fields are set in written order, and above it the two pieces
    /// that share those phrases would be given null. readonly fixes only the reference, which is
    /// why the static constructor can still add pieces. Names are compared exactly, capitals
    /// included. A phrase has four bars parted by |, of six places where Bar = 6 and eight
    /// elsewhere, and its second string has one chord group a bar. In phrase A of BGM_FIELD_01 the
    /// third group is 2/5: chord 2 lies under "6 - 4 6" and chord 5 under "2' - 1' 7".
    /// </summary>
    public static readonly Dictionary<string, Tune> All = new()
    {
        ["BGM_TITLE"] = new()
        {
            Key = F, Scale = Scale.Major, Beats = 176, Bar = 6, Form = "ABCabCDEdF", Phrases = lullaby, Lead = MusicBox, Other = Flute, Room = 2.4,
            Players =
            [
                new(Harp, "1 5 1' 3' 1' 5", 0, -9, 0.4), new(Strings, "[135] - - - - -", 0, -14, -0.3, 0.6, "..xxxx"), new(Bass, "1 - - - 5 -", -1, -15, 0, 0.1, ".xxxxx"),
            ],
        },

        // The same song, learned on the way.
        ["BGM_FIELD_00"] = new()
        {
            Key = C, Scale = Scale.Major, Beats = 232, Bar = 6, Form = "ABCabCDEdF", Phrases = lullaby, Lead = Concertina, Other = Ocarina, LeadOctave = 0,
            Players = [new(Guitar, "1 . [351'] . [351'] .", 0, -9, 0.35), new(Bass, "1 - - - - -", -1, -15, 0, 0.1)],
            Drums = [new(Brush, 2600, "..o.o.", -22, -0.2, ".xxxxx")],
        },

        // Lantern Meadow: a good breakfast and new boots.
        ["BGM_FIELD_01"] = new()
        {
            Key = G, Scale = Scale.Major, Beats = 224, Form = "ACBaBCDEdF", Lead = Ocarina, Other = MusicBox,
            Phrases = new()
            {
                ['A'] = new("5 - 3 5 1' - 7 6 | 5 - - 3 5 - - - | 6 - 4 6 2' - 1' 7 | 1' - - 5 3 - - -", "1 3 2/5 1"),
                ['B'] = new("3' - 3' 2' 1' - 6 - | 1' - 6 5 3 - - - | 4 - 5 6 1' - 6 - | 5 - - - 2 3 5 -", "6 1 4 5"),
                ['C'] = new("5 - 3 5 1' - 2' 3' | 4' - 3' 2' 1' - 6 - | 5 - 1' - 7 - 2' - | 1' - - - - - . .", "1 4 1/5 1"),
                ['D'] = new("1' . 1' 7 6 - 1' - | 7 . 7 6 5 - - - | 6 . 6 5 4 - 6 - | 5 - 3 - 1 - - -", "6 3 4 1"),
                ['E'] = new("1' . 1' 7 6 - 3' - | 2' . 2' 1' 7 - 5 - | 6 - 1' - 4' - 3' 1' | 2' - - - 7 - - -", "6 5 4 5"),
                ['F'] = new("4' - 4' 3' 2' - 6 - | 5 - 5 6 7 - 2' - | 1' - 6 4 2 - 4 6 | 7 - 2' - 5 - - -", "2 5 4/2 5"),
            },
            Players =
            [
                new(Harp, "1 5 1' 3' 5 1' 3' 1'", 0, -9, 0.45), new(Bass, "1 - - . 5 - 1 -", -1, -15, 0, 0.1, ".xxxxx"), new(Strings, "[351'] - - - - - - -", 0, -14, -0.5, 0.6, "..xxxx"),
                new(Pizzicato, "1 . [35] . 1 . [35] .", 0, -12, 0.2, 0.4, "......xxxx"),
            ],
            Drums = [new(Shaker, 4200, "o.x.o.x.", -26, 0.3, ".xx.xx"), new(Wood, 620, "....x..o", -25, -0.4, ".xx.xx"), new(Kick, 110, "x...x...", -23, 0, ".xx.xx")],
        },

        // Ashgate: the gate still stands, so one walks through it.
        ["BGM_FIELD_02"] = new()
        {
            Key = D, Scale = Scale.Dorian, Beats = 190, Form = "ABaCDEdF", Lead = Clarinet, Other = Harp, LeadOctave = 0, Room = 2.2,
            Phrases = new()
            {
                ['A'] = new("1 - 2 3 5 - 3 2 | 4 - 3 2 1 - - - | 1 - 2 3 5 - 6 7 | 5 - - - - - . .", "1 4 1 5"),
                ['B'] = new("1' - 7 6 5 - 3 - | 6 - 5 4 3 - 1 - | 4 - 3 2 4 - 6 - | 5 - - - 2 - - -", "3 4 2 5"),
                ['C'] = new("1' - 7 6 5 - 3 2 | 4 - 3 2 1 - 2 - | 2 - 4 - 2 - 7, - | 1 - - - - - . .", "1 4 5 1"),
                ['D'] = new("5 - - 3 7 - 5 - | 4 - - 2 7, - - - | 6 - 5 4 6 - 1' - | 5 - - - 3 - - -", "3 7 4 1"),
                ['E'] = new("5 - - 3 7 - 1' - | 2' - - 1' 7 - 4 - | 6 - 5 4 1' - 6 - | 5 - - - 2 - - -", "3 7 4 5"),
                ['F'] = new("4 - 3 2 7, - 2 - | 4 - 5 6 1' - 6 - | 4 - 2 - 6 - 4 - | 5 - - - 5, - - -", "7 4 2 5"),
            },
            Players = [new(Guitar, "1 . 5 . 3' . 5 .", 0, -9, 0.4), new(Strings, "[135] - - - - - - -", 0, -14, -0.4, 0.6), new(Bass, "1 - - - - - 5 -", -1, -15, 0, 0.1), new(Harp, ". 1' 3' 5' . 1' 3' 5'", 0, -13, 0.6, 0.6, "....xxxx")],
            Drums = [new(Tom, 95, "x.....o.", -22, -0.2, ".xxx"), new(Shaker, 3600, "..o...o.", -26, 0.4)],
        },

        // Glimmer Deep: every drop answers.
        ["BGM_FIELD_03"] = new()
        {
            Key = A, Scale = Scale.Major, Beats = 200, Form = "ABaCdEDF", Lead = Celesta, Other = Ocarina, Room = 3,
            Phrases = new()
            {
                ['A'] = new("5 - - 3' - - 2' - | 7 - - - 5 - - - | 6 - - 3' - - 1' - | 2' - - - - - . .", "1 3 4 5"),
                ['B'] = new("3' - 2' 1' 7 - - - | 1' - 7 5 3 - - - | 4 - 5 6 1' - 2' - | 7 - - - - - 5 -", "3 6 4 5"),
                ['C'] = new("5 - - 3' - - 2' - | 1' - - - 6 - - - | 4 - 6 - 5 - 7 - | 1' - - - - - . .", "1 4 2/5 1"),
                ['D'] = new("6 - - - 4 - 5 6 | 5 - - - 3 - - - | 4 - - - 2 - 3 4 | 3 - - - 1 - - -", "4 1 2 6"),
                ['E'] = new("6 - - - 1' - 2' 3' | 7 - - - 5 - - - | 6 - 4 - 2' - 1' - | 7 - - - 2' - - -", "4 3 2 5"),
                ['F'] = new("4' - - 3' - - 1' - | 3' - - 2' - - 1' - | 2' - - 1' - - 6 - | 7 - - - - - 4 -", "4 1 2 5"),
            },
            Players = [new(Kalimba, "1 5 3' 5 1' 5 3' 5", 0, -9, 0.5), new(Kalimba, ". . 5' . . . 1' .", 0, -17, -0.7, 0.9), new(Bass, "1 - - - 1 - - -", -1, -15, 0, 0.1), new(Choir, "[15] - - - - - - -", 0, -14, 0, 0.7, ".xxx"), new(Harp, "1 3 5 1' 3' - - -", -1, -13, 0.3, 0.6, "....xxxx")],
            Drums = [new(Wood, 880, "...o..x.", -25, 0.6), new(Kick, 100, "x.......", -23, 0, ".xxx")],
        },

        // Yawning Pass: three quarters asleep.
        ["BGM_FIELD_04"] = new()
        {
            Key = BFlat, Scale = Scale.Major, Beats = 164, Bar = 6, Form = "ABaCDEdF", Lead = Flute, Other = Celesta, Room = 2.6,
            Phrases = new()
            {
                ['A'] = new("5 - - - 3 - | 1' - - - - - | 7 - - 6 5 - | 6 - - - - -", "1 6 3 4"),
                ['B'] = new("4 - - 5 6 - | 2' - - 1' - - | 7 - - 6 7 - | 5 - - - - -", "4 2 5 1"),
                ['C'] = new("5 - - - 3 - | 1' - - 2' 3' - | 2' - - 1' 7 - | 1' - - - - -", "1 4 5 1"),
                ['D'] = new("4 - - - 2 - | 7 - - - - - | 5 - - 6 7 - | 1' - - - - -", "2 5 3 6"),
                ['E'] = new("4 - - - 6 - | 2' - - - - - | 1' - - 7 5 - | 6 - - - - -", "2 5 1 4"),
                ['F'] = new("1' - - 6 4 - | 5 - - - 3 - | 4 - - 3 2 - | 2 - - 7, 2 -", "4 1 2 5"),
            },
            Players = [new(Harp, "1 . 5 3' 5 .", 0, -9, 0.4), new(Strings, "[135] - - - - -", 0, -14, -0.4, 0.6), new(Bass, "1 - - - - -", -1, -15, 0, 0.1), new(MusicBox, ". . . . 5' -", 0, -17, 0.7, 0.9), new(Choir, "5 - - 3 - -", 0, -15, 0.2, 0.8, "....xxxx")],
            Drums = [new(Shaker, 5200, "o..x..", -26, -0.5)],
        },

        // Rustle Road: one dance with whoever is in the leaves.
        ["BGM_FIELD_05"] = new()
        {
            Key = G, Scale = Scale.Mixolydian, Beats = 330, Bar = 6, Form = "ABACabaCDEDFdEdF", Lead = Concertina, Other = Ocarina,
            Phrases = new()
            {
                ['A'] = new("1 3 5 5 3 5 | 6 5 3 5 - - | 4 3 2 4 3 2 | 3 1 1 5, - -", "1 1 7 1"),
                ['B'] = new("5 6 7 1' - 5 | 6 5 4 6 - - | 4 5 6 5 3 1 | 2 3 2 7, - -", "1 4 4/1 7"),
                ['C'] = new("1' 5 3 1 3 5 | 7 6 5 6 5 4 | 3 5 3 2 4 2 | 1 - - 1 - -", "1 7 1/7 1"),
                ['D'] = new("1' - 6 4 5 6 | 5 - 3 1 2 3 | 2 - 4 7 6 4 | 5 3 2 1 - -", "4 1 7 1"),
                ['E'] = new("4 4 3 2 3 4 | 6 6 5 4 5 6 | 1' 7 6 5 6 5 | 4 - 2 7, - -", "2 4 1 7"),
                ['F'] = new("1' - 6 4 5 6 | 5 - 3' 1' - 5 | 7 6 4 6 5 4 | 3 - 1 2 - 7,", "4 1 7/4 1/7"),
            },
            Players = [new(Guitar, "1 . [351'] 5 . [351']", 0, -9, 0.4), new(Bass, "1 - . 5 - .", -1, -15, 0, 0.1), new(Strings, "[15] - - - - -", 0, -14, -0.5, 0.6, "..xx..xx"), new(Pizzicato, "1 5 1' 1 5 1'", 0, -12, -0.3, 0.4, "........xxxxxxxx")],
            Drums = [new(Kick, 105, "x..o..", -23), new(Brush, 2400, "..x..x", -22, 0.2, ".xxx.xxx")],
        },

        // Thirsty Sands: the sphinx hums while you think.
        ["BGM_FIELD_06"] = new()
        {
            Key = D, Scale = Scale.Desert, Beats = 208, Form = "ABaCdEDF", Lead = Oud, Other = Clarinet, LeadOctave = 0, Room = 1.8,
            Phrases = new()
            {
                ['A'] = new("1 - 2 3 - 4 3 2 | 3 - - 2 1 - - - | 5 - 4 3 - 4 3 2 | 1 - - - - - . .", "1 1 1/2 1"),
                ['B'] = new("5 - 6 5 4 - 5 - | 6 - 7 1' 7 - 6 - | 5 - 6 5 4 - 3 2 | 3 - - - - - 1 2", "1/4 2 1/2 1"),
                ['C'] = new("1' - 7 6 5 - 6 - | 5 4 3 4 5 - - - | 4 3 2 3 4 - 2 - | 1 - - - - - . .", "4/1 1 2 1"),
                ['D'] = new("1' - - 7 6 - 4 - | 5 - - 4 3 - 1 - | 2 - - 3 4 - 2 - | 3 - - - - - . .", "4 1 7 1"),
                ['E'] = new("1' - 7 6 4 - 6 - | 1' - 2' 1' 7 - 6 - | 4 - 6 5 4 - 2 - | 5 - - - 3 - - -", "4 4 2 1"),
                ['F'] = new("6 - 4 - 6 7 1' - | 2' - 7 - 4 - - - | 6 5 4 3 4 - 2 - | 3 - - - 2 - 7, -", "4 7 2 1/7"),
            },
            Players = [new(Strings, "[15] - - - - - - -", 0, -14, -0.4, 0.6), new(Bass, "1 - . 1 - . 5 -", -1, -15, 0, 0.1), new(Harp, ". . 1' 5 . 1' 5 .", 0, -9, 0.5), new(Pizzicato, "1 . 5 1 . 5 1 .", 0, -12, 0.2, 0.4, "....xxxx")],
            Drums = [new(Tom, 120, "x...o...", -22, -0.1), new(Wood, 520, "..xo..x.", -25, 0.35), new(Shaker, 4000, "o.o.o.ox", -26, -0.5, ".xxx")],
        },

        // Mushroom Marsh: tiptoe, slip, tiptoe.
        ["BGM_FIELD_07"] = new()
        {
            Key = C, Scale = Scale.Minor, Beats = 200, Swing = 0.3, Form = "ABaCDEdF", Lead = Bassoon, Other = Marimba, LeadOctave = 0, Room = 1.2,
            Phrases = new()
            {
                ['A'] = new("1 . 3 . 5 . 3 . | 4 3 2 3 1 - . . | 1 . 3 . 5 . 1' . | 7 6 5 4 5 - . .", "1 4 1 5"),
                ['B'] = new("6 . 6 . 5 4 3 . | 5 . 5 . 4 3 2 . | 4 3 4 5 6 . 1' . | 2' . 2' . 7# - . .", "6 3 4 5M"),
                ['C'] = new("1' . 5 . 3 . 1 . | 2 3 4 2 3 - . . | 5 4 3 2 1 . 7#, . | 1 . 5, . 1 . . .", "1 5/1 1/5M 1"),
                ['D'] = new("5 . 5 . 7 5 3 . | 4 . 4 . 2 7, 2 . | 6 . 6 . 1' 6 4 . | 5 4 3 2 1 - . .", "3 7 4 1"),
                ['E'] = new("5 . 5 . 7 5 3 . | 4 . 4 . 7 4 2 . | 3 4 5 . 6 . 1' . | 7# . 5 . 2 - . .", "3 7 6 5M"),
                ['F'] = new("1' . 6 . 4 . . . | 5 . 3 . 1 . . . | 6, 1 3 1 6 . 5 . | 5 4 2 7#, 5, - . .", "4 1 6 5M"),
            },
            Players = [new(Pizzicato, "1 . [351'] . 5, . [351'] .", 0, -9, 0.4), new(Bass, "1 . . . 5 . . .", -1, -15, 0, 0.1), new(Marimba, ". . . 5' . 3' . 1'", 0, -17, -0.5, 0.5, ".x.x"), new(Clarinet, "[35] - - - . . . .", 0, -15, 0.3, 0.5, "....xxxx")],
            Drums = [new(Wood, 700, "....x.o.", -25, 0.5), new(Brush, 2200, "..x...x.", -22, -0.2)],
        },

        // Drifting Isles: nothing underfoot to speak of.
        ["BGM_FIELD_08"] = new()
        {
            Key = F, Scale = Scale.Lydian, Beats = 176, Form = "ABaCDEdF", Lead = Flute, Other = Celesta, Room = 3,
            Phrases = new()
            {
                ['A'] = new("5 - - - 3 - 2 - | 3 - - - - - 5 6 | 7 - - - 6 - 4 - | 5 - - - - - . .", "1 6 2 1"),
                ['B'] = new("1' - 7 6 5 - 3 - | 6 - 5 4 2 - - - | 3 - 5 - 1' - 2' - | 7 - - - - - . .", "6 2 1 5"),
                ['C'] = new("5 - - - 3' - 2' - | 1' - - - 7 6 5 - | 6 - - 4 5 - 2 - | 1 - - - - - . .", "1 6 2/5 1"),
                ['D'] = new("1' - - - 6 - 3 - | 7 - - - 5 - - - | 6 - - - 4 - 2 - | 3 - - - 5 - - -", "6 3 2 1"),
                ['E'] = new("1' - - - 3' - 2' - | 7 - - - 1' 7 5 - | 6 - 7 1' 2' - 6 - | 7 - - - 5 - - -", "6 3 2 5"),
                ['F'] = new("3' - 2' - 7 - - - | 1' - 7 - 6 - - - | 4 - 5 6 2' - 4 - | 2 - - - - - 3 4", "3 6 2 5"),
            },
            Players = [new(Harp, "1 5 1' 3' 5' 3' 1' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, -0.4, 0.7), new(Bass, "1 - - - - - - -", -1, -15, 0, 0.1), new(Choir, "5 - - - 3 - - -", 0, -14, 0.2, 0.8, ".x.x"), new(Kalimba, ". 5' . 3' . 1' . 3'", 0, -15, -0.6, 0.8, "....xxxx")],
            Drums = [new(Shaker, 5600, "o...x...", -26, 0.6)],
        },

        // Coral Bay: the crabs keep time.
        ["BGM_FIELD_09"] = new()
        {
            Key = C, Scale = Scale.Major, Beats = 232, Form = "ABaCDEdF", Lead = SteelPan, Other = Ocarina, LeadOctave = 1, Room = 1.4,
            Phrases = new()
            {
                ['A'] = new("3 - 5 5 - 3 5 - | 6 - 5 4 - - - - | 2 - 4 4 - 2 4 - | 5 - 4 3 - - - -", "1 4 5 1"),
                ['B'] = new("1' - 1' 7 - 6 5 - | 6 - 4 6 - - - - | 7 - 7 6 - 5 4 - | 5 - 3 5 - - - -", "6 4 5 1"),
                ['C'] = new("3 - 5 5 - 3 5 - | 6 - 1' 2' - 1' 6 - | 5 - 3 2 - 4 7, - | 1 - - 1 - - . .", "1 4 1/5 1"),
                ['D'] = new("1' - - 6 - - 4 - | 5 . 5 3 - - . . | 7 - - 5 - - 2 - | 3 . 3 1 - - . .", "4 1 5 6"),
                ['E'] = new("1' - - 6 - - 1' - | 7 . 7 5 - - . . | 4 - 6 2' - 1' 6 - | 7 - 5 2 - - . .", "4 3 2 5"),
                ['F'] = new("6 - 6 4 - 6 1' - | 5 - 5 3 - 5 1' - | 4 - 4 2 - 4 6 - | 5 . 7 . 2' - - -", "4 1 2 5"),
            },
            Players = [new(Guitar, ". [351'] . [351'] . [351'] . [351']", 0, -9, 0.45), new(Bass, "1 - - 5 - - 1 -", -1, -15, 0, 0.1), new(Marimba, "1 3 5 1' 5 3 5 3", 0, -9, -0.5), new(Concertina, ". . [35] . . [35] . .", 0, -14, 0.2, 0.5, "....xxxx")],
            Drums = [new(Kick, 110, "x...x...", -23), new(Shaker, 4600, "oxoxoxox", -26, 0.4), new(Wood, 760, "x..x..x.", -25, -0.45, ".xxx")],
        },

        // Volcano Forge: walk in time with the hammers.
        ["BGM_FIELD_10"] = new()
        {
            Key = E, Scale = Scale.Minor, Beats = 232, Form = "ABACDEdF", Lead = Horn, Other = Clarinet, LeadOctave = 0, Room = 1.8,
            Phrases = new()
            {
                ['A'] = new("1 - - 5 - - 4 3 | 4 - 3 2 1 - - - | 1 - - 5 - - 6 7 | 1' - 7 6 5 - - -", "1 4 1 5"),
                ['B'] = new("6 - 6 5 6 - 1' - | 7 - 7 6 5 - - - | 4 - 4 3 4 - 6 - | 5 - - - 7#, - - -", "6 3 4 5M"),
                ['C'] = new("1' - - 7 6 - 5 - | 6 - 5 4 3 - - - | 4 - 3 2 5 - 7, - | 1 - - - - - . .", "6 4 5 1"),
                ['D'] = new("5 - - - 7 - 5 - | 4 - - - 2 - - - | 6 - - - 1' - 6 - | 5 - - - 3 - - -", "3 7 4 1"),
                ['E'] = new("5 - - - 7 - 1' - | 2' - - - 7 - - - | 1' - 7 6 3 - 6 - | 5 - - - 7# - - -", "3 7 6 5M"),
                ['F'] = new("3 3 . 3 6 - - - | 4 4 . 4 7 - - - | 6 6 . 6 1' - 6 4 | 5 - - - 2 - 7#, -", "6 7 4 5M"),
            },
            Players = [new(LowStrings, "1 . 1 1 . 1 5 .", -1, -12, -0.3), new(Guitar, "1 5 1' 5 3' 5 1' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".x.x"), new(Choir, "[15] - - - - - - -", 0, -14, 0.3, 0.8, "....xxxx")],
            Drums = [new(Kick, 100, "x..x..x.", -23), new(Anvil, 420, "....x...", -27, 0.4), new(Brush, 1900, "..x...x.", -22, -0.2)],
        },
    };
}
