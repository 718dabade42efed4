/*
 * Passes a title and a content text on to the two labels of one item.
 */
namespace Lanternfall;

public class G_UIMultipleTextItemCtrl : G_UIBase
{
    protected Label? m_vLabel_title;
    protected Label? m_vLabel_content;

    public void ResetCtrl(string strTitle, string strContent)
    {
        Write(m_vLabel_title, strTitle);
        Write(m_vLabel_content, strContent);
    }
}
