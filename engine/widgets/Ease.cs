namespace Lanternfall.Engine;

/// <summary>How a value runs from its start to its end.</summary>
public enum Ease
{
    Linear,
    In,
    Out,
    InOut,

    /// <summary>Shoots a little over the end and comes back.</summary>
    Back,
}

internal static class Eases
{
    /// <param name="share">0 to 1.</param>
    public static float At(this Ease ease, float share) => ease switch
    {
        Ease.In => share * share,
        Ease.Out => 1 - (1 - share) * (1 - share),
        Ease.InOut => share * share * (3 - 2 * share),
        Ease.Back => 1 + 2.7f * Cube(share - 1) + 1.7f * (share - 1) * (share - 1),
        _ => share,
    };

    static float Cube(float x) => x * x * x;
}
