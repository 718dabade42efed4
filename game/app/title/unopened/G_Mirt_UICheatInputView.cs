namespace Lanternfall;

/// <summary>Asks for a line of text and stays open for the next one.</summary>
public class G_Mirt_UICheatInputView : G_PopupBase
{
    Action<string>? m_vCallback;
    protected Label? m_vLabel_title;
    protected Label? m_vLabel_desc;
    protected TextInput? m_vInputField;

    public void ResetPopup(string strTitle, string strDesc, Action<string> vOnClose)
    {
        m_vCallback = vOnClose;
        if (m_vLabel_title != null)
            m_vLabel_title.Text = strTitle;
        if (m_vLabel_desc != null)
            m_vLabel_desc.Text = strDesc;
        if (m_vInputField != null)
            m_vInputField.Value = "";
    }

    public void TouchedConfirm()
    {
        if (m_vInputField != null)
            m_vCallback?.Invoke(m_vInputField.Value);
    }
}
