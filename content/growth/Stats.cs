/*
 * Fills the sheets of StatRow, PropertyRow and WingStatRow from the two tables below and the costs
 * in Curve. A row first passes through Named, which gives it type, sprite and name; if it can be
 * bought, Level then copies a Levelled into its cost and growth columns, and Tables.Add stores it.
 * The hero table is the only source of names, and Name also serves other content, such as the
 * advertising buffs. The same name is registered many times over, which Texts accepts as long as
 * the wording doesn't differ.
 */
namespace Lanternfall.Content;

/// <summary>
/// The stats by name, and the three ways to level them: with gold, with aether and on the wings. The first sheet names
/// every stat of the hero, also those that only things can raise.
/// </summary>
static class Stats
{
    /// <summary>
    /// Each stat should stand here once, as lookups take the first match and throw if there is
    /// none. Any stat passed to Name or used in the wings table therefore needs an entry. Signs are
    /// sprite keys and may be shared: Base_Attack and Base_Increase_Attack both show stat_attack.
    /// The order counts too, because no ID is set in this class and Tables.Add numbers rows as they
    /// come; a new entry in the middle shifts the numbers of those after it.
    /// </summary>
    static readonly (Stat Stat, string Sign, Text Name)[] hero =
    [
        (Stat.Base_Attack, "stat_attack", new("공격력", "Attack", "攻撃力", "攻擊力", "攻击力", "Serangan")),
        (Stat.Base_HP, "stat_health", new("체력", "HP", "HP", "生命", "生命", "HP")),
        (Stat.Base_Defense, "stat_defence", new("방어력", "Defense", "防御力", "防禦力", "防御力", "Pertahanan")),
        (Stat.Base_Recovery, "stat_recovery", new("회복력", "Recovery", "回復力", "恢復力", "恢复力", "Pemulihan")),
        (Stat.Base_Increase_Attack, "stat_attack", new("공격력 증가", "Attack Bonus", "攻撃力増加", "攻擊力加成", "攻击力加成", "Bonus Serangan")),
        (Stat.Base_Increase_HP, "stat_health", new("체력 증가", "HP Bonus", "HP増加", "生命加成", "生命加成", "Bonus HP")),
        (Stat.Base_Increase_Defense, "stat_defence", new("방어력 증가", "Defense Bonus", "防御力増加", "防禦力加成", "防御力加成", "Bonus Pertahanan")),
        (Stat.Base_Increase_Recovery, "stat_recovery", new("회복력 증가", "Recovery Bonus", "回復力増加", "恢復力加成", "恢复力加成", "Bonus Pemulihan")),
        (Stat.Base_Decrease_HitDamage, "stat_damage_taken", new("받는 피해 감소", "Damage Reduction", "被ダメージ減少", "傷害減免", "伤害减免", "Damage Diterima Turun")),
        (Stat.Base_AttackSpeed, "stat_attack_speed", new("공격 속도", "Attack Speed", "攻撃速度", "攻擊速度", "攻击速度", "Kecepatan Serang")),
        (Stat.Base_MoveSpeed, "stat_move", new("이동 속도", "Move Speed", "移動速度", "移動速度", "移动速度", "Kecepatan Gerak")),
        (Stat.Base_Increase_SkillDamage, "stat_skill", new("스킬 피해", "Skill Damage", "スキルダメージ", "技能傷害", "技能伤害", "Damage Skill")),
        (Stat.Base_CriticalRate, "stat_crit_chance", new("치명타 확률", "Critical Rate", "会心率", "暴擊率", "暴击率", "Peluang Kritis")),
        (Stat.Base_CriticalDamage, "stat_crit_damage", new("치명타 피해", "Critical Damage", "会心ダメージ", "暴擊傷害", "暴击伤害", "Damage Kritis")),
        (Stat.Base_SuperCriticalRate, "stat_super_crit", new("슈퍼 치명타 확률", "Super Critical Rate", "超会心率", "超級暴擊率", "超级暴击率", "Peluang Super Kritis")),
        (Stat.Base_SuperCriticalDamage, "stat_super_crit", new("슈퍼 치명타 피해", "Super Critical Damage", "超会心ダメージ", "超級暴擊傷害", "超级暴击伤害", "Damage Super Kritis")),
        (Stat.Base_HyperCriticalRate, "stat_hyper_crit", new("하이퍼 치명타 확률", "Hyper Critical Rate", "極会心率", "極限暴擊率", "极限暴击率", "Peluang Hiper Kritis")),
        (Stat.Base_HyperCriticalDamage, "stat_hyper_crit", new("하이퍼 치명타 피해", "Hyper Critical Damage", "極会心ダメージ", "極限暴擊傷害", "极限暴击伤害", "Damage Hiper Kritis")),
        (Stat.Base_Increase_Attack_BaseDamage, "stat_attack", new("일반 공격 피해", "Basic Attack Damage", "通常攻撃ダメージ", "普通攻擊傷害", "普通攻击伤害", "Damage Serangan Biasa")),
        (Stat.Base_Increase_Attack_BaseMonsterDamage, "stat_monster_damage", new("몬스터에게 주는 피해", "Damage to Monsters", "モンスターへのダメージ", "對怪物的傷害", "对怪物的伤害", "Damage ke Monster")),
        (Stat.Base_Increase_Attack_BossMonsterDamage, "stat_boss_damage", new("보스에게 주는 피해", "Damage to Bosses", "ボスへのダメージ", "對首領的傷害", "对首领的伤害", "Damage ke Bos")),
        (Stat.Base_Decrease_Hit_BaseMonsterDamage, "stat_damage_taken", new("몬스터에게 받는 피해 감소", "Monster Damage Reduction", "被ダメージ減少（モンスター）", "怪物傷害減免", "怪物伤害减免", "Damage Monster Turun")),
        (Stat.Base_Decrease_Hit_BossMonsterDamage, "stat_damage_taken", new("보스에게 받는 피해 감소", "Boss Damage Reduction", "被ダメージ減少（ボス）", "首領傷害減免", "首领伤害减免", "Damage Bos Turun")),
        (Stat.Base_Increase_Gain_EquipmentItem, "stat_luck", new("장비 발견", "Gear Found", "装備の発見", "裝備發現", "装备发现", "Temuan Gear")),
        (Stat.Base_Increase_Gain_EquipmentEnchantItem, "stat_enchant_gain", new("강철 인장 발견", "Steel Sigils Found", "鋼の紋章の発見", "鋼鐵紋章發現", "钢铁纹章发现", "Temuan Segel Baja")),
        (Stat.Base_Increase_Gain_SkillEnchantItem, "stat_enchant_gain", new("별 인장 발견", "Star Sigils Found", "星の紋章の発見", "星辰紋章發現", "星辰纹章发现", "Temuan Segel Bintang")),
        (Stat.Base_Increase_Gain_GoldAmount, "stat_gold_gain", new("골드 획득", "Gold Gain", "ゴールド獲得", "金幣獲得", "金币获得", "Perolehan Emas")),
        (Stat.Base_Increase_Gain_ExpAmount, "stat_exp_gain", new("경험치 획득", "Experience Gain", "経験値獲得", "經驗值獲得", "经验值获得", "Perolehan EXP")),
        (Stat.Base_DefensePenetration, "stat_penetration", new("방어 관통", "Defense Penetration", "防御貫通", "防禦穿透", "防御穿透", "Penetrasi")),
        (Stat.Base_Increase_BaseDamage_InArena, "stat_attack", new("결투장 일반 피해", "Arena Attack Damage", "闘技場ダメージ", "競技場傷害", "竞技场伤害", "Damage Arena")),
        (Stat.Base_Increase_SkillDamage_InArena, "stat_skill", new("결투장 스킬 피해", "Arena Skill Damage", "闘技場スキルダメージ", "競技場技能傷害", "竞技场技能伤害", "Damage Skill Arena")),
        (Stat.Base_Increase_CriticalDamage_InArena, "stat_crit_damage", new("결투장 치명타 피해", "Arena Critical", "闘技場会心ダメージ", "競技場暴擊傷害", "竞技场暴击伤害", "Kritis Arena")),
        (Stat.Base_Increase_SuperCriticalDamage_InArena, "stat_super_crit", new("결투장 슈퍼 치명타 피해", "Arena Super Critical", "闘技場超会心ダメージ", "競技場超級暴擊傷害", "竞技场超级暴击伤害", "Super Kritis Arena")),
        (Stat.Base_Increase_HyperCriticalDamage_InArena, "stat_hyper_crit", new("결투장 하이퍼 치명타 피해", "Arena Hyper Critical", "闘技場極会心ダメージ", "競技場極限暴擊傷害", "竞技场极限暴击伤害", "Hiper Kritis Arena")),
        (Stat.Base_ExtraGear_Payload, "stat_payload", new("룬 적재량", "Rune Load", "ルーン積載量", "符文載重", "符文载重", "Muatan Rune")),
        (Stat.Base_Decrease_BaseMonster_HP, "stat_monster_damage", new("몬스터 체력 감소", "Monster HP Reduction", "モンスターHP減少", "怪物生命降低", "怪物生命降低", "HP Monster Turun")),
        (Stat.Base_Decrease_BossMonster_HP, "stat_boss_damage", new("보스 체력 감소", "Boss HP Reduction", "ボスHP減少", "首領生命降低", "首领生命降低", "HP Bos Turun")),
        (Stat.Base_Decrease_SkillCooltime, "stat_cooldown", new("스킬 쿨타임 감소", "Skill Cooldown Reduction", "スキルクールタイム短縮", "技能冷卻縮短", "技能冷却缩短", "Cooldown Skill Turun")),
    ];

