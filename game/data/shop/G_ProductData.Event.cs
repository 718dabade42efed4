namespace Lanternfall;

// Tickets of an exchange event are worth nothing after it. They go when the next one begins.
public sealed partial class G_ProductData
{
    static readonly GT_CurrencyType[] m_arrayEventTicket =
        [GT_CurrencyType.EventShopTicket1, GT_CurrencyType.EventShopTicket2, GT_CurrencyType.EventShopTicket3];

    /// <summary>The exchange event that runs now; normal stages drop its tickets.</summary>
    public static G_ProductData? a_vExchangeEventCurrencyData { get; private set; }

    /// <summary>
    /// Finds the event of the day and takes away the tickets of another, one kind a run. Tickets of the running
    /// event are old too when the player was last here before it began. While no event runs they stay: a wrong date
    /// must not cost those of an event that goes on.
    /// </summary>
    public static void CheckExchangeEventCurrencyData()
    {
        a_vExchangeEventCurrencyData = FindExchangeEvent(Server.a_vServerTime);
        if (a_vExchangeEventCurrencyData is not { } vEvent)
            return;
        foreach (var eTicket in m_arrayEventTicket)
        {
            if (vEvent.a_eCostCurrencyType == eTicket &&
                Player.a_vUserAccountData.a_vLastAccessTime >= vEvent.a_vStartTime)
                continue;
            var iBalance = Player.a_vUserCurrencyData.GetCurrency(eTicket);
            if (iBalance <= 0)
                continue;
            Player.a_vUserCurrencyData.UpdateCurrency(eTicket, -iBalance, GT_UIContentsType.None, null, true);
            return;
        }
    }

    static G_ProductData? FindExchangeEvent(DateTime vNow)
    {
        foreach (int iID in m_dicProductTypeGroup.GetValueOrDefault(GT_ProductType.Exchange_Currency) ?? [])
            if (Row<G_ProductData>(iID) is { } vProduct &&
                vProduct.a_vStartTime != default && vProduct.a_vEndTime != default &&
                vProduct.a_vStartTime <= vNow && vNow < vProduct.a_vEndTime)
                return vProduct;
        return null;
    }
}
