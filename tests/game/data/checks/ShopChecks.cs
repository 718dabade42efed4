/*
 * Checks the shop: products, passes and summon levels. A pass ties several tables together: it
 * names the product that buys it, the mission that measures its progress and a group of levels for
 * each reward track. Each Run builds the lookups it needs from the rows and keeps them in locals,
 * so the classes share no state.
 */
namespace Lanternfall.Tests.Game;

sealed class ProductChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vProduct in Rows<G_ProductData>())
        {
            // Integer division drops the last three digits: ID 12034 belongs to type 12.
            Expect(vProduct.a_iID / 1000 == (int)vProduct.a_eType, vProduct, "ID", "must begin with the TYPE");
            Expect(vProduct.a_vStartTime == default == (vProduct.a_vEndTime == default), vProduct, "END_TIME", "both ends of the period or none");
            // A product without a period has two equal default times and passes.
            Expect(vProduct.a_vStartTime <= vProduct.a_vEndTime, vProduct, "END_TIME", "is before the start");
            Expect(vProduct.a_eLimitType == GT_ProductLimitType.None || vProduct.a_iLimitCount >= 1, vProduct, "LIMIT_COUNT", "must be at least 1");
            Refers<G_CurrencyData>(vProduct, "COST_CURRENCY_TYPE", (int)vProduct.a_eCostCurrencyType);
            // "0" would be registered as the name of a product. The thanks for a first purchase are free.
            bool bSold = vProduct.a_eCostCurrencyType == GT_CurrencyType.Cash && vProduct.a_eType != GT_ProductType.First_Purchase;
            Expect(vProduct.a_strPurchaseID != "0" && vProduct.a_strPurchaseID != "" == bSold, vProduct, "PURCHASE_ID", "belongs to what costs money, and to nothing else");
            if (vProduct.a_eType is not (GT_ProductType.Pass or GT_ProductType.Exchange_Currency))
                RefersToGroup(vProduct, "REWARD_ID", vProduct.a_iRewardID, (G_RewardData vReward) => vReward.a_iRewardID);
        }
        // Names one row for each shared ID, the last, even if three products share it.
        foreach (var vSame in Rows<G_ProductData>().Where(vProduct => vProduct.a_strPurchaseID != "").GroupBy(vProduct => vProduct.a_strPurchaseID).Where(vSame => vSame.Count() > 1))
            Expect(false, vSame.Last(), "PURCHASE_ID", "belongs to another product too");
    }
}

sealed class PassChecks : TableCheck
{
    protected override void Run()
    {
        var vLevels = Rows<G_PassProductData>().ToLookup(vLevel => (vLevel.a_iGroupID, vLevel.a_eType));
        foreach (var vPass in Rows<G_PassData>())
        {
            Expect(Find<G_ProductData>(vPass.a_iProductID)?.a_eType == GT_ProductType.Pass, vPass, "PRODUCT_ID", "is no product that buys a pass");
            // Each value of the enum is a track with its own levels. A track needs exactly
            // LEVEL_COUNT rows, so an absent one is reported unless the count is 0.
            foreach (var eTrack in Enum.GetValues<GT_PassRewardType>())
            {
                var vTrack = vLevels[(vPass.a_iProductGroupID, eTrack)];
                Expect(vTrack.Count() == vPass.a_iLevelCount, vPass, "LEVEL_COUNT", $"its group has {vTrack.Count()} levels of the track {eTrack}");
                Counts(vTrack, "LEVEL", vLevel => vLevel.a_iLevel);
                Rises(vTrack, "TARGET_VALUE", vLevel => vLevel.a_iTargetValue);
                // Progress stops at the target of the mission.
                if (vTrack.Any() && vPass.a_eType != GT_PassType.Stage && Find<G_MissionData>(vPass.a_iMissionID) is { } vMission)
                    Expect(vMission.a_iTargetValue >= vTrack.Last().a_iTargetValue, vMission, "TARGET_VALUE", "ends before the last level of the pass");
            }
            // A pass whose mission doesn't exist is skipped in the loop and left to this line,
            // which runs once instead of once per track.
            Refers<G_MissionData>(vPass, "MISSION_ID", vPass.a_iMissionID);
        }
        foreach (var vLevel in Rows<G_PassProductData>())
            RefersToGroup(vLevel, "REWARD_ID", vLevel.a_iRewardID, (G_RewardData vReward) => vReward.a_iRewardID);
    }
}

sealed class SummonChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vTab in Rows<G_SummonData>().GroupBy(vLevel => vLevel.a_eTabType))
        {
            Counts(vTab, "LEVEL", vLevel => vLevel.a_iLevel);
            // Compares the numbers of the enum: tabs below Artifact_Normal need EXP, so the place
            // of a new tab in the enum decides whether it is checked.
            if (vTab.Key < GT_SpawnTabType.Artifact_Normal)
                foreach (var vLevel in vTab)
                    Expect(vLevel.a_iExp > 0, vLevel, "EXP", "must be above 0");
        }
        var vBundles = Rows<G_RewardData>().ToLookup(vReward => vReward.a_iRewardID);
        // Single is reached only after the count was found to be 1; otherwise it would throw.
        foreach (var vLevel in Rows<G_SummonData>().Where(vLevel => vLevel.a_iLvUpRewardID != 0))
            Expect(vBundles[vLevel.a_iLvUpRewardID].Count() == 1 && IsAsShown(vLevel, vBundles[vLevel.a_iLvUpRewardID].Single()), vLevel, "LV_UP_REWARD_ID", "gives something else than the list of levels says");
    }

    /// <summary>Gear is announced by grade and rarity, a voucher for skills or pets by its number and the grade that it draws.</summary>
    bool IsAsShown(G_SummonData vLevel, G_RewardData vReward)
    {
        // The two columns change their meaning with the tab. For gear the value is a grade and the
        // rarity a rarity; for the other tabs the value is a count and the rarity column holds a
        // grade.
        if (vLevel.a_eTabType < GT_SpawnTabType.Skill)
            return Find<G_EquipmentData>(vReward.a_iValue) is { } vItem && (vItem.a_eGrade, vItem.a_eRarity) == ((GT_Grade)vLevel.a_iLvUpRewardValue, vLevel.a_eLvUpRewardRarity);
        int iGroup = Find<G_CurrencyData>(vReward.a_iValue)?.a_iProbGroupID ?? 0;
        // The distinct grades must be a list of exactly one. Draws of B and B give one grade and
        // can match; B and A, or an empty group, can't.
        return vReward.a_iCount == vLevel.a_iLvUpRewardValue &&
            Rows<G_ProbabilityData>().Where(vDraw => vDraw.a_iProbGroupID == iGroup).Select(vDraw => vDraw.a_eItemGrade).Distinct().SequenceEqual([(GT_Grade)vLevel.a_eLvUpRewardRarity]);
    }
}
