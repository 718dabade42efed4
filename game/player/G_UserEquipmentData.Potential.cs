/*
 * Works out what a mount's or costume's potential looks like now: its ID, value and whether it is
 * locked. Both getters clear the caller's object, look up the item, its row and its potential row,
 * and let Fill do the rest.
 */
namespace Lanternfall;

public partial class G_UserEquipmentData
{
    public void GetMountPotentialData(int iID, ref G_ConfirmedPotentialData? vRetData)
    {
        // Cleared before the checks, so a failed lookup leaves an empty result and not that of the
        // item asked for before.
        vRetData?.Clear();
        if (vRetData is null || !m_dicMounts.TryGetValue(iID, out var vItem) || Row<G_EquipmentData>(iID) is not { } vRow
            || Row<G_PotentialData>(vRow.a_iPotentialID) is not { } vPotential)
            return;
        Fill(vRetData, vPotential, vItem);
        // A piece that was ever rolled stays open.
        if (vItem.m_fPotentialValue > 0)
            vRetData.m_bIsLocked = false;
    }

    public void GetCostumePotentialData(int iCostumeID, ref G_ConfirmedPotentialData? vRetData)
    {
        // Unlike a mount, a costume follows the open condition alone, even with a rolled value.
        vRetData?.Clear();
        if (vRetData is not null && m_dicCostumes.TryGetValue(iCostumeID, out var vItem) && Row<G_CostumeData>(iCostumeID) is { } vRow
            && Row<G_PotentialData>(vRow.a_iPotentialID) is { } vPotential)
            Fill(vRetData, vPotential, vItem);
    }

    static void Fill(G_ConfirmedPotentialData vData, G_PotentialData vPotential, G_EquipmentWithPotential vItem)
    {
        vData.m_iPotentialID = vPotential.a_iID;
        // True means locked. With a required level of 10, level 9 is locked and level 10 is open;
        // for a stage, the progress must reach what GetProgressAfter returns. Unknown condition
        // types stay locked.
        vData.m_bIsLocked = vPotential.a_eOpenConditionType switch
        {
            GT_PotentialConditionType.Level => vItem.m_iLevel < vPotential.a_iOpenConditionValue,
            GT_PotentialConditionType.StageClear =>
                G_Calculator.GetPotentialConditionStageID(vPotential.a_iID) < GetProgressAfter(vPotential.a_iOpenConditionValue),
            GT_PotentialConditionType.None => vItem.m_iCount <= 0,
            _ => true,
        };
        vData.m_fValue = vItem.m_fPotentialValue;
        vData.SetIsHighestValue();
    }

    /// <summary>
    /// The progress that tells a stage is cleared. Behind the last stage of some contents there is no next
    /// one: their progress then holds a mark of its own.
    /// </summary>
    static int GetProgressAfter(int iStageID) =>
        Row<G_StageData>(iStageID) is { } vStage && G_StageData.GetFinalStageID(vStage.a_eSubType) == iStageID
            ? G_Calculator.GetAllClearedID(vStage.a_eSubType) ?? iStageID
            : iStageID;
}
