/*
 * Loads the game's tables without a window, creates the hero, starts a stage, gathers the crowd
 * around the hero and has OneCore time the fight.
 */
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>What units cost without a window: the hero among twenty monsters that never fall.</summary>
static class Brawl
{
    public static void Run(string[] _)
    {
        OneCore.Use();
        Log.ConsoleLevel = LogLevel.Error;
        using var host = new HeadlessHost(GameFolders.Resources);
        var tables = G_GlobalDataMGR.a_instance;
        G_UserDataMGR.a_instance.a_eServerIndex = GT_ServerIndex.KR;
        tables.Init();
        tables.LoadClientData();
        // The host runs until the load is complete; user data, hero and stage are set up only
        // after that.
        host.RunUntil(() => tables.a_bLoadComplete, 10);
        G_UserDataMGR.a_instance.Init();

        var hero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 1);
        Crowd.Gather(hero);
        OneCore.Measure(host, $"the hero and {Crowd.Size} monsters");
    }
}
