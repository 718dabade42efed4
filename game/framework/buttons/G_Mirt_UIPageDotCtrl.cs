/*
 * Makes one dot for each entry of a list, of which only the length counts, and moves the light
 * from the old page's dot to the new one.
 */
namespace Lanternfall;

/// <summary>A row of dots below something that turns pages.</summary>
public class G_Mirt_UIPageDotCtrl : G_UIBase
{
    int m_iCurrentPage = -1;
    readonly Dictionary<int, G_UIToggleButtonCtrl> m_dicDots = [];
    protected Table? m_vTable;

    public void ResetCtrl(List<int>? vBannerIDList, float fScale)
    {
        if (vBannerIDList is null || m_vTable == null)
            return;
        DeleteAllChildInTable(m_vTable);
        m_dicDots.Clear();
        // With the old number kept, SetCurrentPage would return early for the same page and its
        // new dot would stay unlit.
        m_iCurrentPage = -1;
        for (int i = 0; i < vBannerIDList.Count; i++)
        {
            var vDot = CreateUI<G_UIToggleButtonCtrl>(G_Constant.m_strMirtPageDotCtrl, m_vTable.Object);
            if (vDot == null)
                continue;
            vDot.UpdateState(false);
            // Keyed by page, so a dot that couldn't be created doesn't shift the ones after it.
            m_dicDots[i] = vDot;
            vDot.Object.LocalScale = new Vector3(fScale, fScale, 1);
        }
    }

    /// <param name="iIndex">From 0; a page without a dot leaves none lit.</param>
    public void SetCurrentPage(int iIndex)
    {
        if (iIndex == m_iCurrentPage)
            return;
        if (m_dicDots.TryGetValue(m_iCurrentPage, out var vOld))
            vOld.UpdateState(false);
        if (!m_dicDots.TryGetValue(iIndex, out var vNew))
            return;
        vNew.UpdateState(true);
        m_iCurrentPage = iIndex;
    }
}
