namespace Lanternfall;

/// <summary>Fills the lists of products in all shops.</summary>
public static class G_ProductList
{
    /// <summary>One row for each product; one with a broken limit is left out.</summary>
    /// <param name="vPriceOf">Null for the price that the product has: the store's, or an amount of its currency.</param>
    public static void Fill(List<G_Mirt_UIShopListItemCtrl> vItems, ScrollView vScrollView, Layout vShelves, IEnumerable<G_ProductData> vProducts,
        string strTemplate, Action<int> vOnBuy, Func<G_ProductData, string>? vPriceOf = null)
    {
        vShelves.Clear();
        vItems.Clear();
        foreach (var vProduct in vProducts)
        {
            if (!vProduct.a_bLimitValid)
            {
                G_Object.EditorLog($"Product limit setting error !!! id : {vProduct.a_iID}");
                continue;
            }
            if (G_UIBase.CreateUI<G_Mirt_UIShopListItemCtrl>(strTemplate, vShelves.Object) is not { } vItem)
                continue;
            vItem.Initialize();
            vItem.ResetCtrl(vScrollView.Panel, vProduct, (vPriceOf ?? PriceOf)(vProduct), vOnBuy);
            vItems.Add(vItem);
        }
        G_GameMGR.a_instance.StartRoutine(G_UIBase.ResetScroll(vScrollView, vShelves as Grid, vShelves as Table));
    }

    public static void Update(List<G_Mirt_UIShopListItemCtrl> vItems)
    {
        foreach (var vItem in vItems)
            vItem.UpdateUserData();
    }

    /// <summary>In the order of the table.</summary>
    public static IEnumerable<G_ProductData> Of(GT_ProductType eType)
    {
        List<int>? vIDs = null;
        G_ProductData.GetProductTypeList(eType, ref vIDs);
        return (vIDs ?? []).Select(iID => Row<G_ProductData>(iID)).OfType<G_ProductData>();
    }

    static string PriceOf(G_ProductData vProduct) => vProduct.a_bSoldByStore
        ? G_Calculator.GetShopProductCostValue(vProduct.a_iID)
        : G_Calculator.GetCommaNumberText(vProduct.a_iCostAmount);

    /// <summary>How many were bought of how many; hidden without a limit.</summary>
    public static void ShowLimit(Label vLabel, G_ProductData vProduct, int iBought)
    {
        vLabel.Object.SetActive(vProduct.a_eLimitType != GT_ProductLimitType.None);
        G_UIBase.ResetUILabelText(vLabel, vProduct.a_eLimitType switch
        {
            GT_ProductLimitType.Daily => "text_key_buy_limit_daily",
            GT_ProductLimitType.Weekly => "text_key_buy_limit_weekly",
            GT_ProductLimitType.Monthly => "text_key_buy_limit_monthly",
            _ => "text_key_buy_limit_once",
        }, iBought, vProduct.a_iLimitCount);
    }
}
