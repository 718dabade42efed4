namespace Lanternfall;

/// <summary>
/// Moves the cameras of the fight, which hang on its object. On stages they stand still beside the character and
/// only jump close to a boss that makes its entrance; in all other fields they ease to where they should be.
/// </summary>
public partial class G_MainCameraProduction : G_Object
{
    const float m_fMoveFieldOfView = 5, m_fIdleXTarget = 0.2f, m_fMoveXTarget = 2.5f, m_fDashXTarget = 4.5f;
    const float m_fDefaultSmoothTime = 0.4f, m_fDashSmoothTime = 0.2f;

    /// <summary>Degrees, outside the stages.</summary>
    const float m_fDungeonFieldOfView = 50;

    /// <summary>How far from the lane the camera is held outside the stages.</summary>
    protected float m_fStaticWorldPosZ = -8.45f;
    protected float m_fFieldOfView_FieldBoss = 21;

    /// <summary>The camera has arrived at the boss.</summary>
    public bool m_bBossCamMoveComplete;

    /// <summary>Pans to the boss of a dungeon.</summary>
    protected bool m_bBossProduction;

    /// <summary>On its way to a boss. Who gives up before it has set out must not see it leave.</summary>
    Routine? m_vWayToBoss;

    protected Camera? m_vMainCamera, m_vFieldCamera;

    /// <summary>At rest.</summary>
    protected float m_fOriginFieldOfView;
    protected Vector3 m_vOriginCamPos;

    protected Vector3 m_vTargetCamPos, m_vPrevTargetCamPos, m_vTargetPosVelocity;
    protected float m_fCamSmoothTime = 0.3f;

    public bool a_bBossCamMoveComplete => m_bBossCamMoveComplete;
    public float a_fOriginFieldOfView => m_fOriginFieldOfView;

    /// <param name="vAnchor">Where the field wants the camera; this object stands there already.</param>
    public void ResetCtrl(SceneObject vAnchor)
    {
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        (m_vMainCamera, m_vFieldCamera) = (vScene.m_vMainCamera, vScene.m_vFieldCamera);
        m_vOriginCamPos = m_vTargetCamPos = Object.LocalPosition;
        if (G_GameFieldMGR.a_instance.a_bOnStage)
            m_fOriginFieldOfView = m_vMainCamera.FieldOfView;
        else
            SetSideViews(vAnchor);
        ResetCamera();
    }

    public void ResetCamera()
    {
        m_bBossProduction = false;
        if (G_GameFieldMGR.a_instance.a_bOnStage || m_vMainCamera == null || m_vFieldCamera == null)
            return;
        foreach (var vCamera in (ReadOnlySpan<Camera>)[m_vMainCamera, m_vFieldCamera])
        {
            vCamera.FieldOfView = vCamera.RestingFieldOfView = m_fOriginFieldOfView;
            (vCamera.Near, vCamera.Far) = (1, 70);
        }
        Object.LocalPosition = m_vTargetCamPos;
        m_fRotSmoothTime = m_fPosSmoothTime = m_fFieldOfViewSmoothTime = m_fDefaultSmoothTime;
        m_vTargetPosVelocity = m_vRotVelocity = m_vPosVelocity = default;
    }

    protected override void OnFixedStep()
    {
        if (G_GameFieldMGR.a_instance.a_bOnStage || m_vMainCamera == null || m_vFieldCamera == null)
            return;
        if (m_bBossProduction)
        {
            Object.Position = Object.Position.Ease(m_vTargetCamPos, ref m_vTargetPosVelocity, m_fCamSmoothTime, Time.FixedStep);
        }
        else
        {
            FollowSideView();
            Object.LocalPosition = Object.LocalPosition.Ease(m_vTargetCamPos, ref m_vTargetPosVelocity, m_fCamSmoothTime, Time.FixedStep);
        }
        Object.Position = Object.Position with { Z = m_fStaticWorldPosZ };
    }

    /// <summary>Jumps close to the boss of a stage.</summary>
    public void StartFieldBossCam(float fBossX) => m_vWayToBoss = StartRoutine(ProcessFieldBossCam(fBossX));

    IEnumerator ProcessFieldBossCam(float fBossX)
    {
        yield return null;
        var vPosition = Object.Position;
        Object.Position = new Vector3(fBossX, vPosition.Y + 3, vPosition.Z - 5);
        SetFieldOfView(m_fFieldOfView_FieldBoss, m_fFieldOfView_FieldBoss);
        yield return null;
        m_bBossCamMoveComplete = true;
    }

    public void ReleaseFieldBossCam()
    {
        m_vWayToBoss?.Stop();
        Object.LocalPosition = m_vOriginCamPos;
        SetFieldOfView(m_fOriginFieldOfView, m_fFieldOfView_FieldBoss);
        m_bBossCamMoveComplete = m_bBossProduction = false;
    }

    void SetFieldOfView(float fMain, float fField)
    {
        if (m_vMainCamera != null)
            m_vMainCamera.FieldOfView = fMain;
        if (m_vFieldCamera != null)
            m_vFieldCamera.FieldOfView = fField;
    }

    /// <summary>Pans to the boss of a dungeon.</summary>
    public void StartBossCam(Vector3 vBossPos) => m_vWayToBoss = StartRoutine(ProcessBossCam(vBossPos.X));

    IEnumerator ProcessBossCam(float fBossX)
    {
        m_bBossCamMoveComplete = false;
        m_vPrevTargetCamPos = m_vTargetCamPos;
        yield return Wait.Seconds(0.3f);
        m_bBossProduction = true;
        m_vTargetPosVelocity = default;
        m_vTargetCamPos.X = fBossX;
        yield return Wait.Seconds(1);
        m_bBossCamMoveComplete = true;
    }

    public void ReleaseBossCam()
    {
        m_vWayToBoss?.Stop();
        m_bBossProduction = false;
        m_vTargetCamPos = m_vPrevTargetCamPos;
    }
}
