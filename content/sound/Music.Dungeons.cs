using static Lanternfall.Content.Orchestra;

namespace Lanternfall.Content;

/// <summary>Behind the back doors, where it is darker and somebody big is waiting.</summary>
static partial class Music
{
    static Music()
    {
        // King's Arsenal: armour on patrol, left, right.
        All["BGM_DUNGEON_NORMAL_01"] = new()
        {
            Key = D, Scale = Scale.Minor, Beats = 216, Form = "ABaC", Lead = Horn, Other = Clarinet, LeadOctave = 0, Room = 2,
            Phrases = new()
            {
                ['A'] = new("5, - 1 1 1 - 2 3 | 2 - 7, 2 1 - - - | 3 - 3 4 5 - 3 1 | 2 - 3 2 5, - - -", "1 5/1 3 5"),
                ['B'] = new("5 - 5 6 5 - 3 - | 4 - 4 5 4 - 2 - | 3 - 3 4 3 - 1 - | 2 - 5, - 7#, - 2 -", "1 7 6 5M"),
                ['C'] = new("5, - 1 1 1 - 2 3 | 4 - 6 5 4 - 3 - | 2 - 3 4 2 - 7#, - | 1 - 1 - 1 - . .", "1 4 5M 1"),
            },
            Players = [new(Pizzicato, "1 . [351'] . 5 . [351'] .", 0, -9, 0.35), new(LowStrings, "1 - . . 5, - . .", -1, -12, -0.3), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".x.x")],
            Drums = [new(Kick, 100, "x...x...", -23), new(Snare, 1700, "..x...x.o.x.x.oo", -22, 0.15)],
        };

        // Sages' Forest: pages turning by themselves.
        All["BGM_DUNGEON_NORMAL_02"] = new()
        {
            Key = A, Scale = Scale.Dorian, Beats = 176, Form = "ABaC", Lead = Celesta, Other = Clarinet, Room = 3,
            Phrases = new()
            {
                ['A'] = new("1' - 5 - 3 - 5 - | 6 - 4 - 2 - - - | 1' - 5 - 3 - 6 - | 5 - - - - - . .", "1 2 1 5"),
                ['B'] = new("7 - 5 - 3 - 2 - | 3 - - - 5 - - - | 6 - 4 - 1 - 2 - | 4 - - - 2 - 4 -", "3 1 4 2"),
                ['C'] = new("1' - 5 - 3 - 5 - | 6 - 4 - 2 - 1 - | 7, - 2 - 4 - 2 - | 1 - - - - - . .", "1 4 5 1"),
            },
            Players = [new(Harp, "1 . 5 . 1' . 5 .", 0, -9, 0.4), new(Choir, "[15] - - - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - - - -", -1, -15, 0, 0.1), new(Kalimba, ". 3' . 1' . 3' . .", 0, -17, -0.6, 0.7, ".xxx")],
            Drums = [new(Shaker, 3200, "..o...x.", -26, 0.5)],
        };

        // Angels' Graveyard: the music box that nobody wound up.
        All["BGM_DUNGEON_NORMAL_03"] = new()
        {
            Key = B, Scale = Scale.Minor, Beats = 168, Bar = 6, Form = "ABaC", Lead = MusicBox, Other = Flute, Room = 3.4,
            Phrases = new()
            {
                ['A'] = new("5 - - 1' - 7 | 5 - - 3 - - | 4 - - 6 - 5 | 5 - - - - -", "1 3 4 5"),
                ['B'] = new("3' - - 2' - 1' | 7 - - 5 - - | 6 - - 1' - 6 | 7# - - 5 - -", "6 3 4 5M"),
                ['C'] = new("5 - - 1' - 7 | 6 - - 4 - - | 5 - - 2 - 7#, | 1 - - - - -", "1 4 5M 1"),
            },
            Players = [new(Harp, "1 . [351'] . [351'] .", 0, -9, 0.4), new(Choir, "[135] - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - -", -1, -15, 0, 0.1)],
        };

        // The treasure house: a very large, very ticklish dragon.
        All["BGM_DUNGEON_SPECIAL_01"] = new()
        {
            Key = G, Scale = Scale.Minor, Beats = 264, Swing = 0.32, Form = "ABACbC", Lead = Clarinet, Other = SteelPan, Room = 1.2,
            Phrases = new()
            {
                ['A'] = new("1 3 . 4 4# 5 - . | 7 5 . 4 3 1 - . | 1 3 . 4 4# 5 - 7 | 1' . 7 . 5 - . .", "1 4 1 5"),
                ['B'] = new("6 . 6 5 6 - 4 . | 5 . 5 4 5 - 3 . | 4 . 4 3 4 - 6 . | 5 . 7# . 2' - . .", "4 1 4 5M"),
                ['C'] = new("1' . 7 5 4 4# 5 . | 3 . 1 3 4 - 3 1 | 2 . 3 2 7#, - 5, . | 1 . . 1 1 - . .", "1 4 5M 1"),
            },
            Players = [new(Bass, "1 - 3 - 5 - 3 -", -1, -15, 0, 0.1), new(Guitar, ". . [351'] . . . [351'] .", 0, -9, 0.4), new(Bassoon, "1 - . . 5 - . .", -1, -17, -0.45, 0.3, ".x.xxx")],
            Drums = [new(Kick, 105, "x...x...", -23), new(Brush, 2600, "..x...x.", -22, 0.1), new(Shaker, 5000, "x.oxx.ox", -26, -0.4)],
        };

