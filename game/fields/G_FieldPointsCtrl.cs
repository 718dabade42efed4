namespace Lanternfall;

/// <summary>
/// The places of a map, on the root object "FieldPointsCtrl" of its scene. All lie at the same height:
/// distances between units are measured in space.
/// </summary>
public class G_FieldPointsCtrl : G_Object
{
    protected float m_fOptionalLightIntensity = 1;
    protected SceneObject m_vCameraTransform;
    protected SceneObject m_vCharacterPoint;
    protected SceneObject? m_vBossPoint;
    protected SphereCollider[] m_arraySpawnPoints = [];

    public float a_fOptionalLightIntensity => m_fOptionalLightIntensity;

    /// <summary>Its place is the camera's distance from the character.</summary>
    public SceneObject a_vCameraTransform => m_vCameraTransform;

    public SceneObject a_vCharacterPoint => m_vCharacterPoint;
    public SceneObject? a_vBossPoint => m_vBossPoint;
    public SphereCollider[] a_arraySpawnPoints => m_arraySpawnPoints;
}
