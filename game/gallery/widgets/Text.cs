namespace Lanternfall.Gallery;

/// <summary>All text styles, five scripts, colour tags, and texts that are too long for their room.</summary>
sealed class Text : GalleryScene
{
    public override bool FitsItsTexts => false;

    protected override void Build() => Open<Group>("Gallery/text");
}
