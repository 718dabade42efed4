/*
 * Rolls loot groups, applies the character's gain bonuses and books the result in the player's
 * records. RollLoot gives each drop at once, and ApplyReward wraps it for sweeps. CollectLoot only
 * lists the drops, and GiveCollectedLoot books that list later, so the two belong together in this
 * order. GetOffLineRewardList stands apart: it reckons fixed amounts from the time away, with no
 * draw. The lists tell the caller what to show.
 */
namespace Lanternfall;

// Rolling a loot group into the player's records, as sweeps do.
public static partial class G_Calculator
{
    /// <summary>
    /// Without a character status the bonus is 0, which leaves chances and amounts at their base.
    /// </summary>
    static float GainOf(GT_BaseStatType eType) => G_GameFieldMGR.a_vCharStatus?.GetRefStatValue(eType) ?? 0;

    /// <summary>Only whole multiples of the chance count: a bonus of 0.5 changes nothing, 1.0 doubles it.</summary>
    static bool Drops(G_LootData vRow) => Chance.Range(0, G_Constant.m_iMaxProbValue) < (long)vRow.a_iDropProb * Numbers.ToInt(1 + GainOf(vRow.a_eRefStatType));

    /// <summary>An amount with a gain bonus, in whole points.</summary>
    static BigInteger WithGain(BigInteger iAmount, GT_BaseStatType eType) => Numbers.ToBig((double)iAmount * Numbers.Factor(GainOf(eType)));

    /// <summary>Gives the player the loot of a sweep, and lists it: what was found several times stands there once.</summary>
    public static void ApplyReward(int iLootGroupID, ref List<G_UILootInfoClass>? vRetData)
    {
        // A list of its own keeps the raw drops apart from the caller's entries until they are
        // merged. If nothing drops, the caller's list stays as it was, even null.
        List<G_UILootInfoClass>? vFound = null;
        RollLoot(iLootGroupID, 1, ref vFound);
        if (vFound is null)
            return;
        vRetData ??= [];
        MergeLoot(vFound, vRetData);
    }

    /// <summary>What was found several times stands in the list once.</summary>
    internal static void MergeLoot(IEnumerable<G_UILootInfoClass> vFound, List<G_UILootInfoClass> vAll)
    {
        foreach (var vLoot in vFound)
        {
            // Type, subtype and ID together make a thing the same: 3 and then 5 of one currency
            // become a single entry of 8. New entries are copies, so later additions don't change
            // the objects in vFound.
            var vEntry = vAll.Find(v => v.a_eType == vLoot.a_eType && v.a_iSubType == vLoot.a_iSubType && v.a_iID == vLoot.a_iID);
            if (vEntry is null)
                AddLoot(vAll, vLoot.a_eType, vLoot.a_iSubType, vLoot.a_iID, vLoot.a_iAmount);
            else
                vEntry.a_iAmount += vLoot.a_iAmount;
        }
    }

    /// <summary>Rolls currencies and items without giving them: the player has to come out with them first.</summary>
    internal static List<G_UILootInfoClass> CollectLoot(int iLootGroupID)
    {
        List<G_LootData>? vRows = null;
        List<G_UILootInfoClass> vFound = [];
        G_LootData.GetLootGroupData(iLootGroupID, ref vRows);
        foreach (var vRow in vRows ?? [])
        {
            // The chance is rolled before the group is looked up. A row whose group is missing or
            // empty gives nothing.
            if (!Drops(vRow) || FindGroup(vRow.a_iProbGroupID) is not { Count: > 0 } vDrops)
                continue;
            // A currency row yields all entries of its group, an item row just one drawn entry, or
            // the first if the draw gives none. Experience rows are not collected. The gold bonus
            // is already in the amount here.
            if (vRow.a_eFieldRewardType == GT_FieldLootType.Currency)
                foreach (var vDrop in vDrops)
                    AddLoot(vFound, GT_FieldLootType.Currency, vDrop.a_iTargetTypeOrID, 0, LootAmount(vDrop, 1));
            else if (vRow.a_eFieldRewardType == GT_FieldLootType.Item && (Draw(vDrops) ?? vDrops[0]) is var vItem)
                AddLoot(vFound, GT_FieldLootType.Item, (int)vItem.a_eTargetType, vItem.a_iTargetTypeOrID, vItem.a_iCount);
        }
        return vFound;
    }

