namespace Lanternfall;

// Weighted draws, summons, and the lists that show what they gave.
public static partial class G_Calculator
{
    internal static List<G_ProbabilityData>? FindGroup(int iGroupID)
    {
        List<G_ProbabilityData>? vRows = null;
        G_ProbabilityData.GetProbabilityGroup(iGroupID, ref vRows);
        return vRows;
    }

    internal static List<G_RewardData>? FindRewards(int iRewardID)
    {
        List<G_RewardData>? vRows = null;
        G_RewardData.GetRewardListByRewardID(iRewardID, ref vRows);
        return vRows;
    }

    /// <summary>
    /// One row by weight. The draw includes the sum of the weights, and a number on a border goes to the
    /// earlier row; a first row of weight 0 still wins a draw of 0.
    /// </summary>
    internal static G_ProbabilityData? Draw(List<G_ProbabilityData> vRows, bool bWithSum = true)
    {
        int iSum = 0;
        foreach (var vRow in vRows)
            iSum += vRow.a_iProbValue;
        int iDraw = Chance.Range(0, iSum + (bWithSum ? 1 : 0)), iStart = 0;
        foreach (var vRow in vRows)
        {
            if (iStart <= iDraw && iDraw <= iStart + vRow.a_iProbValue)
                return vRow;
            iStart += vRow.a_iProbValue;
        }
        return null;
    }

    /// <summary>One draw for each row of the reward; adds the ids of what was drawn to the list. Without a list nothing is drawn.</summary>
    public static void GetProbabilityGachaResult(int iRewardID, ref List<int>? vRetData)
    {
        if (vRetData is not null)
            foreach (int iID in DrawRewards(iRewardID))
                vRetData.Add(iID);
    }

    /// <summary>The same, counted by id.</summary>
    public static void GetProbabilityGachaResult_Stack(int iRewardID, ref OrderedDictionary<int, int>? dicRetData)
    {
        if (dicRetData is not null)
            foreach (int iID in DrawRewards(iRewardID))
                dicRetData[iID] = dicRetData.TryGetValue(iID, out int iCount) ? iCount + 1 : 1;
    }

    static IEnumerable<int> DrawRewards(int iRewardID)
    {
        foreach (var vReward in FindRewards(iRewardID) ?? [])
        {
            if (FindGroup(vReward.a_iProbGroupID) is not { } vRows)
                continue;
            if (Draw(vRows) is { } vDrawn)
                yield return vDrawn.a_iID;
            else
                G_Object.EditorLog("Gacha result is nothing ...", 1);
        }
    }

    /// <summary>What one coupon turns into: a skill or a pet.</summary>
    public static int GetProbabilitySummonCoupon(GT_CurrencyType eType) =>
        Currency(eType) is { } vRow && FindGroup(vRow.a_iProbGroupID) is { } vRows ? Draw(vRows)?.a_iTargetTypeOrID ?? 0 : 0;

    public static void GetUIRewardInfoClassList_Stack(int iRewardID, ref List<G_UIRewardInfoClass>? vRetData)
    {
        if (vRetData is not null)
            foreach (var vRow in FindRewards(iRewardID) ?? [])
                AddUIRewardInfoClassList(vRow.a_eType, vRow.a_eDetailType, vRow.a_iValue, vRow.a_iCount, ref vRetData);
    }

    /// <summary>Adds to the entry of the same thing, or a new entry. Only items are told apart by their kind.</summary>
    public static void AddUIRewardInfoClassList(GT_RewardType eType, GT_EquipmentType eDetailType, int iValue, BigInteger iAmount, ref List<G_UIRewardInfoClass>? vRetData)
    {
        if (vRetData is null)
            return;
        var vEntry = vRetData.Find(v => v is not null && v.a_eType == eType && v.a_iValue == iValue
            && (eType != GT_RewardType.Item || v.a_eDetailType == eDetailType));
        if (vEntry is null)
            vRetData.Add(new G_UIRewardInfoClass { a_eType = eType, a_eDetailType = eDetailType, a_iValue = iValue, a_iAmount = iAmount });
        else
            vEntry.a_iAmount += iAmount;
    }

