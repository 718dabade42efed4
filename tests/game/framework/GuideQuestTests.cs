/*
 * Checks the guide quest widget against stored progress, first as display and then across
 * restarts. The constructor supplies a hunting quest, a stage quest and their common reward.
 * Progress is a text of entries joined by "^", each holding quest ID, state and count, where state
 * 0 runs, 1 is done and 2 has its reward taken.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class GuideQuestTests : ScreenTest
{
    public GuideQuestTests()
    {
        Rows(GT_DataTable.Stage, """[{"ID": 101, "GROUP": 1, "STAGE_NUMBER": 4}]""");
        Rows(GT_DataTable.Reward, """[{"ID": 1, "REWARD_ID": 5, "TYPE": 2, "VALUE": 102, "COUNT": 1500}]""");
        // NORMAL_REWARD_ID points to REWARD_ID 5 of the reward row, not to its ID. The
        // placeholders of the second quest are filled from stage 101, giving 1-4.
        Rows(GT_DataTable.Mission, """
            [{"ID": 1, "CATEGORY": 1, "TYPE": 7, "NAME_KEY": "Hunt", "DESC": "Defeat", "TARGET_VALUE": 10, "ORDER": 1, "NORMAL_REWARD_ID": 5},
             {"ID": 2, "CATEGORY": 1, "TYPE": 14, "NAME_KEY": "Road", "DESC": "Clear {0}-{1}", "TARGET_VALUE": 1, "ORDER": 2, "CONDITION_VALUE": 101, "NORMAL_REWARD_ID": 5}]
            """);
    }

    /// <summary>
    /// A done quest shows its full target even if a smaller count was stored. The stage quest looks
    /// at the player's stage instead of its stored 0: standing on 101 is not enough, 102 is.
    /// </summary>
    [Theory]
    [InlineData("1_0_3", 0, "Hunt 001: Defeat (3 / 10)", false)]
    [InlineData("1_1_3", 0, "Hunt 001: Defeat (10 / 10)", true)] // done while it asked for 3
    [InlineData("1_2_10^2_0_0", 101, "Road 002: Clear 1-4 (0 / 1)", false)]
    [InlineData("1_2_10^2_0_0", 102, "Road 002: Clear 1-4 (1 / 1)", true)]
    [InlineData("1_2_10^2_2_1", 0, ": text_key_complete", false)]
    public void The_quest_that_runs_is_shown_and_a_stage_long_passed_counts(string strProgress, int iStage, string strShown, bool bReady)
    {
        Player.a_vUserMissionData.SetGuideQuestData(strProgress);
        Player.a_vUserContentsStageData.a_iNormalStageID = iStage;
        var vWidget = Open<G_UIMissionInfoCtrl>("guide_quest");
        vWidget.ResetCtrl();
        Assert.Equal(strShown, $"{LabelOf(vWidget, "m_vNameLabel").Text}: {LabelOf(vWidget, "m_vInfoLabel").Text}");
        Assert.Equal(bReady, vWidget.Object.FindChild("m_vCompleteFocus")!.ActiveSelf);
    }

    [Fact]
    public void A_reward_that_was_taken_stays_taken_after_a_crash()
    {
        Player.a_vUserMissionData.SetGuideQuestData("1_1_10");
        Player.SaveUserMissionData();
        Restart();
        var vWidget = Open<G_UIMissionInfoCtrl>("guide_quest");
        vWidget.ResetCtrl();
        vWidget.OnBtnReward();
        // Nothing is saved by the test after the reward, so taking it must itself have stored the
        // currency and the new state.
        Restart();
        Assert.Equal((1500, "1_2_10"), ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby), Player.a_vUserMissionData.GetSendServerData_GuideQuest()));
        Assert.True(Server.FLAG_UPDATE_USER_MISSION_DATA_DB);
    }
}
