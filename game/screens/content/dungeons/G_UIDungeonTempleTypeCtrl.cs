namespace Lanternfall;

/// <summary>
/// Counts kills until the temple's boss comes, then shows its life. On the Korean server the time runs only during the
/// boss fight, until the boss gets angry.
/// </summary>
public class G_UIDungeonTempleTypeCtrl : G_UIDungeonMineTypeCtrl
{
    protected SceneObject m_vKillProcessInfo;
    protected Label m_vLabel_kill_count;
    protected SceneObject m_vBossInfo;
    protected ProgressBar m_vBossHPProgress;
    protected Label m_vLabel_boss_hp;

    public override void ResetCtrl(float fTimeLimit)
    {
        base.ResetCtrl(fTimeLimit);
        ShowKillProcessInfo();
    }

    public void ShowKillProcessInfo()
    {
        m_vKillProcessInfo.SetActive(true);
        m_vBossInfo.SetActive(false);
        m_vTimeInfo.SetActive(Player.a_eServerIndex != GT_ServerIndex.KR);
    }

    public void ShowBossInfo()
    {
        m_vKillProcessInfo.SetActive(false);
        m_vBossInfo.SetActive(true);
        m_vTimeInfo.SetActive(true);
    }

    /// <param name="iPercent">0 to 100.</param>
    public void UpdateBossHPBar(int iPercent)
    {
        m_vBossHPProgress.Value = iPercent / 100f;
        m_vLabel_boss_hp.Text = $"{iPercent}%";
    }

    public void UpdateRemainKillCount(int iGoal, int iCurrent) => ResetUILabelText(m_vLabel_kill_count, "text_key_remain_count_for_spawn_boss", iGoal - iCurrent);
}
