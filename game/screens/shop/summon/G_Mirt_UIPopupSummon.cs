/*
 * Opens the summon screen, switches its tabs and shows what the chosen tab costs, holds and
 * allows. ResetPopup turns a shortcut into a tab, and Open readies the cards and touches that tab.
 * Each change of tab stores it in m_eTab and runs ResetMainView, which redraws title, prices, ad
 * pause and level in turn. The summons, the ad and the guide's pointers read the same m_eTab,
 * prices and lock state, so these must be set before anything is redrawn or bought.
 */
namespace Lanternfall;

/// <summary>
/// Rubies or an ad for equipment, skills and pets by luck. Each tab has a level that grows with its summons; it decides
/// what may come.
/// </summary>
public partial class G_Mirt_UIPopupSummon : G_PopupBase
{
    bool m_bIsContentsLocked;
    /// <summary>
    /// Already multiplied when the tenfold switch is on, so a summon uses them as they stand.
    /// </summary>
    int m_iCurrentSpawnCost_1, m_iCurrentSpawnCost_2, m_iCurrentSpawnCount_1, m_iCurrentSpawnCount_2;
    /// <summary>
    /// Not touched by the tenfold switch: an ad brings the same number either way.
    /// </summary>
    int m_iAdSpawnCount;
    bool m_bCount_10times;
    G_UploadRequest m_vUpload = new();
    /// <summary>
    /// The tab that is shown. OnBtnClose sets it to None, which other methods read as "nobody is
    /// here any more".
    /// </summary>
    GT_SpawnTabType m_eTab;

    protected G_UITabGroupCtrl m_vMainTabGroupCtrl;
    /// <summary>
    /// In the order of the tabs: the lock at index 0 belongs to the tab numbered 1.
    /// </summary>
    protected G_Mirt_UIContentsLockCtrl[] m_arrayContentsLocks = [];
    protected SceneObject m_vTouchLock;
    protected G_UISkeletonViewCtrl m_vSkeleton_shopmanager;

    /// <summary>One for each kind of summons.</summary>
    protected G_PlayParticle[] m_arrayTitleVFX = [];
    protected G_PlayParticle m_vSummonStartVFX, m_vBasicCircleVFX;
    protected Label m_vTitleLabel, m_vGradeInfoLabel, m_vLevelLabel, m_vLabel_exp;
    protected Label m_vBuyInfoLabel1, m_vBuyInfoLabel2, m_vLabel_buy_cost_1, m_vLabel_buy_cost_2, m_vAdBtnLabel, m_vAdFreeCountLabel;
    protected ProgressBar m_vLevelProgressBar;
    protected SceneObject m_vLevelRewardNotice;
    protected Sprite m_vSprite_buy_cost_1, m_vSprite_buy_cost_2;
    protected G_UIButtonDisableCtrl m_vButton_buy_1, m_vButton_buy_2, m_vButton_AD;
    protected SceneObject m_vAdShowObj;
    protected Sprite? m_vSprite_ad;
    protected Label? m_vLabel_ad;
    protected G_UIToggleButtonCtrl m_vButton_buy_x10;

    // What the older screen does otherwise.
    protected virtual int a_iFirstTitle => 1;

    /// <summary>Seconds.</summary>
    protected virtual float a_fUploadPause => G_Constant.m_fContentsForceSaveTimer;

    /// <summary>
    /// An override that brings other cards must also suit ReturnSpawnItem, which sorts them by
    /// their names.
    /// </summary>
    protected virtual (string Result, string Odds, string Levels, string BigCard, string SmallCard) a_vTemplates =>
        (G_Constant.m_strMirtSummonRewardPopup, G_Constant.m_strMirtSummonPercentInfoPopup, G_Constant.m_strMirtSummonRewardInfoPopup,
            G_Constant.m_strMirtSpawnRewardItemCtrl_Big, G_Constant.m_strMirtSpawnRewardItemCtrl_Small);

