namespace Lanternfall;

/// <summary>A hand that points at the next thing to touch.</summary>
public class G_Mirt_UIGuideHelperCtrl : G_UIBase
{
    public void ResetCtrl(Panel? vParentPanel) { }
}
