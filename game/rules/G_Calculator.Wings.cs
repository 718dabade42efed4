namespace Lanternfall;

// Wings are won one after another, in the order of their table.
public static partial class G_Calculator
{
    public static int GetWingStatCount() => ShownWingStats().Count();

    static IEnumerable<G_WingStatData> ShownWingStats() => Rows<G_WingStatData>().Where(v => v.a_bUIOnoffType);

    static bool OwnsWing(G_WingData vRow) => Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(vRow.a_iID) is { m_iCount: > 0 };

    public static int GetFirstWingID() => Rows<G_WingData>().FirstOrDefault()?.a_iID ?? 0;

    /// <summary>The next wing to win; 0 when the player has them all.</summary>
    public static int GetTestTargetWingID() => Rows<G_WingData>().FirstOrDefault(v => !OwnsWing(v))?.a_iID ?? 0;

    /// <summary>The last wing before the first gap; the first wing when that is missing already.</summary>
    public static int GetCurrentTargetWingID() => Rows<G_WingData>().TakeWhile(OwnsWing).LastOrDefault()?.a_iID ?? GetFirstWingID();

    /// <summary>Whether the list marks the next wing as ready. High levels make up for low ones.</summary>
    public static bool GetPossibleChallengeWingTest()
    {
        if (Row<G_WingData>(GetTestTargetWingID()) is not { } vTarget)
        {
            Say("no next wing");
            return false;
        }
        if (vTarget.a_iReqWingID == 0)
            return true;
        if (Row<G_WingData>(vTarget.a_iReqWingID) is null)
        {
            Say($"no wing id : {vTarget.a_iReqWingID}");
            return false;
        }
        return Player.a_vUserStatData.m_dicWingStatData.Values.Sum(iLevel => vTarget.a_iGetConditionWingStatLevel - iLevel) <= 0;
    }

    /// <summary>Whether the trial of the next wing may be entered: only the stats on the screen count.</summary>
    public static bool GetIsPossibleTestOfWing() => Row<G_WingData>(GetTestTargetWingID()) is { } vTarget
        && (vTarget.a_iGetConditionWingStatLevel == 1
            || Row<G_WingData>(vTarget.a_iReqWingID) is not null && GetWingStatShortfall(vTarget) <= 0);

    /// <summary>Levels that the wing stats lack for the trial of a wing. High ones make up for low ones.</summary>
    internal static int GetWingStatShortfall(G_WingData vWing) =>
        ShownWingStats().Sum(v => vWing.a_iGetConditionWingStatLevel - Player.a_vUserStatData.GetWingStatValue(v.a_eType));

    /// <summary>All the levels that lie between the required wing and the next one.</summary>
    public static int GetConditionForChallengeTestOfWing() =>
        Row<G_WingData>(GetTestTargetWingID()) is { } vTarget && Row<G_WingData>(vTarget.a_iReqWingID) is { } vRequired
            ? G_GlobalDataMGR.a_instance.GetTableDataCount(GT_DataTable.WingStat) * (vTarget.a_iGetConditionWingStatLevel - vRequired.a_iGetConditionWingStatLevel)
            : 0;

    /// <summary>The worn wing and whether it is awake; both stay as they are when none is worn.</summary>
    public static void GetCurrentWingData(ref int iWingID, ref bool bWakeup)
    {
        int iWorn = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing);
        if (Row<G_WingData>(iWorn) is not null && Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(iWorn) is { } vWing)
            (iWingID, bWakeup) = (iWorn, vWing.m_bIsWakeup);
    }

    /// <summary>How many copies of a thing waking a wing could use up; the one in use doesn't count. Null for what isn't owned.</summary>
    internal static int? GetSpareCount(GT_WingWakeupResourceType eType, int iID) => eType switch
    {
        GT_WingWakeupResourceType.Skill => Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(iID)?.GetMaterialCount(),
        GT_WingWakeupResourceType.SupportUnit => Player.a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(iID)?.GetMaterialCount(),
        _ => Player.a_vUserEquipmentData.m_dicMounts.GetValueOrDefault(iID)?.GetMaterialCount(),
    };

    /// <summary>Enough spare copies of one thing that waking a wing uses up.</summary>
    public static bool PassWakeupMaterialCondition(G_WingWakeupResourceData? vResource)
    {
        if (vResource is null)
        {
            Say("no resource");
            return false;
        }
        return GetSpareCount(vResource.a_eResourceType, vResource.a_iResourceID) >= vResource.a_iResourceCount;
    }

    /// <summary>Enough money and spare copies to wake a wing. What its list names twice is needed twice.</summary>
    public static bool IsPossibleWakeup(G_WingData vWing) =>
        Player.a_vUserCurrencyData.IsEnoughCurrency(vWing.a_eWakeupCurrencyType, vWing.a_iWakeupCost)
        && vWing.a_vWakeupResources.GroupBy(v => (v.a_eResourceType, v.a_iResourceID)).All(v =>
            PassWakeupMaterialCondition(new G_WingWakeupResourceData(v.Key.a_eResourceType, v.Key.a_iResourceID, v.Sum(vNeed => vNeed.a_iResourceCount))));

    /// <summary>A wing for nothing, for trying things out: no screen may lead here.</summary>
    public static bool CheatGainItem_Wing(int iWingID)
    {
        if (Row<G_WingData>(iWingID) is null)
            return false;
        Player.a_vUserEquipmentData.UpdateWingData(iWingID, 1, 0, false, 1);
        Player.SaveAndFlagEquipment();
        return true;
    }
}
