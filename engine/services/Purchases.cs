namespace Lanternfall.Engine;

/// <summary>Sells products for money.</summary>
public interface IStoreService
{
    /// <summary>Prepares the sale of these consumable products and reports to the listener from then on.</summary>
    void Initialize(IReadOnlyList<string> products, IStoreListener listener);
}

public interface IStoreListener
{
    void OnInitialized(IStoreController controller);
    void OnInitializeFailed(string reason);

    /// <summary>A purchase is complete, whoever asked for it.</summary>
    void ProcessPurchase(StoreProduct product);
    void OnPurchaseFailed(StoreProduct product, string reason);
}

public interface IStoreController
{
    StoreProduct? Find(string id);
    void Buy(StoreProduct product);

    /// <summary>Completed purchases that were never processed come back through the listener.</summary>
    void Restore(Action<bool> done);
}

/// <param name="StoreId">The id that the shop itself uses.</param>
/// <param name="PriceText">As the shop writes it for this player.</param>
/// <param name="Currency">ISO code.</param>
public sealed record StoreProduct(string Id, string StoreId, string PriceText, decimal Price, string Currency, bool Available = true);

/// <summary>Has no shop to sell through: purchases fail at once.</summary>
internal sealed class NoStore : IStoreService
{
    public void Initialize(IReadOnlyList<string> products, IStoreListener listener)
    {
        Services.SaysItStandsIn("Purchases");
        Host.Current.OnMainThread(() => listener.OnInitializeFailed("PurchasingUnavailable"));
    }
}

/// <summary>Completes every purchase without money and says so over the whole window.</summary>
public sealed class TestStore : IStoreService
{
    const float Length = 2;

    /// <summary>Prices by product id; the others cost "TEST".</summary>
    public Dictionary<string, string> Prices { get; } = [];

    public void Initialize(IReadOnlyList<string> products, IStoreListener listener)
    {
        Log.Warning("Purchases: tests stand in for them, nothing is charged");
        var shelf = products.Distinct().ToDictionary(id => id, id => new StoreProduct(id, id, Prices.GetValueOrDefault(id, "TEST"), 0, "XTS"));
        Host.Current.OnMainThread(() => listener.OnInitialized(new Counter(shelf, listener)));
    }

    sealed class Counter(Dictionary<string, StoreProduct> shelf, IStoreListener listener) : IStoreController
    {
        public StoreProduct? Find(string id) => shelf.GetValueOrDefault(id);

        public void Buy(StoreProduct product) =>
            TestNotice.Show("Test purchase", "Nothing is charged. The goods come in a moment.", Length, () => listener.ProcessPurchase(product));

        public void Restore(Action<bool> done) => Host.Current.OnMainThread(() => done(true));
    }
}
