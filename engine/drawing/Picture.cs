namespace Lanternfall.Engine;

/// <summary>A drawing that sprites show by name. Known without being drawn, so its size is there headless too.</summary>
public sealed class Picture
{
    public required string Name { get; init; }

    /// <summary>Screen units.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Widths of the edges that keep their size when the picture is stretched; all 0 for one that scales as a whole.</summary>
    public Margins Slices { get; init; }

    internal string File { get; init; } = "";
}

public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public bool None => this == default;
}

/// <summary>All pictures of the game by name, without regard to case.</summary>
public static class Pictures
{
    /// <summary>Null for an empty name and "none", and, said once in the log, for one that has no picture.</summary>
    public static Picture? Find(string? name) => null;
}
