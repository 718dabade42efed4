namespace Lanternfall;

// What is bought for money. Screens grant the goods themselves; the store keeps a purchase until they have.
public partial class G_PluginMGR : IStoreListener
{
    static IStoreController? m_StoreController;
    static bool m_bPurchaseWait, m_bPurchaseProcessResult;
    static string m_strPurchaseResultProductID = "";
    const string m_strCanceledKey = "text_key_purchase_canceled";

    /// <summary>What to tell a player whose purchase came to nothing.</summary>
    public string a_strRefusalKey { get; private set; } = m_strCanceledKey;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_StoreController = null;
        ClearPurchase();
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
        foreach (var vRow in Rows<G_ProductData>(GT_DataTable.Product))
            if (vRow.a_strPurchaseID is not ("" or "0" or "none"))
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
        m_bPurchaseWait = m_bPurchaseProcessResult = false;
    }

    /// <summary>Buys one product; exactly one of the actions runs.</summary>
    /// <param name="strPurchaseKey">The store's id of it.</param>
    public IEnumerator OnPurchaseProduct(string strPurchaseKey, Action? vOnSuccess, Action? vOnFail)
    {
        a_strRefusalKey = m_strCanceledKey;
        if (Host.Current.Device.Network == NetworkKind.None)
        {
            Tell("text_key_server_error_server_status_fail");
            vOnFail?.Invoke();
            yield break;
        }
        ClearPurchase();
        m_bPurchaseWait = true;
        BuyProductID(strPurchaseKey);
        yield return Wait.Until(static () => !m_bPurchaseWait);

        bool bBought = m_bPurchaseProcessResult && m_strPurchaseResultProductID == strPurchaseKey;
        ClearPurchase();
        if (!bBought)
        {
            vOnFail?.Invoke();
            yield break;
        }
        vOnSuccess?.Invoke();
        // The shop forgets what is complete, so the disk must have the goods first.
        Host.Current.Store.Flush();
        var vWritten = Host.Current.Store.Written;
        yield return Wait.Until(() => vWritten.IsCompleted);
        if (m_StoreController?.Find(strPurchaseKey) is { } vProduct)
            m_StoreController.Complete(vProduct);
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
        ClearPurchase();
    }

    static void ClearPurchase()
    {
        m_bPurchaseWait = m_bPurchaseProcessResult = false;
        m_strPurchaseResultProductID = "";
    }

    /// <summary>Of two purchases at once only the one that is waited for is granted; the other stays with the store.</summary>
    bool IStoreListener.ProcessPurchase(StoreProduct vProduct)
    {
        bool bWaited = m_bPurchaseWait;
        m_bPurchaseProcessResult = true;
        m_strPurchaseResultProductID = vProduct.Id;
        m_bPurchaseWait = false;
        G_ProductData? vPoints = null;
        G_ProductData.GetGooglePlayPointProduct(vProduct.Id, ref vPoints);
        if (bWaited || vPoints is not null)
            AttributionPurchaseEvent(vProduct);
        if (vPoints is null)
            return false;
        G_GameMGR.a_instance.a_vGooglePlayPointsRewardList?.Add(vPoints.a_iID);
        return true;
    }

    void IStoreListener.OnPurchaseFailed(StoreProduct vProduct, string strReason)
    {
        ClearPurchase();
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
