namespace Lanternfall;

public partial class G_PluginMGR : G_SimpleMGR<G_PluginMGR>
{
    /// <summary>Empty while no store answers.</summary>
    public string GetLocalizePrice(string strStoreID) => "";
}
