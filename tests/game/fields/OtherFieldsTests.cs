/*
 * Plays conquests, dungeons, trials and challenges, and checks what a visit costs, what it pays
 * and which stage it opens. The usual path is to prepare the player's purse or progress, Enter a
 * stage, let it end by victory, time or giving up, and then ComeHome. Some balances are compared
 * both at the end of the stage and back on the road, so that a second payment shows up. The second
 * class plays in the KR region, where the hero is felled or a boss gets angry.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class OtherFieldsTests : FieldTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void A_conquered_place_gives_once_and_opens_the_next(int iWorld)
    {
        var vStage = StageOf(GT_FieldSubType.Stage_Conquest, iWorld);
        Enter(vStage);
        // Sets progress to the stage being fought, so that the win must move it on by exactly one,
        // whatever the player had reached before.
        Player.a_vUserContentsStageData.a_iConquestStageID = vStage.a_iID;
        var iRuby = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby);
        Assert.True(Win(), "The boss never comes.");
        Assert.True(Host.RunUntil(() => Seen(Scene.m_vConquestModeUI!, "m_vClearGroup"), 5));
        ComeHome();
        Assert.Equal(vStage.a_iID + 1, Player.a_vUserContentsStageData.a_iConquestStageID);
        // World 1 pays 50, world 3 pays 150 and world 6 pays 300. Measured only at home, the
        // difference would also show a second payment.
        Assert.Equal(50 + 50 * (iWorld - 1), (int)(Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby) - iRuby));
    }

    [Fact]
    public void After_the_last_place_all_is_conquered()
    {
        Enter(StageOf(GT_FieldSubType.Stage_Conquest, 6, 10));
        Assert.True(Win());
        ComeHome();
        Assert.Equal(1020701, Player.a_vUserContentsStageData.a_iConquestStageID);
    }

    [Theory]
    [InlineData(GT_FieldSubType.Dungeon_KingsArsenal, GT_CurrencyType.Circuit_OverLevel)]
    [InlineData(GT_FieldSubType.Dungeon_SagesForest, GT_CurrencyType.Circuit_SupportUnit)]
    [InlineData(GT_FieldSubType.Dungeon_FallenAngelsCemetery, GT_CurrencyType.Circuit_Enchant)]
    [InlineData(GT_FieldSubType.Dungeon_TempleDestiny, GT_CurrencyType.Kit_Extra)]
    public void A_cleared_dungeon_costs_a_ticket_gives_once_and_opens_the_next(GT_FieldSubType eType, GT_CurrencyType eReward)
    {
        var vStage = StageOf(eType);
        // The tickets are added before the balances are noted, so the later difference is the
        // price of the visit alone.
        Player.a_vUserCurrencyData.UpdateCurrency(G_Calculator.GetEnterTicketType(eType), 2, GT_UIContentsType.None, null, true);
        var (iTickets, iReward) = (Tickets(eType), Player.a_vUserCurrencyData.GetCurrency(eReward));
        Enter(vStage);
        Assert.True(Win());
        var iGain = Player.a_vUserCurrencyData.GetCurrency(eReward) - iReward;
        Assert.True(iGain > 0);
        // Who closes the game now has paid.
        Assert.Equal(iTickets - 1, Tickets(eType));
        Assert.True(Host.RunUntil(() => Seen(Scene.m_vDungeonModeUI!, "m_vRewardTable"), 5));
        ComeHome();
        // The same numbers as at the end of the stage: neither the result screen nor the way home
        // may charge or pay again.
        Assert.Equal((iTickets - 1, iReward + iGain), (Tickets(eType), Player.a_vUserCurrencyData.GetCurrency(eReward)));
        // Exactly one stage opens: the next may be entered, the one after it not yet.
        Assert.True(G_Calculator.AvailableEnterDungeon(vStage.a_iID + 1));
        Assert.False(G_Calculator.AvailableEnterDungeon(vStage.a_iID + 2));
    }

    [Fact]
    public void The_last_dungeon_leaves_nothing_to_open()
    {
        Enter(StageOf(GT_FieldSubType.Dungeon_SagesForest, 0, 40));
        Assert.True(Win());
        Assert.Equal(2020100, Player.a_vUserContentsStageData.m_iSagesTowerStageID);
        // Asks to go on where no next stage exists; the hero must still get home, and the setting
        // must be off again by then.
        Scene.m_vDungeonModeUI!.UpdateAutoNextStageState(true);
        ComeHome();
        Assert.False(Scene.m_vDungeonModeUI.a_bAutoNextStage);
    }

    [Fact]
    public void A_won_wing_trial_gives_its_wings()
    {
        var vStage = StageOf(GT_FieldSubType.Wing_Trial);
        Enter(vStage);
        Assert.True(Win());
        // Checked before the way home, because the wings must be the player's as soon as the stage
        // ends.
        Assert.Single(Player.a_vUserEquipmentData.m_dicWings);
        ComeHome();
        Assert.Equal(vStage.a_iID + 1, Player.a_vUserContentsStageData.m_iWingTestStageID);
    }

    [Theory]
    [InlineData(GT_FieldSubType.Stage_Conquest, 1)]
    [InlineData(GT_FieldSubType.Dungeon_KingsArsenal, 0)]
    [InlineData(GT_FieldSubType.Dungeon_FallenAngelsCemetery, 0)]
    [InlineData(GT_FieldSubType.Dungeon_TempleDestiny, 0)]
    [InlineData(GT_FieldSubType.Wing_Trial, 0)]
    public void Who_runs_out_of_time_or_gives_up_keeps_his_ticket_and_wins_nothing(GT_FieldSubType eType, int iWorld)
    {
        var vStage = StageOf(eType, iWorld);
        // Joins all currency balances and the number of wings into one text, so a change in any of
        // them fails the comparison, not only one in tickets.
        string Owned() => string.Join(' ', Player.a_vUserCurrencyData.m_dicCurrencys.Values.Append(Player.a_vUserEquipmentData.m_dicWings.Count.ToString()));
        foreach (bool bGiveUp in new[] { false, true })
        {
            Enter(vStage);
            string strBefore = Owned();
            // The hero stands idle so that he can't win before time runs out or he gives up. In a
            // conquest the test also has to call the boss itself.
            Hero.SetAIUpdateState(false);
            if (eType == GT_FieldSubType.Stage_Conquest)
                Now.CallBoss();
            if (bGiveUp)
            {
                Host.Run(3);
                // The filter leaves the screen in use. Its button is found by the text on its
                // label, and First throws if there is none.
                foreach (var vScreen in new Component[] { Scene.m_vConquestModeUI!, Scene.m_vDungeonModeUI!, Scene.m_vWingTrialModeUI! }.Where(v => v.Object.ActiveInHierarchy))
                    vScreen.Object.GetComponentsBelow<TouchArea>().First(v => v.Object.GetComponentBelow<Label>()?.Text == G_Text.Get("text_key_give_up")).Touch();
                SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
            }
            Assert.True(Host.RunUntil(() => Now.a_bStageEnd, bGiveUp ? 0.1 : vStage.a_fTimeLimit + 5));
            Assert.Equal(strBefore, Owned());
            ComeHome();
        }
    }

    [Theory]
    [InlineData(GT_FieldSubType.Dungeon_TreasureHouse, GT_CurrencyType.Talent)]
    [InlineData(GT_FieldSubType.Dungeon_HallOfTrials, GT_CurrencyType.ArtifactPiece)]
    public void A_challenge_weighs_the_damage_and_always_wins_something(GT_FieldSubType eType, GT_CurrencyType eReward)
    {
        Player.a_vUserCurrencyData.UpdateCurrency(G_Calculator.GetEnterTicketType(eType), 3, GT_UIContentsType.None, null, true);
        var (iTickets, iReward) = (Tickets(eType), Player.a_vUserCurrencyData.GetCurrency(eReward));
        Enter(StageOf(eType));
        Hero.SetAIUpdateState(false);
        ((G_MonsterUnit)Field.m_vEnemyList.Single()).Hit(BigInteger.Pow(10, 9), true);
        Assert.True(Host.RunUntil(() => Now.a_bStageEnd, 25));
        // A hit of 10^9 must weigh 9,000 points. The expected reward is looked up by that score,
        // so the test follows the band if its amount changes.
        var vBand = G_ScoreBand.Find(eType, 9000)!;
        Assert.Equal((iTickets - 1, iReward + vBand.a_iCount), (Tickets(eType), Player.a_vUserCurrencyData.GetCurrency(eReward)));
        Assert.True(Host.RunUntil(() => Seen(Scene.m_vChallengeModeUI!, "m_vLabel_score_value"), 2));
        Assert.Equal($"9,000 ({vBand.a_strRank})", Text(Scene.m_vChallengeModeUI!, "m_vLabel_score_value"));
        bool bTreasure = eType == GT_FieldSubType.Dungeon_TreasureHouse;
        Assert.Equal(bTreasure, Seen(Scene.m_vChallengeModeUI!, "m_vNewRecord"));
        Assert.Equal(bTreasure ? 9000 : 0, Player.a_vUserRankingData.m_vTreasureHouseData_AllTime.m_iScore);
        // The treasure house waits for the player, the hall of trials for nobody.
        Host.Run(4);
        if (bTreasure)
            Part<G_UIChallengeResultViewCtrl>(Scene.m_vChallengeModeUI!, "m_vResultCtrl").OnTouchedExit();
        ComeHome();
    }

    [Fact]
    public void Trials_repeat_until_the_last_ticket()
    {
        // Brings the tickets to exactly 2, whatever the player holds: with 5 it adds -3, with 0 it
        // adds 2. The loop below then counts 1 and 0.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Ticket_HallOfTrial, 2 - Tickets(GT_FieldSubType.Dungeon_HallOfTrials), GT_UIContentsType.None, null, true);
        Enter(StageOf(GT_FieldSubType.Dungeon_HallOfTrials));
        Scene.m_vChallengeModeUI!.a_bAutoRetryStage = true;
        for (int iLeft = 1; iLeft >= 0; iLeft--)
        {
            Assert.True(Host.RunUntil(() => Now.a_bStageEnd, 30));
            Assert.Equal(iLeft, (int)Tickets(GT_FieldSubType.Dungeon_HallOfTrials));
            // After the first round a new trial must start by itself within 5 seconds; after the
            // second no ticket is left, and the way home may take 10.
            Assert.True(Host.RunUntil(() => !Now.a_bStageEnd, iLeft > 0 ? 5 : 10));
        }
        ComeHome();
        Assert.False(Scene.m_vChallengeModeUI.a_bAutoRetryStage);
    }

    [Fact]
    public void Of_two_starts_in_a_row_only_the_last_arrives()
    {
        var vFirst = StageOf(GT_FieldSubType.Dungeon_KingsArsenal);
        // Tries nine delays, from 0 to 56 frames in steps of 7, so that the second start meets the
        // first at different moments of its loading.
        for (int iFrames = 0; iFrames < 60; iFrames += 7)
        {
            G_GameMGR.a_instance.StartGameMode(vFirst.a_eType, vFirst.a_eSubType, vFirst.a_iGroup, vFirst.a_iStageNumber);
            for (int i = 0; i < iFrames; i++)
                Host.Frame();
            Enter(StageOf(GT_FieldSubType.Stage_Conquest, 2));
            // Enter returns once the second field stands; the extra seconds give a late arrival of
            // the first time to show.
            Host.Run(3);
            Assert.Equal("ruin_night", Assert.Single(Scenes.Loaded, v => v.FindRoot(G_Constant.m_strFieldPointsCtrl) != null).Name);
            Assert.Null(Field.m_vFieldDungeonCtrl!.a_vCurrentStageData);
        }
    }

    [Fact]
    public void A_place_that_does_not_exist_leads_home()
    {
        Host.Run(2);
        // The numbers are passed directly, since StageOf would throw for a stage that isn't in the
        // table.
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Dungeon_Normal, GT_FieldSubType.Dungeon_KingsArsenal, 0, 99);
        ComeHome();
        Assert.True(Hud.Object.ActiveInHierarchy);
    }

    [Fact]
    public void Who_gives_up_before_the_boss_has_landed_does_not_meet_him_on_the_road()
    {
        Enter(StageOf(GT_FieldSubType.Wing_Trial));
        Host.Run(2);
        // Makes sure that the boss is still on his way; otherwise the test would miss the moment
        // it is about.
        Assert.True(Now.a_bProcessingBossSpawn);
        G_GameMGR.a_instance.StartRoutine(Now.PlayStageResult(false, true));
        ComeHome();
        Host.Run(5);
        Assert.DoesNotContain(Field.m_vEnemyList, v => v is G_MonsterUnit { a_vMonsterData.a_eType: GT_MonsterType.Boss });
    }
}

public class KoreanFieldsTests() : FieldTest(GT_ServerIndex.KR)
{
    [Theory]
    [InlineData(GT_FieldSubType.Stage_Normal, 1)]
    [InlineData(GT_FieldSubType.Stage_Conquest, 1)]
    [InlineData(GT_FieldSubType.Dungeon_SagesForest, 0)]
    [InlineData(GT_FieldSubType.Dungeon_TempleDestiny, 0)]
    [InlineData(GT_FieldSubType.Wing_Trial, 0)]
    public void Who_is_felled_keeps_his_ticket_and_stands_on_the_road_again(GT_FieldSubType eType, int iWorld)
    {
        Player.a_vUserLocalData.m_bAutoSummonBoss = true;
        // Number 2 leaves room for the step back to number 1 that is checked for the ordinary
        // stage at the end.
        Enter(StageOf(eType, iWorld, 2));
        var iTickets = Tickets(eType);
        Hero.SetAIUpdateState(false);
        Hero.m_iHP = 1;
        if (eType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest)
            Now.CallBoss();
        Assert.True(Host.RunUntil(() => Hero.m_eState == GT_STATE.DIE, 30), "Nobody hurts him.");
        Assert.True(Host.RunUntil(() => Hero.m_bAlive, 15), "He stays down.");
        ComeHome();
        Assert.Equal((Hero.m_iInitHp, iTickets), (Hero.m_iHP, Tickets(eType)));
        // The boss who won isn't called again, and waits a stage further on.
        if (eType == GT_FieldSubType.Stage_Normal)
            Assert.Equal((1, false), (Mode.a_vCurrentStageData!.a_iStageNumber, Player.a_vUserLocalData.m_bAutoSummonBoss));
    }

    [Fact]
    public void A_boss_of_the_temple_gets_angry_and_still_shows_what_it_has_left()
    {
        Enter(StageOf(GT_FieldSubType.Dungeon_TempleDestiny));
        Hero.SetAIUpdateState(false);
        // Assigns from right to left: the maximum grows a million times, then the current value
        // follows, so that he outlives the wait for the boss's anger.
        Hero.m_iHP = Hero.m_iInitHp *= 1_000_000;
        Now.CallBoss();
        Assert.True(Host.RunUntil(() => Now.m_vBossUnit != null, 15));
        var vBoss = (G_MonsterUnit)Now.m_vBossUnit!;
        var iAttack = vBoss.m_iAttack;
        Assert.True(Host.RunUntil(() => vBoss.m_iAttack > iAttack, 65), "It stays calm.");
        // The idle hero has done no damage, so losing a quarter of the full value must leave 75%.
        vBoss.Hit(vBoss.m_iInitHp / 4, true);
        Assert.Equal("75%", Text(Scene.m_vDungeonModeUI!, "m_vLabel_boss_hp"));
    }
}
