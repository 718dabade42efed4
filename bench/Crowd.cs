/*
 * Creates monsters from the first four normal kinds in turn, sets them around the hero's present
 * position, makes the hero their target and enters them in the field's enemy list.
 */
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>Twenty monsters that never fall, around the hero.</summary>
static class Crowd
{
    public const int Size = 20;

    public static void Gather(G_CharacterUnit hero)
    {
        var rows = Rows<G_MonsterData>().Where(v => v.a_eType == GT_MonsterType.Normal).ToArray();
        for (int i = 0; i < Size; i++)
        {
            var monster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
            // The x offset runs from -7 to 6.3 in steps of 0.7, and z goes through -1, 0 and 1.
            monster.Object.Position = hero.Object.Position + new Vector3((i - Size / 2f) * 0.7f, 0, i % 3 - 1);
            monster.ResetUnit();
            monster.Init(GT_TeamType.Enemy, 1, rows[i % 4], null, null);
            monster.m_iHP = BigInteger.Pow(10, 30);
            monster.m_vTarget = hero;
            G_GameFieldMGR.a_instance.m_vEnemyList.Add(monster);
        }
    }
}
