/*
 * Times four things the game does for a player, with 10 and with 300 pieces of equipment, on a
 * hero built without a window or a running stage. Run loads the tables, builds the hero and one
 * monster as a target, and hands each action to Measure. FixedLoop is measured first, and its time
 * is the unit for the others, which makes results from different machines comparable. The actions
 * share one player and one hero, so each finds what those before it have left.
 */
using System.Diagnostics;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// What players do all the time, with few and with many owned pieces, beside a loop that always does the same work.
/// A step of a held level-up button may leave 20 KB of garbage at most.
/// </summary>
static class PlayerRules
{
    const int Times = 2000;

    public static void Run(string[] _)
    {
        Log.ConsoleLevel = LogLevel.Error;
        using var host = new HeadlessHost(GameFolders.Resources);
        var tables = G_GlobalDataMGR.a_instance;
        var player = G_UserDataMGR.a_instance;
        player.a_eServerIndex = GT_ServerIndex.KR;
        player.Init();
        tables.Init();
        tables.LoadClientData();
        // Loading goes on while the host runs frames, and the rows read below are only there once
        // it is complete.
        host.RunUntil(() => tables.a_bLoadComplete, 10);
        var hero = new SceneObject("Hero").AddComponent<G_CharacterUnit>();
        var status = hero.m_vStatus = hero.Object.AddComponent<G_CharacterUnitStatus>();
        // Makes this hero the one that the game field hands to other code.
        G_GameFieldMGR.a_instance.m_vCharUnit = hero;
        int[] pieces = [.. Rows<G_EquipmentData>().Select(row => row.a_iID)];
        var target = new SceneObject("Monster").AddComponent<G_MonsterUnit>();
        target.m_vMonsterData = Rows<G_MonsterData>().First(row => row.a_eType == GT_MonsterType.Normal);
        target.m_iDefense = 100;
        // With 0 for the loop this row gets no ratio, as there is nothing yet to compare it with.
        double loop = Measure("fixed loop", "", FixedLoop, 0);
        foreach (int owned in new[] { 10, 300 })
        {
            player.CreateNewUserData("Bench", "Guest", "");
            foreach (int id in pieces.Take(owned))
                player.a_vUserEquipmentData.UpdateMountData(id, 1, 0, 1, 0);
            status.ResetStatus(hero);
            status.InitializeStatus();
            status.UpdateAllStatus();
            string with = $"{owned} pieces";
            Measure("hit", with, () => status.GetAttackDamage(out var _, target), loop);
            Measure("battle power", with, status.UpdateBattlePower, loop);
            Measure("held level-up step", with, () =>
            {
                // The level runs from 1 to 100 and then starts over (99 gives 100, 100 gives 1),
                // so thousands of steps never leave that range.
                int id = pieces[0];
                player.a_vUserEquipmentData.UpdateMountLevel(id, player.a_vUserEquipmentData.m_dicMounts[id].m_iLevel % 100 + 1);
                player.SaveUserEquipmentData();
                status.m_vHoldingEffectStatus.UpdateMount();
                status.UpdateBattlePower();
            }, loop);
            // Kept outside the action and passed by reference: whatever a call leaves in the
            // variable is what the next call gets.
            List<G_UIRewardInfoClass>? rewards = [ new() { a_eType = GT_RewardType.Item, a_eDetailType = GT_EquipmentType.Weapon, a_iValue = pieces[1], a_iAmount = 1 }];
            Measure("granted copy", with, () => player.OnGiveReward(ref rewards), loop);
        }
    }

    static void FixedLoop()
    {
        double sum = 0;
        for (int i = 1; i < 1000; i++)
            sum += Math.Sqrt(i) / i;
        // Uses the sum, so that the JIT can't drop the loop as work without a result.
        GC.KeepAlive(sum);
    }

    /// <returns>Microseconds of the fastest hundred runs, each.</returns>
    static double Measure(string what, string with, Action action, double loop)
    {
        // One run outside the clock, so that compiling the code and filling caches on first use
        // isn't measured.
        action();
        double fastest = double.MaxValue;
        // Counts what this thread allocates; garbage made on other threads doesn't show.
        long garbage = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Times / 100; i++)
        {
            long start = Stopwatch.GetTimestamp();
            for (int j = 0; j < 100; j++)
                action();
            // The fastest of twenty batches is the one least disturbed by the rest of the machine.
            // A batch of 250 µs gives 2.5 µs a run.
            fastest = Math.Min(fastest, Stopwatch.GetElapsedTime(start).TotalMicroseconds / 100);
        }
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        string ratio = loop > 0 ? $"{fastest / loop,8:0.00} loops" : "";
        // Time comes from the best batch, garbage from the mean of all runs: 40,000,000 bytes over
        // 2000 runs print as 20000.
        Console.WriteLine($"{what,-20}{with,-12}{fastest,9:0.00} µs {ratio}{garbage / Times,8} bytes");
        return fastest;
    }
}
