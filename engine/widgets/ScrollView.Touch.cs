namespace Lanternfall.Engine;

public partial class ScrollView : ITouchable
{
    /// <summary>How far a pull beyond the end follows the finger.</summary>
    const float Give = 0.4f;

    /// <summary>Screen units of one notch of the wheel.</summary>
    const float Notch = 90;

    public event Action? DragStarted;
    public event Action? DragFinished;

    /// <summary>Screen units a second.</summary>
    internal Vector2 Speed => speed;

    /// <summary>Whether a finger that moves this way would move the content.</summary>
    internal bool Follows(Vector2 way)
    {
        if (!IsActive || Content is not { ActiveSelf: true } content || content.GetComponent<DragScroll>() is { Enabled: false })
            return false;
        var (box, view) = (Widget.BoxOf(content), Panel.View);
        bool across = MathF.Abs(way.X) > MathF.Abs(way.Y);
        return across ? Horizontal && box.Width > view.Width + 0.5f : Vertical && box.Height > view.Height + 0.5f;
    }

    internal void StartDrag()
    {
        Stop();
        (dragging, touched) = (true, true);
        DragStarted.Raise(this, nameof(DragStarted));
    }

    /// <param name="way">On the screen, since the last frame.</param>
    internal void Drag(Vector2 way, float seconds)
    {
        if (Content is not { } content)
            return;
        var scale = Object.WorldScale * ScreenSpace.UnitsPerWorld;
        way = new Vector2(Horizontal ? way.X / scale.X : 0, Vertical ? way.Y / scale.Y : 0);
        var excess = Excess(Widget.BoxOf(content), Panel.View);
        Move(content, new Vector2(way.X * (excess.X == 0 ? 1 : Give), way.Y * (excess.Y == 0 ? 1 : Give)));
        // The finger's speed over its last frames.
        if (seconds > 0)
            speed = Vector2.Lerp(way / seconds, speed, MathF.Exp(-seconds * 25));
    }

    internal void EndDrag()
    {
        (dragging, returning) = (false, true);
        DragFinished.Raise(this, nameof(DragFinished));
    }

    internal void Wheel(float notches)
    {
        if (Content is not { } content)
            return;
        if (content.GetComponent<Centering>() is { } pages)
        {
            pages.Turn(-MathF.Sign(notches));
            return;
        }
        Stop();
        touched = true;
        Move(content, Vertical ? new Vector2(0, -notches * Notch) : new Vector2(notches * Notch, 0));
        KeepInside();
    }

    /// <summary>0 at the start of the content, 1 at its end, and how much of it is seen.</summary>
    internal (float Position, float Seen) Reading
    {
        get
        {
            if (Content is not { ActiveSelf: true } content)
                return (0, 1);
            var (box, view) = (Widget.BoxOf(content), Panel.View);
            var start = StartShift(box, view);
            return Vertical
                ? (-start.Y / MathF.Max(1, box.Height - view.Height), view.Height / MathF.Max(1, box.Height))
                : (start.X / MathF.Max(1, box.Width - view.Width), view.Width / MathF.Max(1, box.Width));
        }
    }

    /// <param name="position">0 start to 1 end.</param>
    internal void JumpTo(float position)
    {
        if (Content is not { } content)
            return;
        Stop();
        touched = true;
        var (box, view) = (Widget.BoxOf(content), Panel.View);
        float way = (Math.Clamp(position, 0, 1) - Reading.Position) * (Vertical ? box.Height - view.Height : box.Width - view.Width);
        Move(content, Vertical ? new Vector2(0, way) : new Vector2(-way, 0));
    }

    int ITouchable.TouchDepth => short.MinValue;

    bool ITouchable.Covers(Vector2 point, bool exactly) =>
        ScreenSpace.InSpaceOf(Object, point) is { } own && Panel.View.Contains(own);
}

/// <summary>On the content of a scroll view: switched off, it keeps the content from being dragged.</summary>
public class DragScroll : Component;
