/*
 * Boots the complete game in a headless host and gives derived tests short ways to its singletons.
 * The constructor builds the host, calls Start and then runs frames until the game manager reports
 * ready, or throws. Field, Hero, Mode and Scene look up shared state at each access, so they
 * follow a change of field.
 */
using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Tests.Game;

/// <summary>The whole game without window, title and server, with a player who has learned the first steps.</summary>
public abstract class PlayedGame : IDisposable
{
    protected HeadlessHost Host { get; }
    protected static G_UserDataMGR Player => G_UserDataMGR.a_instance;
    protected static G_GameFieldMGR Field => G_GameFieldMGR.a_instance;
    protected static G_CharacterUnit Hero => Field.m_vCharUnit!;
    protected static G_FieldNormalModeCtrl Mode => Field.m_vFieldNormalCtrl!;
    protected static G_UIGameSceneCtrl Scene => G_GameMGR.a_vGameSceneCtrl!;

    protected PlayedGame(GT_ServerIndex eRegion = GT_ServerIndex.Global, int iSeed = 1, Store? vStore = null)
    {
        Host = new HeadlessHost(GameFolders.Resources, iSeed, store: vStore);
        // Goes through the store because Start takes no arguments and reads the region back from
        // there.
        Host.Store.Set("GameServerIndex", (int)eRegion);
        // Runs before the constructor body of a derived class, so an override can't count on
        // anything set there.
        Start();
        if (!Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 30))
            throw new InvalidOperationException("The game does not start.");
    }

    protected virtual void Start()
    {
        G_Managers.Create();
        GameWithoutTitle.Start((GT_ServerIndex)Host.Store.GetNumber("GameServerIndex"), GameWithoutTitle.TeachFirstSteps);
    }

    public virtual void Dispose()
    {
        G_GlobalDataMGR.a_instance.ClearAllData();
        Host.Dispose();
        GC.SuppressFinalize(this);
    }
}
