namespace Lanternfall.Engine;

/// <summary>
/// Draws the user interface: panels by depth and age, in each its items. The last picture of a window that
/// has been closed is drawn on while it fades.
/// </summary>
internal sealed class ScreenView(SceneTree tree)
{
    const float FadeTime = 0.12f, FadeScale = 0.96f;

    /// <summary>A part of the last frame that belongs to a window.</summary>
    record struct Span(Panel Window, int First, int Count);

    sealed record Leaving(Panel Window, Vector2 Middle, double Since, QuadBuffer Picture);

    readonly ScreenOrder<IScreenItem> order = new(item => item.Depth, visibleOnly: true);
    readonly List<Span> spans = [];
    readonly List<Leaving> leaving = [];
    DrawList? drawn;
    Vector2 drawnSize;

    /// <summary>Grows with each window that opens, and with each new panel.</summary>
    public long Opened { get; set; }

    public void Draw(DrawList list)
    {
        // In a window of another size they would stand in a wrong place.
        if (drawn != list || drawnSize != list.Size)
            leaving.Clear();
        (drawn, drawnSize) = (list, list.Size);
        spans.Clear();
        tree.Layouts.RunBeforeReading();
        order.Collect(tree);
        for (int i = FindLowestSeen(list); i < order.Count; i++)
        {
            ref readonly var item = ref order[i];
            int first = list.Mark;
            list.Place = ScreenSpace.PlaceOf(item.Thing.Object) * item.Shift;
            list.Alpha = item.Alpha;
            list.Clip = order.ClipOf(item);
            Draw(item.Thing, list);
            if (order.WindowOf(item) is { } window)
                Remember(window, first, list.Mark - first);
        }
        order.Clear();
        (list.Place, list.Alpha, list.Clip) = (Matrix3x2.Identity, 1, null);
        DrawLeaving(list);
    }

    /// <summary>What lies below a panel that hides the whole screen isn't drawn, nor is the world.</summary>
    int FindLowestSeen(DrawList list)
    {
        for (int i = order.Count - 1; i >= 0; i--)
            if (order[i] is { Thing: Panel { Dim: { A: >= 1 } ground }, Alpha: >= 1 })
            {
                list.StartAnew(ground);
                return i + 1;
            }
        return 0;
    }

    /// <summary>A picture that can't be read leaves out its widget, not the frame.</summary>
    static void Draw(IScreenItem item, DrawList list)
    {
        try
        {
            item.Draw(list);
        }
        catch (Exception fault)
        {
            Log.Once(LogLevel.Error, $"{item} :: draw :: {fault}");
        }
    }

    void Remember(Panel window, int first, int count)
    {
        if (spans.Count > 0 && spans[^1] is var last && ReferenceEquals(last.Window, window) && last.First + last.Count == first)
            spans[^1] = last with { Count = last.Count + count };
        else
            spans.Add(new Span(window, first, count));
    }

    void DrawLeaving(DrawList list)
    {
        for (int i = leaving.Count - 1; i >= 0; i--)
        {
            float share = (float)(tree.Clock.RealNow - leaving[i].Since) / FadeTime;
            if (share is < 0 or >= 1)
            {
                leaving.RemoveAt(i);
                continue;
            }
            list.Alpha = 1 - share;
            list.Replay(leaving[i].Picture, leaving[i].Middle, float.Lerp(1, FadeScale, share));
        }
        list.Alpha = 1;
    }

    /// <summary>Called while the last frame's picture is still there.</summary>
    public void SeeOff(Panel window)
    {
        if (drawn is null)
            return;
        var picture = new QuadBuffer();
        foreach (var span in spans)
            if (ReferenceEquals(span.Window, window))
                drawn.Keep(span.First, span.Count, picture);
        if (picture.Count > 0)
            leaving.Add(new Leaving(window, ScreenSpace.PlaceOf(window.Object).Translation, tree.Clock.RealNow, picture));
    }

    /// <summary>
    /// False for a window that wasn't there in the last frame. A full screen may make way for another one of its kind: if both
    /// faded, what lies below would shine through.
    /// </summary>
    public bool TakeBack(Panel window) =>
        leaving.RemoveAll(l => l.Since == tree.Clock.RealNow && (ReferenceEquals(l.Window, window) || AreAlike(l.Window, window))) > 0;

    static bool AreAlike(Panel old, Panel window) =>
        window is { Motion: PanelMotion.Screen, Object.Template: { } template } && old.Object.Template == template;
}
