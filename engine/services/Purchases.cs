namespace Lanternfall.Engine;

/// <summary>Sells products for money.</summary>
public interface IStoreService
{
    /// <summary>
    /// Prepares the sale of these consumable products and reports to the listener from then on. A real shop puts
    /// its own prices in place of the given ones.
    /// </summary>
    void Initialize(IReadOnlyList<StoreProduct> products, IStoreListener listener);
}

public interface IStoreListener
{
    void OnInitialized(IStoreController controller);
    void OnInitializeFailed(string reason);

    /// <summary>A product is paid, whoever asked for it.</summary>
    /// <returns>Whether the purchase is complete. If not, the shop keeps it until <see cref="IStoreController.Complete"/>.</returns>
    bool ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, string reason);
}

public interface IStoreController
{
    StoreProduct? Find(string id);
    void Buy(StoreProduct product);

    /// <summary>The player has what was paid: the shop may forget the purchase.</summary>
    void Complete(StoreProduct product);

    /// <summary>Paid purchases that aren't complete come back through the listener.</summary>
    void Restore(Action<bool> done);
}

/// <param name="StoreId">The id that the shop itself uses.</param>
/// <param name="PriceText">As the shop writes it for this player.</param>
/// <param name="Currency">ISO code.</param>
public sealed record StoreProduct(string Id, string StoreId, string PriceText, decimal Price, string Currency, bool Available = true);

/// <summary>Shows its goods with their prices and sells none of them.</summary>
public sealed class ClosedStore : IStoreService
{
    /// <summary>Why every purchase fails.</summary>
    public const string Reason = "PurchasingUnavailable";

    public void Initialize(IReadOnlyList<StoreProduct> products, IStoreListener listener)
    {
        Services.SaysItStandsIn("Purchases");
        var window = new Window(products.DistinctBy(p => p.Id).ToDictionary(p => p.Id), listener);
        Host.Current.OnMainThread(() => listener.OnInitialized(window));
    }

    sealed class Window(Dictionary<string, StoreProduct> goods, IStoreListener listener) : IStoreController
    {
        public StoreProduct? Find(string id) => goods.GetValueOrDefault(id);
        public void Buy(StoreProduct product) => Host.Current.OnMainThread(() => listener.OnPurchaseFailed(product, Reason));
        public void Complete(StoreProduct product) { }
        public void Restore(Action<bool> done) => Host.Current.OnMainThread(() => done(true));
    }
}

/// <summary>Completes every purchase without money and says so over the whole window.</summary>
public sealed class TestStore : IStoreService
{
    const float Length = 2;

    public void Initialize(IReadOnlyList<StoreProduct> products, IStoreListener listener)
    {
        Log.Warning("Purchases: tests stand in for them, nothing is charged");
        var counter = new Counter(products.DistinctBy(p => p.Id).ToDictionary(p => p.Id), listener);
        Host.Current.OnMainThread(() => listener.OnInitialized(counter));
    }

    sealed class Counter(Dictionary<string, StoreProduct> shelf, IStoreListener listener) : IStoreController
    {
        readonly List<StoreProduct> paid = [];

        public StoreProduct? Find(string id) => shelf.GetValueOrDefault(id);

        public void Buy(StoreProduct product) => TestNotice.Show("Test purchase", "Nothing is charged. The goods come in a moment.", Length, () =>
        {
            paid.Add(product);
            HandOver(product);
        });

        void HandOver(StoreProduct product)
        {
            if (listener.ProcessPurchase(product))
                Complete(product);
        }

        public void Complete(StoreProduct product) => paid.Remove(product);

        public void Restore(Action<bool> done)
        {
            foreach (var product in paid.ToArray())
                HandOver(product);
            Host.Current.OnMainThread(() => done(true));
        }
    }
}
