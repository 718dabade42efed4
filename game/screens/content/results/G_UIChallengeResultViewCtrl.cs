namespace Lanternfall;

public partial class G_UIChallengeResultViewCtrl : G_UIBase
{
}
