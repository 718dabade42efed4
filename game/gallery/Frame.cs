namespace Lanternfall.Gallery;

/// <summary>The smallest scene: what a gallery scene looks like.</summary>
sealed class Frame : GalleryScene
{
    protected override void Build()
    {
        var shown = Show("""<Popup style="window" size="500 336"><Label style="title" text="A window"/></Popup>""");
        var label = shown.GetComponentBelow<Label>()!;
        Step("say hello", () => label.Text = "Hello");
        Check("it says so", () => label.Text == "Hello");
    }
}
