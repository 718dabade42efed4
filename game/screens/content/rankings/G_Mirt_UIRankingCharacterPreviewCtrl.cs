namespace Lanternfall;

public partial class G_Mirt_UIRankingCharacterPreviewCtrl : G_UIBase
{
}
