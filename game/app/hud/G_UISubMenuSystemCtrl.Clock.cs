namespace Lanternfall;

// The game's clock. It goes by the game's own steps, also while the strip is hidden.
public partial class G_UISubMenuSystemCtrl
{
    /// <summary>Seconds.</summary>
    const float m_fPoolTime = 0.1f, m_fSecond = 1, m_fMinute = 60, m_fDailyCheckInterval = 600, m_fRankUpdateTime = 1800;

    float m_fPoolTimer, m_fSecondTimer, m_fRankUpdateTimer;

    // Both are due at the first step.
    float m_fMinuteTimer = m_fMinute, m_fDailyUpdateTimer = m_fDailyCheckInterval;

    /// <summary>The server's day at the last second.</summary>
    DateTime m_vToday;

    G_UIMessageBoxCtrl? m_vMessageBox;

    /// <summary>The connection was lost: the game can only be ended from here on, and the strip stands still.</summary>
    public bool a_bNetworkError { get; set; }

    public void AlwaysUpdate()
    {
        if (Due(ref m_fPoolTimer, m_fPoolTime))
            CheckNetwork();
        if (a_bNetworkError)
            return;
        bool bRefreshed = Due(ref m_fSecondTimer, m_fSecond) && TickSecond();
        if (Due(ref m_fMinuteTimer, m_fMinute))
            TickMinute(ref bRefreshed);
        if (Due(ref m_fDailyUpdateTimer, m_fDailyCheckInterval))
        {
            if (!bRefreshed)
                RefreshPeriods();
            // Who fights on at one stage for days hears of letters, too: those of a season come by themselves.
            Hud?.UpdateMailNotice(true);
        }
        if (Due(ref m_fRankUpdateTimer, m_fRankUpdateTime))
            Server.UpdateUserRankingData(GT_RankingType.BattlePowerAllTime);
        UpdateSystemCtrl();
    }

    void CheckNetwork()
    {
        a_bNetworkError |= Host.Current.Device.Network == NetworkKind.None;
        if (a_bNetworkError && m_vMessageBox == null)
            m_vMessageBox = G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(true,
                G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_network_not_reachable"), Host.Current.Quit, null);
    }

    /// <summary>True when a new day has begun and its contents are being renewed.</summary>
    bool TickSecond()
    {
        // The clock goes first: what is renewed asks it for the new day.
        Server.a_vServerTime = Server.a_vServerTime.AddSeconds(1);
        // After a night's sleep it is the server who tells of the new day.
        bool bNewDay = Server.a_vServerTime.Date != m_vToday;
        m_vToday = Server.a_vServerTime.Date;
        if (bNewDay)
        {
            RefreshPeriods();
            CheckAttendanceBtnNotice();
            Hud?.UpdateMenuNotice();
        }
        UpdateChat();
        // A minute's tick seldom falls on the full minute.
        ShowTime();
        if (G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is not { Alive: true } vNormal)
            return bNewDay;
        int iHour = Server.a_vServerTime.Hour - G_GameMGR.a_instance.a_iHotTimeStartHour;
        bool bHotTime = iHour is >= 0 and < G_Constant.m_iHotTimeDurationHour;
        if (vNormal.a_bHotTimeState != bHotTime)
            vNormal.a_bHotTimeState = bHotTime;
        if (bHotTime)
            Hud?.UpdateHotTimeRemain();
        return bNewDay;
    }

    static void RefreshPeriods() => G_GameMGR.a_instance.StartRoutine(Server.CheckInitializeRefreshContents());

    void TickMinute(ref bool bRefreshed)
    {
        ShowSystem();
        try
        {
            if (Server.a_vServerTime.AddMinutes(1).Date != Server.a_vServerTime.Date)
            {
                RefreshPeriods();
                bRefreshed = true;
            }
            Player.a_vUserMissionData.Report(GT_MissionType.Playtime, 1);
            Player.a_vUserLocalData.a_iPlayTime++;
            Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = Server.FLAG_UPDATE_USER_INSTANCE_DATA_DB = true;
            Server.UpdateLastQuitTime();
            Host.Current.Store.Flush();
        }
        catch (Exception vFault)
        {
            EditorLog($"Sub Menu 1min Update exception : {vFault.Message}", 2);
        }
    }

    void ShowTime() => m_vTimeLabel.Text = Time.LocalNow.ToString("t", Host.DeviceCulture);

    void ShowSystem()
    {
        var vDevice = Host.Current.Device;
        G_UIBatterySaveSystemCtrl.ShowBattery(m_vBatteryLabel);
        ShowTime();
        Write(m_vVersionLabel, $"v{vDevice.Version}");
        Write(m_vNetworkLabel, vDevice.Network switch { NetworkKind.Mobile => "3G/LTE", NetworkKind.Wifi => "WIFI", _ => "-" });
    }
}
