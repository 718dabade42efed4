namespace Lanternfall.Engine;

/// <summary>Where items stand that need less room than there is.</summary>
public enum StackAlign { Middle, Start, End }

/// <summary>
/// Places its active children in their order; again by itself when children come, go, are switched or get
/// another size. Another scale moves no neighbours, or they would dance with every pulse. A child whose
/// <see cref="Anchor"/> holds an edge keeps its place in that direction, counted from the <see cref="Inset"/>;
/// one that holds edges both ways is no item. The widget beside it, if it has no size of its own, becomes as
/// large as the items need.
/// </summary>
public abstract class Layout : Component
{
    readonly List<SceneObject> shown = [];
    StackAlign align;
    Margins inset;

    public StackAlign Align
    {
        get => align;
        set => Change(ref align, value);
    }

    /// <summary>Free room between the items and the edges.</summary>
    public Margins Inset
    {
        get => inset;
        set => Change(ref inset, value);
    }

    /// <summary>Lays out within the call.</summary>
    public void LayOutNow()
    {
        Box.Unsettle();
        Object.Tree.Layouts.RunBeforeReading();
    }

    /// <summary>Lays out in this frame's layout pass, or the next one's.</summary>
    public void LayOutLater() => Box.Unsettle();

    public IReadOnlyList<SceneObject> Items => Object.Children;

    /// <summary>Removes all children at once.</summary>
    public void Clear()
    {
        while (Object.ChildCount > 0)
            Object.Child(Object.ChildCount - 1).Remove();
    }

    protected override void OnCreated() => Box.Unsettle();

    Widget Box => Object.GetComponent<Widget>() ?? Object.AddComponent<Group>();

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (Object is not null && Object.GetComponent<Widget>() is { } widget)
            widget.Unsettle();
    }

    /// <summary>The room that is left for items in a box.</summary>
    internal Rect Inside(Rect box) =>
        new(box.X + inset.Left, box.Y + inset.Bottom, box.Width - inset.Left - inset.Right, box.Height - inset.Top - inset.Bottom);

    /// <summary>Places the items and says how large a box they need.</summary>
    internal Vector2 Arrange(float? width, float? height, Vector2 pivot)
    {
        shown.Clear();
        for (int i = 0; i < Object.ChildCount; i++)
            if (Object.Child(i) is { ActiveSelf: true } child && Takes(child))
                shown.Add(child);
        var rim = new Vector2(inset.Left + inset.Right, inset.Top + inset.Bottom);
        var needed = Measure(shown, width - rim.X, height - rim.Y);
        var size = new Vector2(width ?? needed.X + rim.X, height ?? needed.Y + rim.Y);
        Place(shown, Inside(new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y)), needed);
        shown.Clear();
        return size;
    }

    /// <summary>False for what only lies over the items, like a dot on a corner.</summary>
    internal virtual bool Takes(SceneObject item) => item.GetComponent<Anchor>() is not { HoldsX: true, HoldsY: true };

    private protected abstract Vector2 Measure(List<SceneObject> items, float? width, float? height);

    /// <param name="needed">What <see cref="Measure"/> has answered.</param>
    private protected abstract void Place(List<SceneObject> items, Rect room, Vector2 needed);

    /// <summary>How much of the spare room lies before the items.</summary>
    private protected float Before => align switch { StackAlign.Start => 0, StackAlign.End => 1, _ => 0.5f };

    /// <summary>Upper left corner of a block in the room.</summary>
    private protected Vector2 CornerIn(Rect room, Vector2 block) =>
        new(room.X + (room.Width - block.X) * Before, room.Top - (room.Height - block.Y) * Before);

    /// <summary>Moves an item so that the point of its box given by <paramref name="pivot"/> stands at <paramref name="at"/>.</summary>
    private protected static void Put(SceneObject item, Vector2 at, Vector2 pivot)
    {
        var box = Widget.BoxOf(item);
        var anchor = item.GetComponent<Anchor>();
        var place = item.LocalPosition;
        if (anchor is not { HoldsX: true })
            place.X += at.X - box.X - pivot.X * box.Width;
        if (anchor is not { HoldsY: true })
            place.Y += at.Y - box.Y - pivot.Y * box.Height;
        item.LocalPosition = place;
    }
}
