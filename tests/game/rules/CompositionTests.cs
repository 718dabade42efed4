/*
 * Computes the final values of a character from one source of each kind and compares them with
 * formulas written out in the test data. The constructor builds a character with a status
 * component and registers it as the unit on the field. Give then puts the chosen stat into the
 * tables and the player's data, lets the status component compute, and adds the passing effects on
 * top. Value reads the resulting field by name, so one theory covers all stats, and a second test
 * looks at the woken wing alone.
 */
using Lanternfall.Engine;
using Xunit;
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall.Tests.Game;

/// <summary>
/// Which sources make up each final value. Every source gives 1 less than a prime of its own, so that a product
/// tells who took part:
/// abilities 2, worn items 3, potentials 5, levelled wings 7, woken wings 11, enchants 13, costumes 17, ad buffs 19,
/// buffs 23, overlevels 29, artifacts 31, riding 37, properties 43, owned items 47, base stats 53, account 59.
/// Debuffs take away 0.5.
/// </summary>
public class CompositionTests : PlayerTest
{
    /// <summary>
    /// Lasting is the product of the six sources that most multiplied values share, 30030. None
    /// marks rows without a second expectation; NaN equals nothing, not even itself, so it has to
    /// be tested with double.IsNaN.
    /// </summary>
    const double Lasting = 2.0 * 3 * 5 * 7 * 11 * 13, None = double.NaN;

    readonly G_CharacterUnitStatus m_vStatus;

    public CompositionTests()
    {
        var vUnit = new SceneObject("character").AddComponent<G_CharacterUnit>();
        m_vStatus = vUnit.m_vStatus = vUnit.Object.AddComponent<G_CharacterUnitStatus>();
        // Give fetches the unit from this manager, so it has to be registered before Give is
        // called.
        G_GameFieldMGR.a_instance.m_vCharUnit = vUnit;
    }

