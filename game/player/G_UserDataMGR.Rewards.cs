/*
 * Grants rewards from table rows, from a screen's entries and from finds in the field. The public
 * methods loop over their rewards and call Give, which sends each to items, skills, currency or
 * coupon draws. The granting methods change the record, save and flag it, and refresh the
 * character when something is new. They answer with a GT_Grant, which CodeOf turns into a result
 * code and which decides what is listed. A loop stops at the first code other than SUCCESS, so a
 * check of the whole has to come before it.
 */
namespace Lanternfall;

// Granting rewards. What comes before a failing row stays granted, unless the whole is asked for.
public partial class G_UserDataMGR
{
    /// <summary>What a run of pet coupons calls for afterwards; only rises.</summary>
    public enum GT_GiveRewardResult { None, Save_Async_Server, Update_HoldingEffect }

    /// <summary>What became of one granted thing.</summary>
    enum GT_Grant { Skipped, Added, New, NoRow, RunesFull }

    /// <summary>Grants reward rows, the amounts times <paramref name="iApplyCount"/>; the list is filled anew for the reward popup.</summary>
    /// <param name="bWhole">Gives nothing when the runes don't fit. For what can be claimed until it succeeds: each try would give the rest again.</param>
    public GT_GlobalResultCode OnGiveReward(ref List<G_RewardData>? vRewardDataList, ref List<G_UIRewardInfoClass>? vRetData, int iApplyCount, bool bWhole = false)
    {
        if (vRewardDataList is null)
            return GT_GlobalResultCode.ERROR_BASE_IS_NULL;
        (vRetData ??= []).Clear();
        // Only room for runes is checked ahead. A row whose item is missing from its table can
        // still stop the loop below after earlier rows were granted, even with bWhole.
        if (bWhole && !HasRoom(vRewardDataList.Select(v => new G_UIRewardInfoClass(v)), iApplyCount))
            return GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN;
        foreach (var vRow in vRewardDataList)
        {
            if (vRow is null)
                continue;
            // The list goes in as well, because a coupon adds what it draws to it directly. bList
            // is then false, and the coupon's own row isn't added below.
            var eCode = Give(vRow.a_eType, vRow.a_eDetailType, vRow.a_iValue, vRow.a_iCount * iApplyCount, vRetData, out bool bList);
            if (eCode != GT_GlobalResultCode.SUCCESS)
                return eCode;
            if (!bList)
                continue;
            var vEntry = new G_UIRewardInfoClass(vRow);
            // The entry is made from the row's single amount. A row of 5 with iApplyCount 3 grants
            // 15, so the entry has to be told of the factor 3.
            vEntry.UpdateApplyCount(iApplyCount);
            vRetData.Add(vEntry);
        }
        return GT_GlobalResultCode.SUCCESS;
    }

    /// <summary>Grants reward rows and stacks them onto the entries of the list.</summary>
    public GT_GlobalResultCode OnGiveReward_ResultStack(ref List<G_RewardData>? vRewardDataList, ref List<G_UIRewardInfoClass>? vRetData)
    {
        if (vRewardDataList is null)
            return GT_GlobalResultCode.ERROR_BASE_IS_NULL;
        if (vRetData is null)
            return GT_GlobalResultCode.ERROR_PARAM_DATA_IS_NULL;
        foreach (var vRow in vRewardDataList)
            if (vRow is not null && GiveStacked(vRow.a_eType, vRow.a_eDetailType, vRow.a_iValue, vRow.a_iCount, vRetData) is var eCode
                && eCode != GT_GlobalResultCode.SUCCESS)
                return eCode;
        return GT_GlobalResultCode.SUCCESS;
    }

    internal GT_GlobalResultCode GiveStacked(GT_RewardType eType, GT_EquipmentType eKind, int iValue, BigInteger iAmount, List<G_UIRewardInfoClass>? vRetData)
    {
        // Coupons fill the list inside Give and leave bList false; anything else that was granted
        // is stacked here, also when the caller only wants one reward.
        var eCode = Give(eType, eKind, iValue, iAmount, vRetData, out bool bList);
        if (bList)
            G_Calculator.AddUIRewardInfoClassList(eType, eKind, iValue, iAmount, ref vRetData);
        return eCode;
    }

