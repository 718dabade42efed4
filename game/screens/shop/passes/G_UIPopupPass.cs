/*
 * Shows the passes of a category one at a time, sells them and hands out their rewards. A main tab
 * loads the category's passes, a detail tab sets m_iCurrentPassID, and SetPassProductData then
 * draws the whole page with a G_UIPassItemCtrl for each level. The same method draws it again
 * after a sale, after taking all rewards and when the calendar turns, while progress in a mission
 * only refreshes the cells that are there. What was bought and taken is kept in the player's shop
 * data, from which UpdateNotices sets the marks and the button for taking all.
 */
namespace Lanternfall;

/// <summary>The passes: ladders of rewards that grow with what the player does, free for all and richer for who bought one.</summary>
public class G_UIPopupPass : G_PopupBase
{
    const float m_fCellWidth = 251;

    /// <summary>Before its end a pass isn't sold any more.</summary>
    static readonly TimeSpan m_vRewardSeason = TimeSpan.FromDays(G_Constant.m_iPassRewardRemainDays);

    readonly G_ProductSale m_vSale;
    /// <summary>
    /// The tab and the pass ID tell what is drawn already, and a touch of the same one draws
    /// nothing new. None and 0 mean that nothing is.
    /// </summary>
    GT_PassCategory m_eTab;
    int m_iCurrentPassID;
    /// <summary>
    /// In the order of the detail tabs: tab 1 stands for index 0.
    /// </summary>
    List<int>? m_vCurrentPassList;
    readonly List<G_UIPassItemCtrl> m_vPassItemList = [];
    List<G_UIRewardInfoClass>? m_vReceiveAllRewardList = [];

    protected Panel m_vPanel;
    protected G_UITabGroupCtrl m_vMainTabGroupCtrl;
    protected G_UITabGroupCtrl m_vDetailTabGroupCtrl;
    protected SceneObject?[] m_arrayCategoryNotices;

    /// <summary>One for each tab of the open category.</summary>
    protected SceneObject[] m_arrayPassTypeNotices;
    protected SceneObject m_vTab_Event;
    protected ScrollView m_vScrollView;
    protected Table m_vUITable;
    protected Tween? m_vTweenAlpha;
    protected G_UIButtonDisableCtrl m_vReceiveAllButton;
    protected SceneObject m_vDurationObj;
    protected Label m_vDurationLabel;
    protected Label m_vPassDescLabel;
    protected Label m_vPassProgressLabel;
    protected SceneObject m_vBuyBtn;
    protected SceneObject m_vObject_cost;
    protected Label m_vLabel_currency_value;
    protected SceneObject m_vSprite_mileage;
    protected Label m_vLabel_mileage;
    protected SceneObject m_vTotalReward;

    /// <summary>In the same place once it is bought.</summary>
    protected SceneObject m_vObject_purchase_complete;
    protected ScrollView m_vTotalScrollView;
    protected Table m_vTotalRewardUITable;

    /// <summary>
    /// The sale calls SetPassProductData when it has finished, which draws the cells anew and so
    /// removes their locks.
    /// </summary>
    public G_UIPopupPass() => m_vSale = new G_ProductSale
    {
        a_bSellsPass = true,
        a_ePayments = G_ProductSale.GT_Payment.Store,
        a_vOnFinish = SetPassProductData,
    };

    static G_UserShopData Shop => Player.a_vUserShopData;
    static DateTime Now => Server.a_vServerTime;

    /// <summary>
    /// Looked up at each use, so it follows m_iCurrentPassID and is null where no row fits.
    /// </summary>
    G_PassData? a_vPass => Row<G_PassData>(m_iCurrentPassID);
    G_ProductData? a_vProduct => Row<G_ProductData>(a_vPass?.a_iProductID ?? 0);

    public void ResetPopup(Action<string>? vOnClose)
    {
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        // Without a new callback the one from before is kept.
        m_vOnClose2 = vOnClose ?? m_vOnClose2;
        if (m_vCurrencyGroupCtrl != null)
            m_vCurrencyGroupCtrl.ResetCtrl();
        // The detail tabs need their callback first: touching the main tab below leads straight on
        // to a touch of detail tab 1.
        m_vDetailTabGroupCtrl.ResetCtrl(OnTouchedDetailTabButton);
        m_vMainTabGroupCtrl.ResetCtrl(OnTouchedMainTabButton);
        m_vMainTabGroupCtrl.OnButtonTouched((int)GT_PassCategory.Season);
        CheckEventPassCategory();
        Shop.SetPassNoticeCategory(ref m_arrayCategoryNotices);
        SetReceiveAllButton();
    }

