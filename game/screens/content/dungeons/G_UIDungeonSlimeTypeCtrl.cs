/*
 * Writes the seconds left as text and bar, and the kills against their target in the colour of
 * missed or reached. ResetCtrl has to come first, as UpdateInfo divides by the limit that it
 * stores.
 */
namespace Lanternfall;

/// <summary>Counts the kills of a dungeon that ends by the clock.</summary>
public class G_UIDungeonSlimeTypeCtrl : G_UIBase
{
    /// <summary>Seconds.</summary>
    float m_fLimitTime;

    protected Label m_vRemainTimeLabel;
    protected ProgressBar m_vRemainTimeGauge;
    protected Label m_vKillCountLabel;

    public void ResetCtrl(float fTimeLimit)
    {
        m_fLimitTime = fTimeLimit;
        UpdateInfo(fTimeLimit, 0, 0);
        // UpdateInfo has just compared 0 kills with a target of 0 and chosen the reached colour,
        // so the missed one is set after it.
        m_vKillCountLabel.Color = G_UIDungeonMineTypeCtrl.m_vMissedColor;
    }

    public void UpdateInfo(float fRemainTime, int iKillCount, int iTarget)
    {
        m_vRemainTimeLabel.Text = $"{(int)fRemainTime}s";
        m_vRemainTimeGauge.Value = m_fLimitTime > 0 ? fRemainTime / m_fLimitTime : 1;
        ResetUILabelText(m_vKillCountLabel, "text_key_monster_kill_count", iKillCount, iTarget);
        m_vKillCountLabel.Color = iKillCount < iTarget ? G_UIDungeonMineTypeCtrl.m_vMissedColor : G_UIDungeonMineTypeCtrl.m_vReachedColor;
    }
}
