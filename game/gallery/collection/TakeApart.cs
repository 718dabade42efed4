namespace Lanternfall.Gallery;

/// <summary>Spare copies of a skill on their way into the pot.</summary>
sealed class TakeApart : CollectionScene
{
    protected override void Play()
    {
        OpenSkills();
        Step("touch a skill", () => Skills.OnTouchedListItem(ActiveSkills[12]));
        Step("take it apart", () => Part<G_Mirt_UISkillDetail>(Skills).OnTouchedDecomposition());
        Pause(0.5f);
    }
}
