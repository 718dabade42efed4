/*
 * Pins down the life of a monster: its strength, waking, swing, being dragged, death and return to
 * the pool. Each test places monsters by their X distance, mostly from a hero whose AI is off so
 * that nothing else interferes, and then runs the host for a time or until a state is reached.
 * Deaths and Returned, kept by the base class, record what the monsters report.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class MonsterTests : BattleTest
{
    [Theory]
    [InlineData(1, 3, 3, 3)]
    [InlineData(100, 1069, 254, 281)]
    public void The_level_gives_its_strength(int iLevel, int iHp, int iAttack, int iDefense)
    {
        var vMonster = Aggressive(5, iLevel);
        Assert.Equal((iHp, iAttack, iDefense), ((int)vMonster.m_iHP, (int)vMonster.m_iAttack, (int)vMonster.m_iDefense));
    }

    /// <summary>
    /// The strength has to grow past the range of long, about 9.2 × 10^18, so it can't be held in a
    /// fixed-size integer.
    /// </summary>
    [Fact]
    public void No_level_is_too_high() => Assert.True(Aggressive(5, 20_000).m_iHP > BigInteger.Pow(10, 300));

    [Fact]
    public void A_swing_hits_after_six_tenths_of_its_time()
    {
        var vMonster = Tough(Aggressive(0.8f));
        vMonster.m_iAttack = 50;
        Hero.m_bAIUpdate = false;
        Host.RunUntil(() => vMonster.m_eState == GT_STATE.ATTACK, 1);
        // The clock starts in the frame that shows ATTACK. The swing lasts 0.5 s and hits at 0.6 ×
        // 0.5 = 0.3 s; the tolerance covers whole frames.
        double dStart = Host.Clock.Now;
        Host.RunUntil(() => Hero.m_iHP < 1000, 1);
        Assert.Equal(0.3, Host.Clock.Now - dStart, 0.03);
        Host.RunUntil(() => vMonster.m_eState == GT_STATE.IDLE, 1);
        Assert.Equal(0.5, Host.Clock.Now - dStart, 0.03);
    }

    [Fact]
    public void It_wakes_when_the_hero_is_nearer_than_four_and_a_half()
    {
        Hero.m_bAIUpdate = false;
        var vMonster = Peaceful(6);
        Host.Run(1.4);
        Assert.False(vMonster.a_bAggressive);
        vMonster.Object.Position = new(4.4f, 0, 0);
        Host.Run(0.3);
        Assert.True(vMonster.a_bAggressive);
    }

    [Fact]
    public void A_dash_drags_along_who_stands_near()
    {
        var (vNear, vFar) = (Tough(Aggressive(3)), Tough(Aggressive(13)));
        Host.RunUntil(() => Hero.m_eState == GT_STATE.MOVE, 1);
        Hero.StartDash();
        Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_MOVE, 1);
        float fBefore = vNear.Object.Position.X;
        Host.RunUntil(() => Hero.m_eState != GT_STATE.DASH_MOVE, 1);
        Assert.True(vNear.Object.Position.X > fBefore + 3);
        Assert.Equal(0, vNear.Object.Position.Y);
        // The far monster walks towards the hero by itself, so it may be a little nearer than 13,
        // but not dragged.
        Assert.True(vFar.Object.Position.X > 11);
    }

    [Fact]
    public void Death_is_told_once_and_only_an_earned_one_fills_the_gauge()
    {
        Hero.SetBossChallengePointValue(10, 4);
        var (vFirst, vSecond, vThird, vCleared) = (Aggressive(6), Aggressive(6), Aggressive(7), Aggressive(8));
        vFirst.Hit(3, true);
        Assert.Equal((GT_STATE.DIE, 0), (vFirst.m_eState, Returned));
        // Hits and kills on a dead monster must change nothing: Deaths gets one entry for each
        // monster, true only for the forced kill.
        vFirst.Hit(3, true);
        vFirst.ForceKill();
        vCleared.ForceKill();
        Assert.Equal([false, true], Deaths);
        Assert.Equal(4, Hero.a_iCurrentBossChallengePoint);
        vSecond.Hit(3, false);
        vThird.Hit(3, false);
        // Two more kills would make 4 + 4 + 4 = 12, but the gauge stops at 10.
        Assert.Equal(10, Hero.a_iCurrentBossChallengePoint);
        Host.Run(1.1);
        Assert.Equal(4, Returned);
    }

    [Fact]
    public void A_life_out_of_the_pool_knows_nothing_of_the_one_before()
    {
        var vMonster = Aggressive(0.8f);
        Host.Run(0.35);
        vMonster.Hit(3, true);
        Host.Run(0.1);
        // The object is used again 0.1 s after death, while delayed steps of the old life may
        // still be due. None of them may hit the hero or call the new callback.
        vMonster.Object.SetActive(false);
        vMonster.Object.SetActive(true);
        vMonster.Object.Position = new(7, 0, 0);
        vMonster.ResetUnit();
        vMonster.Init(GT_TeamType.Enemy, 1, vMonster.m_vMonsterData!, null, () => Assert.Fail("the old life ended the new one"));
        vMonster.m_vTarget = Hero;
        Hero.m_bAIUpdate = false;
        int iHp = (int)Hero.m_iHP;
        Host.Run(1);
        Assert.Equal((true, GT_STATE.MOVE, iHp), (vMonster.m_bAlive, vMonster.m_eState, (int)Hero.m_iHP));
    }

    [Fact]
    public void A_steady_fight_makes_hardly_any_garbage()
    {
        for (int i = 0; i < 20; i++)
            Tough(Aggressive(i % 2 == 0 ? 3 + i * 0.2f : -3 - i * 0.2f));
        // The first seconds fill pools and caches, so they are left out of the measurement.
        Host.Run(5);
        long iBefore = GC.GetAllocatedBytesForCurrentThread();
        Host.Run(10);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - iBefore, 0, 10 * 50_000);
    }
}
