/*
 * Runs the shop of the exchange event, where products are paid for with the event's own currency.
 * ResetPopup fills the product rows, the balance, the time left and the hints, all drawn from the
 * one event row that Event gives. A touched row opens the detail popup, which hands the chosen
 * count to m_vSale, and the finished sale calls UpdateList. Changes of the currency arrive through
 * UpdateCurrency and touch the balance only.
 */
namespace Lanternfall;

/// <summary>The exchange event: what monsters drop while it runs buys products here.</summary>
public class G_Mirt_UIPopupEventExchange : G_PopupBase
{
    readonly List<G_Mirt_UIShopListItemCtrl> m_vProductItems = [];
    readonly G_ProductSale m_vSale;

    protected ScrollView m_vScrollView;
    protected Grid m_vGrid;
    protected Label m_vLabel_event_banner_title, m_vLabel_event_banner_desc;
    protected Sprite m_vSprite_currency_icon;
    protected Label m_vLabel_currency_value, m_vLabel_left, m_vLabel_drop_info, m_vLabel_event_over_info, m_vLabel_event_caution;

    /// <summary>
    /// Made in the constructor because a_vOnFinish is bound to UpdateList of this instance, which a
    /// field initializer cannot refer to.
    /// </summary>
    public G_Mirt_UIPopupEventExchange() => m_vSale = new()
    {
        a_ePayments = G_ProductSale.GT_Payment.Balance,
        a_eMileage = G_ProductSale.GT_MileageTime.Always,
        a_bReportsAds = true,
        a_vLogMark = ("EVENT_PRODDUCT", GT_CurrencyType.EventShopTicket1),
        a_vOnFinish = UpdateList,
    };

    /// <summary>
    /// Read anew at each use and null when there is no event, so whatever uses it has to bear null.
    /// </summary>
    static G_ProductData? Event => G_ProductData.a_vExchangeEventCurrencyData;

    public void ResetPopup(string strTitle, string strDesc, Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        ResetProductList();
        m_vSprite_currency_icon.Object.SetActive(Event is not null);
        m_vSprite_currency_icon.Picture = Event is { } vEvent ? G_Calculator.GetCurrencySpriteIcon(vEvent.a_eCostCurrencyType) : "";
        UpdateEventCurrency();
        m_vLabel_event_banner_title.Text = strTitle;
        m_vLabel_event_banner_desc.Text = strDesc;
        ShowTimeLeft();
        // Emptied before the early return, so that without an event no hint of an earlier one
        // stays.
        m_vLabel_drop_info.Text = m_vLabel_event_caution.Text = m_vLabel_event_over_info.Text = "";
        if (Event is null)
            return;
        string strCurrency = G_Text.Get(G_Calculator.GetCurrencyNameKey(Event.a_eCostCurrencyType));
        ResetUILabelText(m_vLabel_drop_info, "text_key_event_drop_info", strCurrency, 2);
        ResetUILabelText(m_vLabel_event_caution, "text_key_exchange_event_caution", strCurrency);
        ResetUILabelText(m_vLabel_event_over_info, "text_key_event_over_info", strCurrency);
    }

    void ShowTimeLeft() => m_vLabel_left.Text = Event is null ? "" : G_Calculator.GetTimeLeftText(Event.a_vEndTime);

    /// <summary>
    /// Lists only products whose own time is running. The last argument replaces the usual price
    /// rule: the price here is the plain cost amount, never a text from the store.
    /// </summary>
    void ResetProductList() =>
        G_ProductList.Fill(m_vProductItems, m_vScrollView, m_vGrid,
            G_ProductList.Of(GT_ProductType.Exchange).Where(v => G_Calculator.IsRunning(v.a_vStartTime, v.a_vEndTime)),
            G_Constant.m_strMirtShopListItemCtrl, OnTouchedBuy, v => G_Calculator.GetCommaNumberText(v.a_iCostAmount));

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        // Without an event the right side is null, which equals no currency, so nothing happens.
        if (eType == Event?.a_eCostCurrencyType)
            UpdateEventCurrency();
    }

    public void UpdateEventCurrency()
    {
        if (Event is null)
        {
            m_vLabel_currency_value.Text = "";
            return;
        }
        var iBalance = Player.a_vUserCurrencyData.GetCurrency(Event.a_eCostCurrencyType);
        // The last argument is the first amount to be shortened with a letter, as in the mail
        // cells. Here 100,000 is still written out and 100,001 is not.
        ResetUILabelText(m_vLabel_currency_value, "text_key_event_currency_value", G_Calculator.GetShortAmount(iBalance, 100_001));
    }

    /// <summary>Also at midnight: the stall may stand open for days.</summary>
    public void UpdateList()
    {
        // Refreshes the rows that are there; which products get a row is settled in
        // ResetProductList.
        G_ProductList.Update(m_vProductItems);
        ShowTimeLeft();
    }

    /// <summary>
    /// Nothing is paid at this touch. The sale starts only when the detail popup calls back with a
    /// count.
    /// </summary>
    public void OnTouchedBuy(int iProductID) =>
        Hud?.ShowProductDetailPopup(iProductID, iCount => m_vSale.ProcessProductPayment(iProductID, iCount));

    /// <summary>Once all is bought up, monsters stop dropping what buys it.</summary>
    public override void OnBtnClose()
    {
        G_Calculator.CheckPurchaseAllExchangeEventProduct();
        base.OnBtnClose();
    }
}
