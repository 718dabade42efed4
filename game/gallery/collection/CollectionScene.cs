/*
 * Gives the skill and pet scenes a common player and common ways into their popups. Prepare grants
 * skills and pets and puts some of them to use; OpenSkills and OpenPets queue the opening that
 * must come before a scene touches list items. Scenes choose by index into ActiveSkills,
 * PassiveSkills and AllPets, so the order of the tables and the gaps left in Prepare decide what
 * they show.
 */
namespace Lanternfall.Gallery;

/// <summary>The running game of a player who has come far enough to own most skills and pets, each at another level.</summary>
abstract class CollectionScene : RunningGame
{
    protected static G_Mirt_UIPopupSkill Skills => Hud.a_vMirtPopupSkill!;
    protected static G_Mirt_UIPopupPet Pets => Hud.a_vMirtPopupPet!;

    protected static List<int> ActiveSkills => GetSkills(GT_SkillApplyType.Active);
    protected static List<int> PassiveSkills => GetSkills(GT_SkillApplyType.Passive);

    static List<int> GetSkills(GT_SkillApplyType eType)
    {
        List<int>? vSkills = null;
        G_SkillData.GetSkillApplyTypeList(eType, ref vSkills);
        return vSkills!;
    }

    protected static List<int> AllPets => [.. Rows<G_SupportUnitData>().Select(v => v.a_iID)];

    protected override void Prepare()
    {
        Player.a_vUserAccountData.m_iLevel = 128;
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Skill, 4_080_000_000);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_SupportUnit, 18_420_000_000);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_OverLevel, 1250);
        // Index 11 is left out. Levels fall from 62 to 20, and index 9, for example, gets 44, then
        // 5 - 2 = 3, then 1 + 45 % 13 = 7.
        for (int i = 0; i < 22; i++)
            if (i != 11)
                Player.a_vUserSkillOwnedData.UpdateSkillData(ActiveSkills[i], 62 - 2 * i, Math.Max(0, 5 - i / 4), 1 + i * 5 % 13);
        // Indexes 4, 6 and 8 are left out; index 10, used below, gets level 80 - 60 = 20.
        for (int i = 0; i < AllPets.Count; i++)
            if (i is not (4 or 6 or 8))
                Player.a_vUserEquipmentData.UpdateSupportUnitData(AllPets[i], 80 - 6 * i, Math.Max(0, 5 - i / 2), 1 + i * 3 % 7);
        // The position within the array is the slot, so skill 9 goes into slot 3. Both arrays must
        // stay equal, as IndexOf gives -1 for a missing number.
        foreach (int i in (int[])[0, 1, 5, 9, 18])
            Player.a_vUserSkillEquippedData.SetPreset(0, Array.IndexOf([0, 1, 5, 9, 18], i), ActiveSkills[i]);
        Player.a_vUserGrowthData.AddNEID(GT_EquipmentType.SupportUnit, 0, 0, AllPets[10]);
        Player.a_vUserGrowthData.AddNEID(GT_EquipmentType.SupportUnit, 0, 1, AllPets[9]);
    }

    protected void OpenSkills()
    {
        Step("open the skills", () => Hud.ShowSkillPopup(null, GT_UIShortcutType.Skill));
        Pause(0.5f);
    }

    protected void OpenPets()
    {
        Step("open the pets", () => Hud.ShowSupportUnitPopup(null));
        Pause(0.5f);
    }

    protected static T Part<T>(Component vScreen) where T : Component => vScreen.Object.GetComponentBelow<T>()!;
}