    public void ResetPopup(GT_UIShortcutType eShortcut, Action? vOnClose)
    {
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        // Comes before Open, because the tab touched there copies its lock's state into
        // m_bIsContentsLocked.
        UpdateContentsLock();
        Open(eShortcut switch
        {
            GT_UIShortcutType.Spawn_Skill => GT_SpawnTabType.Skill,
            GT_UIShortcutType.Spawn_Pet => GT_SpawnTabType.SupportUnit,
            _ => GT_SpawnTabType.Weapon,
        }, vOnClose);
        UpdateGuideHelper();
        m_vButton_buy_x10.ResetCtrl(OnTouchedCount10Time);
        m_bCount_10times = false;
        m_vButton_buy_x10.UpdateState(false);
    }

    protected void Open(GT_SpawnTabType eTab, Action? vOnClose)
    {
        // Lowered before anything can be touched, so that no summon starts until InitSpawnItemPool
        // raises it again.
        m_bPoolInitComplete = false;
        // Needed before the tab is touched: showing a tab whose level reward is ready asks for an
        // upload at once.
        m_vUpload = new(a_fUploadPause);
        base.ResetPopup(vOnClose);
        m_vMainTabGroupCtrl.ResetCtrl(OnTouchedMainTabButton);
        m_vMainTabGroupCtrl.OnButtonTouched((int)eTab);
        // Runs on the game's manager and not on this screen, so it can outlive the screen; Fill
        // checks Alive for that reason.
        G_GameMGR.a_instance.StartRoutine(InitSpawnItemPool());
        m_vSprite_buy_cost_1.Picture = m_vSprite_buy_cost_2.Picture = G_Calculator.GetCurrencySpriteIcon(GT_CurrencyType.Ruby);
    }

    public void UpdateContentsLock()
    {
        foreach (var vLock in m_arrayContentsLocks)
            vLock.ResetCtrl();
        // The shown tab may just have opened.
        if (m_bIsContentsLocked && FindLock() is { a_bIsLocked: false })
        {
            m_bIsContentsLocked = false;
            UpdateBuyButtonState();
            ResetAdTime();
        }
    }

    /// <summary>Null where the shown tab has none.</summary>
    G_Mirt_UIContentsLockCtrl? FindLock() => m_arrayContentsLocks.ElementAtOrDefault((int)m_eTab - 1);

    /// <summary>What is locked can be looked at, but not summoned.</summary>
    public void OnTouchedMainTabButton(int iIndex)
    {
        // Touching the shown tab again would only replay its effects and redraw the same values.
        if (m_eTab == (GT_SpawnTabType)iIndex)
            return;
        m_eTab = (GT_SpawnTabType)iIndex;
        if (FindLock() is { } vLock)
        {
            m_bIsContentsLocked = vLock.a_bIsLocked;
            if (m_bIsContentsLocked)
                vLock.OnTouchedLock();
        }
        ResetMainView();
        UpdateGuideHelper();
    }

    void ResetMainView()
    {
        // With a_iFirstTitle at 1, the tab numbered 3 lights the title at index 2. A tab whose
        // number leads to no index leaves them all dark.
        for (int i = 0; i < m_arrayTitleVFX.Length; i++)
            m_arrayTitleVFX[i].Object.SetActive(i == (int)m_eTab - a_iFirstTitle);
        if (m_eTab == GT_SpawnTabType.None)
            return;
        SetTitleText();
        SetFreeSpawnCountText();
        m_vBasicCircleVFX.PlayParticle();
        // Must come before UpdateUserSpawnData, which ends by checking the rubies against these
        // prices; the other way round, the buttons would judge by the prices of the tab before.
        SetSpawnCountAndCostText();
        ResetAdTime();
        UpdateUserSpawnData();
    }

    void SetTitleText() => m_vTitleLabel.Text = G_Text.Get(m_eTab switch
    {
        GT_SpawnTabType.Weapon => "text_key_spawn_weapon",
        GT_SpawnTabType.Helmet => "text_key_spawn_helmet",
        GT_SpawnTabType.Armor => "text_key_spawn_armor",
        GT_SpawnTabType.Ring => "text_key_spawn_ring",
        GT_SpawnTabType.Neckless => "text_key_spawn_neckless",
        GT_SpawnTabType.Skill => "text_key_spawn_skill",
        _ => "text_key_spawn_supportunit",
    });

