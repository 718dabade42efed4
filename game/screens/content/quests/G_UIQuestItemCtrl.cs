namespace Lanternfall;

public partial class G_UIQuestItemCtrl : G_UIBase
{
}
