using System.Globalization;

namespace Lanternfall;

// What the operators hear of a purchase. Names are theirs, and differ from screen to screen.
public sealed partial class G_ProductSale
{
    /// <summary>Tells how many were bought.</summary>
    public bool a_bLogsCount { get; init; }

    /// <summary>A mark that tells prices in one currency from all others.</summary>
    public (string Key, GT_CurrencyType Currency) a_vLogMark { get; init; } = ("CASH_PRODUCT", GT_CurrencyType.Cash);

    public string a_strLogTicketKey { get; init; } = "Event_Ticket_01";

    static readonly (string Key, GT_CurrencyType Currency)[] m_arrayLogged =
    [
        ("Gold", GT_CurrencyType.Gold), ("Ruby", GT_CurrencyType.Ruby), ("Aether", GT_CurrencyType.Aether),
        ("Circuit_Equipment", GT_CurrencyType.Circuit_Equipment), ("Circuit_Skill", GT_CurrencyType.Circuit_Skill),
        ("Circuit_Ability", GT_CurrencyType.Circuit_Ability), ("Circuit_OverLevel", GT_CurrencyType.Circuit_OverLevel),
        ("Feather", GT_CurrencyType.Feather), ("Kit_Extra", GT_CurrencyType.Kit_Extra), ("Kit_Potential", GT_CurrencyType.Kit_Potential),
        ("Mileage", GT_CurrencyType.Mileage), ("Circuit_Enchant", GT_CurrencyType.Circuit_Enchant),
        ("Ticket_Arsenal", GT_CurrencyType.Ticket_Arsenal), ("Ticket_Sages", GT_CurrencyType.Ticket_Sages),
        ("Ticket_FallenAngel", GT_CurrencyType.Ticket_FallenAngel), ("Ticket_TreasureHouse", GT_CurrencyType.Ticket_TreasureHouse),
        ("Ticket_Destiny", GT_CurrencyType.Ticket_Destiny),
    ];

    void LogPurchase(G_ProductData vProduct, int iCount) => SendLog("Mirt-buy-product", () =>
    [
        "ID", Text(vProduct.a_iID),
        "NAME", G_Text.Get(vProduct.a_strNameKey),
        "PRICE", Text(vProduct.a_iCostAmount),
        .. a_bLogsCount ? ["BUY COUNT", Text(iCount)] : Array.Empty<string>(),
        a_vLogMark.Key, vProduct.a_eCostCurrencyType == a_vLogMark.Currency ? "1" : "0",
        "STORE", "GOOGLE",
    ]);

    void LogBalances(G_ProductData vProduct) => SendLog("Mirt-last-user-currency", () =>
    [
        .. m_arrayLogged.SelectMany(v => new[] { v.Key, Balance(v.Currency) }),
        a_strLogTicketKey, Balance(GT_CurrencyType.EventShopTicket1),
        "Product", Text(vProduct.a_iID),
        "STORE", "GOOGLE",
    ]);

    /// <summary>A log that fails must not keep the player from the goods.</summary>
    static void SendLog(string strType, Func<string[]> vPairs)
    {
        try
        {
            Server.InsertLog(strType, vPairs());
        }
        catch (Exception vFault)
        {
            G_Object.EditorLog(vFault.ToString(), 2);
        }
    }

    static string Balance(GT_CurrencyType eCurrency) => Text(Player.a_vUserCurrencyData.GetCurrency(eCurrency));

    static string Text(IFormattable vNumber) => vNumber.ToString(null, CultureInfo.InvariantCulture);
}
