namespace Lanternfall;

public partial class G_Mirt_UIGuideQuestMirrorCtrl : G_UIBase
{
}
