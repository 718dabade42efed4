/*
 * Shows one product with its rewards, limit and price, and lets the player choose a count.
 * ResetPopup stores the product's ID, currency and cost, picks the single or the multiple group of
 * controls, and then UpdateUserData works out the highest count and whether buying is refused.
 * Each change of the count runs through SetCount, which keeps it in range and rewrites the price.
 * OnTouchedBuy only hands the count to the callback of the shop and closes; the payment is made
 * there.
 */
namespace Lanternfall;

/// <summary>
/// A product in detail: what is in it, what it costs, and how many it shall be. The shop that has opened it sells
/// it. What costs money or an ad is bought one by one.
/// </summary>
public class G_Mirt_UIPopupProductDetail : G_PopupBase
{
    /// <summary>
    /// Highest count in one go for a product without a limit.
    /// </summary>
    const int m_iUnlimited = 999;

    /// <summary>
    /// True after the first complete ResetPopup; keeps the plus and minus buttons from being wired
    /// again when the popup is reused.
    /// </summary>
    bool m_bInit;
    int m_iProductID;
    GT_CurrencyType m_eCostType;
    int m_iCost;
    int m_iBuyCount = 1;
    /// <summary>
    /// Set by UpdateUserData and at least 1 from then on, as SetCount needs.
    /// </summary>
    int m_iMaxBuyCount;
    Action<int>? m_vOnTouchedBuy;
    /// <summary>
    /// Images made so far by sprite key. They are hidden and shown again, not rebuilt, and at most
    /// one is visible.
    /// </summary>
    readonly Dictionary<string, SceneObject> m_dicProductImages = [];

    protected Label m_vLabel_product_title, m_vLabel_product_desc;
    protected SceneObject m_vAnchor_product_image;
    protected Label m_vLabel_limit_info;
    protected SceneObject m_vObject_mileage;
    protected Label m_vLabel_mileage_info;
    protected Label m_vLabel_level_condition;
    protected ScrollView m_vScrollView;
    protected Table m_vTable;

    protected SceneObject m_vGroup_single;
    protected G_UIButtonDisableCtrl m_vButton_buy_single;
    protected Label m_vLabel_cost_cash_single;
    protected SceneObject m_vObject_cost_currency_info_single;
    protected Label m_vLabel_cost_currency_single;
    protected Sprite m_vSprite_icon_cost_currency_single;

    protected SceneObject m_vGroup_multiple;
    protected G_UIButtonDisableCtrl m_vButton_buy_multiple;
    protected SceneObject m_vObject_cost_currency_info_multiple;
    protected Label m_vLabel_cost_currency_multiple;
    protected Sprite m_vSprite_icon_cost_currency_multiple;
    protected Label m_vLabel_buy_count;
    protected G_UIHoldBtnCtrl m_vButton_plus, m_vButton_minus;

    public override void Initialize()
    {
        foreach (var vObject in new[] { m_vObject_mileage, m_vLabel_limit_info.Object, m_vObject_cost_currency_info_single, m_vGroup_single, m_vGroup_multiple, m_vLabel_level_condition.Object })
            vObject.SetActive(false);
        m_vLabel_cost_cash_single.Text = "";
        m_vButton_buy_single.SetDisable(true);
    }

