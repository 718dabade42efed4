namespace Lanternfall;

public partial class G_Mirt_TitleInitCallback : G_UIBase
{
}
