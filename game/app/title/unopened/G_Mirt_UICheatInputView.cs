/*
 * Hands the typed text to a callback each time it is confirmed. ResetPopup has to set that
 * callback first, and it also empties the field.
 */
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
        Write(m_vLabel_title, strTitle);
        Write(m_vLabel_desc, strDesc);
        if (m_vInputField != null)
            m_vInputField.Value = "";
    }

    /// <summary>
    /// Neither clears the field nor closes the popup, so a second confirm sends the same text again
    /// unless it was edited.
    /// </summary>
    public void TouchedConfirm()
    {
        if (m_vInputField != null)
            m_vCallback?.Invoke(m_vInputField.Value);
    }
}
