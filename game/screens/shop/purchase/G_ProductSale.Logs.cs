namespace Lanternfall;

// What the operators hear of a purchase. Names are theirs, and differ from screen to screen.
public sealed partial class G_ProductSale
{
    /// <summary>Tells how many were bought.</summary>
    public bool a_bLogsCount { get; init; }

    /// <summary>A mark that tells prices in one currency from all others.</summary>
    public (string Key, GT_CurrencyType Currency) a_vLogMark { get; init; } = ("CASH_PRODUCT", GT_CurrencyType.Cash);

    public string a_strLogTicketKey { get; init; } = G_ServerLogger.m_strEventTicket;

    void LogPurchase(G_ProductData vProduct, int iCount) => G_ServerLogger.Insert("Mirt-buy-product", () =>
    [
        "ID", $"{vProduct.a_iID}",
        "NAME", G_Text.Get(vProduct.a_strNameKey),
        "PRICE", $"{vProduct.a_iCostAmount}",
        .. a_bLogsCount ? ["BUY COUNT", $"{iCount}"] : Array.Empty<string>(),
        a_vLogMark.Key, vProduct.a_eCostCurrencyType == a_vLogMark.Currency ? "1" : "0",
        "STORE", "GOOGLE",
    ]);

    void LogBalances(G_ProductData vProduct) => G_ServerLogger.InsertBalances("Product", $"{vProduct.a_iID}", a_strLogTicketKey);
}
