/*
 * Checks how a character's attack, defence, battle power and damage arise from many sources: base
 * and property stats, abilities, items, artifacts, buffs and overlevels. The constructor seeds one
 * small row or two per source, creates the player's first stats and builds a unit with its status.
 * Each source has its own part of the status, which reads the player's data when it is updated and
 * passes its share on to the totals. So a test changes the data first, updates that part, and then
 * reads the total.
 */
using Lanternfall.Engine;
using Xunit;
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall.Tests.Game;

public class StatTests : PlayerTest
{
    readonly G_CharacterUnit m_vUnit;
    readonly G_CharacterUnitStatus m_vStatus;

    public StatTests()
    {
        // The third row has no power basis, so it adds nothing to the battle power; the other two
        // score as value / POWER_BASIS_VALUE * POWER_SCORE.
        Rows(GT_DataTable.BaseStat, """
            [{"ID":1,"TYPE":101,"STAT_VALUE":1000,"STAT_GROW_VALUE":2.5,"POWER_BASIS_VALUE":1,"POWER_SCORE":2},
             {"ID":2,"TYPE":113,"STAT_VALUE":0.5,"POWER_BASIS_VALUE":0.25,"POWER_SCORE":8},{"ID":3,"TYPE":110,"STAT_VALUE":0.1}]
            """);
        Rows(GT_DataTable.PropertyStat, """[{"ID":1,"TYPE":105,"STAT_VALUE":0.5}]""");
        Rows(GT_DataTable.Ability, """[{"ID":301,"TYPE":101,"MAX":99},{"ID":302,"TYPE":201,"MAX":9}]""");
        Rows(GT_DataTable.Equipment, """
            [{"ID":1,"TYPE":101,"HOLDING_EFFECT_1_TYPE":101,"HOLDING_EFFECT_1_VALUE":3.9,"HOLDING_EFFECT_1_GROW_VALUE":1,"EQUIP_EFFECT_1_TYPE":122,"EQUIP_EFFECT_1_VALUE":0.2},
             {"ID":2,"TYPE":101}]
            """);
        Rows(GT_DataTable.Wing, """[{"ID":301,"WAKE_UP_EFFECT_STAT_TYPE":105,"WAKE_UP_EFFECT_VALUE":1,"ENCHANT_SLOT_COUNT":2}]""");
        Rows(GT_DataTable.AdBuff, """[{"ID":1,"TYPE":105,"VALUE":0.1,"LEVELUP_GROW_VALUE":0.05,"MAX_LEVEL":9,"EXP":1}]""");
        Rows(GT_DataTable.Artifact, """[{"ID":7,"TYPE":136,"STAT_VALUE":0.01,"STAT_GROW_VALUE":0.005}]""");
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID":{{(int)GT_GlobalVariable.ABILITY_SLOT_COUNT}},"VARIABLE":"ABILITY_SLOT_COUNT","VAR_VALUE":4}]""");
        // The first stats are created after the tables are seeded and before the status is built,
        // because Renew reads both.
        Player.a_vUserStatData.CheckAndCreateFirstData();

