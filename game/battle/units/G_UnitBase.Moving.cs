namespace Lanternfall;

public abstract partial class G_UnitBase
{
    /// <summary>A dash looks for somebody at least that far away.</summary>
    const float m_fDashMinDistance = 8;

    /// <summary>The stage ends that far from its middle: a dash that finds nobody turns round before.</summary>
    const float m_fStageEnd = 9;

    /// <summary>World units a second.</summary>
    protected float m_fMoveSpeed = 1;

    /// <summary>The speed before a dash or a push; 0 for none.</summary>
    protected float m_fOrgMoveSpeed;

    /// <summary>Walking stops that much nearer to the target, so that those who chase the same one don't pile up.</summary>
    protected float m_fRangeRandomDistance;
    protected Vector3 m_vDesDashPos;
    protected Vector3 m_vDesKnockbackPos;

    protected virtual void UpdateMovePos()
    {
        if (!m_bAlive || m_eState == GT_STATE.SKILL)
            return;
        if (!IsTargetExist())
        {
            SetState(GT_STATE.IDLE);
            return;
        }
        var vTarget = m_vTarget!.Object.Position;
        SetTargetDirection(vTarget);
        var vPosition = WalkTo(vTarget);
        if (Vector3.Distance(vPosition, vTarget) < m_fAttackRange + m_fBonusAttackRange - m_fRangeRandomDistance)
            CheckUpdateState();
    }

    /// <returns>Where that leads in this step.</returns>
    protected Vector3 WalkTo(Vector3 vGoal) =>
        Object.Position = Object.Position.Towards(vGoal, m_fMoveSpeed * Time.FixedStep);

    /// <summary>Runs before a dash.</summary>
    protected virtual IEnumerator Dash()
    {
        yield return null;
    }

    protected virtual void UpdateDashPos()
    {
        if (!m_bAlive)
            return;
        if (!IsTargetExist())
            SetState(GT_STATE.IDLE);
        else if (Arrived(WalkTo(m_vDesDashPos), m_vDesDashPos))
            StopDash();
    }

    protected virtual void StopDash() => SetState(GT_STATE.MOVE);

    protected virtual void UpdateKnockBackPos()
    {
        if (Arrived(WalkTo(m_vDesKnockbackPos), m_vDesKnockbackPos))
            SetState(GT_STATE.MOVE);
    }

    static bool Arrived(Vector3 vPosition, Vector3 vGoal) => Vector3.DistanceSquared(vPosition, vGoal) < 1e-10f;

    void SpeedUp(float fSpeed)
    {
        m_fOrgMoveSpeed = m_fMoveSpeed;
        m_fMoveSpeed = fSpeed;
    }

    /// <summary>One step past the place to which the dash leads; zero without a target.</summary>
    protected void SetDashDestination()
    {
        m_vDesDashPos = default;
        if (!IsTargetExist())
            return;
        var vTarget = m_vTarget!.Object.Position;
        float fX = vTarget.X;
        if (G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage)
        {
            float fOwnX = Object.Position.X;
            fX = FindDashX();
            SetUnitDirection(fX > fOwnX ? GT_Direction.Right : GT_Direction.Left);
        }
        m_vDesDashPos = vTarget with { X = fX + (m_eDirection == GT_Direction.Right ? 1 : -1) };
    }

    /// <summary>The nearest of the far enemies; without one, the wider side of the stage.</summary>
    float FindDashX()
    {
        const float fNobody = 900;
        var vPosition = Object.Position;
        float fX = 0, fNearest = fNobody;
        foreach (var vEnemy in G_GameFieldMGR.a_instance.m_vEnemyList)
        {
            if (vEnemy == null || !vEnemy.m_bAlive)
                continue;
            var vPlace = vEnemy.Object.Position;
            float fDistance = Vector3.Distance(vPosition, vPlace);
            if (fDistance >= m_fDashMinDistance && fDistance <= fNearest)
                (fNearest, fX) = (fDistance, vPlace.X);
        }
        if (fNearest < fNobody)
            return fX;
        return vPosition.X + 7 >= m_fStageEnd ? vPosition.X - 6 : vPosition.X - 7 <= -m_fStageEnd ? vPosition.X + 6 : vPosition.X;
    }

    protected void SetKnockbackDestination() =>
        m_vDesKnockbackPos = Object.Position
            + new Vector3(m_eDirection == GT_Direction.Right ? -G_Constant.m_fKnockbackDistance : G_Constant.m_fKnockbackDistance, 0, 0);
}
