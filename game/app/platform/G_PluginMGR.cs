using BaseClient.Advertisement;

namespace Lanternfall;

/// <summary>Services of the platform around the game: store, ads, the social network, and those who count installations.</summary>
public partial class G_PluginMGR : G_SimpleMGR<G_PluginMGR>
{
    const string m_strFirstInstallKey = "FirstInstall", m_strRetentionKey = "StrictRetentionDay";

    /// <summary>Starts ads and the social network, once a player has signed in.</summary>
    public void InitPlugins()
    {
        AdManager.Instance.Init();
        try
        {
            var vSocial = Host.Current.Services.Social;
            if (vSocial.Initialized)
                vSocial.ActivateApp();
            else
                // The game stands still while a page of the social network covers it.
                vSocial.Initialize(InitCallback, static bShown => Time.Scale = bShown ? 1 : 0);
        }
        catch (Exception vFault)
        {
            EditorLog($"Social network : {vFault.Message}", 2);
        }
    }

    void InitCallback()
    {
        var vSocial = Host.Current.Services.Social;
        if (!vSocial.Initialized)
        {
            EditorLog("The social network is not there");
            return;
        }
        vSocial.ActivateApp();
        vSocial.FetchDeferredLink(static _ => { });
    }

    /// <summary>A page of the game in the player's browser. One that doesn't exist yet has no address: that is said.</summary>
    public static void OpenWebPage(string strAddress)
    {
        if (strAddress.Length > 0)
            Host.Current.Device.OpenWebPage(strAddress);
        else
            ShowToast("text_key_no_page");
    }

    /// <summary>Marks on the device on which days after the first the game was still played.</summary>
    public void FirebaseRetention()
    {
        var vStore = Host.Current.Store;
        var vToday = Time.UtcNow.Date;
        if (!vStore.Has(m_strFirstInstallKey))
        {
            vStore.Set(m_strFirstInstallKey, vToday.Ticks.ToString());
            return;
        }
        if (!long.TryParse(vStore.GetText(m_strFirstInstallKey), out long iTicks))
            return;
        long iDays = (vToday.Ticks - iTicks) / TimeSpan.TicksPerDay;
        // A clock set centuries ahead must not fill the store.
        for (int i = 1; i <= Math.Min(iDays, 3650); i++)
            if (!vStore.Has($"{m_strRetentionKey}{i}"))
                vStore.Set($"{m_strRetentionKey}{i}", 1);
    }

    /// <summary>Asks for an ad that rewards; who has removed ads is rewarded at once. One answer at most.</summary>
    public void OnShowAdvertisement(Action<AdState> vCallBack)
    {
        bool bAnswered = false;
        try
        {
            if (G_Calculator.GetIsADRemoved())
                AnswerOnce(AdState.Success);
            else
                AdManager.Instance.ShowRewardAD(AnswerOnce);
        }
        catch (Exception vFault)
        {
            EditorLog($"Show Advertisement Exception : {vFault}", 2);
            G_GameMGR.a_vGameSceneCtrl?.OnShowAdWaiting(false);
            AnswerOnce(AdState.Failed);
        }

        void AnswerOnce(AdState eState)
        {
            if (bAnswered)
                return;
            bAnswered = true;
            vCallBack(eState);
        }
    }

    public void AttributionAdWatchedEvent() => Send("af_rv_complete", ("af_adrev_ad_type", "Reward"));
    public void AttributionAdClickEvent() => Send("af_ad_click", ("af_adrev_ad_type", "Reward"));

    public void AttributionLevelArchiveEvent(int iLevel) => Send("af_level_achieved", ("af_level", iLevel.ToString()));
    public void AttributionStageArchiveEvent(int iWorld) => Send($"af_stage_{iWorld}", ("af_level", iWorld.ToString()));

    static void AttributionPurchaseEvent(StoreProduct vProduct) => Send("af_purchase",
        ("af_content_id", vProduct.StoreId), ("af_currency", vProduct.Currency), ("af_quantity", "1"), ("af_revenue", vProduct.Price.ToString(Host.DeviceCulture)));

    static void Send(string strName, params (string Key, string Value)[] arrayValues)
    {
        try
        {
            Host.Current.Services.Attribution.Send(strName, arrayValues.ToDictionary(v => v.Key, v => v.Value));
        }
        catch (Exception vFault)
        {
            EditorLog($"Attribution {strName} : {vFault.Message}", 2);
        }
    }

    // Marks for analytics that only the log gets.
    public void FirebaseRewardAdComplete() => EditorLog("Rewarded ad complete");
    public void FireabseLevelArchive(int iLevel) => EditorLog($"Level reached : {iLevel}");
    public void FirebaseWorldArchive(int iWorld) => EditorLog($"World reached : {iWorld}");
}
