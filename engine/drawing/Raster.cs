namespace Lanternfall.Engine;

/// <summary>A drawing at one size, somewhere on an atlas page.</summary>
internal sealed class Raster
{
    /// <summary>Null until it has been drawn.</summary>
    public AtlasPage? Page;

    /// <summary>Pixels a drawing unit, as they were asked for.</summary>
    public float Scale;

    /// <summary>Of the upper left pixel, in drawing units, y down.</summary>
    public Vector2 Corner;

    /// <summary>Drawing units; of a letter pixels.</summary>
    public Vector2 Size;

    /// <summary>On the page, as shares of its sides: upper left and lower right.</summary>
    public Vector2 From, To;

    public Vector2 Center => (From + To) / 2;
    public bool Ready => Page is not null;
}
