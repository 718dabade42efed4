namespace Lanternfall.Gallery;

/// <summary>A skill to read about.</summary>
sealed class SkillText : CollectionScene
{
    protected override void Play()
    {
        Step("open", () => Hud.ShowSkillDetailPopup(ActiveSkills[18], null));
        Pause(0.5f);
    }
}
