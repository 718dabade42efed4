/*
 * Hosts the move view and the conquest view as tabs. ResetPopup opens the tab that fits
 * a_ePrevSubType, the tab callback shows and refills the matching view, and entering a stage from
 * either view starts the routine that closes the popup.
 */
namespace Lanternfall;

/// <summary>Where to fight: the normal stages and the conquest.</summary>
public class G_UIPopupStageMove : G_PopupBase
{
    /// <summary>
    /// The values double as the tab numbers of the group, so Move has to stay 1 and Conquest 2.
    /// </summary>
    enum GT_UIStageTab { None, Move, Conquest }

    GT_UIStageTab m_eTab;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected G_UIStageMoveViewCtrl m_vMoveViewCtrl;
    protected G_UIConquestViewCtrl m_vConquestViewCtrl;

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        m_vTabGroupCtrl.OnButtonTouched((int)(G_GameMGR.a_instance.a_ePrevSubType == GT_FieldSubType.Stage_Conquest ? GT_UIStageTab.Conquest : GT_UIStageTab.Move));
    }

    public void OnTouchedTabButton(int iTab)
    {
        if ((GT_UIStageTab)iTab == m_eTab)
            return;
        m_eTab = (GT_UIStageTab)iTab;
        m_vMoveViewCtrl.Object.SetActive(m_eTab == GT_UIStageTab.Move);
        m_vConquestViewCtrl.Object.SetActive(m_eTab == GT_UIStageTab.Conquest);
        if (m_eTab == GT_UIStageTab.Conquest)
            m_vConquestViewCtrl.ResetCtrl(OnTouchedEnterStage);
        else
            m_vMoveViewCtrl.ResetCtrl(OnTouchedEnterStage);
    }

    public void UpdateProgress() => m_vMoveViewCtrl.UpdateProgress();

    void OnTouchedEnterStage() => G_GameMGR.a_instance.StartRoutine(ClosePopupEnterStage());

    public override void OnBtnClose()
    {
        // Without this the next opening on the same tab would stop at the check in
        // OnTouchedTabButton, and the list would keep its old state.
        m_eTab = GT_UIStageTab.None;
        base.OnBtnClose();
    }
}
