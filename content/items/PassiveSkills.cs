/*
 * Writes the skills that work by being owned. Skills.Write calls Write after its own skills, and
 * the rows come from Skills.Row, so both sorts share a table, level costs and level caps. Only the
 * type, the icon and the bonus are set here; these skills get no shape, battle or buff row.
 * Through All they also enter the coupon draws of Skills.
 */
namespace Lanternfall.Content;

/// <summary>What a lamplighter does without thinking. Passive skills act by being owned and take no slot.</summary>
static class PassiveSkills
{
    /// <summary>
    /// Key becomes part of the text keys and of the icon's name. Unhurt takes the place of
    /// Description on the Global server; where it is null, Description serves there too.
    /// </summary>
    sealed record Habit(int Id, string Key, Grade Grade, Stat Stat, Text Name, Text Description, Text? Unhurt = null);

    /// <summary>
    /// The ids stand in one table with those of Skills, which run from 1001 to 1030, so the two
    /// ranges must not meet.
    /// </summary>
    static readonly Habit[] all =
    [
        new(1101, "thick_socks", Grade.C, Stat.Base_Increase_HP,
            new("두꺼운 양말", "Thick Socks", "厚手の靴下", "厚襪子", "厚袜子", "Kaus Kaki Tebal"),
            new("체력이 늘어난다. 결국 챙겨 왔다.", "More HP. You did pack them after all.", "HPが増える。ちゃんと持ってきていた。", "生命提升。結果還是帶了。", "生命提升。结果还是带了。", "HP bertambah. Ternyata dibawa juga."),
            new("체력이 늘어난다. 이 서버에서는 몬스터에게 다치지 않지만, 발은 따뜻하다.", "More HP. Monsters on this server can't hurt you, but your feet are warm.", "HPが増える。このサーバーではモンスターに傷つけられないが、足は温かい。", "生命提升。這個伺服器的怪物傷不了你，不過腳很暖和。", "生命提升。这个服务器的怪物伤不了你，不过脚很暖和。", "HP bertambah. Monster di server ini tidak bisa melukaimu, tapi kakimu hangat.")),
        new(1102, "whistling", Grade.B, Stat.Base_Increase_Attack_BaseMonsterDamage,
            new("밤길 휘파람", "Whistling in the Dark", "夜道の口笛", "夜路口哨", "夜路口哨", "Siulan Malam"),
            new("몬스터에게 주는 피해가 늘어난다. 다들 따라 부르느라 바쁘다.", "More damage to monsters. They're busy humming along.", "モンスターへのダメージが増える。みんな一緒に口ずさんでいる。", "對怪物的傷害提升。牠們忙著跟著哼。", "对怪物的伤害提升。它们忙着跟着哼。", "Damage ke monster bertambah. Mereka sibuk ikut bersenandung.")),
        new(1103, "taking_aim", Grade.A, Stat.Base_CriticalDamage,
            new("보고 던지기", "Taking Aim", "ちゃんと狙う", "認真瞄準", "认真瞄准", "Bidik Dulu"),
            new("치명타 피해가 늘어난다. 보니까 잘 맞는다.", "More critical damage. It turns out that aiming helps.", "会心ダメージが増える。狙うと当たるらしい。", "暴擊傷害提升。原來瞄準真的有用。", "暴击伤害提升。原来瞄准真的有用。", "Damage kritis bertambah. Ternyata membidik ada gunanya.")),
        new(1104, "strong_arm", Grade.S, Stat.Base_Increase_Attack_BaseDamage,
            new("등불지기의 팔", "Lamplighter's Arm", "灯守の腕", "點燈人的手臂", "点灯人的手臂", "Lengan Kuat"),
            new("일반 공격 피해가 늘어난다. 등불 구천 개, 전부 손으로 건다.", "More basic attack damage. Nine thousand lanterns, all hung by hand.", "通常攻撃ダメージが増える。九千の灯り、すべて手作業。", "普通攻擊傷害提升。九千盞燈籠，全靠手掛。", "普通攻击伤害提升。九千盏灯笼，全靠手挂。", "Damage serangan biasa bertambah. Sembilan ribu lentera, digantung manual.")),
        new(1105, "folding_ladder", Grade.S, Stat.Base_Increase_Attack_BossMonsterDamage,
            new("접이식 사다리", "Folding Ladder", "折りたたみはしご", "折疊梯", "折叠梯", "Tangga Lipat"),
            new("보스에게 주는 피해가 늘어난다. 보스는 대개 키가 클 뿐이다.", "More damage to bosses. Most of them are just tall.", "ボスへのダメージが増える。たいていは背が高いだけ。", "對首領的傷害提升。牠們多半只是長得高。", "对首领的伤害提升。它们多半只是长得高。", "Damage ke bos bertambah. Kebanyakan cuma badannya tinggi.")),
        new(1106, "eyes_shut", Grade.R, Stat.Base_Increase_SkillDamage,
            new("눈 감고도 척척", "With Your Eyes Shut", "目をつぶってもできる", "閉著眼睛都會", "闭着眼睛都会", "Sambil Merem"),
            new("스킬 피해가 늘어난다. 뜨고 해도 된다.", "More skill damage. Works with them open, too.", "スキルダメージが増える。開けていてもできる。", "技能傷害提升。張開眼睛也可以。", "技能伤害提升。睁开眼睛也可以。", "Damage skill bertambah. Melek juga bisa.")),
        new(1107, "sixth_sense", Grade.HR, Stat.Base_SuperCriticalDamage,
            new("육감", "Sixth Sense", "第六感", "第六感", "第六感", "Indra Keenam"),
            new("슈퍼 치명타 피해가 늘어난다. 나머지 오감이 샘낸다.", "More super critical damage. The other five are a little jealous.", "超会心ダメージが増える。残りの五感がうらやましがる。", "超級暴擊傷害提升。其他五感有點吃醋。", "超级暴击伤害提升。其他五感有点吃醋。", "Damage super kritis bertambah. Lima indra lainnya agak iri.")),
        new(1108, "night_watch", Grade.SR, Stat.Base_HyperCriticalDamage,
            new("불침번", "Night Watch", "夜番", "守夜", "守夜", "Jaga Malam"),
            new("하이퍼 치명타 피해가 늘어난다. 이번엔 한쪽 눈씩 깜빡인다.", "More hyper critical damage. This time you blink one eye at a time.", "極会心ダメージが増える。今度は片目ずつまばたきする。", "極限暴擊傷害提升。這次兩隻眼睛輪流眨。", "极限暴击伤害提升。这次两只眼睛轮流眨。", "Damage hiper kritis bertambah. Kali ini matanya berkedip bergantian.")),
    ];

    /// <summary>
    /// Skills.All appends these to its own, so an A coupon can give taking_aim beside the five
    /// active skills of that grade. A changed grade here shifts the odds of the coupons.
    /// </summary>
    public static IEnumerable<(int Id, Grade Grade)> All => all.Select(habit => (habit.Id, habit.Grade));

    public static void Write(Tables tables)
    {
        foreach (var habit in all)
        {
            // Row returns the row without adding it to the tables, which leaves room to set the
            // fields that differ.
            var row = Skills.Row(tables, habit.Id, habit.Key, habit.Grade, habit.Name, habit.Description, habit.Unhurt);
            row.APPLY_TYPE = GT_SkillApplyType.Passive;
            // Active skills name their icon, here it follows from the key: thick_socks needs a
            // picture called skill_thick_socks.
            row.ICON_SPRITE_KEY = "skill_" + habit.Key;
            // The strength comes from the family of the grade and from the stat, so two habits
            // that agree in both would give the same bonus.
            row.HOLDING_EFFECT = [Curve.PassiveHolding(Grades.Family(habit.Grade), habit.Stat)];
            tables.Add(row);
        }
    }
}
