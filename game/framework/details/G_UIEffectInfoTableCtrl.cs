namespace Lanternfall;

/// <summary>
/// A titled table with one row for each effect of an item. Child 0 is the title; rows are used again, and
/// <see cref="ResetCtrl"/> removes those that a longer item before has left.
/// </summary>
public abstract class G_UIEffectInfoTableCtrl : G_UIBase
{
    int m_iHoldingEffectCount;

    /// <summary>The row to copy; without it, the common one.</summary>
    protected G_UIEffectInfoLabelCtrl? m_vEffectInfoItemCtrl;
    protected Table? m_vTable;

    /// <param name="iEndLevel">The item's last level; 0 shows no next value.</param>
    public bool SetEffectData(List<G_EffectStatClass>? vEffects, int iLevel, int iEndLevel = 0)
    {
        if (vEffects is null)
        {
            EditorLog($"{Name} :: G_UIHoldingEffectTableCtrl :: SetEffectData :: parameter list is null");
            return false;
        }
        m_iHoldingEffectCount = 0;
        foreach (var vEffect in vEffects)
            CreateEffectInfo(m_iHoldingEffectCount, vEffect, iLevel, iEndLevel);
        return true;
    }

    /// <param name="iCount">Number of the row, from 0.</param>
    public void CreateEffectInfo(int iCount, G_EffectStatClass vEffect, int iLevel, int iEndLevel)
    {
        if (m_vTable == null)
        {
            EditorLog("G_UIEffectInfoTableCtrl :: CreateEffectInfo :: m_vTable is null!!");
            return;
        }
        if (G_Calculator.FindStatRow(vEffect.a_eStatType) is not { } vStat)
        {
            EditorLog($"G_UIEffectInfoTableCtrl :: CreateEffectInfo :: Not found base stat data stat type is : {vEffect.a_eStatType}");
            return;
        }
        string strNext = iEndLevel <= 0 ? "" : iLevel < iEndLevel ? G_Calculator.GetUIEffectStatValue(iLevel + 1, vEffect) : "MAX";
        if (GetRow(iCount + 1) is { } vRow)
            vRow.ResetCtrl(G_Text.Get(vStat.a_strNameKey), G_Calculator.GetUIEffectStatValue(iLevel, vEffect), strNext);
        m_iHoldingEffectCount = iCount + 1;
    }

    /// <param name="iCount">Number of the row, from 1: the rows in use and this one.</param>
    public void AddMoreInformationData(int iCount, string strTitle, string strValue)
    {
        if (m_vTable == null)
        {
            EditorLog("G_UIEffectInfoTableCtrl :: AddMoreInformationData :: m_vTable is null!!");
            return;
        }
        m_iHoldingEffectCount = iCount;
        if (GetRow(iCount) is { } vRow)
            vRow.ResetCtrl(strTitle, strValue);
    }

    G_UIEffectInfoLabelCtrl? GetRow(int iChild)
    {
        var vItems = m_vTable!.Items;
        return iChild < vItems.Count
            ? vItems[iChild].GetComponent<G_UIEffectInfoLabelCtrl>()
            : CreateRow(m_vTable, m_vEffectInfoItemCtrl, G_Constant.m_strMirtUIEffectInfoLabelItemCtrl);
    }

    /// <param name="strRow">What the log calls the item's row.</param>
    /// <param name="vEffects">Null when there is no such row.</param>
    protected void ShowEffects(int iID, int iLevel, string strRow, List<G_EffectStatClass>? vEffects, int iEndLevel = 0)
    {
        if (vEffects is null)
        {
            EditorLog($"{GetType().Name} :: ResetCtrl :: No {strRow} By ID : {iID}");
            return;
        }
        SetEffectData(vEffects, iLevel, iEndLevel);
        RemoveSpareRows();
    }

    public virtual void ResetCtrl(int iID, int iLevel) => RemoveSpareRows();

    void RemoveSpareRows()
    {
        if (m_vTable == null)
            return;
        while (m_vTable.Items.Count > m_iHoldingEffectCount + 1)
            m_vTable.Items[^1].Remove();
    }
}
