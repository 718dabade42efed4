namespace Lanternfall.Engine;

/// <summary>Shows how far the scroll view above it has been moved, and moves it. Away while everything is seen.</summary>
public class ScrollBar : Widget, ITouchable, IDraggable
{
    const float ShortestThumb = 40;

    /// <summary>From the thumb's upper end down to the finger that drags it.</summary>
    float grip;

    public string Track { get; set; } = "scroll_track";
    public string Thumb { get; set; } = "scroll_thumb";

    ScrollView? View => Object.GetComponentAbove<ScrollView>();

    protected override Vector2 Fit(float? width, float? height) => new(14, 200);

    protected override void Draw(DrawList list)
    {
        if (View is not { } view || view.Reading is not { Seen: < 1 } reading)
            return;
        if (Pictures.Find(Track, this) is { } track)
            list.Picture(track, Area, Color);
        if (Pictures.Find(Thumb, this) is { } thumb)
            list.Picture(thumb, ThumbArea(reading), Color);
    }

    Rect ThumbArea((float Position, float Seen) reading)
    {
        var area = Area;
        float length = MathF.Max(ShortestThumb, area.Height * reading.Seen);
        float way = (area.Height - length) * Math.Clamp(reading.Position, 0, 1);
        return area with { Y = area.Top - way - length, Height = length };
    }

    int ITouchable.TouchDepth => Depth;

    bool ITouchable.Covers(Vector2 point, bool exactly)
    {
        if (View is not { Reading.Seen: < 1 } || ScreenSpace.InSpaceOf(Object, point) is not { } own)
            return false;
        var area = Area;
        return (area with { X = area.X - 8, Width = area.Width + 16 }).Contains(own);
    }

    void IDraggable.DragTo(Vector2 point, bool first)
    {
        if (View is not { } view || ScreenSpace.InSpaceOf(Object, point) is not { Y: var y })
            return;
        var (area, thumb) = (Area, ThumbArea(view.Reading));
        if (first)
            // Beside the thumb, it jumps under the finger.
            grip = y >= thumb.Y && y < thumb.Top ? thumb.Top - y : thumb.Height / 2;
        view.JumpTo((area.Top - y - grip) / MathF.Max(1, area.Height - thumb.Height));
    }
}
