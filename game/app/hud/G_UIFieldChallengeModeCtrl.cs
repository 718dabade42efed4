namespace Lanternfall;

public partial class G_UIFieldChallengeModeCtrl : G_UIBase
{
    public void InitCtrl() { }
}
