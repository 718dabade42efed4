using Lanternfall.Content;

if (args is not [var folder])
{
    Console.Error.WriteLine("Usage: Lanternfall.Content FOLDER\nWrites the game's tables and texts into FOLDER.");
    return 1;
}

var tableFolder = Path.Combine(folder, "TableDatas");
var texts = new Texts();
foreach (var global in new[] { false, true })
{
    var tables = new Tables(global, texts);
    Grades.Write(tables);
    Currencies.Write(tables);
    Variables.Write(tables);
    Stats.Write(tables);
    AccountLevels.Write(tables);
    Monsters.Write(tables);
    Stages.Write(tables);
    StartPossessions.Write(tables);
    tables.Save(tableFolder);
}
texts.Save(tableFolder);
return 0;
