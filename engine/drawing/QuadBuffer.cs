using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>A corner of a four-sided piece of picture, as the graphics card gets it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex
{
    /// <summary>Pixels from the upper left corner of the target.</summary>
    public Vector2 At;

    /// <summary>Shares of the texture's sides.</summary>
    public Vector2 Texel;

    /// <summary>Red first; opacity is multiplied in.</summary>
    public uint Tint;

    /// <summary>First byte: how white the picture is drawn; second: how grey.</summary>
    public uint Look;
}

/// <summary>Pixels of the target, y down; Width 0 for no cutting.</summary>
internal readonly record struct Scissor(int X, int Y, int Width, int Height)
{
    /// <summary>Hides everything.</summary>
    public static readonly Scissor Nothing = new(-1, -1, 0, 0);
}

/// <summary>How the card finds the colour of a pixel, from the cheapest way to the dearest.</summary>
internal enum Shading
{
    /// <summary>As the texture has it, and nothing shows through.</summary>
    Solid,

    /// <summary>As the texture has it.</summary>
    Copied,

    /// <summary>Multiplied by a colour.</summary>
    Tinted,

    /// <summary>Also drawn white or grey.</summary>
    Toned,

    /// <summary>Multiplied by a colour, the mean of two places within the pixel: for what is turned and was drawn larger than it is shown.</summary>
    Fine,

    /// <summary>The same, also drawn white or grey.</summary>
    FineToned,
}

/// <summary>Quads that the card draws with one call.</summary>
internal record struct Run(uint Texture, Shading Shading, Scissor Clip, int Batch, int First, int Count);

/// <summary>Quads from back to front, for one target.</summary>
internal sealed class QuadBuffer
{
    /// <summary>
    /// PERF: with more than 1023 corners of triangles in a call, drawing without a graphics card no longer sees that two of
    /// them are an upright rectangle, which takes three times the work.
    /// </summary>
    const int MostInRun = 1023 / 6;

    Vertex[] vertices = new Vertex[4 * 1024];
    readonly List<Run> runs = [];
    int batch;

    public int Count { get; private set; }
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, Count * 4);
    public ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(runs);

    public void Clear()
    {
        Count = batch = 0;
        runs.Clear();
    }

    /// <summary>
    /// Without a graphics card, what follows is drawn apart from what was there before.
    /// PERF: one turned quad makes all others dearer that lie in the same batch and the same square
    /// of 64 pixels. Scenery and interface are upright and take half the work when the figures aren't among them.
    /// </summary>
    public void StartBatch() => batch++;

    /// <summary>The four corners of the next quad, in the order round it.</summary>
    public Span<Vertex> Add(uint texture, Scissor clip, Shading shading)
    {
        if (runs.Count > 0 && runs[^1] is var last && last.Texture == texture && last.Clip == clip && last.Shading == shading && last.Batch == batch && last.Count < MostInRun)
            runs[^1] = last with { Count = last.Count + 1 };
        else
            runs.Add(new Run(texture, shading, clip, batch, Count, 1));
        if (Count * 4 == vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        return vertices.AsSpan(Count++ * 4, 4);
    }

    public Span<Vertex> From(int quad) => vertices.AsSpan(quad * 4, (Count - quad) * 4);

    /// <summary>Cuts the quads from this one on, which were added without cutting.</summary>
    public void SetClip(int first, Scissor clip)
    {
        for (int i = runs.Count - 1; i >= 0 && runs[i].First >= first; i--)
            runs[i] = runs[i] with { Clip = clip };
    }

    /// <summary>Hands over the quads from this one on, faded one by one.</summary>
    public void MoveTo(QuadBuffer other, int first, Scissor clip, float alpha)
    {
        for (int i = 0; i < runs.Count; i++)
            for (int quad = Math.Max(runs[i].First, first); quad < runs[i].First + runs[i].Count; quad++)
                Copy(quad, other.Add(runs[i].Texture, clip, Faded(runs[i].Shading, alpha)), alpha);
        Count = first;
        runs.RemoveAll(r => r.First >= first);
    }

    public void CopyTo(QuadBuffer other, int first, int count, float alpha = 1)
    {
        for (int i = 0; i < runs.Count; i++)
            for (int quad = Math.Max(runs[i].First, first); quad < Math.Min(runs[i].First + runs[i].Count, first + count); quad++)
                Copy(quad, other.Add(runs[i].Texture, runs[i].Clip, Faded(runs[i].Shading, alpha)), alpha);
    }

    void Copy(int quad, Span<Vertex> corners, float alpha)
    {
        vertices.AsSpan(quad * 4, 4).CopyTo(corners);
        foreach (ref var corner in corners)
            corner.Tint = Faded(corner.Tint, alpha);
    }

    static Shading Faded(Shading shading, float alpha) => alpha < 1 && shading < Shading.Tinted ? Shading.Tinted : shading;

    static uint Faded(uint tint, float alpha)
    {
        uint faded = 0;
        for (int shift = 0; shift < 32; shift += 8)
            faded |= (uint)((tint >> shift & 255) * alpha + 0.5f) << shift;
        return faded;
    }
}
