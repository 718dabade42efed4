namespace Lanternfall;

public partial class G_FieldConquestModeCtrl : G_FieldModeBaseCtrl
{
    /// <summary>Set when the boss's entrance has been shown.</summary>
    public bool a_bBossSpawnAnimationComplete { get; set; }
}
