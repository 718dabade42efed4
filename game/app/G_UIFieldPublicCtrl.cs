namespace Lanternfall;

public partial class G_UIFieldPublicCtrl : G_UIBase
{
    public void OnPlayLevelUpVFX() { }
}
