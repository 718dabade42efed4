using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>
/// Pixels on their way to the graphics card: four bytes each, blue first, with the opacity multiplied in, rows
/// from the top. They lie outside the managed heap and are freed as soon as they are there: scenery takes megabytes.
/// </summary>
internal sealed unsafe class Pixels : IDisposable
{
    byte* start;

    /// <param name="corner">Where the upper left pixel lies in the drawing, in its units.</param>
    public Pixels(int width, int height, Vector2 corner, Action<SKCanvas>? draw = null)
    {
        (Width, Height, Corner) = (width, height, corner);
        start = NativeHeap.Take(Bytes);
        if (draw is null)
            return;
        using var surface = SKSurface.Create(Info, (nint)start, Info.RowBytes);
        draw(surface.Canvas);
    }

    /// <summary>A single empty one: for what can't be drawn.</summary>
    public static Pixels None => new(1, 1, default);

    public int Width { get; }
    public int Height { get; }
    public SKImageInfo Info => new(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul);
    int Bytes => Width * Height * 4;
    public Vector2 Corner { get; }

    /// <summary>Pixels a drawing unit.</summary>
    public float Scale { get; init; } = 1;

    public ReadOnlySpan<byte> Rows(int first, int count) => new(start + first * Width * 4, count * Width * 4);
    public ReadOnlySpan<byte> All => Rows(0, Height);

    ~Pixels() => NativeHeap.Return(start, Bytes);

    public void Dispose()
    {
        NativeHeap.Return(start, Bytes);
        start = null;
        GC.SuppressFinalize(this);
    }
}
