namespace Lanternfall.Gallery;

/// <summary>The main menu with what is still locked, and what opens above it.</summary>
sealed class HudMenus : RunningGame
{
    protected override void Play()
    {
        Step("what is needed now and then", () => Hud.OnBtnMenuOpen());
        Pause(0.5f);
        Step("where the hero may go", () =>
        {
            Hud.OnBtnCloseMenu();
            Hud.OnTouchedChallenge();
        });
        Pause(0.5f);
    }
}
