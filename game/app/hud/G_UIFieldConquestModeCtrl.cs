namespace Lanternfall;

public class G_UIFieldConquestModeCtrl : G_UIBase
{
    public void UpdateCamState() { }
    public void UpdateBossSummonButton(bool bDisable) { }
    public void UpdateBossHp(int iPercent) { }
    public void UpdateBossChallengePoint(float fCurrent, float fMax) { }
}
