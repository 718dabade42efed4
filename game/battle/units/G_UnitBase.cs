namespace Lanternfall;

/// <summary>
/// Whoever takes part in a fight. A state machine runs on each fixed step: CREATE, IDLE, MOVE to the target, ATTACK
/// in swings, DIE; the kinds of units override parts of it.
/// <see cref="ResetUnit"/> before each new life, then the kind's own Init, which ends by setting
/// <see cref="m_bInitialize"/>.
/// </summary>
public abstract partial class G_UnitBase : G_Object
{
    public bool m_bAlive;
    public bool m_bAIUpdate;
    public G_UnitBase? m_vTarget;
    protected GT_Direction m_eDirection = GT_Direction.Right;
    protected GT_TeamType m_eTeamType = GT_TeamType.Count;
    protected GT_UnitType m_eUnitType = GT_UnitType.Count;

    /// <summary>Speed of the body's motions before a dash.</summary>
    protected float m_fOrgTimescale;

    /// <summary>A new swing may start.</summary>
    protected bool m_bAttackable = true;

    /// <summary>Seconds until the next swing may start.</summary>
    protected float m_fAttackTimer;
    protected BigInteger m_iInitHp;
    protected float m_fBonusAttackRange;

    /// <summary>Where the body plays what its states ask for.</summary>
    protected GT_SkeletonTrackIndex m_eSkeletonTrackIndex;

    /// <summary>Walking stops that much nearer to the target, so that those who chase the same one don't pile up.</summary>
    protected float m_fRangeRandomDistance;

    /// <summary>Before a dash or a push; 0 for none.</summary>
    protected float m_fOrgMoveSpeed;
    protected Vector3 m_vDesDashPos;
    protected Vector3 m_vDesKnockbackPos;

    /// <summary>Mounting or dismounting.</summary>
    protected bool m_bProcessTransforming;
    protected bool m_bProcessSkillMotion;

    /// <summary>Held still while its entrance is shown.</summary>
    protected bool m_bIsSpawnProduction;
    protected bool m_bInitialize;

    /// <summary>Turned with the facing.</summary>
    protected SceneObject? m_vUnitAnchor;
    protected Figure? m_vSkeleton;
    protected SceneObject? m_vShadowObj;

    public GT_STATE m_eState;
    public BigInteger m_iHP;

    /// <summary>The share of a swing after which it hits.</summary>
    protected float m_fAttackTiming = 0.6f;

    /// <summary>Seconds between swings, at attack speed 1.</summary>
    protected float m_fAttackCoolTime = 0.3f;

    /// <summary>World units.</summary>
    protected float m_fAttackRange = 1;

    /// <summary>Swings a second.</summary>
    protected float m_fAttackSpeed = 1;

    /// <summary>World units a second.</summary>
    protected float m_fMoveSpeed = 1;
    protected float m_fUnitSize = 1;
    protected float m_fCharRunAniAccel = 0.4f;
    protected float m_fMonsterRunAniAccel = 0.1f;
    protected float m_fPetRunAniAccel = 1;

    protected Vector3 m_vRightRot = new(20, 0, 0);
    protected Vector3 m_vLeftRot = new(-20, 180, 0);
    protected Vector3 m_vRightRotShadow = new(-20, 0, 0);
    protected Vector3 m_vLeftRotShadow = new(20, 0, 0);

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
            if (!value)
                SetState(GT_STATE.IDLE);
        }
    }

    public virtual void ResetUnit() { }
    public virtual void Init(GT_TeamType eTeam, GT_UnitType eUnitType) { }
    public virtual void InitShape(string strShape) { }
    protected virtual void CheckTimer() { }
    protected virtual void CheckUpdateState() { }
    protected virtual void UpdateMovePos() { }
    protected virtual void UpdateDashPos() { }
    protected virtual void UpdateKnockBackPos() { }
    public virtual void SetState(GT_STATE eState) { }
    protected virtual IEnumerator Dash() { yield break; }
    protected virtual void StopDash() { }
    protected virtual void Attack() { }
    protected virtual IEnumerator IAttack(float fTiming, Action? vOnFX) { yield break; }
    protected virtual void ProcessAttack() { }
    public virtual void Hit(BigInteger iDamage) { }
    protected virtual IEnumerator IShowHide(bool bShow) { yield break; }
    protected virtual void Die(bool bForce) { }
    public virtual GT_TeamType GetTargetUnitType() => GT_TeamType.Count;
    public virtual void SetUnitDirection(GT_Direction eDirection) { }
    protected virtual void SetAnimation(string strName, bool bLoop, float fSpeed, float fAccel, int iTrack) { }

    public bool IsAttackable() => false;
    public bool IsTargetExist() => false;
    public void SetTargetDirection(Vector3 vPosition) { }
}
