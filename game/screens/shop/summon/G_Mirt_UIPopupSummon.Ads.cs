namespace Lanternfall;

// Free summons for an ad. Each tab has a pause of its own between two.
public partial class G_Mirt_UIPopupSummon
{
    bool m_bCoolTime;

    /// <summary>When the tab may show an ad again; never reached by the clock of a tab that has shown none.</summary>
    DateTime m_vSpawnableTime;

    /// <summary>The server's clock, which runs on here by itself.</summary>
    DateTime m_vCurrentTime;
    float m_fADTimer;

    void ResetAdTime()
    {
        m_vSpawnableTime = default;
        Player.a_vUserADData.GetSpawnADTime(m_eTab, ref m_vSpawnableTime);
        m_vCurrentTime = Server.a_vServerTime;
        m_fADTimer = 0;
        ShowAdTime(m_vCurrentTime < m_vSpawnableTime);
    }

    void ShowAdTime(bool bCoolTime)
    {
        m_bCoolTime = bCoolTime;
        m_vAdShowObj.SetActive(!bCoolTime);
        m_vAdBtnLabel.Object.SetActive(bCoolTime);
        m_vButton_AD.SetDisable(a_strLock ?? (bCoolTime ? "text_key_ad_summon_rests" : G_RewardedAd.a_strObstacle));
        if (!bCoolTime)
            return;
        var vLeft = m_vSpawnableTime - m_vCurrentTime;
        m_vAdBtnLabel.Text = $"{vLeft.Hours:00}:{vLeft.Minutes:00}:{vLeft.Seconds:00}";
    }

    public override void SelfUpdate()
    {
        if (!m_bCoolTime)
            return;
        m_fADTimer += Time.FixedStep;
        if (m_fADTimer < 1)
            return;
        m_fADTimer -= 1;
        m_vCurrentTime = m_vCurrentTime.AddSeconds(1);
        ShowAdTime(m_vCurrentTime <= m_vSpawnableTime);
    }

    public void OnTouchedSpawn_AD()
    {
        var vNext = default(DateTime);
        Player.a_vUserADData.GetSpawnADTime(m_eTab, ref vNext);
        if (!m_bPoolInitComplete || Server.a_vServerTime < vNext)
            return;
        var eTab = m_eTab;
        G_RewardedAd.Watch(() => OnAdWatched(eTab));
    }

    /// <summary>Who has left the screen meanwhile gets nothing here, so the next ad needs no pause.</summary>
    void OnAdWatched(GT_SpawnTabType eTab)
    {
        Player.a_vUserMissionData.Report(GT_MissionType.WatchAd, 1);
        if (!Alive || m_eTab == GT_SpawnTabType.None)
            return;
        if (eTab != m_eTab)
            m_vMainTabGroupCtrl.OnButtonTouched((int)eTab);
        Player.a_vUserADData.SetSpawnADTime(eTab, Server.a_vServerTime.AddSeconds((int)Variable(GT_GlobalVariable.SUMMON_AD_COOLTIME_S)));
        Player.SaveUserADData();
        Server.UpdateUserAdData();
        ResetAdTime();
        StartRoutine(StartSpawn(GT_UISpawnCountType.None, 0, m_iAdSpawnCount, false));
        Hud?.UpdateSpawnNotice();
    }
}
