/*
 * Chooses which runes are loaded, raises their levels and turns spares into currency. Load comes
 * first, because Improve and TakeApart both go by Loaded, which reads the worn state anew each
 * time. Load fills the core slots and then packs parts into the weight the cores allow. Improve
 * makes one purchase a call, and Visit repeats it up to ten times.
 */
namespace Lanternfall.Bench;

/// <summary>Loads the best cores and as many parts as they carry, levels them and takes the rest apart.</summary>
sealed class RuneCare : Habit
{
    const int CoreSlots = 4, Touches = 10;

    public override bool Visit()
    {
        if (!Book.IsOpen(GT_UIContentsType.Growth_Rune) || Book.Owned.m_vExtras.Count == 0)
            return false;
        bool any = Load();
        int touches = 0;
        while (touches < Touches && Improve())
            touches++;
        // TakeApart stands first, so that || can't skip it when something else has already
        // happened.
        return TakeApart() || any || touches > 0;
    }

    static G_ExtragearData Row(G_EquipmentExtra rune) => Row<G_ExtragearData>(rune.m_iID)!;

    /// <summary>
    /// Grade goes before level: a low rune of a better grade beats a high one of a lesser grade.
    /// </summary>
    static IEnumerable<G_EquipmentExtra> Best(GT_ExtragearType type) =>
        Book.Owned.m_vExtras.Where(rune => Row(rune).a_eExtragearType == type).OrderByDescending(rune => (Row(rune).a_eGrade, rune.m_iLevel));

    static bool Load()
    {
        var growth = Book.Worn;
        // A set of its own, since Loaded is lazy and would show the new state when compared below.
        var before = Loaded.ToHashSet();
        var cores = Best(GT_ExtragearType.Core).Take(CoreSlots).Select(rune => rune.m_strPK).ToArray();
        for (int slot = 0; slot < cores.Length; slot++)
            growth.UpdateCoreRune(slot, cores[slot]);
        growth.ClearLoadPartsRune(growth.m_iExtraPresetID);
        // Asked only after the cores are in, as they set the limit.
        float room = G_Calculator.GetMaxCoreRuneWeight();
        // One of each kind first: two of the same add up, different ones multiply.
        foreach (var rune in Best(GT_ExtragearType.Parts).DistinctBy(rune => Row(rune).a_vEquipEffects[0].a_eStatType).Concat(Best(GT_ExtragearType.Parts)).Distinct())
            if (G_Calculator.GetRuneWeight(rune.m_strPK, rune.m_iID, 0) is var weight && weight <= room)
            {
                // A part that is too heavy is passed over, and a lighter one may still fit: with
                // room for 10, weights 6, 5 and 4 load the 6 and the 4.
                growth.InsertPartsRune(growth.m_iExtraPresetID, rune.m_strPK);
                room -= weight;
            }
        // Only the set counts, not the slots. The same runes as before mean no mission and no
        // progress.
        if (before.SetEquals(Loaded))
            return false;
        Refresh();
        Book.Tell(GT_MissionType.Equipped_Extragear);
        return true;
    }

    static void Refresh()
    {
        Book.Status.m_vEquipEffectStatus.UpdateCoreRune();
        Book.Status.m_vEquipEffectStatus.UpdatePartsRune();
    }

    static IEnumerable<G_EquipmentExtra> Loaded =>
        Book.Owned.m_vExtras.Where(rune => Book.Worn.CheckLoadCoreRune(rune.m_strPK) || Book.Worn.ExistAllLoadPartsRune(rune.m_strPK));

    /// <summary>
    /// The lowest level goes first; a rune that can't be paid for or raised gives way to the next.
    /// </summary>
    static bool Improve()
    {
        foreach (var rune in Loaded.OrderBy(rune => rune.m_iLevel))
        {
            var row = Row(rune);
            // At its cap a rune needs the cap raised before it can gain levels, which a later call
            // then buys.
            if (rune.m_iLevel >= rune.m_iMaxLevel)
            {
                if (rune.m_iOverLevel >= row.a_iMaxOverlevelStep || !GuideQuests.MaySpend(GT_CurrencyType.Circuit_OverLevel, GT_MissionType.Overlevelup_Extra)
                    || !Book.Pay(GT_CurrencyType.Circuit_OverLevel, G_Calculator.GetLevelupCost(row.a_iOverlevelCostValue, row.a_fOverlevelCostGrowValue, rune.m_iOverLevel, row.a_eOverlevelCostGrowBasisType)))
                    continue;
                rune.m_iMaxLevel = G_Calculator.GetNewExtraExpandMaxLevel(rune.m_iID, rune.m_iMaxLevel);
                rune.m_iOverLevel++;
                Book.Tell(GT_MissionType.Overlevelup_Extra);
                return true;
            }
            // Only parts are checked for weight. Payment comes last, so an overweight part costs
            // nothing.
            if (row.a_eExtragearType == GT_ExtragearType.Parts && G_Calculator.IsOverweightNextLevel(rune.m_strPK)
                || !Book.Pay(row.a_eLevelupCostType, G_Calculator.GetLevelupCost(row, null, rune.m_iLevel)))
                continue;
            rune.m_iLevel++;
            Refresh();
            Book.Tell(GT_MissionType.Levelup_Extragear);
            Book.Tell(GT_MissionType.Levelup_MountItem_or_Extragear);
            return true;
        }
        return false;
    }

    /// <summary>Some spares are kept, in case the load allows more.</summary>
    static bool TakeApart()
    {
        const int kept = 30;
        // Nothing happens below 60 runes. From there up to 30 go, the lowest grades first: of 60
        // with 10 loaded, 30 of the 50 spares.
        if (Book.Owned.GetExtraListCount() < 2 * kept)
            return false;
        // The array is needed because the loop deletes from the list it was drawn from.
        foreach (var rune in Book.Owned.m_vExtras.Except(Loaded).OrderBy(rune => Row(rune).a_eGrade).Take(kept).ToArray())
        {
            var row = Row(rune);
            if (Book.Owned.DeleteExtraData(rune.m_strPK))
                Book.Receive(row.a_eTeardownGetCurrencyType, row.a_iTeardownGetValue);
        }
        return true;
    }
}
