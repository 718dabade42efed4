namespace Lanternfall;

public partial class G_UISpecialColosseumViewCtrl : G_UIBase
{
}
