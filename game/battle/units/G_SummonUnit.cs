namespace Lanternfall;

/// <summary>
/// Called by a skill, for which it fights with that skill's own hit area until its time is over. Some are bodies out
/// of a pool, others nothing but an effect.
/// </summary>
public class G_SummonUnit : G_UnitBase
{
    public enum GT_SummonType { None, Skill, Unit, Count }

    /// <summary>How the level row of a skill names what its units do.</summary>
    const int m_iTargetOfCaster = 1, m_iRandomTarget = 2, m_iEndsWithAttack = 1;

    /// <summary>Seconds before its end at which it begins to fade.</summary>
    const float m_fHideTime = 0.3f;

    protected bool m_bSummonComplete;
    protected float m_fLifeTimer;

    /// <summary>Off when it has done the one thing it came for: it waits for the hits of that.</summary>
    protected bool m_bAttackFlag = true;
    protected bool m_bHideStart;
    protected GT_SummonType m_eSummonType;
    protected G_SkillBase? m_vSkillBase;
    protected G_PlayParticle? m_vPlayParticle;

    /// <summary>Gives the unit back to the field.</summary>
    public Action? a_vNotfiyReturn { get; set; }
    public GT_SummonType a_eSummonType => m_eSummonType;

    public void ResetSummonUnit()
    {
        ResetUnit();
        m_vSkillBase = null;
        m_eSummonType = GT_SummonType.None;
        m_fLifeTimer = 0;
        m_bSummonComplete = false;
        m_bAttackFlag = true;
        m_vPlayParticle = null;
        m_bHideStart = false;
    }

    public void InitSummonUnit(GT_TeamType eTeam, G_SkillBase vSkillBase, Action? vNotifyReturn)
    {
        Init(eTeam, GT_UnitType.Summons);
        m_vSkillBase = vSkillBase;
        a_vNotfiyReturn = vNotifyReturn;
        var vLevel = vSkillBase.a_vLevelData!;
        m_eSummonType = (GT_SummonType)vLevel.a_iSummonType;
        m_bSummonComplete = true;
        m_fLifeTimer = vLevel.a_fLifeTime;
        if (Row<G_MonsterStatusData>(vLevel.a_iUnitStatusID) is { } vStatus)
        {
            m_fAttackCoolTime = vStatus.a_fAttackCoolTime;
            m_fAttackRange = vStatus.a_fAttackRange;
            m_fAttackSpeed = vStatus.a_fAttackSpeed;
            m_fMoveSpeed = vStatus.a_fMoveSpeed;
        }
        if (m_eSummonType == GT_SummonType.Unit)
        {
            InitShape(vSkillBase.a_vSkillShapeData!.a_strSummonFxID);
            StartRoutine(IShowHide(true));
        }
        else
        {
            m_vPlayParticle = GetComponent<G_PlayParticle>();
            if (m_vPlayParticle != null)
                m_vPlayParticle.PlayParticle();
        }
        m_bInitialize = true;
    }

    protected override void OnFixedStep()
    {
        if (!m_bAttackFlag)
            return;
        if (m_bSummonComplete && UpdateLifeTime())
            return;
        if (!m_bInitialize)
            return;
        if (!IsTargetExist())
            m_vTarget = FindTarget();
        base.OnFixedStep();
    }

    /// <returns>True at its end.</returns>
    bool UpdateLifeTime()
    {
        m_fLifeTimer -= Time.FixedStep;
        if (m_fLifeTimer <= m_fHideTime && !m_bHideStart)
        {
            m_bHideStart = true;
            StartRoutine(IShowHide(false));
        }
        if (m_fLifeTimer > 0)
            return false;
        m_fLifeTimer = 0;
        OnSummonEnd();
        return true;
    }

    G_UnitBase? FindTarget()
    {
        if (m_vSkillBase == null || m_vSkillBase.a_vCharacter is not { } vCaster || vCaster == null)
            return null;
        return m_vSkillBase.a_vLevelData!.a_iSummonAIType switch
        {
            m_iRandomTarget => G_GameFieldMGR.a_instance.GetTargetEnemy(Object.Position, vCaster.GetTargetUnitType(), true),
            m_iTargetOfCaster => vCaster.m_vTarget,
            _ => null,
        };
    }

    public override void SetState(GT_STATE eState)
    {
        if (m_eSummonType == GT_SummonType.Unit)
            base.SetState(eState);
        else
            m_eState = eState;
    }

    protected override void ProcessAttack()
    {
        if (!m_bAttackFlag || m_vSkillBase == null)
            return;
        bool bLast = m_vSkillBase.a_vLevelData!.a_iSummonDestroyType == m_iEndsWithAttack;
        m_vSkillBase.CreateRangeDetector(Object.Position, bLast ? OnSummonEnd : null);
        if (!bLast)
            return;
        if (m_vPlayParticle != null)
            m_vPlayParticle.StopParticle();
        m_bAttackFlag = false;
    }

    public void OnSummonEnd()
    {
        if (!m_bAlive)
            return;
        // First, since whoever hears of it may give the unit its next life.
        m_bAlive = false;
        if (m_vSkillBase != null)
            m_vSkillBase.OnNotifySummonEnd(this);
    }
}
