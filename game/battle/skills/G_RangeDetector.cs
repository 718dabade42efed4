namespace Lanternfall;

/// <summary>One step of a hit area: after a wait, whoever stands in one of its boxes is hit.</summary>
public class G_RangeInfo
{
    public BoxCollider[] m_arrayRange = [];

    /// <summary>Seconds since the step before.</summary>
    public float m_fDelay;
}

/// <summary>
/// The area that a skill hits, in steps. Helpers of one skill, and casts that follow each other quickly, share it: each
/// has a run of its own, and all of them look where the area lies by now.
/// </summary>
public class G_RangeDetector : G_Object
{
    /// <summary>Seconds from the last step to the end, in which effects fade out.</summary>
    const float m_fFadeTime = 2;

    public G_RangeInfo[] m_arrayRangeInfos = [];

    readonly List<BoxCollider> m_vTouched = [];

    /// <param name="vNotifyEnd">Called after the skill has heard of the end.</param>
    public void ResetRange(G_UnitBase vSender, G_SkillBase vSkillBase, Action? vNotifyEnd) =>
        // On the skill, not here: another one may take this object and put it aside.
        vSkillBase.StartRoutine(StartRangeDetector(vSender, vSkillBase, vNotifyEnd));

    IEnumerator StartRangeDetector(G_UnitBase vSender, G_SkillBase vSkillBase, Action? vNotifyEnd)
    {
        for (int i = 0; i < m_arrayRangeInfos.Length; i++)
        {
            // A step without a delay hits at once, as missiles do when they land.
            if (m_arrayRangeInfos[i].m_fDelay > 0)
                yield return Wait.Seconds(m_arrayRangeInfos[i].m_fDelay);
            if (i == 0 && vSkillBase.a_vSkillData!.a_eType == GT_SkillType.Range)
                G_GameMGR.a_vGameSceneCtrl?.OnCameraShake(vSkillBase.a_vSkillShapeData!.a_fCamShakePower, vSkillBase.a_vSkillShapeData.a_fCamShakeTime, 0);
            vSkillBase.OnNotifyDetectedUnit(GetDetectedUnits(i, vSender, vSkillBase.a_vSkillData!.a_bIsSingle));
        }
        yield return Wait.Seconds(m_fFadeTime);
        vSkillBase.OnNotifyDetectorEnd();
        vNotifyEnd?.Invoke();
    }

    /// <summary>Everybody on the other side who stands in the boxes of a step, the dead who still lie there too.</summary>
    /// <param name="bSingle">Only the first.</param>
    public List<G_UnitBase> GetDetectedUnits(int iStep, G_UnitBase vSender, bool bSingle)
    {
        var vDetected = new List<G_UnitBase>();
        var eTarget = vSender.GetTargetUnitType();
        foreach (var vRange in m_arrayRangeInfos[iStep].m_arrayRange)
        {
            Physics.OverlapBox(vRange.Object.Position, vRange.WorldExtents, vRange.Object.Rotation, GetLayerMask(nameof(GT_LayerType.MainObject)), m_vTouched);
            foreach (var vTouched in m_vTouched)
            {
                if (vTouched.GetComponent<G_UnitBase>() is not { } vUnit || vUnit == vSender || vUnit.a_eTeamType != eTarget || vDetected.Contains(vUnit))
                    continue;
                vDetected.Add(vUnit);
                if (bSingle)
                    return vDetected;
            }
        }
        return vDetected;
    }
}
