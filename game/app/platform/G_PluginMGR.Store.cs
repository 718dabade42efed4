namespace Lanternfall;

// What is bought for money. Screens grant the goods themselves; the store keeps a purchase until they have, and repeats it
// otherwise. Of what no screen waits for, the goods come as soon as the game runs.
public partial class G_PluginMGR : IStoreListener
{
    static IStoreController? m_StoreController;
    static bool m_bPurchaseWait;

    /// <summary>The payments that aren't complete yet, by their tokens: the store's id of the product, and whether somebody hands it over already.</summary>
    static readonly Dictionary<string, (string Product, bool Claimed)> m_dicPaid = [];

    const string m_strGivenKey = "GivenPurchases";
    const int m_iMostGiven = 50;

    /// <summary>
    /// Tokens of the last payments whose goods the player has. They reach the disk with the goods: when the game ends before
    /// the store hears of it, the same payment comes again.
    /// </summary>
    static string[] Given
    {
        get => Host.Current.Store.GetText(m_strGivenKey).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set => Host.Current.Store.Set(m_strGivenKey, string.Join(' ', value.TakeLast(m_iMostGiven)));
    }

    const string m_strCanceledKey = "text_key_purchase_canceled";

    /// <summary>What to tell a player whose purchase came to nothing.</summary>
    public string a_strRefusalKey { get => Host.Current.Store.Refused > 0 ? "text_key_device_refuses" : field; private set; } = m_strCanceledKey;