    /// <summary>A pass may have come to the end of its sale, or to its own.</summary>
    public void OnCalendarTurned()
    {
        CheckEventPassCategory();
        SetPassProductData();
    }

    void CheckEventPassCategory()
    {
        List<int>? vIDs = null;
        G_PassData.GetPassDataByCategory(GT_PassCategory.Event, ref vIDs);
        // One pass is enough to show the tab: either one without any times, or one whose full
        // period includes the present. A pass with only one of its two times fits neither case.
        // Without a list the result is null, which the comparison turns into false.
        m_vTab_Event.SetActive(vIDs?.Exists(iID => Row<G_PassData>(iID) is { } vPass
            && (!HasTime(vPass.a_vStartTime) && !HasTime(vPass.a_vEndTime) || HasPeriod(vPass) && vPass.a_vStartTime <= Now && Now <= vPass.a_vEndTime)) == true);
    }

    /// <summary>
    /// Both ends of DateTime's range stand for a time that isn't set.
    /// </summary>
    static bool HasTime(DateTime vTime) => vTime > DateTime.MinValue && vTime < DateTime.MaxValue;
    static bool HasPeriod(G_PassData vPass) => HasTime(vPass.a_vStartTime) && HasTime(vPass.a_vEndTime);

    /// <summary>Until the next opening much may be done, and the pass bought by mail: it is filled anew.</summary>
    public override void OnBtnClose()
    {
        // Both guards are cleared, or the touches at the next opening would find the same tab and
        // pass and leave the old page.
        m_eTab = GT_PassCategory.None;
        m_iCurrentPassID = 0;
        base.OnBtnClose();
    }

    public void OnTouchedMainTabButton(int iTab)
    {
        if ((GT_PassCategory)iTab == m_eTab)
            return;
        m_eTab = (GT_PassCategory)iTab;
        SetDetailTabButton();
        m_vDetailTabGroupCtrl.OnButtonTouched(1);
    }

    /// <summary>A tab for each pass of the category.</summary>
    void SetDetailTabButton()
    {
        // The category before may have had more passes, so all tabs go first and only those in use
        // come back.
        m_vDetailTabGroupCtrl.SetAllDisable();
        m_vCurrentPassList = null;
        G_PassData.GetPassDataByCategory(m_eTab, ref m_vCurrentPassList);
        foreach (var (i, iID) in (m_vCurrentPassList ?? []).Index())
        {
            G_UITabButtonCtrl? vButton = null;
            m_vDetailTabGroupCtrl.GetButton(i, ref vButton);
            // A pass without its rows leaves its own tab hidden. The others keep their places, so
            // that OnTouchedDetailTabButton still finds each pass by its number.
            if (vButton == null || Row<G_PassData>(iID) is not { } vPass || Row<G_ProductData>(vPass.a_iProductID) is not { } vProduct)
                continue;
            vButton.SetButtonTitle(G_Text.Get(vProduct.a_strNameKey));
            vButton.EnableObject();
        }
    }

    public void OnTouchedDetailTabButton(int iTab)
    {
        // A tab past the end of the list has no pass behind it.
        if (m_vCurrentPassList is not { } vPasses || iTab > vPasses.Count)
            return;
        // Touching the open pass refreshes its cells without building them again, so the scroll
        // position isn't reset.
        if (vPasses[iTab - 1] == m_iCurrentPassID)
        {
            m_vPassItemList.ForEach(v => v.UpdateUserData());
            return;
        }
        m_iCurrentPassID = vPasses[iTab - 1];
        SetPassProductData();
    }

