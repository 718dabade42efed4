namespace Lanternfall;

public partial class G_ArenaPlayerData
{
}
