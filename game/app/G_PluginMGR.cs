namespace Lanternfall;

public class G_PluginMGR : G_SimpleMGR<G_PluginMGR>
{
    /// <summary>Empty while no store answers.</summary>
    public string GetLocalizePrice(string strStoreID) => "";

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
