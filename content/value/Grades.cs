namespace Lanternfall.Content;

static class Grades
{
    static readonly (string Letters, string Color)[] families =
    [
        ("C", "B8BCC8"), ("B", "7FD08A"), ("A", "5AA9F0"), ("S", "B07CF0"), ("R", "F0903C"), ("HR", "F05A6E"), ("SR", "F0D050"), ("UR", "50E2EA"), ("LR", "FF9AD8"),
    ];

    /// <summary>C and B stand alone, every later grade has a plus of its own.</summary>
    public static void Write(Tables tables)
    {
        foreach (var grade in Enum.GetValues<Grade>().Where(grade => grade != Grade.None))
        {
            var (letters, color) = families[(int)grade < 3 ? (int)grade - 1 : ((int)grade + 1) / 2];
            tables.Add(new GradeRow
            {
                ID = (int)grade, NAME = letters + (grade.ToString().EndsWith("_Plus") ? "+" : ""), COLOR = color,
                SPRITE_FRAME_NAME = "slot_" + letters.ToLowerInvariant(), ENCHANT_COST = 10 * (int)grade,
            });
        }
    }
}
