/*
 * Collects what summoning gives for free and then spends rubies on one tab a visit. Visit goes
 * through the open tabs for level rewards and ad cards, and then picks the tab the guide asks for
 * or the one furthest behind its share. Summon and TakeCardsForAd both end in Draw, which hands
 * out the cards and moves the tab's experience and level.
 */
namespace Lanternfall.Bench;

/// <summary>
/// Turns rubies into gear, skills and pets, thirty at a time where that is cheaper, and takes the rewards of the levels. An
/// ad pays for some cards every hour.
/// </summary>
sealed class Summoning : Habit
{
    sealed record Tab(GT_SpawnTabType Type, double Share)
    {
        public G_SummonKind Kind => G_SummonKind.Of(Type);
    }

    /// <summary>Weapons and skills carry most, so they get most.</summary>
    static readonly Tab[] tabs =
    [
        new(GT_SpawnTabType.Weapon, 4), new(GT_SpawnTabType.Skill, 2), new(GT_SpawnTabType.Ring, 1), new(GT_SpawnTabType.Neckless, 1),
        new(GT_SpawnTabType.Helmet, 1), new(GT_SpawnTabType.Armor, 1), new(GT_SpawnTabType.SupportUnit, 1),
    ];

    /// <summary>
    /// Counts cards from ads as well as from rubies, starting at zero with each new instance.
    /// </summary>
    readonly Dictionary<Tab, int> summoned = tabs.ToDictionary(tab => tab, _ => 0);

    public override bool Visit()
    {
        var open = tabs.Where(tab => Book.IsOpen(G_SummonKind.ContentsOf(tab.Type))).ToArray();
        if (open.Length == 0)
            return false;
        // The single | runs both calls for a tab, and taken stands last so that an earlier success
        // skips nothing.
        bool any = open.Aggregate(false, (taken, tab) => TakeLevelReward(tab) | TakeCardsForAd(tab) || taken);
        // The lowest count for its share is next: weapons at 120 / 4 = 30 and skills at 30 / 2 =
        // 15 make it skills.
        var next = open.FirstOrDefault(tab => GuideQuests.Asked == tab.Kind.a_eMission) ?? open.MinBy(tab => summoned[tab] / tab.Share)!;
        return Summon(next, GT_UISpawnCountType.Type_2) || Summon(next, GT_UISpawnCountType.Type_1) || any;
    }

    static G_UserADData Ads => Book.User.a_vUserADData;

    bool TakeCardsForAd(Tab tab)
    {
        var now = G_DuvoBackendMGR.a_instance.m_vServerTime;
        // The ad comes last, so none is used up during the wait or without a row for the level.
        if (Ads.m_dicSpawnADTime[tab.Type] > now || Level(tab, Record(tab).m_iLevel) is not { } level || !Book.PayWithAd())
            return false;
        Ads.SetSpawnADTime(tab.Type, now.AddSeconds(Book.Number(GT_GlobalVariable.SUMMON_AD_COOLTIME_S)));
        Draw(tab, level, tab.Kind.a_iAdCount);
        return true;
    }

    bool Summon(Tab tab, GT_UISpawnCountType size)
    {
        var (count, cost) = tab.Kind.Of(size);
        if (Level(tab, Record(tab).m_iLevel) is not { } level || !Book.Pay(GT_CurrencyType.Ruby, cost))
            return false;
        Draw(tab, level, count);
        return true;
    }

    /// <summary>
    /// The whole batch is drawn from the level it began with; experience is added afterwards.
    /// </summary>
    void Draw(Tab tab, G_SummonData level, int count)
    {
        var record = Record(tab);
        List<int>? drawn = [];
        for (int i = 0; i < count; i++)
            G_Calculator.GetProbabilityGachaResult(level.a_iRewardID, ref drawn);
        Book.User.OnGiveRewardByProbability(ref drawn!);
        summoned[tab] += count;
        record.m_iExp += count;
        // With 100 needed, 90 there and 30 drawn, the level rises and 20 remain. One batch gives
        // one level at most, and any surplus waits for the next.
        if (record.m_iExp >= level.a_iExp && record.m_iLevel < G_Calculator.GetSpawnMaxLevel(tab.Type))
        {
            record.m_iLevel++;
            record.m_iExp -= level.a_iExp;
        }
        Book.Tell(tab.Kind.a_eMission, count);
        Book.Tell(GT_MissionType.Spawn, count);
    }

    static bool TakeLevelReward(Tab tab)
    {
        var record = Record(tab);
        // The reward level follows the real one a step a visit: at 3 against 5 it takes two
        // visits. It moves only if the reward was taken.
        if (record.m_iRewardLevel >= record.m_iLevel || Level(tab, record.m_iRewardLevel) is not { } level || !Book.Take(level.a_iLvUpRewardID))
            return false;
        record.m_iRewardLevel++;
        return true;
    }

    static G_UserSpawnData Record(Tab tab)
    {
        G_UserSpawnData? record = null;
        Book.User.a_vUserShopData.GetUserSpawnData(tab.Type, ref record);
        return record!;
    }

    static G_SummonData? Level(Tab tab, int level)
    {
        G_SummonData? row = null;
        G_Calculator.GetSpawnDataByLevel(tab.Type, level, ref row);
        return row;
    }
}
