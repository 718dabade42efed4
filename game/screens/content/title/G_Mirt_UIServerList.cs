namespace Lanternfall;

public partial class G_Mirt_UIServerList : G_UIBase
{
}
