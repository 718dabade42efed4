namespace Lanternfall.Content;

static class Grades
{
    public static readonly Grade[] All = [.. Enum.GetValues<Grade>().Where(grade => grade != Grade.None)];

    static readonly string[] colors =
    [
        "a9b3cc", "6fd656", "3d8bff", "45cdff", "8d5bf7", "c47dff", "f0408f", "ff84d2", "ff7417", "ffa047", "e62f3c", "ff6f63", "ffc90f", "fff05e", "17d6ae", "a6ffe9",
    ];

    /// <summary>C and B stand alone; from A on a grade and its plus are one family. Counts from 0.</summary>
    public static int Family(Grade grade) => grade < Grade.A ? (int)grade - 1 : ((int)grade + 1) / 2;

    public static int Families => Family(All[^1]) + 1;

    public static void Write(Tables tables)
    {
        foreach (var grade in All)
            tables.Add(new GradeRow
            {
                ID = (int)grade, NAME = grade.ToString().Replace("_Plus", "+"), COLOR = colors[(int)grade - 1],
                SPRITE_FRAME_NAME = "slot", ENCHANT_COST = Curve.EnchantCost(grade),
            });
    }
}