    /// <param name="strPrice">As the store writes it, or an amount.</param>
    /// <param name="vOnBuy">Gets how many are to be bought.</param>
    public void ResetPopup(Action? vOnClose, G_ProductData? vProduct, string strPrice, Action<int>? vOnBuy)
    {
        base.ResetPopup(vOnClose);
        // Without a product, or with a broken limit, the popup closes at once. That comes after
        // the base call, which has taken the close callback.
        if (vProduct is not { a_bLimitValid: true })
        {
            OnBtnClose();
            return;
        }
        m_iBuyCount = 1;
        (m_iProductID, m_eCostType, m_iCost, m_vOnTouchedBuy) = (vProduct.a_iID, vProduct.a_eCostCurrencyType, vProduct.a_iCostAmount, vOnBuy);
        // The pattern covers both currencies and the free check applies to either. An ad that must
        // be watched is bought singly; once IsFree holds for ads, the same product moves to the
        // group with a count.
        bool bSingle = m_eCostType is GT_CurrencyType.Cash or GT_CurrencyType.Advertisement && !G_RewardedAd.IsFree(m_eCostType);
        m_vGroup_single.SetActive(bSingle);
        m_vGroup_multiple.SetActive(!bSingle);
        m_vLabel_product_title.Text = G_Text.Get(vProduct.a_strNameKey);
        m_vLabel_product_desc.Text = G_Text.Get(vProduct.a_strDescKey);
        ShowImage(vProduct.a_strSpriteKey);
        if (!m_bInit)
        {
            // The callbacks read m_iBuyCount when they run, so wiring them once serves every later
            // product too.
            m_vButton_plus.ResetBtn(_ => SetCount(m_iBuyCount + 1), UpdateMultipleCost);
            m_vButton_minus.ResetBtn(_ => SetCount(m_iBuyCount - 1), UpdateMultipleCost);
        }
        SetCost(m_eCostType, strPrice);
        // Comes after the currency and ID are stored, since it looks the product up by that ID and
        // judges the shortage in that currency.
        UpdateUserData();
        SetRewardItems(vProduct);
        m_bInit = true;
    }

    void ShowImage(string strSprite)
    {
        foreach (var vImage in m_dicProductImages.Values)
            vImage.SetActive(false);
        if (m_dicProductImages.TryGetValue(strSprite, out var vShown))
        {
            vShown.SetActive(true);
            return;
        }
        var vNew = CreateUI("Prefebs/UI/Product/" + strSprite, m_vAnchor_product_image);
        // A failed image is not stored, so the next showing tries again.
        if (vNew == null)
            return;
        vNew.LocalScale = new Vector3(0.8f, 0.8f, 1);
        m_dicProductImages.Add(strSprite, vNew);
    }

    void SetCount(int iCount)
    {
        // Clamp throws if the maximum is below the minimum, which is why m_iMaxBuyCount must not
        // fall under 1. With a maximum of 5, a count of 6 becomes 5 and 0 becomes 1.
        m_iBuyCount = Math.Clamp(iCount, 1, m_iMaxBuyCount);
        UpdateMultipleCost();
    }

    public void OnTouchedMin() => SetCount(1);
    public void OnTouchedMax() => SetCount(m_iMaxBuyCount);

    /// <summary>Large counts of dear things leave 32 bits.</summary>
    BigInteger CostOf(int iCount) => (BigInteger)m_iCost * iCount;

    void SetCost(GT_CurrencyType eCurrency, string strPrice)
    {
        bool bCash = eCurrency == GT_CurrencyType.Cash;
        m_vLabel_cost_cash_single.Object.SetActive(bCash);
        m_vObject_cost_currency_info_single.SetActive(!bCash);
        m_vObject_cost_currency_info_multiple.SetActive(!bCash);
        // Both single labels get the price, and the switches above decide which one is seen: the
        // store's text alone for money, or the amount behind an icon for a currency.
        m_vLabel_cost_cash_single.Text = strPrice;
        m_vLabel_cost_currency_single.Text = $"x {strPrice}";
        m_vSprite_icon_cost_currency_single.Picture = m_vSprite_icon_cost_currency_multiple.Picture = G_Calculator.GetCurrencySpriteIcon(eCurrency);
        UpdateMultipleCost();
    }

    void UpdateMultipleCost()
    {
        bool bFree = G_RewardedAd.IsFree(m_eCostType);
        m_vSprite_icon_cost_currency_multiple.Object.SetActive(!bFree);
        // Multiplies the stored unit cost and not the price text: 250 for one and a count of 3
        // give 750.
        m_vLabel_cost_currency_multiple.Text = bFree ? G_Text.Get("text_key_free") : $"x {G_Calculator.GetCommaNumberText(CostOf(m_iBuyCount))}";
        m_vLabel_buy_count.Text = G_Calculator.GetCommaNumberText(m_iBuyCount);
    }