    /// <summary>Gives what was collected: currencies and equipment.</summary>
    internal static void GiveCollectedLoot(IEnumerable<G_UILootInfoClass> vLoots)
    {
        // The amounts are booked as listed, since LootAmount has already added the bonus. The
        // subtype is read by the entry's type: a currency number for currencies, a kind of target
        // for items.
        foreach (var vLoot in vLoots)
            if (vLoot.a_eType == GT_FieldLootType.Currency)
                GiveLootCurrency((GT_CurrencyType)vLoot.a_iSubType, vLoot.a_iAmount);
            else if (vLoot is { a_eType: GT_FieldLootType.Item, a_iSubType: (int)GT_ProbTargetType.Mount })
                Player.FindItem(GT_ProbTargetType.Mount, vLoot.a_iID, vLoot.a_iAmount);
    }

    /// <summary>Rolls each row of a loot group once, gives the player what drops, and lists it.</summary>
    /// <param name="iHotTime">Multiplies experience and what monsters commonly carry.</param>
    /// <param name="vRetData">Made by the first drop.</param>
    internal static void RollLoot(int iLootGroupID, int iHotTime, ref List<G_UILootInfoClass>? vRetData)
    {
        List<G_LootData>? vRows = null;
        G_LootData.GetLootGroupData(iLootGroupID, ref vRows);
        foreach (var vRow in vRows ?? [])
        {
            // Each row has its own roll, so one call can bring several drops or none.
            if (!Drops(vRow))
                continue;
            // The list is made before the drop is given, so it can come back empty, for instance
            // when a full bag takes no rune.
            vRetData ??= [];
            switch (vRow.a_eFieldRewardType)
            {
                case GT_FieldLootType.Exp:
                    // Hot time multiplies the sum before the bonus is applied, so the amount is
                    // brought to whole points once. The same amount is then given and listed.
                    var iExp = WithGain(SumCounts(vRow) * iHotTime, GT_BaseStatType.Base_Increase_Gain_ExpAmount);
                    GiveExp(iExp, bEffect: true);
                    AddLoot(vRetData, GT_FieldLootType.Exp, 0, 0, iExp);
                    break;
                case GT_FieldLootType.Currency:
                    // Nothing is drawn here: each currency in the group is paid out.
                    foreach (var vDrop in FindGroup(vRow.a_iProbGroupID) ?? [])
                    {
                        var iAmount = LootAmount(vDrop, iHotTime);
                        GiveLootCurrency((GT_CurrencyType)vDrop.a_iTargetTypeOrID, iAmount);
                        AddLoot(vRetData, GT_FieldLootType.Currency, vDrop.a_iTargetTypeOrID, 0, iAmount);
                    }
                    break;
                // A missing or empty group fails this condition, so vDrops[0] below surely exists.
                case GT_FieldLootType.Item when FindGroup(vRow.a_iProbGroupID) is { Count: > 0 } vDrops:
                    var vItem = Draw(vDrops) ?? vDrops[0];
                    // The list shows the count really given, not the count drawn, and leaves out
                    // an item of which none was given.
                    if (GiveLootItem(vItem) is var iCount && iCount > 0)
                        AddLoot(vRetData, GT_FieldLootType.Item, (int)vItem.a_eTargetType, vItem.a_iTargetTypeOrID, iCount);
                    break;
            }
        }
    }

    /// <summary>
    /// Appends without looking for an equal entry, so a list may hold the same thing twice until
    /// MergeLoot joins them.
    /// </summary>
    static void AddLoot(List<G_UILootInfoClass> vLoot, GT_FieldLootType eType, int iSubType, int iID, BigInteger iAmount) =>
        vLoot.Add(new G_UILootInfoClass { a_eType = eType, a_iSubType = iSubType, a_iID = iID, a_iAmount = iAmount });

    static void GiveExp(BigInteger iExp, bool bEffect)
    {
        // The experience is booked before the news goes out, so listeners find the new total. The
        // level-up is shown last, and bEffect matters only for it.
        bool bLevelUp = Player.a_vUserAccountData.AddEXP(iExp);
        News.ExpGained();
        if (bLevelUp)
            Player.ShowLevelUp(bEffect);
    }

    static BigInteger LootAmount(G_ProbabilityData vDrop, int iHotTime)
    {
        var (eType, iAmount) = ((GT_CurrencyType)vDrop.a_iTargetTypeOrID, vDrop.a_iCount);
        // Hot time counts for these four currencies only: with a count of 10 and a hot time of 2,
        // Gold becomes 20 and a currency not named here stays at 10.
        if (eType is GT_CurrencyType.Gold or GT_CurrencyType.Aether or GT_CurrencyType.Circuit_Equipment or GT_CurrencyType.Circuit_Skill)
            iAmount *= iHotTime;
        // Gold alone gets a gain bonus, on top of the hot time.
        if (eType == GT_CurrencyType.Gold)
            iAmount = WithGain(iAmount, GT_BaseStatType.Base_Increase_Gain_GoldAmount);
        return iAmount;
    }

