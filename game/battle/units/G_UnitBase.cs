/*
 * Runs a unit as a state machine: SetState does what belongs to entering a state, OnFixedStep what
 * a state needs in each step. A swing runs in the routine IAttack, which goes back to IDLE by
 * itself. m_bInitialize, m_bAlive and m_bAIUpdate together gate the steps here, so all three must
 * be on before the state is driven. Deadly damage ends in SetState(DIE), which calls Die and so
 * clears m_bAlive.
 */
namespace Lanternfall;

/// <summary>
/// Whoever takes part in a fight. <see cref="ResetUnit"/> comes before each life, then the Init of its kind, which
/// ends by setting <see cref="m_bInitialize"/>. From then on each fixed step drives the state:
/// CREATE -> IDLE -> MOVE (to the target) -> IDLE -> ATTACK (one swing) -> IDLE … DIE.
/// </summary>
public abstract partial class G_UnitBase : G_Object
{
    public bool m_bAlive;
    public bool m_bAIUpdate;
    public G_UnitBase? m_vTarget;
    protected GT_TeamType m_eTeamType = GT_TeamType.Count;
    protected GT_UnitType m_eUnitType = GT_UnitType.Count;
    public GT_STATE m_eState;

    public BigInteger m_iHP;
    protected internal BigInteger m_iInitHp;
    protected float m_fUnitSize = 1;

    /// <summary>Mounting or getting off.</summary>
    protected bool m_bProcessTransforming;
    /// <summary>
    /// Has to be on for SKILL to last: the first step that finds it off goes back to IDLE, which
    /// also clears it.
    /// </summary>
    protected bool m_bProcessSkillMotion;

    /// <summary>Held still while its entrance is shown.</summary>
    protected bool m_bIsSpawnProduction;
    protected bool m_bInitialize;

    public GT_TeamType a_eTeamType => m_eTeamType;
    public GT_UnitType a_eUnitType => m_eUnitType;
    public float a_fUnitSize => m_fUnitSize;
    public GT_Direction a_eDirection => m_eDirection;
    public float a_fUnitAttackSpeed => m_fAttackSpeed;
    public float a_fUnitMoveSpeed => m_fMoveSpeed;
    public bool a_bAlive => m_bAlive;
    public G_UnitBase? a_vTarget { get => m_vTarget; set => m_vTarget = value; }
    public GT_STATE a_eState => m_eState;
    public bool a_bProcessTransforming => m_bProcessTransforming;

    public bool a_bAIUpdate
    {
        get => m_bAIUpdate;
        set
        {
            m_bAIUpdate = value;
            // The steps here stop while this is off, so IDLE is entered at once; otherwise a run
            // would go on being shown on the spot.
            if (!value)
                SetState(GT_STATE.IDLE);
        }
    }

    public virtual void ResetUnit()
    {
        m_bInitialize = false;
        m_eTeamType = GT_TeamType.Count;
        SetState(GT_STATE.CREATE);
        SetUnitDirection(GT_Direction.Left);
        m_vTarget = null;
        m_bAttackable = true;
        m_fAttackTimer = 0;
        m_fOrgMoveSpeed = 0;
        m_bAlive = m_bAIUpdate = false;
    }

    public virtual void Init(GT_TeamType eTeam, GT_UnitType eUnitType)
    {
        m_eTeamType = eTeam;
        m_eUnitType = eUnitType;
        m_bAlive = m_bAIUpdate = true;
        SetState(GT_STATE.CREATE);
        SetUnitDirection(GT_Direction.Left);
        // Shortens the walk, not the reach: at range 1 a draw of 0.1 lets it walk to within 0.9,
        // where the target is surely in reach.
        m_fRangeRandomDistance = Chance.Range(0, 0.15f);
    }

    protected override void OnFixedStep()
    {
        if (!m_bInitialize || !m_bAlive || !m_bAIUpdate || m_eState == GT_STATE.DIE)
            return;
        if (m_eState == GT_STATE.SKILL && !m_bProcessSkillMotion)
        {
            SetState(GT_STATE.IDLE);
            return;
        }
        CheckTimer();
        switch (m_eState)
        {
            case GT_STATE.CREATE: SetState(GT_STATE.IDLE); break;
            case GT_STATE.IDLE: CheckUpdateState(); break;
            case GT_STATE.MOVE: UpdateMovePos(); break;
            case GT_STATE.DASH_MOVE: UpdateDashPos(); break;
            case GT_STATE.KNOCKBACK: UpdateKnockBackPos(); break;
        }
    }

    /// <summary>Walks on, waits or swings.</summary>
    protected virtual void CheckUpdateState()
    {
        if (!m_bAlive || m_bIsSpawnProduction || m_bProcessTransforming)
            return;
        // Reach doesn't ask whether the target lives; IAttack does, and ends before the swing. In
        // reach but still waiting, the state stays as it is.
        if (!IsAttackable())
            SetState(IsTargetExist() && m_fMoveSpeed > 0 ? GT_STATE.MOVE : GT_STATE.IDLE);
        else if (m_bAttackable)
            Attack();
    }

    /// <summary>Only ATTACK can be entered again: it starts another swing.</summary>
    public virtual void SetState(GT_STATE eState)
    {
        // Setting the same state again neither starts its loop over nor calls Die twice.
        if (eState == m_eState && eState != GT_STATE.ATTACK)
            return;
        m_eState = eState;
        switch (eState)
        {
            case GT_STATE.IDLE:
                SetAnimation("idle", true, 1, 1, (int)m_eSkeletonTrackIndex);
                m_bProcessSkillMotion = false;
                break;
            case GT_STATE.MOVE:
                PlayRun();
                break;
            // At attack speed 2 the motion takes 0.5 seconds, as long as IAttack waits in all;
            // with a timing of 0.6 the hit comes at 0.3.
            case GT_STATE.ATTACK:
                // The character's swings are a combo of their own.
                if (m_eUnitType != GT_UnitType.Character)
                    SetAnimation("atk", false, m_fAttackSpeed, 1, (int)m_eSkeletonTrackIndex);
                break;
            // The motion comes first, because a monster's Die waits for the length of what plays
            // on track 0 before it gives the body back.
            case GT_STATE.DIE:
                SetAnimation("die", false, 1, 1, (int)m_eSkeletonTrackIndex);
                Die(false);
                break;
            case GT_STATE.DASH_READY:
                StartRoutine(Dash());
                break;
            case GT_STATE.DASH_MOVE:
                SetDashDestination();
                // X is 0 without a target: the speed then stays, and the next UpdateDashPos goes
                // to IDLE.
                if (m_vDesDashPos.X != 0)
                    SpeedUp(G_Constant.m_fDashMoveSpeed);
                break;
            // The push goes against the facing: a unit that looks right is moved to a smaller X.
            case GT_STATE.KNOCKBACK:
                SetKnockbackDestination();
                SpeedUp(G_Constant.m_fKnockbackSpeed);
                break;
        }
    }

    protected virtual void Die(bool bForce) => m_bAlive = false;

    /// <summary>
    /// A unit without a side gets Count, which is neither team.
    /// </summary>
    public virtual GT_TeamType GetTargetUnitType() => m_eTeamType switch
    {
        GT_TeamType.Alliance => GT_TeamType.Enemy,
        GT_TeamType.Enemy => GT_TeamType.Alliance,
        _ => GT_TeamType.Count,
    };

    public override string ToString() => $"{base.ToString()}, {m_eState}";
}
