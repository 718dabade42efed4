namespace Lanternfall;

/// <summary>Moves the cameras of the fight, which hang on its object.</summary>
public class G_MainCameraProduction : G_Object
{
    public bool m_bBossCamMoveComplete;

    /// <summary>The camera has arrived at the boss.</summary>
    public bool a_bBossCamMoveComplete => m_bBossCamMoveComplete;

    /// <param name="vAnchor">Where the field wants the camera.</param>
    public void ResetCtrl(SceneObject vAnchor) { }
    public void ResetCamera() { }
    public void StartFieldBossCam(float fBossX) { }
    public void ReleaseFieldBossCam() { }
    public void StartBossCam(Vector3 vBossPos) { }
    public void ReleaseBossCam() { }
}
