/*
 * Grows one owned piece, skill, pet or wing by levels and broken caps. The base class decides when
 * a step is allowed and what it costs; the derived classes say where the numbers are kept, which
 * stats follow from them and which missions hear of it. NextLevel gives an offer that can be tried
 * and taken back before it is paid, and BreakThrough works through such offers towards the cap,
 * then raises it. Levels and breaks are stored in the wrapped game objects, so a change here
 * changes the player's data.
 */
namespace Lanternfall.Bench;

/// <summary>
/// Something owned that is levelled with a material, and breaks through its cap with spare copies and Amber Sigils:
/// gear, skills, pets and wings go the same way.
/// </summary>
/// <param name="levelled">The mission that counts its levels.</param>
/// <param name="broken">The mission that counts its broken caps.</param>
abstract class Thing(G_OwnedData row, int capGroup, GT_MissionType levelled, GT_MissionType broken)
{
    /// <summary>The guide asks for levels, or for a broken cap, of this kind of thing.</summary>
    public bool IsAskedToGrow => GuideQuests.Asked == levelled;
    public bool IsAskedToBreak => GuideQuests.Asked == broken;

    /// <summary>
    /// Offer.Worth sets this for a trial, too, so a setter only stores the number; missions are
    /// told in TellLevel, after payment.
    /// </summary>
    public abstract int Level { get; protected set; }
    protected abstract int Breaks { get; set; }
    protected abstract int Spare { get; }
    protected abstract void Use(int copies);
    /// <summary>
    /// Has to follow a change of Level in both directions: Strength.Worth reads Book.Status, which
    /// would otherwise miss the trial or keep its gain afterwards.
    /// </summary>
    protected abstract void Refresh();
    protected abstract void TellLevel(int level);

    /// <summary>
    /// Looked up from Breaks at each use, so it moves on to the next step as soon as Breaks is
    /// raised.
    /// </summary>
    G_OverLevelData? Cap => G_Calculator.GetOverlevelStep(capGroup, Breaks);

    /// <summary>
    /// Null while the guide saves the coin for something else, without a cap step, or at the cap.
    /// An offer is good for one level: ask again once it is bought.
    /// </summary>
    public Offer? NextLevel()
    {
        int level = Level;
        if (!GuideQuests.MaySpend(row.a_eLevelupCostType, levelled) || Cap is not { } cap || level >= cap.a_iMaxLevel)
            return null;
        var cost = G_Calculator.GetLevelupCost(row, cap, level);
        return new Offer(row.a_eLevelupCostType, cost, up =>
        {
            // Both ways start from the level captured above, not from the present one: from 7 it
            // is 8 or 7, however often it is tried.
            Level = up ? level + 1 : level;
            Refresh();
        }, () =>
        {
            Book.Tell(levelled);
            TellLevel(level + 1);
        });
    }

    /// <summary>What it costs to level up to the cap; null when the cap is there to stay, for now or for good.</summary>
    public BigInteger? PriceOfCap
    {
        get
        {
            if (!GuideQuests.MaySpend(GT_CurrencyType.Circuit_OverLevel, broken) || Cap is not { } cap || G_Calculator.GetOverlevelRefusal(cap, Breaks, Spare) is not null)
                return null;
            // With a cap of 10 and level 8 this adds the costs at levels 8 and 9. At the cap it is
            // 0, which still allows the break, unlike null.
            BigInteger sum = 0;
            for (int level = Level; level < cap.a_iMaxLevel; level++)
                sum += G_Calculator.GetLevelupCost(row, cap, level);
            return sum;
        }
    }

