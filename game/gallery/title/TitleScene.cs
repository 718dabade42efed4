/*
 * Loads the title for a player without records and walks the first iStops steps towards the game.
 * Fill clears what was stored, joins a LivelyServer, undoes the sign-in that came with it and
 * loads the loading scene. The small classes at the end differ only in how far they go.
 */
namespace Lanternfall.Gallery;

/// <summary>The title on a lively server, as far on a stranger's way as the scene wants.</summary>
abstract class TitleScene(int iStops) : PlayerScene
{
    static G_UILoadingSceneCtrl Title => G_Object.GetCurrentSceneCtrl<G_UILoadingSceneCtrl>()!;

    protected sealed override void Fill()
    {
        // Removed so that no stored server, agreement or unfinished sign-in shortens the way.
        foreach (string strKey in new[] { G_Constant.m_strSAVE_KEY_ServerIndex, G_UILoadingSceneCtrl.m_strAgreeOfTermsKey, G_UserDataMGR.m_strSignInUnfinished })
            Host.Current.Store.Delete(strKey);
        Player.ClearAllData(true);
        Player.a_eServerIndex = GT_ServerIndex.Global;
        LivelyServer.Join();
        // Join marks the client as logged in, which is taken back so that the title has to sign
        // in.
        Server.a_bLoginState = Server.a_bInitComplete = false;
        // Cleared again, because Join has written a nickname and a user id into the records.
        Player.ClearAllData(true);
        Scenes.Load(G_Constant.m_strLoadingSceneName);
        Pause(6);
        (string, Action)[] arrayWay =
        [
            ("choose a server", () => SceneObject.FindComponent<G_Mirt_UIServerList>()!.OnTouchedServerItem(GT_ServerIndex.Global)),
            ("sign in as a guest", () =>
            {
                Title.OnBtnGuestLogin();
                SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
            }),
            ("read the terms", () => SceneObject.FindComponent<G_UIAgreeofTermsPopup>()!.OnBtnViewTerms()),
            ("agree", () =>
            {
                // The step before opened the terms' text in this popup, so it is closed before
                // agreeing.
                SceneObject.FindComponent<G_Mirt_UIPopupHelp>()!.OnBtnClose();
                SceneObject.FindComponent<G_UIAgreeofTermsPopup>()!.OnBtnConfirm();
            }),
            ("take a name", () =>
            {
                SceneObject.FindComponent<TextInput>()!.Value = "Lumi";
                SceneObject.FindComponent<G_UINicknamePopup>()!.OnBtnConfirmNickname();
            }),
        ];
        // With 2, the server is chosen and the guest signed in, and the scene stops there. The
        // range throws if iStops is above 5.
        foreach (var (strName, vAction) in arrayWay[..iStops])
        {
            Step(strName, vAction);
            Pause(4);
        }
    }
}

sealed class TitleServers() : TitleScene(0);
sealed class TitleSignIn() : TitleScene(1);
sealed class TitleTerms() : TitleScene(2);
sealed class TitleTermsText() : TitleScene(3);
sealed class TitleNickname() : TitleScene(4);
sealed class TitleReady() : TitleScene(5);
