namespace Lanternfall;

public partial class G_Mirt_UICostumePreview : G_UIBase
{
}
