using System.Runtime.CompilerServices;

namespace Lanternfall;

// Which stage comes next, and what a stage is said to give.
public static partial class G_Calculator
{
    public static void GetNextNormalStageData(in G_StageData? vCurrent, ref G_StageData? vNext) => FindNeighbour(GT_FieldSubType.Stage_Normal, vCurrent, 1, ref vNext);
    public static void GetBeforeStageData(in G_StageData? vCurrent, ref G_StageData? vBefore) => FindNeighbour(GT_FieldSubType.Stage_Normal, vCurrent, -1, ref vBefore);
    public static void GetNextConquestStageData(in G_StageData? vCurrent, ref G_StageData? vNext) => FindNeighbour(GT_FieldSubType.Stage_Conquest, vCurrent, 1, ref vNext);

    /// <summary>The stage one step on or back, over the borders of worlds; nothing changes at the ends of the road.</summary>
    static void FindNeighbour(GT_FieldSubType eType, G_StageData? vCurrent, int iStep, ref G_StageData? vNeighbour)
    {
        if (vCurrent is null)
            return;
        List<int>? vWorld = null;
        G_StageData.GetWorldStageList(eType, vCurrent.a_iGroup, ref vWorld);
        if (vWorld is null)
        {
            if (eType == GT_FieldSubType.Stage_Conquest)
                Say("normal stage id list is null", nameof(GetNextConquestStageData));
            return;
        }
        int iPlace = vWorld.IndexOf(vCurrent.a_iID);
        if (iPlace < 0)
            return;
        iPlace += iStep;
        if ((uint)iPlace >= vWorld.Count)
        {
            vWorld = null;
            G_StageData.GetWorldStageList(eType, vCurrent.a_iGroup + iStep, ref vWorld);
            if (vWorld is not { Count: > 0 })
                return;
            iPlace = iStep > 0 ? 0 : vWorld.Count - 1;
        }
        vNeighbour = Row<G_StageData>(vWorld[iPlace]);
    }

    static List<G_LootData> Loot(int iGroupID, [CallerMemberName] string strOperation = "")
    {
        List<G_LootData>? vRows = null;
        G_LootData.GetLootGroupData(iGroupID, ref vRows);
        if (vRows is null)
            Say("Lootlist is null", strOperation);
        return vRows ?? [];
    }

    /// <summary>Chance of an item, in percent.</summary>
    public static float GetStageGainMountPercent(int iLootGroupID) =>
        Loot(iLootGroupID, "GetStageLootMountPersent").Find(v => v.a_eFieldRewardType == GT_FieldLootType.Item) is { a_iDropProb: >= 1 } vRow ? vRow.a_iDropProb / 10000f : 0;

    /// <summary>Experience of one roll, before bonuses.</summary>
    public static BigInteger GetStageGainExpValue(int iLootGroupID) =>
        Loot(iLootGroupID).Find(v => v.a_eFieldRewardType == GT_FieldLootType.Exp) is { } vRow ? SumCounts(vRow) : 0;

    static BigInteger SumCounts(G_LootData vRow) => (FindGroup(vRow.a_iProbGroupID) ?? []).Aggregate(BigInteger.Zero, (i, v) => i + v.a_iCount);

    /// <summary>Everything that a stage may drop, for its row of pictures.</summary>
    public static void GetDisplayLootList(int iLootGroupID, ref List<int>? vRetData)
    {
        if (vRetData is null)
            return;
        vRetData.Clear();
        foreach (var vRow in Loot(iLootGroupID))
            if (vRow.a_eFieldRewardType is GT_FieldLootType.Currency or GT_FieldLootType.Item)
                vRetData.AddRange((FindGroup(vRow.a_iProbGroupID) ?? []).Select(v => v.a_iID));
    }

    public static void GetStageRewardList(int iLootGroupID, ref List<G_ProbabilityData>? vRetData)
    {
        if (vRetData is null)
        {
            Say("vRetData is null");
            return;
        }
        vRetData.Clear();
        foreach (var vRow in Loot(iLootGroupID))
            vRetData.AddRange(FindGroup(vRow.a_iProbGroupID) ?? []);
    }

    /// <summary>
    /// Ends a boss's entrance while the screen is dark for saving power: nobody plays the animation that
    /// would end it.
    /// </summary>
    public static IEnumerator ProcessHideScreenBossEffect()
    {
        if (G_GameFieldMGR.a_instance.a_vBossMode is { m_bBossFight: false })
            yield break;
        yield return Wait.Seconds(2);
        // The field may be another one by now.
        if (G_GameFieldMGR.a_instance.a_vBossMode is { } vMode)
            vMode.a_bBossSpawnAnimationComplete = true;
    }
}