    /// <summary>Grants entries that a screen has made and shows itself; none when the runes among them don't fit.</summary>
    public GT_GlobalResultCode OnGiveReward(ref List<G_UIRewardInfoClass>? vRetData)
    {
        if (vRetData is null)
            return GT_GlobalResultCode.ERROR_BASE_IS_NULL;
        if (!HasRoom(vRetData, 1))
            return GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN;
        // Null is passed for the list, so what coupons draw is not added to the entries being
        // walked; the screen's list stays as it made it.
        foreach (var vEntry in vRetData)
            if (vEntry is not null && Give(vEntry.a_eType, vEntry.a_eDetailType, vEntry.a_iValue, vEntry.a_iAmount, null, out _) is var eCode
                && eCode != GT_GlobalResultCode.SUCCESS)
                return eCode;
        return GT_GlobalResultCode.SUCCESS;
    }

    bool HasRoom(IEnumerable<G_UIRewardInfoClass?> vRewards, int iTimes)
    {
        var vRunes = vRewards.Where(v => v is { a_eType: GT_RewardType.Item, a_eDetailType: GT_EquipmentType.Extra });
        // Adds up the runes before multiplying: entries of 3 and 4 with iTimes 2 need 14 free
        // places, so 13 refuse the whole. The sum is a BigInteger and can't overflow. Null entries
        // and other rewards don't match the pattern and need no room.
        return vRunes.Aggregate(BigInteger.Zero, (iSum, v) => iSum + v!.a_iAmount) * iTimes <= a_vUserEquipmentData.FreeRunes;
    }

    /// <param name="vDrawn">Gets what coupons draw; their own row isn't listed.</param>
    /// <param name="bList">The row was granted and belongs into the list.</param>
    GT_GlobalResultCode Give(GT_RewardType eType, GT_EquipmentType eKind, int iValue, BigInteger iAmount, List<G_UIRewardInfoClass>? vDrawn, out bool bList)
    {
        // Stays false on the early returns of the coupons, and for a type that no case takes; such
        // a type counts as skipped and gives SUCCESS.
        bList = false;
        var eGrant = GT_Grant.Skipped;
        switch (eType)
        {
            case GT_RewardType.Item:
                eGrant = GiveItem(eKind, iValue, iAmount);
                break;
            case GT_RewardType.Skill:
                eGrant = GiveSkill(iValue, iAmount);
                break;
            // The coupon ranges have to stand before the plain currency case. A coupon given as a
            // reward is used up at once, one draw for each, and is never credited to the player's
            // currencies.
            case GT_RewardType.Currency when (GT_CurrencyType)iValue is >= GT_CurrencyType.SummonCoupon_Skill_Grade_A and <= GT_CurrencyType.SummonCoupon_Skill_Grade_HR:
                return DrawSkills((GT_CurrencyType)iValue, iAmount, vDrawn);
            case GT_RewardType.Currency when (GT_CurrencyType)iValue is >= GT_CurrencyType.SummonCoupon_Pet_Grade_C and <= GT_CurrencyType.SummonCoupon_Pet_Grade_R:
                return DrawPets((GT_CurrencyType)iValue, iAmount, vDrawn);
            case GT_RewardType.Currency:
                a_vUserCurrencyData.UpdateCurrency((GT_CurrencyType)iValue, iAmount, GT_UIContentsType.All, null, true);
                eGrant = GT_Grant.Added;
                break;
        }
        if (eGrant == GT_Grant.New)
            News.BattlePowerChanged();
        bList = eGrant is GT_Grant.Added or GT_Grant.New;
        return CodeOf(eGrant);
    }

    /// <summary>
    /// Skipped is a success: a costume that the player already has must not stop the rewards after
    /// it. Only a missing row and a lack of room for runes end a run.
    /// </summary>
    static GT_GlobalResultCode CodeOf(GT_Grant eGrant) => eGrant switch
    {
        GT_Grant.NoRow => GT_GlobalResultCode.ERROR_BASE_IS_NULL,
        GT_Grant.RunesFull => GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN,
        _ => GT_GlobalResultCode.SUCCESS,
    };

    /// <summary>Grants a found item and shows what it does to the character; false when there was nothing to give.</summary>
    internal bool FindItem(GT_ProbTargetType eTarget, int iID, BigInteger iAmount)
    {
        // GiveItem runs only when the target is an item at all. The result is false for other
        // targets, for a missing row, for full runes, and for a wing or costume already owned.
        if (KindOf(eTarget, iID) is not { } eKind || GiveItem(eKind, iID, iAmount) is var eGrant && eGrant is not (GT_Grant.Added or GT_Grant.New))
            return false;
        if (eGrant == GT_Grant.New)
            News.BattlePowerChanged();
        if (eTarget == GT_ProbTargetType.Mount)
            News.GearFound(iID);
        return true;
    }

