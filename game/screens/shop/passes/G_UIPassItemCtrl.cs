/*
 * Draws one level of a pass with its free and its paid reward, and gives either on a touch.
 * ResetCtrl loads the rows and draws what stays fixed; UpdateUserData works out the flags from the
 * player's record, and the touch methods go by these flags. Receive checks the order of levels,
 * gives the goods, moves the record on and calls the owner back, so that its notices follow. The
 * two tracks are counted apart, in m_iNormalRewardLevel and m_iSpecialRewardLevel.
 */
namespace Lanternfall;

/// <summary>A level of a pass: what everybody gets, and what the pass adds. Levels are taken one after the other.</summary>
public class G_UIPassItemCtrl : G_UIBase
{
    static readonly Color m_vLockColorGray = new(1, 1, 1, 0.705f), m_vLockColorYellow = new(1, 1, 0, 0.32f);

    G_PassData? m_vPassData;
    G_PassProductData? m_vFreeProductData;
    G_PassProductData? m_vPayProductData;
    Action? m_vOnReceive;
    List<G_UIRewardInfoClass>? m_vUIRewardList = [];
    /// <summary>
    /// m_bLockState is read in ResetCtrl only, the others at each UpdateUserData. After the pass is
    /// bought the cell therefore needs a ResetCtrl to unlock.
    /// </summary>
    bool m_bLockState, m_bIsClear, m_bFreeComplete, m_bPayComplete;

    protected Label m_vTargetLabel;
    protected SceneObject m_vDisableObj;
    protected G_UIRewardItemCtrl m_vNormalRewardItemCtrl;
    protected G_UIRewardItemCtrl m_vSpecialRewardItemCtrl;
    protected SceneObject m_vNormalCompleteObj;
    protected SceneObject m_vSpecialCompleteObj;
    protected SceneObject m_vNormalRewardNotice;
    protected SceneObject m_vSpecialRewardNotice;
    protected SceneObject m_vSpecialLockObj;
    protected Sprite? m_vSpecialLockSprite;

    /// <summary>
    /// Null while the player has no record of the pass. Ask only once m_vPassData is set.
    /// </summary>
    G_UserPassData? a_vRecord => Player.a_vUserShopData.m_dicPassData.GetValueOrDefault(m_vPassData!.a_iID);

    public void ResetCtrl(int iDepth, int iPassID, int iFreeID, int iPayID, Action vOnReceive)
    {
        m_vPassData = Row<G_PassData>(iPassID);
        m_vFreeProductData = Row<G_PassProductData>(iFreeID);
        m_vPayProductData = Row<G_PassProductData>(iPayID);
        m_vOnReceive = vOnReceive;
        // With a row missing the cell isn't drawn. In a new cell the flags are all false then, so
        // a touch gets no further than the tooltip.
        if (m_vPassData is not { } vPass || m_vFreeProductData is not { } vFree || m_vPayProductData is not { } vPay)
            return;
        m_bLockState = !Player.a_vUserShopData.IsBought(vPass.a_iProductID);
        // For a stage pass the target is the ID of a stage row, shown by its group and number,
        // such as "3 - 7"; other types show the value itself.
        m_vTargetLabel.Text = vPass.a_eType switch
        {
            GT_PassType.Stage => Row<G_StageData>(vFree.a_iTargetValue) is { } vStage ? $"{vStage.a_iGroup} - {vStage.a_iStageNumber}" : "",
            GT_PassType.Growth => $"Lv. {vFree.a_iTargetValue}",
            _ => G_Calculator.GetCommaNumberText(vFree.a_iTargetValue),
        };
        var vFirst = SetRewardData(m_vNormalRewardItemCtrl, iDepth, vFree);
        SetRewardData(m_vSpecialRewardItemCtrl, iDepth, vPay);
        if (m_vSpecialLockSprite != null)
        {
            bool bCostume = vFirst is { a_eType: GT_RewardType.Item, a_eDetailType: GT_EquipmentType.Costume };
            m_vSpecialLockSprite.Color = bCostume ? m_vLockColorYellow : m_vLockColorGray;
        }
        UpdateUserData();
    }

