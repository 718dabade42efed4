namespace Lanternfall;

/// <summary>With bars for the boss's life and the time that is left.</summary>
public abstract class G_UIFieldBossBarCtrl : G_UIFieldBossCtrl
{
    protected SceneObject m_vBossInfoGroup;
    protected ProgressBar m_vBossRemainTimeProgress;
    protected Label m_vBossRemainTimeLabel;
    protected ProgressBar m_vBossHpProgress;
    protected Label m_vBossHpLabel;

    int m_iShownSeconds = -1;

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        UpdateBossRemainTime(0, 0);
        UpdateBossHp(0);
        ChangeInfoState(false);
    }

    public override void ChangeInfoState(bool bBoss) => m_vBossInfoGroup.SetActive(bBoss);

    /// <summary>The last number stays when the time is over.</summary>
    public override void UpdateBossRemainTime(float fRemainTime, float fLimitTime)
    {
        // Asked on each fixed step, written once a second.
        if (fRemainTime > 0 && (int)fRemainTime != m_iShownSeconds)
        {
            m_iShownSeconds = (int)fRemainTime;
            m_vBossRemainTimeLabel.Text = TimeText(m_iShownSeconds);
        }
        m_vBossRemainTimeProgress.Value = fRemainTime > 0 && fLimitTime > 0 ? fRemainTime / fLimitTime : 0;
    }

    protected virtual string TimeText(int iSeconds) => $"{iSeconds / 60:D2}:{iSeconds % 60:D2}";

    public override void UpdateBossHp(int iPercent)
    {
        m_vBossHpLabel.Text = $"{iPercent}%";
        m_vBossHpProgress.Value = iPercent / 100f;
    }
}
