/*
 * Turns the content written in code into the game's files, either sounds or tables. For tables,
 * each of two passes, first with global false and then true, hands one Tables to the chapters in
 * turn, saves it and writes templates. The exit code is 0 on success and 1 for wrong arguments or
 * a ContentFault.
 */
using Lanternfall.Content;

// Exactly two arguments pass, the first in lower case, so further down whatever isn't "sounds"
// must be "tables".
if (args is not ["tables" or "sounds", var folder])
{
    Console.Error.WriteLine("Usage: Lanternfall.Content tables|sounds FOLDER\nWrites the game's tables, texts and some templates, or its music and noises, into FOLDER.");
    return 1;
}
try
{
    if (args[0] == "sounds")
        Sounds.Write(folder);
    else
        WriteTables(folder);
    return 0;
}
catch (ContentFault fault)
{
    // Only the message is printed; any other exception ends the program unhandled, with its stack
    // trace.
    Console.Error.WriteLine(fault.Message);
    return 1;
}

static void WriteTables(string folder)
{
    var tableFolder = Path.Combine(folder, "TableDatas");
    var templates = new TemplateFiles(folder);
    // Shared by both passes, hence created before the loop and saved once after it.
    var texts = new Texts();
    foreach (var global in new[] { false, true })
    {
        var tables = new Tables(global, texts);
        Action<Tables>[] chapters =
        [
            TextFiles.Write, Grades.Write, Currencies.Write, Variables.Write, Openings.Write,
            Stats.Write, AccountLevels.Write, Abilities.Write, Potentials.Write, AdBuffs.Write,
            OverLevels.Write, Equipment.Write, Skills.Write, Pets.Write, Wings.Write, Runes.Write, Artifacts.Write, Costumes.Write, StartPossessions.Write,
            Monsters.Write, Stages.Write, Conquest.Write, Dungeons.Write, WingTrial.Write,
            Summons.Write, Attendance.Write, Ranks.Write, GuideQuests.Write, Missions.Write,
            Passes.Write, Products.Write, Festival.Write,
        ];
        foreach (var write in chapters)
            write(tables);
        tables.Save(tableFolder);
        Skills.WriteTemplates(templates);
        Products.WriteTemplates(tables, templates);
    }
    texts.Save(tableFolder);
    Worlds.WriteScenes(templates);
}
