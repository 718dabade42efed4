using Lanternfall.Engine;
using Lanternfall.GameServer;
using Lanternfall.Tests.GameServer;

namespace Lanternfall.Tests.Game;

/// <summary>
/// The whole game with a new player who is signed in on a game server of his own. The server lives in the game's time,
/// and no frame begins while it owes an answer. To play a slow or silent server, put a <see cref="HeldLine"/> between.
/// </summary>
public abstract class SignedInGame(string strNickname = "Mirabel", GT_ServerIndex eRegion = GT_ServerIndex.Global) : PlayedGame(eRegion)
{
    /// <summary>The server's files.</summary>
    protected string Folder { get; } = Directory.CreateTempSubdirectory("lanternfall-signed-in").FullName;

    protected LocalServer GameServer { get; private set; } = null!;
    protected static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    protected override void Start()
    {
        StartServer();
        GameSettings.ServerAddress = GameServer.Address.ToString().TrimEnd('/');
        MakeAccount().GetAwaiter().GetResult();
        G_Managers.Create();
        Scenes.Load(G_Constant.m_strLoadingSceneName);
        // The title waits for a touch.
        Host.RunUntil(() =>
        {
            if (SceneObject.FindComponent<G_UILoadingSceneCtrl>() is { Alive: true } title)
                title.OnBtnTouchToStart();
            return G_GameMGR.a_instance.a_bInitComplete;
        }, 60);
    }

    /// <summary>Again on the same address, after the last one has stopped.</summary>
    protected void StartServer()
    {
        int port = GameServer is null ? 0 : GameServer.Address.Port;
        GameServer = LocalServer.Start(new ServerOptions { DataFolder = Folder, Port = port, Clock = Host.TimeProvider }).GetAwaiter().GetResult();
    }

    protected void StopServer() => GameServer.Stop().GetAwaiter().GetResult();

    /// <summary>As if the game had been closed right after the player had chosen the name.</summary>
    async Task MakeAccount()
    {
        var client = new TestClient(GameServer.Address, (int)Host.Store.GetNumber("GameServerIndex"));
        await client.SignUp(Host.Device.UniqueId);
        await client.Post($"/users/{client.Id}/update-one", new { country = "EN", language = "EN", name = strNickname });
        Host.Store.Set("AgreeOfTerms", 1);
        Host.Store.Set(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformCode, (int)GT_PlatformCode.Guest);
        Host.Store.Set(G_Constant.m_strSAVE_KEY_DuvoBackend_PlatformAuthToken, Host.Device.UniqueId);
        Host.Store.Set(G_Constant.m_strSAVE_KEY_UserBaseData, G_RecordCopy.Write(new G_UserBaseData { m_strNickname = strNickname, m_strPlatform = "Guest" }));
        Host.Store.Set(G_UserDataMGR.m_strSignInUnfinished, "create");
    }

    public override void Dispose()
    {
        base.Dispose();
        StopServer();
        GameSettings.ServerAddress = "";
        Directory.Delete(Folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
