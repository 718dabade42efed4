namespace Lanternfall;

public partial class G_GameMGR : G_SimpleMGR<G_GameMGR>
{
    /// <summary>Null outside the game scene.</summary>
    public G_UIGameSceneCtrl? m_vGameSceneCtrl;

    public GT_FieldType m_eGameMode;
    public GT_FieldSubType m_eSubType;
}
