namespace Lanternfall;

public partial class G_UIFieldNormalModeCtrl : G_UIBase
{
    public void UpdateCurrency(GT_UIContentsType eContentsType, GT_CurrencyType eCurrencyType) { }
    public void ProcessLevelup() { }
    public void UpdateContentsLock() { }
    public void UpdateQuestNotice() { }
    public void UpdatePassNotice() { }
    public void UpdateEventNotice() { }
    public void UpdatePassUIProcessValue(int iMissionID) { }
}
