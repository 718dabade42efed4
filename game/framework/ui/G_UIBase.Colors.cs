namespace Lanternfall;

public abstract partial class G_UIBase
{
    /// <param name="HexVal">0xRRGGBB.</param>
    public static Color HexToColor(int HexVal) =>
        new((HexVal >> 16 & 255) / 255f, (HexVal >> 8 & 255) / 255f, (HexVal & 255) / 255f);

    public static string HexToBBCode(int HexVal) => HexToColor(HexVal).ToHex();

    /// <summary>Six digits, red, green, blue. What is no colour leaves things untinted: items without a grade have none.</summary>
    public static Color BBCodeToColor32(string? strBBCode) =>
        Color.TryParse(strBBCode, out var vColor) ? vColor with { A = 1 } : Color.White;

    public static string ColorToBBCode(Color vColor) => vColor.ToHex();
}
