/*
 * Spends coins on levels and broken caps for gear, skills, pets and wings. Visit in Upgrades sets
 * the order: Tidy settles what is in use, caps there are broken, the guide may narrow the choice,
 * up to ten levels are bought, and one cheap cap is broken at the end. The subclasses say what is
 * owned and in use and do their own tidying. They hand out their items as Thing, through which
 * Visit gets prices and makes its purchases.
 */
namespace Lanternfall.Bench;

/// <summary>
/// Levels what is in use. What is left goes into things that are outgrown: breaking their caps strengthens the hero for
/// good.
/// </summary>
/// <param name="reach">The mission that asks for one thing of a certain level.</param>
abstract class Upgrades(GT_UIContentsType contents, GT_MissionType reach) : Habit
{
    const int Touches = 10;

    /// <summary>
    /// The order matters: Visit looks only at the first thing to learn whether the guide asks for
    /// growth or a broken cap.
    /// </summary>
    protected abstract IEnumerable<Thing> InUse { get; }
    protected abstract IEnumerable<Thing> All { get; }

    /// <summary>Puts the best on, combines copies and so on.</summary>
    protected virtual bool Tidy() => false;

    public override bool Visit()
    {
        if (!Book.IsOpen(contents))
            return false;
        // Has to come before InUse is read, as it may change what is worn.
        bool any = Tidy();
        var used = InUse.ToArray();
        foreach (var thing in used)
            any |= thing.BreakThrough();
        // The highest level that can still rise is the nearest to the mission, so the coins go
        // there alone.
        if (GuideQuests.Asked == reach)
            used = [.. used.Where(thing => thing.NextLevel() is not null).OrderByDescending(thing => thing.Level).Take(1)];
        else if (used is [{ IsAskedToGrow: true }, ..])
            used = [.. All.Where(thing => thing.NextLevel() is not null).OrderBy(thing => thing.NextLevel()!.Cost).Take(1)];
        else if (used is [{ IsAskedToBreak: true }, ..])
            used = [.. All.Where(thing => thing.PriceOfCap is not null).OrderBy(thing => thing.PriceOfCap).Take(1)];
        int touches = 0;
        // The rest gets its turn only when nothing in use has a next level. If one is merely too
        // dear, the loop ends and the coins are saved. Offers are built anew each time, because a
        // purchase changes the prices.
        while (touches < Touches && (Offer.BuyBest(Levels(used)) || !Levels(used).Any() && Offer.BuyBest(Levels(All))))
            touches++;
        // The call stands first, so it is made whatever happened before. Without a cap to break,
        // the null compares as false.
        return All.Where(thing => thing.PriceOfCap is not null).MinBy(thing => thing.PriceOfCap)?.BreakThrough() == true || any || touches > 0;

        static IEnumerable<Offer> Levels(IEnumerable<Thing> things) => things.Select(thing => thing.NextLevel()).OfType<Offer>();
    }
}

sealed class GearCare() : Upgrades(GT_UIContentsType.Equipment, GT_MissionType.Complete_Level_MountItem_or_Extragear)
{
    protected override IEnumerable<Thing> All => Pieces(Book.Owned.m_dicMounts.Keys);

    /// <summary>
    /// The weapon comes first, so it is the piece whose guide flags Visit reads, if it is owned.
    /// </summary>
    protected override IEnumerable<Thing> InUse => Pieces(Kinds.Select(Book.Worn.GetSEID));

    /// <summary>
    /// Relies on the five kinds following one another in the enum, beginning with Weapon.
    /// </summary>
    static IEnumerable<GT_EquipmentType> Kinds => Enumerable.Range(0, 5).Select(kind => GT_EquipmentType.Weapon + kind);

    /// <summary>
    /// Ids without a copy or a row drop out, and so does an empty slot.
    /// </summary>
    static IEnumerable<Thing> Pieces(IEnumerable<int> ids)
    {
        foreach (int id in ids)
            if (Book.Owned.m_dicMounts.GetValueOrDefault(id) is { m_iCount: > 0 } item && Row<G_EquipmentData>(id) is { } row)
                yield return new Piece(row, item);
    }

    /// <summary>
    /// Combining goes first, so that a piece made just now can be worn at once; its result is held
    /// so that Wear runs in any case.
    /// </summary>
    protected override bool Tidy()
    {
        bool combined = Combine();
        return Wear() || combined;
    }

