/*
 * Fills the mission table with the daily, weekly and repeatable lists. Each list is an array of
 * kind, target and reward, and a local function turns its entries into rows, asking MissionTexts
 * for the words, Shortcuts for the screen and Rewards for the bundle number. An entry's place in
 * its array decides both its ID and its order, so inserting one in the middle renumbers all that
 * follow.
 */
namespace Lanternfall.Content;

/// <summary>What there is to do every day, every week and over and over.</summary>
static class Missions
{
    /// <summary>
    /// Rewards.Add numbers a bundle by the reward rows already present, so the order of the three
    /// calls below also decides the reward IDs. Inside this body the name Write means the local
    /// function at the end, which hides this method.
    /// </summary>
    public static void Write(Tables tables)
    {
        (Mission, int, Gift)[] daily =
        [
            (Mission.Reward_Attend, 1, Gift.Of(Coin.Ruby, 100)), (Mission.Playtime, 30, Gift.Of(Coin.Ruby, 100)), (Mission.Kill_Monster, 1000, Gift.Of(Coin.Ruby, 100)),
            (Mission.Clear_Dungeon, 3, Gift.Of(Coin.Circuit_OverLevel, 30)), (Mission.Spawn, 50, Gift.Of(Coin.Circuit_Equipment, 2000)),
            (Mission.Levelup_BaseStatus, 100, Gift.Of(Coin.Ruby, 50)), (Mission.Levelup_MountItem, 10, Gift.Of(Coin.Circuit_Enchant, 20)),
            (Mission.Reset_Ability, 1, Gift.Of(Coin.Circuit_Ability, 20)), (Mission.WatchAd, 3, Gift.Of(Coin.Ruby, 100)),
        ];
        (Mission, int, Gift)[] weekly =
        [
            (Mission.Reward_Attend, 5, Gift.Of(Coin.Ruby, 500)), (Mission.Playtime, 300, Gift.Of(Coin.Ruby, 500)), (Mission.Kill_Monster, 10_000, Gift.Of(Coin.Ruby, 500)),
            (Mission.Clear_Dungeon, 30, Gift.Of(Coin.Kit_Potential, 100)), (Mission.Spawn, 500, Gift.Of(Coin.Circuit_OverLevel, 200)),
            (Mission.Clear_FieldStage, 30, Gift.Of(Coin.Feather, 200)), (Mission.Play_SpecialDungeon_1, 7, Gift.Of(Coin.Talent, 100)),
            (Mission.Compose_MountItem, 30, Gift.Of(Coin.Ruby, 300)), (Mission.WatchAd, 20, Gift.Of(Coin.Kit_Extra, 200)),
        ];
        // The last one asks for as many of its kind as can be done without ads.
        Write(GT_MissionSubCategory.Main_Daily, 21_100_000, [.. daily, (Mission.Perfect_Clear_DailyMission, daily.Length - 1, Gift.Of(Coin.Ruby, 300))]);
        // The length is taken before the closing mission is appended, so that mission doesn't
        // count itself. Nine entries less the one WatchAd make 8; a second ad mission would need 2
        // taken off.
        Write(GT_MissionSubCategory.Main_Weekly, 21_200_000, [.. weekly, (Mission.Perfect_Clear_WeeklyMission, weekly.Length - 1, Gift.Of(Coin.Ruby, 2000))]);
        // Each null holds a place. With tables.Global set, the two potential missions leave slots
        // 9 and 10 empty, and Compose_MountItem keeps order 11 and ID 21,301,100.
        Write(GT_MissionSubCategory.Main_Repeat, 21_300_000,
        [
            (Mission.Kill_Monster, 500, Gift.Of(Coin.Ruby, 100)), (Mission.Playtime, 10, Gift.Of(Coin.Ruby, 100)), (Mission.Clear_FieldStage, 5, Gift.Of(Coin.Ruby, 50)), null,
            (Mission.Levelup_BaseStatus, 500, Gift.Of(Coin.Ruby, 10)), (Mission.Levelup_PropertyStatus, 100, Gift.Of(Coin.Ruby, 10)), null,
            (Mission.Clear_Dungeon, 5, Gift.Of(Coin.Circuit_Ability, 10)), tables.Global ? null : (Mission.SetPotential_Weapon, 10, Gift.Of(Coin.Kit_Potential, 10)),
            tables.Global ? null : (Mission.SetPotential_Costume, 10, Gift.Of(Coin.Kit_Potential, 10)), (Mission.Compose_MountItem, 10, Gift.Of(Coin.Ruby, 10)),
            (Mission.Levelup_MountItem, 50, Gift.Of(Coin.Ruby, 10)), tables.Global ? null : (Mission.Enchant_Wing, 10, Gift.Of(Coin.Circuit_Enchant, 10)),
        ]);

        // Some numbers are never counted, so they stay empty.
        void Write(GT_MissionSubCategory kind, int firstId, (Mission Mission, int Target, Gift Reward)?[] missions)
        {
            // The pattern doesn't match null, so an empty slot adds no row, text or reward, yet i
            // still moves on.
            for (var i = 0; i < missions.Length; i++)
                if (missions[i] is var (mission, target, reward))
                    tables.Add(new MissionRow
                    {
                        ID = firstId + 100 * (i + 1), ORDER = i + 1, CATEGORY = GT_MissionCategory.MainMission, SUB_CATEGORY = kind, TYPE = mission,
                        SHORTCUT_UI_TYPE = Shortcuts.To(mission), DESC = MissionTexts.Add(tables, mission, target), NAME_KEY = MissionTexts.Add(tables, mission, target),
                        TARGET_VALUE = target, NORMAL_REWARD_ID = Rewards.Add(tables, reward),
                    });
        }
    }
}
