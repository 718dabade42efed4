/*
 * Opens the notice popup on the joined server and, after a second's pause, checks that its content
 * label holds text.
 */
namespace Lanternfall.Gallery;

/// <summary>The board with the server's news.</summary>
sealed class ScreenNotices : ServerScene
{
    protected override void Play()
    {
        var vBoard = Open<G_Mirt_UIPopupNotice>("Prefebs/UI/Renewal Popup/ui_popup_notice");
        vBoard.ResetPopup(vBoard.DisableObject);
        Pause(1);
        Check("the newest sheet is open", () => Text(vBoard, "m_vLabel_content") is { Length: > 0 });
    }
}
