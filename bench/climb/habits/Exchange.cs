namespace Lanternfall.Bench;

/// <summary>Trades the lamps of the festival, the dearest wares first as long as they are within reach, and saves miles for costumes.</summary>
sealed class Exchange : Habit
{
    public override bool Visit()
    {
        var products = Rows<G_ProductData>();
        var costume = products.Where(row => row is { a_eType: GT_ProductType.Mileage, a_eLimitType: GT_ProductLimitType.Account } && !G_Calculator.CheckHasProductCostume(row)).MinBy(row => row.a_iCostAmount);
        foreach (var product in products.Where(row => row.a_eType == GT_ProductType.Exchange).OrderByDescending(row => row.a_iCostAmount).Concat(costume is null ? [] : [costume]))
        {
            int bought = Book.User.a_vUserShopData.m_dicPurchaseData.GetValueOrDefault(product.a_iID)?.m_iBuyCount ?? 0;
            if (bought >= product.a_iLimitCount || !Book.Pay(product.a_eCostCurrencyType, product.a_iCostAmount))
                continue;
            Book.User.a_vUserShopData.AddUserPurchaseData(product.a_iID, 1);
            Book.Take(product.a_iRewardID);
            return true;
        }
        return false;
    }
}
