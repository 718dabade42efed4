/*
 * Runs missions and guide quests against a small table and compares the text meant for the server,
 * whose entries read ID_state_count. State 0 is open, 1 is reached and 2 is paid. The constructor
 * supplies the rows, and kills reported through UpdateMission or UpdateGuideQuest move the counts.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class MissionTests : PlayerTest
{
    const int iKill = (int)GT_MissionType.Kill_Monster, iDaily = (int)GT_MissionSubCategory.Main_Daily, iRepeat = (int)GT_MissionSubCategory.Main_Repeat;

    public MissionTests() => Rows(GT_DataTable.Mission, $$"""
        [{"ID":1,"CATEGORY":2,"SUB_CATEGORY":{{iDaily}},"TYPE":{{iKill}},"TARGET_VALUE":100},
         {"ID":2,"CATEGORY":2,"SUB_CATEGORY":{{iDaily}},"TYPE":{{iKill}},"TARGET_VALUE":300},
         {"ID":3,"CATEGORY":2,"SUB_CATEGORY":{{iRepeat}},"TYPE":{{iKill}},"TARGET_VALUE":10},
         {"ID":4,"CATEGORY":2,"SUB_CATEGORY":{{iDaily}},"TYPE":{{(int)GT_MissionType.Perfect_Clear_DailyMission}},"TARGET_VALUE":1},
         {"ID":{{G_Constant.m_iRepeatQuest_Summon}},"CATEGORY":2,"SUB_CATEGORY":{{iRepeat}},"TYPE":{{iKill}},"TARGET_VALUE":10},
         {"ID":10,"CATEGORY":1,"TYPE":{{iKill}},"TARGET_VALUE":5}]
        """);

    string Sent => Player.a_vUserMissionData.GetSendServerData_Mission();

    [Fact]
    public void Missions_count_to_their_targets_and_pay_once_but_repeat_ones_by_the_piece()
    {
        var vMissions = Player.a_vUserMissionData;
        vMissions.UpdateMission(GT_MissionType.Kill_Monster, 135, 0, true);
        // Mission 1 stops at its target of 100, mission 2 is short of 300, and repeat mission 3
        // keeps all 135. The m_iRepeatQuest_Summon row counts kills too but is left out of this
        // text.
        Assert.Equal("1_1_100^2_0_135^3_1_135", Sent);
        Assert.Equal((true, true), (vMissions.GetIsClearMissionExist(), Player.a_bFlag_UserSaveByKillMonster));
        // Mission 3 pays 135 / 10 = 13 times and keeps 5, so asking again pays 0. Paying mission 1
        // also advances mission 4.
        Assert.Equal([1, 0, 0, 13, 0], new[] { 1, 1, 2, 3, 3 }.Select(vMissions.ClearMission));
        Assert.Equal("1_2_100^2_0_135^3_0_5^4_1_1", Sent);
        vMissions.UpdateMission(GT_MissionType.Kill_Monster, BigInteger.Pow(10, 30), 0, true);
        // The repeat count is capped at 2,000,000,000, so 10^30 kills can't overflow it.
        Assert.Equal("1_2_100^2_1_300^3_1_2000000000^4_1_1", Sent);
        vMissions.InitializeQuest(GT_MissionSubCategory.Main_Daily);
        Assert.Equal("1_0_0^2_0_0^3_1_2000000000^4_0_0", Sent);
        string strSent = Sent;
        vMissions.Clear();
        // The summon entry, the unknown ID 77 and the malformed piece must leave the text
        // unchanged.
        vMissions.SetMissionData(strSent + $"^{G_Constant.m_iRepeatQuest_Summon}_0_9^77_0_1^bad");
        Assert.Equal(strSent, Sent);
    }

    [Fact]
    public void Guide_quests_run_one_at_a_time()
    {
        var vMissions = Player.a_vUserMissionData;
        vMissions.UpdateGuideQuest(GT_MissionType.Kill_Monster, 1, 0, true);
        Assert.Equal("", vMissions.GetSendServerData_GuideQuest());
        vMissions.SetGuideQuestData("10_0_3");
        // 3 + 9 would be 12, but the count stops at the target of 5.
        vMissions.UpdateGuideQuest(GT_MissionType.Kill_Monster, 9, 0, true);
        Assert.Equal("10_1_5", vMissions.GetSendServerData_GuideQuest());
        vMissions.ClearGuideQuest(10);
        Assert.Equal("10_2_5", vMissions.GetSendServerData_GuideQuest());
    }
}
