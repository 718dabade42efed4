/*
 * Plays stages on a simulated host and checks how a boss fight begins, how it ends and where it
 * sends the hero. Tests that need a boss go through CallBoss, which waits for a loaded stage with
 * enemies before it starts the fight. A test then kills the boss with one huge hit, lets its time
 * run out or leaves for another stage, and advances host time until StageID or a mode flag shows
 * the outcome. Several tests also compare the player's stored progress with the stage that is
 * running.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class StageTests : PlayedGame
{
    /// <summary>
    /// Gives 0 while no stage data is loaded, so a wait on it stays false instead of failing on
    /// null.
    /// </summary>
    static int StageID => Mode.a_vCurrentStageData?.a_iID ?? 0;

    /// <summary>Calls the boss as the screen does, and waits until it fights.</summary>
    void CallBoss()
    {
        Assert.True(Host.RunUntil(() => StageID != 0 && Field.m_vEnemyList.Count > 0, 10));
        // The routine must run up to its first pause inside StartRoutine: the next two checks
        // expect the fight flag set and the field emptied before any host time passes.
        Mode.m_enumeratorStartBossFight = G_GameMGR.a_instance.StartRoutine(Mode.StartBossFight());
        Assert.True(Mode.m_bBossFight);
        Assert.Empty(Field.m_vEnemyList);
        Host.Run(1);
        // Set by hand in place of the end of the entrance animation, so that the spawn can go on
        // to m_vBossUnit.
        Mode.a_bBossSpawnAnimationComplete = true;
        Assert.True(Host.RunUntil(() =>
        {
            // Checked at each poll, so an enemy that walks even briefly before the boss exists
            // fails the test.
            Assert.DoesNotContain(Field.m_vEnemyList, v => v.m_eState == GT_STATE.MOVE);
            return Mode.m_vBossUnit != null;
        }, 10));
        Assert.False(Mode.a_bProcessingBossSpawn);
        Host.Run(0.3);
        Assert.Same(Mode.m_vBossUnit, Hero.a_vTarget);
    }

    [Fact]
    public void Waves_fill_the_gauge_and_leave_gold()
    {
        var iGold = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold);
        Assert.True(Host.RunUntil(() => Hero.a_iCurrentBossChallengePoint >= 50, 60));
        Assert.True(Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold) > iGold);
        Assert.True(Player.a_vUserAccountData.a_iLevel > 1);
    }

    [Fact]
    public void A_fallen_boss_opens_the_next_stage()
    {
        CallBoss();
        ((G_MonsterUnit)Mode.m_vBossUnit!).Hit(System.Numerics.BigInteger.Pow(10, 100), true);
        Assert.True(Mode.a_bStageEnd);
        // GetStageID counts stages from 0, so (1, 1) is the second stage, the one after the start.
        Assert.True(Host.RunUntil(() => StageID == G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 1, 1), 10));
        Assert.Equal(StageID, Player.a_vUserContentsStageData.m_iNormalStageID);
        Assert.Equal((false, false, 1f), (Mode.m_bBossFight, Mode.a_bStageEnd, Time.Scale));
    }

    [Fact]
    public void Who_clears_the_last_stage_stays_there_and_is_ranked_by_it()
    {
        int iLast = G_StageData.GetFinalStageID(GT_FieldSubType.Stage_Normal);
        Player.a_vUserLocalData.m_iLastStageContentsID = Player.a_vUserContentsStageData.m_iNormalStageID = iLast;
        G_UIGameSceneCtrl.StartLastStage();
        Assert.True(Host.RunUntil(() => StageID == iLast, 10));
        CallBoss();
        ((G_MonsterUnit)Mode.m_vBossUnit!).Hit(System.Numerics.BigInteger.Pow(10, 100), true);
        // StageID does not change after the last stage, so the end of the fight is awaited through
        // the flag.
        Assert.True(Host.RunUntil(() => !Mode.m_bBossFight, 10));
        Assert.Equal((iLast, iLast, iLast), (StageID, Player.a_vUserContentsStageData.m_iNormalStageID, Player.a_vUserRankingData.m_vStageData.m_iStageID));
        Assert.True(Host.RunUntil(() => Scene.m_vCharMessgaeSystem.a_bSpeaks, 3), "The road ends without a word.");
    }

    [Fact]
    public void Who_was_on_a_stage_that_an_update_took_away_goes_on_from_the_one_before_it()
    {
        int iBefore = G_StageData.GetLastStageID(GT_FieldSubType.Stage_Normal, 3);
        // The test relies on iBefore + 1 having no row in the stage table; both stored values must
        // point to it before StartLastStage reads the progress.
        Player.a_vUserLocalData.m_iLastStageContentsID = Player.a_vUserContentsStageData.m_iNormalStageID = iBefore + 1;
        G_UIGameSceneCtrl.StartLastStage();
        Assert.True(Host.RunUntil(() => StageID == iBefore, 10));
        CallBoss();
        ((G_MonsterUnit)Mode.m_vBossUnit!).Hit(System.Numerics.BigInteger.Pow(10, 100), true);
        int iNext = G_StageData.GetFirstStageID(GT_FieldSubType.Stage_Normal, 4);
        Assert.True(Host.RunUntil(() => StageID == iNext, 10));
        Assert.Equal(iNext, Player.a_vUserContentsStageData.m_iNormalStageID);
    }

    [Fact]
    public void Who_mounts_before_a_boss_rides_as_long_as_elsewhere()
    {
        CallBoss();
        // Enough life to keep the hero from ending the fight during the 22 seconds that follow.
        Mode.m_vBossUnit!.m_iHP = System.Numerics.BigInteger.Pow(10, 100);
        Hero.ChangePetRiding(true);
        Host.Run(19);
        Assert.Equal(GT_TransformType.Riding, Hero.m_eTransformType);
        // 19 seconds still ride and 22 no longer do, so the ride must end between the two.
        Host.Run(3);
        Assert.Equal(GT_TransformType.Normal, Hero.m_eTransformType);
    }

    [Fact]
    public void A_boss_that_outlives_its_time_sends_the_hero_back()
    {
        int iFirst = G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 1, 0);
        // StartGameMode counts from 1 where GetStageID counts from 0: (1, 2) here is the stage
        // after iFirst.
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 2);
        Player.a_vUserLocalData.m_bAutoSummonBoss = true;
        CallBoss();
        // A hero that does not act cannot kill the boss, so the time limit decides the fight.
        Hero.SetAIUpdateState(false);
        Assert.True(Host.RunUntil(() => StageID == iFirst, 120));
        Assert.False(Player.a_vUserLocalData.m_bAutoSummonBoss);
        Assert.Equal(iFirst, Player.a_vUserLocalData.m_iLastStageContentsID);
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(2.5)]
    public void Who_leaves_during_a_result_is_not_called_back(double dMoment)
    {
        CallBoss();
        ((G_MonsterUnit)Mode.m_vBossUnit!).Hit(System.Numerics.BigInteger.Pow(10, 100), true);
        Host.Run(dMoment);
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 5);
        Host.Run(2);
        Assert.False(Scene.m_vNormalModeUI.GetActiveStateResultView());
        // Waits on for anything the abandoned result may still start late, which would move
        // StageID away from (1, 4), the stage opened as 5.
        Host.Run(8);
        Assert.Equal(G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 1, 4), StageID);
    }

    [Fact]
    public void A_result_that_was_left_does_not_end_the_next_fight()
    {
        CallBoss();
        ((G_MonsterUnit)Mode.m_vBossUnit!).Hit(System.Numerics.BigInteger.Pow(10, 100), true);
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 5);
        // No host time passes between the hit and the departure, so the old result is at its very
        // start; CallBoss then runs long enough for leftovers of it to clear the new fight's flag.
        CallBoss();
        Assert.True(Mode.m_bBossFight);
    }
}
