namespace Lanternfall;

// The cameras hang on the character and so follow it.
public partial class G_CharacterUnit
{
    /// <summary>The field of view in degrees at which the map of a stage is drawn at its own size.</summary>
    const float m_fStageFieldOfView = 30;
    const float m_fNearFieldOfView = 25;

    /// <summary>Carries the cameras. Stays active under windows that cover the fight: there the cameras only draw nothing.</summary>
    public SceneObject m_vMainCameraAnchor;
    public G_MainCameraProduction? m_vCameraProduction;
    protected bool m_bCameraState = true;

    public SceneObject a_vMainCameraAnchor => m_vMainCameraAnchor;
    public G_MainCameraProduction? a_vCameraProduction => m_vCameraProduction;
    public bool a_bCameraState => m_bCameraState;
    public int a_iCameraPosition { get; set; }

    /// <param name="vAnchor">Where the field wants the camera, seen from the character.</param>
    public void UpdateCameraAnchor(SceneObject? vAnchor)
    {
        if (vAnchor == null)
            return;
        m_vMainCameraAnchor.LocalPosition = vAnchor.LocalPosition;
        m_vMainCameraAnchor.Rotation = vAnchor.Rotation;
        if (G_GameMGR.a_vGameSceneCtrl is not { m_vMainCamera: { } vMain, m_vFieldCamera: { } vFieldCamera })
            return;
        if (G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage)
        {
            vMain.RestingFieldOfView = vFieldCamera.RestingFieldOfView = m_fStageFieldOfView;
            // The third choice stays near when the last stage was seen so.
            bool bNear = Player.a_vUserOptionData.m_iCamPosition switch { 0 => false, 1 => true, _ => m_vCameraProduction is { a_fOriginFieldOfView: m_fNearFieldOfView } };
            vMain.FieldOfView = vFieldCamera.FieldOfView = bNear ? m_fNearFieldOfView : m_fStageFieldOfView;
            (vMain.Near, vMain.Far) = (10, 50);
        }
        if (m_vCameraProduction != null)
            m_vCameraProduction.ResetCtrl(vAnchor);
        if (vMain.GetComponent<G_CameraShake>() is { } vShake)
            vShake.UpdateOriginPos();
    }

    /// <summary>Turns the view of the field off while something covers it.</summary>
    public void UpdateCameraState(bool bShown)
    {
        m_bCameraState = bShown;
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        if (bShown)
        {
            vScene.ResetGameSystemUIState();
        }
        else
        {
            vScene.m_vAccountSystemUI.DisableObject();
            vScene.m_vSubMenuSystemUI.DisableObject();
        }
        vScene.m_vSkillSystemUI.Object.SetActive(bShown);
        vScene.UpdateCameraState(bShown);
    }
}
