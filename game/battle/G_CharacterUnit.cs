/*
 * Holds the hero's status, its transform type and its running buffs and debuffs. Both lists are
 * readonly, so change their contents in place.
 */
namespace Lanternfall;

public partial class G_CharacterUnit : G_UnitBase
{
    /// <summary>Active while the camera looks at the fight.</summary>
    public SceneObject? m_vMainCameraAnchor;
    public G_CharacterUnitStatus? m_vStatus;
    public GT_TransformType m_eTransformType;
    public readonly List<G_BuffCtrl> m_vBuffList = [];
    public readonly List<G_DebuffCtrl> m_vDebuffList = [];

    public void UpdateAttackSpeed() { }
    public void UpdateMoveSpeed() { }
}
