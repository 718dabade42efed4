namespace Lanternfall;

/// <summary>Something that changes a unit for a while.</summary>
/// <param name="fTime">Seconds that are left.</param>
public abstract class G_RunningEffect(int iType, float fValue, float fTime)
{
    public int m_iType = iType;
    public float m_fValue = fValue;
    public float m_fTime = fTime;

    public int a_iType { get => m_iType; set => m_iType = value; }
    public float a_fValue { get => m_fValue; set => m_fValue = value; }
    public float a_fTime { get => m_fTime; set => m_fTime = value; }
}

/// <param name="iType">A GT_BuffType.</param>
public class G_BuffCtrl(int iType, float fValue, float fTime) : G_RunningEffect(iType, fValue, fTime);

/// <param name="iType">A GT_DebuffType.</param>
public class G_DebuffCtrl(int iType, float fValue, float fTime) : G_RunningEffect(iType, fValue, fTime);
