/*
 * Writes the player's values into the corner panel and passes buffs, quest and detail view on to
 * their own controls. The Update methods write what they are given or read from Player and the
 * hero's status, so they have to be called after a change. Time is the exception: InitCtrl
 * registers AlwaysUpdate with the scene, and that method counts fixed steps and refreshes the buff
 * times about once a second. ResetCtrl rewrites name, experience, buffs and quest, but not life or
 * battle power, which come through UpdateHp and UpdateBattlePower.
 */
namespace Lanternfall;

/// <summary>The player in the corner: face, level, life, battle power, buffs and the guide quest.</summary>
public class G_UIAccountSystemCtrl : G_UIBase
{
    const float m_fTickTime = 1;

    float m_fAdBuffExp_CoolTimer;
    /// <summary>
    /// Read in ResetCtrl only, so a change in ad removal counts from the next reset on.
    /// </summary>
    bool m_bRemoveAd;

    protected Label m_vNicknameLabel;
    protected Label m_vHpLabel;
    protected ProgressBar m_vHpProgress;
    protected SceneObject? m_vBuffInfoTitle;
    protected Label m_vLevelLabel;
    protected Label m_vExpLabel;
    protected ProgressBar m_vExpProgress;
    protected Label m_vBattlePowerLabel;
    protected Sprite m_vCharIconSprite;
    protected SceneObject? m_vButton_cam_position;
    protected G_Mirt_UIMainBuffCtrl m_vMainBuffCtrl;
    public G_Mirt_UIGuideQuestCtrl? m_vGuideQuestInfoCtrl;
    public G_UIMainAdBuffCtrl? m_vMainAdBuffCtrl;
    protected G_Mirt_UICharacterDetailInfoView? m_vCharacterDetailInfoView;

    // What is written now: hits and kills come faster than these change.
    int m_iShownHp = -1;

    public void InitCtrl()
    {
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
        if (m_vMainAdBuffCtrl != null)
            m_vMainAdBuffCtrl.ResetCtrl();
    }

    public void ResetCtrl()
    {
        // The life bar is of use only where monsters can hurt the hero.
        m_vHpProgress.Object.SetActive(G_CharacterUnitStatus.a_bMonstersHurt);
        m_vNicknameLabel.Text = Player.a_vUserBaseData.m_strNickname;
        UpdateExpInfo();
        m_bRemoveAd = G_Calculator.GetIsADRemoved();
        // A panel that is already set up is left alone here; UpdateAdBuffCtrl is the way to force
        // it.
        if (m_vMainAdBuffCtrl != null && !m_vMainAdBuffCtrl.a_bIsInit)
            m_vMainAdBuffCtrl.ResetCtrl();
        ResetSkillBuff();
        if (m_vGuideQuestInfoCtrl != null)
            m_vGuideQuestInfoCtrl.ResetCtrl();
        Show(m_vButton_cam_position, G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage);
    }

    /// <summary>Also while this panel is hidden: buffs of ads run on.</summary>
    public void AlwaysUpdate()
    {
        m_fAdBuffExp_CoolTimer += Time.FixedStep;
        if (m_fAdBuffExp_CoolTimer < m_fTickTime)
            return;
        // The whole sum is handed on, not the nominal second: with steps of 0.3 the fourth call
        // reaches 1.2, and 1.2 is what UpdateAdBuffTime gets. So the overshoot isn't lost when the
        // timer goes back to 0.
        var vAds = Player.a_vUserADData;
        // Where ads are removed no elapsed time is handed over, while the call to UpdateAdBuffExp
        // below still runs on each tick.
        if (!m_bRemoveAd)
            vAds.UpdateAdBuffTime(m_fAdBuffExp_CoolTimer);
        m_fAdBuffExp_CoolTimer = 0;
        vAds.UpdateAdBuffExp();
        if (G_GameFieldMGR.a_vCharUnit is { } vCharacter)
            UpdateBuffTime(vCharacter.m_vBuffList);
    }

    public void UpdateExpInfo()
    {
        var vAccount = Player.a_vUserAccountData;
        m_vLevelLabel.Text = $"Lv.{vAccount.m_iLevel}";
        // An update may have fewer levels than the player has reached.
        var (iExp, iNeeded) = (vAccount.GetExp(), Row<G_ExpAccountData>(vAccount.m_iLevel)?.a_iExp ?? 0);
        // Zero stands both for a level without a row and for a row that needs nothing. Either way
        // the bar is full and reads MAX, and there is no division by zero. Otherwise 250 of 1000
        // gives a share of 0.25 and ends in "(25%)".
        bool bLast = iNeeded.IsZero;
        double dShare = bLast ? 1 : Numbers.Share(iExp, iNeeded);
        m_vExpLabel.Text = bLast ? "MAX" : $"{iExp:n0} / {iNeeded:n0} ({dShare * 100:n0}%)";
        m_vExpProgress.Value = (float)dShare;
    }

