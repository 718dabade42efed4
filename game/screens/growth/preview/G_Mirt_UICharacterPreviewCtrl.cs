namespace Lanternfall;

public partial class G_Mirt_UICharacterPreviewCtrl : G_UIBase
{
}
