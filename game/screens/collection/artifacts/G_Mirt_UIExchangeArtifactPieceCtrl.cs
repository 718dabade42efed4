namespace Lanternfall;

public partial class G_Mirt_UIExchangeArtifactPieceCtrl : G_UIBase
{
}
