namespace Lanternfall;

public partial class G_UIExtraCoreItemCtrl : G_UIBase
{
}
