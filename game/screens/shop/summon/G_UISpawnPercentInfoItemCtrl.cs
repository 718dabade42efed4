/*
 * Shows one line of odds, a title and a percentage with four decimals, written alike in every
 * culture.
 */
using System.Globalization;

namespace Lanternfall;

public class G_UISpawnPercentInfoItemCtrl : Component
{
    protected Label m_vLabel_title, m_vLabel_percent;

    public void ResetCtrl(string strTitle, float fPercent)
    {
        m_vLabel_title.Text = strTitle;
        m_vLabel_percent.Text = fPercent.ToString("N4", CultureInfo.InvariantCulture) + "%";
    }
}
