namespace Lanternfall.Gallery;

/// <summary>The boss's entrance, the fight with its bars, and the question whether to leave.</summary>
sealed class HudBoss : RunningGame
{
    protected override void Play()
    {
        Step("call the boss", () => Hud.OnTouchedSummonBoss());
        Pause(7);
        Check("its bars are shown", () => Text(Hud, "m_vBossHpLabel") is { Length: > 1 } && Mode.m_vBossUnit != null);
    }
}
