namespace Lanternfall;

/// <summary>Asks for a review in the store.</summary>
public class G_Mirt_UIPopupReview : G_PopupBase
{
    public void OnTouchedGotoReview()
    {
        OnBtnClose();
        G_PluginMGR.OpenWebPage(GameSettings.StorePage);
    }
}
