namespace Lanternfall.Gallery;

/// <summary>One skill and what can be done with it.</summary>
sealed class SkillDetail : CollectionScene
{
    protected override void Play()
    {
        OpenSkills();
        Step("touch a skill", () => Skills.OnTouchedListItem(ActiveSkills[18]));
        Pause(0.5f);
    }
}