        // The temple: fate takes its time.
        All["BGM_DUNGEON_SPECIAL_02"] = new()
        {
            Key = E, Scale = Scale.Minor, Beats = 252, Bar = 6, Form = "ABACabaC", Lead = Flute, Other = Bell, LeadOctave = 0, Room = 3.4,
            Phrases = new()
            {
                ['A'] = new("1 - 5 4 - 3 | 2 - 4 2 - - | 1 - 5 6 - 7 | 5 - - - - -", "1 7 6 3"),
                ['B'] = new("1' - 7 6 - 5 | 6 - 5 4 - - | 5 - 4 3 - 2 | 2 - 4 5 - -", "6 4 1 5"),
                ['C'] = new("1' - 7 6 - 5 | 4 - 6 5 - 3 | 2 - 3 4 - 2 | 1 - - - - -", "6 4/1 7 1"),
            },
            Players = [new(Harp, "1 5 1' 3' 1' 5", -1, -9, 0.4), new(Choir, "[135] - - - - -", 0, -14, -0.3, 0.8), new(Bass, "1 - - - - -", -1, -15, 0, 0.1)],
            Drums = [new(Tom, 80, "x.....", -22, -0.1), new(Shaker, 4400, "...o.x", -26, 0.5, ".xxx.xxx")],
        };

        // The hall of trials: twenty seconds, and the judge is counting.
        All["BGM_DUNGEON_SPECIAL_03"] = new()
        {
            Key = C, Scale = Scale.Minor, Beats = 276, Form = "ABACBC", Lead = Horn, LeadOctave = 0, Room = 2,
            Phrases = new()
            {
                ['A'] = new("1 - - - 5 - - - | 4 - 3 4 3 - 1 - | 6, - - - 3 - - - | 2 - 1 2 7#, - - -", "1 4 6 5M"),
                ['B'] = new("5 - 5 5 6 - 5 - | 4 - 4 4 5 - 4 - | 3 - 3 3 4 - 3 - | 2 - 3 4 5 - 7# -", "1 7 6 5M"),
                ['C'] = new("1' - - - 7 - 6 - | 5 - 4 5 3 - 1 - | 4 - 3 2 5 - 7#, - | 1 - - - - - . .", "6 1 4/5M 1"),
            },
            Players = [new(LowStrings, "1 1 . 1 1 . 5 .", -1, -12, -0.3), new(Pizzicato, "1' 5 3' 5 1' 5 3' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".xxxxx")],
            Drums = [new(Kick, 95, "x..xx..x", -23), new(Tom, 130, "......xo", -22, 0.3), new(Brush, 2000, "..x...x.", -22, -0.15)],
        };

        // The arena: two heroes, one road.
        All["BGM_아레나"] = new()
        {
            Key = D, Scale = Scale.Mixolydian, Beats = 264, Form = "ABACBC", Lead = Horn, LeadOctave = 0, Room = 1.8,
            Phrases = new()
            {
                ['A'] = new("1 - 1 1 5 - - 4 | 3 - 4 5 1 - - - | 7, - 7, 7, 4 - - 3 | 2 - 3 4 5 - - -", "1 1 7 5"),
                ['B'] = new("1' - 7 1' 5 - - - | 6 - 5 6 4 - - - | 4 - 5 6 7 - 6 - | 5 - - - 5 6 7 -", "1 4 7 5"),
                ['C'] = new("1' - 1' 1' 6 - 5 - | 5 - 6 5 3 - 1 - | 4 - 3 4 2 - 7, - | 1 - - 1 1 - . .", "4 1 7 1"),
            },
            Players = [new(LowStrings, "1 . 1 1 5, . 1 .", -1, -12, -0.3), new(Guitar, "1 5 1' 5 3' 5 1' 5", 0, -9, 0.45), new(Strings, "[135] - - - - - - -", 0, -14, 0, 0.6, ".xxxxx")],
            Drums = [new(Kick, 100, "x..x..x.", -23), new(Snare, 1800, "..x...x.o.x.x.x.", -22, 0.15)],
        };
    }
}