    /// <summary>Adds copies of an item, saves and flags the record; what is new strengthens the character at once.</summary>
    GT_Grant GiveItem(GT_EquipmentType eKind, int iID, BigInteger iAmount)
    {
        var vOwned = a_vUserEquipmentData;
        int iCount = Numbers.ToInt(iAmount);
        var eGrant = GT_Grant.New;
        switch (eKind)
        {
            case >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless:
                if (Row<G_EquipmentData>(iID) is null)
                    return GT_Grant.NoRow;
                // A piece already owned only gains copies and keeps its other values. As it comes
                // back as Added, neither the holding effect nor the battle power is worked out
                // again.
                if (vOwned.m_dicMounts.ContainsKey(iID))
                {
                    vOwned.AddMountCount(iID, iCount);
                    eGrant = GT_Grant.Added;
                }
                else
                {
                    vOwned.UpdateMountData(iID, 1, 0, iCount, 0);
                }
                break;
            case GT_EquipmentType.Extra:
                // Compares the full BigInteger, not the converted count. With 5 free places an
                // amount of 6 is refused before a single rune is made, while 5 makes five. With no
                // place free, even an amount of zero is refused.
                if (vOwned.FreeRunes == 0 || iAmount > vOwned.FreeRunes)
                    return GT_Grant.RunesFull;
                if (Row<G_ExtragearData>(iID) is null)
                    return GT_Grant.NoRow;
                for (int i = 0; i < iCount; i++)
                    vOwned.CreateRune(G_Calculator.NewGUID(GT_Guid.Rune), iID);
                // Never New, since runes have no part in the holding effect.
                eGrant = GT_Grant.Added;
                break;
            case GT_EquipmentType.Wing:
                // A wing is owned once, whatever the amount. Unlike the other items, a wing
                // without a row is skipped and not reported as an error.
                if (vOwned.m_dicWings.ContainsKey(iID) || Row<G_WingData>(iID) is null)
                    return GT_Grant.Skipped;
                vOwned.UpdateWingData(iID, 1, 0, false, 1);
                break;
            case GT_EquipmentType.SupportUnit:
                if (Row<G_SupportUnitData>(iID) is null)
                    return GT_Grant.NoRow;
                eGrant = AddPet(iID, iCount);
                break;
            case GT_EquipmentType.Costume:
                if (Row<G_CostumeData>(iID) is null)
                    return GT_Grant.NoRow;
                // Also owned once. Leaving here passes over the save below, so a costume that
                // changes nothing causes no upload.
                if (vOwned.m_dicCostumes.ContainsKey(iID))
                    return GT_Grant.Skipped;
                vOwned.UpdateCostumeData(iID, 1, 0, 1, 0);
                break;
            default:
                return GT_Grant.Skipped;
        }
        // Reached only when the record has changed. It is saved before the character is refreshed;
        // the news of the battle power is left to the callers, which can then announce several
        // grants together.
        SaveAndFlagEquipment();
        if (eGrant == GT_Grant.New)
            RefreshHolding(eKind);
        return eGrant;
    }

    GT_Grant AddPet(int iID, int iCount)
    {
        // An entry whose count is 0 is treated like a missing one: the pet is set up afresh and
        // counts as new. Saving is left to the caller, so that DrawPets can save once for a whole
        // run.
        if (a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(iID) is { m_iCount: not 0 })
        {
            a_vUserEquipmentData.AddSupportUnitCount(iID, iCount);
            return GT_Grant.Added;
        }
        a_vUserEquipmentData.UpdateSupportUnitData(iID, 1, 0, iCount);
        return GT_Grant.New;
    }

    GT_Grant GiveSkill(int iID, BigInteger iAmount)
    {
        if (Row<G_SkillData>(iID) is null)
            return GT_Grant.NoRow;
        var eGrant = AddSkill(iID, Numbers.ToInt(iAmount));
        SaveAndFlagSkills();
        if (eGrant == GT_Grant.New)
            RefreshSkills();
        return eGrant;
    }

