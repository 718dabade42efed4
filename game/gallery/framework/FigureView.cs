/*
 * Shows a hero inside a skeleton view whose markup puts a label and the figure over a well, to see
 * that the figure is drawn between the two. It then starts a looping run and asks the figure
 * whether it plays.
 */
namespace Lanternfall.Gallery;

/// <summary>A figure in a window: above the picture behind it, below what the window says.</summary>
sealed class FigureView : GalleryScene
{
    protected override void Build()
    {
        var vView = Show("""
            <Sprite component="G_UISkeletonViewCtrl" m_vViewBack="#" style="well" size="352 440">
              <Label style="name" text="In front of the well" top="16"/>
              <Figure name="m_vMeshOrder[]" id="hero" data="Skeleton/Character/MainCharacter/hero/hero_SkeletonData" at="0 -150" scale="1.4 1.4 1"/>
            </Sprite>
            """).GetComponent<G_UISkeletonViewCtrl>()!;
        Step("run", () => vView.Object.GetComponentBelow<Figure>()!.Play(1, "run", true));
        // Asks for the same number, 1, that Play was given; an entry that is missing fails the
        // check without an exception.
        Check("it does", () => vView.Object.GetComponentBelow<Figure>()!.GetEntry(1) is { Motion: "run" });
    }
}
