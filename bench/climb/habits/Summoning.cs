namespace Lanternfall.Bench;

/// <summary>
/// Turns rubies into gear, skills and pets, thirty at a time where that is cheaper, and takes the rewards of the levels. An
/// ad pays for some cards every hour.
/// </summary>
sealed class Summoning : Habit
{
    sealed record Tab(GT_SpawnTabType Type, GT_UIContentsType Contents, GT_GlobalVariable FirstCount, GT_MissionType Mission, double Share);

    /// <summary>Weapons and skills carry most, so they get most.</summary>
    static readonly Tab[] tabs =
    [
        Gear(GT_SpawnTabType.Weapon, GT_UIContentsType.Summons, 4), new(GT_SpawnTabType.Skill, GT_UIContentsType.Summons_Skill, GT_GlobalVariable.SUMMON_RUBY_SKILL_1_COUNT, GT_MissionType.Spawn_Skill, 2),
        Gear(GT_SpawnTabType.Ring, GT_UIContentsType.Summons_Ring, 1), Gear(GT_SpawnTabType.Neckless, GT_UIContentsType.Summons_Neckless, 1),
        Gear(GT_SpawnTabType.Helmet, GT_UIContentsType.Summons_Helmet, 1), Gear(GT_SpawnTabType.Armor, GT_UIContentsType.Summons_Armor, 1),
        new(GT_SpawnTabType.SupportUnit, GT_UIContentsType.Summons_Pet, GT_GlobalVariable.SUMMON_RUBY_SUPPORT_UNIT_1_COUNT, GT_MissionType.Spawn_SupportUnit, 1),
    ];

    static Tab Gear(GT_SpawnTabType type, GT_UIContentsType contents, double share) =>
        new(type, contents, GT_GlobalVariable.SUMMON_RUBY_EQUIPMENT_1_COUNT, GT_MissionType.Spawn_MountItem, share);

    readonly Dictionary<Tab, int> summoned = tabs.ToDictionary(tab => tab, _ => 0);

    public override bool Visit()
    {
        var open = tabs.Where(tab => Book.IsOpen(tab.Contents)).ToArray();
        if (open.Length == 0)
            return false;
        bool any = open.Aggregate(false, (taken, tab) => TakeLevelReward(tab) | TakeCardsForAd(tab) || taken);
        var next = open.FirstOrDefault(tab => GuideQuests.Asked == tab.Mission) ?? open.MinBy(tab => summoned[tab] / tab.Share)!;
        return Summon(next, 1) || Summon(next, 0) || any;
    }

    static G_UserADData Ads => Book.User.a_vUserADData;

    bool TakeCardsForAd(Tab tab)
    {
        var now = G_DuvoBackendMGR.a_instance.m_vServerTime;
        if (Ads.m_dicSpawnADTime[tab.Type] > now || Level(tab, Record(tab).m_iLevel) is not { } level || !Book.PayWithAd())
            return false;
        Ads.SetSpawnADTime(tab.Type, now.AddSeconds(Book.Number(GT_GlobalVariable.SUMMON_AD_COOLTIME_S)));
        // The count for an ad stands before the others.
        Draw(tab, level, Book.Number(tab.FirstCount - 1));
        return true;
    }

    /// <param name="button">0 for the small, 1 for the large purchase. Counts and costs stand in this order in the variables.</param>
    bool Summon(Tab tab, int button)
    {
        int count = Book.Number(tab.FirstCount + button), cost = Book.Number(tab.FirstCount + 2 + button);
        if (Level(tab, Record(tab).m_iLevel) is not { } level || !Book.Pay(GT_CurrencyType.Ruby, cost))
            return false;
        Draw(tab, level, count);
        return true;
    }

    void Draw(Tab tab, G_SummonData level, int count)
    {
        var record = Record(tab);
        List<int>? drawn = [];
        for (int i = 0; i < count; i++)
            G_Calculator.GetProbabilityGachaResult(level.a_iRewardID, ref drawn);
        Book.User.OnGiveRewardByProbability(ref drawn!);
        summoned[tab] += count;
        record.m_iExp += count;
        if (record.m_iExp >= level.a_iExp && record.m_iLevel < G_Calculator.GetSpawnMaxLevel(tab.Type))
        {
            record.m_iLevel++;
            record.m_iExp -= level.a_iExp;
        }
        Book.Tell(tab.Mission, count);
        Book.Tell(GT_MissionType.Spawn, count);
    }

    static bool TakeLevelReward(Tab tab)
    {
        var record = Record(tab);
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
