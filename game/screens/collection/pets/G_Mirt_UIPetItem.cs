namespace Lanternfall;

public partial class G_Mirt_UIPetItem : G_UIBase
{
}
