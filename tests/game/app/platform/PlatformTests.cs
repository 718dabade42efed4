/*
 * Exercises the plugin manager's dealings with the platform: notifications, the store, retention
 * marks and ads. No played game is needed; the constructor creates the managers and fills a small
 * product table. Shop and Billboard replace the services of the host, and the tests drive them by
 * hand to bring about deliveries, rewards and failures at chosen moments.
 */
using BaseClient.Advertisement;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class PlatformTests : GameTest
{
    static G_PluginMGR Plugins => G_PluginMGR.a_instance;

    public PlatformTests()
    {
        // The managers come first, as the two instances below are used right after it. The table
        // is filled last, so that loading the data can't replace the three products.
        G_Managers.Create();
        G_GlobalDataMGR.a_instance.Init();
        G_UserDataMGR.a_instance.Init();
        Rows(GT_DataTable.Product, """
            [{"ID": 1, "TYPE": 1, "PURCHASE_ID": "lamp", "COST_AMOUNT": 1200}, {"ID": 2, "TYPE": 1, "PURCHASE_ID": "none"}, {"ID": 3, "TYPE": 901, "PURCHASE_ID": "gift"}]
            """);
    }

    /// <summary>
    /// Runs a purchase and tells which callbacks answered. The texts are appended, so a second
    /// answer would show as "boughtrefused", and no answer within half a second leaves an empty
    /// text. On success a value is put into the store's data, which Shop uses to see whether it was
    /// saved.
    /// </summary>
    string Buy(string strProduct)
    {
        string strResult = "";
        G_GameMGR.a_instance.StartRoutine(Plugins.OnPurchaseProduct(strProduct, () => Host.Store.Set("goods", strResult += "bought"), () => strResult += "refused"));
        Host.Run(0.5);
        return strResult;
    }

    [Fact]
    public void The_player_is_asked_about_notifications_once()
    {
        var vAsked = new List<string>();
        void Listen(LogLevel eLevel, string strLine) => vAsked.Add(strLine);
        Host.Device.MayNotify = false;
        Log.Written += Listen;
        PermissionAuthorizer.RequestPermissions();
        // Two requests write five lines together, but only one may name the notification
        // permission.
        PermissionAuthorizer.RequestPermissions();
        // The event belongs to the log and not to this test, so the listener is taken off before
        // the result is read.
        Log.Written -= Listen;
        Assert.Equal(5, vAsked.Count);
        Assert.Single(vAsked, s => s.Contains("POST_NOTIFICATIONS"));
    }

    [Fact]
    public void The_store_shows_the_prices_of_the_tables_and_sells_nothing()
    {
        // Prices aren't there until the store has had a moment to start. The product without a
        // cost stays empty even then.
        Assert.Equal("", Plugins.GetLocalizePrice("lamp"));
        Host.Run(0.1);
        Assert.Equal(("₩1,200", ""), (Plugins.GetLocalizePrice("lamp"), Plugins.GetLocalizePrice("none")));
        Assert.Equal(("refused", "text_key_store_closed"), (Buy("lamp"), Plugins.a_strRefusalKey));
        // Without a network a placeholder takes the place of the price, even for a product whose
        // price was known before.
        Host.Device.Network = NetworkKind.None;
        Assert.Equal(("refused", "$--.--"), (Buy("lamp"), Plugins.GetLocalizePrice("lamp")));
    }

    [Theory]
    [InlineData("lamp", "bought", "lamp")]
    // What nobody waits for stays with the store until the game runs; a gift is noted at once.
    [InlineData("other", "refused", "")]
    [InlineData("gift", "refused", "")]
    public void A_purchase_is_complete_only_when_its_goods_are_given(string strDelivered, string strResult, string strCompleted)
    {
        var vShop = new Shop(strDelivered);
        Host.Services.Store = vShop;
        // The plugins have to be started again after the store was replaced, or the new one would
        // have no listener.
        Plugins.InitIAP();
        // The tuple is evaluated from left to right, so the purchase has run by the time Completed
        // is read.
        Assert.Equal((strResult, strCompleted), (Buy("lamp"), vShop.Completed));
        // 3 is the ID of the gift in the table above; the other products must not get into this
        // list.
        Assert.Equal(strDelivered == "gift", G_GameMGR.a_instance.a_vGooglePlayPointsRewardList!.Contains(3));
    }

    /// <summary>Hands over one product, whatever is asked for.</summary>
    sealed class Shop(string strDelivered) : IStoreService, IStoreController
    {
        IStoreListener m_vListener = null!;
        public string Completed { get; private set; } = "";

        /// <summary>
        /// Reports itself ready at once, from within the call, and serves as its own controller.
        /// </summary>
        public void Initialize(IReadOnlyList<StoreProduct> products, IStoreListener listener) => (m_vListener = listener).OnInitialized(this);
        public StoreProduct? Find(string id) => new(id, id, "$1", 1, "USD");

        /// <summary>
        /// The requested product is ignored; the one from the constructor is delivered, its ID
        /// serving as the token too.
        /// </summary>
        public void Buy(StoreProduct product) => m_vListener.ProcessPurchase(Find(strDelivered)!, strDelivered);
        /// <summary>
        /// Unsaved changes in the store's data mean that the goods could still be lost, so
        /// completing then is recorded as too early. The goods must be given and saved first.
        /// </summary>
        public void Complete(string token) => Completed += Lanternfall.Engine.Host.Current.Store.Changed ? "too early" : token;
        public void Restore(Action<bool> done) => done(true);
    }

    [Fact]
    public void Each_day_after_the_first_leaves_its_mark()
    {
        Plugins.FirebaseRetention();
        Assert.False(Host.Store.Has("StrictRetentionDay1"));
        // A single frame that lasts two days. The next call must leave the marks of both days,
        // including the one that was skipped, but not that of the third.
        Host.FrameTime = 2 * 86400;
        Host.Frame();
        Plugins.FirebaseRetention();
        Assert.Equal((true, true, false), (Host.Store.Has("StrictRetentionDay1"), Host.Store.Has("StrictRetentionDay2"), Host.Store.Has("StrictRetentionDay3")));
    }

    [Fact]
    public void An_ad_answers_once_and_is_loaded_again_after_ever_longer_waits()
    {
        var vAds = new Billboard();
        Host.Services.Ads = vAds;
        var vAnswers = new List<AdState>();
        AdManager.Instance.Init();
        // Nothing is loaded, so NoFill comes at once. The next showing is answered by the first
        // reward alone; the second reward finds nobody waiting.
        Plugins.OnShowAdvertisement(vAnswers.Add);
        vAds.Ready = true;
        Plugins.OnShowAdvertisement(vAnswers.Add);
        vAds.Reward();
        vAds.Reward();
        Plugins.OnShowAdvertisement(vAnswers.Add);
        // Closed too early: no answer until a load fails.
        vAds.Close();
        Assert.Equal([AdState.NoFill, AdState.Success], vAnswers);
        // The showing that was closed without a reward is answered only now, as Failed.
        vAds.Fail();
        Assert.Equal([AdState.NoFill, AdState.Success, AdState.Failed], vAnswers);
        // After this failure the next load comes more than 1 and at most 2.5 seconds later. After
        // the one below it takes more than 3 and at most 4.5, so the wait has grown.
        Host.Run(1);
        int iLoads = vAds.Loads;
        Host.Run(1.5);
        Assert.Equal(iLoads + 1, vAds.Loads);
        vAds.Fail();
        Host.Run(3);
        Assert.Equal(iLoads + 1, vAds.Loads);
        Host.Run(1.5);
        Assert.Equal(iLoads + 2, vAds.Loads);
    }

    /// <summary>
    /// An ad service without ads: it counts loads, says it is ready when told to, and raises its
    /// events only when the test calls Reward, Close or Fail.
    /// </summary>
    sealed class Billboard : IAdService
    {
        public string SdkKey { get; set; } = "";
        public string UserId { get; set; } = "";
        public bool Ready { get; set; }
        public int Loads { get; private set; }

        /// <summary>
        /// Events with empty accessors satisfy the interface but keep no subscribers, as the test
        /// never raises them.
        /// </summary>
        public event Action? Initialized { add { } remove { } }
        public event Action? Loaded { add { } remove { } }
        public event Action? LoadFailed;
        public event Action? Displayed { add { } remove { } }
        public event Action? DisplayFailed { add { } remove { } }
        public event Action? Clicked { add { } remove { } }
        public event Action? Hidden;
        public event Action? RewardReceived;
        public event Action? RevenuePaid { add { } remove { } }

        public void Start() { }
        public void Load(string unit) => Loads++;
        public bool IsReady(string unit) => Ready;
        public void Show(string unit) { }
        public void Reward() => RewardReceived?.Invoke();
        public void Close() => Hidden?.Invoke();
        public void Fail() => LoadFailed?.Invoke();
    }
}
