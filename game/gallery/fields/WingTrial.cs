namespace Lanternfall.Gallery;

/// <summary>A boss over the clouds, and nobody else.</summary>
sealed class WingTrial() : FieldScene(GT_FieldSubType.Wing_Trial, 0, 8)
{
    protected override void Fight()
    {
        Pause(1);
        Step("grow", () => Grow(Hero.m_vStatus, Number("hits", 3)));
        Step("a long fight", Toughen);
        Pause(6);
        Check("the boss has come", () => Field.m_vBossUnit != null);
    }
}
