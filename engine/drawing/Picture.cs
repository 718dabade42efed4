namespace Lanternfall.Engine;

/// <summary>A drawing, known without being drawn, so its size is there headless too.</summary>
public sealed class Picture
{
    public required string Name { get; init; }

    /// <summary>Screen units.</summary>
    public required Vector2 Size { get; init; }

    public Stretch Stretch { get; init; }

    /// <summary>Widths of the edges that keep their size when the picture is stretched.</summary>
    public Margins Margins { get; init; }

    internal string File { get; init; } = "";

    /// <inheritdoc cref="Artwork.Whole"/>
    internal bool Whole { get; init; }
    internal Artwork Artwork => field ??= new Artwork(Name, () => System.IO.File.ReadAllText(File)) { Whole = Whole, Size = Size };
}

/// <summary>What happens to a picture in an area of another shape than its own.</summary>
public enum Stretch
{
    /// <summary>It is stretched as a whole.</summary>
    Whole,

    /// <summary>Corners stay, edges stretch one way, the middle both ways.</summary>
    Nine,

    /// <summary>It grows with the height; beyond that only the width of its middle stretches.</summary>
    Height,

    /// <summary>It grows with the width; beyond that only the height of its middle stretches.</summary>
    Width,
}

public readonly record struct Margins(float Left, float Top, float Right, float Bottom);
