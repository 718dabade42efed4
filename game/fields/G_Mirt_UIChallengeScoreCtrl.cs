namespace Lanternfall;

public partial class G_Mirt_UIChallengeScoreCtrl : G_UIBase
{
}