    public void SetPassProductData()
    {
        DeleteAllChildInTable(m_vUITable);
        // Goes together with emptying the table: UpdateProgress and the detail tab walk this list
        // and must not meet removed cells.
        m_vPassItemList.Clear();
        // A pass with a start but no end, or the reverse, isn't shown. PrepareRecords is asked
        // last because it changes and saves the player's data, which should happen only for a pass
        // that has its rows.
        if (a_vPass is not { } vPass || a_vProduct is not { } vProduct || HasTime(vPass.a_vStartTime) != HasTime(vPass.a_vEndTime) || !PrepareRecords(vPass))
            return;
        // Has to come before SetDuration, which hides the buy button again once the sale is over.
        SetPurchaseButton(vPass, vProduct);
        m_vPassDescLabel.Text = G_Text.Get(vProduct.a_strDescKey);
        SetProgress(vPass);
        SetDuration(vPass);
        SetTotalRewardItems(vPass);
        SetLevels(vPass);
        UpdateNotices();
    }

    /// <summary>A pass whose mission is new to the player starts unbought. False without such a mission.</summary>
    static bool PrepareRecords(G_PassData vPass)
    {
        G_UserPassData? vRecord = null;
        // A pass that came by mail before its first opening stays bought.
        bool bNewPass = Shop.GetUserPassData(vPass.a_iID, ref vRecord);
        // Saved at once, as the method may still leave early below.
        if (bNewPass)
            Player.SaveAndFlagShop();
        if (Row<G_MissionData>(vPass.a_iMissionID) is null)
            return false;
        G_MissionProgressData? vProgress = null;
        // False means that the mission is already known to the player: nothing is to be started,
        // and the page can be drawn.
        if (!Player.a_vUserMissionData.GetProcessMissionData(vPass.a_iMissionID, ref vProgress))
            return true;
        vProgress!.UpdateProgress();
        Player.SaveAndFlagMissions();
        // The purchase is reset only where the record was there before the mission began anew, as
        // when a pass comes round again. A record made just now says nothing about an earlier
        // round, so its purchase is left alone.
        if (!bNewPass && Shop.InitializeUserPurchaseData(vPass.a_iProductID))
            Player.SaveAndFlagShop();
        return true;
    }

    void SetPurchaseButton(G_PassData vPass, G_ProductData vProduct)
    {
        // Needs both: not bought yet, and still within the period for buying.
        bool bForSale = !Shop.IsBought(vProduct.a_iID) && G_Calculator.CheckPeriodBuyPass(vPass.a_iID);
        m_vBuyBtn.SetActive(bForSale);
        m_vObject_cost.SetActive(bForSale);
        if (!bForSale)
            return;
        m_vLabel_currency_value.Text = G_Calculator.GetShopProductCostValue(vProduct.a_iID);
        ResetUILabelText(m_vLabel_mileage, "text_key_title_mileage", G_Calculator.GetCommaNumberText(vProduct.a_iMileageCount));
        m_vSprite_mileage.SetActive(vProduct.a_iMileageCount > 0);
        m_vLabel_mileage.Object.SetActive(vProduct.a_iMileageCount > 0);
    }

    void SetProgress(G_PassData vPass)
    {
        int iProgress = G_UserShopData.GetProgress(vPass);
        // In a stage pass the progress is the ID of a stage and is shown by group and number; an
        // ID without a row gives an empty text.
        string strProgress = vPass.a_eType != GT_PassType.Stage ? G_Calculator.GetCommaNumberText(iProgress)
            : Row<G_StageData>(iProgress) is { } vStage ? $"{vStage.a_iGroup} - {vStage.a_iStageNumber}" : "";
        ResetUILabelText(m_vPassProgressLabel, vPass.a_strPassConditionKey, strProgress);
    }

    void SetDuration(G_PassData vPass)
    {
        m_vDurationObj.SetActive(HasPeriod(vPass));
        if (!HasPeriod(vPass))
            return;
        // Two clocks: the sale ends earlier than the pass by m_vRewardSeason. Were that 7 days, a
        // pass ending in 10 days would show 3 days of sale. With 5 days left vSaleLeft is -2 days,
        // so the reward season and its time left are shown. At zero or below the pass has expired.
        var (vSaleLeft, vLeft) = (vPass.a_vEndTime - m_vRewardSeason - Now, vPass.a_vEndTime - Now);
        if (vSaleLeft >= TimeSpan.Zero)
        {
            ResetUILabelText(m_vDurationLabel, "text_key_day_hour_remain_sell", vSaleLeft.Days, vSaleLeft.Hours);
            return;
        }
        m_vBuyBtn.SetActive(false);
        m_vDurationLabel.Text = vLeft <= TimeSpan.Zero ? G_Text.Get("text_key_expired_pass")
            : $"{G_Text.Get("text_key_reward_season")} ({G_Calculator.GetTimeLeftText(vPass.a_vEndTime)})";
    }

