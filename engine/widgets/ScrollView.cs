namespace Lanternfall.Engine;

/// <summary>Moves the content of its panel by drag, with inertia, and by wheel.</summary>
public class ScrollView : Component
{
    public Panel Panel => Object.GetComponent<Panel>()!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    public event Action? DragStarted;
    public event Action? DragFinished;

    public void ResetPosition() { }

    /// <summary>Moves the content by exactly this much: +y shows lower rows, -x shows right ones.</summary>
    public void MoveBy(Vector2 distance) { }

    protected void RaiseDragStarted() => DragStarted?.Invoke();
    protected void RaiseDragFinished() => DragFinished?.Invoke();
}

/// <summary>Lets a touch area on scrolled content drag the view around it.</summary>
public class DragScroll : Component;
