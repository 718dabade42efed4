namespace Lanternfall.Bench;

/// <summary>
/// What the hero's stats are worth on the road, as somebody feels it who has played for a while. Boosts that run out don't
/// count.
/// </summary>
static class Strength
{
    /// <summary>Swings a second without any bonus.</summary>
    const double Swings = 1.4;

    /// <summary>A logarithm: twice the damage is always worth the same. Everything else weighs far less.</summary>
    public static double Worth
    {
        get
        {
            var stats = Book.Status;
            bool hurts = Book.User.a_eServerIndex == GT_ServerIndex.KR;
            return Math.Log(DamagePerSecond(RoadLevel, boss: false)) + Math.Log(DamagePerSecond(RoadLevel, boss: true))
                + 0.6 * Math.Log(1 + stats.m_fIncrease_Gain_GoldAmount) + 0.2 * Math.Log(1 + stats.m_fIncrease_Gain_ExpAmount) + 0.2 * Math.Log(6 + stats.m_fMoveSpeed)
                + (hurts ? 0.1 : 0.04) * (Math.Log(stats.m_dHP) + Math.Log(stats.m_dDefense) + 0.5 * Math.Log(stats.m_dRecovery));
        }
    }

    /// <summary>Level of the monsters on the furthest stage.</summary>
    public static int RoadLevel => Row<G_StageData>(Book.User.a_vUserContentsStageData.m_iNormalStageID)?.a_iLevel ?? 1;

    /// <summary>To one target, blows and skills together, with average luck.</summary>
    public static double DamagePerSecond(int level, bool boss)
    {
        var stats = Book.Status;
        stats.UpdateBattlePowerVariables();
        double defence = Grown(level, 0.01231);
        double kind = 1 + (boss ? stats.m_dIncrease_Attack_BossMonsterDamage : stats.m_dIncrease_Attack_BaseMonsterDamage);
        double blows = Strike(stats.m_dAttack_BP) * (1 + stats.m_dIncrease_Attack_BaseDamage_BP) * (Swings + stats.m_fAttackSpeed_BP);
        return kind * Luck(stats) * (blows + SkillsPerSecond(stats.m_dAttack_BP) * (1 + stats.m_dIncrease_SkillDamage_BP));

        double Strike(double attack) => attack * attack / (attack + defence);

        double SkillsPerSecond(double attack)
        {
            double sum = 0;
            var slots = Book.User.a_vUserSkillEquippedData;
            foreach (int id in slots.m_dicPresetList[slots.m_iSelectedPresetID])
                if (Row<G_SkillLevelData>(id) is { a_fCoolTime: > 0 } row && Book.User.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(id) is { } skill)
                    sum += Strike(attack * G_Calculator.GetSkillDamageRate(id, skill.m_iLevel)) / row.a_fCoolTime;
            return sum;
        }
    }

    /// <summary>Health of a normal monster of that level.</summary>
    public static double Health(int level) => Grown(level, 0.02391);

    static double Grown(int level, double digits) => (level - 1) * 2.248 + Math.Pow(10, level * digits) * 3.444;

    static double Luck(G_CharacterUnitStatus stats)
    {
        double critical = Math.Clamp(stats.m_dCriticalRate, 0, 1), super = Math.Clamp(stats.m_dSuperCriticalRate, 0, critical), hyper = Math.Clamp(stats.m_dHyperCriticalRate, 0, super);
        double first = 1 + stats.m_dCriticalDamage_BP, second = first * (1 + stats.m_dSuperCriticalDamage_BP), third = second * (1 + stats.m_dHyperCriticalDamage_BP);
        return 1 - critical + (critical - super) * first + (super - hyper) * second + hyper * third;
    }
}
