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
}
