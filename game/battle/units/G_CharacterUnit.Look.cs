namespace Lanternfall;

public partial class G_CharacterUnit
{
    public void UpdateCostume() { }
    public void UpdateWeaponShape() { }
    public void UpdateWingShape() { }
    public void UpdateTransformShape() { }

    /// <param name="vAnchor">Where the field wants the camera.</param>
    public void UpdateCameraAnchor(SceneObject? vAnchor) { }

    /// <summary>Turns the view of the field off while something covers it.</summary>
    public void UpdateCameraState(bool bShown) { }
}
