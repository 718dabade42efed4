namespace Lanternfall.Engine;

/// <summary>
/// A widget that shows nothing itself: it gives what lies in it a size to hold on to. Without a size of its
/// own it reaches to the edges of the widget around it.
/// </summary>
public class Group : Widget
{
    internal override bool FollowsAround => true;

    protected override Vector2 Fit(float? width, float? height)
    {
        var around = BoxAround(Object.Parent);
        var held = Object.GetComponent<Anchor>() is { } anchor ? anchor.Margin : default;
        return new Vector2(around.Width - held.Left - held.Right, around.Height - held.Top - held.Bottom) / new Vector2(Object.LocalScale.X, Object.LocalScale.Y);
    }
}
