/*
 * Shows the weekly and all-time rankings of the treasure house, the player's own row, the season's
 * remaining time and the reward for the present rank, and starts the dungeon. ResetCtrl touches
 * the weekly tab, which makes OnTouchedRankingTabButton ask the ranking board; the answers come
 * back through SetRankingListUI for the list and SetMyRanking for the player. m_eCurrentRankingTab
 * keeps a repeated touch from asking again, so CloseMenu has to clear it. Entry passes the closing
 * time, the entry check and the ticket before the game mode starts.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The treasure house: who struck its dragon hardest, this week and ever, and what the week's rank will give.</summary>
public class G_UISpecialColosseumViewCtrl : G_UIBase
{
    /// <summary>Numbered like the rankings that they show.</summary>
    enum GT_Mirt_RankingTab { None, Weekly = GT_RankingType.ZorevuRaveWeekly, AllTime = GT_RankingType.ZorevuRaveAllTime }

    /// <summary>After midnight on Sunday, while the season's letters are written. The season's end is counted to its middle.</summary>
    static readonly TimeSpan m_vClosed = TimeSpan.FromMinutes(10), m_vSeasonEnd = TimeSpan.FromMinutes(5);

    Action? m_vOnTouchedEnterStage;
    GT_Mirt_RankingTab m_eCurrentRankingTab;
    Routine? m_vRefresh;
    protected Label m_vLabel_remain_season;
    protected Label m_vLabel_season_score;
    protected Label m_vLabel_best_damage;
    protected G_UITabGroupCtrl m_vRankingTabGroupCtrl;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_Mirt_UITreasureRankingItemCtrl m_vMyRankCtrl;
    protected SceneObject m_vLabel_has_no_ranking_rows;
    protected SceneObject m_vLabel_reward_nothing;
    protected SceneObject m_vObject_reward;
    protected Sprite m_vSprite_reward_icon;
    protected Label m_vLabel_reward_count;

    /// <summary>Answers that only say that the player isn't ranked yet.</summary>
    protected int[] m_arrayExceptErrorCode = [];

    public void ResetCtrl(Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        m_vRankingTabGroupCtrl.ResetCtrl(OnTouchedRankingTabButton);
        m_vRankingTabGroupCtrl.OnButtonTouched((int)GT_Mirt_RankingTab.Weekly);
        // Sunday is day 0, so the sum below gives the next Sunday at 00:05: on a Wednesday, day 3,
        // 4 days are added, and on a Sunday 7.
        var vToday = Server.a_vServerTime.Date;
        m_vLabel_remain_season.Text = G_Calculator.GetTimeLeftText(vToday.AddDays(7 - (int)vToday.DayOfWeek) + m_vSeasonEnd);
        // The run is measured against it. Who comes from another device or region has it on the server alone.
        if (Player.a_vUserRankingData.GetValue(GT_RankingType.ZorevuRaveAllTime) == 0)
            Server.GetAroundRankings(GT_RankingType.ZorevuRaveAllTime, 0, static _ => { });
    }

    public void OnTouchedRankingTabButton(int iTab)
    {
        if ((GT_Mirt_RankingTab)iTab == m_eCurrentRankingTab)
            return;
        m_eCurrentRankingTab = (GT_Mirt_RankingTab)iTab;
        // GT_Mirt_RankingTab takes its values from GT_RankingType, which makes this cast valid.
        // The callbacks capture the result and not the field, so an answer is handled under the
        // type it was asked for.
        var eType = (GT_RankingType)iTab;
        G_RankingBoard.Ask(ref m_vRefresh, G_RankingBoard.Refresh(eType, true, m_arrayExceptErrorCode,
            vList => SetRankingListUI(eType, vList), vOwn => SetMyRanking(eType, vOwn)));
    }

    void SetRankingListUI(GT_RankingType eType, JsonArray? vList)
    {
        // The old rows go first; a missing list then counts as empty and brings up the label for
        // no rows.
        DeleteAllChildInTable(m_vTable);
        foreach (var vEntry in vList ?? [])
        {
            var vRow = vEntry is null ? null : CreateUI<G_Mirt_UITreasureRankingItemCtrl>(G_Constant.m_strMirtTreasureHouseRankingItemCtrl, m_vTable.Object);
            if (vRow != null)
                Fill(vRow, eType, vEntry!);
        }
        m_vLabel_has_no_ranking_rows.SetActive(m_vTable.Items.Count == 0);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    static void Fill(G_Mirt_UITreasureRankingItemCtrl vRow, GT_RankingType eType, JsonNode vEntry)
    {
        vRow.ResetCtrl(G_RankingBoard.GetRank(vEntry));
        vRow.SetUserName(G_RankingBoard.GetName(vEntry));
        vRow.SetScore(G_RankingBoard.GetTarget(vEntry));
        // Rank, name and score are set even without info; icon and damage need it.
        if (G_RankingBoard.GetInfo(eType, vEntry) is not { } arrayInfo)
            return;
        // Entry 0 is the character and entry 5 the best damage, so the info must hold at least 6
        // entries.
        vRow.SetCharacterIcon(G_RankingBoard.GetInfoNumber(arrayInfo, 0));
        vRow.SetBestDamage(arrayInfo[5]);
    }

    void SetMyRanking(GT_RankingType eType, JsonNode? vOwn)
    {
        m_vMyRankCtrl.SetDisable(vOwn is null);
        if (vOwn is not null)
            Fill(m_vMyRankCtrl, eType, vOwn);
        // Season score, best damage and reward belong to the week; the all-time answer leaves them
        // as they are.
        if (eType != GT_RankingType.ZorevuRaveWeekly)
            return;
        m_vLabel_season_score.Text = vOwn is null ? "-" : G_Calculator.GetCommaNumberText(G_RankingBoard.GetTarget(vOwn));
        m_vLabel_best_damage.Text = G_RankingBoard.GetInfo(eType, vOwn) is { } arrayInfo ? arrayInfo[5] : "-";
        SetReward(vOwn);
    }

    void SetReward(JsonNode? vOwn)
    {
        // An unranked player has no band, so no reward is found and the label for nothing is
        // shown.
        G_RankRewardData? vBand = null;
        if (vOwn is not null)
            G_Calculator.GetRankingRewardData(GT_RankRewardContentsType.TreasureHouse, G_RankingBoard.GetRank(vOwn), ref vBand);
        var vReward = vBand is null ? null : G_Mirt_UISeasonRewardInfoItemCtrl.GetReward(vBand);
        m_vObject_reward.SetActive(vReward is not null);
        m_vLabel_reward_nothing.SetActive(vReward is null);
        if (vReward is not { } vShown)
            return;
        (m_vSprite_reward_icon.Picture, m_vLabel_reward_count.Text) = vShown;
    }

    public void OnTouchedSeasonRewardInfo()
    {
        var vPopup = CreateUI<G_Mirt_UIPopupSeasonRewardInfo>(G_Constant.m_strMirtSeasonRewardInfoPopup, Object);
        // The popup gets its own Destroy as close callback, so nothing here has to keep hold of
        // it.
        if (vPopup != null)
            vPopup.ResetPopup(GT_RankRewardContentsType.TreasureHouse, vPopup.Object.Destroy);
    }

    /// <summary>Whether the door is shut, which the player is told.</summary>
    public static bool IsClosed()
    {
        var vNow = Server.a_vServerTime;
        // The tenth minute still counts: Sunday 00:10:00 is closed, 00:10:01 open. Day and hour
        // are those of the server's time, not of the device.
        if (vNow.DayOfWeek != DayOfWeek.Sunday || vNow.TimeOfDay > m_vClosed)
            return false;
        ShowToast("text_key_not_available_time", 1);
        return true;
    }

    public void OnTouchedEnterStage()
    {
        if (IsClosed())
            return;
        if (Row<G_StageData>(G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_TreasureHouse)) is not { } vStage
            || !G_GameMGR.a_instance.CheckEntryContents())
            return;
        if (!G_Calculator.CheckDungeonTicket(vStage.a_eSubType))
        {
            ShowToast("text_key_not_enough_ticket");
            return;
        }
        G_DungeonEntry.SendLog(vStage.a_iID);
        // The mode is started first; the callback then lets the opener close.
        G_GameMGR.a_instance.StartGameMode(vStage);
        m_vOnTouchedEnterStage?.Invoke();
    }

    public void CloseMenu()
    {
        // The next opening asks again.
        m_eCurrentRankingTab = GT_Mirt_RankingTab.None;
        DisableObject();
    }
}
