/*
 * Plays the game twice from the same seed, first for sixty minutes and then for ten, and compares
 * what the player owned at the end of minute ten. Run sets up logging and starts both games; Play
 * moves a Journey on second by second, and after each second reads the hero and the stage from the
 * game's own singletons. PrintLine adds a table row for some minutes of the first game. Warnings
 * and errors of both games gather in one dictionary, which is printed last.
 */
using System.Diagnostics;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// An hour of the real game without a window: how fast it runs, and whether anything piles up. A second player with
/// the same seed must end the first ten minutes with the same records.
/// </summary>
static class PlayedHour
{
    const int Minutes = 60, ComparedMinutes = 10;
    /// <summary>
    /// The key is the full text of a message, but only its first line is printed, so two messages
    /// that differ further down get a row each.
    /// </summary>
    static readonly SortedDictionary<string, int> complaints = new(StringComparer.Ordinal);

    public static void Run(string[] words)
    {
        OneCore.Use();
        // One above Error keeps even errors from breaking up the table; the handler below counts
        // them instead.
        Log.ConsoleLevel = LogLevel.Error + 1;
        Log.Written += (level, line) =>
        {
            if (level >= LogLevel.Warning)
                complaints[line] = complaints.GetValueOrDefault(line) + 1;
        };
        var region = Journey.Region(words);
        Console.WriteLine("minute  stage    level  speed   objects routines colliders enemies  MB");
        string first = Play(region, Minutes, print: true), second = Play(region, ComparedMinutes, print: false);
        Console.WriteLine(first == second ? "The same seed gave the same game." : $"The same seed gave another game:\n{first}\n{second}");
        foreach (var (line, count) in complaints)
            Console.WriteLine($"{count,6} × {line.Split('\n')[0]}");
    }

    /// <returns>The player's records after the minutes that are compared.</returns>
    static string Play(GT_ServerIndex region, int minutes, bool print)
    {
        using var journey = new Journey(region, seed: 1);
        string records = "";
        int rides = 0, casts = 0, falls = 0, defeats = 0;
        // Minutes 5, 15, 25 and so on begin with the jump to the hard stage, and minutes 6, 16, 26
        // with the way back to the player's own stage.
        for (int minute = 1; minute <= minutes; minute++)
        {
            // Now and then the hero strays where everybody is too strong.
            if (minute % 10 is 5 or 6)
                Go(minute % 10 == 5 ? G_StageData.GetFirstStageID(GT_FieldSubType.Stage_Normal, 14) : G_UserDataMGR.a_instance.a_vUserContentsStageData.m_iNormalStageID);
            // Started after the change of stage, so that loading it doesn't count against the
            // speed.
            var watch = Stopwatch.StartNew();
            for (int second = 0; second < 60; second++)
            {
                journey.Play(1);
                var hero = G_GameFieldMGR.a_instance.m_vCharUnit!;
                // These are samples at the end of each second: a hero who lies dead through three
                // of them adds 3 to the falls.
                rides += hero.a_eTransformType == GT_TransformType.Riding ? 1 : 0;
                casts += hero.a_vSkillUseList.Count > 0 ? 1 : 0;
                falls += hero.a_eState == GT_STATE.DIE ? 1 : 0;
                defeats += Mode.a_bStageEnd && Mode.m_vBossUnit is { m_bAlive: true } ? 1 : 0;
            }
            // Sixty played seconds over the real ones: a minute done in half a second prints as
            // 120x.
            double speed = 60 / watch.Elapsed.TotalSeconds;
            // Both games pass this point, whatever their length; one shorter than ten minutes
            // would return an empty text.
            if (minute == ComparedMinutes)
                records = Records();
            if (print && (minute == 1 || minute % 10 == 0))
                PrintLine(minute, speed);
        }
        if (print)
            Console.WriteLine($"Seconds on a mount {rides}, with skills cooling {casts}, fallen {falls}, after a boss that was too strong {defeats}.");
        return records;
    }

    /// <summary>
    /// Must be called after the speed is taken, because GetTotalMemory(true) forces a collection
    /// and waits for it.
    /// </summary>
    static void PrintLine(int minute, double speed)
    {
        var tree = Host.Current.Tree;
        Console.WriteLine($"{minute,6}  {Mode.a_vCurrentStageData?.a_iID,-8} {G_UserDataMGR.a_instance.a_vUserAccountData.a_iLevel,5} {speed,6:0}x "
            + $"{tree.CountObjects(),8} {tree.Routines.Count,8} {tree.Colliders.Count,9} {G_GameFieldMGR.a_instance.m_vEnemyList.Count,7} {GC.GetTotalMemory(true) / 1e6,5:0}");
    }

    /// <summary>
    /// The stage ID must have a row in the stage table, for a missing one ends the run with an
    /// exception.
    /// </summary>
    static void Go(int stageID)
    {
        var stage = G_GlobalDataMGR.a_instance.GetData<G_StageData>(GT_DataTable.Stage, stageID)!;
        G_GameMGR.a_instance.StartGameMode(stage.a_eType, stage.a_eSubType, stage.a_iGroup, stage.a_iStageNumber);
    }

    static G_FieldNormalModeCtrl Mode => G_GameFieldMGR.a_instance.m_vFieldNormalCtrl!;

    static string Records() => string.Join(' ', G_UserDataMGR.a_instance.a_vUserCurrencyData.m_dicCurrencys.Values.Append(G_UserDataMGR.a_instance.a_vUserAccountData.a_iLevel.ToString()));
}
