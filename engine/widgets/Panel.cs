namespace Lanternfall.Engine;

/// <summary>
/// Widgets that are drawn together. Panels draw by depth, then by age; one without a depth of its own lies 1 above the
/// panel around it. With a view size it cuts off what reaches over it, nested panels included.
/// </summary>
public class Panel : Component, ITouchable, IBackStop, IScreenItem, IShifting
{
    /// <summary>Null to follow the panel around.</summary>
    public int? OwnDepth { get; set; }

    /// <summary>Null to cut as <see cref="Cuts"/> says.</summary>
    public float? OwnViewWidth { get; set; }

    /// <inheritdoc cref="OwnViewWidth"/>
    public float? OwnViewHeight { get; set; }

    [NotCopied]
    public int Depth
    {
        get => OwnDepth ?? (Object.Parent is { } above && above.GetComponentAbove<Panel>() is { } around ? around.Depth + 1 : 0);
        set => OwnDepth = value;
    }

    public float Alpha { get; set; } = 1;

    /// <summary>Cuts at the box of the widget on the same object, unless a view size is set.</summary>
    public bool Cuts { get; set; }

    /// <summary>0 for no cutting.</summary>
    [NotCopied]
    public float ViewWidth
    {
        get => View.Width;
        set => OwnViewWidth = value;
    }

    /// <inheritdoc cref="ViewWidth"/>
    [NotCopied]
    public float ViewHeight
    {
        get => View.Height;
        set => OwnViewHeight = value;
    }

    /// <summary>What lies below gets no touch and no back key.</summary>
    public bool Modal { get; set; }

    /// <summary>Covers the whole screen below the panel.</summary>
    public Color Dim { get; set; } = Color.Clear;

    /// <summary>How it comes and goes. The game switches it at once; only its picture takes time.</summary>
    public PanelMotion Motion { get; set; }

    double opened = double.NegativeInfinity;

    /// <summary>A window that opens again lies over those that were open before; other panels keep the order of their making.</summary>
    internal long Since { get; private set; }

    protected override void OnEnabled()
    {
        Since = Modal || Since == 0 ? ++Object.Tree.Screen.Opened : Since;
        // Switched off and on within a frame, it was never away.
        if (Motion != PanelMotion.None && !Object.Tree.Screen.TakeBack(this))
            opened = Object.Tree.Clock.RealNow;
    }

    protected override void OnDisabled()
    {
        if (Motion != PanelMotion.None)
            Object.Tree.Screen.SeeOff(this);
    }

    void IShifting.Shift(ref Matrix3x2 shift, ref float alpha)
    {
        const float windowTime = 0.18f, screenTime = 0.2f, rise = 24;
        float time = (float)(Object.Tree.Clock.RealNow - opened);
        if (Motion == PanelMotion.Window && time < windowTime)
        {
            alpha *= MathF.Min(1, time / windowTime * 1.5f);
            shift = Matrix3x2.CreateScale(float.Lerp(0.92f, 1, Ease.Back.At(time / windowTime)), ScreenSpace.PlaceOf(Object).Translation) * shift;
        }
        else if (Motion == PanelMotion.Screen && time < screenTime)
        {
            alpha *= time / screenTime;
            shift = Matrix3x2.CreateTranslation(0, -rise * (1 - Ease.Out.At(time / screenTime))) * shift;
        }
    }

    /// <summary>What is seen, in the space of the object.</summary>
    internal Rect View
    {
        get
        {
            var box = Cuts && Object.GetComponent<Widget>() is { } widget ? widget.Area : default;
            if (OwnViewWidth is { } width)
                box = box with { X = -width / 2, Width = width };
            if (OwnViewHeight is { } height)
                box = box with { Y = -height / 2, Height = height };
            return box;
        }
    }

    // Below everything else that the panel holds.
    int ITouchable.TouchDepth => short.MinValue;
    int IScreenItem.Depth => short.MinValue;
    Widget? IScreenItem.DrawnAfter => null;

    bool ITouchable.Covers(Vector2 point, bool exactly) => Modal;

    void IScreenItem.Draw(DrawList list)
    {
        if (Dim.A == 0)
            return;
        list.Place = Matrix3x2.Identity;
        list.Clip = null;
        list.Box(Everything, Dim);
    }

    /// <summary>More than any window shows.</summary>
    static readonly Rect Everything = new(-4000, -4000, 8000, 8000);
}

public enum PanelMotion
{
    None,

    /// <summary>Grows a little over its size; leaves a little smaller.</summary>
    Window,

    /// <summary>Rises into place.</summary>
    Screen,
}
