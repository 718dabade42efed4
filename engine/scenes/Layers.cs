namespace Lanternfall.Engine;

/// <summary>Layer names and their numbers, from 8 on those of the game; a mask has one bit a layer.</summary>
public static class Layers
{
    static readonly Dictionary<string, int> numbers = new(StringComparer.Ordinal)
    {
        ["Default"] = 0, ["TransparentFX"] = 1, ["Ignore Raycast"] = 2, ["Water"] = 4, ["UI"] = 5,
        ["MainObject"] = 8, ["Field"] = 9, ["UpperUIObject"] = 10, ["3D"] = 11,
    };

    /// <summary>-1 when there is no such layer.</summary>
    public static int Number(string name) => numbers.GetValueOrDefault(name, -1);

    public static int Mask(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (var name in names)
            mask |= 1 << (Number(name) & 31);
        return mask;
    }
}
