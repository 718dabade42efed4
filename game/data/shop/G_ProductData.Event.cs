namespace Lanternfall;

public sealed partial class G_ProductData
{
    /// <summary>The exchange event that runs now; normal stages drop its tickets.</summary>
    public static G_ProductData? a_vExchangeEventCurrencyData { get; private set; }
}
