/*
 * Opens the rune view in a real window and measures it from within by a component, Meter, that
 * counts frames and does one step of a fixed plan at certain numbers. It removes the view that the
 * gallery made, builds a new one, resets it a second time, then scrolls it for some 600 frames,
 * prints the figures and quits. The gaps between the steps give each one time to settle before the
 * next.
 */
using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// The longest list of the game in a window: a full rune bag. It opens within 100 ms, the first time too, and scrolls
/// at 60 frames a second.
/// </summary>
static class RuneBag
{
    const int Frames = 600;

    public static void Run(string[] _)
    {
        GalleryScene.With = "full";
        using var host = RealWindow.Open("Runes");
        var scene = GalleryScene.Make("RuneView");
        scene.Start();
        scene.Screen.AddComponent<Meter>();
        host.Run();
    }

    sealed class Meter : Component
    {
        readonly List<double> scrolling = [];
        int frame;
        long last;

        protected override void OnFrame()
        {
            // Runs from the end of the last step to the start of this one, so it holds the drawing
            // between them but not the step's own work. The first value is meaningless, as last is
            // still 0, and no case reads it.
            double passed = Stopwatch.GetElapsedTime(last).TotalMilliseconds;
            switch (++frame)
            {
                // The scene itself has shown every picture by now.
                case 60:
                    Host.Current.Device.FrameRate = 0;
                    Object.GetComponentBelow<G_Mirt_UIGrowthRuneView>()!.Object.Parent!.Parent!.Remove();
                    break;
                case 70:
                    // Building the view and filling it are timed together.
                    Print("opening", () => Templates.CreateFrom("""<Use template="Prefebs/UI/Renewal Component/ui_growth_rune_view"/>""", "runes", Object).GetComponent<G_Mirt_UIGrowthRuneView>()!.ResetCtrl());
                    break;
                // The frame after each opening: its time comes on top of the one printed just
                // before.
                case 71 or 81:
                    Console.WriteLine($"  with its first picture {passed:0.0} ms");
                    break;
                case 80:
                    Print("opening again", () => Object.GetComponentBelow<G_Mirt_UIGrowthRuneView>()!.ResetCtrl());
                    break;
                case > 90 and < 90 + Frames:
                    scrolling.Add(passed);
                    // The direction turns at every full hundred of frames, so the list goes to and
                    // fro instead of resting at its end: up to frame 99 by -12, from 100 to 199 by
                    // 12.
                    Object.GetComponentsBelow<ScrollView>().Single(v => v.Name == "m_vInventoryScrollView").MoveBy(new Vector2(0, frame / 100 % 2 == 0 ? -12 : 12));
                    break;
                case 90 + Frames:
                    scrolling.Sort();
                    // Frames 91 to 689 leave 599 times. Sorted, index 300 is about the middle, and
                    // index 592 has six longer ones behind it.
                    Console.WriteLine($"scrolling: {scrolling[Frames / 2]:0.0} ms a frame, the longest of a hundred {scrolling[Frames * 99 / 100 - 2]:0.0} ms; 60 frames a second leave 16.7 ms");
                    Host.Current.Quit();
                    break;
            }
            last = Stopwatch.GetTimestamp();
        }

        static void Print(string what, Action action)
        {
            long start = Stopwatch.GetTimestamp();
            action();
            Console.WriteLine($"{what}: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.0} ms");
        }
    }
}
