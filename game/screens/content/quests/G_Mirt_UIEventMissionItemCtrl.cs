namespace Lanternfall;

public partial class G_Mirt_UIEventMissionItemCtrl : G_UIBase
{
}
