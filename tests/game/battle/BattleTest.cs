using Lanternfall.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>The hero at the middle of a stage without a map, and monsters as the test wants them.</summary>
public abstract class BattleTest : PlayerTest
{
    protected static G_GameFieldMGR Field => G_GameFieldMGR.a_instance;
    protected G_CharacterUnit Hero { get; }

    protected BattleTest() : base(GameFolders.Resources)
    {
        Rows(GT_DataTable.MonsterStatus, """[{"ID": 1, "ATTACK_COOL_TIME": 0.5, "ATTACK_RANGE": 1, "ATTACK_SPEED": 2, "MOVE_SPEED": 2}]""");
        Rows(GT_DataTable.Monster, $"[{Monster(1, 1, 0)}, {Monster(2, 1, 1)}, {Monster(3, 2, 1)}]");
        Rows(GT_DataTable.SupportUnit, """[{"ID": 7, "ATTACHMENT_NAME": "lion"}]""");
        Rows(GT_DataTable.GlobalVariable, """[{"ID": 1}]""");
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.Monster, 0, null);
        Hero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
    }

    static string Monster(int iID, int iType, int iAggressive) =>
        $$"""{"ID": {{iID}}, "TYPE": {{iType}}, "HP": 1, "ATK": 1, "DEF": 1, "UNIT_SIZE": 1, "FX_SIZE": 1, "ANI_ACCEL": 1, "STATUS_ID": 1, "SHAPE_ID": "slime", "AGGRESSIVE": {{iAggressive}}}""";

    /// <summary>The field starts anew: the hero has 1000 life and strikes with 100.</summary>
    protected void Enter(GT_FieldType eType, GT_FieldSubType eSubType)
    {
        G_GameMGR.a_instance.StartGameMode(eType, eSubType, 1, 1);
        Hero.m_vStatus.m_dAttack = 100;
        Hero.m_vStatus.m_dHP = 1000;
        Hero.UpdateMaxHP();
        Hero.m_iHP = 1000;
    }

    /// <summary>Peaceful monsters roam until the hero comes near.</summary>
    protected G_MonsterUnit Peaceful(float fX) => Add(1, fX);
    protected G_MonsterUnit Aggressive(float fX, int iLevel = 1) => Add(2, fX, iLevel);
    protected G_MonsterUnit Boss(float fX) => Add(3, fX);

    /// <summary>What the mode hears of deaths: whether they were forced.</summary>
    protected List<bool> Deaths { get; } = [];
    protected int Returned { get; private set; }

    G_MonsterUnit Add(int iID, float fX, int iLevel = 1)
    {
        var vMonster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
        vMonster.Object.Position = new(fX, 0, 0);
        vMonster.ResetUnit();
        vMonster.Init(GT_TeamType.Enemy, iLevel, Row<G_MonsterData>(iID)!, bForce =>
        {
            Field.m_vEnemyList.Remove(vMonster);
            Deaths.Add(bForce);
        }, () => Returned++);
        vMonster.m_vTarget = Hero;
        Field.m_vEnemyList.Add(vMonster);
        return vMonster;
    }

    /// <summary>One that nothing kills.</summary>
    protected static G_MonsterUnit Tough(G_MonsterUnit vMonster)
    {
        vMonster.m_iHP = System.Numerics.BigInteger.Pow(10, 30);
        return vMonster;
    }

    /// <summary>How often the unit loses life within that many seconds.</summary>
    protected int Hits(G_UnitBase vUnit, double dSeconds)
    {
        int iHits = 0;
        for (double dTime = 0; dTime < dSeconds; dTime += Host.FrameTime)
        {
            var iBefore = vUnit.m_iHP;
            Host.Frame();
            if (vUnit.m_iHP < iBefore)
                iHits++;
        }
        return iHits;
    }
}
