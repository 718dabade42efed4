/*
 * Accepts an auto button's calls without acting on them.
 */
namespace Lanternfall;

public class G_UIAutoButtonCtrl : G_UIBase
{
    public void ResetCtrl(Action? vCallback) { }
    public void OnTouched() { }
    public void SetState(bool bState) { }
}
