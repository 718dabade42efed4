namespace Lanternfall;

public partial class G_Test : G_Object
{
}
