using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;
using Raylib_cs;

namespace Lanternfall.Bench;

/// <summary>
/// The real game in a window, the hero among twenty monsters, drawn as fast as it goes. In turns with it the bare
/// graphics library draws the same pictures from the same textures. Takes the window's width and height (1280 720).
/// </summary>
static class Drawing
{
    /// <summary>Seconds until everything that the fight shows has been drawn once, and of the fight at its usual pace at the end.</summary>
    const double WarmUp = 15, Steady = 60;

    const int Turns = 10, Frames = 60;

    public static void Run(string[] args)
    {
        var (width, height) = args is [var w, var h] ? (int.Parse(w), int.Parse(h)) : (1280, 720);
        Log.ConsoleLevel = LogLevel.Error;
        using var host = new DesktopHost(new DesktopOptions { Resources = GameFolders.Resources, Width = width, Height = height, Title = "Drawing" }, device: new DesktopDevice { ServerIsHere = true });
        G_Managers.Create();
        GameWithoutTitle.Start(GT_ServerIndex.Global, GameWithoutTitle.TeachFirstSteps);
        var meter = new SceneObject("Meter").AddComponent<Meter>();
        Scenes.Keep(meter.Object);
        host.Run();
        meter.Print();
    }

    /// <summary>Waits for the fight, times the game and the bare library in turns, then quits.</summary>
    sealed class Meter : Component
    {
        readonly List<double> game = [], bare = [], work = [], bareWork = [];
        double fightSince = double.NaN, steadySince = double.NaN;
        int frame;
        Moment start;
        long garbage;

        static DesktopHost Window => (DesktopHost)Host.Current;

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
            start = Moment.Now;
            DrawBare(Window.LastPicture);
            bare.Add(start.Milliseconds / Frames);
            bareWork.Add(start.Work / Frames);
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
            Window.Quit();
        }

        public void Print()
        {
            double ours = Middle(game), library = Middle(bare);
            Console.WriteLine($"{ours:0.00} ms a frame ({1000 / ours:0} a second), the bare library {library:0.00} ms: {ours / library:0.00} times as long");
            Console.WriteLine($"{Middle(work):0.0} ms of work for all cores, the bare library {Middle(bareWork):0.0} ms");
            Console.WriteLine($"{Window.LastPicture.Count} quads in {Window.LastPicture.Runs.Length} calls, {garbage / 1024 / Steady:0} KB of garbage a second at 60 frames");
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

    static void DrawBare(QuadBuffer picture)
    {
        for (int i = 0; i < Frames; i++)
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Raylib_cs.Color.Black);
            Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
            foreach (ref readonly var run in picture.Runs)
            {
                Rlgl.SetTexture(run.Texture);
                Rlgl.Begin(DrawMode.Quads);
                foreach (ref readonly var corner in picture.Vertices.Slice(run.First * 4, run.Count * 4))
                {
                    Rlgl.Color4ub((byte)corner.Tint, (byte)(corner.Tint >> 8), (byte)(corner.Tint >> 16), (byte)(corner.Tint >> 24));
                    Rlgl.TexCoord2f(corner.Texel.X, corner.Texel.Y);
                    Rlgl.Vertex2f(corner.At.X, corner.At.Y);
                }
                Rlgl.End();
            }
            Rlgl.SetTexture(0);
            Raylib.EndDrawing();
        }
    }
}