    static void GiveLootCurrency(GT_CurrencyType eType, BigInteger iAmount)
    {
        Player.a_vUserCurrencyData.UpdateCurrency(eType, iAmount, GT_UIContentsType.All, null, true);
        // Raises the flag for the field manager instead of calling a save for each drop.
        G_GameFieldMGR.a_instance.a_bIdleCurrencySaveFlag = true;
    }

    /// <summary>How many were really given: a full rune bag takes only what still fits.</summary>
    static BigInteger GiveLootItem(G_ProbabilityData vDrop)
    {
        var (eKind, iCount) = (vDrop.a_eTargetType, vDrop.a_iCount);
        if (eKind is not (GT_ProbTargetType.Wing or GT_ProbTargetType.Extragear or GT_ProbTargetType.Mount))
            return 0;
        // With 5 runes dropped and 2 places free, 2 are given and 2 is returned; the other 3 are
        // not kept for later.
        if (eKind == GT_ProbTargetType.Extragear)
            iCount = BigInteger.Min(iCount, Player.a_vUserEquipmentData.FreeRunes);
        // A count of 0 stops before FindItem is called, and a refusal by FindItem also counts as
        // none given.
        return iCount > 0 && Player.FindItem(eKind, vDrop.a_iTargetTypeOrID, iCount) ? iCount : 0;
    }

    /// <summary>Gives the player what the time away has brought, by the normal stage reached. Adds it to the list, without which nothing is given.</summary>
    /// <param name="iRatio">Whole units of time away.</param>
    public static void GetOffLineRewardList(ref List<G_UIOfflineRewardInfoClass>? vRetData, int iRatio)
    {
        List<int>? vRows = null;
        // Both the list and a reached normal stage are needed, because the stage row names the
        // reward group.
        if (vRetData is null || GetReachedStage(GT_FieldSubType.Stage_Normal, out _) is not { } vStage)
            return;
        G_OfflineRewardData.GetOfflineRewardGroup(vStage.a_iOfflineReward, ref vRows);
        foreach (int iID in vRows ?? [])
        {
            if (Row<G_OfflineRewardData>(iID) is not { } vRow)
                continue;
            // The chance is a factor here, not a roll, so equal time brings equal rewards. A count
            // of 10, a chance of 0.5, a modulus of 2, a ratio of 3 and a gain of 0.5 make 1.5 × 5
            // × 2 × 3 = 45. Unlike in Drops, a fraction of a bonus counts.
            float fAmount = (1 + GainOf(vRow.a_eRefStatType)) * ((float)vRow.a_iCount * vRow.a_fDropProb) * vRow.a_iRewardModulus * iRatio;
            var iAmount = Numbers.ToBig(fAmount);
            // An amount that comes to nothing is neither given nor listed.
            if (iAmount.IsZero)
                continue;
            switch (vRow.a_eOfflineRewardType)
            {
                case GT_OfflineRewardType.Exp:
                    GiveExp(iAmount, bEffect: false);
                    break;
                case GT_OfflineRewardType.Currency:
                    Player.a_vUserCurrencyData.UpdateCurrency((GT_CurrencyType)vRow.a_iValue, iAmount, GT_UIContentsType.All, null, true);
                    break;
                case GT_OfflineRewardType.Item:
                    // Items from time away are equipment, whatever the detail type says; that type
                    // only goes into the list.
                    Player.FindItem(GT_ProbTargetType.Mount, vRow.a_iValue, iAmount);
                    break;
            }
            // The search covers what the caller already had in the list, so repeated calls with
            // one list add up. The detail type counts too: equal values of different detail types
            // stay apart.
            var vEntry = vRetData.Find(v => v.a_eType == vRow.a_eOfflineRewardType && v.a_eDetailType == vRow.a_eDetailType && v.a_iValue == vRow.a_iValue);
            if (vEntry is null)
                vRetData.Add(new G_UIOfflineRewardInfoClass
                {
                    a_eType = vRow.a_eOfflineRewardType, a_eDetailType = vRow.a_eDetailType, a_iValue = vRow.a_iValue, a_iAmount = iAmount,
                });
            else
                vEntry.a_iAmount += iAmount;
        }
    }
}
