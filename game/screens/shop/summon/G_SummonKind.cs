/*
 * Ties each summon tab to its counts, costs, mission, text key and content lock. A caller picks
 * one of three shared instances with the static Of, by tab, and then asks the instance Of for the
 * count and cost behind a button. The instances hold keys, not numbers: Variable looks the numbers
 * up on each read, so nothing is cached here. The static helpers need no instance; they split tabs
 * into equipment and the rest, name them, and decide whether a level reward may be taken.
 */
namespace Lanternfall;

/// <summary>What summons of equipment, of skills and of pets cost and bring.</summary>
public sealed class G_SummonKind(GT_GlobalVariable eAdCount, (GT_GlobalVariable Count, GT_GlobalVariable Cost) vFirst, (GT_GlobalVariable Count, GT_GlobalVariable Cost) vSecond, GT_MissionType eMission)
{
    /// <summary>
    /// Shared by the equipment tabs, so a weapon summon and a ring summon read the same count, cost
    /// and ad variables.
    /// </summary>
    static readonly G_SummonKind m_vEquipment = new(GT_GlobalVariable.SUMMON_AD_EQUIPMENT_COUNT,
        (GT_GlobalVariable.SUMMON_RUBY_EQUIPMENT_1_COUNT, GT_GlobalVariable.SUMMON_RUBY_EQUIPMENT_1_COST),
        (GT_GlobalVariable.SUMMON_RUBY_EQUIPMENT_2_COUNT, GT_GlobalVariable.SUMMON_RUBY_EQUIPMENT_2_COST), GT_MissionType.Spawn_MountItem);
    static readonly G_SummonKind m_vSkill = new(GT_GlobalVariable.SUMMON_AD_SKILL_COUNT,
        (GT_GlobalVariable.SUMMON_RUBY_SKILL_1_COUNT, GT_GlobalVariable.SUMMON_RUBY_SKILL_1_COST),
        (GT_GlobalVariable.SUMMON_RUBY_SKILL_2_COUNT, GT_GlobalVariable.SUMMON_RUBY_SKILL_2_COST), GT_MissionType.Spawn_Skill);
    static readonly G_SummonKind m_vPet = new(GT_GlobalVariable.SUMMON_AD_SUPPORT_UNIT_COUNT,
        (GT_GlobalVariable.SUMMON_RUBY_SUPPORT_UNIT_1_COUNT, GT_GlobalVariable.SUMMON_RUBY_SUPPORT_UNIT_1_COST),
        (GT_GlobalVariable.SUMMON_RUBY_SUPPORT_UNIT_2_COUNT, GT_GlobalVariable.SUMMON_RUBY_SUPPORT_UNIT_2_COST), GT_MissionType.Spawn_SupportUnit);

    /// <summary>
    /// A tab that is neither skill nor pet falls through to equipment. A new tab would therefore
    /// take equipment prices and the equipment mission until it gets an arm of its own.
    /// </summary>
    public static G_SummonKind Of(GT_SpawnTabType eTab) => eTab switch
    {
        GT_SpawnTabType.Skill => m_vSkill,
        GT_SpawnTabType.SupportUnit => m_vPet,
        _ => m_vEquipment,
    };

    /// <summary>
    /// Rests on the numeric order of the enum: a value put between Weapon and Neckless counts as
    /// equipment. PictureOf in the reward rows also subtracts Weapon from such a tab to find its
    /// equipment type.
    /// </summary>
    public static bool IsEquipment(GT_SpawnTabType eTab) => eTab is >= GT_SpawnTabType.Weapon and <= GT_SpawnTabType.Neckless;

    /// <summary>The text key of what a tab gives.</summary>
    public static string NameKeyOf(GT_SpawnTabType eTab) => eTab switch
    {
        GT_SpawnTabType.Weapon => "text_key_equipment_mount_menu_weapon",
        GT_SpawnTabType.Helmet => "text_key_equipment_mount_menu_helmet",
        GT_SpawnTabType.Armor => "text_key_equipment_mount_menu_armor",
        GT_SpawnTabType.Ring => "text_key_equipment_mount_menu_ring",
        GT_SpawnTabType.Neckless => "text_key_equipment_mount_menu_neckless",
        GT_SpawnTabType.Skill => "text_key_skill",
        GT_SpawnTabType.SupportUnit => "text_key_pet",
        _ => "",
    };

    /// <summary>What must be open before a tab gives anything.</summary>
    public static GT_UIContentsType ContentsOf(GT_SpawnTabType eTab) => eTab switch
    {
        GT_SpawnTabType.Helmet => GT_UIContentsType.Summons_Helmet,
        GT_SpawnTabType.Armor => GT_UIContentsType.Summons_Armor,
        GT_SpawnTabType.Ring => GT_UIContentsType.Summons_Ring,
        GT_SpawnTabType.Neckless => GT_UIContentsType.Summons_Neckless,
        GT_SpawnTabType.Skill => GT_UIContentsType.Summons_Skill,
        GT_SpawnTabType.SupportUnit => GT_UIContentsType.Summons_Pet,
        _ => GT_UIContentsType.Summons,
    };

    /// <summary>For the first level whose reward is still to be taken: may it be?</summary>
    public static bool IsRewardReady(G_UserSpawnData vUser, int iMaxLevel, int iExpOfLevel) =>
        vUser.m_iRewardLevel < iMaxLevel ? vUser.m_iRewardLevel < vUser.m_iLevel : vUser.m_iLevel >= iMaxLevel && vUser.m_iExp >= iExpOfLevel;

    public GT_MissionType a_eMission => eMission;
    /// <summary>
    /// Looked up at each access, so a caller that needs one steady number should keep its own copy.
    /// </summary>
    public int a_iAdCount => (int)Variable(eAdCount);

    /// <summary>Nothing for a summon by ad.</summary>
    public (int Count, int Cost) Of(GT_UISpawnCountType eType) => eType switch
    {
        GT_UISpawnCountType.Type_1 => ((int)Variable(vFirst.Count), (int)Variable(vFirst.Cost)),
        GT_UISpawnCountType.Type_2 => ((int)Variable(vSecond.Count), (int)Variable(vSecond.Cost)),
        _ => default,
    };
}
