namespace Lanternfall;

/// <summary>What the whole game needs all the time, without a prefix. Rows of tables come the same way, from <see cref="G_Table"/>.</summary>
static class G_Everywhere
{
    /// <summary>The player's records.</summary>
    public static G_UserDataMGR Player => G_UserDataMGR.a_instance;
    public static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    /// <summary>Opens all windows of the running game; null outside of it.</summary>
    public static G_UIFieldNormalModeCtrl? Hud => G_GameMGR.a_vGameSceneCtrl?.m_vNormalModeUI;

    /// <summary>What has happened to the player is told here.</summary>
    public static G_News News => G_News.a_vCurrent;

    /// <summary>Tells the player something in the running game, for a moment.</summary>
    /// <param name="strKey">Key of a text, or the text itself where values are in it.</param>
    public static void ShowToast(string strKey, float fSeconds = 1.5f) => G_GameMGR.a_vGameSceneCtrl?.OnShowToastMessgae(G_Text.Get(strKey), fSeconds);
}
