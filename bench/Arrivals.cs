using System.Collections;
using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// The real game in a window goes from world to world and calls each one's boss: scenery, monsters and effects arrive that
/// have never been drawn. Tells the longest frames of each arrival; none may take longer than 50 ms. Takes the number of worlds (8).
/// </summary>
static class Arrivals
{
    const double Limit = 50, Loading = 8, Stay = 8;

    public static void Run(string[] args)
    {
        using var host = RealWindow.Open("Arrivals");
        GameWithoutTitle.Start(GT_ServerIndex.Global, GameWithoutTitle.TeachFirstSteps);
        var meter = RealWindow.Add<Meter>();
        meter.StartRoutine(meter.Travel(args is [var worlds] ? int.Parse(worlds) : 8));
        host.Run();
    }

    sealed class Meter : Component
    {
        readonly List<double> frames = [];
        long last = Stopwatch.GetTimestamp();
        int late;

        protected override void OnFrame()
        {
            if (!RealWindow.Shows)
                return;
            frames.Add(Stopwatch.GetElapsedTime(last).TotalMilliseconds);
            last = Stopwatch.GetTimestamp();
        }

        public IEnumerator Travel(int worlds)
        {
            yield return Wait.RealSeconds((float)Loading);
            // Nobody touches the screen for longer than the game stays awake.
            G_UserDataMGR.a_instance.a_vUserOptionData.m_bAutoBatterySaveState = false;
            frames.Clear();
            yield return Wait.RealSeconds((float)Stay);
            // A machine that is busy with other things shows here.
            Print("nothing new");
            late = 0;
            for (int world = 1; world <= worlds; world++)
            {
                frames.Clear();
                // World 1 is there already: it comes last.
                G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, world % worlds + 1, 5);
                yield return Wait.RealSeconds((float)Stay);
                Print($"world {world % worlds + 1}");
                var hero = G_GameFieldMGR.a_instance.m_vCharUnit!;
                for (int i = 0; i < 1000 && !hero.PossibleBossChallenge(); i++)
                    hero.AddBossChalllengePoint();
                yield return Wait.RealSeconds((float)Stay);
                Print("  its boss");
            }
            Console.WriteLine($"{late} pictures later than {Limit} ms");
            Host.Current.Quit();
        }

        void Print(string what)
        {
            late += frames.Count(v => v > Limit);
            Console.WriteLine($"{what,-12}{frames.Count / Stay,4:0} pictures a second, the longest {string.Join(", ", frames.OrderDescending().Take(5).Select(v => $"{v:0}"))} ms");
            frames.Clear();
        }
    }
}
