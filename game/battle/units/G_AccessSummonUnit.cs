/*
 * Lets a companion copy the character's target and hit the monsters around itself.
 * InitAccessSummonUnit must run first: it takes over the character's speeds, builds the figure and
 * listens to its events, and until then OnFixedStep does nothing. Attack starts IAttack, which
 * only turns the unit and enters ATTACK; the damage comes later, when an event of the "atk" motion
 * reaches HandleSkeletonEvent. From there CheckAttackFinish waits for the motion to end and
 * FinishAttack returns to IDLE. SummonEnd closes the visit and reports it.
 */
namespace Lanternfall;

/// <summary>A companion that comes into view with a camera ride and strikes what the character strikes.</summary>
public class G_AccessSummonUnit : G_UnitBase
{
    /// <summary>
    /// Motions are played on this one track, and events from other tracks are ignored.
    /// </summary>
    const int m_iTrack = (int)GT_SkeletonTrackIndex.SummonAccess;

    /// <summary>
    /// The swing being waited for; null between swings.
    /// </summary>
    protected FigureEntry? m_vTrackEntry;
    protected Routine? m_enumeratorCheckAnimationEnd;
    protected Action? m_vNotifyReturn;
    protected bool m_bSummonComplete;
    protected G_PlayParticle m_vSpawnVFX;
    protected G_PlayParticle m_vFinishVFX;
    protected G_PlayParticle m_vDashVFX;
    protected SceneObject m_vDustSizeAnchor;
    protected float m_fDustBaseSize = 1;

    /// <summary>Speed of the body's motions before the first dash; 0 for none.</summary>
    protected float m_fOrgTimescale;

    static G_UnitBase? a_vCharacterTarget => G_GameFieldMGR.a_vCharUnit is { } vCharacter ? vCharacter.m_vTarget : null;

    public void ResetAccessSummonUnit()
    {
        ResetUnit();
        m_bSummonComplete = false;
        ForgetSwing();
        m_vDashVFX.StopParticle();
    }

    /// <param name="strAttachmentName">Its figure.</param>
    public void InitAccessSummonUnit(string strAttachmentName, Action? vNotifyReturn)
    {
        // Passing null keeps the callback of an earlier call.
        m_vNotifyReturn = vNotifyReturn ?? m_vNotifyReturn;
        m_bAlive = true;
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
        {
            // Scaled by size, so a status speed of 4 at size 1.5 gives 6.
            m_fMoveSpeed = vStatus.m_fMoveSpeed * m_fUnitSize;
            m_fAttackSpeed = vStatus.m_fAttackSpeed;
        }
        InitShape(strAttachmentName);
        m_vSkeleton!.Object.SetActive(false);
        m_vSkeleton.Object.LocalScale = m_vDashVFX.Object.LocalScale = new Vector3(m_fUnitSize);
        m_vDustSizeAnchor.LocalScale = new Vector3(m_fDustBaseSize * m_fUnitSize);
        m_vDustSizeAnchor.LocalPosition = new Vector3(0, 0, 0.182f);
        m_vSkeleton.Happened += HandleSkeletonEvent;
        m_bSummonComplete = true;
    }

    protected override void OnFixedStep()
    {
        if (!m_bAlive || !m_bSummonComplete)
            return;
        // The character's choice wins: a target of its own is dropped as soon as the two differ,
        // and is null when the character has none.
        if (!IsTargetExist() || m_vTarget != a_vCharacterTarget)
            m_vTarget = a_vCharacterTarget;
        base.OnFixedStep();
    }

    protected override void Attack()
    {
        if (m_bAttackable)
            StartRoutine(IAttack(0, null));
    }

    protected override IEnumerator IAttack(float fTiming, Action? vOnFX)
    {
        if (!m_bAlive || !IsTargetExist() || m_eState is GT_STATE.ATTACK or GT_STATE.TRANSFORM)
            yield break;
        m_bAttackable = false;
        SetTargetDirection(m_vTarget!.Object.Position);
        SetState(GT_STATE.ATTACK);
    }

    protected void HandleSkeletonEvent(FigureEntry vEntry, FigureEvent vEvent)
    {
        if (vEntry.Track != m_iTrack || m_eState != GT_STATE.ATTACK || vEntry.Motion != "atk")
            return;
        if (vEvent.Name == G_Constant.SKELETON_EVENT_RIDING_ATTACK)
        {
            m_vTrackEntry ??= vEntry;
            ProcessAttack();
            // Each attack event in the motion hits again, but one waiting routine is enough for
            // them all.
            if (m_enumeratorCheckAnimationEnd is null or { Ended: true })
                m_enumeratorCheckAnimationEnd = StartRoutine(CheckAttackFinish(FinishAttack));
        }
        else if (vEvent.Name == G_Constant.SKELETON_EVENT_ATTACK_END)
        {
            // First tries the character's current target; the same test is then repeated on the
            // result, and only a second failure ends the swing.
            if (!IsTargetExist() || !IsAttackable())
                m_vTarget = a_vCharacterTarget;
            if (!IsTargetExist() || !IsAttackable())
                FinishAttack();
            else
                SetTargetDirection(m_vTarget!.Object.Position);
        }
    }

