using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>A finger on the glass: it touches places, and what lies on top there gets the touch.</summary>
sealed class Finger(HeadlessHost host)
{
    /// <summary>False when something covers the area, or when it lies outside of its list.</summary>
    public bool Reaches(TouchArea area) => host.Input.Touches.Topmost(PlaceOf(area), host.Tree) == (object)area;

    public static Vector2 PlaceOf(TouchArea area) => Vector2.Transform(area.Box.Center, ScreenSpace.PlaceOf(area.Object));

    /// <param name="held">Seconds until it lets go.</param>
    /// <param name="drag">How far it moves meanwhile.</param>
    public void Press(TouchArea area, double held = 0, Vector2 drag = default)
    {
        (host.Input.Pointer, host.Input.Pressed) = (PlaceOf(area), true);
        host.Frame();
        host.Input.Pointer += drag;
        if (held > 0)
            host.Run(held);
        host.Input.Pressed = false;
        host.Frame();
    }

    /// <summary>The other half of a double click: the same place, whatever lies there now.</summary>
    public void PressAgain()
    {
        host.Input.Pressed = true;
        host.Frame();
        host.Input.Pressed = false;
        host.Frame();
    }

    public void Back()
    {
        host.Input.BackNow = true;
        host.Frame();
    }
}
