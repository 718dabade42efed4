/*
 * Opens, closes, reopens and scrolls each screen and prints the times, all driven by a count of
 * frames. Run gives the player the skills and pets of the tables before it adds the Meter. OnFrame
 * turns the frame count into a screen and a step within that screen's 460 frames, and Measure acts
 * on the step. The host quits once both screens have had their turn.
 */
using System.Diagnostics;
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// The screens of skills and pets of a player who owns them all, over the running fight in a window. They open within
/// 100 ms, the first time too, and scroll at 60 frames a second.
/// </summary>
static class Collections
{
    const int FirstFrame = 240, Frames = 400, Each = Frames + 60;

    static G_UIFieldNormalModeCtrl Hud => G_GameMGR.a_vGameSceneCtrl!.m_vNormalModeUI;
    static G_UserDataMGR Player => G_UserDataMGR.a_instance;

    static readonly (string Name, Action Open, Func<G_PopupBase> Popup)[] screens =
    [
        ("skills", () => Hud.ShowSkillPopup(null, GT_UIShortcutType.Skill), () => Hud.a_vMirtPopupSkill!),
        ("pets", () => Hud.ShowSupportUnitPopup(null), () => Hud.a_vMirtPopupPet!),
    ];

    public static void Run(string[] _)
    {
        using var host = RealWindow.Open("Collections");
        GalleryScene.Make("SkillPopup").Start();
        foreach (var row in Rows<G_SkillData>())
            Player.a_vUserSkillOwnedData.UpdateSkillData(row.a_iID, 50, 3, 9);
        foreach (var row in Rows<G_SupportUnitData>())
            Player.a_vUserEquipmentData.UpdateSupportUnitData(row.a_iID, 50, 3, 9);
        RealWindow.Add<Meter>();
        host.Run();
    }

    sealed class Meter : Component
    {
        readonly List<double> scrolling = [];
        int frame;
        long last;
        TimeSpan worked;

        protected override void OnFrame()
        {
            // From the end of the previous call to the start of this one. The first value means
            // nothing, as last is still 0, but it falls in the frames that are skipped.
            double passed = Stopwatch.GetElapsedTime(last).TotalMilliseconds;
            int at = ++frame - FirstFrame;
            if (at == 0)
                Host.Current.Device.FrameRate = 0;
            // Frame 240 gives 0, the first step of the skills; frame 700 gives 460, and 460 / 460
            // = 1 begins the pets; frame 1160 gives 920 and ends the run.
            if (at >= 0 && at / Each < screens.Length)
                Measure(screens[at / Each], at % Each, passed);
            else if (at > 0)
                Host.Current.Quit();
            last = Stopwatch.GetTimestamp();
        }

        void Measure((string Name, Action Open, Func<G_PopupBase> Popup) screen, int at, double passed)
        {
            switch (at)
            {
                case 0 or 20:
                    long start = Stopwatch.GetTimestamp();
                    screen.Open();
                    Console.Write($"{screen.Name}, {(at == 0 ? "first opening" : "opening again")}: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.0} ms");
                    break;
                case 1 or 21:
                    Console.WriteLine($", with its first picture {passed:0.0} ms");
                    break;
                case 10:
                    screen.Popup().OnBtnClose();
                    break;
                case 50:
                    worked = Environment.CpuUsage.TotalTime;
                    break;
                case > 50 and < 50 + Frames:
                    scrolling.Add(passed);
                    // Turns round every 50 frames: 6 a frame in steps 51 to 99, -6 in steps 100 to
                    // 149, and so on.
                    screen.Popup().Object.GetComponentsBelow<ScrollView>().First(v => v.Name == "m_vScrollView").MoveBy(new Vector2(0, at / 50 % 2 == 0 ? -6 : 6));
                    break;
                case 50 + Frames:
                    scrolling.Sort();
                    // Steps 51 to 449 give 399 times: sorted index 200 is about the middle, and
                    // index 394 leaves four longer ones above it, about one in a hundred.
                    Console.WriteLine($"{screen.Name}, scrolling: {scrolling[Frames / 2]:0.0} ms a frame, the longest of a hundred {scrolling[Frames * 99 / 100 - 2]:0.0} ms; 60 frames a second leave 16.7 ms. All cores together worked {(Environment.CpuUsage.TotalTime - worked).TotalMilliseconds / Frames:0} ms a frame");
                    scrolling.Clear();
                    screen.Popup().OnBtnClose();
                    break;
            }
        }
    }
}
