/*
 * Accepts a dash button's calls; neither of them changes anything.
 */
namespace Lanternfall;

public class G_UIDashButtonCtrl : G_UIBase
{
    public void HideUI() { }
    public void UseDash() { }
}
