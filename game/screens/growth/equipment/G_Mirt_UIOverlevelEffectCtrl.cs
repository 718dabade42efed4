namespace Lanternfall;

public partial class G_Mirt_UIOverlevelEffectCtrl : G_UIBase
{
    public void ResetCtrl(GT_UIOverlevelEffectType eType) { }
    public void UpdateUserData() { }
}
