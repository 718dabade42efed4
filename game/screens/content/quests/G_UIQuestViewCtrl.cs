namespace Lanternfall;

public partial class G_UIQuestViewCtrl : G_UIBase
{
}
