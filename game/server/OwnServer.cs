using Lanternfall.GameServer;

namespace Lanternfall;

/// <summary>
/// The game server that a single player brings along. It runs inside the game and keeps its data beside the player's.
/// </summary>
static class OwnServer
{
    const string m_strStartedKey = "OwnServerStarted";

    /// <param name="strFolder">The player's own.</param>
    public static Task<LocalServer> Start(string strFolder, Store vStore, Device vDevice)
    {
        bool bStartedBefore = vStore.Has(m_strStartedKey);
        vStore.Set(m_strStartedKey, 1);
        return LocalServer.Start(new ServerOptions
        {
            DataFolder = Path.Combine(strFolder, "server"),
            // Whoever is signed in has an account there, unless the device has only been a guest of other servers.
            ExpectData = bStartedBefore && vStore.Has(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken),
            Settings = new ServerSettings { LatestVersion = vDevice.Version, NecessaryVersion = vDevice.Version },
            SeasonReward = SeasonRewards.Of,
            Log = static strLine => Log.Warning($"Game server: {strLine}"),
        });
    }
}
