/*
 * Shows the rewards of one present in a popup that is filled once, stacked by its order, and
 * destroyed when closed.
 */
namespace Lanternfall;

/// <summary>A present for the store's points. Several lie one above the other.</summary>
public class G_Mirt_UIPopupPlayPoints : G_PopupBase
{
    protected Panel? m_vPanel;
    protected Label m_vLabel_product;
    protected Grid m_vUIGrid;

    /// <param name="iOrder">From 1, by how many are open.</param>
    public void ResetPopup(Action? vOnClose, int iOrder, string strName, List<G_UIRewardInfoClass>? vRewardList)
    {
        ResetPopup(vOnClose);
        if (m_vPanel == null)
            return;
        // Added to the depth the panel already has: from 10, the first popup gets 110 and the
        // second 210. A second call on the same popup would raise it again.
        m_vPanel.Depth += iOrder * 100;
        if (vRewardList is null)
            return;
        m_vLabel_product.Text = strName;
        foreach (var vReward in vRewardList)
        {
            var vCell = CreateUI<G_UIRewardItemCtrl>(G_Constant.m_strMirtRewardItemCtrl, m_vUIGrid.Object);
            // Takes the raised depth, so the cells have to be made after the addition above.
            if (vCell != null)
                vCell.ResetCtrl(m_vPanel.Depth, vReward);
        }
    }

    public override void OnBtnClose()
    {
        base.OnBtnClose();
        // The scene's list must let go of the popup before its object is destroyed.
        G_GameMGR.a_vGameSceneCtrl?.m_vList_playpoints.Remove(this);
        Object.Destroy();
    }
}
