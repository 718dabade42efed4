namespace Lanternfall;

public class G_UIFieldChallengeModeCtrl : G_UIBase
{
    public void InitCtrl() { }
}