    static G_RewardData? SetRewardData(G_UIRewardItemCtrl vCell, int iDepth, G_PassProductData vLevel)
    {
        // Only the first reward of a level is drawn, though Receive hands over the whole list.
        // Without rewards the cell stays as it is.
        if (G_Calculator.FindRewards(vLevel.a_iRewardID) is not [var vFirst, ..])
            return null;
        vCell.ResetCtrl(iDepth, vFirst);
        return vFirst;
    }

    public void UpdateUserData()
    {
        if (m_vPassData is not { } vPass || m_vFreeProductData is not { } vFree || m_vPayProductData is not { } vPay)
            return;
        var vRecord = a_vRecord;
        m_bIsClear = G_UserShopData.IsReached(vPass, vFree);
        // The record holds the last level taken: with 3, the levels 1 to 3 are complete. Without a
        // record the comparison with null is false, so nothing is.
        m_bFreeComplete = vRecord?.m_iNormalRewardLevel >= vFree.a_iLevel;
        m_bPayComplete = vRecord?.m_iSpecialRewardLevel >= vPay.a_iLevel;
        m_vDisableObj.SetActive(!m_bIsClear);
        m_vSpecialLockObj.SetActive(m_bLockState);
        m_vNormalCompleteObj.SetActive(m_bFreeComplete);
        m_vSpecialCompleteObj.SetActive(m_bPayComplete);
        m_vNormalRewardNotice.SetActive(m_bIsClear && !m_bFreeComplete);
        m_vSpecialRewardNotice.SetActive(m_bIsClear && !m_bPayComplete && !m_bLockState);
    }

    public void TouchedFreeProduct()
    {
        // KeepTooltip answers for a level that isn't reached yet; one already taken does nothing.
        if (!m_bIsClear)
            m_vNormalRewardItemCtrl.KeepTooltip();
        else if (!m_bFreeComplete && a_vRecord is { } vRecord)
            Receive(m_vFreeProductData!, vRecord.m_iNormalRewardLevel, iLevel => vRecord.m_iNormalRewardLevel = iLevel);
    }

    public void TouchedPayProduct()
    {
        // Being reached is asked before being bought, so the hint about buying appears only where
        // it would bring the reward at once.
        if (!m_bIsClear)
            m_vSpecialRewardItemCtrl.KeepTooltip();
        else if (m_bLockState)
            ShowToast("text_key_pass_speical_reward_condition");
        else if (!m_bPayComplete && a_vRecord is { } vRecord)
            Receive(m_vPayProductData!, vRecord.m_iSpecialRewardLevel, iLevel => vRecord.m_iSpecialRewardLevel = iLevel);
    }

    /// <summary>
    /// The level taken so far and the setter for it come from the caller, so one method serves both
    /// tracks.
    /// </summary>
    void Receive(G_PassProductData vLevel, int iTaken, Action<int> vTake)
    {
        // With 3 taken, level 4 passes and level 5 is refused. Levels up to 3 don't come here, as
        // the touch methods stop at the complete flags.
        if (vLevel.a_iLevel > iTaken + 1)
        {
            ShowToast("text_key_need_receive_prev_reward");
            return;
        }
        var vRewards = G_Calculator.FindRewards(vLevel.a_iRewardID);
        // The list is reused from touch to touch, and the popup must show this level's goods only.
        m_vUIRewardList!.Clear();
        var eCode = Player.OnGiveReward(ref vRewards, ref m_vUIRewardList, 1, bWhole: true);
        if (eCode != GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eCode);
        else
        {
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(null, m_vUIRewardList, "");
            // The record moves only after the goods were given, so a refused level can be touched
            // again. It has to move before the save, or the reward could be taken once more after
            // loading.
            vTake(vLevel.a_iLevel);
            Player.SaveAndFlagShop();
        }
        UpdateUserData();
        // The owner is called after a refusal too; G_UIPopupPass passes UpdateNotices here.
        m_vOnReceive?.Invoke();
    }
}
