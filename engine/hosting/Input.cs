namespace Lanternfall.Engine;

/// <summary>Pointer and keys of the frame. The host writes them, the widgets' touch routing reads them.</summary>
public sealed class Input
{
    bool wasPressed;

    /// <summary>In screen units: x = 0 in the middle, y up, 720 units high.</summary>
    public Vector2 Pointer { get; set; }
    public bool Pressed { get; set; }

    /// <summary>True only in the frame in which the pointer went down.</summary>
    public bool PressedNow { get; private set; }
    internal bool ReleasedNow { get; private set; }

    /// <summary>Notches in this frame, up positive.</summary>
    public float Wheel { get; set; }

    /// <summary>True only in the frame in which the back key was released, and only if no widget has used it.</summary>
    public bool BackNow { get; set; }

    /// <summary>Text typed in this frame.</summary>
    public string Typed { get; set; } = "";

    /// <summary>A word in the making, which an input method may still change.</summary>
    public string Composed { get; set; } = "";

    /// <summary>Where the next letter goes, in screen units.</summary>
    internal Rect Caret { get; set; }

    /// <summary>Editing keys of this frame.</summary>
    public List<EditKey> Keys { get; } = [];

    internal TouchRouter Touches { get; } = new();

    /// <summary>Whether a touch at the pointer would reach a widget.</summary>
    public bool OverWidget => Touches.Topmost(Pointer, Host.Current.Tree) is not null;

    /// <summary>The window or screen that lies over all others: a touch beside it reaches nothing.</summary>
    public Panel? FrontWindow => Touches.FrontWindow(Host.Current.Tree);

    internal void Dispatch(SceneTree tree)
    {
        (PressedNow, ReleasedNow) = (Pressed && !wasPressed, !Pressed && wasPressed);
        wasPressed = Pressed;
        Touches.Run(this, tree);
    }

    internal void EndFrame()
    {
        BackNow = false;
        Wheel = 0;
        Typed = "";
        Keys.Clear();
    }
}

public enum EditKey { Left, Right, Home, End, SelectLeft, SelectRight, SelectHome, SelectEnd, SelectAll, Backspace, Delete, Enter, Copy, Cut, Paste }
