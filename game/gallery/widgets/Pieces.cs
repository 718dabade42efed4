namespace Lanternfall.Gallery;

/// <summary>The pieces that screens are composed of, in their states.</summary>
sealed class Pieces : GalleryScene
{
    protected override void Build() => Open<Panel>("Gallery/pieces");
}
