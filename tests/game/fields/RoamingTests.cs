using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Somebody who goes into every field, fights a while, and leaves it in whatever way comes to his mind.</summary>
public class RoamingTests
{
    const int Minutes = 10;

    [Theory]
    [InlineData(GT_ServerIndex.Global)]
    [InlineData(GT_ServerIndex.KR)]
    public void Roaming_leaves_nothing_behind_and_goes_the_same_way_twice(GT_ServerIndex eRegion)
    {
        string strFirst = Play(eRegion);
        Assert.Equal(strFirst, Play(eRegion));
    }

    static string Play(GT_ServerIndex eRegion)
    {
        using var vRoamer = new Roamer(eRegion);
        return vRoamer.Play(Minutes);
    }

    sealed class Roamer(GT_ServerIndex eRegion) : FieldTest(eRegion)
    {
        static readonly GT_FieldSubType[] m_arrayFields =
        [
            GT_FieldSubType.Stage_Conquest, GT_FieldSubType.Wing_Trial, GT_FieldSubType.Dungeon_KingsArsenal, GT_FieldSubType.Dungeon_SagesForest,
            GT_FieldSubType.Dungeon_FallenAngelsCemetery, GT_FieldSubType.Dungeon_TreasureHouse, GT_FieldSubType.Dungeon_TempleDestiny, GT_FieldSubType.Dungeon_HallOfTrials,
        ];

        /// <summary>Numbers, bars and sparks of the wildest moment so far wait for the next one.</summary>
        const int m_iPoolGrowth = 300;

        readonly Random m_vRandom = new(3);

        public string Play(int iMinutes)
        {
            // Pools and screens grow to what the fields need.
            foreach (var eField in m_arrayFields)
                Visit(eField, 0);
            var (iObjects, strBefore) = Rest();
            for (double dEnd = Host.Clock.RealNow + 60 * iMinutes; Host.Clock.RealNow < dEnd;)
                Visit(m_arrayFields[m_vRandom.Next(m_arrayFields.Length)], m_vRandom.Next(4));
            var (iObjectsLeft, strLeft) = Rest();
            Assert.Equal(strBefore, strLeft);
            Assert.InRange(iObjectsLeft, 1, iObjects + m_iPoolGrowth);
            return string.Join(' ', Player.a_vUserCurrencyData.m_dicCurrencys.Values.Append($"{Player.a_vUserAccountData.m_iLevel} {Host.Clock.RealNow}"));
        }

        void Visit(GT_FieldSubType eField, int iWay)
        {
            Enter(StageOf(eField, eField == GT_FieldSubType.Stage_Conquest ? 1 + m_vRandom.Next(6) : 0));
            bool bChallenge = eField is GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials;
            switch (iWay)
            {
                case 0 when !bChallenge:
                    Assert.True(Win(), $"{eField} can't be won.");
                    break;
                case 1 when !bChallenge:
                    Host.Run(m_vRandom.NextDouble() * 12);
                    // The hero may have fallen and be home by now.
                    if (Field.a_eSubType == eField)
                        G_GameMGR.a_instance.StartRoutine(Now.PlayStageResult(false, true));
                    break;
                case 2:
                    // At any moment, also in the dark.
                    Host.Run(m_vRandom.NextDouble() * 12);
                    return;
                case 3 when Player.a_eServerIndex == GT_ServerIndex.KR && !bChallenge:
                    Hero.Hit(Hero.m_iHP);
                    break;
                default:
                    Assert.True(Host.RunUntil(() => Now.a_bStageEnd, 30) || !bChallenge);
                    if (!Now.a_bStageEnd)
                        Assert.True(Win(), $"{eField} can't be won.");
                    break;
            }
            if (eField == GT_FieldSubType.Dungeon_TreasureHouse)
            {
                Host.Run(1);
                Part<G_UIChallengeResultViewCtrl>(Scene.m_vChallengeModeUI!, "m_vResultCtrl").OnTouchedExit();
            }
            ComeHome();
        }

        /// <summary>What is left when the hero stands at the start of the road and every effect has burnt out.</summary>
        (int Objects, string Others) Rest()
        {
            Enter(StageOf(GT_FieldSubType.Stage_Normal, 1));
            Hero.SetAIUpdateState(false);
            Now.a_bStageEnd = true;
            Host.Run(20);
            // He may just be saying something.
            Scene.m_vCharMessgaeSystem.ClearMessage();
            var vTree = Host.Tree;
            return (vTree.CountObjects(), $"{vTree.Routines.Count} routines, {vTree.Colliders.Count} colliders, {Field.m_vSkillList.Count} skills, "
                + $"{Field.m_vEnemyList.Count} enemies, {Scene.m_vAlwaysUpdateList.Count} listeners, {Scenes.Loaded.Count} scenes");
        }
    }
}
