namespace Lanternfall;

public partial class G_CharacterUnit
{
    protected G_PlayParticle m_vDashVFX;

    /// <summary>False, without any change, unless the character is walking.</summary>
    public bool StartDash()
    {
        if (IsRiding || m_bProcessTransforming || m_eState != GT_STATE.MOVE)
            return false;
        SetState(GT_STATE.DASH_READY, false);
        return true;
    }

    /// <summary>Crouches and leaps. Ends at once when something else has begun meanwhile: a cast must keep its motion.</summary>
    protected override IEnumerator Dash()
    {
        if (IsRiding)
            yield break;
        if (m_vSkeleton == null || m_vTarget == null)
        {
            SetState(GT_STATE.IDLE, false);
            yield break;
        }
        SetAnimation("idle", true, 1, 1, 0);
        yield return Wait.Seconds(0.05f);
        if (m_eState != GT_STATE.DASH_READY)
            yield break;
        Play(m_vWeaponSkeleton, GT_SkeletonTrackIndex.Weapon, "dash", false, 1);
        Play(m_vSkeleton, GT_SkeletonTrackIndex.Character, "dash", false, 1);
        yield return Wait.Seconds(0.3f);
        if (m_eState != GT_STATE.DASH_READY)
            yield break;
        if (m_vTarget != null)
            SetTargetDirection(m_vTarget.Object.Position);
        SetState(GT_STATE.DASH_MOVE, false);
        m_vDashVFX.Object.LocalEuler = new Vector3(0, m_eDirection == GT_Direction.Right ? 0 : 180, 0);
        m_vDashVFX.PlayParticle();
    }

    public void Knockback() => SetState(GT_STATE.KNOCKBACK, false);
}