    /// <summary>
    /// Wing is the type written to the row, Stat the one that lends it name and sprite, since the
    /// hero table has no wing stats. Grow is what one level adds: ten levels of
    /// Wing_Increase_Attack add 0.2, ten of Wing_Decrease_HitDamage only 0.01. Here, too, the order
    /// decides the row numbers.
    /// </summary>
    static readonly (Stat Wing, Stat Stat, double Grow)[] wings =
    [
        (Stat.Wing_Increase_Attack, Stat.Base_Increase_Attack, 0.02), (Stat.Wing_Increase_HP, Stat.Base_Increase_HP, 0.02), (Stat.Wing_Increase_Defense, Stat.Base_Increase_Defense, 0.02),
        (Stat.Wing_Decrease_HitDamage, Stat.Base_Decrease_HitDamage, 0.001), (Stat.Wing_Increase_AttackSpeed, Stat.Base_AttackSpeed, 0.002), (Stat.Wing_Increase_MoveSpeed, Stat.Base_MoveSpeed, 0.01),
        (Stat.Wing_Increase_SkillDamage, Stat.Base_Increase_SkillDamage, 0.01), (Stat.Wing_Increase_CriticalDamage, Stat.Base_CriticalDamage, 0.01),
        (Stat.Wing_Increase_SuperCriticalDamage, Stat.Base_SuperCriticalDamage, 0.01), (Stat.Wing_Increase_HyperCriticalDamage, Stat.Base_HyperCriticalDamage, 0.01),
        (Stat.Wing_Increase_Attack_BaseDamage, Stat.Base_Increase_Attack_BaseDamage, 0.01), (Stat.Wing_Increase_Attack_BaseMonsterDamage, Stat.Base_Increase_Attack_BaseMonsterDamage, 0.01),
        (Stat.Wing_Increase_Attack_BossMonsterDamage, Stat.Base_Increase_Attack_BossMonsterDamage, 0.01),
        (Stat.Wing_Decrease_Hit_BaseMonsterDamage, Stat.Base_Decrease_Hit_BaseMonsterDamage, 0.001), (Stat.Wing_Decrease_Hit_BossMonsterDamage, Stat.Base_Decrease_Hit_BossMonsterDamage, 0.001),
    ];

