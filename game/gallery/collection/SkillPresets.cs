/*
 * Touches equip on the active skill at index 12, which is owned but not among the five in the
 * preset.
 */
namespace Lanternfall.Gallery;

/// <summary>A skill looks for its place.</summary>
sealed class SkillPresets : CollectionScene
{
    protected override void Play()
    {
        OpenSkills();
        Step("touch a skill", () => Skills.OnTouchedListItem(ActiveSkills[12]));
        Step("place it", () => Part<G_Mirt_UISkillDetail>(Skills).OnTouchedEquip());
        Pause(0.5f);
    }
}