    /// <summary>
    /// Wings have stat types of their own, so levelling and waking are passed separately from
    /// eType. A stat without a wing type gets Wing_Increase_HP, which leaves its own value
    /// untouched.
    /// </summary>
    void Give(GT_BaseStatType eType, GT_BaseStatType eWing, GT_BaseStatType eWaking)
    {
        int i = (int)eType;
        // The rows of 100 are the plain base values that percentages act on. They explain the
        // leading 100 in the expected attack, HP, defense and recovery.
        Rows(GT_DataTable.BaseStat, $$"""
            [{"ID":1,"TYPE":{{i}},"STAT_VALUE":52},{"ID":2,"TYPE":101,"STAT_VALUE":100},{"ID":3,"TYPE":102,"STAT_VALUE":100},{"ID":4,"TYPE":103,"STAT_VALUE":100},{"ID":5,"TYPE":104,"STAT_VALUE":100}]
            """);
        Rows(GT_DataTable.PropertyStat, $$"""[{"ID":1,"TYPE":{{i}},"STAT_VALUE":42}]""");
        Rows(GT_DataTable.WingStat, $$"""[{"ID":1,"TYPE":{{(int)eWing}},"STAT_VALUE":6}]""");
        Rows(GT_DataTable.ExpAccount, $$"""[{"ID":1,"ACCOUNT_LEVEL_EFFECT_STAT_TYPE":{{i}},"ACCOUNT_LEVEL_EFFECT_STAT_VALUE":58}]""");
        Rows(GT_DataTable.Ability, $$"""[{"ID":1,"TYPE":{{i}}}]""");
        Rows(GT_DataTable.Potential, $$"""[{"ID":1,"POTENTIAL_TYPE":{{i}}}]""");
        Rows(GT_DataTable.Equipment, $$"""[{"ID":1,"TYPE":101,"POTENTIAL_ID":1,"HOLDING_EFFECT_1_TYPE":{{i}},"HOLDING_EFFECT_1_VALUE":46,"EQUIP_EFFECT_1_TYPE":{{i}},"EQUIP_EFFECT_1_VALUE":2}]""");
        Rows(GT_DataTable.Wing, $$"""[{"ID":1,"WAKE_UP_EFFECT_STAT_TYPE":{{(int)eWaking}},"WAKE_UP_EFFECT_VALUE":10,"ENCHANT_SLOT_COUNT":1}]""");
        Rows(GT_DataTable.Costume, $$"""[{"ID":1,"COSTUME_EFFECT_1_TYPE":{{i}},"COSTUME_EFFECT_1_VALUE":16}]""");
        Rows(GT_DataTable.AdBuff, $$"""[{"ID":1,"TYPE":{{i}},"VALUE":18}]""");
        Rows(GT_DataTable.Artifact, $$"""[{"ID":1,"TYPE":{{i}},"STAT_VALUE":30}]""");
        Rows(GT_DataTable.GlobalVariable, $$"""[{"ID":{{(int)GT_GlobalVariable.ABILITY_SLOT_COUNT}},"VARIABLE":"ABILITY_SLOT_COUNT","VAR_VALUE":1}]""");
        // The player's data has to be complete before the status is computed below. Some sources
        // get their number here and not from a table: the last argument is 4 for the potential of
        // the item and 12 for the enchant of the wing.
        Player.a_vUserStatData.CheckAndCreateFirstData();
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 1, 1);
        var vOwned = Player.a_vUserEquipmentData;
        vOwned.UpdateMountData(1, 1, 0, 1, 4);
        vOwned.UpdateWingData(1, 1, 0, true, 1);
        vOwned.UpdateEnchantData_Wing(1, 0, 1, 12);
        vOwned.UpdateCostumeData(1, 1, 0, 1, 0);
        // Item 1 has to be worn as well as owned: owning it brings the holding effect of 46,
        // wearing it the equip effect of 2.
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Weapon, 1);

        m_vStatus.ResetStatus(G_GameFieldMGR.a_instance.m_vCharUnit!);
        m_vStatus.InitializeStatus();
        m_vStatus.UpdateAllStatus();
        m_vStatus.m_vAdBuffStatus.AddBuffStatus(Row<G_AdBuffData>(1));
        // Every kind of buff and debuff is added, so a value that reacts to one it should ignore
        // no longer matches its formula.
        foreach (var eBuff in Enum.GetValues<GT_BuffType>())
            m_vStatus.m_vBuffStatus.InsertBuffStatus(eBuff, 22);
        foreach (var eDebuff in Enum.GetValues<GT_DebuffType>())
            m_vStatus.m_vDebuffStatus.AddDebuffStatus(eDebuff, 0.5f);
        m_vStatus.m_vOverlevelEffectStatus.AddStatus(eType, 28, 1);
        m_vStatus.m_vRidingEffectStatus.AddStatus(eType, 36);
        // Comes last, so that the _BP fields are computed with all effects in place and must leave
        // out the passing ones themselves.
        m_vStatus.UpdateBattlePowerVariables();
    }

    /// <summary>
    /// Sources in one bracket add up before they multiply. For skill damage, ad buff, buff and
    /// riding form 1 + 18 + 22 + 36 = 77, and the lasting value keeps only 1 + 18 = 19. Rates and
    /// speeds are plain sums of the raw values: attack speed is 167.5 in all and 146 without the
    /// buff of 22 and the debuff of 0.5. Recovery lacks the factors 7 and 11, because no wing takes
    /// part in it.
    /// </summary>
    [Theory]
    [InlineData(Base_Increase_Attack, Wing_Increase_Attack, "Attack", 100 * (1.0 + 52 + 46 + 58) * 43 * Lasting * 17 * 19 * 23 * 0.5 * 29 * 31, 100 * (1.0 + 52 + 46 + 58) * 43 * Lasting * 17 * 19 * 29 * 31)]
    [InlineData(Base_Increase_HP, Wing_Increase_HP, "HP", 100 * (1.0 + 52 + 46) * 43 * Lasting * 17 * 31, None)]
    [InlineData(Base_Increase_Defense, Wing_Increase_Defense, "Defense", 100 * (1.0 + 52 + 46 + 58) * 43 * Lasting * 17 * 19 * 23 * 0.5 * 29 * 31, 100 * (1.0 + 52 + 46 + 58) * 43 * Lasting * 17 * 19 * 29 * 31)]
    [InlineData(Base_Increase_Recovery, Wing_Increase_HP, "Recovery", 100 * (1.0 + 52 + 46) * 43 * 2 * 3 * 5 * 13 * 31, None)]
    [InlineData(Base_Decrease_HitDamage, Wing_Decrease_HitDamage, "Decrease_HitDamage", 42 + 2 + 6, None)]
    [InlineData(Base_AttackSpeed, Wing_Increase_AttackSpeed, "AttackSpeed", 52 + 42 + 2 + 4 + 6 + 10 + 22 - 0.5 + 30, 52 + 42 + 2 + 4 + 6 + 10 + 30)]
    [InlineData(Base_MoveSpeed, Wing_Increase_MoveSpeed, "MoveSpeed", 52 + 42 + 2 + 4 + 6 + 10 + 22 - 0.5 + 30, 52 + 42 + 2 + 4 + 6 + 10 + 30)]
    [InlineData(Base_Increase_SkillDamage, Wing_Increase_SkillDamage, "Increase_SkillDamage", (42 + 46) * Lasting * (1 + 18 + 22 + 36) * 29 * 31, (42 + 46) * Lasting * 19 * 29 * 31)]
    [InlineData(Base_CriticalRate, Wing_Increase_HP, "CriticalRate", 52 + 42 + 4, None)]
    [InlineData(Base_CriticalDamage, Wing_Increase_CriticalDamage, "CriticalDamage", (52 + 42 + 46) * Lasting * (1 + 18 + 22) * 29 * 31, (52 + 42 + 46) * Lasting * 19 * 29 * 31)]
    [InlineData(Base_SuperCriticalRate, Wing_Increase_HP, "SuperCriticalRate", 52 + 42 + 46 + 4 + 10, None)]
    [InlineData(Base_SuperCriticalDamage, Wing_Increase_SuperCriticalDamage, "SuperCriticalDamage", (52 + 42 + 46) * Lasting * 23 * 31, (52 + 42 + 46) * Lasting * 31)]
    [InlineData(Base_HyperCriticalRate, Wing_Increase_HP, "HyperCriticalRate", 52 + 42 + 46 + 4 + 10 + 30, None)]
    [InlineData(Base_HyperCriticalDamage, Wing_Increase_HyperCriticalDamage, "HyperCriticalDamage", (52 + 42 + 46) * Lasting * 23 * 31, (52 + 42 + 46) * Lasting * 31)]
    [InlineData(Base_Increase_Attack_BaseDamage, Wing_Increase_Attack_BaseDamage, "Increase_Attack_BaseDamage", (42 + 46) * Lasting * (1 + 22 + 36) * 29 * 31 * 19, (42 + 46) * Lasting * 29 * 31 * 19)]
    [InlineData(Base_Increase_Attack_BaseMonsterDamage, Wing_Increase_Attack_BaseMonsterDamage, "Increase_Attack_BaseMonsterDamage", (42 + 46) * Lasting * 31, None)]
    [InlineData(Base_Increase_Attack_BossMonsterDamage, Wing_Increase_Attack_BossMonsterDamage, "Increase_Attack_BossMonsterDamage", (42 + 46) * Lasting * 31, None)]
    [InlineData(Base_Decrease_Hit_BaseMonsterDamage, Wing_Decrease_Hit_BaseMonsterDamage, "Decrease_Hit_BaseMonsterDamage", 2 + 6 + 30, None)]
    [InlineData(Base_Decrease_Hit_BossMonsterDamage, Wing_Decrease_Hit_BossMonsterDamage, "Decrease_Hit_BossMonsterDamage", 2 + 6 + 30, None)]
    [InlineData(Base_Increase_Gain_EquipmentItem, Wing_Increase_HP, "Increase_Gain_EquipmentItem", 42 + 1 + 2 + 4 + 12, None)]
    [InlineData(Base_Increase_Gain_GoldAmount, Wing_Increase_HP, "Increase_Gain_GoldAmount", 42 + 1 + 2 + 4 + 12, None)]
    [InlineData(Base_Increase_SkillDamage_InArena, Wing_Increase_HP, "Increase_SkillDamage_InArena", 46 + 2 + 4 + 10 + 12, None)]
    [InlineData(Base_ExtraGear_Payload, Wing_Increase_HP, "Extragear_Payload", 2, None)]
    [InlineData(Base_Decrease_SkillCooltime, Wing_Increase_HP, "Decrease_SkillCooltime", 30, None)]
    // In whole points, after all lasting increases and before the passing ones.
    [InlineData(Base_Attack, Wing_Increase_HP, "Attack", (52 + 1 + 46 + 2 + 4 + 12) * 23 * 0.5, 52 + 1 + 46 + 2 + 4 + 12)]
    public void Each_value_has_its_sources(GT_BaseStatType eType, GT_BaseStatType eWing, string strName, double dExpected, double dLastingOnly)
    {
        Give(eType, eWing, eType);
        // 32 bits hold seven digits.
        Assert.Equal(1, Value(strName) / dExpected, 5);
        if (!double.IsNaN(dLastingOnly))
            Assert.Equal(1, Value(strName + "_BP") / dLastingOnly, 5);
    }

    double Value(string strName)
    {
        var vType = typeof(G_CharacterUnitStatus);
        // The prefix tells double fields from float ones, so both are tried. GetField finds public
        // fields only, and a renamed field fails here at run time, not when compiling.
        return Convert.ToDouble((vType.GetField("m_d" + strName) ?? vType.GetField("m_f" + strName))!.GetValue(m_vStatus));
    }

    [Fact]
    public void Waking_a_wing_adds_to_the_wing_stats_but_not_to_the_attack()
    {
        // All other sources go to recovery, so the attack is made of the base value and the wing
        // alone.
        Give(Base_Recovery, Wing_Increase_Attack, Wing_Increase_Attack);
        // The wing stat holds 6 + 10 = 16, but the attack is 100 * (1 + 6) = 700, so the 10 from
        // waking are left out of it. The _BP field is read because the buffs and debuffs from Give
        // would change the other one.
        Assert.Equal((16, 700), (m_vStatus.a_dWing_Increase_Attack, m_vStatus.m_dAttack_BP));
    }
}
