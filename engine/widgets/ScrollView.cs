namespace Lanternfall.Engine;

/// <summary>
/// Shows a part of its first child, the content, which is moved by drag, with inertia, and by wheel. Other
/// children stay: a <see cref="ScrollBar"/>, an arrow, the words for an empty list. Content that fits stays at its start, or in the middle.
/// </summary>
public partial class ScrollView : Component
{
    /// <summary>Shares of speed that are left after a second of gliding, and of a stretch beyond the end after a second of return.</summary>
    const float Friction = 0.03f, Pull = 0.000001f;

    Vector2 speed;
    Vector2? goal;
    Action? reached;
    bool dragging, touched, returning;
    Vector2 lastPlace;
    Rect lastBox, lastView;

    public Panel Panel => Object.GetComponent<Panel>()!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Content that is lower than the view stands in its middle.</summary>
    public bool Centered { get; set; }

    public SceneObject? Content
    {
        get
        {
            for (int i = 0; i < Object.ChildCount; i++)
                if (Object.Child(i) is var child && child.GetComponent<ScrollBar>() is null)
                    return child;
            return null;
        }
    }

    protected override void OnCreated() => Panel.Cuts = true;

    // A glide goes on when the view comes back: somebody may wait for its end.
    protected override void OnDisabled() => (speed, dragging) = (default, false);

    /// <summary>Brings the start of the content into view: its upper and left end.</summary>
    public void ResetPosition()
    {
        Stop();
        touched = false;
        if (UpToDate() is { } content)
            Move(content, StartShift(Widget.BoxOf(content), Panel.View));
    }

    /// <summary>Brings the end of the content into view, where what was said last stands.</summary>
    public void ShowEnd()
    {
        UpToDate();
        JumpTo(1);
        KeepInside();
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

    /// <summary>
    /// Glides until the content has moved by that much, then calls back; at once when there is no way to go.
    /// A drag or another move on the way ends it without a call.
    /// </summary>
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
        new(Horizontal ? view.X - content.X : 0,
            Vertical ? view.Top - content.Top - (Centered ? MathF.Max(0, view.Height - content.Height) / 2 : 0) : 0);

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
}