    public static void Write(Tables tables)
    {
        foreach (var (stat, _, _) in hero)
        {
            // Type and name are the same stat here. A stat newly added to the hero table falls to
            // the last case of the switch below, a basis of 0.01 with a score of 1, unless it gets
            // a case of its own.
            var row = Named(tables, new StatRow(), stat, stat);
            // Battle power: what a point of each stat is worth beside a point of attack.
            (row.POWER_BASIS_VALUE, row.POWER_SCORE) = stat switch { Stat.Base_Attack => (1, 4), Stat.Base_HP => (100, 1), Stat.Base_Defense or Stat.Base_Recovery => (10, 1), _ => (0.01, 1) };
            // Only stats with an entry in GoldStats get cost and growth; the others keep the
            // defaults of their row and are there for name, sprite and battle power. The loop runs
            // over the hero table, so a gold stat that is missing there is passed over without an
            // error.
            if (Curve.GoldStats.TryGetValue(stat, out var gold))
                Level(row, gold, Coin.Gold);
            tables.Add(row);
        }
        // This loop runs over the curve instead, so an aether stat without a hero entry throws in
        // Named. Names already registered by the first loop come back as the same key.
        foreach (var (stat, aether) in Curve.AetherStats)
            tables.Add(Level(Named(tables, new PropertyRow(), stat, stat), aether, Coin.Aether));
        foreach (var (wing, stat, grow) in wings)
        {
            // Growth starts from 0, so the row's whole value comes from bought levels. The highest
            // level is the number of wings times the levels each wing allows, so changing either
            // moves the cap of all wing stats at once. Rise and Lock stay at their defaults: the
            // price gets no extra factor and no other stat has to be raised first.
            var row = Level(Named(tables, new WingStatRow(), wing, stat), new(0, grow, Curve.WingStatCost, Wings.Count * Wings.StatLevelsPerWing), Coin.Feather);
            tables.Add(row);
        }
    }

