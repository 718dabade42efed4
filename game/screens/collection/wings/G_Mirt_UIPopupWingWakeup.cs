/*
 * Shows the effect, materials and price of waking one pair of wings, and reports to its opener
 * when the player confirms. ResetPopup loads the wing's row and the owned record that the update
 * methods then read; if either is missing, it closes at once. SetCostInfo decides whether waking
 * is possible, and OnTouchedWakeup confirms only on that verdict. Nothing is spent here: the
 * Wakeup callback of G_Mirt_UIWingDetailView takes the price.
 */
namespace Lanternfall;

/// <summary>What waking a pair of wings takes and gives, with the hero on it before and after. It only asks; who opened it wakes them.</summary>
public class G_Mirt_UIPopupWingWakeup : G_PopupBase
{
    /// <summary>
    /// The verdict of the last SetCostInfo. UpdateUserData renews it, and so does UpdateCurrency
    /// for the wakeup currency.
    /// </summary>
    bool m_bPossible;
    G_WingData? m_vBaseData;
    G_EquipmentWing? m_vUserData;

    protected Label m_vLabel_effect_value;
    protected G_UIMaterialItemCtrl[] m_arrayMaterials = [];
    protected Sprite m_vSprite_currency_icon;
    protected Label m_vLabel_currency_value;
    protected G_UIButtonDisableCtrl m_vButton_wakeup;
    protected G_Mirt_UICharacterPreview m_vBeforePreview;
    protected G_Mirt_UICharacterPreview m_vAfterPreview;

    public int GetItemID() => m_vBaseData?.a_iID ?? 0;

    public override void ResetPopup(int iID, Action<string>? vOnClose)
    {
        base.ResetPopup(iID, vOnClose);
        m_vBaseData = Row<G_WingData>(iID);
        m_vUserData = Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(iID);
        if (m_vBaseData is not { } vRow || m_vUserData is null)
        {
            OnBtnClose();
            return;
        }
        var vStat = G_Calculator.FindStatRow(vRow.a_eWakeupEffectStatType);
        m_vLabel_effect_value.Text = $"{(vStat is null ? "" : G_Text.Get(vStat.a_strNameKey))} : {G_Calculator.GetStatInputValue(vRow.a_eWakeupEffectStatType, vRow.a_fWakeupEffectValue)}";
        m_vBeforePreview.UpdateWingPreview(iID, false);
        m_vAfterPreview.UpdateWingPreview(iID, true);
        UpdateUserData();
    }

    /// <summary>Gear, too, comes in while the player looks.</summary>
    public void UpdateUserData()
    {
        UpdateMaterialInfo();
        SetCostInfo();
    }

    /// <summary>Who lacks a few feathers waits for them here.</summary>
    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        if (eType == m_vBaseData?.a_eWakeupCurrencyType)
            SetCostInfo();
    }

    /// <summary>
    /// Pairs each slot with the material at the same index and hides the slots left over. With 3
    /// slots and 2 materials, the third slot is switched off.
    /// </summary>
    public void UpdateMaterialInfo()
    {
        for (int i = 0; i < m_arrayMaterials.Length; i++)
        {
            var vMaterial = m_vBaseData?.a_vWakeupResources.ElementAtOrDefault(i);
            m_arrayMaterials[i].Object.SetActive(vMaterial is not null);
            if (vMaterial is not null)
                m_arrayMaterials[i].ResetCtrl(vMaterial.a_eResourceType, vMaterial.a_iResourceID, vMaterial.a_iResourceCount);
        }
    }

    public void SetCostInfo()
    {
        if (m_vBaseData is not { } vRow || m_vUserData is null)
            return;
        m_vSprite_currency_icon.Picture = G_Calculator.GetCurrencySpriteIcon(vRow.a_eWakeupCurrencyType);
        m_vLabel_currency_value.Text = G_Calculator.GetLargeValue(vRow.a_iWakeupCost);
        m_bPossible = !m_vUserData.m_bIsWakeup && G_Calculator.IsPossibleWakeup(vRow);
        // A null text leaves the button enabled. Otherwise the currency shortage is named if
        // GetShortage returns one, and the general text stands in if it returns null.
        m_vButton_wakeup.SetDisable(m_bPossible ? null : G_Calculator.GetShortage(vRow.a_eWakeupCurrencyType, vRow.a_iWakeupCost) ?? "text_key_cannot_wakeup_by_condition");
    }

    public void OnTouchedWakeup()
    {
        if (m_bPossible)
            OnBtnConfirm();
        else
            ShowToast("text_key_cannot_wakeup_by_condition");
    }
}
