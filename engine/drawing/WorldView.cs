namespace Lanternfall.Engine;

/// <summary>Draws the world flat, as its cameras see it, see <see cref="FlatView"/>.</summary>
internal sealed class WorldView(ITextures textures)
{
    readonly WorldItems items = new();
    readonly BackdropLayers backdrops = new(textures);

    /// <summary>Scenery that is still being drawn in the background.</summary>
    public int Pending => backdrops.Pending;

    /// <summary>Where the player listens from: the middle of the picture.</summary>
    public Vector3 Ear { get; private set; }

    public void Draw(SceneTree tree, DrawList list)
    {
        backdrops.StartFrame();
        items.Collect(tree);
        int seen = 0;
        Camera? leading = null;
        foreach (var camera in items.Cameras)
        {
            seen |= camera.Mask;
            // The camera that sees ordinary things gives the view; others only add layers.
            if (leading is null || (leading.Mask & 1) == 0 && (camera.Mask & 1) != 0)
                leading = camera;
        }
        if (leading is not null)
            Ear = leading.Object.Position;
        if (leading is not null && seen != 0)
            Draw(list, FlatView.Of(leading, leading.Object.DrawnPosition), seen);
        items.Clear();
    }

    void Draw(DrawList list, FlatView view, int seen)
    {
        bool Sees(Component component) => (seen >> component.Object.Layer & 1) != 0;

        var scenery = items.Backdrops.Find(Sees) is { } backdrop ? backdrop.Scenery : "";
        backdrops.Draw(list, scenery, 0, 4, view);
        foreach (ref readonly var item in items.All)
            if (item.Thing is Figure figure && Sees(figure))
                figure.DrawShadow(list, PlaceOf(figure.Object, view));
        foreach (ref readonly var item in items.All)
        {
            if (!Sees((Component)item.Thing))
                continue;
            list.Place = PlaceOf(item.Thing.Object, view);
            list.Alpha = item.Alpha;
            item.Thing.Draw(list);
        }
        list.Alpha = 1;
        backdrops.Draw(list, scenery, 4, 5, view);
    }

    /// <summary>
    /// Takes screen units of a thing, as it would be drawn in a panel, to the picture of the world. Tilts are
    /// left out; what is turned to the left is mirrored.
    /// </summary>
    static Matrix3x2 PlaceOf(SceneObject thing, in FlatView view)
    {
        var m = thing.WorldMatrix;
        var scale = Vector3.Abs(thing.WorldScale) * view.Zoom;
        float side = m.M33 < 0 ? -1 : 1;
        var at = view.ToScreen(thing.DrawnPosition);
        return Matrix3x2.CreateScale(scale.X * side, scale.Y) * Matrix3x2.CreateRotation(MathF.Atan2(m.M12 * side, m.M11 * side)) * Matrix3x2.CreateTranslation(at);
    }
}
