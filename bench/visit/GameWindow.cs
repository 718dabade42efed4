using Lanternfall.Engine;
using Raylib_cs;

namespace Lanternfall.Bench;

/// <summary>Shows a game that runs faster than it could be drawn: one frame of many.</summary>
sealed class GameWindow : IDisposable
{
    const int Width = 1280, Height = 720, FramesBetween = 25;

    readonly FramePainter painter;
    int frame;

    public GameWindow(HeadlessHost host)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(Width, Height, "Lanternfall");
        painter = new FramePainter(Height);
        host.Drawing = () =>
        {
            if (frame++ % FramesBetween != 0)
                return;
            Raylib.BeginDrawing();
            painter.Draw(host.Tree, new Viewport(0, Width, Height));
            Raylib.EndDrawing();
        };
    }

    public void Dispose()
    {
        painter.Dispose();
        Raylib.CloseWindow();
    }
}
