/*
 * Lists the event banners whose time window holds the server's present time, and keeps each by its
 * banner ID. ResetCtrl builds the list before it sets the notice marks, because UpdateBannerNotice
 * finds its two banners through the dictionary that SetEventList fills. A touched banner reports
 * its ID to OnTouchedBanner, which follows the shortcut in that row and then closes the side menu.
 */
namespace Lanternfall;

/// <summary>The events that run now, as banners that lead to them.</summary>
public class G_Mirt_UIEventViewCtrl : G_UIBase
{
    const int m_iPassBannerID = 302, m_iStageClearBannerID = 303;

    readonly Dictionary<int, G_Mirt_UIBanner> m_dicBannerItems = [];
    protected ScrollView m_vScrollView;
    protected Table m_vTable;

    /// <summary>Shown while nothing goes on.</summary>
    protected SceneObject m_vObject_empty_list;

    public void ResetCtrl()
    {
        SetEventList();
        UpdateBannerNotice();
    }

    void SetEventList()
    {
        DeleteAllChildInTable(m_vTable);
        m_dicBannerItems.Clear();
        var vNow = Server.a_vServerTime;
        List<int>? vIDs = null;
        G_BannerData.GetListByType(GT_BannerType.Event, ref vIDs);
        foreach (int iID in vIDs ?? [])
        {
            // The start belongs to the event and the end does not: one from 10:00 to 12:00 shows
            // at 10:00 and is gone at 12:00. A row with no start, or with the greatest possible
            // end, is left out as well.
            if (Row<G_BannerData>(iID) is not { a_eType: GT_BannerType.Event } vData
                || vData.a_vStartTime == default || vData.a_vEndTime == DateTime.MaxValue || vNow < vData.a_vStartTime || vNow >= vData.a_vEndTime)
                continue;
            var vBanner = CreateUI<G_Mirt_UIBanner>($"Prefebs/UI/Banner/{vData.a_strEngineObjectName}", m_vTable.Object);
            if (vBanner == null)
                continue;
            vBanner.ResetEventCtrl(iID, vData.a_strNameKey, vData.a_strDescKey, OnTouchedBanner);
            m_dicBannerItems.TryAdd(iID, vBanner);
        }
        // Counts what stands in the table, so the empty sign also shows when rows are running but
        // no banner could be made from them.
        m_vObject_empty_list.SetActive(m_vTable.Items.Count == 0);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void UpdateBannerNotice()
    {
        // A banner that is not listed now gives null and is passed over.
        m_dicBannerItems.GetValueOrDefault(m_iPassBannerID)?.SetNotice(G_Calculator.GetEventPassNoticeState());
        m_dicBannerItems.GetValueOrDefault(m_iStageClearBannerID)?.SetNotice(G_Calculator.GetEventStageClearNoticeState());
    }

    void OnTouchedBanner(int iBannerID)
    {
        if (Row<G_BannerData>(iBannerID) is not { } vData || G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        vScene.m_vNormalModeUI.GotoShortCut(vData.a_eShortcutType, iBannerID);
        if (vScene.m_vSideMenuSystemUI is { } vMenu && vMenu != null)
            vMenu.CloseMenu();
    }
}
