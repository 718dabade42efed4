using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// The real game in a window, the hero among twenty monsters, drawn as fast as it goes. In turns with it the bare
/// graphics library draws the same pictures from the same textures, and as many pixels are drawn as rectangles that fill the
/// window. Takes the window's size (1280x720).
/// </summary>
static class Drawing
{
    /// <summary>Seconds until everything that the fight shows has been drawn once, and of the fight at its usual pace at the end.</summary>
    const double WarmUp = 15, Steady = 60;

    const int Turns = 10, Frames = 60;

    public static void Run(string[] args)
    {
        int[] size = [.. (args is [var given] ? given : "1280x720").Split('x').Select(int.Parse)];
        using var host = RealWindow.Open("Drawing", size[0], size[1]);
        GameWithoutTitle.Start(GT_ServerIndex.Global, GameWithoutTitle.TeachFirstSteps);
        var meter = RealWindow.Add<Meter>();
        host.Run();
        meter.Print();
    }

    /// <summary>Waits for the fight, times the game and the bare library in turns, then quits.</summary>
    sealed class Meter : Component
    {
        readonly List<double> game = [], bare = [], work = [], bareWork = [], rectanglesWork = [], pixels = [];
        PlainRenderer? library;
        FullRectangles? rectangles;
        double fightSince = double.NaN, steadySince = double.NaN;
        int frame;
        Moment start;
        long garbage;

        static DesktopHost Game => (DesktopHost)Host.Current;

        protected override void OnFrame()
        {
            double now = Host.Current.Clock.RealNow;
            // A stage that begins clears the field.
            if (double.IsNaN(fightSince) && G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { a_vCurrentStageData: not null } && G_GameFieldMGR.a_vCharUnit is { } hero)
            {
                Crowd.Gather(hero);
                // A boss would bring new pictures.
                G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss = false;
                // Nobody touches the screen for longer than the game stays awake.
                G_UserDataMGR.a_instance.a_vUserOptionData.m_bAutoBatterySaveState = false;
                fightSince = now;
                // The game has set its own.
                Host.Current.Device.FrameRate = 0;
            }
            if (!(now > fightSince + WarmUp))
                return;
            if (game.Count == Turns)
            {
                MeasureGarbage(now);
                return;
            }
            // The first frame of a turn catches up with the time that the library took.
            if (frame == 1)
                start = Moment.Now;
            if (frame++ <= Frames)
                return;
            game.Add(start.Milliseconds / Frames);
            work.Add(start.Work / Frames);
            library ??= new PlainRenderer(Game.Window);
            library.Take(Game.LastPicture);
            start = Moment.Now;
            library.Draw(Frames);
            bare.Add(start.Milliseconds / Frames);
            bareWork.Add(start.Work / Frames);
            rectangles ??= new FullRectangles(Game.Window);
            pixels.Add(rectangles.Measure(Game.LastPicture));
            start = Moment.Now;
            rectangles.Draw();
            rectanglesWork.Add(start.Work / Frames);
            frame = 0;
        }

        void MeasureGarbage(double now)
        {
            if (double.IsNaN(steadySince))
            {
                Host.Current.Device.FrameRate = 60;
                (steadySince, start) = (now, Moment.Now);
            }
            if (now < steadySince + Steady)
                return;
            garbage = start.Garbage;
            Game.Quit();
        }

        public void Print()
        {
            double ours = Middle(game), library = Middle(bare);
            Console.WriteLine($"{ours:0.00} ms a frame ({1000 / ours:0} a second), the bare library {library:0.00} ms: {ours / library:0.00} times as long");
            Console.WriteLine($"{Middle(work):0.0} ms of work for all cores, the bare library {Middle(bareWork):0.0} ms");
            Console.WriteLine($"{Middle(rectanglesWork):0.0} ms for as many pixels in rectangles that fill the window ({Middle(pixels):0.0} of them): the game takes {Middle(work) / Middle(rectanglesWork):0.0} times the work");
            Console.WriteLine($"{Game.LastPicture.Count} quads in {Game.LastPicture.Runs.Length} calls, {garbage / 1024 / Steady:0} KB of garbage a second at 60 frames");
            Console.WriteLine($"{Process.GetCurrentProcess().WorkingSet64 / 1e6:0} MB of memory");
        }
    }

    readonly record struct Moment(long Time, TimeSpan Processor, long Bytes)
    {
        public static Moment Now => new(Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime, GC.GetTotalAllocatedBytes());

        // Since then:
        public double Milliseconds => Stopwatch.GetElapsedTime(Time).TotalMilliseconds;
        public double Work => (Environment.CpuUsage.TotalTime - Processor).TotalMilliseconds;
        public long Garbage => GC.GetTotalAllocatedBytes() - Bytes;
    }

    static double Middle(List<double> times) => times.Order().ElementAt(times.Count / 2);

    /// <summary>The least work that a picture of so many pixels can take: a few large quads, upright and in their own colours.</summary>
    sealed class FullRectangles
    {
        readonly DesktopWindow window;
        readonly int width, height;
        readonly GraphicsCard card;
        readonly QuadBuffer quads = new();
        readonly uint texture;

        public FullRectangles(DesktopWindow window)
        {
            this.window = window;
            (width, height) = window.Size;
            card = new GraphicsCard(window.Graphics);
            texture = card.MakeTexture(width, height, new byte[width * height * 4], repeat: false);
        }

        /// <summary>Makes as many rectangles as the picture has pixels; the last one may fill only a part of the window.</summary>
        public double Measure(QuadBuffer picture)
        {
            double rectangles = 0;
            foreach (ref readonly var run in picture.Runs)
                for (int i = run.First; i < run.First + run.Count; i++)
                    rectangles += PixelsOf(picture.Vertices.Slice(i * 4, 4), run.Clip) / width / height;
            quads.Clear();
            for (double left = rectangles; left > 0; left--)
            {
                float share = (float)Math.Min(left, 1);
                var corners = quads.Add(texture, default, Shading.Copied);
                for (int i = 0; i < 4; i++)
                {
                    var corner = new Vector2(i is 1 or 2 ? 1 : 0, i >= 2 ? share : 0);
                    corners[i] = new Vertex { At = corner * new Vector2(width, height), Texel = corner, Tint = uint.MaxValue };
                }
            }
            return rectangles;
        }

        /// <summary>What is turned and only partly seen counts with the share of its box that is seen.</summary>
        double PixelsOf(ReadOnlySpan<Vertex> corners, Scissor clip)
        {
            Vector2 a = corners[0].At, b = corners[1].At, c = corners[2].At, d = corners[3].At;
            Vector2 least = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), most = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
            if (clip.Width == 0)
                clip = new Scissor(0, 0, width, height);
            var from = Vector2.Max(least, new Vector2(clip.X, clip.Y));
            var seen = Vector2.Max(Vector2.Min(most, new Vector2(clip.X + clip.Width, clip.Y + clip.Height)) - from, default) / (most - least);
            double area = Math.Abs((c.X - a.X) * (d.Y - b.Y) - (c.Y - a.Y) * (d.X - b.X)) / 2;
            return area > 0 ? area * seen.X * seen.Y : 0;
        }

        public void Draw()
        {
            for (int i = 0; i < Frames; i++)
            {
                card.Draw(quads, Target.Window(width, height), default);
                window.Show();
            }
        }
    }
}
