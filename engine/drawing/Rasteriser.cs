using SkiaSharp;
using Svg.Skia;

namespace Lanternfall.Engine;

/// <summary>Pixels with their opacity multiplied in, four bytes each, rows from the top.</summary>
/// <param name="Corner">Where the upper left pixel lies in the drawing, in its units.</param>
internal sealed record Pixels(byte[] Bytes, int Width, int Height, Vector2 Corner);

/// <summary>Turns vector drawings into pixels; may run on any thread.</summary>
internal static class Rasteriser
{
    /// <param name="scale">Pixels a drawing unit.</param>
    public static Pixels Draw(Artwork art, float scale)
    {
        using var svg = SKSvg.CreateFromSvg(art.Svg);
        var picture = svg.Picture;
        if (picture is null)
            return new Pixels(new byte[4], 1, 1, art.Corner);
        var box = art.Whole ? picture.CullRect : Bounds(picture);
        if (art.Whole)
        {
            // The drawing fills its pixels to the edge, also when its size is no whole number of them.
            int w = Math.Max(1, (int)MathF.Round(box.Width * scale)), h = Math.Max(1, (int)MathF.Round(box.Height * scale));
            return new Pixels(Draw(picture, w, h, w / box.Width, h / box.Height, box.Location), w, h, art.Corner);
        }
        // An empty rim: where the part is drawn turned, its edge is as smooth as the rest.
        box.Inflate(1.5f / scale, 1.5f / scale);
        var corner = new SKPoint(MathF.Floor(box.Left * scale) / scale, MathF.Floor(box.Top * scale) / scale);
        int width = Math.Max(1, (int)MathF.Ceiling((box.Right - corner.X) * scale)), height = Math.Max(1, (int)MathF.Ceiling((box.Bottom - corner.Y) * scale));
        return new Pixels(Draw(picture, width, height, scale, scale, corner), width, height, art.Corner + new Vector2(corner.X, corner.Y));
    }

    static byte[] Draw(SKPicture picture, int width, int height, float scaleX, float scaleY, SKPoint corner) =>
        Draw(width, height, canvas =>
        {
            canvas.Scale(scaleX, scaleY);
            canvas.Translate(-corner.X, -corner.Y);
            canvas.DrawPicture(picture);
        });

    public static unsafe byte[] Draw(int width, int height, Action<SKCanvas> draw)
    {
        var bytes = new byte[width * height * 4];
        fixed (byte* start = bytes)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, width * 4);
            draw(surface.Canvas);
        }
        return bytes;
    }

    /// <summary>The box around what is really drawn.</summary>
    static SKRect Bounds(SKPicture picture)
    {
        using var recorder = new SKPictureRecorder();
        picture.Playback(recorder.BeginRecording(picture.CullRect, useRTree: true));
        using var tight = recorder.EndRecording();
        return tight.CullRect;
    }
}
