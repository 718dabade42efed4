namespace Lanternfall.Gallery;

/// <summary>A full-screen popup with a row in every state, beside which real ones can be held.</summary>
sealed class FullPopup : GalleryScene
{
    protected override void Build() => Open<Panel>("Gallery/popup");
}
