using System.Diagnostics;
using Lanternfall.Engine;
using Raylib_cs;
using Camera = Lanternfall.Engine.Camera;

namespace Lanternfall.Bench;

/// <summary>
/// A scene with scenery, 20 figures, 60 widgets and 300 letters that change with every frame, drawn as fast as
/// it goes, beside the bare graphics library drawing the same pictures from the same textures. Takes the
/// window's width and height (1280 720).
/// </summary>
static class Drawing
{
    const int WarmUp = 120, Frames = 600;

    public static void Run(string[] args)
    {
        var (width, height) = args is [var w, var h] ? (int.Parse(w), int.Parse(h)) : (1280, 720);
        using var host = new DesktopHost(new DesktopOptions { Resources = GameFolders.Resources, Width = width, Height = height, Title = "Drawing" });
        host.Device.FrameRate = 0;
        Build();
        var meter = new SceneObject("Meter").AddComponent<Meter>();
        host.Run();
        var (frame, garbage) = (meter.Milliseconds, meter.Garbage);

        var bare = Bare(host);
        Console.WriteLine($"{width} x {height}: {frame:0.00} ms a frame ({1000 / frame:0} a second), the bare library {bare:0.00} ms: {frame / bare:0.00} times as long");
        Console.WriteLine($"{host.LastPicture.Count} quads in {host.LastPicture.Runs.Length} calls, {garbage / 1024:0} KB of garbage a second at 60 frames a second");
    }

    static void Build()
    {
        new SceneObject("Camera").AddComponent<Camera>();
        new SceneObject("Field").AddComponent<Backdrop>().Scenery = "meadow";
        string[] figures = ["slime", "wolf", "shroom", "hero", "bat"];
        for (int i = 0; i < 20; i++)
        {
            var figure = new SceneObject(figures[i % 5]) { LocalPosition = new Vector3(i * 0.75f - 7, 0, i % 7 / 3f - 1) }.AddComponent<Figure>();
            figure.Data = figures[i % 5];
            figure.Play(0, i % 2 == 0 ? "run" : "idle", true);
        }
        var screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
        string[] pictures = ["plate_hud", "button_primary", "slot", "weapon_1", "skill_meteor", "currency_gold"];
        for (int i = 0; i < 60; i++)
        {
            var thing = new SceneObject("Widget", screen) { LocalPosition = new Vector3(i % 20 * 62 - 590, i / 20 * 66 - 320, 0) };
            if (i % 2 == 0)
            {
                var sprite = thing.AddComponent<Sprite>();
                sprite.Picture = pictures[i / 2 % pictures.Length];
                (sprite.Width, sprite.Height) = (58, 58);
            }
            else
            {
                thing.AddComponent<Label>();
                thing.AddComponent<Counter>();
            }
        }
    }

    /// <summary>Ten letters that are never the same.</summary>
    sealed class Counter : Component
    {
        static readonly string[] texts = [.. Enumerable.Range(0, 997).Select(i => (1234567890 + i * 7919L * 104729).ToString()[..10])];
        int at;

        protected override void OnCreated()
        {
            var label = GetComponent<Label>()!;
            (label.Face, label.FontSize, label.Effect) = (FontFace.Numbers, 16, LabelEffect.Outline);
            at = Object.SiblingIndex * 31;
        }

        protected override void OnFrame() => GetComponent<Label>()!.Text = texts[at++ % texts.Length];
    }

    /// <summary>Times the frames after a warm-up, then quits.</summary>
    sealed class Meter : Component
    {
        int frames;
        long start, bytes;
        public double Milliseconds { get; private set; }

        /// <summary>Bytes a second at 60 frames a second.</summary>
        public double Garbage { get; private set; }

        protected override void OnFrame()
        {
            if (++frames == WarmUp)
                (start, bytes) = (Stopwatch.GetTimestamp(), GC.GetTotalAllocatedBytes());
            if (frames < WarmUp + Frames)
                return;
            Milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
            Garbage = (GC.GetTotalAllocatedBytes() - bytes) * 60.0 / Frames;
            Host.Current.Quit();
        }
    }

    static double Bare(DesktopHost host)
    {
        long start = 0;
        for (int i = 0; i < WarmUp + Frames; i++)
        {
            if (i == WarmUp)
                start = Stopwatch.GetTimestamp();
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Raylib_cs.Color.Black);
            Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
            foreach (ref readonly var run in host.LastPicture.Runs)
            {
                Rlgl.SetTexture(run.Texture);
                Rlgl.Begin(DrawMode.Quads);
                foreach (ref readonly var corner in host.LastPicture.Vertices.Slice(run.First * 4, run.Count * 4))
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
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
