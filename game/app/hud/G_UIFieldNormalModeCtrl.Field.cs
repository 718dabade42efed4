namespace Lanternfall;

// Hot time, the camera, and the buttons that belong to the whole game.
public partial class G_UIFieldNormalModeCtrl
{
    /// <summary>Seconds of game time between two saves that the player asks for.</summary>
    const float m_fSaveCoolTime = 10;

    protected SceneObject m_vHotTimeObj;
    protected Label m_vHotTimeLabel;

    protected G_Mirt_UIChancePackageButton? m_vButton_chance_package;

    bool m_bSaveable = true;
    float m_fSaveTimer;

    public void UpdateHotTimeState()
    {
        bool bHotTime = a_vMode is { a_bHotTimeState: true };
        m_vHotTimeObj.SetActive(bHotTime);
        if (!bHotTime)
            ForShown(m_vMirtPopupHottimeInfo, v => v.HideHottimeRemain());
    }

    /// <summary>Once a second, while hot time lasts.</summary>
    public void UpdateHotTimeRemain()
    {
        var vNow = Server.a_vServerTime;
        var vLeft = vNow.Date.AddHours(G_GameMGR.a_instance.a_iHotTimeStartHour + G_Constant.m_iHotTimeDurationHour).AddSeconds(-1) - vNow;
        string strLeft = $"{vLeft.Hours:00}:{vLeft.Minutes:00}:{vLeft.Seconds:00}";
        m_vHotTimeLabel.Text = strLeft;
        ForShown(m_vMirtPopupHottimeInfo, v => v.UpdateHottimeRemain(strLeft));
    }

    public G_Mirt_UIChancePackageButton? a_vButton_chance_package => m_vButton_chance_package;

    /// <summary>Shows the button of a package that is offered now, and after a lost stage the offer itself.</summary>
    public void CheckChancePackage(bool bPlayerDied)
    {
        var vOptions = Player.a_vUserOptionData;
        var vNow = Server.a_vServerTime;
        if (m_vButton_chance_package == null || vOptions.m_vChancePackageDelayOverTime > vNow || vOptions.m_vChancePackageEndTime <= vNow)
            return;
        if (!m_vButton_chance_package.Object.ActiveSelf)
        {
            m_vButton_chance_package.EnableObject();
            m_vButton_chance_package.ResetCtrl();
        }
        if (bPlayerDied)
            m_vButton_chance_package.OnTouched();
    }

    public void OnBtnForceSave()
    {
        if (!m_bSaveable)
        {
            ShowToast("text_key_not_ready");
            return;
        }
        Server.SaveForPlayer();
        (m_bSaveable, m_fSaveTimer) = (false, m_fSaveCoolTime);
        // Also while this screen is hidden.
        G_GameMGR.a_instance.StartRoutine(StartSaveCoolTime());
    }

    IEnumerator StartSaveCoolTime()
    {
        const float fStep = 0.1f;
        while (m_fSaveTimer > 0)
        {
            yield return Wait.Seconds(fStep);
            m_fSaveTimer -= fStep;
        }
        (m_bSaveable, m_fSaveTimer) = (true, 0);
    }

    public void OnBtnExitGame() => G_GameMGR.a_vGameSceneCtrl?.AskToQuit(null);

    public void OnShowReviewRequest()
    {
        G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, G_Text.Get("text_key_review_request_title"), G_Text.Get("text_key_review_request_desc"),
                () => G_PluginMGR.OpenWebPage(GameSettings.StorePage), null);
    }

    public void OnBtnGettingReady() => ShowToast("준비중입니다.");

    /// <summary>A monster of the stage has fallen and left this.</summary>
    public void CountKill(List<G_UILootInfoClass>? vLoots)
    {
        m_vMinutePerCtrl.a_iKillCount++;
        foreach (var vLoot in vLoots ?? [])
            if (vLoot is { a_eType: GT_FieldLootType.Currency, a_iSubType: (int)GT_CurrencyType.Gold })
                m_vMinutePerCtrl.a_iGoldCount += vLoot.a_iAmount;
    }

    public void OnBtnShowKillPerInfo()
    {
        m_vMinutePerCtrl.ChangeState();
    }
}
