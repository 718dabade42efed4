namespace Lanternfall;

public partial class G_Mirt_UIEventViewCtrl : G_UIBase
{
    public void ResetCtrl() { }
}
