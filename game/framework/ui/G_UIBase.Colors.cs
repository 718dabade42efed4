namespace Lanternfall;

public abstract partial class G_UIBase
{
    /// <param name="HexVal">0xRRGGBB.</param>
    public static Color HexToColor(int HexVal) =>
        new((HexVal >> 16 & 255) / 255f, (HexVal >> 8 & 255) / 255f, (HexVal & 255) / 255f);

    public static string HexToBBCode(int HexVal) => HexToColor(HexVal).ToHex();

    static readonly Color m_vRestColor = Color.Parse("9a93c4");

    /// <summary>Six digits, red, green, blue. What is no colour gives that of cells at rest: items without a grade have none.</summary>
    public static Color BBCodeToColor32(string? strBBCode) =>
        Color.TryParse(strBBCode, out var vColor) ? vColor with { A = 1 } : m_vRestColor;

    public static string ColorToBBCode(Color vColor) => vColor.ToHex();

    /// <summary>The letters of a grade on a frame of that grade: in its own colour they would drown.</summary>
    public static string GetGradeTextOnFrame(GT_Grade eGrade)
    {
        string strCode = eGrade == GT_Grade.None ? "" : G_Calculator.GetGradeColorCode(eGrade);
        return strCode.Length == 0 ? "" : LightenCode(G_Calculator.GetGradeToText(eGrade), strCode);
    }

    protected static string LightenCode(string strText, string strColorCode) =>
        strText.Replace(strColorCode, ColorToBBCode(Color.Lerp(BBCodeToColor32(strColorCode), Color.White, 0.78f)));

    /// <summary>Writes a grade and tints the frame around it.</summary>
    public static void ShowGrade(GT_Grade eGrade, Label? vLabel, Sprite? vFrame)
    {
        Write(vLabel, GetGradeTextOnFrame(eGrade));
        if (vFrame != null)
            vFrame.Color = BBCodeToColor32(G_Calculator.GetGradeColorCode(eGrade));
    }

    /// <summary>Writes a rarity in its colour; most things have none, and no badge for it.</summary>
    protected static void ShowRarity(GT_Rarity eRarity, Label? vLabel, SceneObject? vBadge)
    {
        Show(vBadge, eRarity != GT_Rarity.None);
        if (vLabel == null || eRarity == GT_Rarity.None)
            return;
        vLabel.Text = G_Calculator.GetRarityText(eRarity);
        vLabel.Color = BBCodeToColor32(G_Calculator.GetRarityColor(eRarity));
    }
}