    /// <summary>All the way to the cap and beyond it.</summary>
    public bool BreakThrough()
    {
        // The whole sum has to be there before the first level is paid.
        if (PriceOfCap is not { } sum || sum > Book.Balance(row.a_eLevelupCostType))
            return false;
        while (NextLevel() is { } level && Book.Pay(level.Coin, level.Cost))
        {
            level.Set(true);
            level.Bought();
        }
        // Read before Breaks goes up: afterwards Cap would give the price of the next step.
        var cap = Cap!;
        Book.Pay(GT_CurrencyType.Circuit_OverLevel, cap.a_iOverlevelCostValue);
        Use(cap.a_iOverlevelCostObjectCount);
        Breaks++;
        Book.Tell(broken);
        G_GameMGR.a_instance.InitializeOverlevelEffectUserData();
        Book.Status.m_vOverlevelEffectStatus.UpdateStatus();
        return true;
    }
}

abstract class Item(G_ItemData row, int capGroup, G_EquipmentBase item, GT_MissionType levelled, GT_MissionType broken) : Thing(row, capGroup, levelled, broken)
{
    public override int Level { get => item.m_iLevel; protected set => item.m_iLevel = value; }
    protected override int Breaks { get => item.m_iOverLevel; set => item.m_iOverLevel = value; }
    protected override int Spare => item.GetMaterialCount();
    protected override void Use(int copies) => item.m_iCount -= copies;
}

sealed class Piece(G_EquipmentData row, G_EquipmentMount item)
    : Item(row, row.a_iOverlevelGroupID, item, GT_MissionType.Levelup_MountItem, GT_MissionType.Overlevelup_MountItem)
{
    protected override void Refresh()
    {
        Book.Status.m_vHoldingEffectStatus.UpdateMount();
        Book.Status.m_vEquipEffectStatus.UpdateMount();
    }

    protected override void TellLevel(int level)
    {
        Book.Tell(GT_MissionType.Levelup_MountItem_or_Extragear);
        Book.Tell(GT_MissionType.Complete_Level_MountItem_or_Extragear, level, add: false);
    }
}

sealed class Skill(G_SkillData row, G_UserSkillData skill)
    : Thing(row, row.a_iOverlevelGroupID, GT_MissionType.Levelup_Skill, GT_MissionType.Overlevelup_Skill)
{
    public override int Level { get => skill.m_iLevel; protected set => skill.m_iLevel = value; }
    protected override int Breaks { get => skill.m_iOverLevel; set => skill.m_iOverLevel = value; }
    protected override int Spare => skill.GetMaterialCount();
    protected override void Use(int copies) => skill.AddSkillCount(-copies);
    /// <summary>
    /// Strength takes the damage of equipped skills straight from their level, so just the holding
    /// effect is refreshed here.
    /// </summary>
    protected override void Refresh() => Book.Status.m_vHoldingEffectStatus.UpdateSkill();

    protected override void TellLevel(int level)
    {
        Book.Tell(GT_MissionType.Complete_Level_Skill, level, add: false);
    }
}

sealed class Pet(G_SupportUnitData row, G_EquipmentSupportUnit pet)
    : Item(row, row.a_iOverlevelGroupID, pet, GT_MissionType.Levelup_SupportUnit, GT_MissionType.Overlevelup_Extra)
{
    protected override void Refresh()
    {
        Book.Status.m_vHoldingEffectStatus.UpdatePet();
        Book.Status.m_vEquipEffectStatus.UpdatePet();
    }

    protected override void TellLevel(int level)
    {
        Book.Tell(GT_MissionType.Complete_Level_SupportUnit, level, add: false);
    }
}

sealed class Wing(G_WingData row, G_EquipmentWing wing)
    : Item(row, row.a_iOverlevelGroupID, wing, GT_MissionType.Levelup_Wing, GT_MissionType.Overlevelup_Wing)
{
    // Copies are only asked for, never used up.
    protected override void Use(int copies) { }

    protected override void Refresh()
    {
        Book.Status.m_vHoldingEffectStatus.UpdateWing();
        Book.Status.m_vEquipEffectStatus.UpdateWing();
    }

    protected override void TellLevel(int level)
    {
        Book.Tell(GT_MissionType.Complete_Level_wing, level, add: false);
    }
}