    /// <summary>
    /// The store keeps what is paid now: the goods would go with the records of who logs out, or come a second time when the next
    /// start has only the records from before the disk was full.
    /// </summary>
    public static bool a_bHoldsBack => Server.a_bSigningOut || Host.Current.Store.Refused > 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_StoreController = null;
        m_bPurchaseWait = false;
        m_dicPaid.Clear();
    }

    public void InitIAP()
    {
        if (m_StoreController is not null)
            return;
        EditorLog("IAP Initalizing Start ...");
        InitializePurchasing();
    }

    public void InitializePurchasing()
    {
        if (IsInitialized())
            return;
        var vProducts = new List<StoreProduct>();
        AddProducts(vProducts);
        Host.Current.Services.Store.Initialize(vProducts, this);
    }

    public bool IsInitialized() => m_StoreController is not null;

    /// <summary>All that the tables sell for money. Their prices are in Korean won.</summary>
    static void AddProducts(List<StoreProduct> vProducts)
    {
        foreach (var vRow in Rows<G_ProductData>())
            if (vRow.a_bSoldByStore)
                vProducts.Add(new StoreProduct(vRow.a_strPurchaseID, vRow.a_strPurchaseID, $"₩{vRow.a_iCostAmount:N0}", vRow.a_iCostAmount, "KRW"));
        EditorLog("Add Product Pass");
    }

    void IStoreListener.OnInitialized(IStoreController vController)
    {
        EditorLog("OnInitialized: PASS");
        m_StoreController = vController;
    }

    void IStoreListener.OnInitializeFailed(string strReason)
    {
        EditorLog($"OnInitializeFailed InitializationFailureReason:{strReason}");
        m_bPurchaseWait = false;
    }

    /// <summary>Buys one product; exactly one of the actions runs.</summary>
    /// <param name="strPurchaseKey">The store's id of it.</param>
    public IEnumerator OnPurchaseProduct(string strPurchaseKey, Action? vOnSuccess, Action? vOnFail)
    {
        a_strRefusalKey = m_strCanceledKey;
        bool bOnline = Host.Current.Device.Network != NetworkKind.None;
        if (!bOnline)
            Tell("text_key_server_error_server_status_fail");
        if (!bOnline || a_bHoldsBack)
        {
            vOnFail?.Invoke();
            yield break;
        }
        m_bPurchaseWait = true;
        BuyProductID(strPurchaseKey);
        yield return Wait.Until(() => !m_bPurchaseWait || FindDue(strPurchaseKey) is not null);

        if (Claim(strPurchaseKey) is not { } strToken)
        {
            vOnFail?.Invoke();
            yield break;
        }
        vOnSuccess?.Invoke();
        yield return Complete(strToken);
    }

    /// <summary>The goods of each payment are given once, by whoever claims it first; null when there is none, or nobody to have them.</summary>
    public static string? Claim(string strPurchaseKey)
    {
        string? strToken = a_bHoldsBack ? null : FindDue(strPurchaseKey);
        if (strToken is not null)
            m_dicPaid[strToken] = (strPurchaseKey, true);
        return strToken;
    }

    static string? FindDue(string strPurchaseKey) => m_dicPaid.FirstOrDefault(v => v.Value == (strPurchaseKey, false)).Key;

    /// <summary>To be called in the step that gives the goods. The store forgets what is complete, so the disk must have them first.</summary>
    public IEnumerator Complete(string strToken)
    {
        // Nothing is saved any more: the store keeps it for the next start.
        if (G_UserDataMGR.a_bNullReferenceExceptionOccurred)
            yield break;
        Given = [.. Given, strToken];
        var vStore = Host.Current.Store;
        vStore.Flush();
        var vWritten = vStore.Written;
        // A disk that refuses is asked again every second.
        yield return Wait.Until(() => vWritten.IsCompleted && vStore.Refused == 0);
        Forget(strToken);
    }

    static void Forget(string strToken)
    {
        m_StoreController?.Complete(strToken);
        m_dicPaid.Remove(strToken);
    }

    /// <summary>The game was closed before the shop answered, or another purchase came in between.</summary>
    IEnumerator GiveUnclaimed(string strPurchaseKey)
    {
        // Who waits for it comes first.
        yield return null;
        yield return Wait.Until(static () => G_GameMGR.a_instance.a_bInitComplete && G_GameMGR.a_vGameSceneCtrl is not null && !a_bHoldsBack);
        if (Rows<G_ProductData>().FirstOrDefault(v => v.a_strPurchaseID == strPurchaseKey) is not { } vProduct || Claim(strPurchaseKey) is not { } strToken)
            yield break;
        G_ProductSale.HandOverLate(vProduct);
        yield return Complete(strToken);
    }

    void BuyProductID(string productId)
    {
        try
        {
            if (m_StoreController?.Find(productId) is { Available: true } vProduct)
            {
                m_StoreController.Buy(vProduct);
                return;
            }
            InitIAP();
        }
        catch (Exception vFault)
        {
            EditorLog($"BuyProductID : {vFault.Message}", 2);
        }
        m_bPurchaseWait = false;
    }

    void IStoreListener.ProcessPurchase(StoreProduct vProduct, string strToken)
    {
        // The store repeats what isn't complete, also while its goods are on their way.
        if (!m_dicPaid.TryAdd(strToken, (vProduct.Id, false)))
            return;
        m_bPurchaseWait = false;
        if (Given.Contains(strToken))
        {
            Forget(strToken);
            return;
        }
        AttributionPurchaseEvent(vProduct);
        G_ProductData? vPoints = null;
        G_ProductData.GetGooglePlayPointProduct(vProduct.Id, ref vPoints);
        if (vPoints is null)
            StartRoutine(GiveUnclaimed(vProduct.Id));
        else
            G_GameMGR.a_instance.a_vGooglePlayPointsRewardList?.Add(vPoints.a_iID);
    }

    void IStoreListener.OnPurchaseFailed(StoreProduct vProduct, string strReason)
    {
        m_bPurchaseWait = false;
        EditorLog($"OnPurchaseFailed: FAIL. Product: '{vProduct.StoreId}', PurchaseFailureReason: {strReason}");
        if (strReason == ClosedStore.Reason)
            a_strRefusalKey = "text_key_store_closed";
    }

    static void Tell(string strKey)
    {
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene != null)
            vScene.CreateMessageBox(true, G_Text.Get("text_key_popup_title_notice"), G_Text.Get(strKey), null, null);
    }

    /// <summary>Empty while the store doesn't know the product.</summary>
    public string GetLocalizePrice(string strProductKey)
    {
        if (Host.Current.Device.Network == NetworkKind.None)
            return "$--.--";
        if (m_StoreController?.Find(strProductKey) is { } vProduct)
            return vProduct.PriceText;
        InitializePurchasing();
        return "";
    }

    /// <summary>The player is back, perhaps from the store: what is paid there comes in, and what its points have bought is given.</summary>
    public IEnumerator CheckPurchases()
    {
        m_StoreController?.Restore(static bDone => EditorLog($"Restore transactions : {bDone}"));
        yield return Wait.Seconds(1);
        G_Calculator.CheckRewardPlayPointProducts();
    }

    public void RestorePurchases() => EditorLog("RestorePurchases FAIL. Not supported on this platform.");
}
