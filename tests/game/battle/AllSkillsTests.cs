/*
 * Casts each active skill to the right and then to the left into a row of 25 motionless monsters
 * and compares who was hit with the data of the skill. The constructor clears the stage and lines
 * up the row around the hero; CastAll starts the skills one after another, Play runs the frames
 * and fills m_arrayHits, and CheckHits judges these counts by skill type. The hits must be cleared
 * before each cast, and the hero must be idle again before the next one.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Every skill that players can learn, in the running game: the hero stands in a long row of monsters.</summary>
public class AllSkillsTests : PlayedGame
{
    /// <summary>
    /// Monsters on either side of the hero, one unit apart. Index 12 stands on the hero himself,
    /// index 0 is 12 units to the left and index 24 is 12 to the right.
    /// </summary>
    const int m_iReach = 12;

    readonly G_MonsterUnit[] m_arrayRow = new G_MonsterUnit[2 * m_iReach + 1];
    readonly int[] m_arrayHits = new int[2 * m_iReach + 1];

    public AllSkillsTests()
    {
        // The skill that a new player has on the bar would join in.
        Player.a_vUserLocalData.m_bSkillAutoState = false;
        Assert.True(Host.RunUntil(() => Field.m_vEnemyList.Count > 0, 10));
        Mode.a_bStageEnd = true;
        // The loop runs over a copy, so a death that takes its unit out of the list cannot disturb
        // it.
        foreach (var vUnit in Field.m_vEnemyList.ToArray())
            ((G_MonsterUnit)vUnit).ForceKill();
        Host.Run(3);
        Hero.a_bAIUpdate = false;
        var vRow = Rows<G_MonsterData>().First(v => v.a_eType == GT_MonsterType.Normal);
        for (int i = 0; i < m_arrayRow.Length; i++)
        {
            var vMonster = m_arrayRow[i] = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.Monster, Field.m_vSpawnPoolObject)!.GetComponent<G_MonsterUnit>()!;
            vMonster.Object.SetActive(true);
            vMonster.Object.Position = Hero.Object.Position + new Vector3(i - m_iReach, 0, 0);
            vMonster.ResetUnit();
            vMonster.Init(GT_TeamType.Enemy, 1, vRow, null, null);
            vMonster.a_bAIUpdate = false;
            Field.m_vEnemyList.Add(vMonster);
        }
    }

    [Fact]
    public void Each_hits_whom_its_area_covers_as_often_as_it_should_and_leaves_nothing_behind()
    {
        CastAll(GT_Direction.Right);
        // Counted after a whole round, when pools and effects have been filled; the mirrored round
        // may then add nothing.
        var vFirst = Host.Census;
        CastAll(GT_Direction.Left);
        Assert.Equal(vFirst, Host.Census);
        Assert.Single(Scene.m_vAlwaysUpdateList, v => v.Target is G_UISkillSystemCtrl);
    }

    void CastAll(GT_Direction eSide)
    {
        var vSkills = Rows<G_SkillData>().Where(v => v.a_eApplyType == GT_SkillApplyType.Active).ToList();
        Assert.NotEmpty(vSkills);
        foreach (var vSkill in vSkills)
        {
            Hero.SetUnitDirection(eSide);
            // Index 16 or 8, so the neighbours that CheckHits reads up to 3 places away stay
            // inside the row.
            Hero.m_vTarget = m_arrayRow[m_iReach + (eSide == GT_Direction.Right ? 4 : -4)];
            Array.Clear(m_arrayHits);
            var vLevel = Row<G_SkillLevelData>(vSkill.a_iID)!;
            G_GameMGR.a_instance.StartRoutine(Scene.m_vSkillSystemUI.StartSkill(vSkill, vLevel));
            Assert.Equal(GT_STATE.SKILL, Hero.m_eState);
            Play(1);
            // The skill must still be there after one second, and then has up to 20 more to end by
            // itself.
            Assert.Single(Field.m_vSkillList);
            for (int i = 0; i < 20 && Field.m_vSkillList.Count > 0; i++)
                Play(1);
            Assert.Empty(Field.m_vSkillList);
            Assert.Empty(Field.m_vSummonUnitList);
            Assert.Equal(GT_STATE.IDLE, Hero.m_eState);
            CheckHits(vSkill, vLevel, eSide);
        }
        // Longer than any effect lives.
        Host.Run(4);
    }

    void Play(float fSeconds)
    {
        for (int i = 0; i < fSeconds / Host.FrameTime; i++)
        {
            // Life is refilled before each frame, so nobody dies and a loss belongs to this frame
            // alone. Several hits within one frame therefore count as one.
            foreach (var vMonster in m_arrayRow)
                vMonster.m_iHP = BigInteger.Pow(10, 30);
            Host.Frame();
            for (int k = 0; k < m_arrayRow.Length; k++)
                m_arrayHits[k] += m_arrayRow[k].m_iHP < BigInteger.Pow(10, 30) ? 1 : 0;
        }
    }

    void CheckHits(G_SkillData vSkill, G_SkillLevelData vLevel, GT_Direction eSide)
    {
        switch (vSkill.a_eType)
        {
            case GT_SkillType.Buff:
                Assert.All(m_arrayHits, i => Assert.Equal(0, i));
                break;
            case GT_SkillType.Summon:
                Assert.Contains(m_arrayHits, i => i > 2);
                break;
            case GT_SkillType.Shoot:
                int iTarget = Array.IndexOf(m_arrayRow, Hero.m_vTarget!);
                // The shot strikes the target and its direct neighbours once each and nobody 3
                // units away; those at a distance of 2 are not checked.
                Assert.Equal([0, 1, 1, 1, 0], new[] { -3, -1, 0, 1, 3 }.Select(i => m_arrayHits[iTarget + i]));
                break;
            default:
                var vShape = Row<G_SkillShapeData>(vSkill.a_iID)!;
                var vArea = Templates.Create(G_Constant.m_strRangeDetectorPath + vShape.a_strRangeDetectorID)!;
                // The delays add up to the moment of the last hit, which must not come after the
                // effect on screen has ended.
                float fLastHit = vArea.GetComponent<G_RangeDetector>()!.m_arrayRangeInfos.Sum(v => v.m_fDelay);
                Assert.InRange(fLastHit, 0, G_GameMGR.a_instance.m_vSkillUseFXPool[vShape.a_strUseFxID].GetComponentBelow<Particles>(inactiveToo: true)!.Length);
                var vBox = vArea.GetComponentBelow<BoxCollider>()!;
                // The area is mirrored when the hero looks left, and half a unit is added at each
                // end for the monsters' width. A box 5 wide with its middle at 2 gives a reach of
                // 3: indices 12 to 16 must be hit, while 11 and 17 lie exactly on the edge and are
                // left out.
                float fMiddle = vBox.Object.LocalPosition.X * (eSide == GT_Direction.Right ? 1 : -1), fReach = (vBox.Size.X + 1) / 2;
                vArea.Remove();
                for (int i = 0; i < m_arrayHits.Length; i++)
                    if (MathF.Abs(i - m_iReach - fMiddle) is var fAway && MathF.Abs(fAway - fReach) > 0.01f)
                        Assert.Equal((vSkill.a_iID, i, fAway < fReach ? vLevel.a_iDetectCount : 0), (vSkill.a_iID, i, m_arrayHits[i]));
                break;
        }
    }
}
