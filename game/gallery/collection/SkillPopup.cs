namespace Lanternfall.Gallery;

/// <summary>All skills beside those that the hero carries.</summary>
sealed class SkillPopup : CollectionScene
{
    protected override void Play()
    {
        OpenSkills();
        Check("a cell for each", () => Skills.Object.GetComponentsBelow<G_UISkillListItemCtrl>().Count == ActiveSkills.Count);
    }
}
