namespace Lanternfall;

/// <summary>Speaks with the game server.</summary>
public partial class G_DuvoBackendMGR : G_SimpleMGR<G_DuvoBackendMGR>
{
    /// <summary>The clock of every daily, weekly and monthly rule, in UTC.</summary>
    public DateTime a_vServerTime { get; set; }
}
