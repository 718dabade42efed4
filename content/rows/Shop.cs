/*
 * Declares the rows that the shops are built from: products, passes with their steps, summon
 * levels and banners. A pass is spread over several rows that Passes.Write ties together:
 * PRODUCT_ID names what is bought, MISSION_ID what is counted, and PRODUCT_GROUP_ID equals the
 * GROUP_ID of its PassLevelRow entries.
 */
namespace Lanternfall.Content;

[Sheet("Shop", "Product")]
sealed class ProductRow : Row
{
    public Product TYPE;
    public int REQ_PRODUCT_ID;
    public int REQ_MISSION_ID;
    public int REQ_MISSION_COUNT;
    public int BUY_CONDITION_ACCOUNT_LEVEL;
    public int REWARD_ID;
    public int COUNT;
    /// <summary>
    /// Passes and cash products set a hundredth of the price in won: 9900 gives 99.
    /// </summary>
    public int MILEAGE_COUNT;
    public Coin COST_CURRENCY_TYPE;
    public int COST_AMOUNT;
    public GT_ProductLimitType LIMIT_TYPE;
    public int LIMIT_COUNT;
    public string? NAME_KEY;
    public string? DESC_KEY;
    public string? SPRITE_KEY;
    /// <summary>
    /// Stays at default, like END_TIME, for goods outside the festival.
    /// </summary>
    public DateTime START_TIME;
    public DateTime END_TIME;
    /// <summary>Empty when the store does not sell it.</summary>
    public string PURCHASE_ID = "";
    public int RECOMMEND_ORDER;
}

[Sheet("Shop", "Pass")]
sealed class PassRow : Row
{
    public GT_PassType TYPE;
    public GT_PassCategory CATEGORY;
    public int PRODUCT_ID;
    public int LEVEL_COUNT;
    public int PRODUCT_GROUP_ID;
    public DateTime START_TIME;
    public DateTime END_TIME;
    public int MISSION_ID;
    public string? PASS_CONDITION_KEY;
}

[Sheet("Shop", "PassProduct")]
sealed class PassLevelRow : Row
{
    public int GROUP_ID;
    public int LEVEL;
    /// <summary>
    /// A running total, not the distance from the step before: 1000, 3000, 6000 for the first three
    /// steps of the season pass.
    /// </summary>
    public int TARGET_VALUE;
    public GT_PassRewardType TYPE;
    public int REWARD_ID;
}

[Sheet("Shop", "Summon")]
sealed class SummonRow : Row
{
    public GT_SpawnTabType TAB_TYPE;
    public int LEVEL;
    public int EXP;
    public int LV_UP_REWARD_ID;
    public int LV_UP_REWARD_VALUE;
    public Rarity LV_UP_REWARD_RARITY;
    public int REWARD_ID;
}

[Sheet("Shop", "Banner")]
sealed class BannerRow : Row
{
    public GT_BannerType TYPE;
    public string? NAME_KEY;
    public string? DESC_KEY;
    public string? ENGINE_OBJECT_NAME;
    public DateTime START_TIME;
    public DateTime END_TIME;
    public Shortcut SHORTCUT_UI_TYPE;
}