    /// <summary>Copies that the piece itself can still use are kept, as the screen's switch has it.</summary>
    static bool Combine()
    {
        int made = 0, price = Book.Number(GT_GlobalVariable.SYSTHESIS_COST_EQUIPMENT_COUNT);
        // Goes in table order, so a piece made here can be combined further if its own row comes
        // later.
        foreach (var row in Rows<G_EquipmentData>())
        {
            if (row.a_iSynthesisGetItemID == 0 || Book.Owned.m_dicMounts.GetValueOrDefault(row.a_iID) is not { } item)
                continue;
            int kept = Worn(row) ? G_Calculator.GetMountMaxOverlevelMaterialCount(row.a_iID, item.m_iOverLevel) : 0;
            // With 23 copies to use, 5 kept and a price of 5, 18 / 5 gives 3 new pieces and 15
            // copies go. If more must be kept than there are, the result is 0 or less and the row
            // is skipped.
            int times = (item.GetMaterialCount() - kept) / price;
            if (times <= 0)
                continue;
            item.m_iCount -= times * price;
            Book.Owned.GetMountData(row.a_iSynthesisGetItemID, out var better);
            better.m_iCount += times;
            made += times;
        }
        if (made == 0)
            return false;
        Book.Status.m_vHoldingEffectStatus.UpdateMount();
        Book.Tell(GT_MissionType.Compose_MountItem, made);
        return true;
    }

    static bool Worn(G_EquipmentData row) => Book.Worn.GetSEID(row.a_eType) == row.a_iID;

    static bool Wear()
    {
        bool any = false;
        foreach (var kind in Kinds)
        {
            int best = Book.Owned.GetBestGradeMountID(kind);
            // Ids are compared as ranks: only a higher id replaces what is worn.
            if (best <= Book.Worn.GetSEID(kind))
                continue;
            Book.Worn.SetSEID(kind, best);
            any = true;
        }
        if (!any)
            return false;
        Book.Status.m_vEquipEffectStatus.UpdateMount();
        Book.Tell(GT_MissionType.Equipped_Mount_Item);
        return true;
    }
}

sealed class SkillCare() : Upgrades(GT_UIContentsType.Skill, GT_MissionType.Complete_Level_Skill)
{
    static G_UserSkillEquippedData Slots => Book.User.a_vUserSkillEquippedData;
    static Dictionary<int, G_UserSkillData> Owned => Book.User.a_vUserSkillOwnedData.m_dicHasSkillList;
    /// <summary>
    /// The live list of the chosen preset, where 0 marks an empty slot.
    /// </summary>
    static List<int> Preset => Slots.m_dicPresetList[Slots.m_iSelectedPresetID];

    protected override IEnumerable<Thing> All => Skills(Owned.Keys);
    protected override IEnumerable<Thing> InUse => Skills(Preset);

    static IEnumerable<Thing> Skills(IEnumerable<int> ids)
    {
        foreach (int id in ids)
            if (Owned.GetValueOrDefault(id) is { m_iCount: > 0 } skill && Row<G_SkillData>(id) is { } row)
                yield return new Skill(row, skill);
    }

    /// <summary>The open slots hold the skills that hit hardest, and one boost at most.</summary>
    protected override bool Tidy()
    {
        int open = Enumerable.Range(0, G_Constant.m_iSkillSlotMaxCount).Count(G_Calculator.IsLockedSkillSlot);
        var ranked = Owned.Values.Where(skill => skill.m_iCount > 0 && Row<G_SkillData>(skill.m_iID)?.a_eApplyType == GT_SkillApplyType.Active)
            .Select(skill => (skill.m_iID, Value(skill.m_iID, skill.m_iLevel))).OrderByDescending(skill => skill.Item2).ToArray();
        // A skill worth 0 does no reckoned damage and counts as a boost; it gets a place only from
        // four slots up.
        var boost = ranked.Where(skill => skill.Item2 == 0).Take(open > 3 ? 1 : 0);
        // With 5 slots that makes 4 damage skills and a boost, or 5 damage skills if there is no
        // boost.
        var wanted = ranked.Where(skill => skill.Item2 > 0).Take(open - boost.Count()).Concat(boost).Select(skill => skill.m_iID).ToArray();
        // Only membership counts, so a different order alone changes nothing.
        if (wanted.All(Preset.Contains))
            return false;
        // Releasing comes first, so that the search for a 0 below finds a free slot. The copy is
        // needed because the list changes meanwhile.
        foreach (int id in Preset.ToArray())
            if (id != 0 && !wanted.Contains(id))
                Slots.ReleasePreset(Slots.m_iSelectedPresetID, id);
        foreach (int id in wanted)
            if (!Preset.Contains(id))
                Slots.SetPreset(Slots.m_iSelectedPresetID, Preset.IndexOf(0), id);
        var bar = G_GameMGR.a_vGameSceneCtrl!.m_vSkillSystemUI;
        bar.UpdateUserSkillPreset(Slots.m_iSelectedPresetID);
        if (!Book.User.a_vUserLocalData.m_bSkillAutoState)
            bar.OnTouchedAutoSkill();
        Book.Tell(GT_MissionType.Equipped_Skill);
        return true;
    }

