namespace Lanternfall.Bench;

/// <summary>
/// Takes all that the shops limit, as often as they let him: what lies there for ads, and if he pays packages, passes and
/// offers for money, and what costs rubies. The pouches of rubies have no limit: those he leaves.
/// </summary>
sealed class Purchases(bool pays) : Habit
{
    public override bool Visit()
    {
        bool any = false;
        foreach (var product in Rows<G_ProductData>())
            while (product is { a_bOnSale: true, a_eType: not (GT_ProductType.Exchange or GT_ProductType.Mileage), a_eLimitType: not GT_ProductLimitType.None }
                   && Book.User.a_vUserAccountData.a_iLevel >= product.a_iBuyConditiondAccountLevel && !G_Calculator.IsSoldOut(product) && Pay(product))
            {
                Receive(product);
                any = true;
            }
        return any;
    }

    bool Pay(G_ProductData product) => product.a_eCostCurrencyType switch
    {
        GT_CurrencyType.Advertisement => Book.PayWithAd(),
        GT_CurrencyType.Cash => pays && Book.PayWithMoney(product.a_iCostAmount),
        var coin => pays && Book.Pay(coin, product.a_iCostAmount),
    };

    static void Receive(G_ProductData product)
    {
        Book.User.a_vUserShopData.AddUserPurchaseData(product.a_iID, 1);
        if (product.a_iID == G_Constant.m_iAdRemovePackageProductID)
            G_Calculator.RemoveAds([]);
        Book.Receive(GT_CurrencyType.Mileage, product.a_iMileageCount);
        Book.Take(product.a_iRewardID);
    }
}
