namespace Lanternfall.Engine;

public sealed partial class DrawList
{
    /// <summary>How many quads the frame has so far: marks a part of it for <see cref="Keep"/>.</summary>
    internal int Mark => window.Count;

    /// <summary>Copies a part of the last frame; good until the next one starts.</summary>
    internal void Keep(int first, int count, QuadBuffer kept) => window.CopyTo(kept, first, count);

    /// <summary>Draws a kept part again, smaller around a point of the screen.</summary>
    internal void Replay(QuadBuffer kept, Vector2 middle, float scale)
    {
        int first = window.Count;
        kept.CopyTo(window, 0, kept.Count, Alpha);
        var center = Vector2.Transform(middle, unitsToPixels);
        foreach (ref var vertex in window.From(first))
            vertex.At = center + (vertex.At - center) * scale;
    }
}