    GT_Grant AddSkill(int iID, int iCount)
    {
        // Here the key alone decides, whatever the count, unlike for pets. As with AddPet, the
        // caller saves.
        if (a_vUserSkillOwnedData.m_dicHasSkillList.ContainsKey(iID))
        {
            a_vUserSkillOwnedData.AddSkillCount(iID, iCount);
            return GT_Grant.Added;
        }
        a_vUserSkillOwnedData.UpdateSkillData(iID, 1, 0, iCount);
        return GT_Grant.New;
    }

    GT_GlobalResultCode DrawSkills(GT_CurrencyType eCoupon, BigInteger iAmount, List<G_UIRewardInfoClass>? vDrawn)
    {
        var eCode = GT_GlobalResultCode.SUCCESS;
        bool bNew = false;
        // An amount of zero or less draws nothing and still gives SUCCESS.
        for (int i = Numbers.ToInt(iAmount); i > 0; i--)
        {
            int iID = G_Calculator.GetProbabilitySummonCoupon(eCoupon);
            if (Row<G_SkillData>(iID) is null)
            {
                eCode = GT_GlobalResultCode.ERROR_BASE_IS_NULL;
                // Leaves the loop but not the method. If the fourth of ten draws has no row, the
                // three skills before it still strengthen the character, are saved and stay in the
                // list, and the caller gets the error.
                break;
            }
            bNew |= AddSkill(iID, 1) == GT_Grant.New;
            G_Calculator.AddUIRewardInfoClassList(GT_RewardType.Skill, GT_EquipmentType.None, iID, 1, ref vDrawn);
        }
        if (bNew)
        {
            RefreshSkills();
            News.BattlePowerChanged();
        }
        SaveAndFlagSkills();
        return eCode;
    }

    GT_GlobalResultCode DrawPets(GT_CurrencyType eCoupon, BigInteger iAmount, List<G_UIRewardInfoClass>? vDrawn)
    {
        var eCode = GT_GlobalResultCode.SUCCESS;
        var eResult = GT_GiveRewardResult.None;
        for (int i = Numbers.ToInt(iAmount); i > 0; i--)
        {
            int iID = G_Calculator.GetProbabilitySummonCoupon(eCoupon);
            if (Row<G_SupportUnitData>(iID) is null)
            {
                eCode = GT_GlobalResultCode.ERROR_BASE_IS_NULL;
                break;
            }
            // The enum's order is its rank, and the highest step of the run wins. A known pet, a
            // new one and another known one give Save_Async_Server, then Update_HoldingEffect,
            // which stays. Reordering the enum would break this.
            var eStep = AddPet(iID, 1) == GT_Grant.New ? GT_GiveRewardResult.Update_HoldingEffect : GT_GiveRewardResult.Save_Async_Server;
            eResult = eStep > eResult ? eStep : eResult;
            G_Calculator.AddUIRewardInfoClassList(GT_RewardType.Item, GT_EquipmentType.SupportUnit, iID, 1, ref vDrawn);
        }
        // None means that not one pet was added, so nothing is saved. A new pet ranks higher and
        // is therefore saved here too, before the refresh.
        if (eResult >= GT_GiveRewardResult.Save_Async_Server)
            SaveAndFlagEquipment();
        if (eResult == GT_GiveRewardResult.Update_HoldingEffect)
        {
            RefreshHolding(GT_EquipmentType.SupportUnit);
            News.BattlePowerChanged();
        }
        return eCode;
    }

    /// <summary>What is owned strengthens the character, worn or not. Nothing to do while there is no character.</summary>
    static void RefreshHolding(GT_EquipmentType eKind)
    {
        if (G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        var vHolding = vStatus.m_vHoldingEffectStatus;
        switch (eKind)
        {
            case GT_EquipmentType.Wing:
                vHolding.UpdateWing();
                break;
            case GT_EquipmentType.SupportUnit:
                vHolding.UpdatePet();
                break;
            case GT_EquipmentType.Costume:
                vHolding.UpdateCostume();
                // A costume has an effect status of its own besides the holding effect, and both
                // have to follow.
                vStatus.m_vCostumeEffectStatus.UpdateStatus();
                break;
            // Stands for the pieces from Weapon to Neckless, which share one holding effect. Runes
            // don't get here, because they are never New.
            default:
                vHolding.UpdateMount();
                break;
        }
    }

    /// <summary>
    /// Without a character the whole chain is skipped, as in RefreshHolding; the skill itself is in
    /// the record by then.
    /// </summary>
    static void RefreshSkills() => G_GameFieldMGR.a_vCharStatus?.m_vHoldingEffectStatus.UpdateSkill();
}
