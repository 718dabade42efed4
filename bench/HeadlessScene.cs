using System.Collections;
using System.Diagnostics;
using System.Security.Cryptography;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>How much faster than play a scene runs without a window: 30 figures that walk, fight and say so.</summary>
static class HeadlessScene
{
    const int Figures = 30;
    const double GameSeconds = 600;

    public static void Run(string[] words)
    {
        if (OperatingSystem.IsLinux() || OperatingSystem.IsWindows())
            Process.GetCurrentProcess().ProcessorAffinity = 1;
        using var host = new HeadlessHost(GameFolders.Resources);
        var screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
        for (int i = 0; i < Figures; i++)
            new SceneObject($"walker {i}") { LocalPosition = new Vector3(i, 0, 0) }.AddComponent<Walker>().Screen = screen;
        host.Run(GameSeconds / 4);

        long garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        host.Run(GameSeconds);
        double seconds = watch.Elapsed.TotalSeconds;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Console.WriteLine($"{Figures} moving, animated objects on one core: {GameSeconds / seconds:N0} times real time, budget 240");
        Console.WriteLine($"garbage: {garbage / GameSeconds / 1024:N1} KB a second of play, budget 50");
        Console.WriteLine($"a step of the scene takes {seconds / GameSeconds / 50 * 1e6:N1} µs; hashing 10 KB {Hashing() * 1e6:N1} µs");
    }

    /// <summary>The same work on every machine, to compare figures between them.</summary>
    static double Hashing()
    {
        const int rounds = 1000;
        var bytes = new byte[10_000];
        var watch = Stopwatch.StartNew();
        for (int round = 0; round < rounds; round++)
            SHA256.HashData(bytes, bytes);
        return watch.Elapsed.TotalSeconds / rounds;
    }

    /// <summary>Walks to and fro, asks who is near, strikes every second and shows its life above its head.</summary>
    sealed class Walker : Component
    {
        readonly List<BoxCollider> near = [];
        Figure figure = null!;
        ProgressBar life = null!;
        Label number = null!;
        float speed = 0.05f;

        public SceneObject Screen { get; set; } = null!;

        protected override void OnStarted()
        {
            Object.AddComponent<BoxCollider>();
            Object.Layer = Layers.Number("MainObject");
            figure = new SceneObject("figure", Object).AddComponent<Figure>();
            figure.Data = "slime";
            figure.Play(0, "run", loop: true);
            life = Templates.CreateFrom("""<Bar size="60 12"/>""", "life", Screen).GetComponent<ProgressBar>()!;
            number = Templates.CreateFrom("""<Label style="small"/>""", "number", Screen).GetComponent<Label>()!;
            StartRoutine(Strike());
        }

        protected override void OnFixedStep()
        {
            Object.LocalPosition += new Vector3(speed, 0, 0);
            if (MathF.Abs(Object.LocalPosition.X) > 20)
                speed = -speed;
            life.Object.Position = Object.Position / 10;
        }

        IEnumerator Strike()
        {
            for (int count = 0; ; count++)
            {
                figure.Play(0, count % 2 == 0 ? "atk" : "run", loop: true);
                Physics.OverlapBox(Object.Position, Vector3.One, Object.Rotation, Layers.Mask("MainObject"), near);
                life.Value = near.Count / 10f;
                number.Text = near.Count.ToString();
                yield return Wait.Seconds(1);
            }
        }
    }
}
