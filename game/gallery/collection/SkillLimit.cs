namespace Lanternfall.Gallery;

/// <summary>A skill at the highest level of its step, which breaks through next.</summary>
sealed class SkillLimit : CollectionScene
{
    protected override void Play()
    {
        Step("level it", () => Player.a_vUserSkillOwnedData.UpdateSkillData(ActiveSkills[9], 60, 1, 9));
        OpenSkills();
        Step("touch it", () => Skills.OnTouchedListItem(ActiveSkills[9]));
        Pause(0.5f);
    }
}
