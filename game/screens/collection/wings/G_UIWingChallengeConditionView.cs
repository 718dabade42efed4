namespace Lanternfall;

public partial class G_UIWingChallengeConditionView : G_UIBase
{
}
