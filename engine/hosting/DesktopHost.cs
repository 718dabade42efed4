using System.Diagnostics;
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

    readonly DesktopWindow window;
    readonly FramePainter painter;
    readonly Stopwatch watch = Stopwatch.StartNew();
    Viewport view;
    bool unseen;
    int undrawn;
    double lastPicture;
    (DateTime Date, TimeSpan Time) awake = (DateTime.UtcNow, SteadyTime.Now);
    DateTime? fellAsleep;
    int shots;

    /// <exception cref="PlatformNotSupportedException">There is no screen, or no OpenGL for it.</exception>
    public DesktopHost(DesktopOptions options, Store? store = null, Device? device = null)
        : base(new Resources(options.Resources), store ?? new Store(), device ?? new DesktopDevice(), options.Shot is null ? new Random() : new Random(1))
    {
        Options = options;
        // Its first use takes a while; the window takes as long.
        ThreadPool.UnsafeQueueUserWorkItem(static _ => Rasteriser.WarmUp(), null);
        window = new DesktopWindow(options);
        if (KeepsWindow)
            window.Restore(Store);
        if (options.Shot is null)
            window.FitScreen();
        if (Engine.Pictures.Find(options.Icon) is { } icon)
            window.SetIcon(icon);
        window.Open();
        Sound = SoundDevice.Open();
        painter = new FramePainter(window.Graphics, window.Size.Height,
            Engine.Pictures.Find(options.Above) is { } above && Engine.Pictures.Find(options.Below) is { } below ? (above, below) : null);
        Fit(window.Size);
    }

    public DesktopOptions Options { get; }
    bool KeepsWindow => Options.AsClosed && Options.Shot is null;

    /// <summary>Seconds from the start to the first picture that is saved.</summary>
    public double ShotAfter { get; set; }

    /// <summary>As if the window were minimised: for measuring.</summary>
    internal bool Unseen { get; set; }

    /// <summary>For measuring.</summary>
    internal DesktopWindow Window => window;

    /// <summary>Whether this frame ends in a picture: for measuring.</summary>
    internal bool Shows => undrawn <= 0;

    /// <summary>What was drawn last: for measuring.</summary>
    internal QuadBuffer LastPicture => painter.Last;

    public override DateTime UtcNow => fellAsleep ?? DateTime.UtcNow;
    public override DateTime LocalNow => UtcNow.ToLocalTime();
    public override SoundDevice Sound { get; }

    /// <summary>Returns when the window has been closed or the game has quit.</summary>
    public void Run()
    {
        double last = watch.Elapsed.TotalSeconds;
        while (!Quitting)
        {
            ReadEvents();
            Fit(window.Size);
            // An unseen window plays on.
            unseen = Unseen || window.Unseen;
            window.KeepAwake(Device.KeepAwake && !unseen);
            NoticeSleep();
            if (Options.Shot is not null)
            {
                RunPosedFrame();
                continue;
            }
            double now = watch.Elapsed.TotalSeconds;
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
    void Fit((int Width, int Height) size)
    {
        var (width, height) = size;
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
        if (DrawsNow)
        {
            lastPicture = watch.Elapsed.TotalSeconds;
            painter.Draw(Tree, view);
            if (Options.Shot is { } file && painter.Pending == 0 && Clock.RealNow >= ShotAfter + shots * Options.ShotEvery)
            {
                Save(Options.Shots == 1 ? file : Path.ChangeExtension(file, $"{shots:00}{Path.GetExtension(file)}"));
                if (++shots == Options.Shots)
                    Quit();
            }
            window.Show();
        }
        Sound.Update(painter.Ear);
    }

    void Save(string file)
    {
        using var picture = painter.Photograph(window.Size.Width, window.Size.Height);
        using var image = SKImage.FromPixelCopy(picture.Info.WithAlphaType(SKAlphaType.Opaque), picture.All);
        using var png = image.Encode();
        File.WriteAllBytes(file, png.Span);
    }

    public override void Dispose()
    {
        // Null when it could not open.
        if (KeepsWindow)
            window?.Remember(Store);
        base.Dispose();
        Sound?.Dispose();
        painter?.Dispose();
        window?.Dispose();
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
