namespace Lanternfall;

public partial class G_Mirt_UICharacterDetailInfoView : G_UIBase
{
    public void ResetCtrl() { }
}
