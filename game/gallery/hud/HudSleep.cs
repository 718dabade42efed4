/*
 * Puts the running game into battery save mode, feeds its screen with drops and boss points, and
 * checks that the frame rate falls to 15 and that a boss label appears.
 */
namespace Lanternfall.Gallery;

/// <summary>The screen that saves power, with what has dropped since, while the road stands still.</summary>
sealed class HudSleep : RunningGame
{
    protected override void Play()
    {
        Step("sleep", () => Scene.m_vAccountSystemUI.OnBtnForceBatterySaveMode());
        Check("the game is slow and goes on", () => Scene.a_bBatterySaveModeState && Host.Current.Device.FrameRate == 15);
        Step("drops", () => HudDrops.Drops().ForEach(Scene.m_vBatterySaveModeSystem.ShowDropInfo));
        Step("enough kills for a boss that nobody calls", () =>
        {
            // Points are added until the unit itself says a challenge is possible, so no threshold
            // is written down here.
            while (!G_GameFieldMGR.a_vCharUnit!.PossibleBossChallenge())
                G_GameFieldMGR.a_vCharUnit.AddBossChalllengePoint();
        });
        Pause(1.2f);
        Check("it is told", () => Scene.m_vBatterySaveModeSystem.Object.GetComponentsBelow<Label>().Any(v => v.Name == "m_vLabel_boss_waits"));
    }
}
