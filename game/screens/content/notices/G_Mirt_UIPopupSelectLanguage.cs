/*
 * Lets the player pick the game's language and redraws what is already on screen. ResetPopup hands
 * OnTouchedTabButton to the tab group and then presses the tab of the language in use. The handler
 * saves the choice, empties the font fields, and has the scene, the game UI and the field refresh
 * in turn. LanguageOf and TabOf translate between tabs and system languages.
 */
namespace Lanternfall;

/// <summary>The languages that the game speaks. A choice counts at once, on the title as in the game.</summary>
public class G_Mirt_UIPopupSelectLanguage : G_PopupBase
{
    /// <summary>
    /// The numbers are the tab indices, cast both ways. None is 0, the value m_iSelectedLang starts
    /// with, so it matches no language tab.
    /// </summary>
    public enum GT_Mirt_UIPopupTab { None, Korean, English, Japanese, ChineseSimplified, ChineseTraditional, Indonesia }

    int m_iSelectedLang;
    protected Label m_vLabel_title;
    protected G_UITabGroupCtrl? m_vTabGroupCtrl;

    static SystemLanguage LanguageOf(GT_Mirt_UIPopupTab eTab) => eTab switch
    {
        GT_Mirt_UIPopupTab.Korean => SystemLanguage.Korean,
        GT_Mirt_UIPopupTab.Japanese => SystemLanguage.Japanese,
        GT_Mirt_UIPopupTab.ChineseSimplified => SystemLanguage.ChineseSimplified,
        GT_Mirt_UIPopupTab.ChineseTraditional => SystemLanguage.ChineseTraditional,
        GT_Mirt_UIPopupTab.Indonesia => SystemLanguage.Indonesian,
        _ => SystemLanguage.English,
    };

    /// <summary>
    /// The way back from LanguageOf. A device language without a tab, such as French, opens the
    /// English one.
    /// </summary>
    static GT_Mirt_UIPopupTab TabOf(SystemLanguage eLanguage) => eLanguage switch
    {
        SystemLanguage.Korean => GT_Mirt_UIPopupTab.Korean,
        SystemLanguage.Japanese => GT_Mirt_UIPopupTab.Japanese,
        // Devices may say "Chinese" without a script.
        SystemLanguage.ChineseSimplified or SystemLanguage.Chinese => GT_Mirt_UIPopupTab.ChineseSimplified,
        SystemLanguage.ChineseTraditional => GT_Mirt_UIPopupTab.ChineseTraditional,
        SystemLanguage.Indonesian => GT_Mirt_UIPopupTab.Indonesia,
        _ => GT_Mirt_UIPopupTab.English,
    };

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        if (m_vTabGroupCtrl == null)
            return;
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        m_vTabGroupCtrl.OnButtonTouched((int)TabOf(Player.m_eSystemLanguage));
    }

    public void OnTouchedTabButton(int iIndex)
    {
        // Touching the chosen tab again must not save and redraw everything once more.
        if (iIndex == m_iSelectedLang)
            return;
        m_iSelectedLang = iIndex;
        Player.SaveUserLanguageData(LanguageOf((GT_Mirt_UIPopupTab)iIndex));
        // Emptied before ResetFont and before the texts below are rewritten; keep that order.
        m_vGlobalFont = m_vKorFont = null;
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene != null)
            vScene.ResetFont();
        if (G_GameMGR.a_vGameSceneCtrl is { } vGame)
            RefreshGame(vGame);
        G_GameFieldMGR.a_instance.OnLanguageChange();
        // On the loading scene the popup's own title is rewritten too, as it stays open over the
        // change.
        if (vScene is G_UILoadingSceneCtrl vTitle)
        {
            m_vLabel_title.Text = G_Text.Get("text_key_select_language");
            vTitle.UpdateLanguageAndServer();
        }
    }

    /// <summary>
    /// Panels that may be missing or already destroyed are checked for Alive first, and skipped if
    /// they are gone.
    /// </summary>
    static void RefreshGame(G_UIGameSceneCtrl vGame)
    {
        vGame.OnLanguageChange();
        if (vGame.m_vAccountSystemUI.m_vGuideQuestInfoCtrl is { Alive: true } vGuide)
            vGuide.OnLanguageChange();
        vGame.m_vAccountSystemUI.UpdateDetailInfo();
        vGame.m_vSubMenuSystemUI.OnLanguageChange();
        vGame.m_vNormalModeUI.ForgetHiddenPopups();
        if (vGame.m_vAdBuffPopup is { Alive: true } vBuffs)
            vBuffs.UpdatePopup();
        if (vGame.m_vSideMenuSystemUI is { a_vQuestViewCtrl: { Alive: true } vQuests })
            vQuests.InitCtrl();
        if (vGame.m_vNormalModeUI.a_vMirtPopupOption is { Alive: true } vOption)
            vOption.UpdateState();
    }
}
