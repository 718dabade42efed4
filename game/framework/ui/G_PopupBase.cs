namespace Lanternfall;

/// <summary>
/// A window that its opener fills through one of the <c>ResetPopup</c> and that answers only through the
/// actions given there. It neither hides nor destroys itself: the opener's action does. A missing action
/// never clears one that an earlier opening has left.
/// </summary>
public abstract class G_PopupBase : G_UIBase
{
    protected Action? m_vOnClose;

    /// <summary>Gets "", "CONFIRM", "CANCEL" or a result of the screen's own.</summary>
    protected Action<string>? m_vOnClose2;

    /// <summary>Closes the popup and opens another screen.</summary>
    protected Action<GT_UIType>? m_vOnCloseRedirect;

    /// <summary>Where the close button leads.</summary>
    protected GT_UIType m_eRedirectUI;

    protected G_UICurrencyGroupCtrl? m_vCurrencyGroupCtrl;

    public virtual void ResetPopup(Action? vOnClose)
    {
        m_vOnClose = vOnClose ?? m_vOnClose;
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.ResetCtrl();
    }

    /// <param name="eShortcutType">The part of the screen to show first.</param>
    public virtual void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        m_vOnClose = vOnClose ?? m_vOnClose;
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.ResetCtrl();
    }

    public virtual void ResetPopup(int iID, Action? vOnClose) => m_vOnClose = vOnClose ?? m_vOnClose;

    public virtual void ResetPopup(int iID, Action<string>? vOnClose) => m_vOnClose2 = vOnClose ?? m_vOnClose2;

    public virtual void ResetPopup(Action<GT_UIType>? vOnClose) => m_vOnCloseRedirect = vOnClose ?? m_vOnCloseRedirect;

    public virtual void ResetPopup(GT_EquipmentType eType, int iID, Action<string>? vOnClose) => m_vOnClose2 = vOnClose ?? m_vOnClose2;

    public virtual void OnBtnClose()
    {
        m_vOnClose?.Invoke();
        m_vOnClose2?.Invoke("");
        m_vOnCloseRedirect?.Invoke(m_eRedirectUI);
    }

    /// <summary>Closes a popup from which a stage was entered: the picture of the way there fades in first.</summary>
    protected IEnumerator ClosePopupEnterStage()
    {
        yield return Wait.RealSeconds(0.3f);
        OnBtnClose();
    }

    public virtual void OnBtnCloseRedirect(GT_UIType eRedirectUI) => m_vOnCloseRedirect?.Invoke(eRedirectUI);

    public virtual void OnBtnConfirm() => m_vOnClose2?.Invoke(G_Constant.POPUP_RETURN_CONFIRM);

    public virtual void OnBtnCancel() => m_vOnClose2?.Invoke(G_Constant.POPUP_RETURN_CANCEL);

    public virtual void UpdateCurrency(GT_CurrencyType eType)
    {
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.UpdateCurrency(eType);
    }

    public void UpdateCurrencys()
    {
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.UpdateCurrencys();
    }

    /// <summary>Shows the currencies of another content in the bar.</summary>
    public void ResetCurrencyGroup(GT_UIContentsType eType)
    {
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.ChangeUIMenuType(eType);
    }
}