    protected override void ProcessAttack()
    {
        var vHit = G_GameFieldMGR.a_instance.GetNearbyEnemys(GetTargetUnitType(), Object.Position, m_fBonusAttackRange + m_fAttackRange, 0);
        foreach (var vUnit in vHit ?? [])
        {
            if (vUnit is not G_MonsterUnit { Alive: true } vMonster)
                continue;
            if (vMonster.m_bAlive)
                G_SoundManager.a_instance.PlayOnGame("DAMAGE_SOUND", true);
            // A fixed damage of 1, not worked out from any status.
            vMonster.Hit(1, true);
        }
    }

    IEnumerator CheckAttackFinish(Action vOnFinished)
    {
        while (m_vTrackEntry is { Complete: false, Motion: "atk" })
            yield return null;
        vOnFinished();
    }

    void FinishAttack()
    {
        ForgetSwing();
        if (m_bAlive)
            SetState(GT_STATE.IDLE);
    }

    /// <summary>
    /// The entry must become null, because the handler fills it with ??=. A finished entry left
    /// here would make the next CheckAttackFinish end at once.
    /// </summary>
    void ForgetSwing()
    {
        StopRoutine(m_enumeratorCheckAnimationEnd);
        m_enumeratorCheckAnimationEnd = null;
        m_vTrackEntry = null;
    }

    /// <summary>
    /// Stands idle for 0.35 seconds in two waits, then runs with the motion at five times its
    /// speed.
    /// </summary>
    protected override IEnumerator Dash()
    {
        if (m_vSkeleton == null || m_vTarget == null)
        {
            SetState(GT_STATE.IDLE);
            yield break;
        }
        SetAnimation("idle", true, 1, 1, m_iTrack);
        yield return Wait.Seconds(0.05f);
        // Stored just once, before the speed becomes 5, so a later dash can't save the raised
        // value as the normal one.
        if (m_fOrgTimescale == 0)
            m_fOrgTimescale = m_vSkeleton.TimeScale;
        yield return Wait.Seconds(0.3f);
        // The target may have gone during the waits.
        if (m_vTarget != null)
            SetTargetDirection(m_vTarget.Object.Position);
        m_vSkeleton.Play(m_iTrack, "run", true);
        m_vSkeleton.TimeScale = 5;
        SetState(GT_STATE.DASH_MOVE);
        m_vDashVFX.PlayParticle();
    }

    public override void SetState(GT_STATE eState)
    {
        // However a dash ends, its effect and speed end here. This comes before base.SetState, so
        // a speed set in there is not overwritten.
        if (eState != GT_STATE.DASH_MOVE)
        {
            m_vDashVFX.StopParticle();
            if (m_vSkeleton != null && m_fOrgTimescale > 0)
                m_vSkeleton.TimeScale = m_fOrgTimescale;
        }
        base.SetState(eState);
        m_vDustSizeAnchor.SetActive(eState is GT_STATE.DASH_MOVE or GT_STATE.MOVE);
    }

    /// <summary>
    /// The iTrack argument is ignored in favour of the unit's own track.
    /// </summary>
    protected override void SetAnimation(string strName, bool bLoop, float fSpeed, float fAccel, int iTrack)
    {
        if (m_vSkeleton == null)
            return;
        m_vSkeleton.Play(m_iTrack, strName, bLoop);
        m_vSkeleton.TimeScale = fSpeed * fAccel;
    }

    public void Show() => ShowBody(true);
    public void Hide() => ShowBody(false);

    /// <summary>
    /// Needs the figure to exist, so call it only after InitAccessSummonUnit.
    /// </summary>
    void ShowBody(bool bShow)
    {
        m_vSkeleton!.Object.SetActive(bShow);
        m_vDustSizeAnchor.SetActive(bShow);
    }

    public void PlayStartParticle() => m_vSpawnVFX.PlayParticle();
    public void PlayFinishParticle() => m_vFinishVFX.PlayParticle();

    public void SummonEnd()
    {
        if (!m_bAlive)
            return;
        // Cleared before the callback, so a call to SummonEnd from within it returns early and the
        // end is reported once.
        m_bAlive = false;
        m_vNotifyReturn?.Invoke();
    }
}
