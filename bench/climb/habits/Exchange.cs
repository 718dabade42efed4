namespace Lanternfall.Bench;

/// <summary>Trades the lamps of the festival, the dearest wares first as long as they are within reach.</summary>
sealed class Exchange : Habit
{
    public override bool Visit()
    {
        foreach (var product in Rows<G_ProductData>(GT_DataTable.Product).Where(row => row.a_eType == GT_ProductType.Exchange).OrderByDescending(row => row.a_iCostAmount))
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
