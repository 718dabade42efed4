/*
 * Holds the instruments that music and sound effects share, each set up once with its own figures.
 * None is heard until Tape.Play asks it for a note of some pitch and length. The tape keeps that
 * note for the next time and scales it to a peak of 1, so how loud somebody is heard is decided by
 * the level in each call and not here. Sounds.Write records on several threads that use these same
 * objects, so an instrument must not keep anything that changes while it plays.
 */
namespace Lanternfall.Content;

/// <summary>Everybody who plays. All of them are soft-spoken.</summary>
static class Orchestra
{
    /// <summary>
    /// A changed figure is heard wherever the instrument is named: Kalimba, for one, is in the
    /// alarm, the dropped item and three of the summoning sounds. The pitch comes with each call in
    /// hertz, so one Celesta serves both G / 2 and E * 2.
    /// </summary>
    public static readonly Instrument
        MusicBox = new Struck(0.002, (1, 1, 2.4), (2, 0.12, 1.2), (4.1, 0.12, 0.4), (6.3, 0.03, 0.15)),
        Kalimba = new Struck(0.003, (1, 1, 1.5), (2, 0.16, 0.7), (5.4, 0.07, 0.12)),
        Celesta = new Struck(0.002, (1, 1, 1.9), (2.76, 0.16, 0.6), (5.4, 0.05, 0.2)),
        Marimba = new Struck(0.002, (1, 1, 0.8), (3.93, 0.16, 0.15), (9.2, 0.03, 0.05)),
        SteelPan = new Struck(0.006, (1, 1, 0.9), (2, 0.5, 0.7), (3.01, 0.16, 0.35), (4.2, 0.06, 0.15)),
        Bell = new Struck(0.004, (0.5, 0.5, 4.5), (1, 1, 3.5), (1.19, 0.5, 2.4), (1.5, 0.25, 1.8), (2, 0.45, 1.6), (2.52, 0.12, 0.8)),
        Harp = Struck.String(8, 2.2, 1.3, 0.6),
        Guitar = Struck.String(9, 1.3, 1.1, 0.7),
        Oud = Struck.String(12, 0.8, 0.8, 0.6, 0.002),
        Pizzicato = Struck.String(6, 0.45, 1.1, 0.5, 0.004),
        Bass = Struck.String(5, 0.8, 1.2, 0.6, 0.006),

        Ocarina = new Sung { Overtones = [1, 0.06, 0.1, 0.02], Attack = 0.035, Release = 0.07, Vibrato = 0.005, Breath = 0.03 },
        Flute = new Sung { Overtones = [1, 0.32, 0.1, 0.04], Attack = 0.06, Release = 0.1, Vibrato = 0.006, Breath = 0.05 },
        Clarinet = new Sung { Overtones = [1, 0.05, 0.4, 0.03, 0.18, 0.02, 0.06], Attack = 0.04, Release = 0.06, Vibrato = 0.002 },
        Bassoon = new Sung { Overtones = [0.7, 1, 0.6, 0.4, 0.22, 0.12, 0.06], Attack = 0.025, Release = 0.05, Vibrato = 0.003 },
        Concertina = new Sung { Overtones = [1, 0.55, 0.4, 0.2, 0.12, 0.08, 0.04], Attack = 0.03, Release = 0.05, Players = 2, Apart = 0.005 },
        Horn = new Sung { Overtones = [1, 0.7, 0.36, 0.16, 0.08, 0.03], Attack = 0.06, Release = 0.12, Vibrato = 0.003 },
        Strings = new Sung { Overtones = [1, 0.5, 0.34, 0.2, 0.14, 0.09, 0.06, 0.04], Attack = 0.3, Release = 0.5, Vibrato = 0.003, Players = 3, Apart = 0.003 },
        LowStrings = new Sung { Overtones = [1, 0.6, 0.42, 0.28, 0.2, 0.12, 0.08], Attack = 0.02, Release = 0.06, Players = 2, Apart = 0.003 },
        Choir = new Sung { Overtones = [1, 0.42, 0.1, 0.05, 0.02], Attack = 0.35, Release = 0.6, Vibrato = 0.006, Players = 3, Apart = 0.005, Breath = 0.03 };

    // Drums are heard at a pitch of their own: the number beside them in each score.
    public static readonly Instrument
        Kick = new Slide(0.45, 0.06, 0.25),
        Tom = new Slide(0.7, 0.12, 0.4, second: 0.15),
        Brush = new Rush(0.14, 0.35, 0.008),
        Shaker = new Rush(0.07, 0.6, 0.015),
        Snare = new Rush(0.16, 0.2),
        Wood = new Struck(0.001, (1, 1, 0.09), (2.4, 0.35, 0.04)),
        Anvil = new Struck(0.002, (1, 0.6, 0.5), (1.51, 0.5, 0.4), (2.83, 0.3, 0.2), (4.1, 0.1, 0.1));
}
