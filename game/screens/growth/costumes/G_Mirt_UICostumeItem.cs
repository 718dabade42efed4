namespace Lanternfall;

public partial class G_Mirt_UICostumeItem : G_UIBase
{
}
