/*
 * Shows one product as a row with image, price, limit and mileage. G_ProductList.Fill makes the
 * row, calls Initialize to blank it and then ResetCtrl to fill it. After a purchase only
 * UpdateUserData runs again, which looks the product up by the stored ID and refreshes what
 * depends on the player. A touch reports that ID to the shop, which decides what follows.
 */
namespace Lanternfall;

/// <summary>A product in the list of any shop, with its price.</summary>
public class G_Mirt_UIShopListItemCtrl : G_UIBase
{
    int m_iProductID;
    Action<int>? m_vOnTouched;

    protected Label m_vLabel_product_title, m_vLabel_limit_info;
    protected SceneObject m_vAnchor_product_image;
    protected SceneObject? m_vAnchor_info;
    protected SceneObject m_vObject_mileage;
    protected Label m_vLabel_mileage;
    protected SceneObject m_vObject_purchase_complete;
    protected G_UIButtonDisableCtrl m_vButton_buy;
    protected Label m_vLabel_cost_cash;
    protected SceneObject m_vObject_cost_currency_info;
    protected Label m_vLabel_cost_currency;
    protected Sprite m_vSprite_icon_cost_currency;

    public int a_iProductID => m_iProductID;

    /// <summary>
    /// Leaves the row blank with its button disabled. If ResetCtrl then turns the product down, it
    /// stays that way and cannot be bought.
    /// </summary>
    public override void Initialize()
    {
        m_vLabel_product_title.Text = m_vLabel_cost_cash.Text = "";
        m_vLabel_limit_info.Object.SetActive(false);
        m_vObject_mileage.SetActive(false);
        m_vObject_purchase_complete.SetActive(false);
        m_vObject_cost_currency_info.SetActive(false);
        m_vButton_buy.SetDisable(true);
    }

    public void ResetCtrl(Panel? vPanel, G_ProductData? vProduct, string strCost, Action<int>? vOnTouched)
    {
        // Returns before anything is stored, so a refused product leaves the former ID and
        // callback in place.
        if (vPanel == null || vProduct is not { a_bLimitValid: true })
            return;
        m_vOnTouched = vOnTouched;
        m_iProductID = vProduct.a_iID;
        m_vLabel_product_title.Text = G_Text.Get(vProduct.a_strNameKey);
        // Always takes the child at index 0. The loop ends because each Remove lowers the count,
        // and it clears the old image before the new one is added.
        while (m_vAnchor_product_image.ChildCount > 0)
            m_vAnchor_product_image.Child(0).Remove();
        CreateUI("Prefebs/UI/Product/" + vProduct.a_strSpriteKey, m_vAnchor_product_image);
        SetCost(vProduct.a_eCostCurrencyType, strCost);
        UpdateUserData();
    }

    public void SetCost(GT_CurrencyType eCurrency, string strCost)
    {
        // Words stand alone, without icon: the store's price for money, or the word for free. An
        // ad that has to be watched is neither, so it shows its icon and "x" with the amount.
        bool bFree = G_RewardedAd.IsFree(eCurrency), bWords = bFree || eCurrency == GT_CurrencyType.Cash;
        m_vLabel_cost_cash.Object.SetActive(bWords);
        m_vObject_cost_currency_info.SetActive(!bWords);
        m_vLabel_cost_cash.Text = bFree ? G_Text.Get("text_key_free") : strCost;
        m_vLabel_cost_currency.Text = $"x {strCost}";
        m_vSprite_icon_cost_currency.Picture = G_Calculator.GetCurrencySpriteIcon(eCurrency);
    }

    public void UpdateUserData()
    {
        if (Row<G_ProductData>(m_iProductID) is not { } vProduct)
            return;
        // A product that gives no mileage hides the whole mark, so the "+0" written next is not
        // seen.
        m_vObject_mileage.SetActive(vProduct.a_iMileageCount > 0);
        m_vLabel_mileage.Text = $"+{G_Calculator.GetCommaNumberText(vProduct.a_iMileageCount)}";
        bool bSoldOut = G_Calculator.IsSoldOut(vProduct);
        G_ProductList.ShowLimit(m_vLabel_limit_info, vProduct, G_Calculator.CountBought(vProduct));
        m_vObject_purchase_complete.SetActive(bSoldOut);
        // Null enables the button. Only a sold-out product is barred here; level and balance are
        // judged in the detail popup, which the player can thus still open.
        m_vButton_buy.SetDisable(bSoldOut ? "text_key_not_remain_product_count" : null);
    }

    public void OnTouchedBuy() => m_vOnTouched?.Invoke(m_iProductID);
}
