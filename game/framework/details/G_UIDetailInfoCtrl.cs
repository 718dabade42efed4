namespace Lanternfall;

/// <summary>
/// The panel beside a chosen item: tables below one another, which scroll only when they are higher than the
/// view. Derived panels fill their tables and then call the base.
/// </summary>
public abstract class G_UIDetailInfoCtrl : G_UIBase
{
    /// <summary>Added to the measured height.</summary>
    protected float m_fCorrectionValue;
    protected ScrollView? m_vScrollView;

    /// <summary>Stacks the detail tables; its touch area drags the view.</summary>
    protected Table? m_vMainTable;
    protected Table[] m_vDetailTable = [];
    int m_iShownID;

    public virtual void ResetCtrl()
    {
        StartRoutine(ResetScroll());
        SetScrollOption(IsScrollOn());
    }

    /// <summary>The thing that is shown already has only grown: the player reads on where he was.</summary>
    public virtual void ResetCtrl(int iInitialID)
    {
        if (iInitialID != 0 && iInitialID == m_iShownID)
            return;
        m_iShownID = iInitialID;
        StartRoutine(ResetScroll());
        SetScrollOption(IsScrollOn());
    }

    public virtual void ResetCtrl(int iIndex, int iInitialID) => ResetCtrl(iInitialID);

    /// <summary>Who comes back to it begins at the top.</summary>
    protected override void OnDisabled() => m_iShownID = 0;

    public int GetAllTableItemsHeight()
    {
        float fTotal = m_fCorrectionValue;
        foreach (var vTable in m_vDetailTable)
        {
            foreach (var vItem in vTable.Items)
                if (vItem.GetComponent<Widget>() is { } vWidget)
                    fTotal += vTable.Padding.Y + vWidget.Height;
            if (m_vMainTable != null)
                fTotal += m_vMainTable.Padding.Y;
        }
        return (int)fTotal;
    }

    public bool IsScrollOn()
    {
        int iView = m_vScrollView != null && m_vScrollView.Panel is { } vPanel ? (int)vPanel.ViewHeight : 0;
        return iView < GetAllTableItemsHeight();
    }

    public void SetScrollOption(bool bIsScroll)
    {
        if (m_vMainTable == null)
        {
            EditorLog("G_UIDetailInfoCtrl :: SetScrollOption :: m_vMainTable is null");
            return;
        }
        if (m_vMainTable.GetComponent<TouchArea>() is { } vTouch)
            vTouch.Enabled = bIsScroll;
        if (m_vMainTable.GetComponent<DragScroll>() is { } vDrag)
            vDrag.Enabled = bIsScroll;
    }

    /// <summary>Lays out now, and again when the widgets of new rows have settled.</summary>
    public IEnumerator ResetScroll()
    {
        LayOut();
        yield return null;
        LayOut();
        if (m_vScrollView != null)
            m_vScrollView.ResetPosition();
    }

    void LayOut()
    {
        if (m_vMainTable != null)
            m_vMainTable.LayOutNow();
        foreach (var vTable in m_vDetailTable)
            vTable.LayOutNow();
    }
}
