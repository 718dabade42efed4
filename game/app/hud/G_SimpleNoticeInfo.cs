namespace Lanternfall;

public partial class G_SimpleNoticeInfo
{
}
