namespace Lanternfall;

/// <summary>Counts the kills of a dungeon, as lanterns that light up, and the time where it is limited.</summary>
public class G_UIDungeonMineTypeCtrl : G_UIBase
{
    /// <summary>A red and a green that can be read on night surfaces.</summary>
    internal static readonly Color m_vMissedColor = Color.Parse("ff7f74"), m_vReachedColor = Color.Parse("a8f58a");

    /// <summary>Seconds; 0 without a limit.</summary>
    float m_fLimit;
    int m_iShownSeconds;

    protected ProgressBar m_vProgressBar;
    protected Label m_vProgressLabel;

    /// <summary>Clock, bar and number.</summary>
    protected SceneObject m_vTimeInfo;
    protected ProgressBar m_vTimeBar;
    protected Label m_vLabel_time;

    /// <summary>In its place: whoever is too weak must know that only he can end it.</summary>
    protected Label? m_vLabel_no_limit;

    public virtual void ResetCtrl(float fTimeLimit)
    {
        m_fLimit = fTimeLimit;
        m_iShownSeconds = -1;
        UpdateCtrl(0);
        m_vTimeInfo.SetActive(fTimeLimit > 0);
        Show(m_vLabel_no_limit, fTimeLimit <= 0);
        UpdateTimeInfo(fTimeLimit);
    }

    /// <param name="fProgress">0 to 1.</param>
    public void UpdateCtrl(float fProgress)
    {
        m_vProgressBar.Value = fProgress;
        m_vProgressLabel.Text = $"{(int)(fProgress * 100)}%";
    }

    public void UpdateTimeInfo(float fRemainTime)
    {
        if (m_fLimit <= 0)
            return;
        m_vTimeBar.Value = fRemainTime / m_fLimit;
        m_vLabel_time.Color = fRemainTime <= 0 ? m_vMissedColor : m_vReachedColor;
        // Asked on each fixed step, written once a second.
        if ((int)fRemainTime == m_iShownSeconds)
            return;
        m_iShownSeconds = (int)fRemainTime;
        m_vLabel_time.Text = $"{m_iShownSeconds / 60:00}:{m_iShownSeconds % 60:00}";
    }
}
