/*
 * Checks that quests pay what they promise, pay once, and are stored as soon as they are claimed.
 * DoEverything fulfils the quests, ClaimTabs or a touch on each row claims them, and Gain compares
 * the purse before and after. Disk takes the place of the store and keeps only what was really
 * written, so a test can look at what would survive a sudden end. Quests are read from the rows of
 * the open panel, so ShowQuestMenu must come before Rows, DoEverything or ClaimTabs.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class QuestTests() : PlayedGame(vStore: new Disk())
{
    /// <summary>Keeps what a power cut leaves: nothing that was only noted.</summary>
    sealed class Disk : Store
    {
        /// <summary>
        /// The state after the last real write. It is a copy, so values that change later don't
        /// slip into it.
        /// </summary>
        public Dictionary<string, string> Left { get; private set; } = [];
        protected override void Write(bool wait) => Left = new(Values);
        /// <summary>
        /// Does nothing on purpose: a value that was merely noted reaches Left only with the next
        /// Write.
        /// </summary>
        protected override void WriteNote() { }
    }

    /// <summary>
    /// Progress given to each kind of quest. Repeated quests pay once for each time their target
    /// fits into it.
    /// </summary>
    const int iDone = 10_000;

    static readonly G_UIQuestViewCtrl.GT_UIQuestViewTab[] arrayTabs =
        [G_UIQuestViewCtrl.GT_UIQuestViewTab.Repeat, G_UIQuestViewCtrl.GT_UIQuestViewTab.Daily, G_UIQuestViewCtrl.GT_UIQuestViewTab.Weekly];

    static G_UIQuestViewCtrl View => Scene.m_vSideMenuSystemUI!.a_vQuestViewCtrl!;
    /// <summary>
    /// Includes the rows of tabs that are not shown, so one list covers repeated, daily and weekly
    /// quests.
    /// </summary>
    static List<G_UIQuestItemCtrl> Rows => View.Object.GetComponentsBelow<G_UIQuestItemCtrl>(inactiveToo: true);

    static Dictionary<GT_CurrencyType, BigInteger> Purse => Player.a_vUserCurrencyData.m_dicCurrencys.ToDictionary(v => v.Key, v => BigInteger.Parse(v.Value));

    /// <summary>What the purse gains by that.</summary>
    static Dictionary<GT_CurrencyType, BigInteger> Gain(Action vAction)
    {
        // Only balances that changed are returned, and a currency that is new counts from 0. An
        // empty result therefore means that nothing was paid or taken.
        var dicBefore = Purse;
        vAction();
        return Purse.Where(v => v.Value != dicBefore.GetValueOrDefault(v.Key)).ToDictionary(v => v.Key, v => v.Value - dicBefore.GetValueOrDefault(v.Key));
    }

    static void DoEverything()
    {
        // Clearing also forgets which quests were claimed, so a test can call this again for a
        // second round.
        Player.a_vUserMissionData.Clear();
        // Several quests can share a type, and reporting it once for each would count too much.
        // The two for clearing all others are left out, as they follow from claiming those.
        foreach (var eType in Rows.Select(v => Data(v).a_eType).Distinct())
            if (eType is not (GT_MissionType.Perfect_Clear_DailyMission or GT_MissionType.Perfect_Clear_WeeklyMission))
                Player.a_vUserMissionData.Report(eType, iDone);
    }

    static G_MissionData Data(G_UIMissionRowCtrl vRow) => G_GlobalDataMGR.a_instance.GetData<G_MissionData>(GT_DataTable.Mission, vRow.a_iMissionID)!;

    static void ClaimTabs()
    {
        foreach (var eTab in arrayTabs)
        {
            // The button for claiming all works on the tab that is open, so each has to be opened
            // first.
            View.Object.GetComponentBelow<G_UITabGroupCtrl>(inactiveToo: true)!.OnButtonTouched((int)eTab);
            View.TouchedRewardAll();
        }
    }

    [Fact]
    public void Every_quest_pays_once_whether_it_is_claimed_alone_or_with_all()
    {
        Scene.m_vNormalModeUI.ShowQuestMenu();
        var dicDue = new Dictionary<GT_CurrencyType, BigInteger>();
        foreach (var vRow in Rows)
        {
            vRow.GetRewardList(out var vRewards);
            // A repeated quest with a target of 100 pays 10,000 / 100 = 100 times, and a single
            // touch must pay all of it. The others pay once.
            int iTimes = Data(vRow).a_eSubCategory == GT_MissionSubCategory.Main_Repeat ? iDone / Data(vRow).a_iTargetValue : 1;
            foreach (var vReward in vRewards!)
                dicDue[(GT_CurrencyType)vReward.a_iValue] = dicDue.GetValueOrDefault((GT_CurrencyType)vReward.a_iValue) + vReward.a_iCount * iTimes;
        }

        DoEverything();
        Assert.Equal(dicDue, Gain(ClaimTabs));
        Assert.Empty(Gain(ClaimTabs));
        DoEverything();
        // The same sum must come from the single rows, whose rewards were added up above before
        // anything was claimed.
        Assert.Equal(dicDue, Gain(() => Rows.ForEach(v => v.TouchedReward())));
        Assert.False(Player.a_vUserMissionData.GetIsClearMissionExist());
        Assert.Empty(Gain(ClaimTabs));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_power_cut_takes_no_claimed_quest_back(bool bAll)
    {
        Scene.m_vNormalModeUI.ShowQuestMenu();
        DoEverything();
        if (bAll)
            ClaimTabs();
        else
            Rows.ForEach(v => v.TouchedReward());
        // No frame runs and nobody saves between the claim and this look, so claiming itself must
        // have written.
        var dicLeft = ((Disk)Host.Store).Left;
        Assert.Equal(Player.a_vUserCurrencyData.m_dicCurrencys, G_RecordCopy.Read<G_UserCurrencyData>(dicLeft[G_Constant.m_strSAVE_KEY_UserCurrencyData]).m_dicCurrencys);
        // Purse and quests must both be there: with only the purse, the same quest could be
        // claimed again.
        Assert.Equal(G_RecordCopy.Write(Player.a_vUserMissionData), dicLeft[G_Constant.m_strSAVE_KEY_UserMissionData]);
    }

    [Fact]
    public void Every_party_on_the_road_is_held_once()
    {
        Scene.m_vNormalModeUI.ShowEventStageClear(303);
        var vRows = Scene.Object.Scene.Roots.SelectMany(v => v.GetComponentsBelow<G_Mirt_UIEventMissionItemCtrl>(inactiveToo: true)).ToList();
        Assert.NotEmpty(vRows);
        foreach (var vRow in vRows)
        {
            Assert.Empty(Gain(vRow.TouchedReward));
            // The party is tied to a condition value as well as a type, so both are reported.
            Player.a_vUserMissionData.Report(Data(vRow).a_eType, 1, Data(vRow).a_iConditionValue, bAdd: false);
            // The fight goes on beside the open window.
            Assert.False(vRow.Object.GetComponentBelow<G_UIButtonDisableCtrl>()!.a_bDisable);
            vRow.GetRewardList(out var vRewards);
            // Exactly one currency changes, by the count of the first reward.
            Assert.Equal([vRewards![0].a_iCount], Gain(vRow.TouchedReward).Values);
            Assert.Empty(Gain(vRow.TouchedReward));
        }
    }

    [Fact]
    public void A_quest_leads_to_its_screen_once_that_is_open()
    {
        Scene.m_vNormalModeUI.ShowQuestMenu();
        var vRow = Rows.First(v => Data(v).a_eType == GT_MissionType.Reset_Ability);
        // The quest isn't done, so the touch leads to its screen instead of paying. That screen is
        // still locked and must not open.
        vRow.TouchedReward();
        Assert.Null(Scene.m_vNormalModeUI.a_vMirtPopupGrowth);
        // GetStageID counts from 0, so this is the second stage of world 3.
        Player.a_vUserContentsStageData.m_iNormalStageID = G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 3, 1);
        vRow.TouchedReward();
        Assert.NotNull(Scene.m_vNormalModeUI.a_vMirtPopupGrowth);
    }

    [Fact]
    public void A_new_day_brings_new_quests_while_the_panel_is_open()
    {
        Scene.m_vNormalModeUI.ShowQuestMenu();
        View.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched((int)G_UIQuestViewCtrl.GT_UIQuestViewTab.Daily);
        DoEverything();
        View.TouchedRewardAll();
        var vRow = Rows.First(v => v.Object.ActiveInHierarchy);
        Assert.Equal(GT_MissionStateType.End, vRow.a_eState);
        var vServer = G_DuvoBackendMGR.a_instance;
        vServer.a_vServerTime = vServer.a_vServerTime.AddDays(1);
        // The clock is moved first, because the routine has to find a new day when it runs.
        vServer.StartRoutine(vServer.CheckInitializeRefreshContents());
        Host.Run(1.5);
        // The panel was never closed, so the same row must have gone from claimed back to the
        // start.
        Assert.Equal("0 / 1", vRow.Object.GetComponentsBelow<Label>().Single(v => v.Name == "m_vLabel_process_value").Text);
    }
}
