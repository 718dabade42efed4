/*
 * Lists the rewards by rank for one kind of content, a row for each reward band. The rows are kept
 * between openings and rebuilt only when another kind is asked for.
 */
namespace Lanternfall;

/// <summary>What each rank yields at the end of a season.</summary>
public class G_Mirt_UIPopupSeasonRewardInfo : G_PopupBase
{
    GT_RankRewardContentsType m_eType;
    protected ScrollView? m_vScrollView;
    protected Grid? m_vUIGrid;

    public void ResetPopup(GT_RankRewardContentsType eType, Action? vOnClose)
    {
        ResetPopup(vOnClose);
        // Without its scroll view or grid the popup can't show anything, so it closes again at
        // once.
        if (m_vScrollView == null || m_vUIGrid == null)
        {
            OnBtnClose();
            return;
        }
        if (eType != m_eType)
        {
            m_eType = eType;
            ResetList(m_vUIGrid);
        }
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, m_vUIGrid));
    }

    void ResetList(Grid vGrid)
    {
        DeleteAllChildInGrid(vGrid);
        List<int>? vIDs = null;
        G_RankRewardData.GetListByContents(m_eType, ref vIDs);
        foreach (int iID in vIDs ?? [])
        {
            // An ID without a table row gets no item, so no blank line appears in the grid.
            var vRow = Row<G_RankRewardData>(iID) is null ? null
                : CreateUI<G_Mirt_UISeasonRewardInfoItemCtrl>(G_Constant.m_strMirtSeasonRewardInfoItemCtrl, vGrid.Object);
            if (vRow != null)
                vRow.ResetCtrl(iID);
        }
    }
}
