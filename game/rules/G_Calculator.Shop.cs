namespace Lanternfall;

public static partial class G_Calculator
{
    static DateTime Now => Server.a_vServerTime;

    /// <summary>Tables leave a time empty where there is no limit.</summary>
    internal static bool HasPeriod(DateTime vStart, DateTime vEnd) => vStart > DateTime.MinValue && vEnd > DateTime.MinValue;

    /// <summary>Without a period always, otherwise up to and with its last moment.</summary>
    internal static bool IsRunning(DateTime vStart, DateTime vEnd) => !HasPeriod(vStart, vEnd) || vStart <= Now && Now <= vEnd;

    public static bool GetIsADRemoved()
    {
        var vLocal = Player.a_vUserLocalData;
        if (!vLocal.m_bRemoveAdState && Player.a_vUserShopData.IsBought(G_Constant.m_iAdRemovePackageProductID))
        {
            vLocal.m_bRemoveAdState = true;
            Player.SaveUserLocalData();
        }
        return vLocal.m_bRemoveAdState;
    }

    /// <summary>The player has paid for a game without ads.</summary>
    /// <param name="vReceived">What he is shown of it. No reward brings this, so none has listed it.</param>
    public static void RemoveAds(List<G_UIRewardInfoClass> vReceived)
    {
        vReceived.Add(new G_UIRewardInfoClass { a_eType = GT_RewardType.RemoveAD, a_iAmount = 1 });
        Player.a_vUserLocalData.m_bRemoveAdState = true;
        Player.SaveUserLocalData();
        News.AdsRemoved();
    }

    /// <summary>
    /// Whether a lost stage brings up a chance package; counts the offer and moves on to the next package
    /// after enough of them.
    /// </summary>
    public static bool CheckShowChancePackage()
    {
        var vOption = Player.a_vUserOptionData;
        int iPackages = G_ProductData.GetChancePackageCount();
        if (Player.a_vUserContentsStageData.m_iNormalStageID > (int)Variable(GT_GlobalVariable.CHANCE_PACKAGE_REMOVE_STAGE_ID)
            || vOption.m_vChancePackageEndTime > Now || vOption.m_iChancePackageOrder >= iPackages || vOption.m_vChancePackageDelayOverTime > Now)
            return false;

        vOption.m_iChancePackageCount++;
        if (Variable(GT_GlobalVariable.CHANCE_PACKAGE_MAX_APPEAR_COUNT) < vOption.m_iChancePackageCount)
        {
            vOption.m_iChancePackageOrder++;
            vOption.m_iChancePackageCount = 0;
        }
        else if (vOption.m_iChancePackageOrder < 0)
        {
            vOption.m_iChancePackageOrder++;
        }
        CheckPurchaseChancePackage();

        bool bShow = vOption.m_iChancePackageOrder < iPackages;
        if (bShow)
        {
            vOption.m_vChancePackageEndTime = Now.AddMinutes(Variable(GT_GlobalVariable.CHANCE_PACKAGE_BUY_TIME_LIMIT_M));
        }
        else
        {
            vOption.m_iChancePackageOrder = iPackages;
            vOption.m_vChancePackageEndTime = vOption.m_vChancePackageDelayOverTime = DateTime.MinValue;
        }
        Player.SaveUserOptionData();
        return bShow;
    }

    /// <summary>Skips the packages that are bought already.</summary>
    public static void CheckPurchaseChancePackage()
    {
        var vOption = Player.a_vUserOptionData;
        int iPackages = G_ProductData.GetChancePackageCount();
        while (vOption.m_iChancePackageOrder < iPackages && Player.a_vUserShopData.IsBought(G_ProductData.GetChancePackageID(vOption.m_iChancePackageOrder)))
        {
            vOption.m_iChancePackageOrder++;
            Player.SaveUserOptionData();
        }
    }

    public static string GetShopProductCostValue(int iProductID) =>
        Row<G_ProductData>(iProductID) is { } vRow ? G_PluginMGR.a_instance.GetLocalizePrice(vRow.a_strPurchaseID) : "";

    /// <summary>A pass stops counting three days before its end, to leave time for taking its rewards. One without an end goes on.</summary>
    static DateTime LastCallOf(G_PassData vPass) =>
        vPass.a_vEndTime == DateTime.MinValue ? DateTime.MaxValue : vPass.a_vEndTime.AddDays(-G_Constant.m_iPassRewardRemainDays);

