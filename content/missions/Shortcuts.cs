/*
 * Maps a mission to the screen that its row opens, for Missions to store in SHORTCUT_UI_TYPE. It
 * is one switch without state: the arms are tried from the top, and a kind that none of them names
 * or spans gets Growth_Status, so a new mission compiles without an arm of its own.
 */
namespace Lanternfall.Content;

/// <summary>
/// The arms with &gt;= and &lt;= compare the enum's numbers, so they also take in whatever member
/// lies between their two ends, and reordering Mission can change the answer. Similar names may
/// part ways: SetPotential_Weapon opens Equipment, SetPotential_Costume opens Growth_Costume.
/// </summary>
static class Shortcuts
{
    /// <summary>The screen where a mission is advanced. Who is stuck on the road grows stronger first.</summary>
    public static Shortcut To(Mission mission) => mission switch
    {
        Mission.WatchAd => Shortcut.Shop_AD,
        Mission.Reward_Attend => Shortcut.Normal_Attendance,
        >= Mission.Clear_NormalDungeon_1 and <= Mission.Clear_NormalDungeon_3 or >= Mission.Clear_NormalDungeon_1_First and <= Mission.Clear_NormalDungeon_3_First
            or Mission.Clear_Dungeon => Shortcut.Challenge_Normal_Dungeon,
        Mission.Clear_SpecialDungeon_2 or Mission.Clear_SpecialDungeon_2_First or Mission.Play_SpecialDungeon_1 => Shortcut.Challenge_Special_Dungeon,
        >= Mission.Complete_Level_Property_Increase_Attack and <= Mission.Complete_Level_PropertyStatus => Shortcut.Growth_Property,
        >= Mission.Complete_Level_Wing_Increase_Attack and <= Mission.Complete_Level_WingStatus => Shortcut.Wing_Status,
        Mission.Clear_Dungeon_Wing_First or Mission.Levelup_Wing or Mission.Equipped_Wing or Mission.Enchant_Wing => Shortcut.Wing_Wing,
        Mission.Levelup_SupportUnit or Mission.Equip_Leader_Pet or Mission.Ride_SupportUnit => Shortcut.Pet,
        Mission.Levelup_Extragear or Mission.Equipped_Extragear => Shortcut.Growth_Rune,
        Mission.Levelup_Skill or Mission.Complete_Level_Skill or Mission.Equipped_Skill or Mission.Overlevelup_Skill => Shortcut.Skill,
        Mission.Levelup_MountItem or Mission.Complete_Level_MountItem_or_Extragear or Mission.Equipped_Mount_Item or Mission.Overlevelup_MountItem
            or Mission.Compose_MountItem or Mission.SetPotential_Weapon => Shortcut.Equipment,
        Mission.SetPotential_Costume => Shortcut.Growth_Costume,
        Mission.Reset_Ability => Shortcut.Growth_Ability,
        Mission.Spawn or Mission.Spawn_MountItem => Shortcut.Spawn_Weapon,
        Mission.Spawn_Skill => Shortcut.Spawn_Skill,
        Mission.Spawn_SupportUnit => Shortcut.Spawn_Pet,
        _ => Shortcut.Growth_Status,
    };
}
