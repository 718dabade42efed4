using Lanternfall.Engine;
using static SDL.SDL3;

namespace Lanternfall.Bench;

/// <summary>Shows a game that runs faster than it could be drawn: one frame of many.</summary>
sealed class GameWindow : IDisposable
{
    const int Width = 1280, Height = 720, FramesBetween = 25;

    readonly DesktopWindow window = new(new DesktopOptions { Title = "Lanternfall", Width = Width, Height = Height });
    readonly FramePainter painter;
    int frame;

    public GameWindow(HeadlessHost host)
    {
        window.Open();
        painter = new FramePainter(window.Graphics, Height);
        host.Drawing = () =>
        {
            if (frame++ % FramesBetween != 0)
                return;
            painter.Draw(host.Tree, new Viewport(0, Width, Height));
            window.Show();
            // Else the desktop takes the window for hung.
            SDL_PumpEvents();
        };
    }

    public void Dispose()
    {
        painter.Dispose();
        window.Dispose();
    }
}
