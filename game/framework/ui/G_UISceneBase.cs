namespace Lanternfall;

/// <summary>
/// What all screens of a scene share: toast, message boxes, network wait, battle-power change, the light
/// at each touch and the change of language. It stands on the object "SceneManager" beside the screen
/// root, never below it: a change of language switches the root off and on again.
/// </summary>
public abstract class G_UISceneBase : G_UIBase
{
    protected ScreenRoot? m_vUIRoot;
    protected Camera? m_vUICamera;
    protected SceneObject? m_vStaticTopGroupUI;
    protected G_UIToastMessgeCtrl? m_vToastMessage;
    protected SceneObject? m_vNetworkWating;
    bool m_bScreenWaits, m_bServerAwaited;
    protected G_UIBattlePowerChangeCtrl? m_vBattlePowerChangeCtrl;
    protected G_PlayParticle? m_vTouchVFX;

    public Camera? a_vUICamera => m_vUICamera;

    protected SceneObject? a_vScreen => m_vUIRoot == null ? null : m_vUIRoot.Object;

    protected override void OnFrame()
    {
        var vInput = Host.Current.Input;
        if (!vInput.PressedNow || m_vTouchVFX == null)
            return;
        m_vTouchVFX.Object.Position = new Vector3(vInput.Pointer / ScreenSpace.UnitsPerWorld, 0);
        m_vTouchVFX.PlayParticle();
    }

    /// <param name="fTime">Seconds from the first to the last light of the text.</param>
    public void OnShowToastMessgae(string strMessage, float fTime)
    {
        G_SoundManager.a_instance.Play("alarm");
        if (m_vToastMessage != null)
            m_vToastMessage.ResetToastMessage(strMessage, fTime);
    }

    public void OnShowGlobalResultMessage(GT_GlobalResultCode eCode)
    {
        string strKey = eCode switch
        {
            GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN => "text_key_error_cant_reward_full_extragear_inven",
            GT_GlobalResultCode.ERROR_BASE_IS_NULL => "text_key_error_not_found_base_data",
            GT_GlobalResultCode.ERROR_PARAM_DATA_IS_NULL => "text_key_error_mail_not_found_parameter_data",
            GT_GlobalResultCode.ERROR_MAIL_DATA_IS_NULL => "text_key_error_not_found_mail_data",
            _ => "",
        };
        if (strKey.Length > 0)
            OnShowToastMessgae(G_Text.Get(strKey), 1);
    }

    public void OnShowPushNotice(string strMessage) { }

    public void OnShowBattlePowerChange(BigInteger iCurrentValue, BigInteger iDiffValue, float fTime = 1)
    {
        if (m_vBattlePowerChangeCtrl != null)
            m_vBattlePowerChangeCtrl.ResetBattlePower(iCurrentValue, iDiffValue, fTime);
    }

    /// <summary>For screens that cover its usual place.</summary>
    public void ShowBattlePowerChangeAbove(Label vPower)
    {
        if (m_vBattlePowerChangeCtrl != null)
            m_vBattlePowerChangeCtrl.ShowAbove(vPower);
    }

    /// <summary>A new box above all others; it goes with the first of its buttons.</summary>
    /// <param name="bQuitByBack">Whether the back key answers like the ignore button.</param>
    public G_UIMessageBoxCtrl? CreateMessageBox(bool bSingle, string strTitle, string strDesc, Action? vConfirm, Action? vIgnore, bool bQuitByBack = true)
    {
        var vBox = CreateUI<G_UIMessageBoxCtrl>(G_Constant.m_strMirtMessageBoxPopup, m_vStaticTopGroupUI);
        if (vBox != null)
            vBox.ResetUI(bSingle, strTitle, strDesc, vConfirm, vIgnore, bQuitByBack);
        return vBox;
    }

    /// <summary>For what a screen asks the server.</summary>
    public void OnShowNetworkWait(bool bState)
    {
        m_bScreenWaits = bState;
        Show(m_vNetworkWating, m_bScreenWaits || m_bServerAwaited);
    }

    /// <summary>For what the game asks by itself, perhaps while a screen waits too: neither ends the other's wait.</summary>
    public void OnServerAwaited(bool bState)
    {
        m_bServerAwaited = bState;
        Show(m_vNetworkWating, m_bScreenWaits || m_bServerAwaited);
    }

    /// <summary>Marks the typeface of the stored language, or of the device's when none is stored.</summary>
    public void ResetFont()
    {
        var vStore = Host.Current.Store;
        var eLanguage = vStore.Has(G_Constant.m_strSAVE_KEY_Language)
            ? (SystemLanguage)vStore.GetNumber(G_Constant.m_strSAVE_KEY_Language)
            : SystemLanguages.OfDevice;
        Fonts.Han = SystemLanguages.HanOf(eLanguage);
        const string strFont = "Font/Game Gothic Bold";
        if (eLanguage is SystemLanguage.Chinese or SystemLanguage.Japanese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional)
            m_vGlobalFont ??= LoadResource<Font>(strFont);
        else
            m_vKorFont ??= LoadResource<Font>(strFont);
    }

    /// <summary>Shows all visible texts in the chosen language.</summary>
    public void OnLanguageChange() => StartRoutine(ProcessLanguageChange());

    IEnumerator ProcessLanguageChange()
    {
        if (a_vScreen is not { } vScreen)
            yield break;
        vScreen.SetActive(false);
        yield return Wait.EndOfFrame;
        vScreen.SetActive(true);
    }
}
