using SkiaSharp;
using Svg.Skia;

namespace Lanternfall.Engine;

/// <summary>Turns vector drawings into pixels; may run on any thread.</summary>
internal static class Rasteriser
{
    /// <summary>The most pixels by which a drawing may grow beyond its size: an empty line around it, and what rounding adds.</summary>
    const int Rim = 6;

    public static void WarmUp() =>
        Draw(new Artwork("nothing", () => """<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"><path d="M0 0H4V4Z"/></svg>"""), 1).Dispose();

    /// <summary>For work in the background, where a fault would end the game: the log tells it, and nothing is drawn.</summary>
    public static Pixels DrawSafely(Artwork art, float scale, int room = int.MaxValue)
    {
        try
        {
            return Draw(art, scale, room);
        }
        catch (Exception fault)
        {
            Log.Error($"Drawing {art}: {fault}");
            return Pixels.None;
        }
    }

    /// <param name="scale">Pixels a drawing unit.</param>
    /// <param name="room">Pixels that there are for the longer side: what needs more is drawn smaller.</param>
    public static Pixels Draw(Artwork art, float scale, int room = int.MaxValue)
    {
        using var svg = SKSvg.CreateFromSvg(art.Svg);
        var picture = svg.Picture;
        if (picture is null)
            return Pixels.None;
        var box = art.Whole ? picture.CullRect : Bounds(picture);
        scale = MathF.Min(scale, (room - Rim) / MathF.Max(box.Width, box.Height));
        if (art.Whole)
        {
            // The drawing fills its pixels to the edge, also when its size is no whole number of them.
            int w = Math.Max(1, (int)MathF.Round(box.Width * scale)), h = Math.Max(1, (int)MathF.Round(box.Height * scale));
            return Draw(picture, w, h, w / box.Width, h / box.Height, box.Location, art.Corner);
        }
        // An empty rim: where the part is drawn turned, its edge is as smooth as the rest.
        box.Inflate(1.5f / scale, 1.5f / scale);
        var corner = new SKPoint(MathF.Floor(box.Left * scale) / scale, MathF.Floor(box.Top * scale) / scale);
        int width = Math.Max(1, (int)MathF.Ceiling((box.Right - corner.X) * scale)), height = Math.Max(1, (int)MathF.Ceiling((box.Bottom - corner.Y) * scale));
        return Draw(picture, width, height, scale, scale, corner, art.Corner + new Vector2(corner.X, corner.Y));
    }

    static Pixels Draw(SKPicture picture, int width, int height, float scaleX, float scaleY, SKPoint from, Vector2 corner) =>
        new(width, height, corner, canvas =>
        {
            canvas.Scale(scaleX, scaleY);
            canvas.Translate(-from.X, -from.Y);
            canvas.DrawPicture(picture);
        }) { Scale = scaleX };

    /// <summary>The box around what is really drawn.</summary>
    static SKRect Bounds(SKPicture picture)
    {
        using var recorder = new SKPictureRecorder();
        picture.Playback(recorder.BeginRecording(picture.CullRect, useRTree: true));
        using var tight = recorder.EndRecording();
        return tight.CullRect;
    }
}
