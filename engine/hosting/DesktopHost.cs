using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace Lanternfall.Engine;

/// <summary>Opens the window and runs the game in it until it is closed.</summary>
public sealed partial class DesktopHost : Host
{
    /// <summary>Frames a second while nobody can see them.</summary>
    const int UnseenRate = 15;

    /// <summary>Frames a second that the game is made for.</summary>
    const int FullRate = 60;

    /// <summary>Seconds between two pictures while the game hurries: drawing takes longer than what it waits for.</summary>
    const double HurriedPicture = 1 / 30.0;

    /// <summary>Seconds before a picture is saved from which on frames are drawn: closing windows are still to be seen then.</summary>
    const double PosingTime = 0.5;

    /// <summary>A gap between two frames that only a sleeping computer makes.</summary>
    static readonly TimeSpan sleep = TimeSpan.FromSeconds(20);

    readonly FramePainter painter;
    readonly Stopwatch watch = Stopwatch.StartNew();
    Viewport view;
    bool unseen;
    int undrawn;
    double lastPicture;
    (DateTime Date, TimeSpan Time) awake = (DateTime.UtcNow, SteadyTime.Now);
    DateTime? fellAsleep;
    int shots;

    /// <exception cref="PlatformNotSupportedException">There is no screen.</exception>
    public DesktopHost(DesktopOptions options, Store? store = null, Device? device = null)
        : base(new Resources(options.Resources), store ?? new Store(), device ?? new DesktopDevice(), options.Shot is null ? new Random() : new Random(1))
    {
        Options = options;
        // Its first use takes a while; the window takes as long.
        ThreadPool.UnsafeQueueUserWorkItem(static _ => Rasteriser.WarmUp(), null);
        // The library would take the process down.
        if (OperatingSystem.IsLinux() && !X11.HasScreen)
            throw new PlatformNotSupportedException($"There is no screen: DISPLAY is \"{Environment.GetEnvironmentVariable("DISPLAY")}\".");
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // A minimised window plays on: without the last one the library would wait there.
        // A frame that doesn't fit on the screen would take its room from the picture.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow | (options.Shot is null ? ConfigFlags.VSyncHint : ConfigFlags.UndecoratedWindow));
        MissingGraphics.Watch(opening: true);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        MissingGraphics.Watch(opening: false);
        // The library's own scale is that of the first size for ever.
        Raylib.SetMouseScale(1, 1);
        if (KeepsWindow)
            RestoreWindow();
        if (options.Shot is null && (OperatingSystem.IsWindows() || OperatingSystem.IsLinux() && Raylib.GetWindowScaleDPI().Y > 1))
            KeepTitleBar();
        if (OperatingSystem.IsWindows() && options.Shot is null)
            WindowsTouch.Listen();
        if (OperatingSystem.IsMacOS())
            MacTouch.Listen();
        Raylib.SetWindowMinSize(DesktopOptions.LeastWidth, DesktopOptions.LeastHeight);
        // Escape is the back key, not the end.
        Raylib.SetExitKey(KeyboardKey.Null);
        if (Engine.Pictures.Find(options.Icon) is { } icon)
            WindowIcon.Show(icon);
        Sound = SoundDevice.Open();
        // By now the window has the size that it was given.
        PollInput();
        painter = new FramePainter(Raylib.GetRenderHeight(),
            Engine.Pictures.Find(options.Above) is { } above && Engine.Pictures.Find(options.Below) is { } below ? (above, below) : null);
    }

    public DesktopOptions Options { get; }
    bool KeepsWindow => Options.AsClosed && Options.Shot is null;

    /// <summary>Seconds from the start to the first picture that is saved.</summary>
    public double ShotAfter { get; set; }

    /// <summary>As if the window were minimised: for measuring.</summary>
    internal bool Unseen { get; set; }

    /// <summary>What was drawn last: for measuring.</summary>
    internal QuadBuffer LastPicture => painter.Last;

    public override DateTime UtcNow => fellAsleep ?? DateTime.UtcNow;
    public override DateTime LocalNow => UtcNow.ToLocalTime();
    public override SoundDevice Sound { get; }

    /// <summary>Returns when the window has been closed or the game has quit.</summary>
    public void Run()
    {
        bool focused = true;
        double last = watch.Elapsed.TotalSeconds;
        while (!Quitting)
        {
            if (Raylib.WindowShouldClose())
                CloseWindow();
            // An unseen window plays on.
            unseen = Unseen || Raylib.IsWindowMinimized();
            ScreenSaver.HoldOff(Device.KeepAwake && !unseen);
            NoticeSleep();
            if (focused != Raylib.IsWindowFocused())
                Focus(focused = !focused);
            Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            DesktopInput.Read(Input, view);
            if (DesktopInput.WasHit(KeyboardKey.F11))
                ToggleFullScreen();
            if (Options.Shot is not null)
            {
                RunPosedFrame();
                continue;
            }
            double now = watch.Elapsed.TotalSeconds;
            FollowScreen(now);
            RunFrames(now - last);
            Rest(now);
            last = now;
        }
    }

