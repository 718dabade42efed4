namespace Lanternfall;

public class G_UserAccountData
{
    public int m_iLevel = 1;
    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }

    /// <summary>Server time of the last period refresh.</summary>
    public DateTime a_vLastAccessTime { get; set; }
}