    /// <param name="bIsInit">A first display: the change isn't announced.</param>
    public void UpdateBattlePower(bool bIsInit)
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        // Has to come first: the label, the detail view and the change below read what this call
        // works out.
        vStatus.UpdateBattlePower();
        m_vBattlePowerLabel.Text = G_Calculator.GetLargeValue(vStatus.a_iBattlePower);
        UpdateDetailInfo();
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        // Negative when the hero has grown weaker, and announced as well; only a change of zero is
        // passed over.
        var iChange = vStatus.a_iBattlePower - vStatus.a_iPrevBattlePower;
        if (!bIsInit && !iChange.IsZero)
            vScene.OnShowBattlePowerChange(vStatus.a_iBattlePower, iChange, 1);
        vScene.m_vNormalModeUI.UpdateCharacterPreviewBattlePower();
    }

    /// <summary>The hero's values, where the player looks at them.</summary>
    public void UpdateDetailInfo()
    {
        if (m_vCharacterDetailInfoView != null && m_vCharacterDetailInfoView.Object.ActiveSelf)
            m_vCharacterDetailInfoView.ResetCtrl();
    }

    /// <summary>
    /// The current value is capped at the maximum, so the bar can't run over. The percentage is
    /// cut, not rounded: 999 of 1000 shows 99%. The bar moves on each call, but the label is
    /// written only when the whole number differs; m_iShownHp starts at -1 so that the first value,
    /// even 0, gets written.
    /// </summary>
    public void UpdateHp(BigInteger iCurrent, BigInteger iMax)
    {
        double dShare = Numbers.Share(BigInteger.Min(iCurrent, iMax), iMax);
        m_vHpProgress.Value = (float)dShare;
        int iPercent = (int)(dShare * 100);
        if (iPercent == m_iShownHp)
            return;
        m_iShownHp = iPercent;
        m_vHpLabel.Text = $"{iPercent}%";
    }

    /// <summary>
    /// For a changed list: sets up the icons, then their times, then the title, which needs at
    /// least one buff that IsSeen accepts. UpdateBuffTime is the cheaper way when only time has
    /// passed.
    /// </summary>
    public void UpdateBuff(List<G_BuffCtrl> vBuffList)
    {
        m_vMainBuffCtrl.ResetCtrl(vBuffList);
        m_vMainBuffCtrl.UpdateRemainTime(vBuffList);
        ShowBuffTitle(vBuffList.Exists(G_Mirt_UIMainBuffCtrl.IsSeen));
    }

    /// <summary>Only the global server has a title above the icons.</summary>
    void ShowBuffTitle(bool bBuffs)
    {
        Show(m_vBuffInfoTitle, bBuffs && Player.a_eServerIndex == GT_ServerIndex.Global);
    }

    public void UpdateBuffTime(List<G_BuffCtrl> vBuffList)
    {
        m_vMainBuffCtrl.UpdateRemainTime(vBuffList);
    }

    public void ResetSkillBuff()
    {
        m_vMainBuffCtrl.ResetCtrl();
        ShowBuffTitle(false);
    }

    public void UpdateAdBuffCtrl()
    {
        if (m_vMainAdBuffCtrl == null)
            return;
        // ResetCtrl of this class skips a panel whose flag is set, so clearing it marks the panel
        // as due for a new setup.
        m_vMainAdBuffCtrl.a_bIsInit = false;
        m_vMainAdBuffCtrl.ResetCtrl();
    }

    public void UpdateCharIcon()
    {
        int iCostume = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume);
        // Without a row for the costume the former picture stays.
        if (Row<G_CostumeData>(iCostume) is { } vCostume)
            m_vCharIconSprite.Picture = vCostume.GetFaceIconName();
    }

    public void ResetQuest()
    {
        if (m_vGuideQuestInfoCtrl != null)
            m_vGuideQuestInfoCtrl.ResetCtrl();
    }

    public void UpdateMissionQuset(GT_MissionType eType)
    {
        if (m_vGuideQuestInfoCtrl != null)
            m_vGuideQuestInfoCtrl.UpdateInfo(eType);
    }

    public void OnBtnForceSave() => Server.SaveForPlayer();

    /// <summary>Shows what makes up the battle power, or hides it again.</summary>
    public void OnBtnCharacterDetailInfo()
    {
        if (m_vCharacterDetailInfoView == null)
            return;
        // UpdateDetailInfo skips a hidden view, so its values may be old by the time it opens;
        // that is why it is refilled after being switched on.
        bool bShow = !m_vCharacterDetailInfoView.Object.ActiveSelf;
        m_vCharacterDetailInfoView.Object.SetActive(bShow);
        if (bShow)
            m_vCharacterDetailInfoView.ResetCtrl();
    }

    public void OnBtnForceBatterySaveMode()
    {
        // The battery save screen makes its own check and answers with a toast outside the normal
        // stage.
        G_GameMGR.a_vGameSceneCtrl?.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(true);
        // A boss may be on its way, whose entrance nobody shows now.
        G_GameMGR.a_instance.StartRoutine(G_Calculator.ProcessHideScreenBossEffect());
    }

    public void OnBtnAdRemoveBtn() { }
}
