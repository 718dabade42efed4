/*
 * Shows the stage-clear missions of an event under a banner whose texts the caller supplies. The
 * first opening builds the rows through AddRows and keeps them by mission ID; later openings only
 * redraw them.
 */
namespace Lanternfall;

/// <summary>The event that rewards stages.</summary>
public class G_Mirt_UIPopupEventStageClear : G_PopupBase
{
    readonly OrderedDictionary<int, G_Mirt_UIEventMissionItemCtrl> m_dicMissionItems = [];
    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected Label m_vLabel_event_banner_title;
    protected Label m_vLabel_event_banner_desc;

    public void ResetPopup(string strTitle, string strDesc, Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        m_vLabel_event_banner_title.Text = strTitle;
        m_vLabel_event_banner_desc.Text = strDesc;
        ResetList();
    }

    public void ResetList()
    {
        // Existing rows skip both the building and the scroll reset below.
        if (m_dicMissionItems.Count > 0)
        {
            UpdateAll();
            return;
        }
        G_UIMissionRowCtrl.AddRows(m_dicMissionItems, GT_MissionSubCategory.Sub_Event_StageClear, G_Constant.m_strMirtEventMissionItemCtrl, m_vTable.Object);
        // Scrolling past claimed missions waits for vOnFinish, when the scroll reset is through.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable, vOnFinish: () =>
            ScrollPastDone(m_vScrollView, m_dicMissionItems.Values, v => v.a_eState == GT_MissionStateType.End)));
    }

    public void UpdateAll()
    {
        foreach (var vRow in m_dicMissionItems.Values)
            vRow.UpdateUserData();
    }
}
