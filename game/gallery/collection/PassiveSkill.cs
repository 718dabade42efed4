/*
 * Adds six passive skills to the common player, then opens the popup, turns to the passive tab and
 * touches the fourth, which is one of the six.
 */
namespace Lanternfall.Gallery;

/// <summary>A skill that acts by being owned.</summary>
sealed class PassiveSkill : CollectionScene
{
    protected override void Prepare()
    {
        base.Prepare();
        // Levels run 40, 34, 28, 22, 16, 10.
        foreach (var (i, iSkill) in PassiveSkills.Take(6).Index())
            Player.a_vUserSkillOwnedData.UpdateSkillData(iSkill, 40 - 6 * i, Math.Max(0, 3 - i), 2 + i * 3 % 7);
    }

    protected override void Play()
    {
        OpenSkills();
        Step("turn to the passive ones", () => Part<G_UITabGroupCtrl>(Skills).OnButtonTouched((int)G_Mirt_UIPopupSkill.GT_Mirt_UIPopupTab.Passive));
        Step("touch one", () => Skills.OnTouchedListItem(PassiveSkills[3]));
        Pause(0.5f);
    }
}
