/*
 * Describes the short sounds of the game as little scores, and records them. Each entry of the
 * table holds a function that puts notes on a Tape, and nothing is played until Sounds.Write calls
 * Record. Record gives every take a tape of its own, runs the function, then adds the room and the
 * fade. Blow, Edge, Land, Run and Chord are the building blocks the entries share, so a change in
 * one of them is heard in several sounds.
 */
using static Lanternfall.Content.Orchestra;

namespace Lanternfall.Content;

/// <summary>
/// What is heard for a moment. Blows and drops come many times a second for hours, so they are round, short and
/// without a tune; what happens once a day may sing.
/// </summary>
/// <param name="Softer">Decibels below a sound that should be noticed.</param>
sealed record SoundEffect(double Seconds, double Softer, Action<Tape> Play, double Room = 0.8)
{
    /// <summary>What comes again and again tires less when it isn't quite the same each time.</summary>
    Action<Tape>[] OtherTakes { get; init; } = [];

    /// <summary>
    /// In hertz, one octave upwards. Halving or doubling moves a note by an octave: C / 2 is 261.6
    /// and C * 2 is 1046.5. Notes between these seven are written as numbers, such as 311.1, which
    /// lies between D / 2 and E / 2.
    /// </summary>
    const double C = 523.25, D = 587.33, E = 659.26, F = 698.46, G = 783.99, A = 880, B = 987.77;

    static readonly Instrument
        thump = new Slide(0.5, 0.05, 0.12, 0.001), thwack = new Slide(0.7, 0.04, 0.1, 0.001, 0.35), boom = new Slide(0.4, 0.25, 1.1, 0.003, 0.2), pop = new Slide(2.2, 0.05, 0.09, 0.003), drip = new Slide(1.8, 0.07, 0.13, 0.004),
        tick = new Rush(0.03, 0.3, 0.001), gust = new Rush(0.7, 0.55, 0.18, 3), swish = new Rush(0.32, 0.45, 0.06, 2.4), roar = new Rush(1.2, 0.5, 0.08, 0.35),
        flame = new Rush(0.8, 0.3, 0.05, 0.4, 0.6), sparks = new Rush(0.4, 0.35, 0.001, 0.5, 0.95), rubble = new Rush(0.5, 0.4, 0.002, 0.5, 0.85),
        growl = new Sung { Overtones = [1, 0.9, 0.7, 0.55, 0.4, 0.3, 0.2, 0.15, 0.1], Attack = 0.12, Release = 0.5, Vibrato = 0.06, Players = 3, Apart = 0.03 };

