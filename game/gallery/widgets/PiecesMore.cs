namespace Lanternfall.Gallery;

/// <summary>Stage, cards, frames and small parts.</summary>
sealed class PiecesMore : GalleryScene
{
    protected override void Build() => Open<Panel>("Gallery/pieces_more");
}
