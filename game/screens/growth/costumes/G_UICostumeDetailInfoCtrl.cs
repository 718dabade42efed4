/*
 * Fills the two tables of a costume's details: the effects in the first, the potential in the
 * second. Both are found by their position in m_vDetailTable, so their order there matters.
 */
namespace Lanternfall;

/// <summary>What a costume gives, and its potential.</summary>
public class G_UICostumeDetailInfoCtrl : G_UIDetailInfoCtrl
{
    public override void ResetCtrl(int iInitialID)
    {
        var vRecord = Player.a_vUserEquipmentData;
        var vOwned = vRecord.m_dicCostumes.GetValueOrDefault(iInitialID);
        // A costume that isn't owned shows its effects at level 1, even if a record with a count
        // of 0 holds a higher level.
        int iLevel = vOwned is { m_iCount: > 0 } ? vOwned.m_iLevel : 1;
        if (m_vDetailTable.Length < 2 || Row<G_CostumeData>(iInitialID) is not { } vRow)
        {
            EditorLog(m_vDetailTable.Length < 2 ? $"G_UICostumeDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[{m_vDetailTable.Length}] is null!!"
                : "G_UICostumeDetailInfoCtrl :: ResetCtrl :: costume base data is null!!");
            return;
        }
        if (m_vDetailTable[0].GetComponent<G_UICostumeHoldingEffectTableCtrl>() is { } vEffects)
            vEffects.ResetCtrl(iInitialID, iLevel);
        if (m_vDetailTable[1].GetComponent<G_UICostumePotentialTableCtrl>() is { } vPotential)
        {
            // A costume without a potential row hides the table, and only a visible one gets
            // values.
            vPotential.Object.SetActive(Row<G_PotentialData>(vRow.a_iPotentialID) is not null);
            vPotential.InitCtrl();
            if (vPotential.Object.ActiveSelf)
                vPotential.ResetCtrl(IsLocked(vRecord, iInitialID, vOwned), vRow.a_iPotentialID, vOwned?.m_fPotentialValue ?? 0);
        }
        base.ResetCtrl(iInitialID);
    }

    static bool IsLocked(G_UserEquipmentData vRecord, int iID, G_EquipmentCostume? vOwned)
    {
        // The lookup gets a fresh object to start from, so the lock can be read even if it leaves
        // the reference untouched.
        G_ConfirmedPotentialData? vPotential = new();
        vRecord.GetCostumePotentialData(iID, ref vPotential);
        return vOwned is not { m_iCount: > 0 } || vPotential!.m_bIsLocked;
    }
}
