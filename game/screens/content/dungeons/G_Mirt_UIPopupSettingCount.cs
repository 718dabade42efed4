/*
 * Lets the player pick a number of tickets and gives it to a callback. ResetPopup derives the
 * currency from the popup type and takes the tickets held as the upper limit. The buttons and the
 * typed text all go through Choose, which limits the count and writes it back into the input.
 */
namespace Lanternfall;

/// <summary>Asks how many tickets to use at once.</summary>
public class G_Mirt_UIPopupSettingCount : G_PopupBase
{
    GT_CountPopupType m_ePopupType;
    bool m_bInit;
    /// <summary>
    /// Upper limit for Choose; OnBtnClose sets it to 0, and ResetPopup fills it only for a type
    /// with a currency.
    /// </summary>
    BigInteger m_iTargetMaxValue;
    BigInteger m_iCurrentCount = 1;
    Action<BigInteger>? m_vOnConfirm;
    protected Sprite m_vSprite_icon;
    protected Label m_vLabel_title;
    protected TextInput m_vInput_count;
    protected G_UIHoldBtnCtrl m_vButton_plus;
    protected G_UIHoldBtnCtrl m_vButton_minus;

    GT_CurrencyType a_eCurrency => m_ePopupType switch
    {
        GT_CountPopupType.Dungeon_Arsenal_Sweep => GT_CurrencyType.Ticket_Arsenal,
        GT_CountPopupType.Dungeon_Sages_Sweep => GT_CurrencyType.Ticket_Sages,
        GT_CountPopupType.Dungeon_FallenAngel_Sweep => GT_CurrencyType.Ticket_FallenAngel,
        GT_CountPopupType.Dungeon_Destiny => GT_CurrencyType.Ticket_Destiny,
        _ => GT_CurrencyType.None,
    };

    public void ResetPopup(GT_CountPopupType eType, Action<BigInteger>? vOnConfirm, Action? vOnClose)
    {
        ResetPopup(vOnClose);
        (m_vOnConfirm, m_ePopupType) = (vOnConfirm, eType);
        // a_eCurrency is worked out from m_ePopupType, so the type has to be stored before this.
        if (a_eCurrency != GT_CurrencyType.None)
        {
            m_vLabel_title.Text = G_Text.Get("text_key_popup_title_dungeon_sweep");
            m_iTargetMaxValue = GetCurrentCount();
        }
        m_vSprite_icon.Picture = a_eCurrency == GT_CurrencyType.None ? "" : G_Calculator.GetCurrencySpriteIcon(a_eCurrency);
        // The buttons are wired only once. Their lambdas read m_iCurrentCount at each call and so
        // remain right on later openings.
        if (!m_bInit)
        {
            m_vButton_plus.ResetBtn(_ => Choose(m_iCurrentCount + 1), SetCurrentCount);
            m_vButton_minus.ResetBtn(_ => Choose(m_iCurrentCount - 1), SetCurrentCount);
            m_bInit = true;
        }
        Choose(1);
    }

    /// <summary>The tickets that the player holds.</summary>
    public BigInteger GetCurrentCount() =>
        a_eCurrency == GT_CurrencyType.None ? 0 : Player.a_vUserCurrencyData.GetCurrency(a_eCurrency);

    void Choose(BigInteger iCount)
    {
        // With a limit of 5, 9 becomes 5 and 0 becomes 1. The lower bound is applied last, so a
        // limit of 0 still gives 1.
        m_iCurrentCount = BigInteger.Max(BigInteger.Min(iCount, m_iTargetMaxValue), 1);
        SetCurrentCount();
    }

    public void SetCurrentCount() => m_vInput_count.Value = $"{m_iCurrentCount}";

    /// <summary>Typed by the player.</summary>
    public void ReceiveChangeCount() => Choose(BigInteger.TryParse(m_vInput_count.Value, out var iCount) ? iCount : 0);

    public void OnTouchedMin() => Choose(1);
    public void OnTouchedMax() => Choose(m_iTargetMaxValue);

    public void OnTouchedConfirm()
    {
        // Must come before the close, which sets the count back to 1.
        m_vOnConfirm?.Invoke(m_iCurrentCount);
        OnBtnClose();
    }

    public override void OnBtnClose()
    {
        (m_iTargetMaxValue, m_iCurrentCount) = (0, 1);
        SetCurrentCount();
        base.OnBtnClose();
    }
}