    /// <summary>The key of a stat's name.</summary>
    public static string Name(Tables tables, Stat stat) =>
        tables.Texts.Add(TextSheet.Status, "text_key_stat_" + stat.ToString().ToLowerInvariant(), hero.First(entry => entry.Stat == stat).Name);

    /// <summary>
    /// Type goes into the row, named is looked up in the hero table; they differ only for wings.
    /// The method is generic so that the caller gets its own row type back: Tables.Add chooses the
    /// sheet by static type, and a plain StatRowBase would lose it.
    /// </summary>
    static T Named<T>(Tables tables, T row, Stat type, Stat named) where T : StatRowBase
    {
        (row.TYPE, row.SPRITE_KEY, row.NAME_KEY) = (type, hero.First(entry => entry.Stat == named).Sign, Name(tables, named));
        return row;
    }

    /// <summary>
    /// Spreads a Levelled over the columns that all three kinds of row share, and switches
    /// UI_ON_OFF_TYPE on, which rows that skip this method don't get from here. A stat without a
    /// lock is written with Stat.None and level 0.
    /// </summary>
    static T Level<T>(T row, Levelled levelled, Coin coin) where T : StatRowBase
    {
        (row.STAT_VALUE, row.STAT_GROW_VALUE, row.COST_AMOUNT, row.MAX_LEVEL) = (levelled.First, levelled.Grow, levelled.Cost, levelled.Highest);
        (row.COST_TYPE, row.COST_GROW_VALUE, row.UI_ON_OFF_TYPE, row.LOCK_TYPE, row.LOCK_VALUE) = (coin, levelled.Rise, true, levelled.Lock, levelled.LockLevel);
        // The row is changed in place and returned as well, so calls can be nested, and the gold
        // branch can ignore the result.
        return row;
    }
}

/// <summary>
/// A stat that is bought level by level: its value at level 1 and what each level adds. Level n costs Cost × (n − 1) ×
/// (1 + Rise). A lock opens when the other stat has reached its level.
/// </summary>
sealed record Levelled(double First, double Grow, int Cost, int Highest, double Rise = 0, Stat Lock = Stat.None, int LockLevel = 0);
