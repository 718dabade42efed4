using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// Somebody curious: goes through every door that the screen of the fight offers, tries what lies behind it, and notes
/// which screens and fields he has seen. He only touches what is drawn.
/// </summary>
sealed class Visitor(HeadlessHost host, int seed = 1)
{
    /// <summary>Touches behind each door.</summary>
    const int Tries = 60;

    /// <summary>So many times more often he touches everything else before he closes a screen.</summary>
    const int Patience = 2;

    /// <summary>Seconds after which a fight counts as one that nobody gets out of.</summary>
    const int LongestFight = 900;

    /// <summary>What ends the game or the account.</summary>
    static readonly string[] shunned = ["ExitGame", "Logout", "Withrow", "ForceSave", "Sleep", "BatterySave", "Coupon"];

    readonly Finger finger = new(host);
    readonly Random random = new(seed);
    readonly Dictionary<string, int> touched = [];

    /// <summary>Class of the popup or name of the field, and when it was first seen.</summary>
    public SortedDictionary<string, string> Seen { get; } = new(StringComparer.Ordinal);

    /// <summary>Labels whose text was larger than their room, and the first such text.</summary>
    public SortedDictionary<string, string> TooLong { get; } = new(StringComparer.Ordinal);

    public static IEnumerable<string> AllScreens => typeof(G_PopupBase).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(G_PopupBase)) && !t.IsAbstract && t.Namespace == nameof(Lanternfall)).Select(t => t.Name);

    static IEnumerable<TouchArea> Areas(bool popups) => Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<TouchArea>())
        .Where(a => a.Enabled && (a.Object.GetComponentAbove<G_PopupBase>() != null || a.Object.GetComponentAbove<G_UIMessageBoxCtrl>() != null) == popups
            && !a.OnClick.Concat(a.OnPress).Any(c => shunned.Any(word => c.ToString()!.Contains(word, StringComparison.Ordinal))));

    /// <summary>Once through all doors.</summary>
    public void Walk(string when)
    {
        // Nobody leaves a boss.
        G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss = false;
        host.RunUntil(() => G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { m_bBossFight: false }, LongestFight);
        if (G_GameMGR.a_vGameSceneCtrl is { a_bBatterySaveModeState: true } scene)
            scene.m_vBatterySaveModeSystem.OnBtnTouchSmith();
        host.Run(0.5);
        Close(when);
        var known = Doors();
        foreach (string door in known)
        {
            if (!Touch(door))
                continue;
            // A small menu has opened: each of its doors closes it again.
            foreach (string inner in Doors().Except(known).ToArray())
                if (Touch(inner) || Touch(door) && Touch(inner))
                    LookAround(when);
            LookAround(when);
        }
    }

    static string[] Doors() => [.. Areas(popups: false).Select(Name).Distinct()];

    bool Touch(string door)
    {
        if (Areas(popups: false).FirstOrDefault(a => Name(a) == door && finger.Reaches(a)) is not { } area)
            return false;
        finger.Press(area);
        host.Run(0.3);
        return true;
    }

    void LookAround(string when)
    {
        for (int i = 0; i < Tries; i++)
        {
            Note(when);
            var offers = Areas(popups: true).Where(finger.Reaches).ToArray();
            if (offers.Length == 0)
                break;
            // Most of all what he hasn't touched yet.
            var chosen = offers.MinBy(a => touched.GetValueOrDefault(Name(a)) + random.NextDouble() + (Closes(a) ? Patience : 0))!;
            touched[Name(chosen)] = touched.GetValueOrDefault(Name(chosen)) + 1;
            finger.Press(chosen, held: random.Next(8) == 0 ? 1 : 0);
            host.Run(0.3);
        }
        GoHome(when);
    }

    static bool Closes(TouchArea area) => area.OnClick.Any(c => c.ToString()!.EndsWith("Close", StringComparison.Ordinal));

    static string Name(TouchArea area) => $"{area.OnClick.FirstOrDefault()} {area.Object}";

    void Note(string when)
    {
        foreach (var popup in Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<G_PopupBase>()))
            Seen.TryAdd(popup.GetType().Name, when);
        Seen.TryAdd($"{G_GameFieldMGR.a_instance.a_eSubType}", when);
        foreach (var label in Scenes.Loaded.SelectMany(s => s.Roots).SelectMany(r => r.GetComponentsBelow<Label>()))
            if (label is { Literal: false, TooLong: true })
                TooLong.TryAdd($"{label.Object}", $"{when}: \"{label.Text}\"");
    }

    /// <summary>Closes what is open, and waits for the end of a fight elsewhere.</summary>
    void GoHome(string when)
    {
        Close(when);
        for (int i = 0; i < LongestFight && G_GameFieldMGR.a_instance.a_eSubType != GT_FieldSubType.Stage_Normal; i++)
        {
            Note(when);
            // Some results wait for the player.
            if (Areas(popups: false).FirstOrDefault(a => Name(a).Contains("OnTouchedExit", StringComparison.Ordinal) && finger.Reaches(a)) is { } exit)
                finger.Press(exit);
            host.Run(1);
        }
        if (G_GameFieldMGR.a_instance.a_eSubType != GT_FieldSubType.Stage_Normal)
            throw new InvalidOperationException($"Nobody gets out of {G_GameFieldMGR.a_instance.a_eSubType}.");
        host.Run(0.5);
        Close(when);
    }

    void Close(string when)
    {
        for (int i = 0; i < 10 && Areas(popups: true).Any(); i++)
        {
            Note(when);
            finger.Back();
            host.Run(0.4);
        }
        if (Areas(popups: true).FirstOrDefault() is { } area)
            throw new InvalidOperationException($"Nobody closes {area}, {when}.");
    }
}