    /// <summary>
    /// The key becomes the id and the file name, and further takes get _2, _3 and so on behind it.
    /// So a sound named "summon_reward" with a second take would write over summon_reward_2. Levels
    /// only weigh the notes of one entry against each other, since the finished tape is brought to
    /// its loudness on saving: with 9 for Softer, "button" aims at -15 - 9 = -24 decibels.
    /// </summary>
    public static readonly Dictionary<string, SoundEffect> All = new()
    {
        ["button"] = new(0.15, 9, tape => { tape.Play(Marimba, 0, E); tape.Play(tick, 0, 1800, level: 0.3); }, 0.3),
        ["alarm"] = new(0.4, 8, tape => { tape.Play(Kalimba, 0, E / 2, level: 0.8); tape.Play(Kalimba, 0.07, A / 2); }, 0.5),
        ["chat_send"] = new(0.25, 8, tape => { tape.Play(pop, 0, 420); tape.Play(pop, 0.06, 560, level: 0.6); }, 0.3),
        ["level_up"] = new(0.45, 8, tape => Run(tape, Marimba, 0, 0.05, G / 2, C, E)),

        ["DAMAGE_SOUND"] = new(0.16, 9.5, Blow(210, 560, 1100), 0.2) { OtherTakes = [Blow(190, 470, 1350), Blow(225, 660, 950)] },
        // Heard on top of the blow, and late in the game with nearly every one.
        ["critical"] = new(0.25, 12, Edge(1180, 2600), 0.4) { OtherTakes = [Edge(1320, 2300), Edge(1050, 2900)] },
        ["field_drop_item"] = new(0.35, 11, tape => { tape.Play(Kalimba, 0, G, level: 0.6); tape.Play(Kalimba, 0.05, C * 2, level: 0.5); }, 0.4),
        ["field_start"] = new(1.8, 5, tape => { Run(tape, Harp, 0, 0.055, C / 2, E / 2, G / 2, C, D, E, G); tape.Play(Ocarina, 0.4, C * 2, 0.5, 0.35); tape.Play(Strings, 0.1, C / 2, 0.9, 0.2); }, 1.6),

        // He lands 1.3 seconds after the first drum.
        ["boss_summon_start"] = new(2.6, 5, tape =>
        {
            // The drums hurry: they fall at 0.02, 0.245, 0.44, 0.605, 0.74 and 0.845 seconds,
            // while pitch climbs from 90 to 120 and level from 0.25 to 0.5. The formula turns back
            // after beat 8, so a longer roll needs a smaller step than 0.015.
            for (var beat = 0; beat < 6; beat++)
                tape.Play(Tom, 0.02 + beat * (0.24 - 0.015 * beat), 90 + 6 * beat, level: 0.25 + 0.05 * beat);
            tape.Play(Horn, 0, 130.8, 1.2, 0.4);
            // Both horns are held until 1.2, just before the landing; if that moves, their lengths
            // and the drums should move too.
            tape.Play(Horn, 0.6, 155.6, 0.6, 0.5);
            tape.Play(gust, 0.6, 500, level: 0.5);
            Land(tape, 1.3);
        }, 1.6),
        ["boss_summon_end"] = new(2, 4.5, tape => { Land(tape, 0); tape.Play(Bell, 0.01, 130.8, level: 0.35); tape.Play(Horn, 0.02, 98, 0.7, 0.35); }, 2),
        ["dragon_attack"] = new(1.6, 1, tape => { tape.Play(growl, 0, 82, 0.7, 0.5); tape.Play(roar, 0.05, 900, level: 1.2); tape.Play(boom, 0.5, 100, level: 0.6); }, 1.2),
        ["temple_angry_start"] = new(2.2, 1, tape =>
        {
            tape.Play(growl, 0, 65.4, 1.2, 0.4);
            tape.Play(Choir, 0, 261.6, 1.3, 0.35);
            tape.Play(Choir, 0, 311.1, 1.3, 0.35);
            // Three half steps above the voice before, as that one is above the first, which makes
            // the chord uneasy. It comes in late but stops with the others, at 1.3.
            tape.Play(Choir, 0.5, 370, 0.8, 0.35);
            tape.Play(boom, 0.9, 90);
        }, 2),

        ["stage_success"] = new(2.4, 5.5, tape =>
        {
            Run(tape, Horn, 0, 0.13, G / 2, G / 2, G / 2);
            // The run's three notes start at 0, 0.13 and 0.26. Chord, Celesta and Kick all wait
            // for 0.42 and have to be moved together.
            Chord(tape, Horn, 0.42, 0.9, 0.5, C / 2, E / 2, G / 2, C);
            Run(tape, Celesta, 0.42, 0.07, C, E, G, C * 2);
            tape.Play(Kick, 0.42, 110, level: 0.8);
        }, 1.6),
        ["stage_fail"] = new(2.2, 5, tape => { Run(tape, Clarinet, 0, 0.3, G / 2, F / 2, 311.1); tape.Play(Clarinet, 0.9, D / 2, 0.7); Chord(tape, Strings, 0, 1.4, 0.14, 155.6, 196, 233.1); tape.Play(Pizzicato, 0.95, 98); }, 1.6),
        ["public_reward"] = new(1.5, 5, tape => { Run(tape, Celesta, 0, 0.08, C, E, G, C * 2); Chord(tape, Harp, 0.3, 0.5, 0.4, C / 2, G / 2, E); }, 1.4),
        ["account_level_up"] = new(2.4, 5.5, tape =>
        {
            Run(tape, MusicBox, 0, 0.07, C / 2, E / 2, G / 2, C, E, G, C * 2);
            Chord(tape, Strings, 0.1, 1.2, 0.2, C / 2, E / 2, G / 2);
            Chord(tape, Horn, 0.5, 0.8, 0.3, C / 2, G / 2, C);
        }, 1.8),

        ["summon_start"] = new(1.6, 4, tape => { tape.Play(gust, 0, 500, level: 1.2); Run(tape, Kalimba, 0.1, 0.06, C / 2, D / 2, E / 2, G / 2, A / 2, C, D, E, G); }, 1.6),
        ["summon_reward_1"] = new(0.5, 9, tape => tape.Play(Kalimba, 0, G / 2), 0.6),
        ["summon_reward_2"] = new(1, 6, tape => Run(tape, Kalimba, 0, 0.06, G / 2, C, E), 1),
        ["summon_reward_3"] = new(1.8, 4, tape => { Run(tape, Celesta, 0, 0.07, G / 2, C, E, G); Chord(tape, Strings, 0, 0.9, 0.18, C / 2, G / 2, E); }, 1.6),
        ["summon_reward_4"] = new(3, 4.5, tape =>
        {
            tape.Play(boom, 0, 130, level: 0.7);
            // The seventh note starts at 0.1 + 6 * 0.075 = 0.55, so the horns at 0.6 answer a
            // finished climb.
            Run(tape, MusicBox, 0.1, 0.075, C / 2, G / 2, C, E, G, C * 2, E * 2);
            Chord(tape, Choir, 0.1, 1.6, 0.25, C / 2, E / 2, G / 2, C);
            Chord(tape, Horn, 0.6, 1, 0.3, C / 2, G / 2, E);
        }, 2.4),

        ["skill_fire"] = new(1, 7, tape => { tape.Play(flame, 0, 1100, level: 1.4); tape.Play(boom, 0.03, 130, level: 0.4); }),
        ["skill_ice"] = new(1.1, 9, tape => { Run(tape, Celesta, 0, 0.035, B, G, D * 2, A); tape.Play(sparks, 0.02, 2600, level: 0.35); }, 1.4),
        ["skill_lightning"] = new(0.9, 7, tape => { tape.Play(sparks, 0, 2200, level: 1.2); tape.Play(sparks, 0.09, 1500); tape.Play(boom, 0.04, 110, level: 0.7); }),
        ["skill_poison"] = new(0.8, 9, tape => Run(tape, drip, 0, 0.075, 260, 340, 230, 390, 300, 440)),
        ["skill_wind"] = new(0.8, 8, tape => { tape.Play(swish, 0, 700, level: 1.2); tape.Play(swish, 0.1, 1000, level: 0.8, side: 0.4); }),
        ["skill_earth"] = new(1, 6, tape => { tape.Play(boom, 0, 105); tape.Play(rubble, 0.02, 650, level: 0.9); }),
        ["skill_holy"] = new(1.4, 8, tape => { Chord(tape, Celesta, 0, 0.5, 0.5, C, G, E * 2); tape.Play(Choir, 0, C, 0.6, 0.2); tape.Play(gust, 0, 1200, level: 0.25); }, 1.6),
        ["skill_dark"] = new(1.2, 7, tape => { tape.Play(roar, 0, 500); tape.Play(Choir, 0, 155.6, 0.6, 0.4); tape.Play(Choir, 0, 220, 0.6, 0.3); }, 1.4),
    };

