namespace Lanternfall;

public partial class G_Mirt_UIPetCharacterViewCtrl : G_UIBase
{
}
