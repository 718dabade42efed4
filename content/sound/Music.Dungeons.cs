/*
 * Fills in the dungeon and arena music: seven pieces written as data, each a Tune stored under its
 * name in the shared dictionary All, where a lookup finds them beside the title and field pieces.
 * A piece's Form spells the order of its phrases, and each letter, read as a capital, needs an
 * entry in that piece's Phrases. Small letters occur only in pieces that also set Other; the last
 * two set none and use capitals alone. Every Form here ends on F, whose last chord is built on 5
 * or 7, so that the end leads back to the chord 1 on which A opens.
 */
using static Lanternfall.Content.Orchestra;

namespace Lanternfall.Content;

/// <summary>Behind the back doors, where it is darker and somebody big is waiting.</summary>
static partial class Music
{
    /// <summary>
    /// Field initializers run before this body, so All already exists and holds the title and field
    /// pieces when these are added. The runtime finishes both before another thread's first lookup
    /// gets through, and an exception in here would make every use of All fail, not just one piece.
    /// A class has one static constructor, so further additions belong in this body. Storing by
    /// index replaces an equal name without a word. In the minor pieces 7# stands only over 5M: in
    /// BGM_DUNGEON_SPECIAL_03, phrase C, bar three has 4/5M and its 7#, falls in the second half.
    /// Change the two together.
    /// </summary>
    static Music()
    {
        // King's Arsenal: armour on patrol, left, right.
        All["BGM_DUNGEON_NORMAL_01"] = new()
        {
            Key = D, Scale = Scale.Minor, Beats = 216, Form = "ABaCdEDF", Lead = Horn, Other = Clarinet, LeadOctave = 0, Room = 2,
            Phrases = new()
            {
                ['A'] = new("5, - 1 1 1 - 2 3 | 2 - 7, 2 1 - - - | 3 - 3 4 5 - 3 1 | 2 - 3 2 5, - - -", "1 5/1 3 5"),
                ['B'] = new("5 - 5 6 5 - 3 - | 4 - 4 5 4 - 2 - | 3 - 3 4 3 - 1 - | 2 - 5, - 7#, - 2 -", "1 7 6 5M"),
                ['C'] = new("5, - 1 1 1 - 2 3 | 4 - 6 5 4 - 3 - | 2 - 3 4 2 - 7#, - | 1 - 1 - 1 - . .", "1 4 5M 1"),
                ['D'] = new("1' - - 6 1' - - - | 7 - - 5 7 - - - | 6 - - 4 6 - 5 4 | 5 - - - 3 - - -", "6 3 4 1"),
                ['E'] = new("1' - - 6 3' - - - | 2' - - 7 4 - - - | 1' - 6 4 6 - 1' - | 7# - - - 5 - - -", "6 7 4 5M"),
                ['F'] = new("4 - 4 6 4 - 1 - | 3 - 3 5 3 - 1 - | 6, - 1 3 6 - 5 4 | 5 - 5 5 5 - 2 -", "4 1 6 5M"),
            },
            Players = [new(Pizzicato, "1 . [351'] . 5 . [351'] .", 0, -9, 0.35), new(LowStrings, "1 - . . 5, - . .", -1, -12, -0.3), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".x.x"), new(Harp, "1 5 1' 5 3' 5 1' 5", 0, -12, 0.5, 0.5, "....xxxx")],
            Drums = [new(Kick, 100, "x...x...", -23), new(Snare, 1700, "..x...x.o.x.x.oo", -22, 0.15)],
        };

        // Sages' Forest: pages turning by themselves.
        All["BGM_DUNGEON_NORMAL_02"] = new()
        {
            Key = A, Scale = Scale.Dorian, Beats = 176, Form = "ABaCdEDF", Lead = Celesta, Other = Clarinet, Room = 3,
            Phrases = new()
            {
                ['A'] = new("1' - 5 - 3 - 5 - | 6 - 4 - 2 - - - | 1' - 5 - 3 - 6 - | 5 - - - - - . .", "1 2 1 5"),
                ['B'] = new("7 - 5 - 3 - 2 - | 3 - - - 5 - - - | 6 - 4 - 1 - 2 - | 4 - - - 2 - 4 -", "3 1 4 2"),
                ['C'] = new("1' - 5 - 3 - 5 - | 6 - 4 - 2 - 1 - | 7, - 2 - 4 - 2 - | 1 - - - - - . .", "1 4 5 1"),
                ['D'] = new("2' - - 7 4 - - - | 6 - - 4 1' - - - | 3' - - 1' 5 - - - | 7 - - 5 2 - - -", "7 4 1 5"),
                ['E'] = new("2' - - 7 4 - 5 6 | 1' - - 6 4 - - - | 7 - 5 - 3 - 5 - | 2 - - - - - . .", "7 4 3 5"),
                ['F'] = new("6 - 4 - 1 - 4 - | 5 - 3 - 7, - 3 - | 4 - 2 - 6, - 2 - | 5 - - - 7 - 2' -", "4 3 2 5"),
            },
            Players = [new(Harp, "1 . 5 . 1' . 5 .", 0, -9, 0.4), new(Choir, "[15] - - - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - - - -", -1, -15, 0, 0.1), new(Kalimba, ". 3' . 1' . 3' . .", 0, -17, -0.6, 0.7, ".xxx"), new(Flute, "5 - - - 3 - - -", 0, -15, 0.3, 0.8, "....xxxx")],
            Drums = [new(Shaker, 3200, "..o...x.", -26, 0.5)],
        };

