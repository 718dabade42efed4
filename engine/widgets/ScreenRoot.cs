namespace Lanternfall.Engine;

/// <summary>
/// The root of a user interface: as large as the screen, and scaled so that lengths below it are screen
/// units. What holds its edges follows the window.
/// </summary>
public class ScreenRoot : Widget
{
    float shownWidth;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalScale = new Vector3(1 / ScreenSpace.UnitsPerWorld);
    }

    protected override Vector2 Fit(float? width, float? height) => new(ScreenSpace.Width, ScreenSpace.Height);

    internal override TickPhases ExtraPhases => TickPhases.Layout;

    internal override void Tick(TickPhases phase, float seconds)
    {
        if (shownWidth == ScreenSpace.Width)
            return;
        shownWidth = ScreenSpace.Width;
        Unsettle();
    }
}