    void SetFreeSpawnCountText()
    {
        m_iAdSpawnCount = G_SummonKind.Of(m_eTab).a_iAdCount;
        ResetUILabelText(m_vAdFreeCountLabel, "text_key_free_summon_count", m_iAdSpawnCount);
        // Once ads are removed the button stays and keeps its count, but loses the ad's picture
        // and reads as a plain summon.
        bool bAd = !G_Calculator.GetIsADRemoved();
        Show(m_vSprite_ad, bAd);
        Write(m_vLabel_ad, G_Text.Get(bAd ? "text_key_show_advertisement" : "text_key_menu_summon"));
    }

    void SetSpawnCountAndCostText()
    {
        // The base values are read afresh each time, so switching to and fro doesn't multiply
        // twice. If a kind gives 10 summons for 300 rubies, the switch makes it 100 for 3000, and
        // the next touch brings back 10 for 300.
        int iTimes = m_bCount_10times ? 10 : 1;
        var vKind = G_SummonKind.Of(m_eTab);
        (m_iCurrentSpawnCount_1, m_iCurrentSpawnCost_1) = vKind.Of(GT_UISpawnCountType.Type_1);
        (m_iCurrentSpawnCount_2, m_iCurrentSpawnCost_2) = vKind.Of(GT_UISpawnCountType.Type_2);
        m_iCurrentSpawnCount_1 *= iTimes;
        m_iCurrentSpawnCost_1 *= iTimes;
        m_iCurrentSpawnCount_2 *= iTimes;
        m_iCurrentSpawnCost_2 *= iTimes;
        m_vLabel_buy_cost_1.Text = $"x{G_Calculator.GetCommaNumberText(m_iCurrentSpawnCost_1)}";
        m_vLabel_buy_cost_2.Text = $"x{G_Calculator.GetCommaNumberText(m_iCurrentSpawnCost_2)}";
        ResetUILabelText(m_vBuyInfoLabel1, "text_key_summon_count", G_Calculator.GetCommaNumberText(m_iCurrentSpawnCount_1));
        ResetUILabelText(m_vBuyInfoLabel2, "text_key_summon_count", G_Calculator.GetCommaNumberText(m_iCurrentSpawnCount_2));
    }

    /// <summary>Shows the tab's level, what may come, and what can be paid.</summary>
    public void UpdateUserSpawnData()
    {
        int iMaxLevel = G_Calculator.GetSpawnMaxLevel(m_eTab);
        // A kind without levels has no row to show, so the method stops before it asks for the
        // player's record.
        if (iMaxLevel == 0)
            return;
        G_UserSpawnData? vUser = null;
        bool bNew = Player.a_vUserShopData.GetUserSpawnData(m_eTab, ref vUser);
        // An update may have fewer levels than the player has reached.
        (vUser!.m_iLevel, vUser.m_iRewardLevel) = (Math.Min(vUser.m_iLevel, iMaxLevel), Math.Min(vUser.m_iRewardLevel, iMaxLevel));
        G_SummonData? vRow = null;
        G_Calculator.GetSpawnDataByLevel(m_eTab, vUser.m_iLevel, ref vRow);
        if (vRow is null)
        {
            EditorLog($"G_Mirt_UIPopupSummon :: UpdateUserSpawnData :: not found summonbase ... type : {m_eTab} level : {vUser.m_iLevel}");
            return;
        }
        // Without the cast, 30 of 100 would be cut to 0. At the top level experience keeps
        // growing, so 150 of 100 gives 1.5.
        m_vLevelProgressBar.Value = (float)vUser.m_iExp / vRow.a_iExp;
        ShowLevel(vUser, vRow);
        ShowRewardNotice(G_SummonKind.IsRewardReady(vUser, iMaxLevel, vRow.a_iExp));
        ShowGrades(vRow);
        UpdateBuyButtonState();
        // Only a record that was just made is saved here. Levels lowered to the maximum above are
        // not saved for that alone.
        if (!bNew)
            return;
        Player.SaveUserShopData();
        Server.UpdateUserShopData();
    }

