namespace Lanternfall.Content;

/// <summary>
/// One row of a sheet. Its public fields are the sheet's columns and bear their names, so every row has every
/// column and a misspelt one doesn't compile.
/// </summary>
abstract class Row
{
    public int ID;
}

/// <summary>The file and the sheet that a kind of row is written to.</summary>
[AttributeUsage(AttributeTargets.Class)]
sealed class SheetAttribute(string file, string name) : Attribute
{
    public string File => file;
    public string Name => name;
}

/// <summary>
/// An array that fills numbered columns: MONSTER_ID becomes MONSTER_ID_1, MONSTER_ID_2 …; of a record each part
/// gets a column, HOLDING_EFFECT_1_TYPE, HOLDING_EFFECT_1_VALUE …
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class LinesAttribute(int count) : Attribute
{
    public int Count => count;
}
