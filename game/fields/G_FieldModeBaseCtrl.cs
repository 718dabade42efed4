namespace Lanternfall;

public abstract partial class G_FieldModeBaseCtrl : G_Object
{
    public bool m_bBossFight;

    /// <summary>Set when the boss's entrance has been shown.</summary>
    public bool a_bBossSpawnAnimationComplete { get; set; }
}
