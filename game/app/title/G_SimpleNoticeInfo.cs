namespace Lanternfall;

/// <summary>What a notice says.</summary>
public record G_SimpleNoticeInfo(string m_strTitle, string m_strContent, string m_strDate)
{
    public G_SimpleNoticeInfo() : this("", "", "") { }
}
