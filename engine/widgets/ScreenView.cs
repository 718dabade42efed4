namespace Lanternfall.Engine;

/// <summary>Draws the user interface: panels by depth and age, in each its items.</summary>
internal static class ScreenView
{
    static readonly ScreenOrder<IScreenItem> order = new(item => item.Depth, visibleOnly: true);

    public static void Draw(SceneTree tree, DrawList list)
    {
        tree.Layouts.RunBeforeReading();
        order.Collect(tree);
        for (int i = 0; i < order.Count; i++)
        {
            ref readonly var item = ref order[i];
            list.Place = ScreenSpace.PlaceOf(item.Thing.Object) * item.Shift;
            list.Alpha = item.Alpha;
            list.Clip = order.ClipOf(item);
            item.Thing.Draw(list);
        }
        order.Clear();
        (list.Place, list.Alpha, list.Clip) = (Matrix3x2.Identity, 1, null);
    }
}
