namespace Lanternfall.Gallery;

/// <summary>The screen that saves power, with what has dropped since.</summary>
sealed class HudSleep : RunningGame
{
    protected override void Play()
    {
        Step("sleep", () => Scene.m_vAccountSystemUI.OnBtnForceBatterySaveMode());
        Check("the game is slow and goes on", () => Scene.a_bBatterySaveModeState && Host.Current.Device.FrameRate == 15);
        Step("drops", () => HudDrops.Drops().ForEach(Scene.m_vBatterySaveModeSystem.ShowDropInfo));
        Pause(1.2f);
    }
}
