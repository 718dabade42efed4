namespace Lanternfall.Engine;

/// <summary>The scenery behind and before the figures: the five drawings "backdrops/NAME-1-sky" to "NAME-5-fore".</summary>
public class Backdrop : Component
{
    /// <summary>NAME of the drawings.</summary>
    public string Scenery { get; set; } = "";
}
