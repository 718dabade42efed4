namespace Lanternfall.Gallery;

/// <summary>How a stage ends: in vain, or with one more lantern on its hook.</summary>
sealed class HudResult : RunningGame
{
    protected override void Play()
    {
        Step("failed", () => Hud.ShowResultView(false, Mode.a_vCurrentStageData!));
        Pause(0.5f);
        Step("cleared", () => Hud.ShowResultView(true, Mode.a_vCurrentStageData!));
        Pause(0.5f);
    }
}
