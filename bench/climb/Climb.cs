using System.Diagnostics;

namespace Lanternfall.Bench;

/// <summary>
/// Plays the game from its first minute on and prints the curve: an hour that is really played, then days. Takes the number
/// of days (30), the region (KR or Global) and the seed (1).
/// </summary>
static class Climb
{
    /// <summary>Minutes of each sitting of a day, and the hours until the next.</summary>
    static readonly (int Minutes, double Away)[] day = [(60, 4), (60, 6), (60, 11)];

    public static void Run(string[] words)
    {
        int days = words.Select(word => int.TryParse(word, out int number) ? number : 0).FirstOrDefault(number => number > 0, 30);
        var watch = Stopwatch.StartNew();
        using var journey = new Journey(words.Contains("KR") ? GT_ServerIndex.KR : GT_ServerIndex.Global, 1);
        var diary = journey.Diary;
        Console.WriteLine(Diary.Head);
        int[] minutes = [1, 2, 3, 4, 5, 7, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60];
        foreach (int minute in minutes)
        {
            journey.Play(60 * minute - journey.Seconds);
            Console.WriteLine(diary.Line($"{minute} min"));
        }
        Console.WriteLine($"first boss after {diary.FirstBoss} s; longest pause in ten minutes {diary.LongestPause} s; longest time without anything new {diary.LongestRoutine / 60.0:0.0} min; guide quest {GuideQuests.Order} {GuideQuests.Asked}; {watch.Elapsed.TotalSeconds:0.0} s");
        Print(Diary.Purse());
        for (int number = 1; number <= days; number++)
        {
            foreach (var (length, away) in day)
            {
                if (journey.Seconds > 3600 || number > 1 || length != 60)
                    journey.Sit(length);
                journey.Rest(away);
            }
            Console.WriteLine(diary.Line($"day {number}"));
            if (number is 1 or 7 || number == days)
                Print(Diary.Purse());
        }
        Console.WriteLine($"guide quest {GuideQuests.Order} {GuideQuests.Asked}; {watch.Elapsed.TotalSeconds:0.0} s");
    }

    static void Print(IEnumerable<string> lines) => Console.WriteLine("\n" + string.Join("\n", lines) + "\n");
}