    public static bool CheckPeriodPassActive(int iPassID) => Row<G_PassData>(iPassID) is { } vPass
        && (!HasPeriod(vPass.a_vStartTime, vPass.a_vEndTime) || vPass.a_vStartTime <= Now && Now < LastCallOf(vPass));

    /// <summary>The product says when the pass can first be bought, the pass when for the last time.</summary>
    public static bool CheckPeriodBuyPass(int iPassID) => Row<G_PassData>(iPassID) is { } vPass
        && Row<G_ProductData>(vPass.a_iProductID) is { } vProduct
        && (!HasPeriod(vProduct.a_vStartTime, vProduct.a_vEndTime) || vProduct.a_vStartTime <= Now && Now < LastCallOf(vPass));

    /// <summary>Whether the event's exchange still has something to give.</summary>
    public static void CheckPurchaseAllExchangeEventProduct()
    {
        List<int>? vProducts = null;
        G_ProductData.GetProductTypeList(GT_ProductType.Exchange, ref vProducts);
        G_GameMGR.a_instance.m_bRemainExchangeEventProduct = (vProducts ?? []).Exists(iID =>
            Row<G_ProductData>(iID) is { } vRow && IsRunning(vRow.a_vStartTime, vRow.a_vEndTime) && !IsSoldOut(vRow));
    }

    /// <summary>Somebody may have got it as a present.</summary>
    public static bool CheckHasProductCostume(in G_ProductData? vProduct) => vProduct is { a_iRewardID: not 0 }
        && (FindRewards(vProduct.a_iRewardID) ?? []).Exists(v => v is { a_eType: GT_RewardType.Item, a_eDetailType: GT_EquipmentType.Costume }
            && Player.a_vUserEquipmentData.m_dicCostumes.ContainsKey(v.a_iValue));

    /// <summary>How many the player has had of it. A costume that he owns counts as all there are.</summary>
    internal static int CountBought(G_ProductData vProduct) =>
        CheckHasProductCostume(vProduct) ? vProduct.a_iLimitCount : Player.a_vUserShopData.CountBought(vProduct.a_iID);

    internal static bool IsSoldOut(G_ProductData vProduct) => vProduct.a_eLimitType != GT_ProductLimitType.None && CountBought(vProduct) >= vProduct.a_iLimitCount;

    public static void CheckAttendancePassData(int iPassID)
    {
        if (Row<G_PassData>(iPassID) is not { a_eType: GT_PassType.Attendence } vPass)
            return;
        var vMission = Player.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(vPass.a_iMissionID);
        var vAttendance = Player.a_vUserAttendanceData.m_dicAttendanceDetails.GetValueOrDefault(GT_AttendanceType.Normal);
        if (vMission is null || vAttendance is null || vMission.m_iValue == vAttendance.m_iProgress)
            return;
        vMission.m_iValue = vAttendance.m_iProgress;
        Player.SaveAndFlagMissions();
    }

    /// <summary>Gives what the player bought with the store's own points.</summary>
    public static void CheckRewardPlayPointProducts()
    {
        if (G_GameMGR.a_instance.a_vGooglePlayPointsRewardList is not { } vDue || G_PluginMGR.a_bHoldsBack)
            return;
        foreach (int iID in vDue)
        {
            if (Row<G_ProductData>(iID) is not { } vProduct)
                continue;
            var vRewards = FindRewards(vProduct.a_iRewardID);
            if (vRewards is not { Count: > 0 })
                Say($"no rewards product : {iID}");
            else if (Player.OnGiveReward(ref vRewards, ref G_GameMGR.a_instance.a_vCommonRewardInfoList, 1, bWhole: true) is var eCode && eCode != GT_GlobalResultCode.SUCCESS)
                Say(eCode.ToString());
            else
            {
                News.RewardedForPoints(G_Text.Get(vProduct.a_strNameKey), G_GameMGR.a_instance.a_vCommonRewardInfoList);
                // Until now the store has kept it, or who left would have paid for nothing.
                if (G_PluginMGR.Claim(vProduct.a_strPurchaseID) is { } strToken)
                    G_GameMGR.a_instance.StartRoutine(G_PluginMGR.a_instance.Complete(strToken));
            }
        }
        vDue.Clear();
    }
}
