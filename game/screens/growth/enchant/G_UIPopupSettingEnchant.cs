/*
 * Lets the player draw the enchantments of a wing anew, by single touches or by holding the
 * button. ResetPopup builds one cell for each slot, fills the cells from the record and shows the
 * cost. The button is bound to a G_LevelupCtrl, which works through the ILevelup members here:
 * MayStep decides whether a roll may go on, LevelUp rolls the unlocked lines, and the rest save
 * and show the result. The cells change locks in the lines themselves and report back so that the
 * cost is worked out again.
 */
namespace Lanternfall;

/// <summary>The enchantments of a pair of wings, drawn anew but for those that the player has locked.</summary>
public class G_UIPopupSettingEnchant : G_PopupBase, ILevelup
{
    int m_iHighestEnchantRarity;
    BigInteger m_iCost;
    G_LevelupCtrl? m_vLevelup;
    G_WingData? m_vBaseData;
    readonly List<G_UIEnchantItemCtrl> m_vEnchantItemCtrls = [];

    /// <summary>The record's own lines; null before the first roll.</summary>
    List<G_ConfirmedEnchantData>? m_vCurrentEnchantList;

    protected Sprite m_vSprite_cost_icon;
    protected Label m_vLabel_cost_value;
    protected G_UIHoldBtnCtrl m_vButton_setting;
    protected Table m_vTable;
    protected SceneObject? m_vButton_help;
    protected G_Mirt_UIStopRarityOptionCtrl m_vStopRarityOptionCtrl;
    protected SceneObject? m_vObject_guide_helper;
    protected Label? m_vLabel_guide_helper;
    protected SceneObject? m_vButton_helper;

    static G_UserEquipmentData Record => Player.a_vUserEquipmentData;

    /// <summary>Only wings are enchanted.</summary>
    public override void ResetPopup(GT_EquipmentType eType, int iID, Action<string>? vOnClose)
    {
        base.ResetPopup(eType, iID, vOnClose);
        // With other equipment the row is null: no cells are made, the cost is left alone and
        // MayStep refuses.
        m_vBaseData = eType == GT_EquipmentType.Wing ? Row<G_WingData>(iID) : null;
        m_vStopRarityOptionCtrl.ResetCtrl();
        // The popup can be reset many times, but the button must be bound only once.
        if (m_vLevelup is null)
            (m_vLevelup = new G_LevelupCtrl(this)).Bind(m_vButton_setting);
        m_vSprite_cost_icon.Picture = G_Calculator.GetCurrencySpriteIcon(GT_CurrencyType.Circuit_Enchant);
        Show(m_vButton_help, m_vBaseData is not null);

        // Wings can differ in their number of slots, so the old cells go from the table and from
        // the list together.
        DeleteAllChildInTable(m_vTable);
        m_vEnchantItemCtrls.Clear();
        // Without a row the comparison with null is false, and the loop doesn't run.
        for (int i = 0; i < m_vBaseData?.a_iEnchantSlotCount; i++)
            if (CreateUI<G_UIEnchantItemCtrl>(G_Constant.m_strMirtEnchantLockbuttonItemCtrl, m_vTable.Object) is { } vItem)
            {
                vItem.ResetCtrl(i, false, OnTouchedLocked);
                m_vEnchantItemCtrls.Add(vItem);
            }
        UpdateEnchantData();
        UpdateCost();
        UpdateGuideHelper();
    }

    public void UpdateEnchantData()
    {
        // Cleared first, so that the lines of the former wing can't remain if the lookup sets
        // nothing.
        m_vCurrentEnchantList = null;
        if (m_vBaseData is not null)
            Record.GetWingEnchantDataList(m_vBaseData.a_iID, ref m_vCurrentEnchantList);
        // More lines than cells would run past the end of the cell list. With fewer, say 2 lines
        // for 3 cells, the third keeps its question mark.
        if (m_vCurrentEnchantList is not { } vLines || vLines.Count > m_vEnchantItemCtrls.Count)
            return;
        for (int i = 0; i < vLines.Count; i++)
            m_vEnchantItemCtrls[i].UpdateCtrl(vLines[i]);
    }

    /// <summary>
    /// The price is asked for again after each change of a lock.
    /// </summary>
    public void OnTouchedLocked() => UpdateCost();

