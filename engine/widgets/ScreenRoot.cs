namespace Lanternfall.Engine;

/// <summary>
/// The top of a user interface. Below it lengths are screen units, 720 from bottom to top; in the world
/// the whole picture is 2 high.
/// </summary>
public class ScreenRoot : Component
{
    public const float UnitsPerWorldUnit = 360;

    protected override void OnCreated() => Object.LocalScale = new Vector3(1 / UnitsPerWorldUnit);
}
