/*
 * Restores the player's quests, currencies, purchase limits, attendance passes and popup option
 * when a new period starts. The steps driven by a period compare their table rows or missions with
 * the marks on Server through IsDue or directly, while ResetPassData and ResetPauses look at the
 * player's state and the server clock instead. Changes go into the data held by Player first, and
 * a step that saves does so once after its loop, not for each row. The remaining methods work out
 * the next reset moments from the same clock and give the starting count of quests that ask for a
 * level.
 */
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

// What starts afresh with a new day, week or month. The server client raises the marks, then calls these in order.
public static partial class G_Calculator
{
    /// <summary>
    /// Each period is paired with its own mark, since &amp;&amp; binds before ||. A weekly row on a
    /// day when only the daily mark is up gives false. Callers without monthly rows leave the last
    /// argument out, which makes the monthly mark irrelevant to them.
    /// </summary>
    static bool IsDue(bool bDaily, bool bWeekly, bool bMonthly = false) =>
        bDaily && Server.a_bInitDaily || bWeekly && Server.a_bInitWeekly || bMonthly && Server.a_bInitMonthly;

    public static void ResetPeriodQuest()
    {
        if (Server.a_bInitDaily)
            Player.a_vUserMissionData.InitializeQuest(GT_MissionSubCategory.Main_Daily);
        if (Server.a_bInitWeekly)
            Player.a_vUserMissionData.InitializeQuest(GT_MissionSubCategory.Main_Weekly);
        // Daily and weekly quests lie in the same mission data, so a day that starts both needs
        // only this one save.
        if (Server.a_bInitDaily || Server.a_bInitWeekly)
            Player.SaveAndFlagMissions();
    }

    /// <summary>Fills up tickets and the like. Who has more than the maximum keeps it.</summary>
    public static void ResetCurrency()
    {
        bool bAny = false;
        foreach (var vRow in Rows<G_CurrencyData>())
        {
            // The row's ID doubles as the currency's enum value, so the two must stay in step.
            var eType = (GT_CurrencyType)vRow.a_iID;
            // Rows with another refill type fail both comparisons and are never refilled here.
            // With a maximum of 10, somebody who holds 12 or exactly 10 is skipped, and somebody
            // who holds 3 goes on to the refill.
            if (!IsDue(vRow.a_eRefillType == GT_CurrencyRefillType.Daily, vRow.a_eRefillType == GT_CurrencyRefillType.Weekly)
                || Player.a_vUserCurrencyData.GetCurrency(eType) >= vRow.a_iRefillMaximum)
                continue;
            // The amount is handed over as the new balance and not added to the rest: 3 left and
            // an amount of 10 make 10, not 13.
            Player.a_vUserCurrencyData.SetCurrency(eType, vRow.a_iRefillAmount);
            News.CurrencyChanged(GT_UIContentsType.All, eType);
            bAny = true;
        }
        if (bAny)
            Player.SaveAndFlagCurrency();
    }

    public static void ResetPeriodProduct()
    {
        bool bAny = false;
        // The |= must not become a short-circuiting ||, or the first product that reports a change
        // would keep all later ones from being initialized.
        foreach (var vRow in Rows<G_ProductData>())
            if (IsDue(vRow.a_eLimitType == GT_ProductLimitType.Daily, vRow.a_eLimitType == GT_ProductLimitType.Weekly, vRow.a_eLimitType == GT_ProductLimitType.Monthly))
                bAny |= Player.a_vUserShopData.InitializeUserPurchaseData(vRow.a_iID);
        if (bAny)
            Player.SaveAndFlagShop();
    }

    /// <summary>A completed attendance pass begins again.</summary>
    public static void ResetPassData()
    {
        // Kept apart because passes are saved with the shop and their progress with the missions,
        // and one can change without the other.
        bool bPass = false, bMission = false;
        foreach (var vRow in Rows<G_PassData>())
        {
            // A pass with dates takes part from its start up to, but not including, its end. One
            // without a full period always takes part.
            if (HasPeriod(vRow.a_vStartTime, vRow.a_vEndTime) && !(vRow.a_vStartTime <= Now && Now < vRow.a_vEndTime))
                continue;
            // Declared inside the loop so that a row without user data can't pick up the pass of
            // the row before.
            G_UserPassData? vPass = null;
            Player.a_vUserShopData.GetUserPassData(vRow.a_iID, ref vPass);
            // The null test has to come first, as IsThrough is handed the pass. Other pass types
            // keep their levels even when they are through.
            if (vPass is null || vRow.a_eType != GT_PassType.Attendence || !Player.a_vUserShopData.IsThrough(vRow, vPass))
                continue;
            vPass.m_iNormalRewardLevel = vPass.m_iSpecialRewardLevel = 0;
            bPass = true;
            G_MissionProgressData? vMission = null;
            Player.a_vUserMissionData.GetProcessMissionData(vRow.a_iMissionID, ref vMission);
            // The pass itself counts as reset already, so missing mission progress only skips the
            // counter and the mission save.
            if (vMission is null)
                continue;
            // The counter goes back together with the reward levels; otherwise the fresh pass
            // would begin with the progress of the finished one.
            vMission.m_iValue = 0;
            bMission = true;
        }
        if (bMission)
            Player.SaveAndFlagMissions();
        if (bPass)
            Player.SaveAndFlagShop();
    }

