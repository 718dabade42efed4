using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Opens the window and runs the game in it until it is closed.</summary>
public sealed class DesktopHost : Host
{
    readonly GraphicsCard card;
    readonly LayerSheet sheet;
    readonly Atlas atlas;
    readonly DrawList list;
    readonly WorldView world;
    (int X, int Y, int Width, int Height) view;

    public DesktopHost(DesktopOptions options, Store? store = null, Device? device = null)
        : base(new Resources(options.Resources), store ?? new Store(), device ?? new DesktopDevice(), new Random())
    {
        Options = options;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        // Escape is the back key, not the end.
        Raylib.SetExitKey(KeyboardKey.Null);
        card = new GraphicsCard();
        int height = Raylib.GetRenderHeight();
        sheet = new LayerSheet(2048, Math.Max(1024, height));
        sheet.Target = card.MakeTarget(sheet.Width, sheet.Height);
        atlas = new Atlas(card, pageSize: height > 900 ? 4096 : 2048, mostPages: height > 900 ? 2 : 6);
        list = new DrawList(atlas, sheet);
        world = new WorldView(card);
        Sound = SoundDevice.Open();
    }

    public DesktopOptions Options { get; }

    /// <summary>What was drawn last: for measuring.</summary>
    internal QuadBuffer LastPicture => list.Window;
    public override DateTime UtcNow => DateTime.UtcNow;
    public override DateTime LocalNow => DateTime.Now;
    public override SoundDevice Sound { get; }

    /// <summary>Returns when the window has been closed or the game has quit.</summary>
    public void Run()
    {
        int rate = 0;
        bool hidden = false, focused = true;
        while (!Quitting)
        {
            if (Raylib.WindowShouldClose())
                CloseWindow();
            if (hidden != Raylib.IsWindowMinimized())
                Pause(hidden = !hidden);
            if (focused != Raylib.IsWindowFocused())
                Focus(focused = !focused);
            if (rate != Device.FrameRate)
                Raylib.SetTargetFPS(rate = Device.FrameRate);
            Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            DesktopInput.Read(Input, view);
            RunFrame(Raylib.GetFrameTime());
        }
    }

    /// <summary>The picture is as high as the window, or as wide when the window is narrower than 16 to 9.</summary>
    void Fit(int width, int height)
    {
        int shown = Math.Min(height, width * 9 / 16);
        view = (0, (height - shown) / 2, width, shown);
        if (Device is DesktopDevice desktop)
            desktop.SetAspect((float)width / shown);
    }

    protected override void Draw()
    {
        Raylib.BeginDrawing();
        Rlgl.ClearColor(26, 16, 48, 255);
        Rlgl.ClearScreenBuffers();
        list.Start(view.Width, view.Height);
        world.Draw(Tree, list);
        Sound.Update(world.Ear);
        ScreenView.Draw(Tree, list);
        if (sheet.Quads.Count > 0)
            card.Draw(sheet.Quads, sheet.Target.Frame, (0, 0, sheet.Width, sheet.Height));
        card.Draw(list.Window, 0, view);
        if (Options.Shot is { } file && Clock.RealNow >= Options.ShotAfter && atlas.Pending + world.Pending == 0)
        {
            Save(file);
            Quit();
        }
        Raylib.EndDrawing();
    }

    static void Save(string file)
    {
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
    }

    public override void Dispose()
    {
        base.Dispose();
        Sound.Dispose();
        if (Raylib.IsWindowReady())
        {
            card.Dispose();
            Raylib.CloseWindow();
        }
    }
}

public sealed record DesktopOptions
{
    public string Title { get; init; } = "";
    public string Resources { get; init; } = "resources";

    /// <summary>Of the window, in pixels.</summary>
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Saves the picture there after <see cref="ShotAfter"/> seconds, then quits.</summary>
    public string? Shot { get; init; }
    public double ShotAfter { get; init; } = 3;
}
