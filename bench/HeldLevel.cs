/*
 * Opens two screens in turn and holds down the level-up button of each, noting how long the frames
 * take. OnFrame is a chain of states told apart by button, frames and since, the moment from which
 * the present state is timed: wait for loading, open the screen at the head of the queue, record
 * it untouched, press, record it held, print. Print releases the button, takes the entry off the
 * queue and leads back to the first state, or quits when the queue is empty.
 */
using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// A level-up button held for a minute in a window, by a player who owns nearly everything, while the fight goes on behind
/// the screen: first a stat, then a weapon. No frame may take longer than 25 ms. Beside it the same screen untouched: a
/// machine that is busy with other things shows there too.
/// </summary>
static class HeldLevel
{
    const double Loading = 6, Opening = 1, Untouched = 10, Limit = 25;

    /// <summary>Takes the seconds for which each button is held (60).</summary>
    public static void Run(string[] args)
    {
        using var host = RealWindow.Open("Levels");
        GalleryScene.Make("LatePlayer").Start();
        RealWindow.Add<Meter>().Seconds = args is [var seconds] ? double.Parse(seconds) : 60;
        host.Run();
    }

    sealed class Meter : Component
    {
        public double Seconds;
        readonly List<double> frames = [], untouched = [];
        /// <summary>
        /// The functions are called only when their turn comes. The order counts: OpenWeapon closes
        /// the growth screen that OpenStat has opened.
        /// </summary>
        readonly Queue<(string Name, Func<G_UIHoldBtnCtrl> Open, Func<int> Level)> held = new(
        [
            ("a stat", OpenStat, () => Book.Levels.GetBaseStatValue(GT_BaseStatType.Base_Attack)),
            ("a weapon", OpenWeapon, () => Book.Owned.m_dicMounts[Weapon].m_iLevel),
        ]);

        /// <summary>Weapons reach their cap within seconds: then they start again.</summary>
        const int WeaponLevels = 100;
        G_UIHoldBtnCtrl? button;
        double since = double.NaN;
        int level;
        long last;

        static G_UIFieldNormalModeCtrl Hud => G_GameMGR.a_vGameSceneCtrl!.m_vNormalModeUI;
        static int Weapon => Book.Worn.GetSEID(GT_EquipmentType.Weapon);

        static G_UIHoldBtnCtrl OpenStat()
        {
            Hud.ShowGrowthPopup(null, GT_UIShortcutType.None);
            return Hud.a_vMirtPopupGrowth!.Object.GetComponentBelow<G_Mirt_UIGrowthItem>()!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!;
        }

        static G_UIHoldBtnCtrl OpenWeapon()
        {
            Hud.a_vMirtPopupGrowth!.OnBtnClose();
            Book.Owned.m_dicMounts[Weapon].m_iLevel = 1;
            Hud.ShowEquipmentPopup(null);
            Hud.a_vMirtPopupEquipment!.OnTouchedListItem(Weapon);
            return Hud.a_vMirtPopupEquipment.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!;
        }

        protected override void OnFrame()
        {
            if (!RealWindow.Shows)
                return;
            // Because last is set right after this, the work done further down, such as opening a
            // screen, falls into the next frame's time.
            double passed = Stopwatch.GetElapsedTime(last).TotalMilliseconds, now = Host.Current.Clock.RealNow;
            last = Stopwatch.GetTimestamp();
            if (double.IsNaN(since))
                since = now;
            if (button is null && now > since + Loading)
            {
                // No finger touches the glass, and the game would fall asleep.
                G_UserDataMGR.a_instance.a_vUserOptionData.m_bAutoBatterySaveState = false;
                long start = Stopwatch.GetTimestamp();
                button = held.Peek().Open();
                Console.WriteLine($"{held.Peek().Name}: its screen opens in {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
                since = now;
            }
            else if (button is not null && frames.Count == 0 && now <= since + Opening + Untouched)
            {
                // The first second is left out, so the frames that bring up the screen do not
                // count as untouched.
                if (now > since + Opening)
                    untouched.Add(passed);
            }
            else if (button is not null && frames.Count == 0)
            {
                level = held.Peek().Level();
                button.OnBtnPress();
                // An entry in frames is the sign that the button is held; without it the next
                // frame would press again.
                frames.Add(0);
                since = now;
            }
            else if (frames.Count > 0 && now <= since + Seconds)
            {
                frames.Add(passed);
                // The entry in use stays in the queue until Print, so a count of 1 means the
                // weapon. Its level and the starting level go down together, which keeps their
                // difference: at 101 they become 1 and -99, and a weapon that ends at 41 gives 41
                // + 99 = 140 levels.
                if (held.Count == 1 && Book.Owned.m_dicMounts[Weapon] is { m_iLevel: > WeaponLevels } weapon)
                {
                    weapon.m_iLevel -= WeaponLevels;
                    level -= WeaponLevels;
                }
            }
            else if (frames.Count > 0)
                Print(now);
        }

        /// <summary>
        /// Sorts the list itself and needs at least one time in it. Emptying frames here also ends
        /// the held state for OnFrame.
        /// </summary>
        static string Describe(List<double> times)
        {
            times.Sort();
            string text = $"{times[times.Count / 2]:0.0} ms a picture, the longest {times[^1]:0.0} ms, {100.0 * times.Count(v => v > Limit) / times.Count:0.0} % above {Limit} ms";
            times.Clear();
            return text;
        }

        void Print(double now)
        {
            button!.OnBtnRelease();
            var (name, _, reached) = held.Dequeue();
            Console.WriteLine($"{name}: {reached() - level} levels in {Seconds} s, {Describe(frames)}; untouched {Describe(untouched)}");
            button = null;
            // Makes the loading time count as over, so a further screen opens on the next frame.
            since = now - Loading;
            if (held.Count == 0)
                Host.Current.Quit();
        }
    }
}
