namespace Lanternfall;

public partial class G_UISubMenuSystemCtrl : G_UIBase
{
    public void SendSummonResultChat(GT_SpawnTabType eTab, int iID) { }
}
