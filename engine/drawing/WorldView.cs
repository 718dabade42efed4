namespace Lanternfall.Engine;

/// <summary>Draws the world flat, as its cameras see it, see <see cref="FlatView"/>.</summary>
internal sealed class WorldView(ITextures textures)
{
    static readonly int screenMask = Layers.Mask("UI");

    readonly WorldItems items = new();
    readonly BackdropPlanes backdrops = new(textures);
    string shownScenery = "";
    Color dust = Color.White;

    /// <summary>Scenery that is still being drawn in the background.</summary>
    public int Pending => backdrops.Pending;

    /// <summary>How far the camera of the user interface has been shaken, in screen units.</summary>
    public Vector2 ScreenShake { get; private set; }

    /// <summary>Where the player listens from: the middle of the picture.</summary>
    public Vector3 Ear { get; private set; }

    public void Draw(SceneTree tree, DrawList list)
    {
        backdrops.StartFrame();
        items.Collect(tree);
        int seen = 0;
        Camera? leading = null;
        ScreenShake = default;
        foreach (var camera in items.Cameras)
        {
            seen |= camera.Mask;
            if (camera.Mask == screenMask)
                ScreenShake = new Vector2(Soft(camera.Object.LocalPosition.X), Soft(camera.Object.LocalPosition.Y)) * -ScreenSpace.UnitsPerWorld;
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

    static float Soft(float shift) => FlatView.Soft(shift, 0.06f);

    void Draw(DrawList list, FlatView view, int seen)
    {
        bool Sees(Component component) => (seen >> component.Object.Layer & 1) != 0;

        string scenery = "";
        foreach (var backdrop in items.Backdrops)
            if (Sees(backdrop))
                scenery = backdrop.Scenery;
        if (scenery != shownScenery)
            dust = Effect.DustOf(shownScenery = scenery, Host.Current.Resources);
        list.Dust = dust;
        var (shaking, veil) = (default(Vector2), Color.Clear);
        foreach (ref readonly var item in items.All)
            if (item.Thing is Particles particles && Sees(particles))
            {
                particles.TouchFigures(items.All);
                // The stronger one wins.
                shaking = particles.Shaking is var shake && shake.LengthSquared() > shaking.LengthSquared() ? shake : shaking;
                veil = particles.Veil is var dim && dim.A > veil.A ? dim : veil;
            }
        view = view with { CameraX = view.CameraX + shaking.X / view.Unit, Shake = view.Shake + shaking.Y / view.Unit };

        backdrops.Draw(list, scenery, 0, 4, view);
        list.StartBatch();
        list.Place = Matrix3x2.Identity;
        list.Box(ScreenSpace.Area, veil);
        foreach (ref readonly var item in items.All)
        {
            if (item.Thing is Figure figure && Sees(figure))
                figure.DrawShadow(list, PlaceOf(figure.Object, view));
            else if (item.Thing is Particles particles && Sees(particles))
            {
                if (particles.Caster != null)
                    particles.CasterOnScreen = view.ToScreen(particles.Caster.DrawnPosition);
                list.Place = PlaceOf(particles.Object, view);
                particles.DrawBehind(list);
            }
        }
        foreach (ref readonly var item in items.All)
        {
            if (!Sees((Component)item.Thing))
                continue;
            list.Place = PlaceOf(item.Thing.Object, view);
            list.Alpha = item.Alpha;
            item.Thing.Draw(list);
        }
        list.Alpha = 1;
        list.StartBatch();
        backdrops.Draw(list, scenery, 4, 5, view);
    }

    /// <summary>
    /// Takes screen units of a thing, as it would be drawn in a panel, to the picture of the world. Tilts are
    /// left out; what is turned to the left is mirrored.
    /// </summary>
    static Matrix3x2 PlaceOf(SceneObject thing, in FlatView view)
    {
        var rotation = thing.Rotation;
        var way = Vector3.Transform(Vector3.UnitX, rotation);
        float side = Vector3.Transform(Vector3.UnitZ, rotation).Z < 0 ? -1 : 1;
        var scale = ScaleOf(thing) * view.Zoom;
        return Matrix3x2.CreateScale(scale.X * side, scale.Y) * Matrix3x2.CreateRotation(MathF.Atan2(way.Y * side, way.X * side))
            * Matrix3x2.CreateTranslation(view.ToScreen(thing.DrawnPosition));
    }

    /// <summary>The product of all scales down to the thing. Effects hang below objects of scale 0 and are still to be seen: 0 counts as 1.</summary>
    static Vector2 ScaleOf(SceneObject thing)
    {
        var scale = Vector2.One;
        for (var at = thing; at is not null; at = at.Parent)
        {
            var own = at.LocalScale;
            scale *= new Vector2(own.X == 0 ? 1 : MathF.Abs(own.X), own.Y == 0 ? 1 : MathF.Abs(own.Y));
        }
        return scale;
    }
}