    /// <summary>
    /// Damage for each second of cooldown: a rate of 600 every 12 seconds gives 50 and beats 300
    /// every 10 with 30. Without a cooldown or a row it is 0, which Tidy takes for a boost.
    /// </summary>
    static double Value(int id, int level) =>
        Row<G_SkillLevelData>(id) is { a_fCoolTime: > 0 } row ? G_Calculator.GetSkillDamageRate(id, level) / row.a_fCoolTime : 0;
}

sealed class PetCare() : Upgrades(GT_UIContentsType.SupportUnit, GT_MissionType.Complete_Level_SupportUnit)
{
    const int Companions = 3;

    static int Preset => Book.Worn.m_iSUPresetID;

    static IEnumerable<int> Together
    {
        get
        {
            G_PNEData? preset = null;
            Book.Worn.GetPNEData(GT_EquipmentType.SupportUnit, Preset, ref preset);
            // The array lets Tidy take pets out of the preset while it goes through them. No
            // preset gives an empty one.
            return preset?.m_vNEList.Select(pet => pet.m_iID).ToArray() ?? [];
        }
    }

    protected override IEnumerable<Thing> All => Pets(Book.Owned.m_dicSupportUnits.Keys);
    protected override IEnumerable<Thing> InUse => Pets(Together);

    static IEnumerable<Thing> Pets(IEnumerable<int> ids)
    {
        foreach (int id in ids)
            if (Book.Owned.m_dicSupportUnits.GetValueOrDefault(id) is { m_iCount: > 0 } pet && Row<G_SupportUnitData>(id) is { } row)
                yield return new Pet(row, pet);
    }

    protected override bool Tidy()
    {
        var wanted = Rows<G_SupportUnitData>().Where(row => Book.Owned.m_dicSupportUnits.GetValueOrDefault(row.a_iID) is { m_iCount: > 0 })
            .OrderByDescending(row => row.a_eGrade).Take(Companions).Select(row => row.a_iID).ToArray();
        // Here the order counts too, since the place in the list becomes the slot.
        if (wanted.Length == 0 || wanted.SequenceEqual(Together))
            return false;
        // The slots are emptied before they are filled, so that the best grade lands in slot 0.
        foreach (int id in Together)
            Book.Worn.SubNEID(GT_EquipmentType.SupportUnit, Preset, id);
        for (int slot = 0; slot < wanted.Length; slot++)
            Book.Worn.AddNEID(GT_EquipmentType.SupportUnit, Preset, slot, wanted[slot]);
        Book.Status.m_vEquipEffectStatus.UpdatePet();
        G_GameFieldMGR.a_instance.InitializePet();
        Book.Tell(GT_MissionType.Equip_Leader_Pet);
        return true;
    }
}

sealed class WingCare() : Upgrades(GT_UIContentsType.Wing, GT_MissionType.Complete_Level_wing)
{
    /// <summary>
    /// Just the worn wing: outgrown ones get no coins here.
    /// </summary>
    protected override IEnumerable<Thing> All => InUse;

    protected override IEnumerable<Thing> InUse
    {
        get
        {
            int id = Book.Worn.GetSEID(GT_EquipmentType.Wing);
            if (Book.Owned.m_dicWings.GetValueOrDefault(id) is { } wing && Row<G_WingData>(id) is { } row)
                yield return new Wing(row, wing);
        }
    }

    protected override bool Tidy()
    {
        // The highest id is taken for the best. DefaultIfEmpty makes Max give 0 instead of
        // throwing when no wing is owned.
        int best = Book.Owned.m_dicWings.Keys.DefaultIfEmpty().Max();
        if (best <= Book.Worn.GetSEID(GT_EquipmentType.Wing))
            return false;
        Book.Worn.SetSEID(GT_EquipmentType.Wing, best);
        Book.Status.m_vEquipEffectStatus.UpdateWing();
        Book.Tell(GT_MissionType.Equipped_Wing);
        return true;
    }
}
