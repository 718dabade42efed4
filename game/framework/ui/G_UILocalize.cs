namespace Lanternfall;

/// <summary>
/// Shows a text of the tables in the label beside it, or in an input that is still empty, and shows it again when it is enabled in another
/// language than the last time.
/// </summary>
public class G_UILocalize : G_UIBase
{
    protected string m_strLocalizeKey = "";
    Label? m_vThis;

    /// <summary>Of the text that is shown; null before the texts are loaded, when there is nothing to show yet.</summary>
    SystemLanguage? m_eLanguage;

    /// <summary>After each writing of the label: for what dresses its text.</summary>
    public event Action? Shown;

    public string GetLocalizeKey() => m_strLocalizeKey;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (m_strLocalizeKey.Length == 0)
            EditorLog("G_UILocalize Warning...! Localize Key Is Empty ...", 1);
        else
            ShowText();
    }

    protected override void OnEnabled()
    {
        var eLanguage = Player.a_eSystemLanguage;
        if (eLanguage != m_eLanguage && ShowText() && G_GlobalDataMGR.a_instance.a_bLoadTextComplete)
            m_eLanguage = eLanguage;
    }

    bool ShowText()
    {
        if (GetComponent<TextInput>() is { } vInput)
        {
            vInput.Placeholder = G_Text.Get(m_strLocalizeKey);
            return true;
        }
        if (m_vThis == null)
            m_vThis = GetComponent<Label>();
        if (m_vThis == null)
        {
            EditorLog("G_UILocalize Warning...! UILabel Component Is Null ...", 1);
            return false;
        }
        m_vThis.Text = G_Text.Get(m_strLocalizeKey);
        Shown?.Invoke();
        return true;
    }
}
