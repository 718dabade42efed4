/*
 * Shows a ranking for each tab: the list, a podium of the first three and the player's own row.
 * Touching a tab starts a request through G_RankingBoard. Its first callback stores the entries,
 * then fills list and podium from them; the second notes the player's costume and fills his row.
 * Closing forgets the tab, so that the next opening asks again.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The hundred best players, the first three of them on a podium, and the player's own place.</summary>
public class G_Mirt_UIPopupRanking : G_PopupBase
{
    enum GT_Mirt_UIPopupTab { None, Stage, BattlePower, TreasureHouse }

    /// <summary>
    /// None while closed; otherwise the tab whose ranking was last asked for.
    /// </summary>
    GT_Mirt_UIPopupTab m_eTab;
    Routine? m_vRefresh;

    /// <summary>As the server last knew it.</summary>
    int m_iMyCostumeID;
    JsonArray? m_vRankingData;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected SceneObject m_vLabel_has_no_ranking_rows;
    protected G_Mirt_UITotalRankingItemCtrl m_vMyRankCtrl;
    protected G_Mirt_UIRankingCharacterPreviewCtrl m_vCharacterPreview;

    /// <summary>The second and the third.</summary>
    protected G_Mirt_UIRankingCharacterPreviewCtrl[] m_arrayRunnerUps;

    /// <summary>Answers that only say that the player isn't ranked yet.</summary>
    protected int[] m_arrayExceptErrorCode = [];

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        // Comes after ResetCtrl, which gives the tab group the handler that this touch should
        // reach.
        m_vTabGroupCtrl.OnButtonTouched((int)GT_Mirt_UIPopupTab.Stage);
    }

    public void OnTouchedTabButton(int iTab)
    {
        if ((GT_Mirt_UIPopupTab)iTab == m_eTab)
            return;
        m_eTab = (GT_Mirt_UIPopupTab)iTab;
        var eType = m_eTab switch
        {
            GT_Mirt_UIPopupTab.Stage => GT_RankingType.StageAllTime,
            GT_Mirt_UIPopupTab.BattlePower => GT_RankingType.BattlePowerAllTime,
            GT_Mirt_UIPopupTab.TreasureHouse => GT_RankingType.ZorevuRaveAllTime,
            _ => GT_RankingType.None,
        };
        if (eType != GT_RankingType.None)
            G_RankingBoard.Ask(ref m_vRefresh, ResetRankingData(eType));
    }

    public override void OnBtnClose()
    {
        // Without this, reopening after a visit to Stage would find the tab unchanged, and
        // OnTouchedTabButton would return without asking for fresh data.
        m_eTab = GT_Mirt_UIPopupTab.None;
        base.OnBtnClose();
    }

    /// <summary>
    /// The second argument is true only while no costume is known, that is, while the number is
    /// still 0. The type is handed along as a parameter, so each answer is drawn for the ranking it
    /// was asked for, even if m_eTab has changed since.
    /// </summary>
    IEnumerator ResetRankingData(GT_RankingType eType) => G_RankingBoard.Refresh(eType, m_iMyCostumeID == 0, m_arrayExceptErrorCode, vList =>
    {
        m_vRankingData = vList;
        SetRankingListUI(eType);
        SetRankingPreview(eType);
    }, vOwn =>
    {
        // An answer without readable info leaves the costume from an earlier one in place.
        if (G_RankingBoard.GetInfo(eType, vOwn) is { } arrayInfo)
            m_iMyCostumeID = G_RankingBoard.GetInfoNumber(arrayInfo, 0);
        SetMyRanking(eType);
    });

    void SetRankingListUI(GT_RankingType eType)
    {
        // The old rows must go first, or the entries would pile up and the count below would be
        // wrong.
        DeleteAllChildInTable(m_vTable);
        foreach (var vEntry in m_vRankingData ?? [])
            if (vEntry is not null)
                AddRankingItem(eType, vEntry);
        // Counts the rows made, not the entries received, so the message also appears when every
        // entry was null.
        m_vLabel_has_no_ranking_rows.SetActive(m_vTable.Items.Count == 0);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    void AddRankingItem(GT_RankingType eType, JsonNode vEntry)
    {
        var vRow = CreateUI<G_Mirt_UITotalRankingItemCtrl>(G_Constant.m_strMirtTotalRankingItemCtrl, m_vTable.Object);
        if (vRow == null)
            return;
        vRow.ResetCtrl(eType, G_RankingBoard.GetRank(vEntry));
        vRow.SetUserName(G_RankingBoard.GetName(vEntry));
        vRow.SetScore(vEntry);
        vRow.SetCharacterIcon(G_RankingBoard.GetInfoNumber(G_RankingBoard.GetInfo(eType, vEntry), 0));
    }

    /// <summary>
    /// Rank 0 means unranked: the row is disabled and its texts aren't touched. The costume comes
    /// from m_iMyCostumeID, which is why the callback sets that before calling here.
    /// </summary>
    void SetMyRanking(GT_RankingType eType)
    {
        int iRank = Player.a_vUserRankingData.GetRank(eType);
        m_vMyRankCtrl.SetDisable(iRank == 0);
        if (iRank == 0)
            return;
        m_vMyRankCtrl.ResetCtrl(eType, iRank);
        m_vMyRankCtrl.SetUserName(Player.a_vUserBaseData.m_strNickname);
        m_vMyRankCtrl.SetMyScore();
        m_vMyRankCtrl.SetCharacterIcon(m_iMyCostumeID);
    }

    void SetRankingPreview(GT_RankingType eType)
    {
        // Prepending the winner's preview makes the index match the list: 0 is the first, 1 and 2
        // the runners-up. With two entries, index 2 gets null and that place is cleared of its
        // former player.
        foreach (var (i, vPlace) in m_arrayRunnerUps.Prepend(m_vCharacterPreview).Index())
        {
            var vEntry = m_vRankingData is { } vList && i < vList.Count ? vList[i] : null;
            // Before SetPreview, which uses the type to read the entry.
            vPlace.ResetCtrl(eType);
            vPlace.SetNickname(G_RankingBoard.GetName(vEntry));
            vPlace.SetPreview(vEntry);
        }
    }
}
