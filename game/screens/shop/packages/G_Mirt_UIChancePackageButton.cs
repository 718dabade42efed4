namespace Lanternfall;

public partial class G_Mirt_UIChancePackageButton : G_UIBase
{
    protected Sprite m_vSprite_icon;
    protected Label m_vLabel_remain_time;

    public void ResetCtrl() { }
    public void OnTouched() { }
}
