namespace Lanternfall.Engine;

/// <summary>Sells products for money.</summary>
public interface IStoreService
{
    /// <summary>False where nothing can ever be bought.</summary>
    bool Sells => true;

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

    /// <summary>A product is paid, whoever asked for it. The shop keeps the purchase until <see cref="IStoreController.Complete"/>.</summary>
    /// <param name="token">The shop's name for this payment: the same at each repetition, and without spaces.</param>
    void ProcessPurchase(StoreProduct product, string token);

    void OnPurchaseFailed(StoreProduct product, string reason);
}

public interface IStoreController
{
    StoreProduct? Find(string id);
    void Buy(StoreProduct product);

    /// <summary>The player has what was paid: the shop may forget the purchase.</summary>
    void Complete(string token);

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

    public bool Sells => false;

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
        public void Complete(string token) { }
        public void Restore(Action<bool> done) => Host.Current.OnMainThread(() => done(true));
    }
}

/// <summary>
/// Completes every purchase without money and says so over the whole window. As a real shop, it remembers what is paid:
/// who closes the game before the goods come gets them at the next start.
/// </summary>
public sealed class TestStore : IStoreService
{
    const float Length = 2;

    public void Initialize(IReadOnlyList<StoreProduct> products, IStoreListener listener)
    {
        Log.Warning("Purchases: tests stand in for them, nothing is charged");
        var counter = new Counter(products.DistinctBy(p => p.Id).ToDictionary(p => p.Id), listener);
        Host.Current.OnMainThread(() =>
        {
            listener.OnInitialized(counter);
            counter.Restore(static _ => { });
        });
    }

    sealed class Counter(Dictionary<string, StoreProduct> shelf, IStoreListener listener) : IStoreController
    {
        /// <summary>In the device's store, parted by spaces: each token begins with the product's id.</summary>
        const string Key = "TestPurchases";

        static string[] Paid
        {
            get => Host.Current.Store.GetText(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries);
            set => Host.Current.Store.Set(Key, string.Join(' ', value));
        }

        public StoreProduct? Find(string id) => shelf.GetValueOrDefault(id);

        public void Buy(StoreProduct product)
        {
            string token = $"{product.Id}#{Guid.NewGuid():N}";
            Paid = [.. Paid, token];
            TestNotice.Show("Test purchase", "Nothing is charged. The goods come in a moment.", Length, () => HandOver(token));
        }

        void HandOver(string token)
        {
            if (Paid.Contains(token) && Find(token.Split('#')[0]) is { } product)
                listener.ProcessPurchase(product, token);
        }

        public void Complete(string token) => Paid = [.. Paid.Where(t => t != token)];

        public void Restore(Action<bool> done)
        {
            foreach (string token in Paid)
                HandOver(token);
            Host.Current.OnMainThread(() => done(true));
        }
    }
}
