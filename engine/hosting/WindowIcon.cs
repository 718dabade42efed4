using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>The small picture that the system shows for the window.</summary>
internal static unsafe class WindowIcon
{
    const int Side = 64;

    public static void Show(Picture picture)
    {
        using var pixels = Rasteriser.Draw(picture.Artwork, Side / MathF.Max(picture.Size.X, picture.Size.Y));
        // The system wants red first, and colours without their opacity multiplied in.
        var colors = pixels.All.ToArray();
        for (int i = 0; i < colors.Length; i += 4)
        {
            (colors[i], colors[i + 2]) = (colors[i + 2], colors[i]);
            for (int j = 0; j < 3 && colors[i + 3] > 0; j++)
                colors[i + j] = (byte)Math.Min(255, colors[i + j] * 255 / colors[i + 3]);
        }
        fixed (byte* start = colors)
            Raylib.SetWindowIcon(new Image { Data = start, Width = pixels.Width, Height = pixels.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }
}