    /// <summary>
    /// Where few pictures are drawn, several frames go by for each: blows follow each other by frames, and the hero is to fight
    /// as fast asleep, or on a slow computer, as elsewhere.
    /// </summary>
    void RunFrames(double seconds)
    {
        // A list that is dragged moves once a picture, or it would think that the finger rests. And whoever measures counts pictures.
        bool single = Input.Pressed || Device.FrameRate == 0;
        int frames = single ? 1 : Math.Clamp((int)Math.Round(seconds * FullRate), 1, FullRate / UnseenRate);
        for (undrawn = frames - 1; undrawn >= 0 && !Quitting; undrawn--)
            RunFrame(seconds / frames);
    }

    /// <summary>The game hears of a computer's sleep as of a pause that began with the last frame.</summary>
    void NoticeSleep()
    {
        var now = SteadyTime.Now;
        if (now - awake.Time > sleep)
        {
            fellAsleep = awake.Date;
            Pause(true);
            fellAsleep = null;
            Pause(false);
        }
        awake = (DateTime.UtcNow, now);
    }

    /// <summary>Gives the processor back until the next frame is due.</summary>
    void Rest(double began)
    {
        int rate = unseen ? UnseenRate : Device.FrameRate;
        if (rate <= 0 || Hurries)
            return;
        double left = began + 1.0 / rate - watch.Elapsed.TotalSeconds;
        if (left > 0)
            Thread.Sleep(TimeSpan.FromSeconds(left));
    }

    /// <summary>
    /// Whoever takes pictures gets the same ones on any machine: all frames are equally long, and the game stands still while
    /// something is being loaded or a server owes an answer.
    /// </summary>
    void RunPosedFrame()
    {
        if (painter.Pending > 0)
            Draw();
        else if (Unanswered)
            Thread.Sleep(1);
        else
            RunFrame(1 / 60.0);
    }

    /// <summary>The picture is as high as the window, or as wide when the window is narrower than 16 to 9.</summary>
    void Fit(int width, int height)
    {
        // Windows takes a minimised window's room away altogether: the widgets stay as they were.
        if (width <= 0 || height <= 0)
            return;
        int shown = Math.Max(1, Math.Min(height, width * 9 / 16));
        // Rather than frame it with a line, the picture loses one at its sides.
        if (height - shown < height / 180)
            shown = height;
        view = new Viewport((height - shown) / 2, width, shown);
        if (Device is DesktopDevice desktop)
            desktop.SetAspect((float)width / shown);
    }

    bool DrawsNow => Options.Shot is null
        ? !unseen && (!Hurries || watch.Elapsed.TotalSeconds >= lastPicture + HurriedPicture)
        : Clock.RealNow >= ShotAfter - PosingTime || painter.Pending > 0;

    protected override void Draw()
    {
        if (undrawn > 0)
            return;
        if (!DrawsNow)
        {
            Sound.Update(painter.Ear);
            PollInput();
            return;
        }
        lastPicture = watch.Elapsed.TotalSeconds;
        Raylib.BeginDrawing();
        painter.Draw(Tree, view);
        Sound.Update(painter.Ear);
        if (Options.Shot is { } file && painter.Pending == 0 && Clock.RealNow >= ShotAfter + shots * Options.ShotEvery)
        {
            Save(Options.Shots == 1 ? file : Path.ChangeExtension(file, $"{shots:00}{Path.GetExtension(file)}"));
            if (++shots == Options.Shots)
                Quit();
        }
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        PollInput();
    }

    void PollInput()
    {
        if (OperatingSystem.IsLinux())
            X11.LookAhead(writing: Input.Touches.Focus != null);
        Raylib.PollInputEvents();
    }

    static unsafe void Save(string file)
    {
        var picture = Raylib.LoadImageFromScreen();
        // The library finds no names in letters that the system's language doesn't have, and doesn't tell when it can't write.
        using var pixels = SKImage.FromPixels(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)picture.Data);
        using (var png = pixels.Encode())
            File.WriteAllBytes(file, png.Span);
        Raylib.UnloadImage(picture);
    }

    public override void Dispose()
    {
        if (KeepsWindow && Raylib.IsWindowReady())
            RememberWindow();
        base.Dispose();
        Sound.Dispose();
        if (Raylib.IsWindowReady())
        {
            painter.Dispose();
            Raylib.CloseWindow();
        }
    }
}

public sealed record DesktopOptions
{
    public string Title { get; init; } = "";

    /// <summary>Name of a picture.</summary>
    public string Icon { get; init; } = "";

    /// <summary>Names of the pictures that fill a window above and below the game when it is narrower than 16 to 9.</summary>
    public string Above { get; init; } = "";

    /// <inheritdoc cref="Above"/>
    public string Below { get; init; } = "";
    public string Resources { get; init; } = "resources";

    /// <summary>Of the window, in pixels.</summary>
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Opens the window as large as it was when the game ended; only the first time it has the size above.</summary>
    public bool AsClosed { get; init; }

    /// <summary>Smaller ones can't be read.</summary>
    public const int LeastWidth = 320, LeastHeight = 180;

    /// <summary>Saves the picture there after <see cref="DesktopHost.ShotAfter"/> seconds, then quits.</summary>
    public string? Shot { get; init; }

    /// <summary>A series gets numbers in its names.</summary>
    public int Shots { get; init; } = 1;

    /// <summary>Seconds between two pictures of a series.</summary>
    public double ShotEvery { get; init; } = 0.1;
}
