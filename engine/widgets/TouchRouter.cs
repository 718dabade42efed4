namespace Lanternfall.Engine;

/// <summary>
/// Brings the pointer and the keys to the widgets. A touch belongs to what lay topmost when it began, until
/// the finger goes up, a window comes over it, or it moves so far that a scroll view around takes it over. A button
/// that has been held for longer than a tap keeps it.
/// </summary>
internal sealed class TouchRouter
{
    /// <summary>Screen units that a finger may tremble.</summary>
    const float Tremble = 10;

    /// <summary>Seconds within which two clicks at one place are meant for one thing.</summary>
    const double DoubleClick = 0.25;

    readonly ScreenOrder<ITouchable> touchables = new(t => t.TouchDepth, visibleOnly: false);
    readonly ScreenOrder<IBackStop> backStops = new(t => t is Panel ? short.MinValue : 0, visibleOnly: false);

    ITouchable? held;
    ScrollView? scrolled;
    double heldSince;
    long openedBefore;
    Panel? front;
    long frontSince = -1;
    Vector2 start, last;
    (ITouchable? Thing, Vector2 Point, double Time) clicked;

    /// <summary>What typed text goes to.</summary>
    public TextInput? Focus { get; private set; }

    public void Run(Input input, SceneTree tree)
    {
        if (Focus != null && !Focus.IsActive)
            SetFocus(null);
        // Before a touch takes the keys away: it may have ended the last word.
        if (Focus != null)
            Focus.Edit(input);
        if (IsBuried(tree))
            LetGo();
        if (input.PressedNow)
            Press(input.Pointer, tree);
        else if (input.Pressed)
            Move(input.Pointer, tree.Clock);
        else if (input.ReleasedNow)
            Release(input.Pointer, tree.Clock);
        if (input.Wheel != 0 && Topmost(input.Pointer, tree) is { } under && ScrollAbove(under, new Vector2(0, input.Wheel), wheel: true) is { } view)
            view.Wheel(input.Wheel);
        if (input.BackNow)
            GoBack(input, tree);
    }

    public void SetFocus(TextInput? field)
    {
        if (Focus == field)
            return;
        var before = Focus;
        Focus = field;
        if (before != null)
            before.FocusChanged(false);
        if (field != null)
            field.FocusChanged(true);
    }

    void Press(Vector2 point, SceneTree tree)
    {
        (start, last, heldSince, openedBefore) = (point, point, tree.Clock.Now, tree.Screen.Opened);
        held = Topmost(point, tree);
        // The first click has opened or closed something there: the second isn't meant for what came in its place.
        if (clicked.Thing is { } before && held != before && tree.Clock.RealNow - clicked.Time < DoubleClick && (point - clicked.Point).Length() <= Tremble)
            held = null;
        SetFocus(held as TextInput);
        if (held is TouchArea area)
            area.Press();
        else if (held is IDraggable thing)
            thing.DragTo(point, first: true);
    }

    void Move(Vector2 point, Clock clock)
    {
        if (held is IDraggable thing)
            thing.DragTo(point, first: false);
        else if (scrolled != null)
            scrolled.Drag(point - last, clock.RealDelta);
        else if (held is not null && (point - start).Length() > Tremble && !HeldLong(clock) && ScrollAbove(held, point - start) is { } view)
        {
            scrolled = view;
            // Or a button that repeats would go on under the list.
            if (held is TouchArea area)
                area.Release();
            held = null;
            view.StartDrag();
        }
        last = point;
    }

    bool HeldLong(Clock clock) => held is TouchArea area && clock.Now - heldSince > area.Tap;

    void Release(Vector2 point, Clock clock)
    {
        var (area, view, tapped) = (held as TouchArea, scrolled, !HeldLong(clock));
        (held, scrolled) = (null, null);
        if (area is not null)
        {
            area.Release();
            if (tapped && area.IsActive && area.Covers(point, exactly: false))
            {
                clicked = (area, point, clock.RealNow);
                area.Click();
            }
        }
        if (view != null)
            view.EndDrag();
    }

    /// <summary>A window has come over the pressed area: nothing under it may act, or go on repeating.</summary>
    bool IsBuried(SceneTree tree)
    {
        if (held is not TouchArea { IsActive: true } area || tree.Screen.Opened == openedBefore)
            return false;
        openedBefore = tree.Screen.Opened;
        return area.Covers(start) && Topmost(start, tree) != held;
    }

    /// <summary>The end of the frame takes the pressed area away: its release comes first, while all that listens is there.</summary>
    public void LetGo(SceneTree tree)
    {
        if (held is TouchArea area && tree.WillEnd(area.Object))
            LetGo();
    }

    /// <summary>As if the finger went up, but without a click.</summary>
    public void LetGo()
    {
        var thing = held;
        held = null;
        if (thing is TouchArea area)
            area.Release();
    }

    public ITouchable? Topmost(Vector2 point, SceneTree tree)
    {
        tree.Layouts.RunBeforeReading();
        touchables.Collect(tree);
        ITouchable? found = null;
        int panel = -1;
        for (int i = touchables.Count - 1; i >= 0; i--)
        {
            ref readonly var item = ref touchables[i];
            // A near miss counts if nothing in the same panel is hit squarely.
            if (found is not null && item.Panel != panel)
                break;
            if (touchables.ClipOf(item) is { } clip && !clip.Contains(point) || tree.WillEnd(item.Thing.Object))
                continue;
            if (item.Thing.Covers(point, exactly: true))
            {
                found = item.Thing;
                break;
            }
            if (found is null && item.Thing.Covers(point, exactly: false))
                (found, panel) = (item.Thing, item.Panel);
        }
        touchables.Clear();
        return found;
    }

    /// <summary>PERF: asked in every frame, so the whole tree is searched only when a window has opened or the last answer has closed.</summary>
    public Panel? FrontWindow(SceneTree tree)
    {
        if (frontSince == tree.Screen.Opened && front is null or { IsActive: true })
            return front;
        (front, frontSince) = (null, tree.Screen.Opened);
        touchables.Collect(tree);
        for (int i = touchables.Count - 1; i >= 0 && front is null; i--)
            front = touchables[i].Thing is Panel { Modal: true, Motion: not PanelMotion.None } window ? window : null;
        touchables.Clear();
        return front;
    }

    /// <summary>The nearest scroll view around something that moves in this direction.</summary>
    static ScrollView? ScrollAbove(ITouchable thing, Vector2 way, bool wheel = false)
    {
        for (var at = thing.Object; at is not null; at = at.Parent)
            if (at.GetComponent<ScrollView>() is { } view && (view.Follows(way) || wheel && view.Follows(new Vector2(way.Y, 0))))
                return view;
        return null;
    }

    void GoBack(Input input, SceneTree tree)
    {
        if (Focus != null)
            SetFocus(null);
        else if (TopBackKey(tree) is { } top)
            top.OnBack.Run(top);
        else
            return;
        input.BackNow = false;
    }

    /// <summary>Null when a window without one lies above them all.</summary>
    BackKey? TopBackKey(SceneTree tree)
    {
        backStops.Collect(tree);
        IBackStop? top = null;
        for (int i = backStops.Count - 1; i >= 0 && top is null; i--)
            if (backStops[i].Thing is not Panel { Modal: false } and var stop && !tree.WillEnd(stop.Object))
                top = stop;
        backStops.Clear();
        return top as BackKey;
    }
}
