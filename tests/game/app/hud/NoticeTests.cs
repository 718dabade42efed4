/*
 * Sets up quest records, ad times and boosts in the player's data and looks at the dots, the
 * pointing hands and the guide quest that result. Follow is the usual way in: it writes a record
 * in which a chosen quest is the current one and lets the guide read it anew. Hands then tells how
 * many pointers the HUD carries. Tests that alter the record afterwards must call ResetCtrl again,
 * as the guide would otherwise go on with what it had read.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Red dots, and the guide that follows what the player does.</summary>
public class NoticeTests : HudTest
{
    static G_Mirt_UIGuideQuestCtrl Guide => Scene.m_vAccountSystemUI.m_vGuideQuestInfoCtrl!;

    static List<G_MissionData> Quests()
    {
        List<G_MissionData>? vQuests = null;
        G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref vQuests);
        return vQuests!;
    }

    /// <summary>All before it are claimed.</summary>
    static void Follow(G_MissionData vQuest, GT_MissionStateType eState)
    {
        // The old record is emptied first. The new one is written as entries of ID, state and
        // value, joined by '^': following the third quest gives two entries with state 2 and their
        // full target value, then the quest itself with the given state and 0.
        var vRecord = Player.a_vUserMissionData;
        vRecord.Clear();
        vRecord.SetGuideQuestData(string.Join('^', Quests().TakeWhile(q => q != vQuest).Select(q => $"{q.a_iID}_2_{q.a_iTargetValue}").Append($"{vQuest.a_iID}_{(int)eState}_0")));
        Guide.ResetCtrl();
    }

    /// <summary>
    /// Inactive hands count too, so one inside a closed menu is included.
    /// </summary>
    static int Hands => Hud.Object.GetComponentsBelow<G_Mirt_UIGuideHelperCtrl>(inactiveToo: true).Count;

    [Fact]
    public void A_summoning_that_an_ad_pays_again_lights_its_dot_where_there_are_ads()
    {
        // The time is set relative to the server clock, which is also what the wait is measured
        // by.
        void Next(GT_SpawnTabType eTab, double dSeconds) => Player.a_vUserADData.SetSpawnADTime(eTab, G_DuvoBackendMGR.a_instance.a_vServerTime.AddSeconds(dSeconds));
        bool Dot() => Part<Widget>(Hud, "m_vSpawnNotice").Object.ActiveSelf;
        // Kept so that the end of the test can go back to the service without ads.
        var vNone = Host.Services.Ads;
        Host.Services.UseTestAdsAndPurchases();
        // Weapons can be summoned by now, pets can't.
        Player.a_vUserContentsStageData.m_iNormalStageID += 3;
        // An hour's wait on each tab keeps it from lighting the dot by chance.
        foreach (var eTab in Enum.GetValues<GT_SpawnTabType>())
            Next(eTab, 3600);
        // These two are due at once, yet the dot stays dark because they can't be summoned yet.
        Next(GT_SpawnTabType.SupportUnit, 0);
        Next(GT_SpawnTabType.Artifact_Normal, 0);
        Hud.UpdateSpawnNotice();
        Assert.False(Dot());
        // Due in ten seconds: dark after nine, lit soon after. The HUD has to notice this by
        // itself, as nothing calls UpdateSpawnNotice in between.
        Next(GT_SpawnTabType.Weapon, 10);
        Host.Run(9);
        Assert.False(Dot());
        Assert.True(Host.RunUntil(Dot, 10));
        Host.Services.Ads = vNone;
        Hud.UpdateSpawnNotice();
        Assert.False(Dot());
    }

    [Fact]
    public void Hands_point_at_the_quest_only_while_the_player_wants_them()
    {
        Host.Run(3);
        Follow(Quests().First(v => v.a_eShortcutType == GT_UIShortcutType.Challenge_Normal_Dungeon), GT_MissionStateType.Process);
        // At the challenges, and at the dungeons among them.
        Assert.Equal(2, Hands);
        // The option works as a switch: the first call takes the hands away, the second brings
        // both back.
        Guide.OnTouchedGuideQuestOption();
        Assert.Equal(0, Hands);
        Guide.OnTouchedGuideQuestOption();
        Assert.Equal(2, Hands);
    }

    [Fact]
    public void Who_calls_bosses_himself_is_shown_the_call_and_everybody_else_how_to_grow()
    {
        Host.Run(3);
        Player.a_vUserLocalData.m_bAutoSummonBoss = false;
        Follow(Quests().Last(v => v.a_eType == GT_MissionType.Clear_FieldStage_First), GT_MissionStateType.Process);
        // A half full gauge shows neither the call nor a hand. Full, it shows the call; once
        // bosses are summoned automatically, the call gives way to one hand.
        Hud.UpdateBossChallengePoint(1, 2);
        Assert.Equal((false, 0), (Seen(Hud, "m_vObject_call_helper"), Hands));
        Hud.UpdateBossChallengePoint(2, 2);
        Assert.Equal((true, 0), (Seen(Hud, "m_vObject_call_helper"), Hands));
        Hud.OnBtnAutoSummonState();
        Assert.Equal((false, 1), (Seen(Hud, "m_vObject_call_helper"), Hands));
    }

    [Fact]
    public void A_ride_is_shown_on_the_field_once_a_pet_leads()
    {
        Host.Run(3);
        var vRide = Quests().First(v => v.a_eType == GT_MissionType.Ride_SupportUnit);
        Follow(vRide, GT_MissionStateType.Process);
        Assert.Equal(1, Hands);
        // With a pet in the current preset no hand is left on the HUD. Follow is called again
        // because the guide decides this when it is reset.
        Player.a_vUserGrowthData.AddNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, Rows<G_SupportUnitData>().First().a_iID);
        Follow(vRide, GT_MissionStateType.Process);
        Assert.Equal(0, Hands);
    }

    [Fact]
    public void Where_there_are_ads_a_boost_that_fills_lights_its_dot_though_its_window_was_never_open()
    {
        Host.Run(3);
        var vPanel = Scene.m_vAccountSystemUI;
        // Without ads the boost button is hidden; the services change below and UpdateAdBuffCtrl
        // brings it up.
        Assert.False(vPanel.m_vMainAdBuffCtrl!.Object.ActiveSelf);
        Host.Services.UseTestAdsAndPurchases();
        vPanel.UpdateAdBuffCtrl();
        var vBoost = Rows<G_AdBuffData>().First();
        // One short of the boost's a_iExp, so the dot is still dark and lights within the two
        // seconds that follow.
        Player.a_vUserADData.SetAdBuffData(vBoost.a_iID, 1, (int)vBoost.a_iExp - 1, 60);
        Assert.False(Seen(vPanel.m_vMainAdBuffCtrl, "m_vObject_notice"));
        Host.Run(2);
        Assert.True(Seen(vPanel.m_vMainAdBuffCtrl, "m_vObject_notice"));
    }

    [Fact]
    public void Who_reads_in_a_screen_is_not_left_in_the_dark_when_the_field_changes()
    {
        Host.Run(3);
        Hud.ShowGrowthPopup(null, GT_UIShortcutType.Growth_Status);
        Scene.OnStartFadeIO(true);
        Host.Run(0.35);
        var vDark = Part<Widget>(Hud.Object.GetComponentAbove<ScreenRoot>()!, "m_vFadeTween");
        // The popup's panel must lie higher than the one that darkens the screen, or the fade
        // would cover what is being read.
        Assert.True(DepthOf(Hud.Object.GetComponentBelow<G_Mirt_UIPopupGrowth>()!) > DepthOf(vDark));

        static int DepthOf(Component vThing) => vThing.Object.GetComponentAbove<Panel>()!.Depth;
    }

    [Fact]
    public void After_the_last_quest_the_guide_is_done()
    {
        Host.Run(3);
        Follow(Quests()[^1], GT_MissionStateType.End);
        Assert.Equal((false, true, 0), (Seen(Guide, "m_vOpenGroup"), Seen(Guide, "m_vFinishedGroup"), Hands));
        Hud.ShowGrowthPopup(null, GT_UIShortcutType.None);
        // Opening the screen must not bring a hand back, since no quest is left to point to.
        Assert.Equal(0, Hands);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Quests_that_an_update_took_away_or_put_in_hold_nobody_up(bool bAway)
    {
        Host.Run(3);
        var vQuests = Quests();
        Follow(vQuests[5], GT_MissionStateType.Complete);
        var dicRecord = Player.a_vUserMissionData.m_dicQuestProgressData;
        // Either the running quest's own entry is gone and one with ID 1 stands in the record, or
        // an earlier quest has no entry, as if newly put in. Both times the guide must settle on
        // the same quest, at index 5.
        dicRecord.Remove(vQuests[bAway ? 5 : 3].a_iID);
        if (bAway)
            dicRecord.Add(1, new G_MissionProgressData { m_iID = 1 });
        Guide.ResetCtrl();
        Assert.Equal((vQuests[5].a_iID, vQuests[5].a_iID), (Guide.a_vData!.a_iID, Guide.a_vCurrentQuest!.a_iID));
    }

    [Theory]
    [InlineData(GT_MissionType.Complete_Level_Base_Attack, 0)]
    [InlineData(GT_MissionType.Equipped_Skill, 0)]
    [InlineData(GT_MissionType.Levelup_MountItem, 250)]
    public void A_quest_that_an_update_put_in_the_place_of_the_running_one_counts_what_was_done(GT_MissionType eType, int iCounted)
    {
        Host.Run(3);
        // The attack level lies in the stats and not in the quest record, so that row can start
        // with a count of 0 and still has to come out complete.
        Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_Attack, Rows<G_StatData>(GT_DataTable.BaseStat).First().a_iMaxLevel);
        var vQuest = Quests().First(v => v.a_eType == eType);
        Follow(vQuest, GT_MissionStateType.End);
        // The entry is replaced by a fresh one without a state, holding only the count. Complete
        // must therefore be worked out during the reset.
        Player.a_vUserMissionData.m_dicQuestProgressData[vQuest.a_iID] = new G_MissionProgressData { m_iID = vQuest.a_iID, m_iValue = iCounted };
        Guide.ResetCtrl();
        Assert.Equal((vQuest.a_iID, GT_MissionStateType.Complete), (Guide.a_vCurrentQuest!.m_iID, Guide.a_vCurrentQuest.State));
    }

    [Fact]
    public void An_unfinished_quest_leads_nowhere_from_a_dungeon()
    {
        Host.Run(3);
        // Only the field type is changed, which is enough for the guide to take the player for
        // being in a dungeon. The growth popup must not even be created.
        G_GameMGR.a_instance.a_eSubType = GT_FieldSubType.Dungeon_KingsArsenal;
        Guide.OnBtnReward();
        Assert.Null(Hud.a_vMirtPopupGrowth);
    }
}
