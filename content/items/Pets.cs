/*
 * Writes the pets and the odds of their summon coupons. Write turns each entry of the list into a
 * row, with strength, costs and level caps that follow from the family of its grade, and then
 * writes one draw for each voucher. The draws take their pets from All and not from the rows. Id
 * lets other content name a pet by its figure.
 */
namespace Lanternfall.Content;

/// <summary>Twelve friends. Three go along, the first of them can be ridden.</summary>
static class Pets
{
    /// <summary>
    /// Figure is the sprite, the attachment, part of the name key and the word that Id looks up, so
    /// a change to it must be made in all those places.
    /// </summary>
    sealed record Pet(int Id, string Figure, Grade Grade, Stat Worn, Stat Held, Text Name);

    static readonly Pet[] all =
    [
        new(4000001, "lion", Grade.C, Stat.Base_Increase_Gain_GoldAmount, Stat.Base_Increase_Attack, new("구름 사자", "Cloud Lion", "雲ライオン", "雲獅", "云狮", "Singa Awan")),
        new(4000002, "unicorn", Grade.C, Stat.Base_Increase_Gain_ExpAmount, Stat.Base_Increase_HP, new("자칭 유니콘", "Self-Styled Unicorn", "自称ユニコーン", "自稱獨角獸", "自称独角兽", "Katanya Unikorn")),
        new(4000003, "lion_forest", Grade.B, Stat.Base_Increase_SkillDamage, Stat.Base_Increase_Defense, new("덤불 사자", "Hedge Lion", "茂みライオン", "草叢獅", "草丛狮", "Singa Semak")),
        new(4000004, "unicorn_forest", Grade.B, Stat.Base_Increase_Attack_BaseMonsterDamage, Stat.Base_CriticalDamage, new("네잎 유니콘", "Clover Unicorn", "四つ葉ユニコーン", "四葉獨角獸", "四叶独角兽", "Unikorn Semanggi")),
        new(4000005, "lion_rose", Grade.A, Stat.Base_Increase_Attack, Stat.Base_Increase_HP, new("장미 사자", "Rose Lion", "バラライオン", "玫瑰獅", "玫瑰狮", "Singa Mawar")),
        new(4000006, "unicorn_frost", Grade.A, Stat.Base_Increase_Attack_BossMonsterDamage, Stat.Base_Increase_SkillDamage, new("빙수 유니콘", "Sorbet Unicorn", "かき氷ユニコーン", "刨冰獨角獸", "刨冰独角兽", "Unikorn Es Serut")),
        new(4000007, "lion_ember", Grade.S, Stat.Base_Increase_Attack_BaseDamage, Stat.Base_Increase_Attack, new("군고구마 사자", "Toasty Lion", "焼きいもライオン", "烤地瓜獅", "烤红薯狮", "Singa Ubi Bakar")),
        new(4000008, "unicorn_ember", Grade.S, Stat.Base_Increase_SkillDamage, Stat.Base_Increase_Defense, new("성냥 유니콘", "Matchstick Unicorn", "マッチユニコーン", "火柴獨角獸", "火柴独角兽", "Unikorn Korek Api")),
        new(4000009, "lion_night", Grade.R, Stat.Base_CriticalDamage, Stat.Base_Increase_SkillDamage, new("낮잠 사자", "Nap Lion", "昼寝ライオン", "午睡獅", "午睡狮", "Singa Tidur Siang")),
        new(4000010, "unicorn_night", Grade.R, Stat.Base_Increase_Attack_BossMonsterDamage, Stat.Base_Increase_HP, new("몽유병 유니콘", "Sleepwalking Unicorn", "寝ぼけユニコーン", "夢遊獨角獸", "梦游独角兽", "Unikorn Ngelindur")),
        new(4000011, "lion_gold", Grade.HR, Stat.Base_CriticalDamage, Stat.Base_Increase_Attack, new("햇살 사자", "Sunshine Lion", "ひなたライオン", "陽光獅", "阳光狮", "Singa Mentari")),
        new(4000012, "unicorn_gold", Grade.SR, Stat.Base_Increase_Attack, Stat.Base_Increase_Attack_BaseDamage, new("진짜 유니콘", "Actual Unicorn", "本物のユニコーン", "真的獨角獸", "真的独角兽", "Unikorn Beneran")),
    ];

    /// <summary>
    /// HR and SR pets have no voucher. A grade listed here needs at least one pet, since
    /// Draws.Write looks for the likeliest outcome and throws if there is none.
    /// </summary>
    public static readonly (Coin Coin, Grade Grade)[] Vouchers =
    [
        (Coin.SummonCoupon_Pet_Grade_C, Grade.C), (Coin.SummonCoupon_Pet_Grade_B, Grade.B), (Coin.SummonCoupon_Pet_Grade_A, Grade.A),
        (Coin.SummonCoupon_Pet_Grade_S, Grade.S), (Coin.SummonCoupon_Pet_Grade_R, Grade.R),
    ];

    public static IEnumerable<(int Id, Grade Grade)> All => all.Select(pet => (pet.Id, pet.Grade));

    /// <summary>
    /// Compares the exact spelling. An unknown figure stops the work with a ContentFault, so no
    /// content can refer to a pet that doesn't exist.
    /// </summary>
    public static int Id(string figure) => all.FirstOrDefault(pet => pet.Figure == figure)?.Id ?? throw new ContentFault($"There is no pet {figure}");

    public static void Write(Tables tables)
    {
        foreach (var pet in all)
        {
            var family = Grades.Family(pet.Grade);
            // Family 3, for example, gives 0.2 + 0.1 * 3 = 0.5 for both ride effects, a teardown
            // value of 4 and level cap group 44.
            tables.Add(new PetRow
            {
                ID = pet.Id, GRADE = pet.Grade, SPRITE_KEY = "pet_" + pet.Figure, ATTACHMENT_NAME = pet.Figure,
                NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, "text_key_name_pet_" + pet.Figure, pet.Name), DESC_TEXT_ID = "text_key_desc_tooltip_pet",
                EQUIP_EFFECT = [Curve.PetWorn(family, pet.Worn)], HOLDING_EFFECT = [Curve.PetHeld(family, pet.Held)],
                RIDE_EFFECT = [new(Stat.Base_Increase_SkillDamage, 0.2 + 0.1 * family), new(Stat.Base_Increase_Attack_BaseDamage, 0.2 + 0.1 * family)],
                LEVELUP_COST_TYPE = Coin.Circuit_SupportUnit, LEVELUP_COST_VALUE = Curve.PetLevelCost(family), LEVELUP_COST_GROW_BASIS_TYPE = Basis.Level,
                OVERLEVEL_GROUP_ID = OverLevels.Pet(family), TEARDOWN_GET_CURRENCY_TYPE = Coin.Circuit_OverLevel, TEARDOWN_GET_VALUE = 1 + family,
            });
        }
        // Equal shares for all pets of the grade. Two pets get 500000 each of the million that a
        // group sums to.
        foreach (var (coin, grade) in Vouchers)
            Draws.Write(tables, Draws.Coupon(coin), [.. All.Where(pet => pet.Grade == grade).Select(pet => (1.0, Draws.Of(Prize.SupportUnit, pet.Id, grade)))]);
    }
}
