using System.Collections;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>What the game costs while it plays on by itself: with the sleeping screen, and unseen like a minimised window. Neither may take a tenth of a core.</summary>
static class Asleep
{
    const float Loading = 10, Settling = 3, Measured = 20;

    public static void Run(string[] _)
    {
        using var host = RealWindow.Open("Asleep");
        GameWithoutTitle.Start(GT_ServerIndex.Global, GameWithoutTitle.TeachFirstSteps);
        var meter = RealWindow.Add<Meter>();
        meter.StartRoutine(meter.Measure());
        host.Run();
    }

    sealed class Meter : Component
    {
        public IEnumerator Measure()
        {
            yield return Wait.RealSeconds(Loading);
            G_GameMGR.a_vGameSceneCtrl!.m_vAccountSystemUI.OnBtnForceBatterySaveMode();
            // Twice: during the first round the compiler is still busy.
            foreach (bool unseen in new[] { false, true, false, true })
            {
                ((DesktopHost)Host.Current).Unseen = unseen;
                yield return Wait.RealSeconds(Settling);
                var (work, since) = (Environment.CpuUsage.TotalTime, Host.Current.Clock.RealNow);
                yield return Wait.RealSeconds(Measured);
                Console.WriteLine($"{(unseen ? "minimised" : "asleep")}: {(Environment.CpuUsage.TotalTime - work).TotalSeconds / (Host.Current.Clock.RealNow - since):0.000} of a core");
            }
            Host.Current.Quit();
        }
    }
}
