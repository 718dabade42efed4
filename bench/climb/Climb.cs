using System.Diagnostics;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// Plays the game from its first minute on and prints the curve: an hour that is really played, then days. Takes the number
/// of days (30), the seed (1) and the region (Global or KR), "pays" for a player who buys all packages and passes, and "ads"
/// for one who watches every ad.
/// </summary>
static class Climb
{
    static readonly int[] minutes = [1, 2, 3, 4, 5, 7, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60];

    /// <summary>The hours since the last sitting, and the minutes of this one.</summary>
    static readonly (double Away, int Minutes)[] day = [(11, 60), (4, 60), (6, 60)];

    public static void Run(string[] words)
    {
        Log.ConsoleLevel = LogLevel.Error;
        int[] numbers = [.. words.Where(word => int.TryParse(word, out _)).Select(int.Parse)];
        var watch = Stopwatch.StartNew();
        using var journey = new Journey(Journey.Region(words), seed: numbers.Length > 1 ? numbers[1] : 1, pays: words.Contains("pays"), ads: words.Contains("ads"));
        Console.WriteLine(Diary.Head);
        var goals = FirstHour(journey);
        goals.AddRange(Days(journey, numbers.Length > 0 ? numbers[0] : 30));
        Print(goals);
        Console.WriteLine($"{watch.Elapsed.TotalSeconds:0} s");
    }

    static List<string> FirstHour(Journey journey)
    {
        foreach (int minute in minutes)
        {
            journey.Play(60 * minute - journey.Seconds);
            Console.WriteLine(journey.Diary.Line($"{minute} min"));
        }
        Print(Diary.Balances);
        var diary = journey.Diary;
        return
        [
            $"a gain every few seconds at first        longest pause in five minutes {diary.LongestPause} s",
            $"the first boss within a minute           {diary.FirstBoss} s",
            $"something new every few minutes          {diary.Opened} times in the hour, longest wait {diary.LongestRoutine / 60.0:0} min",
        ];
    }

    static IEnumerable<string> Days(Journey journey, int days)
    {
        for (int number = 1; number <= days; number++)
        {
            // The very first one is over.
            foreach (var (away, minutes) in number == 1 ? day.Skip(1) : day)
            {
                journey.Rest(away);
                journey.Sit(minutes);
                if (number == 1)
                    Console.WriteLine(journey.Diary.Line($"{journey.Seconds / 3600} h"));
            }
            if (number > 1)
                Console.WriteLine(journey.Diary.Line($"day {number}"));
            if (number is 1 or 7 || number == days)
                Print(Diary.Balances);
            if (number == 1)
                yield return $"the first day ends around world 5        {Diary.Place}";
        }
        yield return $"there is always a next goal              {Diary.Place} of {Diary.Worlds} worlds, guide quest {GuideQuests.Order} of {GuideQuests.Count}";
    }

    static void Print(IEnumerable<string> lines) => Console.WriteLine("\n" + string.Join("\n", lines) + "\n");
}
