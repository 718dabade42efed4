namespace Lanternfall;

public abstract partial class G_UnitBase
{
    /// <summary>A new swing may start.</summary>
    protected bool m_bAttackable = true;

    /// <summary>Seconds until it may.</summary>
    protected float m_fAttackTimer;

    /// <summary>The share of a swing after which it hits.</summary>
    protected float m_fAttackTiming = 0.6f;

    /// <summary>Seconds between swings, at attack speed 1.</summary>
    protected float m_fAttackCoolTime = 0.3f;

    /// <summary>World units.</summary>
    protected float m_fAttackRange = 1;
    protected float m_fBonusAttackRange;

    /// <summary>Swings a second.</summary>
    protected float m_fAttackSpeed = 1;
    public float a_fAttackSpeed => m_fAttackSpeed;

    public bool IsTargetExist() => m_vTarget != null && m_vTarget.m_bAlive;

    public bool IsAttackable() => IsInReach(m_vTarget);

    protected bool IsInReach(G_UnitBase? vUnit)
    {
        float fRange = m_fAttackRange + m_fBonusAttackRange;
        return vUnit != null && fRange > 0 && Vector3.Distance(Object.Position, vUnit.Object.Position) < fRange;
    }

    /// <summary>
    /// Counts to the next swing. The wait that follows a swing is the one computed when it was allowed, so the first
    /// has none.
    /// </summary>
    protected virtual void CheckTimer()
    {
        if (m_bAttackable || m_eState == GT_STATE.ATTACK)
            return;
        m_fAttackTimer -= Time.FixedStep;
        if (m_fAttackTimer > 0)
            return;
        m_bAttackable = true;
        m_fAttackTimer = m_fAttackCoolTime / m_fAttackSpeed;
    }

    protected virtual void Attack()
    {
        if (m_bAttackable)
            StartRoutine(IAttack(m_fAttackTiming, null));
    }

    /// <summary>One swing, which lasts 1 / attack speed seconds however long its motion is drawn.</summary>
    /// <param name="fTiming">The share after which it hits.</param>
    /// <param name="vOnFX">Called right before the hit.</param>
    protected virtual IEnumerator IAttack(float fTiming, Action? vOnFX)
    {
        if (!m_bAlive || !IsTargetExist() || m_eState == GT_STATE.TRANSFORM)
            yield break;
        m_bAttackable = false;
        SetTargetDirection(m_vTarget!.Object.Position);
        SetState(GT_STATE.ATTACK);
        float fTime = m_vSkeleton == null ? 0 : 1 / m_fAttackSpeed;
        if (fTime > 0)
            yield return Wait.Seconds(fTime * fTiming);
        if (!m_bAlive)
            yield break;
        vOnFX?.Invoke();
        ProcessAttack();
        if (fTime > 0)
            yield return Wait.Seconds(fTime * (1 - fTiming));
        if (m_bAlive)
            SetState(GT_STATE.IDLE);
    }

    /// <summary>The moment of the hit.</summary>
    protected virtual void ProcessAttack() { }

    public virtual void Hit(BigInteger iDamage)
    {
        if (!m_bAlive)
            return;
        m_iHP -= iDamage;
        if (m_iHP > 0)
            return;
        m_iHP = 0;
        SetState(GT_STATE.DIE);
    }
}
