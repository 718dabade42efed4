namespace Lanternfall;

public partial class G_Mirt_UIMailViewCtrl : G_UIBase
{
    public void ResetCtrl() { }
}
