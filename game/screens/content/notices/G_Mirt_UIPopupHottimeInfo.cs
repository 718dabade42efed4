namespace Lanternfall;

public partial class G_Mirt_UIPopupHottimeInfo : G_PopupBase
{
    public void UpdateHottimeRemain(string strText) { }
}
