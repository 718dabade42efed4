namespace Lanternfall;

public partial class G_CharacterUnit : G_Object
{
    /// <summary>Active while the camera looks at the fight.</summary>
    public SceneObject? m_vMainCameraAnchor;
}
