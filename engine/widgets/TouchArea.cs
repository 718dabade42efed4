namespace Lanternfall.Engine;

/// <summary>
/// A box that takes touches: the topmost enabled one under the pointer gets press, release and click, in
/// this order. Release always arrives. A click needs the pointer still over the enabled area, no drag, and
/// a press shorter than <see cref="Tap"/>.
/// </summary>
public class TouchArea : Component, ITouchable
{
    /// <summary>A finger covers that much: smaller things have an invisible margin.</summary>
    const float Finger = 44;

    /// <summary>Screen units; 0,0 takes the size of the widget beside it.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Longest press in seconds of game time that still counts as a click.</summary>
    public float Tap { get; set; } = float.PositiveInfinity;

    public List<EventCall> OnPress { get; } = [];
    public List<EventCall> OnRelease { get; } = [];
    public List<EventCall> OnClick { get; } = [];

    /// <summary>The same for code; called before the lists.</summary>
    public event Action? Pressed;
    public event Action? Released;
    public event Action? Clicked;

    public bool IsPressed { get; private set; }

    /// <summary>Presses, releases and clicks as a finger would, for tests and guides.</summary>
    public void Touch(float seconds = 0)
    {
        if (!IsActive)
            return;
        Press();
        Release();
        if (IsActive && seconds <= Tap)
            Click();
    }

    internal virtual void Press()
    {
        IsPressed = true;
        Pressed.Raise(this, nameof(Pressed));
        OnPress.Run(this);
    }

    internal virtual void Release()
    {
        IsPressed = false;
        Released.Raise(this, nameof(Released));
        OnRelease.Run(this);
    }

    internal void Click()
    {
        Clicked.Raise(this, nameof(Clicked));
        OnClick.Run(this);
    }

    int ITouchable.TouchDepth => Object.GetComponent<Widget>() is { } widget ? widget.Depth : 0;

    /// <summary>In the space of the object.</summary>
    internal Rect Box
    {
        get
        {
            if (Size != default)
                return new Rect(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);
            return Object.GetComponent<Widget>() is { } widget ? widget.Area : default;
        }
    }

    public bool Covers(Vector2 point, bool exactly = true)
    {
        if (ScreenSpace.InSpaceOf(Object, point) is not { } own)
            return false;
        var box = Box;
        if (!exactly)
        {
            var scale = Object.WorldScale * ScreenSpace.UnitsPerWorld;
            float x = MathF.Max(0, Finger / scale.X - box.Width) / 2, y = MathF.Max(0, Finger / scale.Y - box.Height) / 2;
            box = new Rect(box.X - x, box.Y - y, box.Width + 2 * x, box.Height + 2 * y);
        }
        return box.Contains(own);
    }
}
