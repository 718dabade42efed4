namespace Lanternfall;

public class G_PluginMGR : G_SimpleMGR<G_PluginMGR>
{
    /// <summary>Empty while no store answers.</summary>
    public string GetLocalizePrice(string strStoreID) => "";

    /// <summary>Answers once.</summary>
    public void OnShowAdvertisement(Action<AdState>? vCallBack) => vCallBack?.Invoke(G_Calculator.GetIsADRemoved() ? AdState.Success : AdState.NoFill);

    /// <summary>Runs one of the two when the store has answered.</summary>
    public IEnumerator OnPurchaseProduct(string strPurchaseKey, Action? vOnSuccess, Action? vOnFail)
    {
        vOnFail?.Invoke();
        yield break;
    }

    /// <summary>Finishes purchases that the store still holds.</summary>
    public IEnumerator CheckPurchases()
    {
        yield break;
    }

    public void FirebaseWorldArchive(int iWorld) => Log.Info($"G_PluginMGR :: world reached :: {iWorld}");
    public void AttributionStageArchiveEvent(int iWorld) { }
    public void FireabseLevelArchive(int iLevel) { }
    public void AttributionLevelArchiveEvent(int iLevel) { }
}
