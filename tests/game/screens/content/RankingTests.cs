/*
 * Plays the ranking screens of the running game as its only player and checks what they show once
 * a score has been sent. The tests write a score into the player's ranking data, send it with
 * UpdateUserRankingData, let the host run so that the answer can arrive, and read the screen's
 * parts by name. The order of send, run, open, run and read matters, because a screen read too
 * early has no answer to show. Two tests also move the clock: one past the time for which a
 * ranking is kept, one past the end of a week.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Rankings on a server with one player, who is the first of them all.</summary>
public class RankingTests : SignedInGame
{
    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;

    /// <summary>
    /// Hidden objects are searched too, and a missing name throws. The first match wins, so a name
    /// that occurs more than once, such as m_vLabel_nickname, has to be looked up below its own
    /// parent.
    /// </summary>
    static T Part<T>(Component vScreen, string strName) where T : Component =>
        vScreen.Object.GetComponentsBelow<T>(inactiveToo: true).First(v => v.Name == strName);

    [Fact]
    public void Who_plays_alone_stands_on_the_podium_once_he_has_sent_his_stage()
    {
        Player.a_vUserRankingData.m_vStageData.m_iStageID = G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 1, 5);
        Server.UpdateUserRankingData(GT_RankingType.StageAllTime);
        Host.Run(1);
        Hud.ShowRankingPopup();
        Host.Run(1);
        var vPopup = Hud.a_vMirtPopupRanking!;
        Assert.Equal("1", Part<Label>(Part<G_Mirt_UITotalRankingItemCtrl>(vPopup, "m_vMyRankCtrl"), "m_vLabel_ranking_count").Text);
        var vFirst = Part<G_Mirt_UIRankingCharacterPreviewCtrl>(vPopup, "m_vCharacterPreview");
        Assert.Equal("Mirabel", Part<Label>(vFirst, "m_vLabel_nickname").Text);
        Assert.Equal("", Part<Label>(Part<G_Mirt_UIRankingCharacterPreviewCtrl>(vPopup, "m_arrayRunnerUps[0]"), "m_vLabel_nickname").Text);

        // Ten minutes long the answer is fresh.
        DateTime vAsked = default, vAskedAgain = default;
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAsked);
        vPopup.OnBtnClose();
        // The second opening comes about 1 + 500 seconds after the first, which is less than 600,
        // so the time of the last update stays. The third comes after about 602 seconds and must
        // bring a new one.
        Host.Run(500);
        Hud.ShowRankingPopup();
        Host.Run(1);
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAskedAgain);
        Assert.Equal(vAsked, vAskedAgain);
        vPopup.OnBtnClose();
        Host.Run(100);
        Hud.ShowRankingPopup();
        Host.Run(1);
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAskedAgain);
        Assert.NotEqual(vAsked, vAskedAgain);
    }

    [Fact]
    public void What_others_report_of_themselves_colours_nothing()
    {
        const string strPower = "[ff0000]9.9Z[-]";
        var vRow = G_UIBase.CreateUI<G_Mirt_UITotalRankingItemCtrl>(G_Constant.m_strMirtTotalRankingItemCtrl, Hud.Object)!;
        vRow.ResetCtrl(GT_RankingType.BattlePowerAllTime, 1);
        // Taken as colour codes, the brackets would vanish and leave 4 of the 15 characters, the
        // 9.9Z. The label has to count the whole length, which proves that the codes are shown as
        // plain text.
        vRow.SetScore(new JsonObject { ["note"] = $"1^2^3^0^5^{strPower}" });
        Assert.Equal(string.Format(G_Text.Get("text_key_ranking_battlepower_title"), strPower).Length, Part<Label>(vRow, "m_vLabel_score_value").LetterCount);
    }

    [Fact]
    public void Who_comes_from_another_device_finds_his_best_run_at_the_treasure_houses_door()
    {
        Player.a_vUserRankingData.m_vTreasureHouseData_AllTime.m_iScore = 4205;
        Server.UpdateUserRankingData(GT_RankingType.ZorevuRaveAllTime);
        Host.Run(0.5);
        // With the local record emptied, the 4205 expected below can only come back from the
        // server.
        Player.a_vUserRankingData.Clear();
        Hud.ShowDungeonPopup(null, GT_UIShortcutType.Challenge_Special_Dungeon);
        Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_TreasureHouse);
        Host.Run(0.5);
        Assert.Equal(4205, Player.a_vUserRankingData.m_vTreasureHouseData_AllTime.m_iScore);
    }

    [Fact]
    public void A_season_pays_by_letter_and_the_next_begins_without_a_place()
    {
        Player.a_vUserRankingData.m_vTreasureHouseData_Weekly.m_iScore = 4205;
        Server.UpdateUserRankingData(GT_RankingType.ZorevuRaveWeekly);
        Assert.Equal(("4,205", 1, true, false), Season());

        // The player is away until eleven minutes after the weekly reset, so the season has ended
        // when he returns.
        Host.Leave(Server.a_vWeeklyContentsInitTime.AddMinutes(11) - Server.a_vServerTime);
        Server.StartRoutine(Server.CheckInitializeRefreshContents());
        Assert.Equal(("-", 0, false, true), Season());
        Hud.ShowMailMenu();
        Host.Run(0.5);
        Scene.m_vSideMenuSystemUI!.a_vMailboxViewCtrl!.OnTouchedReceiveAll();
        Host.Run(0.5);
        Assert.Equal(2000, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Talent));

        // Less than last week, and the best of this one.
        Player.a_vUserRankingData.m_vTreasureHouseData_Weekly.m_iScore += 7;
        // The 7 was added to whatever the reset had left. Had last week's 4205 remained, the
        // screen would say 4,212.
        Server.UpdateUserRankingData(GT_RankingType.ZorevuRaveWeekly);
        Assert.Equal(("7", 1, true, false), Season());

        (string? Score, int Rows, bool Ranked, bool Nothing) Season()
        {
            // A score that was sent just before the call needs this time to reach the server, or
            // the screen would ask too early.
            Host.Run(0.5);
            Hud.ShowDungeonPopup(null, GT_UIShortcutType.Challenge_Special_Dungeon);
            Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_TreasureHouse);
            Host.Run(0.5);
            var vView = Hud.a_vUIPopupDungeonMove.Object.GetComponentBelow<G_UISpecialColosseumViewCtrl>()!;
            // Read while the popup is open, since two of the four values say whether something is
            // visible at this moment.
            var vShown = (Part<Label>(vView, "m_vLabel_season_score").Text, Part<Table>(vView, "m_vTable").Items.Count, Part<Widget>(Part<G_Mirt_UITreasureRankingItemCtrl>(vView, "m_vMyRankCtrl"), "m_vObject_active").Object.ActiveInHierarchy,
                Part<Widget>(vView, "m_vLabel_reward_nothing").Object.ActiveInHierarchy);
            Hud.a_vUIPopupDungeonMove.OnBtnClose();
            return vShown;
        }
    }
}
