/*
 * Fills the three tables of a piece's details, which must stand in m_vDetailTable in this order:
 * owning effects, wearing effects, potential. The first two are refreshed at each ResetCtrl, the
 * potential only when something it shows has changed.
 */
namespace Lanternfall;

/// <summary>What a piece gives to its owner and to its wearer, and its potential.</summary>
public class G_UIMountDetailInfoCtrl : G_UIDetailInfoCtrl
{
    /// <summary>The potential as it is shown: a held level-up asks for it many times a second.</summary>
    (int ItemID, bool Locked, float Value, SystemLanguage Language) m_vShownPotential;

    public override void ResetCtrl(int iInitialID)
    {
        if (m_vDetailTable.Length < 3)
        {
            EditorLog($"G_UIMountDetailInfoCtrl :: ResetCtrl :: m_vDetailTable[{m_vDetailTable.Length}] is null!!");
            return;
        }
        var vRecord = Player.a_vUserEquipmentData;
        var vOwned = vRecord.m_dicMounts.GetValueOrDefault(iInitialID);
        // A piece without a record or without copies is shown as it would be at level 1.
        int iLevel = vOwned is { m_iCount: > 0 } ? vOwned.m_iLevel : 1;
        m_vDetailTable[0].GetComponent<G_UIMountHoldingEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        m_vDetailTable[1].GetComponent<G_UIMountEquipEffectTableCtrl>()?.ResetCtrl(iInitialID, iLevel);

        G_ConfirmedPotentialData? vPotential = new();
        vRecord.GetMountPotentialData(iInitialID, ref vPotential);
        var vShown = (iInitialID, vOwned is not { m_iCount: > 0 } || vPotential!.m_bIsLocked, vOwned?.m_fPotentialValue ?? 0, Player.a_eSystemLanguage);
        // The tuples are compared by all four values; the language is among them because the texts
        // depend on it. The field is stored before ShowPotential, which reads it.
        if (vShown != m_vShownPotential)
        {
            m_vShownPotential = vShown;
            ShowPotential();
        }
        base.ResetCtrl(iInitialID);
    }

    void ShowPotential()
    {
        if (m_vDetailTable[2].GetComponent<G_UIMountPotentialEffectTableCtrl>() is not { } vTable)
            return;
        var vPotential = Row<G_PotentialData>(Row<G_EquipmentData>(m_vShownPotential.ItemID)?.a_iPotentialID ?? 0);
        // A piece without a potential hides the table instead of showing an empty one.
        vTable.Object.SetActive(vPotential is not null);
        vTable.InitCtrl();
        if (vPotential is not null)
            vTable.ResetCtrl(m_vShownPotential.Locked, vPotential.a_iID, m_vShownPotential.Value);
    }
}
