namespace Lanternfall;

public partial class G_UICostumeDetailInfoCtrl : G_UIBase
{
}
