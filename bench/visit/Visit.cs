using System.Diagnostics;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// A month with the game, in which a curious visitor goes through every door after each sitting. Prints when each screen and
/// field was first seen, and which never were: the older views have no door. Takes the number of days (30), the region (Global or
/// KR), and "window" to show it.
/// </summary>
static class Visit
{
    public static void Run(string[] words)
    {
        Log.ConsoleLevel = LogLevel.Error;
        int days = words.Where(word => int.TryParse(word, out _)).Select(int.Parse).FirstOrDefault(30);
        var watch = Stopwatch.StartNew();
        using var journey = new Journey(Journey.Region(words), seed: 1, gates: false, window: words.Contains("window"));
        journey.Play(600);
        journey.Visitor.Walk("10 minutes");
        for (int day = 1; day <= days; day++)
        {
            G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss = true;
            journey.Sit(60);
            GiveTickets();
            OtherFields.DressForConquest();
            RaiseFirstWings();
            journey.Visitor.Walk($"day {day}");
            journey.Rest(23);
        }
        foreach (var (name, when) in journey.Visitor.Seen)
            Console.WriteLine($"{name,-36}{when}");
        foreach (var (label, text) in journey.Visitor.TooLong)
            Console.WriteLine($"larger than its room: {label}, {text}");
        Console.WriteLine($"\nnever opened: {string.Join(", ", Visitor.AllScreens.Except(journey.Visitor.Seen.Keys))}");
        Console.WriteLine($"{watch.Elapsed.TotalSeconds:0} s");
    }

    /// <summary>Who hurries on to the next wings never sees the first ones awake; collectors do.</summary>
    static void RaiseFirstWings()
    {
        if (Book.Owned.m_dicWings.OrderBy(w => w.Key).FirstOrDefault() is { Value: { } wing, Key: var id })
            wing.m_iLevel = Math.Max(wing.m_iLevel, Row<G_WingData>(id)!.a_iWakeupConditionLevel);
    }

    /// <summary>The sitting has used up the day's own, and the rubies for a summon.</summary>
    static void GiveTickets()
    {
        G_UserDataMGR.a_instance.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Ruby, 3000, GT_UIContentsType.All, null, false);
        foreach (var ticket in Enum.GetValues<GT_FieldSubType>().Select(G_Calculator.GetEnterTicketType).Distinct().Where(t => t != GT_CurrencyType.None))
            G_UserDataMGR.a_instance.a_vUserCurrencyData.UpdateCurrency(ticket, 1, GT_UIContentsType.All, null, false);
    }
}
