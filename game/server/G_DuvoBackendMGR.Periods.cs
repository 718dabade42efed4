namespace Lanternfall;

// What a new day, week or month renews, by the server's clock.
public partial class G_DuvoBackendMGR
{
    const int m_iRefreshTries = 11;

    public bool m_bInitDaily, m_bInitWeekly, m_bInitMonthly;
    DateTime m_vDailyContentsInitTime, m_vWeeklyContentsInitTime;

    public bool a_bInitDaily => m_bInitDaily;
    public bool a_bInitWeekly => m_bInitWeekly;
    public bool a_bInitMonthly => m_bInitMonthly;

    /// <summary>The server's next midnight.</summary>
    public DateTime a_vDailyContentsInitTime => m_vDailyContentsInitTime;

    /// <summary>The beginning of the next Sunday.</summary>
    public DateTime a_vWeeklyContentsInitTime => m_vWeeklyContentsInitTime;

    /// <summary>Renews daily, weekly and monthly contents when their time has come since the last visit.</summary>
    public IEnumerator CheckInitializeRefreshContents()
    {
        var vAskedFor = m_vServerTime.Date;
        // Where nobody is signed in, the clock counts as it stands.
        bool bTold = !m_bConnectionState;
        int iTries = 0;
        for (; iTries < m_iRefreshTries && !bTold; iTries++)
        {
            if (iTries > 0)
            {
                News.ServerAwaited(true);
                yield return Wait.Seconds(2);
            }
            yield return GetServerTime(bAnswer => bTold = bAnswer);
            bTold |= !m_bConnectionState;
        }
        if (!bTold)
        {
            if (G_GameMGR.a_instance.a_bInitComplete)
                EndGame("text_key_popup_title_notice", G_Text.Get("text_key_server_error_server_status_fail"));
            yield break;
        }
        // Only its own wait: the player may be waiting for something else.
        if (iTries > 1)
            News.ServerAwaited(false);
        // The game's clock may be a moment ahead: what it took for midnight, the server calls yesterday. Noted after the new
        // day, yesterday would let that one begin, and pay, again.
        while (m_vServerTime.Date < vAskedFor || IsAhead(Player.a_vUserAccountData.m_vLastAccessTime))
            yield return null;
        SetPeriods(m_vServerTime, Player.a_vUserAccountData.m_vLastAccessTime);
        G_Calculator.ResetPeriodQuest();
        G_Calculator.ResetCurrency();
        G_Calculator.ResetPeriodProduct();
        G_Calculator.ResetPassData();
        G_Calculator.ResetOptionData();
        G_Calculator.ResetPauses();
        // Still reads when the player was last here.
        G_ProductData.CheckExchangeEventCurrencyData();
        G_Calculator.CheckEventMission_StageClear(bRefresh: true);
        // A new month has filled the event's shelves again.
        G_Calculator.CheckPurchaseAllExchangeEventProduct();
        Player.a_vUserAccountData.m_vLastAccessTime = m_vServerTime;
        Player.SaveUserAccountData();
        if (m_bInitDaily || m_bInitWeekly || m_bInitMonthly)
            News.CalendarTurned();
        yield return Wait.EndOfFrame;
        a_bSaveFlag = true;
    }

    /// <param name="vLast">When the player was last here.</param>
    internal void SetPeriods(DateTime vNow, DateTime vLast)
    {
        m_vDailyContentsInitTime = vNow.Date.AddDays(1);
        m_vWeeklyContentsInitTime = vNow.Date.AddDays(7 - (int)vNow.DayOfWeek);
        m_bInitDaily = vLast.Date < vNow.Date;
        m_bInitWeekly = (m_vWeeklyContentsInitTime - vLast).Days > 6;
        m_bInitMonthly = (vLast.Year, vLast.Month) != (vNow.Year, vNow.Month);
    }
}
