namespace Lanternfall;

public partial class G_Mirt_UIWingCharacterPreviewCtrl : G_UIBase
{
}
