namespace Lanternfall.Bench;

/// <summary>
/// Has bosses called as soon as the gauge is full. A lost fight switches that off: it goes on when the hero has grown.
/// </summary>
sealed class BossCalls : Habit
{
    const double Growth = 1.15;

    double lastTry;

    public override bool Visit()
    {
        if (G_GameMGR.a_vGameSceneCtrl is not { m_vNormalModeUI: { } screen } || Book.User.a_vUserLocalData.m_bAutoSummonBoss)
            return false;
        double strength = Strength.DamagePerSecond(Strength.RoadLevel, boss: true);
        if (strength < Growth * lastTry)
            return false;
        lastTry = strength;
        screen.OnBtnAutoSummonState();
        return true;
    }
}
