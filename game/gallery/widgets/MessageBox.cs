namespace Lanternfall.Gallery;

/// <summary>A question over a dimmed screen; it grows into place, and its last picture fades.</summary>
sealed class MessageBox : GalleryScene
{
    protected override void Build()
    {
        var vBox = Open<Group>("Gallery/messageBox").Object.Child(1);
        Step("close", () => vBox.SetActive(false));
        Step("open", () => vBox.SetActive(true));
        Pause(0.5f);
    }
}
