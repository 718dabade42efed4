namespace Lanternfall;

/// <summary>The head of a notice; a touch shows what it says.</summary>
public class G_UINoticeCellItemCtrl : G_UIBase
{
    Action<string>? m_vOnSelect;
    string m_strContent = "";

    protected Label m_vTitleLabel;
    protected Label m_vDateLabel;
    protected SceneObject m_vNewNotice;

    public void ResetCtrl(bool bNew, string strTitle, string strContent, string strDate, Action<string>? vOnSelect)
    {
        (m_strContent, m_vOnSelect) = (strContent, vOnSelect);
        // As it was written: a bracket in it is no place for a value.
        (m_vTitleLabel.Text, m_vDateLabel.Text) = (strTitle, strDate);
        m_vNewNotice.SetActive(bNew);
    }

    public void OnBtnSelect() => m_vOnSelect?.Invoke(m_strContent);
}
