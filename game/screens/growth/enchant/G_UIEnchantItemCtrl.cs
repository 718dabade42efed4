/*
 * Shows one enchantment slot of a wing and lets the player lock its line. ResetCtrl first puts it
 * into the blank state, with a question mark and no lock button; UpdateCtrl then fills it if the
 * slot has a line. A touch on the lock changes that line, saves the equipment and calls back to
 * the owner.
 */
namespace Lanternfall;

/// <summary>One enchantment of a wing, or room for one.</summary>
public class G_UIEnchantItemCtrl : G_UIBase
{
    bool m_bUseLockedIcon;
    Action? m_vLockedCallback;
    int m_iIndex = -1;
    G_ConfirmedEnchantData? m_vUserData;

    protected Label m_vLabel_rarity;
    protected Label m_vLabel_title;
    protected Label m_vLabel_value;
    protected SceneObject m_vSprite_highest_icon;
    protected SceneObject? m_vLockObj;
    protected G_UIToggleButtonCtrl m_vLockButton;

    public void ResetCtrl(int iIndex, bool bUseLockedIcon, Action? vOnLocked)
    {
        m_iIndex = iIndex >= 0 ? iIndex : m_iIndex;
        m_bUseLockedIcon = bUseLockedIcon;
        // Null keeps the earlier callback.
        m_vLockedCallback = vOnLocked ?? m_vLockedCallback;
        m_vLabel_rarity.Text = "?";
        m_vLabel_rarity.Color = Color.White;
        m_vLabel_title.Text = G_Text.Get("text_key_possible_new_enchant_stat");
        m_vLabel_value.Text = "";
        m_vSprite_highest_icon.SetActive(false);
        ShowLock(false);
        // The button stays hidden until UpdateCtrl has found both the ability and its stat, so a
        // blank slot offers nothing to lock.
        m_vLockButton.DisableObject();
    }

    public void UpdateCtrl(G_ConfirmedEnchantData vLine)
    {
        // This is the caller's object, so a touch on the lock changes the line that the caller
        // holds as well.
        m_vUserData = vLine;
        if (Row<G_AbilityData>(vLine.m_iBaseID) is not { } vRow)
        {
            EditorLog($"G_UIEnchantSystemItemCtrl :: ResetCtrl :: Not found Ability base id : {vLine.m_iBaseID}", 2);
            return;
        }
        m_vLabel_rarity.Text = G_Calculator.GetEnchantRarityText(vRow.a_iID);
        m_vLabel_rarity.Color = BBCodeToColor32(G_Calculator.GetClassColor(G_Calculator.GetAbilityRarity(vRow.a_iID)));
        if (G_Calculator.FindStatRow(vRow.a_eStatType) is not { } vStat)
        {
            EditorLog($"G_UIEnchantSystemItemCtrl :: ResetCtrl :: Not found stat base type : {vRow.a_eStatType}", 2);
            return;
        }
        m_vLabel_title.Text = G_Text.Get(vStat.a_strNameKey);
        m_vLabel_value.Text = G_Calculator.GetStatInputValue(vRow.a_eStatType, vLine.m_fValue);
        m_vSprite_highest_icon.SetActive(vLine.m_bIsHighestValue);
        m_vLockButton.EnableObject();
        ShowLock(vLine.m_bIsLocked);
    }

    void ShowLock(bool bLocked)
    {
        // The icon needs both the option and a locked line, while the button follows the lock
        // alone.
        Show(m_vLockObj, m_bUseLockedIcon && bLocked);
        m_vLockButton.UpdateState(bLocked);
    }

    public void OnTochedLock()
    {
        if (m_vUserData is not null)
        {
            m_vUserData.m_bIsLocked = !m_vUserData.m_bIsLocked;
            ShowLock(m_vUserData.m_bIsLocked);
            Player.SaveAndFlagEquipment();
        }
        // The callback comes after the change, so the owner can work out its cost with the new
        // lock.
        m_vLockedCallback?.Invoke();
    }
}
