namespace Lanternfall.Gallery;

/// <summary>The whole kit on one page: surfaces, buttons, bars, small parts, cells and their states.</summary>
sealed class Widgets : GalleryScene
{
    protected override void Build() => Open<Group>("Gallery/widgets");
}
