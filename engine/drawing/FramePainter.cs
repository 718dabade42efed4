using Silk.NET.OpenGL;

namespace Lanternfall.Engine;

/// <summary>Draws the whole picture of a frame into the window: the world, then the user interface.</summary>
internal sealed class FramePainter : IDisposable
{
    /// <summary>Seconds that a window keeps its size before everything is drawn anew for it.</summary>
    const double Settling = 0.25;

    /// <summary>Lines of a picture beyond which it takes twice the room of the usual ones, or more.</summary>
    const int Large = 1200;

    /// <summary>Seconds without new pictures after which their makers' memory is given back.</summary>
    const double Rest = 1;

    static readonly Color night = Color.Parse("1a1030");

    readonly GraphicsCard card;
    readonly WorldView world;
    readonly Surround? surround;
    FadeSheet sheet;
    Atlas atlas;
    DrawList list;
    (int Width, int Height) size;
    double sizeSince = double.NegativeInfinity;
    double lastLoad;

    /// <param name="height">Of the picture, as far as it is known.</param>
    /// <param name="around">What the window shows above and below a picture that doesn't fill it.</param>
    public FramePainter(GL gl, int height, (Picture Above, Picture Below)? around = null)
    {
        card = new GraphicsCard(gl);
        world = new WorldView(card);
        if (around is { } drawings)
            surround = new Surround(card, drawings.Above, drawings.Below);
        sheet = MakeSheet(height);
        atlas = MakeAtlas(height);
        list = new DrawList(atlas, sheet);
    }

    /// <summary>Pictures that are still being drawn in the background.</summary>
    public int Pending => atlas.Pending + world.Pending + (surround?.Pending ?? 0);

    /// <summary>Where the player listens from.</summary>
    public Vector3 Ear => world.Ear;

    /// <summary>What was drawn last: for measuring.</summary>
    public QuadBuffer Last => list.Window;

    public void Draw(SceneTree tree, Viewport view)
    {
        Follow((view.Width, view.Height), tree.Clock.RealNow);
        surround?.StartFrame();
        list.Start(view.Width, view.Height);
        world.Draw(tree, list);
        list.Move(world.ScreenShake);
        tree.Screen.Draw(list);
        tree.SeenParticles = list.Particles;
        if (sheet.Quads.Count > 0)
            card.Draw(sheet.Quads, sheet.Target, default);
        card.Draw(list.Window, Target.Window(view.Width, view.Height, view.Y), list.Ground ?? night);
        // Around a screen that sleeps it is dark.
        if (view.Y > 0 && list.Ground is null)
            surround?.Show(view, atRest: list.Sharpness == list.PixelsPerUnit);
        if (Pending > 0)
            lastLoad = tree.Clock.RealNow;
        else if (tree.Clock.RealNow > lastLoad + Rest)
        {
            NativeHeap.GiveBack();
            lastLoad = double.PositiveInfinity;
        }
    }

    /// <summary>What has just been drawn.</summary>
    public Pixels Photograph(int width, int height) => card.ReadWindow(width, height);

    /// <summary>While a window is being drawn larger or smaller, its pictures are stretched.</summary>
    void Follow((int Width, int Height) now, double time)
    {
        if (now != size)
            (size, sizeSince) = (now, list.Sharpness == 0 ? double.NegativeInfinity : time);
        float sharpness = now.Height / ScreenSpace.Height;
        if (list.Sharpness == sharpness || time < sizeSince + Settling)
            return;
        if (list.Sharpness > 0)
        {
            atlas = MakeAtlas(now.Height, atlas.HandOver());
            card.DeleteTarget(sheet.Target);
            sheet = MakeSheet(now.Height);
            list = new DrawList(atlas, sheet);
        }
        list.Sharpness = sharpness;
    }

    /// <summary>One page holds what is usually on the screen, all of them what a player opens again and again.</summary>
    Atlas MakeAtlas(int height, Atlas? before = null) =>
        height > 900 ? new Atlas(card, 4096, mostPages: height > Large ? 4 : 2, ahead: 0, before) : new Atlas(card, 2048, mostPages: 4, ahead: 5, before);

    /// <summary>Has room for the largest boss.</summary>
    FadeSheet MakeSheet(int height) => new(height > Large ? card.MakeTarget(4096, 2048) : card.MakeTarget(2048, 1024));

    public void Dispose()
    {
        atlas.Dispose();
        surround?.Dispose();
        card.DeleteTarget(sheet.Target);
        card.Dispose();
    }
}
