namespace Lanternfall;

/// <summary>One step of a hit area: after a wait, whoever stands in one of its boxes is hit.</summary>
public class G_RangeInfo
{
    public BoxCollider[] m_arrayRange = [];

    /// <summary>Seconds since the step before.</summary>
    public float m_fDelay;
}

/// <summary>The area that a skill hits, in steps.</summary>
public class G_RangeDetector : G_Object
{
    public G_RangeInfo[] m_arrayRangeInfos = [];

    public void ResetRange(G_UnitBase vSender, G_SkillBase vSkillBase, Action? vNotifyEnd) { }
    public List<G_UnitBase> GetDetectedUnits(int iStep) => [];
}
