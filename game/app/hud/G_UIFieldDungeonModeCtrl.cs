namespace Lanternfall;

public class G_UIFieldDungeonModeCtrl : G_UIBase
{
    public void ResetCtrl() { }
    public void UpdateTempleTypeBossInfo(int iPercent) { }
}
