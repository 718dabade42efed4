namespace Lanternfall.Gallery;

/// <summary>Text fields: written, empty, too long, for numbers, one with the caret.</summary>
sealed class Inputs : GalleryScene
{
    protected override void Build()
    {
        var screen = Open<Group>("Gallery/inputs").Object;
        var field = screen.GetComponentsBelow<TextInput>().First(i => i.Object.Name == "long");
        Step("write into the long one", () => field.SetFocus(true));
    }
}
