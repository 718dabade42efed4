namespace Lanternfall;

/// <summary>A question, or a message with one button. Its action runs first, then the box goes.</summary>
public class G_UIMessageBoxCtrl : G_UIBase
{
    bool m_bSingle;
    bool m_bQuitByBack = true;
    Action? m_vOnConfirm;
    Action? m_vOnIgnore;

    protected Label? m_vTitleLabel;
    protected Label? m_vDescLabel;
    protected SceneObject m_vSingleGroup;
    protected Label m_vOkLabel;
    protected SceneObject m_vChoiceGroup;
    protected Label m_vConfirmLabel;
    protected Label m_vIgnoreLabel;

    public void ResetUI(bool bSingle, string strTitle, string strDesc, Action? vConfirm, Action? vIgnore, bool bQuitByBack)
    {
        m_bSingle = bSingle;
        m_bQuitByBack = bQuitByBack;
        m_vOnConfirm = vConfirm;
        m_vOnIgnore = vIgnore;
        Write(m_vTitleLabel, strTitle);
        Write(m_vDescLabel, strDesc);
        m_vSingleGroup.SetActive(m_bSingle);
        m_vChoiceGroup.SetActive(!m_bSingle);
    }

    public void ResetButtonLabel(string strOk, string strConfirm, string strIgnore)
    {
        m_vOkLabel.Text = strOk;
        m_vConfirmLabel.Text = strConfirm;
        m_vIgnoreLabel.Text = strIgnore;
    }

    public void OnBtnConfirm() => AnswerAndGo(m_vOnConfirm);

    public void OnBtnIgnore() => AnswerAndGo(m_vOnIgnore);

    public void OnBtnBackIgnore()
    {
        if (m_bQuitByBack)
            OnBtnIgnore();
    }
}
