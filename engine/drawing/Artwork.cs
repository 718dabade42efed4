namespace Lanternfall.Engine;

/// <summary>Something vector-drawn that can be rasterised at any size: a picture, or one look of a figure's part.</summary>
internal sealed class Artwork(string name, Func<string> svg)
{
    public string Svg => svg();

    /// <summary>Where the upper left corner of the drawing's canvas lies, in drawing units, y down.</summary>
    public Vector2 Corner { get; init; }

    /// <summary>Drawing units; 0 where nobody knows it before it is drawn.</summary>
    public Vector2 Size { get; init; }

    /// <summary>Keeps the empty room around what is drawn: pictures fill their box to the edge.</summary>
    public bool Whole { get; init; }

    public override string ToString() => name;
}
