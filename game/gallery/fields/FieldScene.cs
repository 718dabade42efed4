namespace Lanternfall.Gallery;

/// <summary>
/// A field beside the road, from its first blow to its result, with a hero as good as those who usually come here.
/// <c>./shot Temple --with fight</c> stops in the middle of the fight, <c>boss</c> before the boss, <c>lost</c> shows the
/// other result. The words of <see cref="Stage"/> work too.
/// </summary>
abstract class FieldScene(GT_FieldSubType eField, int iWorld, int iStage) : Stage
{
    protected override string Words => "level=128 critical=0.3 sword=6 hero=hero_knight wings pet skills=1010,1015,1014,1009 " + With;

    /// <summary>Whether somebody larger comes when enough have fallen.</summary>
    protected virtual bool HasBoss => false;

    /// <summary>Seconds to a picture of the result, before that leads home.</summary>
    protected virtual float ResultTime => 2.7f;

    protected static G_FieldModeBaseCtrl Field => G_GameFieldMGR.a_instance.a_vMode!;

    protected override void Play()
    {
        var vStage = Rows<G_StageData>().First(v => v.a_eSubType == eField && v.a_iGroup == iWorld && v.a_iStageNumber == iStage);
        Step("enter", () => G_GameMGR.a_instance.StartGameMode(vStage.a_eType, eField, iWorld, iStage));
        Pause(3.5f);
        Fight();
        if (m_dicWords.ContainsKey("fight"))
            return;
        if (HasBoss)
        {
            Step("call the boss", () => Field.CallBoss());
            Pause(4.2f);
            Step("a long fight", Toughen);
            Pause(4.5f);
            Check("it has come", () => Field.m_vBossUnit != null);
            if (m_dicWords.ContainsKey("boss"))
                return;
        }
        bool bWon = !m_dicWords.ContainsKey("lost");
        Step("end", () => G_GameMGR.a_instance.StartRoutine(End(bWon)));
        Pause(ResultTime);
    }

    /// <summary>Or a hero who fells monsters with three blows would be done with their boss before the picture is taken.</summary>
    protected static void Toughen()
    {
        foreach (var vUnit in G_GameFieldMGR.a_instance.m_vEnemyList)
        {
            vUnit.m_iInitHp *= 1000;
            vUnit.m_iHP = vUnit.m_iInitHp * 64 / 100;
        }
    }

    protected virtual void Fight()
    {
        // In dungeons all are there from the start, and skills fell them in droves.
        Step("grow", () => Grow(Hero.m_vStatus, Number("hits", eField == GT_FieldSubType.Stage_Conquest ? 3 : 42)));
        Pause(3);
    }

    /// <summary>Who wins has felled them all, as the results tell.</summary>
    protected virtual IEnumerator End(bool bWon)
    {
        while (bWon && G_GameFieldMGR.a_instance.m_vEnemyList is [G_MonsterUnit vMonster, ..])
            vMonster.Hit(vMonster.m_iHP, false);
        yield return Field.PlayStageResult(bWon, !bWon);
    }
}
