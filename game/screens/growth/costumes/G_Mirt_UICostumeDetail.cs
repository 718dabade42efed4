namespace Lanternfall;

public partial class G_Mirt_UICostumeDetail : G_UIBase
{
}
