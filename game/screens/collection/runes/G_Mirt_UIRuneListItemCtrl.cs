/*
 * Switches one bag place between an empty picture and a rune, and passes calls on to the inner
 * rune control. Initialize empties it and ResetCtrl fills it, so Initialize has to come first when
 * a cell is used again.
 */
namespace Lanternfall;

/// <summary>A place in the rune bag, with its rune once it is filled.</summary>
public class G_Mirt_UIRuneListItemCtrl : G_UIBase
{
    protected SceneObject m_vObject_empty_slot;
    protected G_UIExtraListItemCtrl m_vRuneSlot;

    public override void Initialize() => SetEmpty(true);

    public void ResetCtrl(string strPK, int iID, GT_UIListItemType eItemType, Action<string>? vOnTouched)
    {
        // The rune is set before it is uncovered. The 0 is the index among loaded runes, which a
        // bag cell has no use for.
        m_vRuneSlot.ResetCtrl(strPK, 0, iID, eItemType, vOnTouched);
        SetEmpty(false);
    }

    void SetEmpty(bool bEmpty)
    {
        m_vObject_empty_slot.SetActive(bEmpty);
        m_vRuneSlot.Object.SetActive(!bEmpty);
    }

    public void SetFocus(bool bState) => m_vRuneSlot.SetFocus(bState);
    public void SetSelected(bool bState) => m_vRuneSlot.SetSelected(bState);
    public void SetEquippedState(bool bState) => m_vRuneSlot.SetEquippedState(bState);
    public void UpdateUserData() => m_vRuneSlot.UpdateUserData();
    public void GetItemBaseData(ref G_ExtragearData? vRow) => m_vRuneSlot.GetItemBaseData(ref vRow);

    public void OnTouched()
    {
        // An empty place swallows the touch, as its inner control may still hold a former rune's
        // key.
        if (!m_vObject_empty_slot.ActiveSelf)
            m_vRuneSlot.OnTouched();
    }
}
