/*
 * Gives field tests their common moves: pick a stage from the game's table, enter it, win it and
 * return to the road. Enter and ComeHome run the host until the game has arrived, and fail the
 * test if it takes too long. Win only returns false then, so its caller must check the result.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Goes into any field and out of it again.</summary>
public abstract class FieldTest(GT_ServerIndex eRegion = GT_ServerIndex.Global) : HudTest(eRegion)
{
    /// <summary>
    /// Looked up again on each use, so it follows a change of field; a stored copy would not.
    /// </summary>
    protected static G_FieldModeBaseCtrl Now => Field.a_vMode!;

    /// <summary>
    /// Throws if no row matches.
    /// </summary>
    protected static G_StageData StageOf(GT_FieldSubType eType, int iGroup = 0, int iNumber = 1) =>
        G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.Stage)!.GetTable().Values.OfType<G_StageData>()
            .First(v => v.a_eSubType == eType && v.a_iGroup == iGroup && v.a_iStageNumber == iNumber);

    protected static BigInteger Tickets(GT_FieldSubType eType) => Player.a_vUserCurrencyData.GetCurrency(G_Calculator.GetEnterTicketType(eType));

    protected void Enter(G_StageData vStage)
    {
        G_GameMGR.a_instance.StartGameMode(vStage.a_eType, vStage.a_eSubType, vStage.a_iGroup, vStage.a_iStageNumber);
        Assert.True(Host.RunUntil(() => Now.a_vCurrentStageData == vStage, 10), "The field does not open.");
    }

    /// <summary>Everybody in sight falls, again and again.</summary>
    protected bool Win(double dSeconds = 60) => Host.RunUntil(() =>
    {
        // The condition itself strikes, each time it is asked. Looping over a copy lets a hit
        // change the list meanwhile.
        foreach (var vUnit in Field.m_vEnemyList.ToArray())
            if (vUnit is G_MonsterUnit { m_bAlive: true } vMonster && !Now.a_bProcessingBossSpawn)
                vMonster.Hit(BigInteger.Pow(10, 200), true);
        return Now.a_bStageEnd;
    }, dSeconds);

    /// <summary>Nobody touches anything: after its result, each field leads back to the road.</summary>
    protected void ComeHome()
    {
        Assert.True(Host.RunUntil(() => Field.a_eSubType == GT_FieldSubType.Stage_Normal && Mode.a_vCurrentStageData is not null, 15), "Nobody leads the hero home.");
        Assert.Equal((1f, false, false), (Time.Scale, Mode.a_bStageEnd, Mode.m_bBossFight));
    }
}
