namespace Lanternfall.Engine;

/// <summary>A plain rectangle in the widget's colour.</summary>
public class Box : Widget
{
    protected override void Draw(DrawList list) => list.Box(Area, Color);
}
