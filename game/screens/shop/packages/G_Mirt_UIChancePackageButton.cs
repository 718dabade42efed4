namespace Lanternfall;

public partial class G_Mirt_UIChancePackageButton : G_UIBase
{
    public void ResetCtrl() { }
    public void OnTouched() { }
}
