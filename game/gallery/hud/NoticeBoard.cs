/*
 * Opens the title's notice popup on the server that ServerScene has joined, and checks that a text
 * is shown and that closing it calls back.
 */
namespace Lanternfall.Gallery;

/// <summary>The board on the title, with the server's news.</summary>
sealed class NoticeBoard : ServerScene
{
    protected override void Play()
    {
        // The callback sets this flag, and it must do so before OnBtnClose returns.
        bool bClosed = false;
        var vBoard = Open<G_UINoticePopup>("Prefebs/UI/Popup/ui_popup_notice");
        Step("look", () => vBoard.ResetPopup(() => bClosed = true, false));
        Pause(0.5f);
        Check("news hangs there, and the newest is open", () => Text(vBoard, "m_vDetailLabel") is { Length: > 0 });
        Check("its button answers", () =>
        {
            vBoard.OnBtnClose();
            return bClosed;
        });
    }
}
