namespace Lanternfall;

/// <summary>The life of a monster, above its head. Belongs to a pool, to which it returns once a showing.</summary>
public class G_UIHpBarCtrl : G_UIBase
{
    Action? m_vNotifyReturn;
    protected ProgressBar m_vProgressBar;

    public void InitBar(Action? vNotifyReturn) => m_vNotifyReturn = vNotifyReturn;

    /// <param name="fPercent">0 to 1.</param>
    public void UpdateHpBar(float fPercent) => m_vProgressBar.Value = fPercent;

    /// <summary>A monster dies, and its field may be cleared after that: only the first counts.</summary>
    public void NotifyDie()
    {
        var vReturn = m_vNotifyReturn;
        m_vNotifyReturn = null;
        vReturn?.Invoke();
    }
}
