/*
 * Picks a bench by the first word of the command line and hands it the remaining words, which each
 * bench reads in its own way.
 */
using Lanternfall.Bench;

// dotnet run -c Release --project bench -- NAME [what it takes]
var benches = new Dictionary<string, Action<string[]>>
{
    ["drawing"] = Drawing.Run,
    ["arrivals"] = Arrivals.Run,
    ["asleep"] = Asleep.Run,
    ["headless"] = HeadlessScene.Run,
    ["brawl"] = Brawl.Run,
    ["templates"] = TemplateBuilding.Run,
    ["hour"] = PlayedHour.Run,
    ["rules"] = PlayerRules.Run,
    ["runes"] = RuneBag.Run,
    ["collections"] = Collections.Run,
    ["levels"] = HeldLevel.Run,
    ["tables"] = GameTables.Run,
    ["server"] = ServerLoad.Run,
    ["climb"] = Climb.Run,
    ["visit"] = Visit.Run,
};

// Names must match in case too. Without a word, or with an unknown one, the list of names is
// printed.
if (args is [var name, .. var rest] && benches.TryGetValue(name, out var run))
    run(rest);
else
    Console.WriteLine("Measures one of: " + string.Join(", ", benches.Keys));