    public void UpdateCost()
    {
        if (m_vBaseData is null)
            return;
        m_iCost = G_Calculator.GetWingEnchantCost(m_vBaseData.a_iID);
        m_vLabel_cost_value.Text = G_Calculator.GetShortAmount(m_iCost, 100_000);
        if (m_vButton_setting.GetComponent<G_UIButtonDisableCtrl>() is { } vDisable)
            vDisable.SetDisable(G_Calculator.GetShortage(GT_CurrencyType.Circuit_Enchant, m_iCost));
    }

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (GT_CurrencyType.Circuit_Enchant, m_iCost);
    GT_UIContentsType ILevelup.a_ePaymentContents => GT_UIContentsType.Wing;
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.Wing;
    void ILevelup.ShowRefusal() => UpdateCost();

    /// <summary>
    /// Refuses without cells, or when each slot has a line and all are locked. Also stops before an
    /// unlocked line of the chosen class or higher would be lost, and asks the player first;
    /// agreeing buys the step directly. With a stop class of 5, an unlocked line of class 5 stops
    /// the roll, while a locked one of class 6 does not.
    /// </summary>
    bool ILevelup.MayStep(bool bRepeats)
    {
        m_iHighestEnchantRarity = m_vStopRarityOptionCtrl.GetStopRarity();
        if (m_vEnchantItemCtrls.Count == 0)
            return false;
        var vFree = m_vCurrentEnchantList?.FindAll(v => v is { m_bIsLocked: false });
        // Before the first roll vFree is null, which matches neither this test nor the next, so
        // the roll may go on. Locked lines don't block it either while a slot is still without a
        // line.
        if (vFree is { Count: 0 } && m_vCurrentEnchantList!.Count >= m_vEnchantItemCtrls.Count)
        {
            m_vLevelup!.Refuse("text_key_not_support_all_lock", bRepeats, false);
            return false;
        }
        if (vFree?.Exists(v => (int)G_Calculator.GetAbilityRarity(v.m_iBaseID) >= m_iHighestEnchantRarity) != true)
            return true;
        G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_exist_high_grade_ability"), () => m_vLevelup!.Buy(), null);
        // Ends the hold, so that no further step runs while the question is open.
        m_vLevelup!.EndHold();
        return false;
    }

    bool ILevelup.LevelUp()
    {
        // The row can't be null after MayStep has agreed, as that needs cells and cells are only
        // made with a row.
        int iWingID = m_vBaseData!.a_iID;
        for (int i = 0; i < m_vEnchantItemCtrls.Count; i++)
        {
            // Set to null for each slot, so a slot without a line can't pass with the line of the
            // slot before.
            G_ConfirmedEnchantData? vLine = null;
            Record.GetEnchantData_Wing(iWingID, i, ref vLine);
            // Locked and missing lines are skipped before the roll is called. Only a result of 1
            // refreshes the highest mark and counts for the mission, once for each line.
            if (vLine is not { m_bIsLocked: false } || G_Calculator.GetNewEnchantValue_Wing(iWingID, vLine) != 1)
                continue;
            Record.RefreshHighestValue_Wing(iWingID, i);
            Player.a_vUserMissionData.Report(GT_MissionType.Enchant_Wing, 1);
        }
        G_GameFieldMGR.a_vCharStatus?.m_vEnchantStatus.UpdateWing(iWingID);
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveAndFlagEquipment();

    void ILevelup.ShowLevel(bool bSuccess) => UpdateEnchantData();

    /// <summary>
    /// Only a held run asks for the upload here.
    /// </summary>
    void ILevelup.EndSteps(bool bHeld, bool bSuccess)
    {
        if (bHeld)
            m_vLevelup!.RequestUpload();
    }

    public void OnTouchedHelp()
    {
        if (m_vBaseData is not null)
            Hud?.ShowHelpPopup(G_Text.Get(m_vBaseData.a_strHelpTextID));
    }

    public void UpdateGuideHelper() => ShowGuideHelper(G_GuideQuest.a_vQuest?.a_eType == GT_MissionType.Enchant_Wing);

    public void HideGuideHelper() => ShowGuideHelper(false);

    void ShowGuideHelper(bool bShow)
    {
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper, bShow);
        G_GuideQuest.Point(m_vButton_helper, bShow);
    }
}
