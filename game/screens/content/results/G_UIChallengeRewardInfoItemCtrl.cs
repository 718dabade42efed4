namespace Lanternfall;

public partial class G_UIChallengeRewardInfoItemCtrl : G_UIBase
{
}
