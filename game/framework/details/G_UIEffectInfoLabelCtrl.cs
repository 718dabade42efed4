/*
 * Fills one row of an effect table with texts that the caller has already formatted. Each fill
 * ends by taking the lock off, so a row that is to look locked needs SetLockObject after
 * ResetCtrl.
 */
namespace Lanternfall;

/// <summary>A stat with its value and, after an arrow, that of the next level.</summary>
public class G_UIEffectInfoLabelCtrl : G_UIBase
{
    protected Label m_vLabel_title;
    protected Label m_vLabel_value;
    protected SceneObject? m_vIcon_next_value;
    protected Label? m_vLabel_next_value;
    protected SceneObject? m_vLockObj;

    public void ResetCtrl(string strTitle, string strValue) => ResetCtrl(strTitle, strValue, "");

    public void ResetCtrl(string strTitle, string strValue, string strNextValue)
    {
        m_vLabel_title.Text = strTitle;
        m_vLabel_value.Text = strValue;
        // Only an empty text hides the arrow; "MAX", which the effect table passes at the last
        // level, keeps it.
        bool bNext = strNextValue.Length > 0;
        Show(m_vIcon_next_value, bNext);
        if (m_vLabel_next_value != null)
        {
            m_vLabel_next_value.Text = strNextValue;
            m_vLabel_next_value.Object.SetActive(bNext);
        }
        SetLockObject(false);
    }

    public void SetLockObject(bool bLock)
    {
        Show(m_vLockObj, bLock);
    }
}
