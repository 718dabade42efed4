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
    static readonly SortedDictionary<string, int> complaints = new(StringComparer.Ordinal);

    public static void Run(string[] words)
    {
        OneCore.Use();
        Log.ConsoleLevel = LogLevel.Error + 1;
        Log.Written += (level, line) =>
        {
            if (level >= LogLevel.Warning)
                complaints[line] = complaints.GetValueOrDefault(line) + 1;
        };
        var region = words.Contains("kr") ? GT_ServerIndex.KR : GT_ServerIndex.Global;
        Console.WriteLine("minute  stage    level  speed   objects routines colliders enemies  MB");
        string first = Play(region, Minutes, print: true), second = Play(region, ComparedMinutes, print: false);
        Console.WriteLine(first == second ? "The same seed gave the same game." : $"The same seed gave another game:\n{first}\n{second}");
        foreach (var (line, count) in complaints)
            Console.WriteLine($"{count,6} × {line.Split('\n')[0]}");
    }

    /// <returns>The player's records after the minutes that are compared.</returns>
    static string Play(GT_ServerIndex region, int minutes, bool print)
    {
        using var host = new HeadlessHost(GameFolders.Resources);
        host.Store.Set("GameServerIndex", (int)region);
        G_Managers.Create();
        Scenes.Load(G_Constant.m_strLoadingSceneName);
        host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 30);
        G_UserDataMGR.a_instance.a_vUserLocalData.m_bSkillAutoState = true;
        string records = "";
        for (int minute = 1; minute <= minutes; minute++)
        {
            // A player who fails tries again.
            if (!G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss)
                G_GameMGR.a_vGameSceneCtrl!.m_vNormalModeUI.OnBtnAutoSummonState();
            var watch = Stopwatch.StartNew();
            host.Run(60);
            double seconds = watch.Elapsed.TotalSeconds;
            if (minute == ComparedMinutes)
                records = Records();
            if (print && (minute == 1 || minute % 10 == 0))
                Console.WriteLine($"{minute,6}  {G_GameFieldMGR.a_instance.m_vFieldNormalCtrl!.a_vCurrentStageData?.a_iID,-8} {G_UserDataMGR.a_instance.a_vUserAccountData.a_iLevel,5} {60 / seconds,6:0}x {host.Tree.CountObjects(),8} {host.Tree.Routines.Count,8} {host.Tree.Colliders.Count,9} {G_GameFieldMGR.a_instance.m_vEnemyList.Count,7} {GC.GetTotalMemory(true) / 1e6,5:0}");
        }
        G_GlobalDataMGR.a_instance.ClearAllData();
        return records;
    }

    static string Records() => string.Join(' ', G_UserDataMGR.a_instance.a_vUserCurrencyData.m_dicCurrencys.Values.Append(G_UserDataMGR.a_instance.a_vUserAccountData.a_iLevel.ToString()));
}
