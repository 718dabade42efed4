/*
 * Holds a colour as four shares without enforcing their range: parsing yields 0 to 1 by dividing
 * bytes by 255, arithmetic may leave it, and writing hex clamps.
 */
using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>Red, green, blue and opacity, each 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without opacity, so a Lerp to White changes A alone.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>"RRGGBB" or "RRGGBBAA", with or without "#"; false for anything else.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        var digits = (text ?? "").AsSpan().TrimStart('#');
        // Stays the result when parsing fails.
        color = White;
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value))
            return false;
        // Six digits become opaque, 336699 to 336699FF, so both lengths unpack alike.
        if (digits.Length == 6)
            value = value << 8 | 0xFF;
        color = new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour: write RRGGBB or RRGGBBAA.");

    /// <summary>
    /// Leaves out A: a translucent colour parsed back comes out opaque.
    /// </summary>
    public string ToHex() => $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}";

    public Color Faded(float alpha) => this with { A = A * alpha };

    public static Color Lerp(Color a, Color b, float share) =>
        new(a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>
    /// Clamps first, so the result fits two hex digits; 0.5 gives 127.5, rounded to the even 128.
    /// </summary>
    static int Byte(float share) => (int)MathF.Round(Math.Clamp(share, 0, 1) * 255);
}
