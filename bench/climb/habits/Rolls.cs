/*
 * Spends currency on random values until they are good enough. Rolls holds the common round:
 * RollOnce sets the locks, asks the price, pays, rolls the slots left open and has the status
 * refreshed; Talents and Enchants supply slots, price, lines and the roll itself. The locks come
 * first because they decide which slots change. Potentials goes its own way, with a single value
 * for each costume or weapon and no limit but the kits it pays with.
 */
namespace Lanternfall.Bench;

/// <summary>
/// Lines that are rolled anew until they are good and do damage. Good ones are locked meanwhile; once all are, the worst is
/// tried again.
/// </summary>
abstract class Rolls(GT_UIContentsType contents, GT_CurrencyType coin) : Habit
{
    /// <summary>
    /// The most paid rounds in one visit.
    /// </summary>
    const int Touches = 10;

    /// <summary>
    /// Can be more than Lines holds: an open slot that was never rolled has no line yet.
    /// </summary>
    protected abstract int Slots { get; }
    protected abstract BigInteger Cost { get; }
    protected abstract IReadOnlyList<G_ConfirmedOption> Lines { get; }
    /// <summary>
    /// Is also called for a slot beyond the end of Lines, so it has to cope with one that has no
    /// line.
    /// </summary>
    protected abstract void Roll(int slot);
    /// <summary>
    /// Gets the ids from before the roll, because a stat that has just vanished from the lines must
    /// be reckoned anew as well.
    /// </summary>
    protected abstract void Refresh(IEnumerable<int> before);

    const GT_Class Good = GT_Class.Hero;

    /// <summary>
    /// A line with another stat counts as None whatever its rarity, so it is never locked.
    /// </summary>
    static readonly GT_BaseStatType[] wanted =
    [
        GT_BaseStatType.Base_Increase_Attack, GT_BaseStatType.Base_Increase_SkillDamage, GT_BaseStatType.Base_CriticalDamage,
        GT_BaseStatType.Base_Increase_Attack_BaseDamage, GT_BaseStatType.Base_Increase_Attack_BossMonsterDamage,
    ];

    public override bool Visit()
    {
        if (!Book.IsOpen(contents) || Slots == 0)
            return false;
        int touches = 0;
        while (touches < Touches && RollOnce())
            touches++;
        return touches > 0;
    }

    bool RollOnce()
    {
        // Sets the locks afresh each round; a line unlocked below as the worst is locked again if
        // its new value is good.
        foreach (var line in Lines)
            line.m_bIsLocked = Class(line) >= Good;
        // The class decides first, then the value: a Hero line with 9 is worse than one of a
        // higher class with 2. If the worst already has its highest value, everything stays
        // locked.
        if (Lines.Count == Slots && Lines.All(line => line.m_bIsLocked) && Lines.MinBy(line => (Class(line), line.m_fValue)) is { m_bIsHighestValue: false } worst)
            worst.m_bIsLocked = false;
        var cost = Cost;
        // A price of 0 ends the visit just as an empty purse does.
        if (cost == 0 || !Book.Pay(coin, cost))
            return false;
        // The array fixes the old ids now; a lazy query would read the new ones after the roll.
        var before = Lines.Select(line => line.m_iBaseID).ToArray();
        // With 3 lines and 5 slots, slots 3 and 4 are rolled in any case, the first three only if
        // unlocked.
        for (int slot = 0; slot < Slots; slot++)
            if (slot >= Lines.Count || !Lines[slot].m_bIsLocked)
                Roll(slot);
        Refresh(before);
        return true;
    }

    /// <summary>None for a line that is worth nothing on the road.</summary>
    static GT_Class Class(G_ConfirmedOption line) =>
        Row<G_AbilityData>(line.m_iBaseID) is { } row && wanted.Contains(row.a_eStatType) ? G_Calculator.GetAbilityRarity(line.m_iBaseID) : GT_Class.None;
}

sealed class Talents() : Rolls(GT_UIContentsType.Growth_Ability, GT_CurrencyType.Circuit_Ability)
{
    static G_UserAbilityData Record => Book.User.a_vUserAbilityData;

    /// <summary>
    /// Counts the slots whose account level is reached: with 10, 20 and 30 asked, level 25 gives 2,
    /// and slots 0 and 1 are rolled. The settings for the slots must follow one another in the
    /// enum.
    /// </summary>
    protected override int Slots => Enumerable.Range(0, Book.Number(GT_GlobalVariable.ABILITY_SLOT_COUNT))
        .Count(slot => Book.User.a_vUserAccountData.a_iLevel >= Book.Number(GT_GlobalVariable.ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL + slot));