    /// <summary>What is left of it, and whether the player can have it.</summary>
    public void UpdateUserData()
    {
        if (Row<G_ProductData>(m_iProductID) is not { } vProduct)
            return;
        m_vObject_mileage.SetActive(vProduct.a_iMileageCount > 0);
        m_vLabel_mileage_info.Text = $"{G_Text.Get("text_key_name_money_mileage")} +{vProduct.a_iMileageCount}";
        int iBought = G_Calculator.CountBought(vProduct);
        G_ProductList.ShowLimit(m_vLabel_limit_info, vProduct, iBought);
        // With a limit of 5 and 3 bought, 2 remain. With 5 bought the difference is 0 and is
        // raised to 1 to keep SetCount valid; the purchase is then barred by the sold-out check
        // below.
        m_iMaxBuyCount = vProduct.a_eLimitType == GT_ProductLimitType.None ? m_iUnlimited : Math.Max(vProduct.a_iLimitCount - iBought, 1);
        // Brings the present count under the new maximum: 4 chosen with 2 left becomes 2.
        SetCount(m_iBuyCount);
        bool bTooEarly = Player.a_vUserAccountData.m_iLevel < vProduct.a_iBuyConditiondAccountLevel;
        m_vLabel_level_condition.Object.SetActive(vProduct.a_iBuyConditiondAccountLevel > 0);
        // Has to be written before the refusal is chosen, because that reads this label's text.
        ResetUILabelText(m_vLabel_level_condition, "text_key_product_condition_level", vProduct.a_iBuyConditiondAccountLevel);
        // The first reason that applies wins: sold out, level too low, an obstacle to the ad, too
        // little currency. Null means no refusal. The shortage is judged for one piece only, so a
        // player who can pay for 1 but not for the chosen 10 keeps a working button, and
        // OnTouchedBuy checks the full count.
        string? strRefusal = G_Calculator.IsSoldOut(vProduct) ? "text_key_not_remain_product_count"
            : bTooEarly ? m_vLabel_level_condition.Text
            : m_eCostType == GT_CurrencyType.Advertisement ? G_RewardedAd.a_strObstacle
            : GetShortage(1);
        m_vButton_buy_single.SetDisable(strRefusal);
        m_vButton_buy_multiple.SetDisable(strRefusal);
    }

    /// <summary>What monsters drop may pay for it while the player looks.</summary>
    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        // Another currency cannot change what this product's shortage says, so only its own leads
        // to a refresh.
        if (eType == m_eCostType)
            UpdateUserData();
    }

    /// <summary>
    /// Null means enough. Money and ads have no balance to compare, so they give null as well.
    /// </summary>
    string? GetShortage(int iCount) => m_eCostType is GT_CurrencyType.Cash or GT_CurrencyType.Advertisement ? null : G_Calculator.GetShortage(m_eCostType, CostOf(iCount));

    void SetRewardItems(G_ProductData vProduct)
    {
        DeleteAllChildInTable(m_vTable);
        // A product without rewards may give null here, which leaves the table empty.
        foreach (var vRow in G_Calculator.FindRewards(vProduct.a_iRewardID) ?? [])
            if (CreateUI<G_UIRewardItemCtrl>(G_Constant.m_strMirtRewardItemCtrl, m_vTable.Object) is { } vCell)
                vCell.ResetCtrl(m_vScrollView.Panel?.Depth ?? 0, vRow);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void OnTouchedBuy()
    {
        // Only the multiple group needs this, since its button was judged for one piece. On a
        // shortage the popup stays open and the count can be lowered.
        if (m_vGroup_multiple.ActiveSelf && GetShortage(m_iBuyCount) is { } strShortage)
        {
            ShowToast(strShortage);
            return;
        }
        m_vOnTouchedBuy?.Invoke(m_iBuyCount);
        G_GameMGR.a_vGameSceneCtrl?.HideTooltip();
        OnBtnClose();
    }

    public override void OnBtnClose()
    {
        // With the ID at 0, a currency change after closing no longer refreshes the product that
        // was shown.
        m_iProductID = 0;
        base.OnBtnClose();
    }
}
