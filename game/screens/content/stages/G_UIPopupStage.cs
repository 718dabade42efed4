/*
 * Serves normal stages and dungeons with one popup and one shared move view. ResetPopup takes the
 * type, renames the tabs and touches tab 1, whose callback fills the list for that type. A change
 * of type is remembered in m_bClearStageItems until tab 1 is shown.
 */
namespace Lanternfall;

/// <summary>The older selection, for stages and dungeons alike. Its second tab holds nothing.</summary>
public class G_UIPopupStage : G_PopupBase
{
    GT_PopupStageType m_eType;
    int m_iTab;

    /// <summary>The rows belong to the other type.</summary>
    bool m_bClearStageItems;
    protected Label? m_vLabel_title;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected G_UIStageMoveViewCtrl_1 m_vMoveViewCtrl;
    protected SceneObject m_vConquestView;

    public void ResetPopup(Action? vOnClose, GT_PopupStageType eType)
    {
        ResetPopup(vOnClose);
        // Has to stand before m_eType is overwritten. The |= keeps an earlier request that tab 1
        // hasn't dealt with yet.
        m_bClearStageItems |= eType != m_eType;
        m_eType = eType;
        SetTabButtonTitle();
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        m_vTabGroupCtrl.OnButtonTouched(1);
    }

    void SetTabButtonTitle()
    {
        var (strTitle, strFirst, strSecond) = m_eType == GT_PopupStageType.Dungeon ? ("던전", "일반", "특수") : ("스테이지", "이동", "정복");
        Write(m_vLabel_title, strTitle);
        foreach (var (i, strText) in new[] { strFirst, strSecond }.Index())
        {
            G_UITabButtonCtrl? vButton = null;
            m_vTabGroupCtrl.GetButton(i, ref vButton);
            if (vButton != null)
                vButton.SetButtonTitle(strText);
        }
    }

    void OnTouchedTabButton(int iTab)
    {
        if (iTab == m_iTab)
            return;
        m_iTab = iTab;
        m_vMoveViewCtrl.Object.SetActive(iTab == 1);
        m_vConquestView.SetActive(iTab == 2);
        if (iTab != 1)
            return;
        // Clearing comes before the fill, because it also makes the view forget which page it
        // shows.
        if (m_bClearStageItems)
            m_vMoveViewCtrl.ClearListItem();
        m_bClearStageItems = false;
        if (m_eType == GT_PopupStageType.Dungeon)
            m_vMoveViewCtrl.ResetCtrlDungeon(OnTouchedEnterStage);
        else
            m_vMoveViewCtrl.ResetCtrl(OnTouchedEnterStage);
    }

    void OnTouchedEnterStage() => G_GameMGR.a_instance.StartRoutine(ClosePopupEnterStage());

    public override void OnBtnClose()
    {
        // The tab callback ignores the tab that is already open; 0 lets the next ResetPopup get
        // through with tab 1.
        m_iTab = 0;
        base.OnBtnClose();
    }
}