    protected override BigInteger Cost => G_Calculator.GetAbilitySettingCost();
    protected override IReadOnlyList<G_ConfirmedOption> Lines => Record.GetAbilityDataList(Record.a_iSelectedPreset) ?? [];

    protected override void Roll(int slot)
    {
        G_ConfirmedAbilityData? line = null;
        Record.GetAbilityData(Record.a_iSelectedPreset, slot, ref line);
        G_Calculator.GetNewAbilityValue(line);
    }

    protected override void Refresh(IEnumerable<int> before)
    {
        Book.Status.m_vAbilityStatus.UpdateStatus();
        foreach (int id in before)
            Book.Status.UpdateAbilityStatus(id);
        // Once for a whole round, where Enchants reports each slot.
        Book.Tell(GT_MissionType.Reset_Ability);
    }
}

sealed class Enchants() : Rolls(GT_UIContentsType.Wing, GT_CurrencyType.Circuit_Enchant)
{
    static int Wing => Book.Worn.GetSEID(GT_EquipmentType.Wing);

    /// <summary>
    /// Without a row for the worn wing there are no slots, and Visit stops before it asks a price.
    /// </summary>
    protected override int Slots => Row<G_WingData>(Wing)?.a_iEnchantSlotCount ?? 0;
    protected override BigInteger Cost => G_Calculator.GetWingEnchantCost(Wing);
    protected override IReadOnlyList<G_ConfirmedOption> Lines => Book.Owned.m_dicWingEnchantDatas.GetValueOrDefault(Wing) ?? [];

    protected override void Roll(int slot)
    {
        G_ConfirmedEnchantData? line = null;
        Book.Owned.GetEnchantData_Wing(Wing, slot, ref line);
        G_Calculator.GetNewEnchantValue_Wing(Wing, line);
        Book.Tell(GT_MissionType.Enchant_Wing);
    }

    protected override void Refresh(IEnumerable<int> before)
    {
        Book.Status.m_vEnchantStatus.UpdateWing(Wing);
        foreach (int id in before)
            Book.Status.UpdateAbilityStatus(id);
    }
}

/// <summary>The hidden values of costumes and of weapons that have been carried through the conquest.</summary>
sealed class Potentials : Habit
{
    /// <summary>Worth keeping: the fourth of five classes.</summary>
    const int Good = 3;

    public override bool Visit()
    {
        bool any = false;
        var data = new G_ConfirmedPotentialData();
        foreach (int id in Book.IsOpen(GT_UIContentsType.Growth_Costume) ? Book.Owned.m_dicCostumes.Keys.ToArray() : [])
        {
            Book.Owned.GetCostumePotentialData(id, ref data!);
            any |= Roll(data, value => Book.Owned.UpdateCostumePotentialValue(id, value), GT_MissionType.SetPotential_Costume);
        }
        // The highest ids come first, so they get the kits when these run short.
        foreach (int id in Book.Owned.m_dicMounts.Keys.OrderDescending().ToArray())
        {
            Book.Owned.GetMountPotentialData(id, ref data!);
            any |= Roll(data, value => Book.Owned.UpdateMountPotentialValue(id, value), GT_MissionType.SetPotential_Weapon);
        }
        // Once after all rolls is enough, since nothing in the loops reads the status.
        if (any)
            Book.Status.m_vPotentialStatus.UpdateStatus();
        return any;
    }

    /// <summary>
    /// Goes on until the value reaches class 3 or the kits run out: class 2 is rolled again, class
    /// 3 stays. A value of 0 is rolled without asking for its class.
    /// </summary>
    static bool Roll(G_ConfirmedPotentialData data, Action<float> set, GT_MissionType mission)
    {
        bool any = false;
        // Kept here because the setter writes to Book.Owned; the loop judges by this copy and not
        // by data.
        float value = data.m_fValue;
        while (data is { m_iPotentialID: > 0, m_bIsLocked: false } && (value == 0 || G_Calculator.GetClassFromPotentialValue(data.m_iPotentialID, value) < Good)
               && Book.Pay(GT_CurrencyType.Kit_Potential, Row<G_PotentialData>(data.m_iPotentialID)!.a_iResetCostValue))
        {
            bool best = false;
            set(value = G_Calculator.GetNewPotentialValue(data.m_iPotentialID, ref best));
            Book.Tell(mission);
            any = true;
        }
        return any;
    }
}
