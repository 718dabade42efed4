namespace Lanternfall;

/// <summary>The game's long-lived services.</summary>
public static class G_Managers
{
    /// <summary>Makes them before anybody asks, so that none is missed and made in passing, with a warning.</summary>
    public static void Create()
    {
        G_GlobalDataMGR.ResetMGR();
        G_UserDataMGR.ResetMGR();
        G_GameMGR.ResetMGR();
        G_GameFieldMGR.ResetMGR();
        G_DuvoBackendMGR.ResetMGR();
        G_PluginMGR.ResetMGR();
        G_SoundManager.ResetMGR();
    }
}
