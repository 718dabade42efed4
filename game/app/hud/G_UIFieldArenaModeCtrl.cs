namespace Lanternfall;

public class G_UIFieldArenaModeCtrl : G_UIBase
{
    public void InitCtrl() { }
    public void ResetCtrl() { }
}
