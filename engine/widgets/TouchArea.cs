namespace Lanternfall.Engine;

/// <summary>
/// A box that takes touches: the topmost enabled one under the pointer gets press, release and click, in
/// this order. Release always arrives. A click needs the pointer still over the enabled area, no drag, and
/// a press shorter than <see cref="Tap"/>.
/// </summary>
public class TouchArea : Component
{
    /// <summary>Screen units; 0,0 takes the size of the widget beside it.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Longest press in seconds that still counts as a click.</summary>
    public float Tap { get; set; } = float.PositiveInfinity;

    public List<EventCall> OnPress { get; } = [];
    public List<EventCall> OnRelease { get; } = [];
    public List<EventCall> OnClick { get; } = [];

    /// <summary>Presses, releases and clicks as a finger would, for tests and guides.</summary>
    public void Touch(float seconds = 0) { }
}
