namespace Lanternfall.Bench;

/// <summary>
/// Has bosses called as soon as the gauge is full. A lost fight switches that off: it goes on when the hero has grown by
/// what was missing.
/// </summary>
sealed class BossCalls : Habit
{
    const double Surely = 1.05;

    double strength, taken = 1;

    static double Now => Strength.DamagePerSecond(Strength.RoadLevel, boss: true);

    /// <summary>Each second: the bar shows how much of the boss is left.</summary>
    public void Watch()
    {
        if (G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { m_vBossUnit: G_MonsterUnit { a_vMonsterData: { } row } boss, a_vCurrentStageData: { } stage })
            (strength, taken) = (Now, Math.Max(1 - (double)boss.m_iHP / (row.a_fHP * Strength.Health(stage.a_iLevel)), 0.02));
    }

    public override bool Visit()
    {
        if (Book.User.a_vUserLocalData.m_bAutoSummonBoss || Now * taken < Surely * strength)
            return false;
        G_GameMGR.a_vGameSceneCtrl!.m_vNormalModeUI.OnBtnAutoSummonState();
        return true;
    }
}
