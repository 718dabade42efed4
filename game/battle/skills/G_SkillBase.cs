namespace Lanternfall;

/// <summary>
/// One use of a skill. It shows the effect, places the area that it hits and tells the caster whom that has found. A
/// missile flies to its target first; helpers bring the area to whom they attack. Then it ends itself: its object goes,
/// effect and area wait for the next use.
/// </summary>
public partial class G_SkillBase : G_Object
{
    /// <summary>So near to its target a missile lands, in units of the world.</summary>
    const float m_fLandingDistance = 0.3f;

    /// <summary>Seconds from the use until the helpers come, and until the effect of a buff is over.</summary>
    const float m_fSummonDelay = 1, m_fBuffTime = 4.5f;

    protected G_CharacterUnit? m_vCharacter;
    protected G_UnitBase? m_vTargetUnit;
    protected List<G_SummonUnit>? m_vSummonUnits;
    protected G_SkillData? m_vSkillData;
    protected G_SkillShapeData? m_vSkillShapeData;
    protected G_SkillLevelData? m_vLevelData;
    protected Action? m_vNotfiyEnd;

    /// <summary>The area lies in its place, so nothing flies any more.</summary>
    protected bool m_bDetectorInvoke;
    protected bool m_bInit;
    protected GT_SkillType m_eSkillType;

    public G_SkillData? a_vSkillData => m_vSkillData;
    public G_SkillShapeData? a_vSkillShapeData => m_vSkillShapeData;
    public G_SkillLevelData? a_vLevelData => m_vLevelData;
    public G_CharacterUnit? a_vCharacter => m_vCharacter;

    public void ClearSkill()
    {
        m_vCharacter = null;
        m_vSkillData = null;
        m_vSkillShapeData = null;
        m_vLevelData = null;
        m_bInit = m_bDetectorInvoke = false;
        m_eSkillType = GT_SkillType.Count;
    }

    public virtual void ResetSkill(G_CharacterUnit vCharacter, G_SkillData vSkill, G_SkillShapeData vShape, G_SkillLevelData vLevel, Action? vNotifyEnd)
    {
        (m_vCharacter, m_vSkillData, m_vSkillShapeData, m_vLevelData, m_vNotfiyEnd) = (vCharacter, vSkill, vShape, vLevel, vNotifyEnd);
        m_eSkillType = vSkill.a_eType;
        switch (m_eSkillType)
        {
            case GT_SkillType.Range:
                CreateUseFX();
                CreateRangeDetector(Object.Position, null);
                break;
            case GT_SkillType.Shoot:
                CreateUseFX();
                CreateShootFX();
                m_vTargetUnit = vCharacter.m_vTarget;
                break;
            case GT_SkillType.Summon:
                CreateUseFX();
                CallAfter(m_fSummonDelay, () => m_vSummonUnits = G_GameFieldMGR.a_instance.CreateSummonUnits(this));
                break;
            case GT_SkillType.Buff:
                CreateUseFX();
                CallAfter(m_fBuffTime, OnSkillEnd);
                break;
        }
        m_bInit = true;
    }

    protected override void OnFixedStep()
    {
        if (m_bInit && m_eSkillType == GT_SkillType.Shoot && !m_bDetectorInvoke && Fly(m_vLevelData!.a_fSpeed * Time.FixedStep))
            CreateRangeDetector(Object.Position, null);
    }

    /// <returns>True where it lands: at its target, or wherever it is when that has died.</returns>
    bool Fly(float fDistance)
    {
        if (m_vTargetUnit == null || !m_vTargetUnit.m_bAlive)
            return true;
        var vGoal = m_vTargetUnit.Object.Position;
        Object.Position = Object.Position.Towards(vGoal, fDistance);
        return Vector3.Distance(Object.Position, vGoal) < m_fLandingDistance;
    }

    /// <summary>Places the area that the skill hits; helpers do so for each of their attacks.</summary>
    /// <param name="vNotifyEnd">Called some time after the last hit.</param>
    public void CreateRangeDetector(Vector3 vPosition, Action? vNotifyEnd)
    {
        m_bDetectorInvoke = true;
        m_vRangeDetectorObj = TakeFromPool(m_vSkillShapeData!.a_strRangeDetectorID, G_Constant.m_strRangeDetectorPath);
        if (m_vRangeDetectorObj != null)
        {
            m_vRangeDetectorObj.Position = vPosition;
            m_vRangeDetectorObj.GetComponent<G_RangeDetector>()?.ResetRange(m_vCharacter!, this, vNotifyEnd);
        }
        if (m_vShootParticle != null)
            m_vShootParticle.StopParticle();
    }

    /// <summary>A step of the area has found these.</summary>
    public void OnNotifyDetectedUnit(List<G_UnitBase>? vDetected)
    {
        if (vDetected is not { Count: > 0 } || m_vCharacter == null)
            return;
        foreach (var vUnit in vDetected)
            CreateHitFX(vUnit);
        m_vCharacter.NotifySkillHit(this, vDetected);
    }

    /// <summary>With helpers that was only the end of one of their attacks.</summary>
    public void OnNotifyDetectorEnd()
    {
        if (m_eSkillType != GT_SkillType.Summon)
            OnSkillEnd();
    }

    public void OnNotifySummonEnd(G_SummonUnit vUnit)
    {
        if (m_vSummonUnits is null)
            return;
        m_vSummonUnits.Remove(vUnit);
        vUnit.a_vNotfiyReturn?.Invoke();
        if (m_vSummonUnits.Count == 0)
            OnSkillEnd();
    }

    public void OnSkillEnd()
    {
        m_vNotfiyEnd?.Invoke();
        ReturnToPool(m_vUseFX);
        ReturnToPool(m_vRangeDetectorObj);
        Object.Destroy();
    }
}
