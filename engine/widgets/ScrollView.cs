namespace Lanternfall.Engine;

/// <summary>
/// Shows a part of its first child, the content, which is moved by drag, with inertia, and by wheel. Other
/// children stay: a <see cref="ScrollBar"/>, an arrow. Content that fits stays at its start.
/// </summary>
public class ScrollView : Component, ITouchable
{
    /// <summary>Shares of speed that are left after a second of gliding, and of a stretch beyond the end after a second of return.</summary>
    const float Friction = 0.03f, Pull = 0.000001f;

    /// <summary>How far a pull beyond the end follows the finger.</summary>
    const float Give = 0.4f;

    /// <summary>Screen units of one notch of the wheel.</summary>
    const float Notch = 90;

    Vector2 speed;
    Vector2? goal;
    Action? reached;
    bool dragging, touched, returning;
    Vector2 lastPlace;
    Rect lastBox, lastView;

    public Panel Panel => Object.GetComponent<Panel>()!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    [field: NonSerialized] public event Action? DragStarted;
    [field: NonSerialized] public event Action? DragFinished;

    /// <summary>Screen units a second.</summary>
    internal Vector2 Speed => speed;

    public SceneObject? Content => Object.ChildCount > 0 ? Object.Child(0) : null;

    protected override void OnCreated() => Panel.Cuts = true;

    protected override void OnDisabled()
    {
        Stop();
        dragging = false;
    }

    /// <summary>Brings the start of the content into view: its upper and left end.</summary>
    public void ResetPosition()
    {
        Stop();
        touched = false;
        if (UpToDate() is { } content)
            Move(content, StartShift(Widget.BoxOf(content), Panel.View));
    }

    /// <summary>Moves the content by exactly this much: +y shows lower rows, -x shows right ones.</summary>
    public void MoveBy(Vector2 distance)
    {
        Stop();
        if (UpToDate() is { } content)
            Move(content, distance);
        touched = true;
    }

    /// <summary>Takes back what leaves a gap at an end of the content.</summary>
    public void KeepInside()
    {
        Stop();
        if (UpToDate() is { } content)
            Move(content, -Excess(Widget.BoxOf(content), Panel.View));
    }

    /// <summary>Glides until the content has moved by that much, then calls back; at once when there is no way to go.</summary>
    public void GlideBy(Vector2 distance, Action? finished = null)
    {
        Stop();
        if (UpToDate() is not { } content || distance.Length() < 0.5f)
        {
            finished?.Invoke();
            return;
        }
        touched = true;
        goal = PlaceOf(content) + distance;
        reached = finished;
    }

    void Stop() => (speed, goal, reached) = (default, null, null);

    void Move(SceneObject content, Vector2 distance)
    {
        content.LocalPosition += new Vector3(distance, 0);
        Remember(content);
    }

    static Vector2 PlaceOf(SceneObject content) => new(content.LocalPosition.X, content.LocalPosition.Y);

    void Remember(SceneObject content) => (lastBox, lastView, lastPlace) = (Widget.BoxOf(content), Panel.View, PlaceOf(content));

    /// <summary>The way from here to the start; none in directions that don't scroll.</summary>
    Vector2 StartShift(Rect content, Rect view) =>
        new(Horizontal ? view.X - content.X : 0, Vertical ? view.Top - content.Top : 0);

    /// <summary>How far the content has been moved past its ends.</summary>
    Vector2 Excess(Rect content, Rect view)
    {
        var toStart = StartShift(content, view);
        float x = 0, y = 0;
        if (Horizontal)
            x = content.X > view.X || content.Width <= view.Width ? -toStart.X : MathF.Min(0, content.Right - view.Right);
        if (Vertical)
            y = content.Top < view.Top || content.Height <= view.Height ? -toStart.Y : MathF.Max(0, content.Y - view.Y);
        return new Vector2(x, y);
    }

    internal override TickPhases ExtraPhases => TickPhases.Layout;

    internal override void Tick(TickPhases phase, float seconds)
    {
        if (UpToDate() is not { } content)
            return;
        if (!dragging)
            Glide(content, Widget.BoxOf(content), Panel.View, MathF.Min(0.1f, Object.Tree.Clock.RealDelta));
        Remember(content);
    }

    /// <summary>The content, after what its new or lost rows and a new size of the view mean for its place.</summary>
    internal SceneObject? UpToDate()
    {
        if (Content is not { } content)
            return null;
        var (box, view) = (Widget.BoxOf(content), Panel.View);
        if (box.Width == lastBox.Width && box.Height == lastBox.Height && view == lastView)
            return content;
        var start = StartShift(box, view);
        if (!touched)
            Move(content, start);
        else if (lastPlace == PlaceOf(content))
            // What is seen stays where it was.
            Move(content, start - StartShift(lastBox, lastView));
        if (!dragging && goal is null)
            Move(content, -Excess(Widget.BoxOf(content), view));
        return content;
    }

    void Glide(SceneObject content, Rect box, Rect view, float seconds)
    {
        if (goal is { } end)
        {
            var way = end - PlaceOf(content);
            bool there = way.Length() < 0.5f;
            Move(content, there ? way : way * (1 - MathF.Pow(Pull, seconds)));
            if (!there)
                return;
            var call = reached;
            Stop();
            call?.Invoke();
            return;
        }
        if (speed == default && !returning)
            return;
        var excess = Excess(box, view);
        if (excess.X != 0)
            speed.X = 0;
        if (excess.Y != 0)
            speed.Y = 0;
        Move(content, speed * seconds - excess * (excess.Length() < 0.5f ? 1 : 1 - MathF.Pow(Pull, seconds)));
        speed *= MathF.Pow(Friction, seconds);
        if (speed.Length() < 10)
            speed = default;
        returning = speed != default || excess != default;
    }

    /// <summary>Whether a finger that moves this way would move the content.</summary>
    internal bool Follows(Vector2 way)
    {
        if (!IsActive || Content is not { } content || content.GetComponent<DragScroll>() is { Enabled: false })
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
            if (Content is not { } content)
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
        Matrix3x2.Invert(ScreenSpace.PlaceOf(Object), out var back) && Panel.View.Contains(Vector2.Transform(point, back));
}

/// <summary>On the content of a scroll view: switched off, it keeps the content from being dragged.</summary>
public class DragScroll : Component;
