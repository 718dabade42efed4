/*
 * Declares the rows for rewards, rankings, offline gains, attendance and missions, which hold data
 * and defaults but no logic. Products, missions and pass levels keep the number that Rewards.Add
 * returns for their gifts.
 */
namespace Lanternfall.Content;

[Sheet("Reward", "Reward")]
sealed class RewardRow : Row
{
    /// <summary>
    /// Separate from the row's inherited ID, so several rows can share one number.
    /// </summary>
    public int REWARD_ID;
    public int PROB_GROUP_ID;
    public GT_RewardType TYPE;
    public Item DETAIL_TYPE;
    public int VALUE;
    public BigInteger COUNT;
}

[Sheet("Reward", "Rank")]
sealed class RankRow : Row
{
    public GT_RankRewardContentsType CONTENTS_ID;
    public int BEGIN_RANK;
    public int END_RANK;
    public int REWARD_ID;
}

/// <summary>
/// Holds the columns that both score sheets have in common; being abstract, it is never a row
/// itself and names no sheet.
/// </summary>
abstract class ScoreBandRow : Row
{
    public string? RANK;
    public int SCORE;
    public Coin CURRENCY_TYPE;
    public int COUNT;
}

[Sheet("Reward", "ZorevuRaveRank")]
sealed class TreasureHouseBandRow : ScoreBandRow;

[Sheet("Reward", "TestHallRank")]
sealed class HallOfTrialsBandRow : ScoreBandRow;

[Sheet("Reward", "OfflineReward")]
sealed class OfflineRewardRow : Row
{
    public int GROUP_ID;
    public GT_OfflineRewardType TYPE;
    public Item DETAIL_TYPE;
    public int VALUE;
    public Stat APPLY_STAT_TYPE;
    public double DROP_PROB;
    public BigInteger COUNT;
    public int REWARD_MODULUS = 1;
}

[Sheet("Attendance", "Attendance")]
sealed class AttendanceRow : Row
{
    public GT_AttendanceType TYPE;
    public int DAY;
    public int RANDOM_REWARD_TYPE;
    public int REWARD_ID;
}

[Sheet("Mission", "Mission")]
sealed class MissionRow : Row
{
    public GT_MissionCategory CATEGORY;
    public GT_MissionSubCategory SUB_CATEGORY;
    public int LINK_PASS_ID;
    public int ORDER;
    public Shortcut SHORTCUT_UI_TYPE;
    public Mission TYPE;
    public string? NAME_KEY;
    public string? DESC;
    public int CONDITION_VALUE;
    /// <summary>
    /// 1 means that a single event is enough, as for the festival's world missions, which leave it
    /// unset.
    /// </summary>
    public int TARGET_VALUE = 1;
    public int REQ_MISSION_ID;
    public int NORMAL_REWARD_ID;
    public int SPECIAL_REWARD_ID;
}
