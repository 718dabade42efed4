namespace Lanternfall;

public partial class G_UIQuestTableCtrl : G_UIBase
{
}
