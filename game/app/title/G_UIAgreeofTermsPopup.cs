namespace Lanternfall;

/// <summary>Asked once, before a new player takes a name.</summary>
public class G_UIAgreeofTermsPopup : G_UIBase
{
    public void ResetPopup() { }

    public void OnBtnIgnore() => Host.Current.Quit();

    public void OnBtnViewTerms() => Host.Current.Device.OpenWebPage(GameSettings.TermsPage);

    public void OnBtnConfirm()
    {
        Host.Current.Store.Set(G_UILoadingSceneCtrl.m_strAgreeOfTermsKey, 1);
        Host.Current.Store.Flush();
        DestroySelf();
    }
}
