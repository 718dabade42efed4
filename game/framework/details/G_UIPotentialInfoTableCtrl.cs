namespace Lanternfall;

/// <summary>A titled table with one row for each potential slot: emptied first, then filled slot by slot.</summary>
public abstract class G_UIPotentialInfoTableCtrl : G_UIBase
{
    /// <summary>The row to copy; without it, the common one.</summary>
    protected G_UIPotentialInfoLabelCtrl? m_vPotentialInfoItemCtrl;

    /// <summary>Child 0 is the title.</summary>
    protected Table? m_vTable;

    public void InitCtrl()
    {
        while (m_vTable != null && m_vTable.Items.Count > 1)
            m_vTable.Items[^1].Remove();
    }

    public bool AddEffectData(bool bLockState, int iPotentialID, float fValue)
    {
        if (m_vTable == null)
        {
            EditorLog("G_UIPotentialInfoTableCtrl :: AddEffectData :: m_vTable is null!!");
            return false;
        }
        var vRow = CreateRow(m_vTable, m_vPotentialInfoItemCtrl, G_Constant.m_strMirtUIPotentialLabelItemCtrl);
        if (vRow != null)
            vRow.ResetCtrl(bLockState, iPotentialID, fValue);
        return true;
    }

    public virtual void ResetCtrl(bool bLockState, int iID, float fValue) => StartRoutine(ResetTable());

    public IEnumerator ResetTable()
    {
        if (m_vTable == null)
            yield break;
        m_vTable.LayOutNow();
        yield return null;
        m_vTable.LayOutNow();
    }
}
