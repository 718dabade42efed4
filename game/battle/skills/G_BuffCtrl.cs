namespace Lanternfall;

/// <summary>A buff that runs on the character.</summary>
/// <param name="iType">A GT_BuffType.</param>
/// <param name="fTime">Seconds that are left.</param>
public class G_BuffCtrl(int iType = 0, float fValue = 0, float fTime = 0)
{
    public int m_iType = iType;
    public float m_fValue = fValue;
    public float m_fTime = fTime;

    public int a_iType { get => m_iType; set => m_iType = value; }
    public float a_fValue { get => m_fValue; set => m_fValue = value; }
    public float a_fTime { get => m_fTime; set => m_fTime = value; }
}
