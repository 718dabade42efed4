namespace Lanternfall;

/// <summary>A skill that is cooling down.</summary>
/// <param name="fCoolTime">Seconds that are left.</param>
public class G_SkillUseCtrl(int iID = 0, float fCoolTime = 0)
{
    public int m_iID = iID;
    public float m_fCoolTime = fCoolTime;

    /// <summary>All its seconds.</summary>
    public float m_fTotalTime = fCoolTime;
}