        m_vUnit = new SceneObject("character").AddComponent<G_CharacterUnit>();
        m_vStatus = m_vUnit.m_vStatus = m_vUnit.Object.AddComponent<G_CharacterUnitStatus>();
        // Code that looks for the current character through the field manager has to find this
        // unit.
        G_GameFieldMGR.a_instance.m_vCharUnit = m_vUnit;
        Renew();
    }

    /// <summary>
    /// Builds the status again from the player's data, as a restart would: clear it, set it up,
    /// then update every part. A value that lives only in the status would be lost here, which the
    /// tests use to see what really lasts.
    /// </summary>
    void Renew()
    {
        m_vStatus.ResetStatus(m_vUnit);
        m_vStatus.InitializeStatus();
        m_vStatus.UpdateAllStatus();
    }

    [Fact]
    public void Sources_combine_into_the_attack()
    {
        // The base of 1000 is raised by the property stat of 0.5.
        Assert.Equal(1500, m_vStatus.m_dAttack);
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 301, 10);
        m_vStatus.m_vAbilityStatus.UpdateStatus();
        // The ability's 10 comes on top after the increase; before it, the attack would be 1515.
        Assert.Equal(1510, m_vStatus.m_dAttack);
        // A roll replaces the line by one of another kind, and back.
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 302, 1);
        m_vStatus.m_vAbilityStatus.UpdateStatus();
        Assert.Equal(1500, m_vStatus.m_dAttack);
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 301, 10);
        m_vStatus.m_vAbilityStatus.UpdateStatus();
        // Owned at level 3: 3.9 + 2, in whole points, and no increase touches it.
        Player.a_vUserEquipmentData.UpdateMountData(1, 3, 0, 4, 0);
        m_vStatus.m_vHoldingEffectStatus.UpdateMount();
        Assert.Equal(1515, m_vStatus.m_dAttack);
        m_vStatus.m_vBuffStatus.InsertBuffStatus(GT_BuffType.Increase_Attack, 9);
        // A second buff of the same kind takes the place of the first, so the 9 leaves no trace
        // and the factor is 1.25.
        m_vStatus.m_vBuffStatus.InsertBuffStatus(GT_BuffType.Increase_Attack, 0.25f);
        Assert.Equal(1515 * 1.25, m_vStatus.m_dAttack);
        m_vStatus.m_vDebuffStatus.AddDebuffStatus(GT_DebuffType.Decrease_Attack, 1);
        m_vStatus.UpdateBattlePower();
        // A full debuff brings the real attack to 0. The attack used for battle power leaves out
        // buffs and debuffs and stays at 1515.
        Assert.Equal((0, 1515), (m_vStatus.m_dAttack, m_vStatus.m_dAttack_BP));
        // 1515 / 1 * 2 for the attack, 0.5 / 0.25 * 8 for the critical rate.
        Assert.Equal(3030 + 16, m_vStatus.a_iBattlePower);
    }

    [Fact]
    public void A_levelled_stat_replaces_its_former_value()
    {
        // The reference is filled with the table row for the stat, which the update then needs to
        // know what to work out anew.
        G_StatData? vRow = null;
        G_Calculator.GetStatBaseData(Base_Attack, ref vRow);
        Player.a_vUserStatData.SetBaseStatValue(Base_Attack, 6);
        // The new value takes the place of the 1000 counted before; added to it, the result would
        // be 2012.
        m_vStatus.m_vBaseStatus.UpdateStatus(vRow);
        // 1000 + 2.5 * 5, in whole points.
        Assert.Equal(1012, (int)m_vStatus.m_vBaseStatus.a_iAttack);
        Renew();
        // The cut to 1012 comes before the increase, so the total is 1518 and not 1518.75.
        Assert.Equal(1012 * 1.5, m_vStatus.m_dAttack);
    }

    [Fact]
    public void What_an_item_gave_goes_with_it()
    {
        // Both weapons must be owned before one can be worn. The second has no effect, so any
        // reduction left after the change could only come from the first.
        Player.a_vUserEquipmentData.UpdateMountData(1, 1, 0, 1, 0);
        Player.a_vUserEquipmentData.UpdateMountData(2, 1, 0, 1, 0);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Weapon, 1);
        m_vStatus.m_vEquipEffectStatus.UpdateMount();
        // The expected value is a float on purpose: the stat is a double filled from a float, and
        // an exact comparison with the double 0.2 would fail.
        Assert.Equal(0.2f, m_vStatus.m_dDecrease_Hit_BaseMonsterDamage);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Weapon, 2);
        m_vStatus.m_vEquipEffectStatus.UpdateMount();
        Assert.Equal(0, m_vStatus.m_dDecrease_Hit_BaseMonsterDamage);
    }

    [Fact]
    public void An_ad_buff_counts_once_grows_with_its_level_and_outlives_a_restart()
    {
        var vBuff = Row<G_AdBuffData>(1);
        // At level 2 the buff gives 0.1 + 0.05 * 1 = 0.15. It is added twice below and must still
        // count once.
        Player.a_vUserADData.SetAdBuffData(1, 2, 0, 60);
        var vAds = m_vStatus.m_vAdBuffStatus;
        vAds.AddBuffStatus(vBuff);
        vAds.AddBuffStatus(vBuff);
        Assert.Equal(0.15f, vAds.a_fIncrease_Attack, 6);
        Player.a_vUserADData.SetAdBuffData(1, 3, 0, 60);
        // On a new level the former share has to go before the buff is added again, as a buff that
        // is already in is not counted anew. The result true says that there was one to take out.
        Assert.True(vAds.SubBeforeBuffStatus(vBuff));
        vAds.AddBuffStatus(vBuff);
        Renew();
        // Level 3 gives 0.2, which multiplies the 1500; it does not join the property stat's 0.5,
        // which would give 1700.
        Assert.Equal(1500 * 1.2, m_vStatus.m_dAttack, 3);
        vAds.SubBuffStatus(1);
        // Taking it out a second time changes nothing, so the attack does not fall below 1500.
        vAds.SubBuffStatus(1);
        Assert.Equal(1500, m_vStatus.m_dAttack);
    }

    [Fact]
    public void Overlevels_strengthen_by_region()
    {
        var vTotals = G_GameMGR.a_instance.m_vOverlevelEffectData;
        (vTotals.m_iOverlevelWeapon, vTotals.m_iOverlevelWing, vTotals.m_iOverlevelHelmet, vTotals.m_iOverlevelArmor) = (3, 2, 10, 5);
        (float, float) In(GT_ServerIndex eRegion)
        {
            Player.a_eServerIndex = eRegion;
            m_vStatus.m_vOverlevelEffectStatus.UpdateStatus();
            return (MathF.Round(m_vStatus.m_vOverlevelEffectStatus.a_fIncrease_Attack, 4), MathF.Round(m_vStatus.m_vOverlevelEffectStatus.a_fIncrease_Defense, 4));
        }
        // The regions run one after another on the same status. The zeros for the last one show
        // that an update replaces the former share and does not leave it standing.
        Assert.Equal([(2.4f, 6f), (8.4f, 0f), (0f, 0f)], new[] { In(GT_ServerIndex.KR), In(GT_ServerIndex.Global), In(GT_ServerIndex.JP) });
    }

    [Fact]
    public void Artifacts_count_from_level_0_and_a_new_level_replaces_the_old()
    {
        Assert.Equal(0.01f, m_vStatus.m_dDecrease_BaseMonster_HP);
        for (int i = 1; i <= 5; i++)
        {
            // Level 5 gives 0.01 + 0.005 * 5 = 0.035. If each update added to the one before, the
            // levels 0 to 5 would pile up to 0.135.
            Player.a_vUserStatData.SetArtifactStatValue(7, i);
            m_vStatus.m_vArtifactStatus.UpdateStatus(Row<G_ArtifactData>(7));
        }
        Assert.Equal(0.035, m_vStatus.m_dDecrease_BaseMonster_HP, 5);
    }

    /// <summary>
    /// Equal attack and defence let half through, and three times the defence a quarter, which the
    /// critical damage of 0.5 then raises to 37.5. With both at zero the damage is 0.
    /// </summary>
    [Theory]
    [InlineData(100, 100, GT_AttackDamageType.Normal, 50)]
    [InlineData(100, 300, GT_AttackDamageType.Critical, 25 * 1.5)]
    [InlineData(0, 0, GT_AttackDamageType.Normal, 0)]
    public void A_blow_loses_to_the_defence(double dAttack, int iDefense, GT_AttackDamageType eKind, double dExpected)
    {
        Rows(GT_DataTable.Monster, """[{"ID":1,"TYPE":1}]""");
        var vMonster = new SceneObject("monster").AddComponent<G_MonsterUnit>();
        vMonster.m_vMonsterData = Row<G_MonsterData>(1);
        vMonster.m_iDefense = iDefense;
        (m_vStatus.m_dAttack, m_vStatus.m_dCriticalDamage, m_vStatus.m_dCriticalRate, m_vStatus.m_dSuperCriticalRate) = (dAttack, 0.5, eKind == GT_AttackDamageType.Normal ? -1 : 2, -1);
        for (int i = 0; i < 50; i++)
        {
            // Up to a tenth more or less, cut to whole points.
            Assert.InRange((double)m_vStatus.GetAttackDamage(out var eType, vMonster), Math.Floor(dExpected * 0.9), dExpected * 1.1);
            Assert.Equal(eKind, eType);
        }
        vMonster.Object.Destroy();
        // A frame has to pass for the monster to be gone. A blow at it then does nothing and
        // counts as normal, even with a critical rate of 2.
        Host.Frame();
        Assert.Equal((0, GT_AttackDamageType.Normal), ((int)m_vStatus.GetAttackDamage(out var eGone, vMonster), eGone));
    }

    [Fact]
    public void Monsters_hurt_in_one_region_only()
    {
        // TYPE 2 makes the monster a boss, so the reduction against bosses applies.
        Rows(GT_DataTable.Monster, """[{"ID":1,"TYPE":2}]""");
        var vBoss = new SceneObject("boss").AddComponent<G_MonsterUnit>();
        vBoss.m_vMonsterData = Row<G_MonsterData>(1);
        vBoss.m_iAttack = 100;
        (m_vStatus.m_dDefense, m_vStatus.m_dDecrease_HitDamage, m_vStatus.m_dDecrease_Hit_BossMonsterDamage) = (100, 0.25, 0.25);
        // The defence halves the 100, and the two reductions are added before they apply: 50 * (1
        // - 0.5) = 25. One after the other they would leave about 28.
        Assert.Equal(25, m_vStatus.GetHitDamage(vBoss));
        m_vStatus.m_dDecrease_HitDamage = 3;
        // Reductions above 1 in all stop at no damage; without that limit the hit would turn
        // negative and heal.
        Assert.Equal(0, m_vStatus.GetHitDamage(vBoss));
        Player.a_eServerIndex = GT_ServerIndex.Global;
        Assert.Equal(0, m_vStatus.GetHitDamage(vBoss));
    }
}
