/*
 * Keeps the left, right and standing views that the camera object eases between outside the
 * stages, and alters them while summoned heroes come or go. ResetCtrl has SetSideViews derive the
 * targets from the field's anchor; then each fixed step without a boss pan runs FollowSideView,
 * which eases towards the view chosen by m_eType. The dash and summon methods don't move the
 * object themselves: they rewrite targets and smooth times, which later steps take up.
 */
namespace Lanternfall;

// The camera may look ahead of who runs and tilt up for a company of summoned heroes. Nothing asks for it so far.
public partial class G_MainCameraProduction
{
    protected GT_CameraProductionType m_eType;
    protected Vector3 m_vLeftTargetPos, m_vRightTargetPos, m_vStandTargetPos;
    protected Vector3 m_vLeftTargetRot, m_vRightTargetRot, m_vStandTargetRot;
    protected Vector3 m_vOriginPos, m_vOriginRot;
    protected Vector3 m_vPosVelocity, m_vRotVelocity;

    // Seconds.
    protected float m_fPosSmoothTime = m_fDefaultSmoothTime, m_fRotSmoothTime = 1.5f, m_fFieldOfViewSmoothTime = 1.5f;
    protected float m_fMoveFieldOfViewTarget, m_fStandFieldOfViewTarget;
    protected Action? m_vProcessAccessCompleteCallback;

    public void UpdateState(GT_CameraProductionType eType) => m_eType = eType;

    void SetSideViews(SceneObject vAnchor)
    {
        m_vOriginRot = vAnchor.LocalEuler;
        m_vOriginPos = vAnchor.LocalPosition;
        // ResetCamera, which ResetCtrl calls right after this, gives the value to both cameras.
        // With 50 degrees here the standing target below becomes 55.
        m_fOriginFieldOfView = m_fDungeonFieldOfView;
        SetMoveTargets(-m_fMoveXTarget);
        m_vStandTargetPos = m_vOriginPos + new Vector3(m_fIdleXTarget, 0, 0);
        m_vLeftTargetRot = m_vRightTargetRot = m_vStandTargetRot = m_vOriginRot;
        m_fMoveFieldOfViewTarget = m_fOriginFieldOfView;
        m_fStandFieldOfViewTarget = m_fOriginFieldOfView + m_fMoveFieldOfView;
    }

    /// <summary>
    /// Mirrors one X offset around m_vOriginPos, which must be set before: from an X of 0, -2.5
    /// puts left at -2.5 and right at 2.5. A positive value swaps the sides.
    /// </summary>
    void SetMoveTargets(float fLeft)
    {
        m_vLeftTargetPos = m_vOriginPos + new Vector3(fLeft, 0, 0);
        m_vRightTargetPos = m_vOriginPos - new Vector3(fLeft, 0, 0);
    }

    void FollowSideView()
    {
        // With None, only the easing to m_vTargetCamPos in OnFixedStep moves the object; otherwise
        // that easing follows this one within the same step.
        if (m_eType == GT_CameraProductionType.None)
            return;
        var (vPosition, vRotation) = m_eType switch
        {
            GT_CameraProductionType.LeftMove => (m_vLeftTargetPos, m_vLeftTargetRot),
            GT_CameraProductionType.RightMove => (m_vRightTargetPos, m_vRightTargetRot),
            _ => (m_vStandTargetPos, m_vStandTargetRot),
        };
        Object.LocalEuler = Object.LocalEuler.Ease(vRotation, ref m_vRotVelocity, m_fRotSmoothTime, Time.FixedStep);
        Object.LocalPosition = Object.LocalPosition.Ease(vPosition, ref m_vPosVelocity, m_fPosSmoothTime, Time.FixedStep);
    }

    /// <summary>Looks to where the dash leads.</summary>
    public void StartDashCam()
    {
        m_fPosSmoothTime = m_fDashSmoothTime;
        SetMoveTargets(m_fDashXTarget);
    }

    public void StopDashCam()
    {
        m_fPosSmoothTime = m_fDefaultSmoothTime;
        SetMoveTargets(-m_fMoveXTarget);
    }

    /// <summary>Summoned heroes come into view, or leave it. Runs on the game manager.</summary>
    public void ProcessAccess(bool bOn, Action? vOnComplete)
    {
        m_vProcessAccessCompleteCallback = vOnComplete;
        G_GameMGR.a_instance.StartRoutine(bOn ? StartAccess() : EndAccess());
    }

    /// <summary>
    /// Evaluated anew by each loop, so after a wait the heroes are those in the list at that
    /// moment.
    /// </summary>
    static IEnumerable<G_AccessSummonUnit> Heroes => G_GameFieldMGR.a_instance.m_vAccessSummonUnitList.OfType<G_AccessSummonUnit>().Where(v => v != null);

    IEnumerator StartAccess()
    {
        foreach (var vHero in Heroes)
            vHero.PlayStartParticle();
        G_GameMGR.a_vGameSceneCtrl?.OnCameraShake(0.15f, 0.55f, 0);
        m_fFieldOfViewSmoothTime = m_fPosSmoothTime = m_fDefaultSmoothTime;
        (m_fMoveFieldOfViewTarget, m_fStandFieldOfViewTarget) = (30, 35);
        yield return Wait.Seconds(0.7f);
        G_GameMGR.a_vGameSceneCtrl?.OnCameraShake(1.1f, 0.3f, 0);
        foreach (var vHero in Heroes)
            vHero.Show();
        var vTilt = new Vector3(10, 0, 0);
        // Added to the present targets, so two starts without EndAccess between them tilt by 20
        // degrees; EndAccess assigns the resting values and thereby clears any sum.
        m_vLeftTargetRot += vTilt;
        m_vRightTargetRot += vTilt;
        m_vStandTargetRot += vTilt;
        m_vTargetCamPos.Y += 3;
        (m_fMoveFieldOfViewTarget, m_fStandFieldOfViewTarget) = (45, 50);
        yield return Wait.Seconds(0.5f);
        CompleteAccess();
    }

    IEnumerator EndAccess()
    {
        foreach (var vHero in Heroes)
        {
            vHero.PlayFinishParticle();
            vHero.Hide();
        }
        m_fFieldOfViewSmoothTime = m_fRotSmoothTime = m_fDashSmoothTime;
        m_vLeftTargetRot = m_vRightTargetRot = m_vStandTargetRot = m_vOriginRot;
        m_fMoveFieldOfViewTarget = m_fOriginFieldOfView;
        m_fStandFieldOfViewTarget = m_fOriginFieldOfView + m_fMoveFieldOfView;
        m_vTargetCamPos = m_vOriginCamPos;
        m_vRotVelocity = default;
        yield return Wait.Seconds(0.5f);
        // Copied first, so that the loop does not depend on the list staying unchanged while
        // SummonEnd runs.
        foreach (var vHero in Heroes.ToList())
            vHero.SummonEnd();
        CompleteAccess();
    }

    void CompleteAccess()
    {
        // Restored before the callback, so that smooth times set by the callback remain.
        m_fFieldOfViewSmoothTime = m_fRotSmoothTime = m_fDefaultSmoothTime;
        m_vProcessAccessCompleteCallback?.Invoke();
    }
}
