namespace Lanternfall;

// The player looks away, comes back, or leaves.
public partial class G_GameMGR
{
    static readonly TimeSpan m_vUploadInterval = TimeSpan.FromSeconds(60);

    /// <summary>Who stays away longer than that signs in again.</summary>
    static readonly TimeSpan m_vLongestPause = TimeSpan.FromSeconds(600);

    G_UIMessageBoxCtrl? m_vGameCloseMessageBox;
    DateTime? m_vFocusOutTime; // UTC; null until the first pause

    protected override void OnFrame()
    {
        if (Host.Current.Input.BackNow && m_vGameCloseMessageBox == null && !Server.a_bLeaving && a_vGameSceneCtrl is { } vScene)
            AskToQuit(vScene);
    }

    void AskToQuit(G_UIGameSceneCtrl vScene)
    {
        // Begun anew with each press, a slow save would never end.
        if (!Server.a_bSaving)
            Server.SaveEverything();
        m_vGameCloseMessageBox = vScene.AskToQuit(() => m_vGameCloseMessageBox = null);
    }

    protected override void OnPaused(bool paused)
    {
        try
        {
            if (paused)
                Leave();
            else
                Return();
        }
        catch (Exception vFault)
        {
            EditorLog($"On Application Pause Exception : {vFault.Message}", 2);
        }
    }

    void Leave()
    {
        m_vFocusOutTime = Time.UtcNow;
        if (!a_bInitComplete)
            return;
        if (Server.a_bLoginState)
        {
            StartRoutine(Server.GetServerTime());
            if (Server.a_vServerTime - Player.a_vUserLocalData.a_vLastQuitTime >= m_vUploadInterval)
            {
                Server.UpdateLastQuitTime();
                Server.UpdateUserInstanceData(null);
                Server.UpdateUserAdData(null);
            }
            Server.a_bSaveFlag = true;
        }
        Player.SaveUserADData();
        Host.Current.Store.Flush();
    }

    void Return()
    {
        if (!(Time.UtcNow - m_vFocusOutTime > m_vLongestPause))
            return;
        StartRoutine(Server.GetServerTime());
        // The fight goes on behind the message, for as long as nobody sees it.
        a_vGameSceneCtrl?.CreateMessageBox(true,
            G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_pause_game_kick_by_timer"), Host.Current.Quit, null);
    }

    protected override void OnFocused(bool focused)
    {
        if (!a_bInitComplete)
            return;
        if (focused)
        {
            StartRoutine(G_PluginMGR.a_instance.CheckPurchases());
            return;
        }
        Player.SaveUserMissionData();
        Host.Current.Store.Flush();
    }
}
