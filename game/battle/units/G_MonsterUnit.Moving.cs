namespace Lanternfall;

// Roams until it is woken, then chases the character; a dash of the character drags along who stands near.
public partial class G_MonsterUnit
{
    /// <summary>How near the character has to come to wake it.</summary>
    const float m_fAgroRange = 4.5f;
    const float m_fDashFollowDistance = 5, m_fDashFollowSpeed = 70;

    // Seconds.
    const float m_fAgroTime = 0.2f, m_fPatrolTime = 1.5f;

    /// <summary>Chases and attacks the character.</summary>
    protected bool m_bAggressive;
    protected float m_fAgroTimer, m_fPatrolTimer;
    protected Vector3 m_vSpawnOriginPos;

    /// <summary>Where it roams to. The middle of the world until the first place is drawn.</summary>
    protected Vector3 m_vAgroTargetPos;
    protected bool m_bPatrolArrive;

    /// <summary>Keeps those who are dragged along from standing on one spot.</summary>
    protected Vector3 m_vDashFollowRandomAnchor;
    protected Vector3 m_vDashFollowAnchorRight = new(3, 0, 0), m_vDashFollowAnchorLeft = new(-3, 0, 0);

    public bool a_bAggressive => m_bAggressive;

    /// <summary>For the skill that wakes all monsters.</summary>
    public void SetAggressiveState(bool bState)
    {
        m_bAggressive = bState;
        if (bState)
            m_vAggressiveVFX.PlayParticle();
        else
            m_vAggressiveVFX.StopParticle();
    }

    void UpdateAggression()
    {
        if (m_bAggressive)
            return;
        if (Due(ref m_fAgroTimer, m_fAgroTime))
            LookForTarget();
        if (!Due(ref m_fPatrolTimer, m_fPatrolTime))
            return;
        float fWay = 0.8f * Chance.Range(-1.5f, 1.5f);
        m_vAgroTargetPos = new Vector3(m_vSpawnOriginPos.X + fWay, Object.Position.Y, m_vSpawnOriginPos.Z + fWay);
        m_bPatrolArrive = false;
    }

    void LookForTarget()
    {
        if (!IsTargetExist())
            return;
        if (Vector3.Distance(Object.Position, m_vTarget!.Object.Position) < m_fAgroRange)
        {
            m_bAggressive = true;
            CheckUpdateState();
        }
        else if (m_eState != GT_STATE.MOVE && !m_bPatrolArrive)
        {
            SetState(GT_STATE.MOVE);
        }
    }

    protected override void CheckUpdateState()
    {
        if (m_bAggressive)
            base.CheckUpdateState();
    }

    protected override void UpdateMovePos()
    {
        if (m_eMonsterType == GT_MonsterType.Boss && G_GameFieldMGR.a_instance.GetBossSpawnState())
            return;
        if (G_GameFieldMGR.a_vCharUnit is { m_eState: GT_STATE.DASH_MOVE } vCharacter)
            FollowDash(vCharacter);
        else if (m_bAggressive)
            base.UpdateMovePos();
        else
            UpdatePatrolPos();
    }

    void FollowDash(G_CharacterUnit vCharacter)
    {
        var vPlace = vCharacter.Object.Position;
        if (!m_bAlive || Vector3.Distance(Object.Position, vPlace) > m_fDashFollowDistance)
            return;
        var vAhead = vCharacter.a_eDirection == GT_Direction.Right ? m_vDashFollowAnchorRight : m_vDashFollowAnchorLeft;
        // Spread over the ground, at its height.
        var vBeside = new Vector3(m_vDashFollowRandomAnchor.X, 0, m_vDashFollowRandomAnchor.Y);
        Object.Position = Object.Position.Towards(vPlace + vAhead + vBeside, m_fDashFollowSpeed * Time.FixedStep);
    }

    void UpdatePatrolPos()
    {
        if (!IsTargetExist())
        {
            SetState(GT_STATE.IDLE);
            return;
        }
        SetTargetDirection(m_vAgroTargetPos);
        if (Vector3.Distance(WalkTo(m_vAgroTargetPos), m_vAgroTargetPos) > 0.05f || m_bPatrolArrive)
            return;
        SetState(GT_STATE.IDLE);
        m_bPatrolArrive = true;
    }
}
