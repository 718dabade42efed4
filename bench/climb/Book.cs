namespace Lanternfall.Bench;

/// <summary>
/// The player's records as the game's screens use them: asked before a purchase, paid, and told what was done. Nothing is
/// ever given but by the rules.
/// </summary>
static class Book
{
    /// <summary>All that was ever paid, by currency: with the balance it tells what came in.</summary>
    public static Dictionary<GT_CurrencyType, BigInteger> Spent { get; } = [];

    public static G_UserDataMGR User => G_UserDataMGR.a_instance;
    public static G_UserEquipmentData Owned => User.a_vUserEquipmentData;
    public static G_UserGrowthData Worn => User.a_vUserGrowthData;
    public static G_UserStatData Levels => User.a_vUserStatData;
    public static G_CharacterUnitStatus Status => G_GameFieldMGR.a_instance.m_vCharUnit!.m_vStatus;

    public static int Number(GT_GlobalVariable variable) => (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(variable);

    public static bool IsOpen(GT_UIContentsType contents) => G_Calculator.IsContentsLock(contents).Length == 0;

    public static BigInteger Balance(GT_CurrencyType coin) => User.a_vUserCurrencyData.GetCurrency(coin);

    public static BigInteger Earned(GT_CurrencyType coin) => Balance(coin) + Spent.GetValueOrDefault(coin);

    public static bool Pay(GT_CurrencyType coin, BigInteger cost)
    {
        if (!User.a_vUserCurrencyData.IsEnoughCurrency(coin, cost))
            return false;
        User.a_vUserCurrencyData.UpdateCurrency(coin, -cost, GT_UIContentsType.All, null, true);
        Spent[coin] = Spent.GetValueOrDefault(coin) + cost;
        return true;
    }

    /// <summary>Nobody counts what is left of it.</summary>
    public static bool PayWithMoney(int won)
    {
        Spent[GT_CurrencyType.Cash] = Spent.GetValueOrDefault(GT_CurrencyType.Cash) + won;
        return true;
    }

    /// <summary>Whether the player watches ads. Those who have paid for a game without them needn't.</summary>
    public static bool WatchesAds { get; set; }

    /// <summary>Half a minute of the player's time, or nothing once the ads are gone.</summary>
    public static bool PayWithAd()
    {
        bool free = G_Calculator.GetIsADRemoved();
        if (!free && !WatchesAds)
            return false;
        if (!free)
            Spent[GT_CurrencyType.Advertisement] = Spent.GetValueOrDefault(GT_CurrencyType.Advertisement) + 1;
        Tell(GT_MissionType.WatchAd);
        return true;
    }

    public static void Receive(GT_CurrencyType coin, BigInteger amount) =>
        User.a_vUserCurrencyData.UpdateCurrency(coin, amount, GT_UIContentsType.All, null, true);

    public static void Tell(GT_MissionType what, int amount = 1, int condition = 0, bool add = true) =>
        User.a_vUserMissionData.Report(what, amount, condition, add);

    /// <summary>Takes a reward; false when there is no room for it.</summary>
    public static bool Take(int reward, int times = 1)
    {
        List<G_RewardData>? rows = null;
        List<G_UIRewardInfoClass>? received = null;
        G_RewardData.GetRewardListByRewardID(reward, ref rows);
        return rows is null || User.OnGiveReward(ref rows, ref received, times) == GT_GlobalResultCode.SUCCESS;
    }
}
