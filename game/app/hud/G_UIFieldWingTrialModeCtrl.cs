namespace Lanternfall;

public class G_UIFieldWingTrialModeCtrl : G_UIBase
{
    public void UpdateBossHp(int iPercent) { }
}