        // Angels' Graveyard: the music box that nobody wound up.
        All["BGM_DUNGEON_NORMAL_03"] = new()
        {
            Key = B, Scale = Scale.Minor, Beats = 168, Bar = 6, Form = "ABaCDEdF", Lead = MusicBox, Other = Flute, Room = 3.4,
            Phrases = new()
            {
                ['A'] = new("5 - - 1' - 7 | 5 - - 3 - - | 4 - - 6 - 5 | 5 - - - - -", "1 3 4 5"),
                ['B'] = new("3' - - 2' - 1' | 7 - - 5 - - | 6 - - 1' - 6 | 7# - - 5 - -", "6 3 4 5M"),
                ['C'] = new("5 - - 1' - 7 | 6 - - 4 - - | 5 - - 2 - 7#, | 1 - - - - -", "1 4 5M 1"),
                ['D'] = new("1' - - 3' - - | 2' - - 7 - - | 5 - - 7 - 5 | 3 - - - - -", "6 7 3 1"),
                ['E'] = new("1' - - 3' - - | 2' - - 4' - - | 4' - 3' 1' - 6 | 7# - - - - -", "6 7 4 5M"),
                ['F'] = new("6 - 4 1' - 6 | 5 - 3 1' - 5 | 3 - 6 1' - 6 | 5 - - 2 - -", "4 1 6 5M"),
            },
            Players = [new(Harp, "1 . [351'] . [351'] .", 0, -9, 0.4), new(Choir, "[135] - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - -", -1, -15, 0, 0.1), new(Strings, "[15] - - - - -", 0, -14, 0.3, 0.7, "....xxxx")],
        };

        // The treasure house: a very large, very ticklish dragon.
        All["BGM_DUNGEON_SPECIAL_01"] = new()
        {
            Key = G, Scale = Scale.Minor, Beats = 264, Swing = 0.32, Form = "ABACbCDEdF", Lead = Clarinet, Other = SteelPan, Room = 1.2,
            Phrases = new()
            {
                ['A'] = new("1 3 . 4 4# 5 - . | 7 5 . 4 3 1 - . | 1 3 . 4 4# 5 - 7 | 1' . 7 . 5 - . .", "1 4 1 5"),
                ['B'] = new("6 . 6 5 6 - 4 . | 5 . 5 4 5 - 3 . | 4 . 4 3 4 - 6 . | 5 . 7# . 2' - . .", "4 1 4 5M"),
                ['C'] = new("1' . 7 5 4 4# 5 . | 3 . 1 3 4 - 3 1 | 2 . 3 2 7#, - 5, . | 1 . . 1 1 - . .", "1 4 5M 1"),
                ['D'] = new("3 . 6 . 1' . 6 . | 7 . 5 . 3 - . . | 4 . 6 . 1' . 4' . | 7# . . 5 2 - . .", "6 3 4 5M"),
                ['E'] = new("3 . 6 . 1' . 6 . | 7 7 5 . 3 - . . | 6 5 4 3 4 . 1 . | 5 . . 4# 5 - . .", "6 3 4 1"),
                ['F'] = new("1' . 1' 6 4 - . . | 5 . 5 3 1 - . . | 6, . 1 . 3 . 6 . | 5 5 . 4 2 . 7#, .", "4 1 6 5M"),
            },
            Players = [new(Bass, "1 - 3 - 5 - 3 -", -1, -15, 0, 0.1), new(Guitar, ". . [351'] . . . [351'] .", 0, -9, 0.4), new(Bassoon, "1 - . . 5 - . .", -1, -17, -0.45, 0.3, ".x.xxx"), new(Celesta, ". 5' . . . 3' . .", 0, -16, 0.6, 0.7, "......xxxx")],
            Drums = [new(Kick, 105, "x...x...", -23), new(Brush, 2600, "..x...x.", -22, 0.1), new(Shaker, 5000, "x.oxx.ox", -26, -0.4)],
        };

