namespace Lanternfall;

/// <summary>The older popup: it reads its rows at each opening.</summary>
public class G_UIPopupADBuff : G_Mirt_UIPopupADBuff
{
    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        UpdatePopup();
    }

    public override void UpdatePopup()
    {
        base.UpdatePopup();
        UpdateRemoveAdButton();
    }
}
