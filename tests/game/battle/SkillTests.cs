/*
 * Casts skills with small tables and a range detector of its own, so that each hit can be counted
 * and timed. The constructor writes these and stops the hero's AI; Cast then creates a skill
 * directly in the field, past the skill bar. Most tests let the time run and compare hits,
 * positions or the lists of living and idle effects. The last two build the dash and ride buttons
 * from their templates and drive them together with the hero.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SkillTests : BattleTest
{
    public SkillTests()
    {
        // The first step has two colliders that overlap, and a monster in both must still be hit
        // once. A cast therefore gives two hits, one for each step.
        Write("Prefebs/Skills/Range/two_steps.xml", """
            <Object component="G_RangeDetector">
              <m_arrayRangeInfos m_fDelay="0.5"><Object name="m_arrayRange[0]"><Collider size="6 4 4"/></Object><Object name="m_arrayRange[1]"><Collider size="2 4 4"/></Object></m_arrayRangeInfos>
              <m_arrayRangeInfos m_fDelay="1"><Object name="m_arrayRange[0]"><Collider size="6 4 4"/></Object></m_arrayRangeInfos>
            </Object>
            """);
        // Skill 1 hits an area, 2 flies to its target and 3 takes a single target. All share one
        // shape, and Cast gives each of them level row 1.
        Rows(GT_DataTable.Skill, """[{"ID": 1, "TYPE": 1, "SHAPE_ID": 1}, {"ID": 2, "TYPE": 2, "SHAPE_ID": 1}, {"ID": 3, "TYPE": 1, "SHAPE_ID": 1, "IS_SINGLE": 1}]""");
        Rows(GT_DataTable.SkillShape, """[{"ID": 1, "IS_WORLD": 1, "HIT_FX_ID": "hit_fire", "RANGE_DETECTOR_ID": "two_steps"}]""");
        Rows(GT_DataTable.SkillLevel, """[{"ID": 1, "DAMAGE": 1, "SPEED": 10}]""");
        Field.m_vSpawnPoolObject = new SceneObject("SpawnPool");
        Hero.a_bAIUpdate = false;
    }

    static G_SkillBase Cast(G_CharacterUnit vHero, int iID) => Field.CreateSkill(vHero,
        Row<G_SkillData>(iID), Row<G_SkillLevelData>(1)!)!;

    /// <summary>
    /// Neither moves nor fights, and has so much health, 10^30, that hits can be counted without
    /// killing it.
    /// </summary>
    G_MonsterUnit Dummy(float fX)
    {
        var vMonster = Tough(Peaceful(fX));
        vMonster.a_bAIUpdate = false;
        return vMonster;
    }

    [Fact]
    public void Casts_that_follow_each_other_quickly_all_land_all_their_hits_and_end()
    {
        var vMonster = Dummy(1);
        Cast(Hero, 1);
        Host.Run(0.3);
        Cast(Hero, 1);
        Assert.Equal(4, Hits(vMonster, 3));
        // The first has ended by 3.5 s and left the area to the second.
        Host.Run(0.3);
        // 3.6 s after the first cast and 3.3 s after the second, only the second is left. An area
        // shared by both must not be closed by the one that ends first.
        Assert.Single(Field.m_vSkillList);
        Cast(Hero, 1);
        Assert.Equal(2, Hits(vMonster, 4));
        Assert.Empty(Field.m_vSkillList);
    }

    [Fact]
    public void Only_one_is_hit_at_a_time_by_a_skill_for_a_single_target()
    {
        var (vNear, vFar) = (Dummy(1), Dummy(2));
        Cast(Hero, 3);
        Host.Run(2);
        Assert.True(vNear.m_iHP < BigInteger.Pow(10, 30));
        Assert.Equal(BigInteger.Pow(10, 30), vFar.m_iHP);
    }

    [Fact]
    public void A_boss_that_has_not_landed_yet_is_not_hit()
    {
        var vBoss = Tough(Boss(1));
        vBoss.a_bAIUpdate = false;
        vBoss.BossSetActive(false);
        Cast(Hero, 1);
        Assert.Equal(0, Hits(vBoss, 1));
        vBoss.BossSetActive(true);
        // The first step passed while the boss was inactive and isn't made up for; only the second
        // one hits.
        Assert.Equal(1, Hits(vBoss, 1));
    }

    /// <summary>
    /// At speed 10 the missile needs 0.5 s for the distance of 5. When the target dies after 0.2 s,
    /// it has come 10 × 0.2 = 2 far and lands there.
    /// </summary>
    [Theory]
    [InlineData(-1, 5)] // Reaches its target.
    [InlineData(0, 0)] // The target was dead before.
    [InlineData(0.2, 2)] // It dies in flight.
    public void A_missile_lands_at_its_target_or_where_it_is_when_that_dies(double dDeath, float fLanding)
    {
        var vTarget = Peaceful(5);
        vTarget.a_bAIUpdate = false;
        Hero.m_vTarget = vTarget;
        if (dDeath == 0)
            vTarget.m_bAlive = false;
        var vSkill = Cast(Hero, 2);
        if (dDeath > 0)
        {
            Host.Run(dDeath);
            vTarget.m_bAlive = false;
        }
        Host.Run(0.8);
        // It may stop up to 0.3 short, as it moves in whole frames and needn't reach the exact
        // centre.
        Assert.InRange(vSkill.Object.Position.X, fLanding - 0.31f, fLanding + 0.01f);
        Assert.Equal(vSkill.Object.Position, G_GameMGR.a_instance.m_vSkillUseFXPool["two_steps"].Position);
    }

    [Fact]
    public void Hit_effects_are_used_again_and_never_twice_at_a_time()
    {
        for (int i = 0; i < 8; i++)
            Dummy(i / 4f);
        for (int i = 0; i < 6; i++)
        {
            Cast(Hero, 1);
            Host.Run(0.4);
        }
        var vLiving = G_GameMGR.a_instance.m_vSkillHitFXList["hit_fire"];
        // Many more hits than this have landed, so the limit holds back new effects while the old
        // ones live.
        Assert.Equal(G_Constant.m_iSkillHitFXLimitcount + 1, vLiving.Count);
        Host.Run(10);
        Assert.Empty(vLiving);
        var vIdle = G_GameMGR.a_instance.m_vSkillHitFXPool["hit_fire"];
        Assert.Equal(G_Constant.m_iSkillHitFXLimitcount + 1, vIdle.Count);
        // An effect given back twice would be lent to two hits at once.
        Assert.Equal(vIdle.Count, vIdle.Distinct().Count());
    }

    [Fact]
    public void A_dash_rests_for_five_seconds_and_then_begins_by_itself_as_soon_as_the_hero_can()
    {
        Field.m_vCharUnit = Hero;
        var vButton = Templates.Create("Prefebs/UI/HUD/dash_button")!.GetComponent<G_UIDashButtonCtrl>()!;
        vButton.Initialize();
        Hero.a_bAIUpdate = true;
        // The hero stays idle for want of a goal, although the dash has had time to get ready.
        Host.Run(7);
        Assert.Equal(GT_STATE.IDLE, Hero.m_eState);
        var vGoal = Dummy(100);
        Assert.True(Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_READY, 1.3));
        Assert.Equal("5", vButton.Object.GetComponentBelow<Label>()!.Text);
        Host.Run(1);
        // Moves the goal from 100 to 1000, so that the hero can't arrive before the next dash.
        vGoal.Object.Position *= 10;
        Assert.False(Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_READY, 5.1));
        // The next dash falls between 6.1 and 6.3 s after the first began.
        Assert.True(Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_READY, 0.2));
        vButton.HideUI();
        Assert.False(vButton.Object.ActiveSelf);
    }

    [Fact]
    public void The_ride_gauge_counts_down_only_while_somebody_rides_and_no_boss_comes()
    {
        Field.m_vCharUnit = Hero;
        // A ride lasts 10 s here, so nine steps of one second must leave the hero riding and the
        // tenth must end it.
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID": {{(int)GT_GlobalVariable.PET_RIDE_TIME_S}}, "VAR_VALUE": 10}]""");
        var vButton = Templates.Create("Prefebs/UI/HUD/ride_button")!.GetComponent<G_UIRideButtonCtrl>()!;
        var vTouch = vButton.GetComponent<TouchArea>()!;
        vButton.ResetCtrl();
        vButton.a_bSubGauge = true; // As a boss fight does, whoever rides.
        vButton.ResetCtrl();
        Assert.True(vTouch.Enabled);
        Hero.m_eTransformType = GT_TransformType.Riding;
        vButton.StartHoldingTime();
        Assert.False(vTouch.Enabled);
        for (int i = 0; i < 9; i++)
            vButton.UpdateSubGauge(1);
        Assert.Equal(GT_TransformType.Riding, Hero.m_eTransformType);
        vButton.UpdateSubGauge(1);
        Assert.Equal(GT_TransformType.Normal, Hero.m_eTransformType);
        Assert.True(vTouch.Enabled);
    }
}
