namespace Lanternfall.Gallery;

/// <summary>A skill at the highest level of its step, which breaks through next.</summary>
sealed class SkillLimit : CollectionScene
{
    protected override void Play()
    {
        OpenSkills();
        Step("touch it", () =>
        {
            Player.a_vUserSkillOwnedData.UpdateSkillData(ActiveSkills[9], 100, 2, 9);
            Skills.OnTouchedListItem(ActiveSkills[9]);
        });
        Pause(0.5f);
    }
}