        // The temple: fate takes its time.
        All["BGM_DUNGEON_SPECIAL_02"] = new()
        {
            Key = E, Scale = Scale.Minor, Beats = 252, Bar = 6, Form = "ABACabaCDEDFdEdF", Lead = Flute, Other = Bell, LeadOctave = 0, Room = 3.4,
            Phrases = new()
            {
                ['A'] = new("1 - 5 4 - 3 | 2 - 4 2 - - | 1 - 5 6 - 7 | 5 - - - - -", "1 7 6 3"),
                ['B'] = new("1' - 7 6 - 5 | 6 - 5 4 - - | 5 - 4 3 - 2 | 2 - 4 5 - -", "6 4 1 5"),
                ['C'] = new("1' - 7 6 - 5 | 4 - 6 5 - 3 | 2 - 3 4 - 2 | 1 - - - - -", "6 4/1 7 1"),
                ['D'] = new("7 - - 5 - - | 2' - - 7 - - | 1' - 7 6 - 3 | 5 - - - - -", "3 7 6 3"),
                ['E'] = new("7 - - 5 - - | 2' - - 4' - - | 1' - 6 4 - 6 | 7 - - 5 - -", "3 7 4 5"),
                ['F'] = new("3' - - 1' - - | 7 - - 5 - - | 6 - 5 4 - 1 | 2 - - 7, - -", "6 3 4 7"),
            },
            Players = [new(Harp, "1 5 1' 3' 1' 5", -1, -9, 0.4), new(Choir, "[135] - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - -", -1, -15, 0, 0.1), new(Strings, "[35] - - - - -", 0, -14, 0.3, 0.7, "........xxxxxxxx")],
            Drums = [new(Tom, 80, "x.....", -22, -0.1), new(Shaker, 4400, "...o.x", -26, 0.5, ".xxx.xxx")],
        };

        // The hall of trials: twenty seconds, and the judge is counting.
        All["BGM_DUNGEON_SPECIAL_03"] = new()
        {
            Key = C, Scale = Scale.Minor, Beats = 276, Form = "ABACBCDEDF", Lead = Horn, LeadOctave = 0, Room = 2,
            Phrases = new()
            {
                ['A'] = new("1 - - - 5 - - - | 4 - 3 4 3 - 1 - | 6, - - - 3 - - - | 2 - 1 2 7#, - - -", "1 4 6 5M"),
                ['B'] = new("5 - 5 5 6 - 5 - | 4 - 4 4 5 - 4 - | 3 - 3 3 4 - 3 - | 2 - 3 4 5 - 7# -", "1 7 6 5M"),
                ['C'] = new("1' - - - 7 - 6 - | 5 - 4 5 3 - 1 - | 4 - 3 2 5 - 7#, - | 1 - - - - - . .", "6 1 4/5M 1"),
                ['D'] = new("4 - - - 1' - - - | 7 - 6 7 4 - 2 - | 3 - - - 7 - - - | 6 - 5 6 3 - 1 -", "4 7 3 6"),
                ['E'] = new("4 - - - 1' - - - | 7 - 1' 7 2' - - - | 3' - - 2' 7 - 5 - | 7# - 5 - 2 - - -", "4 7 3 5M"),
                ['F'] = new("6 - 6 6 1' - 6 - | 4 - 4 4 6 - 4 - | 3 - 3 3 5 - 3 - | 2 - 5, - 7#, - 2 -", "6 4 1 5M"),
            },
            Players = [new(LowStrings, "1 1 . 1 1 . 5 .", -1, -12, -0.3), new(Pizzicato, "1' 5 3' 5 1' 5 3' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".xxxxx"), new(Choir, "[15] - - - - - - -", 0, -14, 0.3, 0.8, "......xxxx")],
            Drums = [new(Kick, 95, "x..xx..x", -23), new(Tom, 130, "......xo", -22, 0.3), new(Brush, 2000, "..x...x.", -22, -0.15)],
        };

        // The arena: two heroes, one road.
        All["BGM_아레나"] = new()
        {
            Key = D, Scale = Scale.Mixolydian, Beats = 264, Form = "ABACBCDEDF", Lead = Horn, LeadOctave = 0, Room = 1.8,
            Phrases = new()
            {
                ['A'] = new("1 - 1 1 5 - - 4 | 3 - 4 5 1 - - - | 7, - 7, 7, 4 - - 3 | 2 - 3 4 5 - - -", "1 1 7 5"),
                ['B'] = new("1' - 7 1' 5 - - - | 6 - 5 6 4 - - - | 4 - 5 6 7 - 6 - | 5 - - - 5 6 7 -", "1 4 7 5"),
                ['C'] = new("1' - 1' 1' 6 - 5 - | 5 - 6 5 3 - 1 - | 4 - 3 4 2 - 7, - | 1 - - 1 1 - . .", "4 1 7 1"),
                ['D'] = new("6 - - - 1' - - - | 5 - - 4 3 - - - | 4 - - - 6 - 4 - | 5 - - - 2 - - -", "4 1 2 5"),
                ['E'] = new("6 - - - 1' - 2' - | 3' - - 2' 1' - 5 - | 7 - 6 - 4 - 2 - | 6 - - - 4 - - -", "4 1 7 4"),
                ['F'] = new("4 - 4 4 7 - - - | 6 - 6 6 1' - - - | 5 - 5 5 3' - 1' - | 2' - - - 7 - - -", "7 4 1 7"),
            },
            Players = [new(LowStrings, "1 . 1 1 5, . 1 .", -1, -12, -0.3), new(Guitar, "1 5 1' 5 3' 5 1' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".xxxxx"), new(Choir, "[15] - - - - - - -", 0, -14, 0.3, 0.8, "......xxxx")],
            Drums = [new(Kick, 100, "x..x..x.", -23), new(Snare, 1800, "..x...x.o.x.x.x.", -22, 0.15)],
        };
    }
}
