/*
 * Shows one chance package with its picture, goods, price and time left, and sells it. ResetPopup
 * fills it, or closes it at once when the product is of another type or no offer is running. It
 * keeps no clock: G_Mirt_UIChancePackageButton passes the text to UpdateRemainTime. After a sale
 * OnBought has that button move on to the next offer, then closes.
 */
namespace Lanternfall;

/// <summary>The package that is offered after a lost stage.</summary>
public class G_Mirt_UIPopupChancePackage : G_PopupBase
{
    int m_iProductID;
    readonly G_ProductSale m_vSale;

    protected Label m_vLabel_title_text;
    protected Sprite m_vSprite_item_image;
    protected Label[] m_vItemLabelList = [];
    protected Label m_vLabel_remain_time, m_vLabel_cost;

    /// <summary>
    /// Built in the constructor because a field initializer can't refer to the instance method
    /// OnBought.
    /// </summary>
    public G_Mirt_UIPopupChancePackage() => m_vSale = new() { a_vOnFinish = OnBought };

    public void ResetPopup(Action? vOnClose, G_ProductData vProduct)
    {
        base.ResetPopup(vOnClose);
        if (vProduct.a_eType != GT_ProductType.Chance || Player.a_vUserOptionData.m_vChancePackageEndTime == default)
        {
            OnBtnClose();
            return;
        }
        m_iProductID = vProduct.a_iID;
        // The purchase ID picks the texts: one with "1st" in it leads to
        // text_key_first_chance_title and text_key_first_chance_item_1 onwards. With neither mark,
        // title and lines stay blank.
        string strOffer = vProduct.a_strPurchaseID.Contains("1st", StringComparison.Ordinal) ? "first"
            : vProduct.a_strPurchaseID.Contains("2nd", StringComparison.Ordinal) ? "second" : "";
        m_vLabel_title_text.Text = strOffer.Length == 0 ? "" : G_Text.Get($"text_key_{strOffer}_chance_title");
        m_vSprite_item_image.Picture = vProduct.a_strNameKey + "_items";
        for (int i = 0; i < m_vItemLabelList.Length; i++)
            m_vItemLabelList[i].Text = strOffer.Length == 0 ? "" : G_Text.Get($"text_key_{strOffer}_chance_item_{i + 1}");
        // Stands until the button's next tick brings the time.
        UpdateRemainTime("-");
        m_vLabel_cost.Text = vProduct.a_bSoldByStore ? G_Calculator.GetShopProductCostValue(m_iProductID) : $"₩{G_Calculator.GetCommaNumberText(vProduct.a_iCostAmount)}";
    }

    public void UpdateRemainTime(string strTime) => m_vLabel_remain_time.Text = strTime;

    public void OnTouchedBuy() => m_vSale.ProcessProductPayment(m_iProductID, 1);

    /// <summary>The offer is used up, also when its goods didn't fit.</summary>
    void OnBought()
    {
        if (Hud?.a_vButton_chance_package is { } vButton && vButton != null)
            vButton.UpdateBuyProduct();
        OnBtnClose();
    }
}
