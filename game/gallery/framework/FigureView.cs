namespace Lanternfall.Gallery;

/// <summary>A figure in a window: above the picture behind it, below what the window says.</summary>
sealed class FigureView : GalleryScene
{
    sealed class SampleView : G_UISkeletonViewCtrl;

    protected override void Build()
    {
        var vView = Show("""
            <Sprite component="SampleView" m_vViewBack="#" style="well" size="352 440">
              <Label style="name" text="In front of the well" top="16"/>
              <Figure name="m_vMeshOrder[]" id="hero" data="Skeleton/Character/MainCharacter/hero/hero_SkeletonData" at="0 -150" scale="1.4 1.4 1"/>
            </Sprite>
            """).GetComponent<SampleView>()!;
        Step("run", () => vView.Object.GetComponentBelow<Figure>()!.Play(1, "run", true));
        Check("it does", () => vView.Object.GetComponentBelow<Figure>()!.GetEntry(1) is { Motion: "run" });
    }
}