    /// <summary>Scales a big integer; the ratio counts with seven decimals.</summary>
    public static BigInteger GetRatio(BigInteger iTarget, double dRatio)
    {
        const int iParts = 10_000_000;
        return iTarget * Numbers.ToBig(dRatio * iParts) / iParts;
    }

    static IEnumerable<G_SummonData> Summons(GT_SpawnTabType eTab)
    {
        List<int>? vIDs = null;
        G_SummonData.GetSpawnTabGroupList(eTab, ref vIDs);
        return (vIDs ?? []).Select(iID => Row<G_SummonData>(iID)).OfType<G_SummonData>().Where(v => v.a_eTabType == eTab);
    }

    public static int GetSpawnMaxLevel(GT_SpawnTabType eTab) => Summons(eTab).Select(v => v.a_iLevel).DefaultIfEmpty().Max();

    public static void GetSpawnDataByLevel(GT_SpawnTabType eTab, int iLevel, ref G_SummonData? vRetData) =>
        vRetData = Summons(eTab).FirstOrDefault(v => v.a_iLevel == iLevel) ?? vRetData;

    /// <summary>Widens the range to the grades of all items that the reward can draw.</summary>
    public static void GetSpawnMinMaxGrade(int iRewardID, ref GT_Grade eMin, ref GT_Grade eMax)
    {
        foreach (var vReward in FindRewards(iRewardID) ?? [])
            foreach (var vRow in FindGroup(vReward.a_iProbGroupID) ?? [])
                if (vRow.a_eTargetType > GT_ProbTargetType.Currency && vRow.a_eItemGrade > GT_Grade.None)
                {
                    if (vRow.a_eItemGrade < eMin)
                        eMin = vRow.a_eItemGrade;
                    else if (vRow.a_eItemGrade > eMax)
                        eMax = vRow.a_eItemGrade;
                }
    }

    /// <summary>Grade, name and picture of a pull. Announces the best ones in the chat: call it once a pull.</summary>
    public static void GetUISpawnRewardInfo(in G_ProbabilityData? vRow, ref GT_Grade eGrade, ref string strNameKey, ref string strSpriteKey)
    {
        if (vRow is null || FindLook(vRow.a_eTargetType, vRow.a_iTargetTypeOrID) is not { } vLook)
            return;
        (eGrade, strNameKey, strSpriteKey) = (vLook.Grade, vLook.NameKey, vLook.SpriteKey);
        if (TabOf(vRow) is not GT_SpawnTabType.None and var eTab && GetIsSpawnTargetBestGrade(vRow.a_eTargetType, vLook.Grade, vLook.Rarity))
            News.BestSummoned(eTab, vRow.a_iTargetTypeOrID);
    }

    /// <summary>Where one summons such a thing.</summary>
    static GT_SpawnTabType TabOf(G_ProbabilityData vRow) => vRow.a_eTargetType switch
    {
        GT_ProbTargetType.Mount when Row<G_EquipmentData>(vRow.a_iTargetTypeOrID) is
            { a_eType: >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless and var eKind } => GT_SpawnTabType.Weapon + (eKind - GT_EquipmentType.Weapon),
        GT_ProbTargetType.Skill => GT_SpawnTabType.Skill,
        GT_ProbTargetType.SupportUnit => GT_SpawnTabType.SupportUnit,
        _ => GT_SpawnTabType.None,
    };

    public static void GetUISpawnRewardRarity(in G_ProbabilityData? vRow, ref GT_Rarity eRarity)
    {
        if (vRow?.a_eTargetType == GT_ProbTargetType.Mount
            && Row<G_EquipmentData>(vRow.a_iTargetTypeOrID) is { a_eType: >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless } vItem)
            eRarity = vItem.a_eRarity;
    }

    public static void GetUISpawnRewardInfo(in G_UIRewardInfoClass? vEntry, ref GT_Grade eGrade, ref string strNameKey, ref string strSpriteKey)
    {
        if (vEntry is not null
            && FindLook(vEntry.a_eType == GT_RewardType.Item ? TargetOf(vEntry.a_eDetailType) : GT_ProbTargetType.Skill, vEntry.a_iValue) is { } vLook)
            (eGrade, strNameKey, strSpriteKey) = (vLook.Grade, vLook.NameKey, vLook.SpriteKey);
    }
}