    protected virtual void ShowLevel(G_UserSpawnData vUser, G_SummonData vRow)
    {
        m_vLevelLabel.Text = $"Lv. {vUser.m_iLevel}";
        m_vLabel_exp.Text = $"{vUser.m_iExp} / {vRow.a_iExp}";
    }

    /// <summary>
    /// Does more than show a mark: a ready reward also flags the shop data and asks for an upload,
    /// on every redraw. An override that doesn't call the base leaves that out too.
    /// </summary>
    protected virtual void ShowRewardNotice(bool bReady)
    {
        m_vLevelRewardNotice.SetActive(bReady);
        if (!bReady)
            return;
        Server.FLAG_UPDATE_USER_SHOP_DATA_DB = true;
        m_vUpload.Ask();
    }

    void ShowGrades(G_SummonData vRow)
    {
        // The first call is made for eMax alone: its eMin is thrown away, and the second call
        // starts from the best grade found. If either grade is None at the end, both names stay
        // blank, so the text never shows half a range.
        var (eMin, eMax) = (GT_Grade.C, GT_Grade.None);
        G_Calculator.GetSpawnMinMaxGrade(vRow.a_iRewardID, ref eMin, ref eMax);
        // Higher levels leave the first grades behind: what is the least below the best?
        eMin = eMax;
        G_Calculator.GetSpawnMinMaxGrade(vRow.a_iRewardID, ref eMin, ref eMax);
        bool bKnown = eMin > GT_Grade.None && eMax > GT_Grade.None;
        ResetUILabelText(m_vGradeInfoLabel, "text_key_summon_item_reward_desc",
            bKnown ? G_Calculator.GetGradeToText(eMin) : "", bKnown ? G_Calculator.GetGradeToText(eMax) : "", G_Text.Get(G_SummonKind.NameKeyOf(m_eTab)));
    }

    void UpdateBuyButtonState()
    {
        // The lock's condition goes before the shortage, so a locked tab names what opens it even
        // when rubies are missing too. Null from both leaves the button without a reason to
        // refuse.
        m_vButton_buy_1.SetDisable(a_strLock ?? G_Calculator.GetShortage(GT_CurrencyType.Ruby, m_iCurrentSpawnCost_1));
        m_vButton_buy_2.SetDisable(a_strLock ?? G_Calculator.GetShortage(GT_CurrencyType.Ruby, m_iCurrentSpawnCost_2));
    }

    /// <summary>What opens the tab; null when it is open.</summary>
    string? a_strLock => m_bIsContentsLocked ? FindLock()?.a_strCondition : null;

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        // Other currencies can't change what the two buttons allow, and with no tab shown there
        // are no prices to check.
        if (eType == GT_CurrencyType.Ruby && m_eTab != GT_SpawnTabType.None)
            UpdateBuyButtonState();
    }

    public void OnTouchedCount10Time()
    {
        m_bCount_10times = !m_bCount_10times;
        // The prices first, since the buttons are judged by them. Draw reads the same switch to
        // choose between a list of results and their sums.
        SetSpawnCountAndCostText();
        UpdateBuyButtonState();
    }

    public void OnTouchedSpawnPercetInfo()
    {
        if (CreateUI<G_UIPopupSpawnPercentInfo>(a_vTemplates.Odds, Object) is { } vPopup)
            vPopup.ResetPopup(m_eTab, vPopup.Object.Destroy);
    }

    public void OnTouchedLevelReward()
    {
        if (CreateUI<G_UIPopupSpawnRewardInfo>(a_vTemplates.Levels, Object) is { } vPopup)
            vPopup.ResetPopup(m_eTab, () =>
            {
                // Rewards may have been taken in the popup, so the level and the notice are worked
                // out again before it goes.
                UpdateUserSpawnData();
                vPopup.Object.Destroy();
            });
    }

    /// <summary>Not while the lantern flares: the cards are owned, but nobody has seen them.</summary>
    public override void OnBtnClose()
    {
        if (m_vTouchLock.ActiveSelf)
            return;
        // Set before the base closes the screen: an ad that ends later finds None and starts no
        // summon, so the tab's pause isn't spent.
        m_eTab = GT_SpawnTabType.None;
        base.OnBtnClose();
    }
}
