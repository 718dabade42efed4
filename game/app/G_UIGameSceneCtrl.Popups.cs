namespace Lanternfall;

// Popups that may open above any field, and the panels beside a touched thing.
public partial class G_UIGameSceneCtrl
{
    G_UITooltipCtrl? m_vMainTooltip;

    public void ShowTooltip(G_TooltipInfoClass? vData, Vector3 vPosition)
    {
        if (vData is null)
            return;
        if (m_vMainTooltip == null)
            m_vMainTooltip = CreateUI<G_UITooltipCtrl>(G_Constant.m_strMirtMainTooltipCtrl, a_vScreen);
        if (m_vMainTooltip == null)
            return;
        m_vMainTooltip.ResetCtrl(vData, vPosition.X, vPosition.Y, vPosition.Z);
        m_vMainTooltip.ShowHint();
    }

    public void HideTooltip()
    {
        Show(m_vMainTooltip, false);
    }

    public void ShowCurrencyTooltip(GT_CurrencyType eType, float x, float y, float z)
    {
        if (m_vUICurrencyTooltip == null)
            return;
        m_vUICurrencyTooltip.ResetCtrl(eType, x, y, z);
        m_vUICurrencyTooltip.ShowHint();
    }

    public void HideCurrencyTooltip()
    {
        Show(m_vUICurrencyTooltip, false);
    }

    /// <summary>For who has only tapped: what is shown stays for a moment.</summary>
    public void LingerTooltips()
    {
        foreach (var vHint in (G_UIHintCtrl?[])[m_vMainTooltip, m_vUICurrencyTooltip])
            if (vHint != null)
                vHint.Linger();
    }

    /// <summary>Also says for how long the hero gathers on: who stays away longer gets no more for it.</summary>
    public G_UIMessageBoxCtrl? AskToQuit(Action? vStay) =>
        CreateMessageBox(false, G_Text.Get("text_key_exit_game"),
            G_Calculator.Fill("text_key_exit_game_desc", (int)Variable(GT_GlobalVariable.OFFLINE_REWARD_SAVE_MAX_TIME_M) / 60),
            () => G_GameMGR.a_instance.StartRoutine(Server.StartQuitGame(Host.Current.Quit)), vStay);

    T? CreatePopup<T>(string strTemplate, string strSound = "public_reward") where T : Component
    {
        var vPopup = CreateUI<T>(strTemplate, a_vScreen);
        if (vPopup != null && strSound.Length > 0)
            G_SoundManager.a_instance.Play(strSound);
        return vPopup;
    }

    public void ShowPublicRewardPopup(Action? vOnClose, List<G_UIRewardInfoClass>? vRewardList, string strTitle)
    {
        if (CreatePopup<G_UIPublicRewardPopup>(G_Constant.m_strMirtPublicRewardPopup) is { } vPopup)
            vPopup.ResetPopup(vOnClose, vRewardList, strTitle);
    }

    /// <summary>What the recommendation has put on.</summary>
    public void ShowRecommendMountingResult(Action? vOnClose, IReadOnlyDictionary<GT_EquipmentType, int>? vList)
    {
        if (CreatePopup<G_UIPublicRewardPopup>(G_Constant.m_strMirtPublicRewardPopup) is { } vPopup)
            vPopup.ResetPopup(vOnClose, vList);
    }

    public void ShowBatchSweepResultPopup(Action? vOnClose, List<G_UILootInfoClass> vLootList)
    {
        if (CreatePopup<G_Mirt_UIPopupBatchSweepResult>(G_Constant.m_strMirtBatchSweepResultPopup) is { } vPopup)
            vPopup.ResetPopup(vOnClose, vLootList);
    }

    public void ShowOfflineRewardPopup(Action? vOnClose, int iMinutes, List<G_UIOfflineRewardInfoClass> vRewardList)
    {
        if (CreatePopup<G_UIPopupOfflineReward>(G_Constant.m_strMirtOfflineRewardPopup) is { } vPopup)
            vPopup.ResetPopup(vRewardList, iMinutes, vOnClose);
    }

    /// <summary>Open popups of products bought with the store's points. Each leaves when it is closed.</summary>
    public readonly List<G_Mirt_UIPopupPlayPoints> m_vList_playpoints = [];

    public void ShowPlayPointsPopup(Action? vOnClose, int iOrder, string strName, List<G_UIRewardInfoClass>? vRewardList)
    {
        if (CreatePopup<G_Mirt_UIPopupPlayPoints>(G_Constant.m_strMirtPlayPointsPopup, "") is not { } vPopup)
            return;
        vPopup.ResetPopup(vOnClose, iOrder, strName, vRewardList);
        m_vList_playpoints.Add(vPopup);
    }

    public G_Mirt_UIPopupADBuff? m_vAdBuffPopup { get; private set; }

    public void OnShowADBuffPopup()
    {
        if (m_vAdBuffPopup == null)
            m_vAdBuffPopup = CreatePopup<G_Mirt_UIPopupADBuff>(G_Constant.m_strMirtADBuffPopup, "");
        if (m_vAdBuffPopup is not { } vPopup)
            return;
        vPopup.ResetPopup(vPopup.DisableObject);
        vPopup.EnableObject();
    }

    // The buffs that ads give are shown twice: in their popup and beside the player.

    public void UpdateADBuffUI_Time()
    {
        if (m_vAdBuffPopup != null)
            m_vAdBuffPopup.UpdateAdBuffTime();
        if (a_vMainAdBuffCtrl is { } vBar)
            vBar.UpdateBuffTime();
    }

    public void UpdateADBuffUI_Exp()
    {
        if (m_vAdBuffPopup != null)
            m_vAdBuffPopup.UpdateAdExp();
    }

    public void UpdateADBuffUI_LevelupState(int iBuffID)
    {
        if (m_vAdBuffPopup != null)
            m_vAdBuffPopup.UpdateLevelupState(iBuffID);
        if (a_vMainAdBuffCtrl is { } vBar)
            vBar.UpdateLevelupState(iBuffID);
    }

    public void UpdateADBuffUI_RemoveAd()
    {
        if (m_vAdBuffPopup != null)
            m_vAdBuffPopup.UpdatePopup();
        m_vAccountSystemUI.ResetCtrl();
        m_vAccountSystemUI.UpdateAdBuffCtrl();
        // Free summons ask for no ad any more.
        m_vNormalModeUI.UpdateSpawnNotice();
    }

    G_UIMainAdBuffCtrl? a_vMainAdBuffCtrl => m_vAccountSystemUI.m_vMainAdBuffCtrl != null ? m_vAccountSystemUI.m_vMainAdBuffCtrl : null;
}
