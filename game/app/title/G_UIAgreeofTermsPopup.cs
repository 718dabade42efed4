/*
 * Lets the player accept the terms, read them or quit. Accepting stores 1 under the key that the
 * title's CheckAgreeOfTerms reads and removes the popup, for which the typing of the name waits.
 * Quitting stores nothing, so the question returns.
 */
namespace Lanternfall;

/// <summary>Asked once, before a new player takes a name.</summary>
public class G_UIAgreeofTermsPopup : G_UIBase
{
    public void ResetPopup() { }

    public void OnBtnIgnore() => Host.Current.Quit();

    public void OnBtnViewTerms()
    {
        if (GameSettings.TermsPage.Length > 0)
        {
            Host.Current.Device.OpenWebPage(GameSettings.TermsPage);
            return;
        }
        var vHelp = CreateUI<G_Mirt_UIPopupHelp>(G_Constant.m_strMirtHelpPopup, Object.Parent);
        if (vHelp == null)
            return;
        // One step above this popup, so that the text isn't hidden behind it.
        vHelp.GetComponent<Panel>()!.Depth = GetComponent<Panel>()!.Depth + 1;
        vHelp.ResetPopup(() => vHelp.DestroySelf(), G_Text.Get("text_key_terms_text"));
    }

    public void OnBtnConfirm()
    {
        Host.Current.Store.Set(G_UILoadingSceneCtrl.m_strAgreeOfTermsKey, 1);
        Host.Current.Store.Flush();
        DestroySelf();
    }
}
