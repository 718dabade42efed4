/*
 * Queues one fight as a chain of timed steps: a wave of twelve, a boss who is called in and set
 * loose, then dash, wings and mount. The step bodies run later, one after the other, so each may
 * count on what those before it did and on the pauses between them.
 */
namespace Lanternfall.Gallery;

/// <summary>The hero among monsters, with no stage around them: swings, a cast, a dash, the mount, and what a hit looks like.</summary>
sealed class Fight : BattleScene
{
    protected override void FillField()
    {
        Step("a wave", () =>
        {
            // Even numbers come from the right and odd ones from the left: i = 0 stands at (6,
            // -0.6), i = 1 at (-5.7, 0).
            for (int i = 0; i < 12; i++)
                Add(GT_MonsterType.Normal, (i % 2 == 0 ? 6 : -6) + i * 0.3f, (i % 5 - 1) * 0.6f);
        });
        Pause(1.2f);
        Check("the hero has reached them", () => Hero.m_eState == GT_STATE.ATTACK);
        // Filled only when the next step runs; the later steps share it and so must come after
        // that one.
        G_MonsterUnit? vBoss = null;
        Step("a boss is called", () =>
        {
            vBoss = Add(GT_MonsterType.Boss, -4, 1);
            vBoss.SetTargetDirection(Hero.Object.Position);
            vBoss.BossSetActive(false);
            vBoss.BossSetProductionState(true);
            var vEffect = Templates.Create(G_Constant.m_strBossSummonFX)!;
            vEffect.Position = vBoss.Object.Position;
            vEffect.GetComponent<G_PlayParticle>()!.PlayParticle();
        });
        Pause(1.4f);
        Step("it lands", () => vBoss!.BossSetActive(true));
        Pause(1);
        Step("it fights", () => vBoss!.BossSetProductionState(false));
        Step("dash", () => Hero.StartDash());
        Step("wings", PutOnWings);
        Step("ride", () => Hero.ChangePetRiding(true));
        Pause(1.5f);
        Step("get off", () => Hero.ChangePetRiding(false));
        Pause(1);
        Check("on foot again", () => Hero.m_eTransformType == GT_TransformType.Normal);
    }

    void PutOnWings()
    {
        int iWing = Rows<G_WingData>().First().a_iID;
        Player.a_vUserEquipmentData.UpdateWingData(iWing, 1, 0, false, 1);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, iWing);
        Hero.UpdateWingShape();
    }
}
