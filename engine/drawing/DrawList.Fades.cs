namespace Lanternfall.Engine;

public sealed partial class DrawList
{
    int fadeStart;
    Scissor clipAround;
    float alphaAround;

    /// <summary>What follows fades as one, until <see cref="CloseFade"/>. Fades don't nest.</summary>
    internal void OpenFade()
    {
        if (sheet is null)
            return;
        (clipAround, alphaAround) = (clip, Alpha);
        (clip, Alpha) = (default, 1);
        into = sheet.Quads;
        fadeStart = into.Count;
    }

    /// <summary>Draws it all with this opacity: its parts don't show through each other.</summary>
    internal void CloseFade(float alpha)
    {
        if (sheet is null)
            return;
        into = window;
        (clip, Alpha) = (clipAround, alphaAround);
        var quads = sheet.Quads;
        if (quads.Count == fadeStart)
            return;
        Vector2 least = pixels, most = default;
        foreach (ref readonly var vertex in quads.From(fadeStart))
            (least, most) = (Vector2.Min(least, vertex.At), Vector2.Max(most, vertex.At));
        int x = Math.Max(0, (int)least.X), y = Math.Max(0, (int)least.Y);
        int width = Math.Min((int)pixels.X, (int)most.X + 1) - x, height = Math.Min((int)pixels.Y, (int)most.Y + 1) - y;
        uint tint = Pack(Color.White with { A = alpha });
        if (width <= 0 || height <= 0 || sheet.Reserve(width, height) is not { } place)
        {
            // A full sheet: let the parts show through.
            quads.MoveTo(window, fadeStart, clip, alpha * Alpha);
            return;
        }
        var shift = new Vector2(place.X - x, place.Y - y);
        foreach (ref var vertex in quads.From(fadeStart))
            vertex.At += shift;
        quads.SetClip(fadeStart, place);
        var size = new Vector2(sheet.Target.Width, sheet.Target.Height);
        Vector2 from = new Vector2(place.X, place.Y) / size, to = new Vector2(place.X + width, place.Y + height) / size;
        // Mesa ends a batch by itself before one reads from the sheet, and GraphicsCard holds only those that it has ended.
        StartBatch();
        Quad(sheet.Target.Texture, new(x, y), new(x + width, y), new(x + width, y + height), new(x, y + height), from, to, tint, 0);
    }
}
