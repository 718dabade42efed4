using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>What units cost without a window: the hero among twenty monsters that never fall.</summary>
static class Brawl
{
    const int Monsters = 20;

    public static void Run(string[] _)
    {
        OneCore.Use();
        Log.ConsoleLevel = LogLevel.Error;
        using var host = new HeadlessHost(GameFolders.Resources);
        var tables = G_GlobalDataMGR.a_instance;
        G_UserDataMGR.a_instance.a_eServerIndex = GT_ServerIndex.KR;
        tables.Init();
        tables.LoadClientData();
        host.RunUntil(() => tables.a_bLoadComplete, 10);
        G_UserDataMGR.a_instance.Init();

        var hero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 1);
        var row = Rows<G_MonsterData>(GT_DataTable.Monster).First(v => v.a_eType == GT_MonsterType.Normal);
        var field = G_GameFieldMGR.a_instance;
        for (int i = 0; i < Monsters; i++)
        {
            var monster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
            monster.Object.Position = new Vector3(i - Monsters / 2f, 0, i % 3 - 1);
            monster.ResetUnit();
            monster.Init(GT_TeamType.Enemy, 1, row, null, null);
            monster.m_iHP = BigInteger.Pow(10, 30);
            monster.m_vTarget = hero;
            field.m_vEnemyList.Add(monster);
        }
        OneCore.Measure(host, $"the hero and {Monsters} monsters");
    }
}
