namespace Lanternfall;

public partial class G_Mirt_UISpecialTrialView : G_UIBase
{
}
