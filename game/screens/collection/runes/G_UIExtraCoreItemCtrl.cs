/*
 * Shows the core of one socket, or an empty socket when FindRune does not know the key. Touches
 * are reported by socket number rather than by rune, so an empty socket can be chosen as a target
 * too.
 */
namespace Lanternfall;

/// <summary>A socket in the lantern's foot. What sits there carries the runes in the glass.</summary>
public class G_UIExtraCoreItemCtrl : G_UIBase
{
    string m_strRunePK = "";
    int m_iItemID;
    Action<int>? m_vOnTouchedCallback;

    protected int m_iSlotIndex;
    protected SceneObject m_vEmptySlot;
    protected G_UIExtraListItemCtrl m_vEquippedSlot;
    protected SceneObject m_vBorder_equip_mode;

    /// <param name="vOnTouched">Gets the number of the socket. The first one stays.</param>
    public void ResetCtrl(string strPK, int iLoadListIndex, Action<int>? vOnTouched)
    {
        m_vOnTouchedCallback ??= vOnTouched;
        if (G_Calculator.FindRune(strPK) is not var (vRune, vRow))
        {
            SetEmpty(true);
            return;
        }
        (m_strRunePK, m_iItemID) = (strPK, vRow.a_iID);
        // Filling the socket ends its call for a core, so the border goes out here without the
        // caller's help.
        SetEquipMode(false);
        // No touch handler is given to the inner control, since the socket reports touches itself.
        m_vEquippedSlot.ResetCtrl(vRune.m_strPK, iLoadListIndex, m_iItemID, GT_UIListItemType.ListItem, null);
        SetEmpty(false);
    }

    void SetEmpty(bool bEmpty)
    {
        m_vEmptySlot.SetActive(bEmpty);
        m_vEquippedSlot.Object.SetActive(!bEmpty);
    }

    public void SetEquipMode(bool bState) => m_vBorder_equip_mode.SetActive(bState);

    public void SetFocus(bool bState) => m_vEquippedSlot.SetFocus(bState);

    public void UpdateUserData()
    {
        // A socket that has never held a rune has nothing to refresh.
        if (m_strRunePK.Length > 0 && m_iItemID > 0)
            m_vEquippedSlot.UpdateUserData();
    }

    public void OnTouchedEquippedSlot() => m_vOnTouchedCallback?.Invoke(m_iSlotIndex);
}
