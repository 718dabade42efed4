namespace Lanternfall.Engine;

public abstract partial class Widget
{
    float? width, height;
    Vector2 pivot = new(0.5f, 0.5f);
    Vector2 size;
    bool everSettled;
    internal bool Unsettled;
    internal int TimesSettled;

    /// <summary>Null to be as wide as the content needs.</summary>
    public float? OwnWidth
    {
        get => width;
        set => Change(ref width, value);
    }

    /// <summary>Null to be as high as the content needs.</summary>
    public float? OwnHeight
    {
        get => height;
        set => Change(ref height, value);
    }

    [NotCopied]
    public float Width
    {
        get => Settled.X;
        set => OwnWidth = value;
    }

    [NotCopied]
    public float Height
    {
        get => Settled.Y;
        set => OwnHeight = value;
    }

    [NotCopied]
    public Vector2 Size
    {
        get => Settled;
        set => (Width, Height) = (value.X, value.Y);
    }

    /// <summary>0,0 lower left, 1,1 upper right: the point that stands at the object's place.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value)
                return;
            pivot = value;
            Unsettle();
            TellNeighbours();
        }
    }

    /// <summary>The widget's box in the space of its object.</summary>
    public Rect Area
    {
        get
        {
            var size = Settled;
            return new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>Says what the sides need that are null: those are as long as the content.</summary>
    protected virtual Vector2 Fit(float? width, float? height) => default;

    /// <summary>Whether size or place follow the widget around this one.</summary>
    internal virtual bool FollowsAround => Object.GetComponent<Anchor>() is not null;

    private protected bool FittedWidth => width is null && Object.GetComponent<Anchor>() is not { Left: not null, Right: not null };
    private protected bool FittedHeight => height is null && Object.GetComponent<Anchor>() is not { Top: not null, Bottom: not null };

    /// <summary>Size and place are worked out anew before anybody reads or draws them.</summary>
    protected internal void Unsettle()
    {
        // A constructor may set sizes before there is an object.
        if (Object is not null)
            Object.Tree.Layouts.Add(this);
    }

    protected override void OnCreated() => Unsettle();

    Vector2 Settled
    {
        get
        {
            if (!everSettled)
                Unsettle();
            Object.Tree.Layouts.RunBeforeReading();
            return size;
        }
    }

    void Change(ref float? side, float? value)
    {
        if (side == value)
            return;
        side = value;
        Unsettle();
    }

    /// <summary>Called by the layout pass.</summary>
    internal void Settle()
    {
        everSettled = true;
        var anchor = Object.GetComponent<Anchor>();
        var above = Object.Parent;
        var around = anchor is null ? default : BoxAround(above);
        bool freeX = true, freeY = true;
        if (above is not null && above.GetComponent<Layout>() is { } placing && placing.Takes(Object))
        {
            around = placing.Inside(around);
            freeX = freeY = false;
        }
        else if (above is not null && above.GetComponent<ScrollView>() is { } scrolling && scrolling.Content == Object)
            (freeX, freeY) = (!scrolling.Horizontal, !scrolling.Vertical);
        var scale = Object.LocalScale;
        float? w = (anchor is null ? null : anchor.WidthIn(around) / scale.X) ?? width;
        float? h = (anchor is null ? null : anchor.HeightIn(around) / scale.Y) ?? height;
        var fit = Object.GetComponent<Layout>() is { } layout ? layout.Arrange(w, h, pivot) : Fit(w, h);
        var before = size;
        size = new Vector2(w ?? fit.X, h ?? fit.Y);
        if (anchor is not null)
            Object.LocalPosition = anchor.PlaceIn(around, size * new Vector2(scale.X, scale.Y), pivot, Object.LocalPosition, freeX, freeY);
        if (size != before)
            TellNeighbours();
    }

    /// <summary>A layout gives its items their share, as drawn in its own space.</summary>
    internal void SizeInLayout(float? width, float? height)
    {
        if (width is { } w)
            Width = w / Object.LocalScale.X;
        if (height is { } h)
            Height = h / Object.LocalScale.Y;
    }

    void TellNeighbours()
    {
        for (int i = 0; i < Object.ChildCount; i++)
            AroundChanged(Object.Child(i));
        ContentChanged(Object.Parent);
    }

    /// <summary>The widget around an object has another size, or is another one.</summary>
    internal static void AroundChanged(SceneObject thing)
    {
        if (thing.GetComponent<Widget>() is { } widget)
        {
            if (widget.FollowsAround)
                widget.Unsettle();
            return;
        }
        for (int i = 0; i < thing.ChildCount; i++)
            AroundChanged(thing.Child(i));
    }

    /// <summary>Something directly below <paramref name="at"/> came, went, was switched or got another size.</summary>
    internal static void ContentChanged(SceneObject? at)
    {
        for (; at is not null; at = at.Parent)
            if (at.GetComponent<Widget>() is { } widget)
            {
                if (at.GetComponent<Layout>() is not null)
                    widget.Unsettle();
                return;
            }
    }

    /// <summary>The box of the nearest widget at or above an object, in that object's space.</summary>
    private protected static Rect BoxAround(SceneObject? at)
    {
        if (at is null)
            return default;
        if (at.GetComponent<Widget>() is { } widget)
            return widget.Area;
        var box = BoxAround(at.Parent);
        var (place, scale) = (at.LocalPosition, at.LocalScale);
        return new Rect((box.X - place.X) / scale.X, (box.Y - place.Y) / scale.Y, box.Width / scale.X, box.Height / scale.Y);
    }

    /// <summary>What an object and the things below it take up, in the space of its parent.</summary>
    public static Rect BoxOf(SceneObject thing)
    {
        Rect? box = null;
        if (thing.GetComponent<Widget>() is { } widget)
            box = widget.Area;
        else
            for (int i = 0; i < thing.ChildCount; i++)
                if (thing.Child(i) is { ActiveSelf: true } child)
                    box = box is { } first ? first.With(BoxOf(child)) : BoxOf(child);
        var (at, scale) = (thing.LocalPosition, thing.LocalScale);
        var own = box ?? default;
        return new Rect(at.X + own.X * scale.X, at.Y + own.Y * scale.Y, own.Width * scale.X, own.Height * scale.Y);
    }
}
