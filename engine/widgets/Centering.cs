namespace Lanternfall.Engine;

/// <summary>
/// On the content of a scroll view: brings one of its items into the middle, the nearest one after each drag.
/// </summary>
public class Centering : Component
{
    /// <summary>Seconds of the finger's last movement that count when the nearest item is chosen.</summary>
    const float LookAhead = 0.2f;

    ScrollView? view;

    public SceneObject? Centered { get; private set; }

    /// <summary>An item has been chosen and begins to move; it may stand in the middle already.</summary>
    public event Action<SceneObject>? Chosen;

    /// <summary>The item stands in the middle.</summary>
    public event Action? Finished;

    protected override void OnEnabled()
    {
        view = Object.GetComponentAbove<ScrollView>();
        if (view is not null)
            view.DragFinished += CenterNearest;
    }

    protected override void OnDisabled()
    {
        if (view is not null)
            view.DragFinished -= CenterNearest;
    }

    public void CenterOn(SceneObject item)
    {
        if (view == null)
            return;
        view.UpToDate();
        Centered = item;
        Chosen?.Invoke(item);
        view.GlideBy(WayTo(item), () => Finished.Raise(this, nameof(Finished)));
    }

    /// <summary>Goes on to the item so many places further.</summary>
    internal void Turn(int places)
    {
        int next = (Centered == null ? 0 : Centered.SiblingIndex) + places;
        if (next >= 0 && next < Object.ChildCount)
            CenterOn(Object.Child(next));
    }

    void CenterNearest()
    {
        SceneObject? nearest = null;
        float best = float.PositiveInfinity;
        foreach (var item in Object.Children)
            if (item.ActiveSelf && (WayTo(item) - view!.Speed * LookAhead).Length() is var way && way < best)
                (nearest, best) = (item, way);
        if (nearest is not null)
            CenterOn(nearest);
    }

    /// <summary>How far the content must move, in the space of the view.</summary>
    Vector2 WayTo(SceneObject item)
    {
        var middle = Widget.BoxOf(item).Center;
        for (var at = item.Parent!; at != view!.Object; at = at.Parent!)
            middle = middle * new Vector2(at.LocalScale.X, at.LocalScale.Y) + new Vector2(at.LocalPosition.X, at.LocalPosition.Y);
        var way = view.Panel.View.Center - middle;
        return new Vector2(view.Horizontal ? way.X : 0, view.Vertical ? way.Y : 0);
    }
}