    static List<int> GetLevels(G_PassData vPass, GT_PassRewardType eTrack)
    {
        List<int>? vIDs = null;
        G_PassProductData.GetProductIDList(vPass.a_iProductGroupID, eTrack, ref vIDs);
        // A group without levels gives an empty list, so callers can loop without a test.
        return vIDs ?? [];
    }

    /// <summary>All that the paid track brings, as long as it isn't bought.</summary>
    void SetTotalRewardItems(G_PassData vPass)
    {
        bool bBought = Shop.IsBought(vPass.a_iProductID);
        m_vTotalReward.SetActive(!bBought);
        m_vObject_purchase_complete.SetActive(bBought);
        // Emptied before the return, so that a pass just bought doesn't keep the cells of its
        // offer.
        DeleteAllChildInTable(m_vTotalRewardUITable);
        if (bBought)
            return;
        List<G_UIRewardInfoClass>? vTotal = [];
        // The levels are gathered into one list first, and the cells are made from that list, not
        // level by level.
        foreach (int iID in GetLevels(vPass, GT_PassRewardType.Pay))
            if (Row<G_PassProductData>(iID) is { } vLevel)
                G_Calculator.GetUIRewardInfoClassList_Stack(vLevel.a_iRewardID, ref vTotal);
        foreach (var vReward in vTotal!)
        {
            var vCell = CreateUI<G_UIRewardItemCtrl>(G_Constant.m_strMirtRewardItemCtrl, m_vTotalRewardUITable.Object);
            if (vCell == null)
                continue;
            vCell.ResetCtrl(m_vPanel.Depth, vReward);
            vCell.Object.LocalScale = new Vector3(0.85f, 0.85f, 1);
        }
        // Runs as a routine of the manager, after the cells have been added.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vTotalScrollView, vTable: m_vTotalRewardUITable));
    }

