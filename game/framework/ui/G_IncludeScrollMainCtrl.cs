namespace Lanternfall;

/// <summary>A view with one list that scrolls.</summary>
public abstract class G_IncludeScrollMainCtrl : G_UIBase
{
    protected ScrollView? m_vScrollView;
    protected Grid? m_vGrid;
    protected Table? m_vTable;

    /// <summary>Lays the refilled list out and goes back to its start.</summary>
    public virtual void ResetCtrl() => StartRoutine(ResetList());

    IEnumerator ResetList()
    {
        if (m_vGrid != null)
            m_vGrid.LayOutLater();
        if (m_vTable != null)
            m_vTable.LayOutLater();
        yield return null;
        if (m_vGrid != null)
            m_vGrid.LayOutNow();
        if (m_vTable != null)
            m_vTable.LayOutNow();
        if (m_vScrollView != null)
            m_vScrollView.ResetPosition();
    }
}
