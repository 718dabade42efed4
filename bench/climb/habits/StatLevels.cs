namespace Lanternfall.Bench;

/// <summary>Levels the stats of one tab: what the guide asks for, then what makes the most of each coin.</summary>
sealed class StatLevels(GT_DataTable table, GT_UIContentsType contents) : Habit
{
    /// <summary>How many purchases a hand makes in one visit.</summary>
    const int Touches = 12;

    bool Wings => table == GT_DataTable.WingStat;

    public override bool Visit()
    {
        if (!Book.IsOpen(contents))
            return false;
        int touches = 0;
        while (touches < Touches && Offer.BuyBest(Offers()))
            touches++;
        return touches > 0;
    }

    List<Offer> Offers()
    {
        var offers = new List<Offer>();
        foreach (var row in Rows<G_StatData>(table))
        {
            if (!row.a_bUIOnoffType || !GuideQuests.MaySpend(row.a_eCostType, Step) || row.a_iLockType != GT_BaseStatType.None && Level(row.a_iLockType) < row.a_iLockValue)
                continue;
            var offer = Next(row);
            if (offer is null)
                continue;
            // Who can't pay for it yet saves.
            if (G_Calculator.GetStatLevelMission(row.a_eType) is var mission and not GT_MissionType.None && GuideQuests.Asked == mission)
                return [offer];
            offers.Add(offer);
        }
        // Any level will do: the cheapest then.
        return GuideQuests.Asked == Step ? [.. offers.OrderBy(offer => offer.Cost).Take(1)] : offers;
    }

    GT_MissionType Step => table switch
    {
        GT_DataTable.BaseStat => GT_MissionType.Levelup_BaseStatus,
        GT_DataTable.PropertyStat => GT_MissionType.Levelup_PropertyStatus,
        _ => GT_MissionType.Levelup_WingStatus,
    };

    /// <summary>A hundred levels at a time, or ten, as long as that takes a fifth of the purse at most.</summary>
    Offer? Next(G_StatData row)
    {
        int level = Level(row.a_eType), most = row.a_iMaxLevel;
        double chance = 1;
        if (Wings && Row<G_WingData>(G_Calculator.GetCurrentTargetWingID()) is { } wing)
            (most, chance) = (wing.a_iWingStatMaxLevel, wing.a_fGetWingStatSuccessProb);
        if (level >= most)
            return null;
        foreach (int unit in Wings ? [1] : new[] { 100, 10, 1 })
        {
            int steps = Math.Min(unit, most - level);
            var cost = G_Calculator.GetLevelupCost(row, level, level + steps);
            if (unit == 1 || cost * 5 <= Book.Balance(row.a_eCostType))
                return new Offer(row.a_eCostType, cost, up => SetLevel(row, up ? level + steps : level), () => Tell(row, steps, level + steps), chance);
        }
        return null;
    }

    int Level(GT_BaseStatType stat) => table switch
    {
        GT_DataTable.BaseStat => Book.Levels.GetBaseStatValue(stat),
        GT_DataTable.PropertyStat => Book.Levels.GetPropertyStatValue(stat),
        _ => Book.Levels.GetWingStatValue(stat),
    };

    void SetLevel(G_StatData row, int level)
    {
        switch (table)
        {
            case GT_DataTable.BaseStat:
                Book.Levels.SetBaseStatValue(row.a_eType, level);
                Book.Status.m_vBaseStatus.UpdateStatus(row);
                break;
            case GT_DataTable.PropertyStat:
                Book.Levels.SetPropertyStatValue(row.a_eType, level);
                Book.Status.m_vPropertyStatus.UpdateStatus(row);
                break;
            default:
                Book.Levels.SetWingStatValue(row.a_eType, level);
                Book.Status.m_vWingStatus.UpdateStatus(row);
                break;
        }
    }

    void Tell(G_StatData row, int steps, int level)
    {
        if (G_Calculator.GetStatLevelMission(row.a_eType) is var mission and not GT_MissionType.None)
            Book.Tell(mission, level, add: false);
        Book.Tell(Step, steps);
        // The mission for the level reached stands right after the one for steps.
        Book.Tell(Step + 1, level, add: false);
    }
}
