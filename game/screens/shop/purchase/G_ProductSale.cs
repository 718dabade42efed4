namespace Lanternfall;

/// <summary>
/// How every screen sells: pays, hands over, records, credits mileage and reports. Screens differ only in what
/// they set here. What is paid stays paid, also when the goods don't fit into the player's bags.
/// </summary>
public sealed partial class G_ProductSale
{
    [Flags]
    public enum GT_Payment { None = 0, Ad = 1, Store = 2, Balance = 4 }

    public enum GT_MileageTime { Never, WithGoods, Always }

    /// <summary>
    /// A price in a way that isn't taken leads nowhere. With the balance alone every price is a currency's,
    /// whatever its name.
    /// </summary>
    public GT_Payment a_ePayments { get; init; } = GT_Payment.Ad | GT_Payment.Store | GT_Payment.Balance;

    /// <summary>Asks once more, at the payment, whether the product's time has passed meanwhile.</summary>
    public bool a_bChecksPeriod { get; init; }

    /// <summary>A pass gives nothing at once: it opens its paid track. Its price counts as money spent.</summary>
    public bool a_bSellsPass { get; init; }

    /// <summary>Mileage comes once for each purchase, however many were bought.</summary>
    public GT_MileageTime a_eMileage { get; init; } = GT_MileageTime.WithGoods;

    /// <summary>Products priced in ads count as watched ads in missions.</summary>
    public bool a_bReportsAds { get; init; }

    /// <summary>After each attempt to hand over.</summary>
    public Action? a_vOnFinish { get; init; }

    /// <summary>What the last purchase brought.</summary>
    readonly List<G_UIRewardInfoClass> m_vResultList = [];

    public void ProcessProductPayment(int iProductID, int iCount)
    {
        m_vResultList.Clear();
        if (Row<G_ProductData>(iProductID) is not { } vProduct)
            return;
        if (a_bChecksPeriod && !vProduct.a_bOnSale)
            ShowToast("text_key_expired_product");
        else
            Pay(vProduct, iCount);
    }

    void Pay(G_ProductData vProduct, int iCount)
    {
        switch (a_ePayments == GT_Payment.Balance ? GT_Payment.Balance : PaymentOf(vProduct))
        {
            case GT_Payment.Ad when a_ePayments.HasFlag(GT_Payment.Ad):
                G_RewardedAd.Watch(() => HandOver(vProduct, iCount));
                break;
            case GT_Payment.Store when a_ePayments.HasFlag(GT_Payment.Store):
                ShowWait(true);
                // The answer may come after the screen was closed.
                G_GameMGR.a_instance.StartRoutine(G_PluginMGR.a_instance.OnPurchaseProduct(vProduct.a_strPurchaseID, () =>
                {
                    ShowWait(false);
                    HandOver(vProduct, iCount);
                }, Refuse));
                break;
            case GT_Payment.Balance:
                if (PayFromBalance(vProduct.a_eCostCurrencyType, (BigInteger)vProduct.a_iCostAmount * iCount))
                    HandOver(vProduct, iCount);
                break;
        }
    }

    static GT_Payment PaymentOf(G_ProductData vProduct) => vProduct.a_eCostCurrencyType switch
    {
        GT_CurrencyType.Advertisement => GT_Payment.Ad,
        GT_CurrencyType.Cash => GT_Payment.Store,
        _ => GT_Payment.Balance,
    };

    bool PayFromBalance(GT_CurrencyType eCurrency, BigInteger iTotal)
    {
        if (G_Calculator.GetShortage(eCurrency, iTotal) is { } strShortage)
        {
            ShowToast(strShortage, a_bSellsPass ? 1 : 1.5f);
            return false;
        }
        if (!a_ePayments.HasFlag(GT_Payment.Balance))
            return false;
        Player.a_vUserCurrencyData.UpdateCurrency(eCurrency, -iTotal, GT_UIContentsType.All, null, true);
        return true;
    }

    static void Refuse()
    {
        G_Object.EditorLog("Purchase Fail ... !", 1);
        G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get(G_PluginMGR.a_instance.a_strRefusalKey), null, null);
        ShowWait(false);
    }

    /// <summary>Gives what is paid, or what costs nothing.</summary>
    public void HandOver(G_ProductData vProduct, int iCount)
    {
        if (a_bSellsPass || Give(vProduct, iCount))
            Record(vProduct, iCount);
        if (a_eMileage == GT_MileageTime.Always)
            AddMileage(vProduct);
        if (a_bReportsAds && vProduct.a_eCostCurrencyType == GT_CurrencyType.Advertisement)
            Player.a_vUserMissionData.Report(GT_MissionType.WatchAd, iCount);
        a_vOnFinish?.Invoke();
    }

    /// <summary>Gives what was paid to a screen that doesn't wait any more; what is open now learns of it.</summary>
    public static void HandOverLate(G_ProductData vProduct)
    {
        new G_ProductSale { a_bSellsPass = vProduct.a_eType == GT_ProductType.Pass }.HandOver(vProduct, 1);
        Hud?.OnSoldLate(vProduct);
    }

    bool Give(G_ProductData vProduct, int iCount)
    {
        var vRows = G_Calculator.FindRewards(vProduct.a_iRewardID);
        if (vRows is not { Count: > 0 })
            return false;
        List<G_UIRewardInfoClass>? vResults = m_vResultList;
        // Nobody has paid for a present: it can be taken until it fits.
        var eCode = Player.OnGiveReward(ref vRows, ref vResults, iCount, bWhole: a_ePayments == GT_Payment.None);
        if (eCode != GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eCode);
        return eCode == GT_GlobalResultCode.SUCCESS;
    }

    void Record(G_ProductData vProduct, int iCount)
    {
        Player.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, iCount);
        Player.SaveAndFlagShop();
        Server.a_bSaveFlag = true;
        if (vProduct.a_iID == G_Constant.m_iAdRemovePackageProductID)
            G_Calculator.RemoveAds(m_vResultList);
        if (a_bSellsPass)
            Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Cash, vProduct.a_iCostAmount, GT_UIContentsType.All, null, true);
        if (a_eMileage == GT_MileageTime.WithGoods)
            AddMileage(vProduct);
        LogPurchase(vProduct, iCount);
        LogBalances(vProduct);
        if (!a_bSellsPass)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(null, m_vResultList, "");
    }

    static void AddMileage(G_ProductData vProduct)
    {
        if (vProduct.a_iMileageCount > 0)
            Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, vProduct.a_iMileageCount, GT_UIContentsType.All, null, true);
    }

    static void ShowWait(bool bOn) => G_GameMGR.a_vGameSceneCtrl?.OnShowNetworkWait(bOn);
}
