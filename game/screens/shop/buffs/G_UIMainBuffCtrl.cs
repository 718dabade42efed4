/*
 * Shows an icon for each running buff and writes the seconds left; both arrays are indexed by the
 * buff's type less one.
 */
namespace Lanternfall;

/// <summary>The older strip of running buffs, which closes its gaps.</summary>
public class G_UIMainBuffCtrl : G_UIBase
{
    /// <summary>By <see cref="GT_BuffType"/>, the first for 1.</summary>
    protected SceneObject[] m_arrayBuffItems = [];
    protected Label[] m_arrayBuffTimeLabel = [];
    protected Table? m_vTable;

    public void ResetCtrl()
    {
        foreach (var vItem in m_arrayBuffItems)
            vItem.SetActive(false);
    }

    public void ResetCtrl(List<G_BuffCtrl> vBuffs)
    {
        ResetCtrl();
        // Type 1 lights item 0; a type beyond the array is passed over.
        foreach (var vBuff in vBuffs)
            if (vBuff.m_fTime > 0 && vBuff.m_iType <= m_arrayBuffItems.Length)
                m_arrayBuffItems[vBuff.m_iType - 1].SetActive(true);
        // Comes after the switching, so that the layout sees which items show.
        if (m_vTable != null)
            m_vTable.LayOutNow();
    }

    public void UpdateRemainTime(List<G_BuffCtrl> vBuffs)
    {
        // Takes 0 too, so the last text is "0".
        foreach (var vBuff in vBuffs)
            if (vBuff.m_fTime >= 0 && vBuff.m_iType <= m_arrayBuffTimeLabel.Length)
                m_arrayBuffTimeLabel[vBuff.m_iType - 1].Text = $"{(int)vBuff.m_fTime}";
    }
}
