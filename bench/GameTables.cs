/*
 * Times two pairs of jobs and prints each pair with its ratio: loading the rules against only
 * parsing their files, then finding equipment by id against a plain dictionary of the same rows.
 * Fastest repeats a job and keeps its best time. The look-ups search the tables that the first
 * pair has loaded, so the order matters.
 */
using System.Diagnostics;
using System.Text.Json;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>
/// The load of all rules beside the bare parsing of the same files, and a look-up by id beside that of a plain
/// dictionary. Either may take twice as long.
/// </summary>
static class GameTables
{
    const int Loads = 300, LookUps = 1000, Rounds = 200;

    public static void Run(string[] _)
    {
        Log.ConsoleLevel = LogLevel.Error;
        using var host = new HeadlessHost(GameFolders.Resources);
        var tables = G_GlobalDataMGR.a_instance;
        tables.Init();
        host.RunUntil(() => tables.a_bLoadTextComplete, 10);
        G_UserDataMGR.a_instance.a_eServerIndex = GT_ServerIndex.KR;

        // The paths are found beforehand, so the search for them is not in the parsing time. The
        // server is the one set above, so that both sides deal with the same rules.
        var files = G_FileData.Rules(GT_ServerIndex.KR).Select(file => host.Resources.FindFile($"TableDatas/{file.a_strFileName}.json")!).ToArray();
        Print("all rules", Fastest(Loads, () =>
        {
            tables.LoadClientData();
            host.RunUntil(() => tables.a_bLoadComplete, 10);
        }), "parsing their files", Fastest(Loads, () =>
        {
            foreach (var file in files)
                JsonDocument.Parse(File.ReadAllBytes(file)).Dispose();
        }), "ms");

        tables.GetTable(GT_DataTable.Equipment, out var rows);
        var ids = rows!.Keys.ToArray();
        // Both loops go through the ids in the same shuffled order, not in the order of the table.
        Random.Shared.Shuffle(ids);
        var plain = rows.ToDictionary();
        int found = 0;
        // Turns the milliseconds of a run into nanoseconds for one look-up: with 500 ids a run
        // makes 200 * 500 = 100,000 look-ups, the factor is 10, and 0.8 ms become 8 ns.
        double perLookUp = 1e6 / Rounds / ids.Length;
        Print("look-up by id", Fastest(LookUps, () =>
        {
            for (int i = 0; i < Rounds; i++)
                foreach (int id in ids)
                    if (Row<G_EquipmentData>(id) is not null)
                        found++;
        }) * perLookUp, "plain dictionary", Fastest(LookUps, () =>
        {
            for (int i = 0; i < Rounds; i++)
                foreach (int id in ids)
                    if (plain.TryGetValue(id, out var row) && row is not null)
                        found++;
        }) * perLookUp, "ns");
    }

    static void Print(string what, double time, string bare, double bareTime, string unit) =>
        Console.WriteLine($"{what,-16}{time,8:0.00} {unit}   {bare,-20}{bareTime,8:0.00} {unit}   {time / bareTime:0.00} times");

    /// <summary>Milliseconds of the fastest run: in the others the machine did something else too.</summary>
    static double Fastest(int runs, Action action)
    {
        double fastest = double.MaxValue;
        for (int i = 0; i < runs; i++)
        {
            long start = Stopwatch.GetTimestamp();
            action();
            fastest = Math.Min(fastest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return fastest;
    }
}