    void SetLevels(G_PassData vPass)
    {
        var (vFree, vPay) = (GetLevels(vPass, GT_PassRewardType.Free), GetLevels(vPass, GT_PassRewardType.Pay));
        // Free and paid levels are paired by their place in the lists, and Zip stops at the
        // shorter one: 30 free and 28 paid levels give 28 cells. The log is the only sign of the
        // difference.
        if (vFree.Count != vPay.Count)
            EditorLog("패스 상품 정보 데이터 불일치! (무료 / 유료 보상 수 불일치)", 2);
        foreach (var (iFreeID, iPayID) in vFree.Zip(vPay))
        {
            var vCell = CreateUI<G_UIPassItemCtrl>(G_Constant.m_strMirtPassItemCtrl, m_vUITable.Object);
            if (vCell == null)
                return;
            // The cell calls UpdateNotices after each receipt, so the marks and the button for
            // taking all follow a single level too.
            vCell.ResetCtrl(m_vPanel.Depth, vPass.a_iID, iFreeID, iPayID, UpdateNotices);
            m_vPassItemList.Add(vCell);
        }
        if (m_vTweenAlpha != null)
            m_vTweenAlpha.Restart();
        // The next reward to take stands in the row.
        int iTarget = (Shop.m_dicPassData.GetValueOrDefault(vPass.a_iID)?.m_iNormalRewardLevel ?? 0) + 2;
        // The centring waits for the reset to finish, which would otherwise undo it. With level 3
        // taken and 10 cells, it gets target 5 and count 11; without a record the target is 2.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vUITable, vOnFinish: () =>
            ResetScrollCenterOnChild(false, m_vScrollView, iTarget, m_vPassItemList.Count + 1, m_fCellWidth)));
    }

    /// <summary>A mission has moved on.</summary>
    public void UpdateProcessValue(int iMissionID)
    {
        // The mission of another pass can't change this page, but it can change the marks on the
        // tabs. With no pass open the comparison is false, and only the notices are set.
        if (a_vPass?.a_iMissionID == iMissionID)
            UpdateProgress();
        else
            UpdateNotices();
    }

    public void UpdateProgress()
    {
        if (a_vPass is { } vPass)
            SetProgress(vPass);
        // The cells work out their flags again from the record and the progress; none is created
        // or removed.
        m_vPassItemList.ForEach(v => v.UpdateUserData());
        UpdateNotices();
    }

    void UpdateNotices()
    {
        UpdateNoticeState();
        SetReceiveAllButton();
    }

    void UpdateNoticeState()
    {
        // There may be more marks than passes. Those beyond the list are switched off, and all of
        // them while there is no list.
        foreach (var (i, vNotice) in m_arrayPassTypeNotices.Index())
            vNotice.SetActive(m_vCurrentPassList is { } vPasses && i < vPasses.Count && Shop.GetPassNoticeState(vPasses[i]));
        Shop.SetPassNoticeCategory(ref m_arrayCategoryNotices);
    }

    /// <summary>
    /// Asks without naming a pass, because TouchedReceiveAll takes from all passes and not just
    /// from the open one.
    /// </summary>
    void SetReceiveAllButton() => m_vReceiveAllButton.SetDisable(Shop.GetPassNoticeState() ? null : "text_key_no_reward_available");

    public void TouchedBuy()
    {
        if (a_vProduct is not { } vProduct)
            return;
        // Asked again at the touch, so a pass that is already bought leads to a message and not to
        // a payment.
        if (Shop.IsBought(vProduct.a_iID))
            ShowToast("text_key_not_remain_product_count");
        else
            m_vSale.ProcessProductPayment(vProduct.a_iID, 1);
    }

    /// <summary>Takes every reached level of every pass. Either all rewards fit, or none is given.</summary>
    public void TouchedReceiveAll()
    {
        // Collect adds to this list for one pass after the other, so it is cleared once, before
        // the first.
        m_vReceiveAllRewardList!.Clear();
        // Notes how far each record would move. Nothing is written to the records until the goods
        // are given, so a refusal leaves every level to be taken later.
        var vTaken = new List<(G_UserPassData Record, int Free, int Pay)>();
        // Passes without a record are left out. Where the pass isn't bought, the paid level is
        // carried over unchanged, and writing it back later does no more than repeat it.
        foreach (var vPass in Rows<G_PassData>())
            if (Shop.m_dicPassData.GetValueOrDefault(vPass.a_iID) is { } vRecord)
                vTaken.Add((vRecord, Collect(vPass, GT_PassRewardType.Free, vRecord.m_iNormalRewardLevel),
                    Shop.IsBought(vPass.a_iProductID) ? Collect(vPass, GT_PassRewardType.Pay, vRecord.m_iSpecialRewardLevel) : vRecord.m_iSpecialRewardLevel));
        // Nothing to take: no save, no popup, and the page stays as it is.
        if (m_vReceiveAllRewardList.Count == 0)
            return;
        var eCode = Player.OnGiveReward(ref m_vReceiveAllRewardList);
        if (eCode != GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eCode);
        else
        {
            // Levels and goods move together: this runs only after the reward was given, and
            // before the save that must contain both.
            foreach (var (vRecord, iFree, iPay) in vTaken)
                (vRecord.m_iNormalRewardLevel, vRecord.m_iSpecialRewardLevel) = (iFree, iPay);
            Player.SaveAndFlagShop();
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(null, m_vReceiveAllRewardList, "");
        }
        // Drawn again after a refusal as well, and for the open pass only; the Hud's notice is
        // updated separately.
        SetPassProductData();
        Hud?.UpdatePassNotice();
    }

    /// <summary>Adds the rewards of all levels that follow the last taken one without a gap.</summary>
    /// <returns>The last of them.</returns>
    int Collect(G_PassData vPass, GT_PassRewardType eTrack, int iTaken)
    {
        // Needs the levels in rising order, as iTaken moves on within the loop. With 2 taken and 4
        // reached, level 3 is added, then 4, and 4 is returned. If level 5 had no row, 6 wouldn't
        // follow 4 and would be left. With nothing to add, iTaken comes back unchanged.
        foreach (int iID in GetLevels(vPass, eTrack))
            if (Row<G_PassProductData>(iID) is { } vLevel && vLevel.a_iLevel == iTaken + 1 && G_UserShopData.IsReached(vPass, vLevel))
            {
                G_Calculator.GetUIRewardInfoClassList_Stack(vLevel.a_iRewardID, ref m_vReceiveAllRewardList);
                iTaken = vLevel.a_iLevel;
            }
        return iTaken;
    }
}