    /// <summary>The weight is for those who can hear it; small speakers only have the body and the slap.</summary>
    static Action<Tape> Blow(double weight, double body, double slap) => tape =>
    {
        tape.Play(thump, 0, weight, level: 0.45);
        tape.Play(thwack, 0, body, level: 0.6);
        tape.Play(tick, 0, slap, level: 0.8);
    };

    /// <summary>It rings for a moment where it has hit.</summary>
    static Action<Tape> Edge(double ring, double crack) => tape =>
    {
        tape.Play(tick, 0, crack, level: 0.8);
        tape.Play(Wood, 0, ring / 2, level: 0.5);
        // A hundredth of a second late, so the ring follows the crack and doesn't hide it.
        tape.Play(Anvil, 0.01, ring, level: 0.3);
    };

    /// <summary>Somebody heavy.</summary>
    static void Land(Tape tape, double at)
    {
        // Ends "boss_summon_start" and opens "boss_summon_end", so both landings stay the same.
        tape.Play(boom, at, 130, level: 0.7);
        tape.Play(thwack, at, 440, level: 0.6);
        tape.Play(rubble, at, 700, level: 1.1);
    }

    /// <summary>
    /// The gap is also the length asked of each note.
    /// </summary>
    static void Run(Tape tape, Instrument instrument, double at, double apart, params double[] notes)
    {
        // Places go evenly from -0.3 to 0.3: four notes stand at -0.3, -0.1, 0.1 and 0.3. A single
        // note stays in the middle, as dividing by zero would put NaN on the tape.
        for (var i = 0; i < notes.Length; i++)
            tape.Play(instrument, at + i * apart, notes[i], apart, 0.7, notes.Length > 1 ? 0.6 * i / (notes.Length - 1) - 0.3 : 0);
    }

    /// <summary>
    /// The level is for each note and isn't shared out, so more notes make a stronger chord beside
    /// the rest of the sound.
    /// </summary>
    static void Chord(Tape tape, Instrument instrument, double at, double seconds, double level, params double[] notes)
    {
        foreach (var hertz in notes)
            tape.Play(instrument, at, hertz, seconds, level);
    }

    /// <summary>One for each take.</summary>
    public IEnumerable<Tape> Record(int rate)
    {
        // Play comes first because Sounds.Write gives the first take the plain name. Without other
        // takes there is just one tape.
        foreach (var play in OtherTakes.Prepend(Play))
        {
            // Without a loop, whatever reaches past Seconds is cut off, so Seconds must leave time
            // for the last note to ring.
            var tape = new Tape(rate, Seconds, loop: false);
            play(tape);
            // After all the notes, because the room answers only what is already on the tape, and
            // before the fade, or its ringing would break off at the end.
            tape.AddRoom(Room);
            // The last quarter falls evenly to silence: a sound of 2 seconds begins to fade at
            // 1.5.
            tape.FadeOut(0.25 * Seconds);
            // The next take isn't begun until the caller asks for it; going through the result
            // twice records everything twice.
            yield return tape;
        }
    }
}
