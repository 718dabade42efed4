/*
 * Writes the given title into its label, which must be set.
 */
namespace Lanternfall;

public class G_UIEffectTitleCtrl : G_UIBase
{
    protected Label m_vLabel_title;

    public void ResetCtrl(string strTitle) => m_vLabel_title.Text = strTitle;
}