    public static void ResetOptionData()
    {
        // Without the daily mark the player's own choice for the popup stays as it is.
        if (!Server.a_bInitDaily)
            return;
        Player.a_vUserOptionData.m_bEnablePopupSpecialPackage = true;
        Player.SaveUserOptionData();
    }

    /// <summary>Ends pauses with more left than they ever take: they began by a clock that was ahead.</summary>
    public static void ResetPauses()
    {
        // By a moment, it often is.
        var vNow = Now.AddSeconds(10);
        var dicAds = Player.a_vUserADData.m_dicSpawnADTime;
        // With a cooldown of 60 seconds the limit lies 70 seconds ahead: a time 65 seconds away is
        // left alone, one 5 minutes away is cleared.
        var vLongest = vNow.AddSeconds(Variable(GT_GlobalVariable.SUMMON_AD_COOLTIME_S));
        // The keys are copied into an array first, so the loop doesn't walk the dictionary that it
        // writes to.
        foreach (var eTab in dicAds.Keys.Where(e => dicAds[e] > vLongest).ToArray())
            dicAds[eTab] = default;
        var vOption = Player.a_vUserOptionData;
        // The default lies before any present moment, so CheckShowChancePackage no longer takes an
        // offer to be running. The same holds for the delay below, which that method tests as
        // well.
        if (vOption.m_vChancePackageEndTime > vNow.AddMinutes(Variable(GT_GlobalVariable.CHANCE_PACKAGE_BUY_TIME_LIMIT_M)))
            vOption.m_vChancePackageEndTime = default;
        if (vOption.m_vChancePackageDelayOverTime > vNow.AddMinutes(Variable(GT_GlobalVariable.CHANCE_PACKAGE_COOLTIME_M)))
            vOption.m_vChancePackageDelayOverTime = default;
    }

    /// <summary>The server's next midnight.</summary>
    public static DateTime GetDailyInitTime() => Now.Date.AddDays(1);

    /// <summary>The coming Saturday's midnight, today's on a Saturday.</summary>
    public static DateTime GetWeeklyInitTime() => Now.Date.AddDays(DayOfWeek.Saturday - Now.DayOfWeek);

    /// <summary>Where a quest that asks for a level begins.</summary>
    public static int GetQuestInitialValue(GT_MissionType eType)
    {
        var vStats = Player.a_vUserStatData;
        // Base, property and wing levels are kept apart, so each arm must ask the getter of its
        // own kind: the property quest for attack reads Base_Increase_Attack, not Base_Attack.
        // Missions that aren't listed begin at 0.
        return eType switch
        {
            GT_MissionType.Complete_Level_Account => Player.a_vUserAccountData.a_iLevel,
            GT_MissionType.Complete_Level_Base_Attack => vStats.GetBaseStatValue(Base_Attack),
            GT_MissionType.Complete_Level_Base_HP => vStats.GetBaseStatValue(Base_HP),
            GT_MissionType.Complete_Level_Base_Defense => vStats.GetBaseStatValue(Base_Defense),
            GT_MissionType.Complete_Level_Base_Recovery => vStats.GetBaseStatValue(Base_Recovery),
            GT_MissionType.Complete_Level_Base_CriticalRate => vStats.GetBaseStatValue(Base_CriticalRate),
            GT_MissionType.Complete_Level_Base_CriticalDamage => vStats.GetBaseStatValue(Base_CriticalDamage),
            GT_MissionType.Complete_Level_Property_Increase_Attack => vStats.GetPropertyStatValue(Base_Increase_Attack),
            GT_MissionType.Complete_Level_Property_Increase_HP => vStats.GetPropertyStatValue(Base_Increase_HP),
            GT_MissionType.Complete_Level_Property_Increase_Defense => vStats.GetPropertyStatValue(Base_Increase_Defense),
            GT_MissionType.Complete_Level_Property_AttackSpeed => vStats.GetPropertyStatValue(Base_AttackSpeed),
            GT_MissionType.Complete_Level_Property_MoveSpeed => vStats.GetPropertyStatValue(Base_MoveSpeed),
            GT_MissionType.Complete_Level_Property_Increase_Gain_GoldAmount => vStats.GetPropertyStatValue(Base_Increase_Gain_GoldAmount),
            GT_MissionType.Complete_Level_Property_Increase_Gain_ExpAMount => vStats.GetPropertyStatValue(Base_Increase_Gain_ExpAmount),
            GT_MissionType.Complete_Level_Wing_Increase_Attack => vStats.GetWingStatValue(Wing_Increase_Attack),
            GT_MissionType.Complete_Level_Wing_Increase_HP => vStats.GetWingStatValue(Wing_Increase_HP),
            GT_MissionType.Complete_Level_Wing_Increase_Defense => vStats.GetWingStatValue(Wing_Increase_Defense),
            _ => 0,
        };
    }
}
