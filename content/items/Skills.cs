/*
 * Holds the active skills and writes them out in two ways: WriteTemplates makes the files of their
 * effects and areas, Write fills the tables. For each skill the private Write adds a row of words
 * and costs, Draw one that names the effects and the area, and Fight one of battle numbers, all
 * under the skill's id. Files and tables meet only by name, so Draw may name only what
 * WriteTemplates writes, and both take shared names from the same helpers. Which record a skill is
 * decides its branch in each method. PassiveSkills borrows Row and joins at the end of Write.
 */
namespace Lanternfall.Content;

/// <summary>Thirty things that a lamplighter learns on the road. A skill's shape and battle numbers bear its id.</summary>
static class Skills
{
    /// <summary>What shows on those who are hit.</summary>
    enum Look { Fire, Ice, Lightning, Poison, Wind, Earth, Holy, Dark }

    /// <param name="Id">Players own it by this number: it stays, and a new skill takes the next free one, wherever it stands.</param>
    /// <param name="Description">{0} is the damage, which grows with the skill. Where a skill has them, {time} and {value} are its seconds and percent.</param>
    abstract record Skill(int Id, string Key, Grade Grade, string Icon, Look Look, double CoolTime, Text Name, Text Description)
    {
        /// <summary>What is heard at the cast, if not what shows on those who are hit.</summary>
        public Look Sound { get; init; } = Look;

        /// <summary>The description where no monster hurts, on the Global server.</summary>
        public Text? Unhurt { get; init; }
    }

    /// <summary>Hits all in its area, some steps before the hero or about him.</summary>
    /// <param name="Numbers">How many show the damage of a blow.</param>
    /// <param name="Ahead">From the hero to the middle of the area, in units of the world.</param>
    /// <param name="Blows">Seconds from the cast. The effect, which bears the name of the icon, strikes in these moments.</param>
    sealed record Area(int Id, string Key, Grade Grade, string Icon, Look Look, double CoolTime, int Numbers, double Ahead, double[] Blows, Text Name, Text Description)
        : Skill(Id, Key, Grade, Icon, Look, CoolTime, Name, Description);

    /// <summary>Flies to the target and hits what stands there.</summary>
    sealed record Missile(int Id, string Key, Grade Grade, string Icon, string Shot, Look Look, double CoolTime, int Numbers, Text Name, Text Description)
        : Skill(Id, Key, Grade, Icon, Look, CoolTime, Name, Description);

    /// <summary>Calls helpers with the figure of a monster.</summary>
    sealed record Helpers(int Id, string Key, Grade Grade, string Icon, double CoolTime, string Figure, int Count, double Time, Text Name, Text Description)
        : Skill(Id, Key, Grade, Icon, Look.Earth, CoolTime, Name, Description);

    /// <summary>
    /// Strengthens the hero for a while and hits nobody. Value is a share, so 0.3 reads as 30
    /// percent in the description, and Time is in seconds. The fixed Look only chooses the sound,
    /// because Draw gives a boost no hit effect.
    /// </summary>
    sealed record Boost(int Id, string Key, Grade Grade, string Icon, double CoolTime, GT_BuffType Type, double Value, double Time, Text Name, Text Description)
        : Skill(Id, Key, Grade, Icon, Look.Holy, CoolTime, Name, Description);

    /// <summary>
    /// Keys must be unique, since they name text keys and area files, and so must ids, which are
    /// shared with the passive skills from 1101 on. Two areas with the same icon would write the
    /// same effect file, so they would also need the same Ahead. Blows must ascend, because the
    /// template stores the wait since the blow before: 0.45, 0.75, 1.05 becomes 0.45, 0.3, 0.3.
    /// </summary>
    static readonly Skill[] all =
    [
        new Missile(1001, "spark_toss", Grade.C, "skill_fire_spark", "shot_fire", Look.Fire, 8, 1,
            new("불씨 던지기", "Spark Toss", "火種投げ", "丟火種", "丢火种", "Lempar Percik"),
            new("불씨를 던져 공격력의 {0}% 피해를 준다. 안 보고 던진다.", "Throws a spark for {0}% of attack. Aiming is optional.", "火種を投げ、攻撃力の{0}%のダメージ。狙いは適当。", "丟出火種，造成攻擊力{0}%的傷害。瞄準隨緣。", "丢出火种，造成攻击力{0}%的伤害。瞄准随缘。", "Melempar percik api, damage {0}% serangan. Bidikannya kira-kira saja.")),
        new Area(1002, "broom_sweep", Grade.C, "skill_slash_wave", Look.Wind, 9, 2, 2, [0.2],
            new("빗자루 쓸기", "Broom Sweep", "ほうき払い", "大掃除", "大扫除", "Sapu Bersih"),
            new("앞의 적을 쓸어 공격력의 {0}% 피해를 준다. 바닥도 깨끗해진다.", "Sweeps the foes in front for {0}% of attack. The floor thanks you.", "前の敵を掃き払い、攻撃力の{0}%のダメージ。床もきれいになる。", "把前方的敵人掃出去，造成攻擊力{0}%的傷害。地板也乾淨了。", "把前方的敌人扫出去，造成攻击力{0}%的伤害。地板也干净了。", "Menyapu musuh di depan, damage {0}% serangan. Lantainya ikut bersih.")),
        new Area(1003, "cold_feet", Grade.C, "skill_ice_ring", Look.Ice, 12, 2, 0, [0.3],
            new("시린 발", "Cold Feet", "冷え性", "手腳冰冷", "手脚冰凉", "Kaki Dingin"),
            new("주위를 얼려 공격력의 {0}% 피해를 준다. 양말은 챙겼나?", "Frost around you for {0}% of attack. Did you pack socks?", "まわりを凍らせ、攻撃力の{0}%のダメージ。靴下は持った？", "凍住四周，造成攻擊力{0}%的傷害。襪子帶了嗎？", "冻住四周，造成攻击力{0}%的伤害。袜子带了吗？", "Membekukan sekitar, damage {0}% serangan. Sudah bawa kaus kaki?")),
        new Boost(1004, "pep_talk", Grade.C, "skill_attack_aura", 30, GT_BuffType.Increase_Attack, 0.3, 10,
            new("혼자 파이팅", "Pep Talk", "ひとり応援団", "自己加油", "自己加油", "Menyemangati Diri"),
            new("{time}초 동안 공격력 {value}% 증가. 박수도 혼자 친다.", "Attack +{value}% for {time}s. You also do the clapping.", "{time}秒間、攻撃力+{value}%。拍手も自分で。", "{time}秒內攻擊力+{value}%。掌聲也是自己拍的。", "{time}秒内攻击力+{value}%。掌声也是自己鼓的。", "Serangan +{value}% selama {time} dtk. Tepuk tangannya juga sendiri.")),

        new Area(1005, "arrow_drizzle", Grade.B, "skill_arrow_rain", Look.Wind, 12, 1, 2, [0.45, 0.75, 1.05],
            new("화살 이슬비", "Arrow Drizzle", "矢の小雨", "毛毛箭雨", "毛毛箭雨", "Gerimis Panah"),
            new("화살이 부슬부슬 내려 공격력의 {0}% 피해를 준다. 우산은 소용없다.", "A light drizzle of arrows for {0}% of attack. Umbrellas won't help.", "矢がしとしと降り、攻撃力の{0}%のダメージ。傘は役に立たない。", "箭像毛毛雨落下，造成攻擊力{0}%的傷害。撐傘沒用。", "箭像毛毛雨落下，造成攻击力{0}%的伤害。打伞没用。", "Panah turun gerimis, damage {0}% serangan. Payung tidak menolong.")),
        new Missile(1006, "ice_spear", Grade.B, "skill_ice_spear", "shot_ice", Look.Ice, 9, 1,
            new("고드름 창", "Icicle Spear", "つららの槍", "冰柱長槍", "冰柱长枪", "Tombak Es"),
            new("고드름을 던져 공격력의 {0}% 피해를 준다. 방금 처마에서 땄다.", "Throws an icicle for {0}% of attack. Fresh from the eaves.", "つららを投げ、攻撃力の{0}%のダメージ。軒先で採れたて。", "射出冰柱，造成攻擊力{0}%的傷害。屋簷現採，保證新鮮。", "射出冰柱，造成攻击力{0}%的伤害。屋檐现摘，保证新鲜。", "Melempar es runcing, damage {0}% serangan. Segar dari kulkas.")),
        new Area(1007, "dizzy_turn", Grade.B, "skill_whirlwind", Look.Wind, 11, 2, 0, [0.35, 0.75],
            new("어질어질 돌기", "Dizzy Turn", "目が回る斬り", "頭暈轉轉轉", "头晕转转转", "Putaran Pusing"),
            new("빙글빙글 돌며 공격력의 {0}% 피해를 준다. 멈추는 법은 아직 안 배웠다.", "Spins for {0}% of attack. Stopping is another lesson.", "ぐるぐる回り、攻撃力の{0}%のダメージ。止まり方はまだ習っていない。", "轉個不停，造成攻擊力{0}%的傷害。怎麼停還沒教。", "转个不停，造成攻击力{0}%的伤害。怎么停还没教。", "Berputar-putar, damage {0}% serangan. Cara berhentinya belum diajarkan.")),
        new Boost(1008, "second_wind", Grade.B, "skill_second_wind", 35, GT_BuffType.Increase_AttackSpeed, 0.5, 10,
            new("뒷심", "Second Wind", "底力", "後勁", "后劲", "Napas Baru"),
            new("{time}초 동안 공격 속도 {value}% 증가. 아침밥의 힘.", "Attack speed +{value}% for {time}s. Nobody knows what became of the first.", "{time}秒間、攻撃速度+{value}%。朝ごはんの力。", "{time}秒內攻擊速度+{value}%。早餐有吃有差。", "{time}秒内攻击速度+{value}%。早饭没白吃。", "Kecepatan serang +{value}% selama {time} dtk. Untung tadi sarapan.")),

        new Area(1009, "lamp_oil", Grade.A, "skill_fire_pool", Look.Fire, 13, 1, 2.5, [0.35, 0.75, 1.15],
            new("등유 쏟기", "Spilled Lamp Oil", "こぼれた灯油", "打翻燈油", "打翻灯油", "Minyak Tumpah"),
            new("쏟은 등유가 불타 공격력의 {0}% 피해를 준다. 정말 실수였다.", "Burns for {0}% of attack. It was an accident, honest.", "こぼした灯油が燃え、攻撃力の{0}%のダメージ。わざとではない。", "打翻的燈油燒起來，造成攻擊力{0}%的傷害。真的不是故意的。", "打翻的灯油烧起来，造成攻击力{0}%的伤害。真的不是故意的。", "Minyaknya terbakar, damage {0}% serangan. Sumpah, tidak sengaja.")),
        new Area(1010, "thunder_ladle", Grade.A, "skill_lightning", Look.Lightning, 14, 3, 2.5, [0.3],
            new("벼락 국자", "Thunder Ladle", "雷おたま", "一杓雷", "一勺雷", "Sesendok Guntur"),
            new("하늘에서 벼락을 한 국자 퍼 와 공격력의 {0}% 피해를 준다. 뜨거우니 조심.", "One ladle of thunderstorm for {0}% of attack. Careful, it's hot.", "空から雷をひとすくい、攻撃力の{0}%のダメージ。熱いうちに。", "從天上舀一杓雷，造成攻擊力{0}%的傷害。小心燙口。", "从天上舀一勺雷，造成攻击力{0}%的伤害。小心烫口。", "Sesendok badai dari langit, damage {0}% serangan. Awas panas.")),
        new Area(1011, "mushroom_cough", Grade.A, "skill_poison", Look.Poison, 15, 1, 2.5, [0.4, 0.75, 1.1, 1.45, 1.8],
            new("버섯 기침", "Mushroom Cough", "きのこの咳", "菇菇咳嗽", "蘑菇咳嗽", "Batuk Jamur"),
            new("포자 구름이 공격력의 {0}% 피해를 준다. 기침할 땐 소매로.", "A cloud of spores for {0}% of attack. Please cover your mouth.", "胞子の雲で、攻撃力の{0}%のダメージ。咳エチケットを守ろう。", "孢子雲造成攻擊力{0}%的傷害。咳嗽請掩口鼻。", "孢子云造成攻击力{0}%的伤害。咳嗽请掩口鼻。", "Awan spora, damage {0}% serangan. Kalau batuk, tutup mulut.")),
        new Boost(1012, "paper_screen", Grade.A, "skill_shield", 30, GT_BuffType.Increase_Defense, 1, 15,
            new("등갓 뒤집어쓰기", "Lampshade", "ランプのかさ", "躲進燈罩", "躲进灯罩", "Topi Kap Lampu"),
            new("{time}초 동안 방어력 {value}% 증가. 아무도 못 알아본다.", "Defense +{value}% for {time}s. Nobody will recognize you.", "{time}秒間、防御力+{value}%。誰にも気づかれない。", "{time}秒內防禦力+{value}%。沒有人認得出你。", "{time}秒内防御力+{value}%。没有人认得出你。", "Pertahanan +{value}% selama {time} dtk. Tidak ada yang mengenalimu."))
        {
            Unhurt = new("{time}초 동안 방어력 {value}% 증가. 이 서버에서는 몬스터에게 다치지 않지만, 잘 어울린다.", "Defense +{value}% for {time}s. Monsters on this server can't hurt you, but it suits you.", "{time}秒間、防御力+{value}%。このサーバーではモンスターに傷つけられないが、よく似合う。", "{time}秒內防禦力+{value}%。這個伺服器的怪物傷不了你，不過戴起來很好看。", "{time}秒内防御力+{value}%。这个服务器的怪物伤不了你，不过戴起来很好看。", "Pertahanan +{value}% selama {time} dtk. Monster di server ini tidak bisa melukaimu, tapi kamu cocok memakainya."),
        },
        new Boost(1013, "dinner_bell", Grade.A, "skill_dinner_bell", 25, GT_BuffType.Aggressive, 0, 6,
            new("저녁 종", "Dinner Bell", "ごはんの鐘", "開飯鈴", "开饭铃", "Lonceng Makan"),
            new("{time}초 동안 모든 몬스터가 달려온다. 오늘의 메뉴는 너.", "All monsters come running for {time}s. You're on the menu.", "{time}秒間、全モンスターが駆けてくる。本日の献立はきみ。", "{time}秒內所有怪物都會衝過來。今天的主菜是你。", "{time}秒内所有怪物都会冲过来。今天的主菜是你。", "Semua monster berlari datang selama {time} dtk. Menu hari ini: kamu.")),

        new Missile(1014, "crescent", Grade.S, "skill_crescent", "shot_slash_wave", Look.Holy, 10, 2,
            new("초승달 베기", "Crescent", "三日月斬り", "切一片月亮", "切一片月亮", "Irisan Bulan"),
            new("달을 한 조각 던져 공격력의 {0}% 피해를 준다. 달은 다시 자란다.", "Throws a slice of moon for {0}% of attack. It grows back.", "月をひと切れ投げ、攻撃力の{0}%のダメージ。月はまた満ちる。", "丟出一片月亮，造成攻擊力{0}%的傷害。月亮會長回來的。", "丢出一片月亮，造成攻击力{0}%的伤害。月亮会长回来的。", "Melempar seiris bulan, damage {0}% serangan. Nanti tumbuh lagi.")),
        new Area(1015, "frost_garden", Grade.S, "skill_frost_garden", Look.Ice, 16, 1, 2, [0.3, 0.55, 0.8],
            new("서리 정원", "Frost Garden", "霜の庭", "霜花園", "霜花园", "Taman Es"),
            new("얼음꽃이 피어 공격력의 {0}% 피해를 준다. 꺾지 마시오.", "Ice flowers bloom for {0}% of attack. Please don't pick them.", "氷の花が咲き、攻撃力の{0}%のダメージ。花は摘まないこと。", "冰花綻放，造成攻擊力{0}%的傷害。請勿攀折花木。", "冰花绽放，造成攻击力{0}%的伤害。请勿攀折花木。", "Bunga es mekar, damage {0}% serangan. Dilarang memetik bunga.")),
        new Helpers(1016, "clay_friend", Grade.S, "skill_summon_golem", 30, "colossus_clay", 1, 12,
            new("진흙 친구", "Clay Friend", "泥んこの友だち", "泥巴朋友", "泥巴朋友", "Teman Tanah Liat"),
            new("{time}초 동안 곁에서 싸우며 칠 때마다 공격력의 {0}% 피해를 준다. 비 오는 날은 쉰다.", "Fights beside you for {time}s, {0}% of attack a blow. Dislikes rain.", "{time}秒間そばで戦い、一撃ごとに攻撃力の{0}%のダメージ。雨の日は休み。", "陪你打{time}秒，每一下造成攻擊力{0}%的傷害。雨天公休。", "陪你打{time}秒，每一下造成攻击力{0}%的伤害。雨天休息。", "Bertarung di sampingmu {time} dtk, damage {0}% serangan per pukulan. Libur kalau hujan.")),
        new Boost(1017, "hot_temper", Grade.S, "skill_hot_temper", 35, GT_BuffType.Increase_SkillDamage, 0.6, 12,
            new("욱하는 성미", "Hot Temper", "かんしゃく", "火氣很大", "火气很大", "Naik Darah"),
            new("{time}초 동안 스킬 피해 {value}% 증가. 누가 간식을 먹었다.", "Skill damage +{value}% for {time}s. Somebody ate your snack.", "{time}秒間、スキルダメージ+{value}%。おやつを食べられた。", "{time}秒內技能傷害+{value}%。有人偷吃了你的點心。", "{time}秒内技能伤害+{value}%。有人偷吃了你的点心。", "Damage skill +{value}% selama {time} dtk. Ada yang makan camilanmu.")),
        new Boost(1018, "lucky_coin", Grade.S, "skill_lucky_coin", 35, GT_BuffType.Increase_CriticalDamage, 0.8, 12,
            new("행운의 동전", "Lucky Coin", "幸運のコイン", "幸運硬幣", "幸运硬币", "Koin Mujur"),
            new("{time}초 동안 치명타 피해 {value}% 증가. 양쪽 다 앞면이다.", "Critical damage +{value}% for {time}s. Both sides are heads.", "{time}秒間、会心ダメージ+{value}%。両面とも表。", "{time}秒內暴擊傷害+{value}%。兩面都是正面。", "{time}秒内暴击伤害+{value}%。两面都是正面。", "Damage kritis +{value}% selama {time} dtk. Dua-duanya sisi depan.")),

        new Area(1019, "meteor", Grade.R, "skill_meteor", Look.Earth, 18, 3, 2.5, [0.5],
            new("떨어진 별", "Dropped Star", "落としものの星", "誰掉的星星", "谁掉的星星", "Bintang Tercecer"),
            new("누가 흘린 별이 떨어져 공격력의 {0}% 피해를 준다. 주인을 찾습니다.", "Somebody dropped a star, {0}% of attack. Owner wanted.", "誰かの落とした星が、攻撃力の{0}%のダメージ。持ち主を探しています。", "有人掉了星星，造成攻擊力{0}%的傷害。失物招領中。", "有人掉了星星，造成攻击力{0}%的伤害。失物招领中。", "Ada bintang terjatuh, damage {0}% serangan. Dicari pemiliknya.")),
        new Area(1020, "storm_kite", Grade.R, "skill_storm_kite", Look.Lightning, 16, 1, 2, [0.25, 0.5, 0.75, 1, 1.25],
            new("폭풍 연", "Storm Kite", "嵐の凧", "風暴風箏", "风暴风筝", "Layangan Badai"),
            new("연줄을 타고 번개가 내려와 공격력의 {0}% 피해를 준다. 따라 하지 마시오.", "Lightning down the string for {0}% of attack. Don't try this at home.", "凧糸を雷が伝い、攻撃力の{0}%のダメージ。まねしないこと。", "閃電順著線下來，造成攻擊力{0}%的傷害。請勿在家模仿。", "闪电顺着线下来，造成攻击力{0}%的伤害。请勿在家模仿。", "Petir turun lewat benang, damage {0}% serangan. Jangan ditiru di rumah.")),
        new Area(1021, "dragon_hiccup", Grade.R, "skill_dragon_breath", Look.Fire, 17, 1, 4, [0.3, 0.65, 1],
            new("용의 딸꾹질", "Dragon's Hiccup", "竜のしゃっくり", "龍在打嗝", "龙在打嗝", "Naga Cegukan"),
            new("뜨거운 딸꾹질이 공격력의 {0}% 피해를 준다. 놀라게 하면 멎는다.", "A hot hiccup for {0}% of attack. Scaring the dragon helps.", "熱いしゃっくりで、攻撃力の{0}%のダメージ。驚かすと止まる。", "熱騰騰的嗝，造成攻擊力{0}%的傷害。嚇牠一跳就會停。", "热腾腾的嗝，造成攻击力{0}%的伤害。吓它一跳就会停。", "Cegukan panas, damage {0}% serangan. Kagetkan naganya supaya berhenti.")),
        new Helpers(1022, "lantern_pack", Grade.R, "skill_lantern_pack", 32, "wolf_ember", 3, 12,
            new("등불 늑대들", "Lantern Pack", "ランタン狼の群れ", "燈籠狼群", "灯笼狼群", "Kawanan Serigala"),
            new("늑대 셋이 {time}초 동안 물 때마다 공격력의 {0}% 피해를 준다. 간식은 별도.", "Three wolves for {time}s, {0}% of attack a bite. Treats not included.", "狼三匹が{time}秒間、ひと噛みごとに攻撃力の{0}%のダメージ。おやつ別売り。", "三隻狼陪打{time}秒，每咬一口造成攻擊力{0}%的傷害。零食另計。", "三只狼陪打{time}秒，每咬一口造成攻击力{0}%的伤害。零食另算。", "Tiga serigala selama {time} dtk, damage {0}% serangan per gigitan. Camilan tidak termasuk.")),
        new Boost(1023, "marching_song", Grade.R, "skill_marching_song", 40, GT_BuffType.Increase_AttackDamage, 1, 15,
            new("행진가", "Marching Song", "行進曲", "進行曲", "进行曲", "Lagu Mars"),
            new("{time}초 동안 일반 공격 피해 {value}% 증가. 가사는 몰라도 된다.", "Basic attack damage +{value}% for {time}s. Humming is fine.", "{time}秒間、通常攻撃ダメージ+{value}%。歌詞はうろ覚えでいい。", "{time}秒內普通攻擊傷害+{value}%。忘詞就用哼的。", "{time}秒内普通攻击伤害+{value}%。忘词就用哼的。", "Damage serangan biasa +{value}% selama {time} dtk. Lupa liriknya, gumamkan saja.")),

        new Area(1024, "star_shower", Grade.HR, "skill_star_shower", Look.Holy, 20, 1, 1.5, [0.45, 0.7, 0.95, 1.2, 1.45],
            new("별 소나기", "Star Shower", "星の夕立", "星星陣雨", "星星阵雨", "Hujan Bintang"),
            new("별이 쏟아져 공격력의 {0}% 피해를 준다. 소원은 한 사람에 하나.", "Stars pour down for {0}% of attack. One wish per person.", "星が降りそそぎ、攻撃力の{0}%のダメージ。願いごとはお一人様ひとつ。", "星星傾盆而下，造成攻擊力{0}%的傷害。每人限許一個願望。", "星星倾盆而下，造成攻击力{0}%的伤害。每人限许一个愿望。", "Bintang tercurah, damage {0}% serangan. Satu orang satu permohonan.")),
        new Area(1025, "winters_yawn", Grade.HR, "skill_winters_yawn", Look.Ice, 19, 2, 3, [0.4, 0.9],
            new("겨울의 하품", "Winter's Yawn", "冬のあくび", "冬天打哈欠", "冬天打哈欠", "Musim Dingin Menguap"),
            new("겨울이 하품을 해 공격력의 {0}% 피해를 준다. 옮으니 조심.", "Winter yawns for {0}% of attack. It's catching.", "冬があくびをして、攻撃力の{0}%のダメージ。うつるので注意。", "冬天打了個哈欠，造成攻擊力{0}%的傷害。會傳染。", "冬天打了个哈欠，造成攻击力{0}%的伤害。会传染。", "Damage {0}% serangan. Awas, menguap itu menular.")),
        new Helpers(1026, "twin_giants", Grade.HR, "skill_twin_giants", 36, "yeti", 2, 15,
            new("눈사람 형제", "Snow Brothers", "雪男兄弟", "雪怪兄弟", "雪怪兄弟", "Yeti Bersaudara"),
            new("둘이 {time}초 동안 칠 때마다 공격력의 {0}% 피해를 준다. 서로 형이라고 우긴다.", "Two of them for {time}s, {0}% of attack a blow. Each says he's the elder.", "二人で{time}秒間、一撃ごとに攻撃力の{0}%のダメージ。どちらも自分が兄だと言う。", "兩兄弟陪打{time}秒，每一下造成攻擊力{0}%的傷害。都說自己是哥哥。", "两兄弟陪打{time}秒，每一下造成攻击力{0}%的伤害。都说自己是哥哥。", "Dua yeti selama {time} dtk, damage {0}% serangan per pukulan. Sama-sama mengaku kakak.")),
        new Boost(1027, "perfect_swing", Grade.HR, "skill_perfect_swing", 40, GT_BuffType.Increase_SuperCriticalDamage, 1.2, 15,
            new("완벽한 스윙", "Perfect Swing", "完璧なひと振り", "完美一揮", "完美一挥", "Ayunan Sempurna"),
            new("{time}초 동안 슈퍼 치명타 피해 {value}% 증가. 아무도 못 봤다.", "Super critical damage +{value}% for {time}s. Nobody was watching.", "{time}秒間、超会心ダメージ+{value}%。誰も見ていなかった。", "{time}秒內超級暴擊傷害+{value}%。可惜沒人看到。", "{time}秒内超级暴击伤害+{value}%。可惜没人看到。", "Damage super kritis +{value}% selama {time} dtk. Sayang tidak ada yang lihat.")),

        new Area(1028, "nine_thousand", Grade.SR, "skill_nine_thousand", Look.Fire, 24, 1, 0, [0.5, 0.8, 1.1, 1.4, 1.75],
            new("구천 등불의 밤", "Night of Nine Thousand", "九千灯の夜", "九千燈之夜", "九千灯之夜", "Malam Sembilan Ribu"),
            new("그날 밤이 한 번 더 온다. 공격력의 {0}% 피해를 준다. 이번엔 안 깜빡였다.", "That night once more, for {0}% of attack. Nobody blinked this time.", "あの夜がもう一度、攻撃力の{0}%のダメージ。今度はまばたきしていない。", "那一夜重演，造成攻擊力{0}%的傷害。這次沒有眨眼。", "那一夜重演，造成攻击力{0}%的伤害。这次没有眨眼。", "Malam itu terulang, damage {0}% serangan. Kali ini tidak ada yang berkedip.")) { Sound = Look.Dark },
        new Area(1029, "dragon_sneeze", Grade.SR, "skill_dragon_sneeze", Look.Fire, 22, 4, 4, [0.45],
            new("용의 재채기", "Dragon's Sneeze", "竜のくしゃみ", "龍打噴嚏", "龙打喷嚏", "Naga Bersin"),
            new("딸꾹질보다 센 것. 공격력의 {0}% 피해를 준다. 용에게 휴지를 주자.", "Worse than the hiccup, {0}% of attack. Bless you.", "しゃっくりより強烈。攻撃力の{0}%のダメージ。竜にティッシュを。", "比打嗝還猛，造成攻擊力{0}%的傷害。誰有衛生紙？", "比打嗝还猛，造成攻击力{0}%的伤害。谁有纸巾？", "Lebih gawat dari cegukan, damage {0}% serangan. Ada tisu?")),
        new Boost(1030, "first_light", Grade.SR, "skill_first_light", 45, GT_BuffType.Increase_HyperCriticalDamage, 2, 20,
            new("첫 빛", "First Light", "最初の光", "第一道光", "第一道光", "Cahaya Pertama"),
            new("{time}초 동안 하이퍼 치명타 피해 {value}% 증가. 5분만 더는 없다.", "Hyper critical damage +{value}% for {time}s. No, not five more minutes.", "{time}秒間、極会心ダメージ+{value}%。あと五分、はなし。", "{time}秒內極限暴擊傷害+{value}%。不准再睡五分鐘。", "{time}秒内极限暴击伤害+{value}%。不许再睡五分钟。", "Damage hiper kritis +{value}% selama {time} dtk. Tidak ada lima menit lagi.")),
    ];

    /// <summary>
    /// Skills of grade C, B and SR have no voucher. A grade listed here must have at least one
    /// skill, active or passive, because Draws.Write throws on an empty group.
    /// </summary>
    public static readonly (Coin Coin, Grade Grade)[] Vouchers =
    [
        (Coin.SummonCoupon_Skill_Grade_A, Grade.A), (Coin.SummonCoupon_Skill_Grade_S, Grade.S),
        (Coin.SummonCoupon_Skill_Grade_R, Grade.R), (Coin.SummonCoupon_Skill_Grade_HR, Grade.HR),
    ];

    /// <summary>With the passive ones.</summary>
    public static IEnumerable<(int Id, Grade Grade)> All => all.Select(skill => (skill.Id, skill.Grade)).Concat(PassiveSkills.All);

    /// <summary>
    /// Searches the active skills only: the key of a passive skill ends in a ContentFault just like
    /// a misspelt one.
    /// </summary>
    public static int Id(string key) => all.FirstOrDefault(skill => skill.Key == key)?.Id ?? throw new ContentFault($"There is no skill {key}");

    /// <summary>
    /// Needs no tables and can run before or after Write. A new sort of skill needs a case here, in
    /// Fight and in the switches of Write and Draw. None of them would fail without it: the switch
    /// here would write no files, and Write would call the skill a buff.
    /// </summary>
    public static void WriteTemplates(TemplateFiles files)
    {
        var templates = new SkillTemplates(files);
        // Every look gets its file, whether or not a skill hits with it, so HitEffect can be used
        // in Draw without a check.
        foreach (var look in Enum.GetValues<Look>())
            templates.Hit(HitEffect(look));
        // Stands before the loop because all helpers share this one effect, which appears at the
        // caster.
        templates.Use(CallEffect, 0);
        foreach (var skill in all)
            switch (skill)
            {
                case Area area:
                    // The effect is moved ahead by the same distance as the area in the next step.
                    // If the two differed, foes would be hit beside what the player sees.
                    templates.Use(area.Icon, area.Ahead);
                    // The width follows from the grade and not from the skill, so all areas of a
                    // family are equally wide. With Ahead at 0 the area lies around the hero; with
                    // 2 its middle is two units in front.
                    templates.Area(area.Key, Curve.SkillReach(Grades.Family(area.Grade)), area.Ahead, area.Blows);
                    break;
                case Missile missile:
                    // Missiles of one look share a cast effect, so this may write the same file
                    // again with the same content.
                    templates.Use(CastEffect(missile.Look), 0);
                    templates.Shot(missile.Shot);
                    // The flight already leads to the target, so the area has no offset of its own
                    // and a single blow without delay. Its width is the same for all missiles,
                    // whatever their grade.
                    templates.Area(missile.Key, Curve.BlowReach, 0, [0]);
                    break;
                case Boost boost:
                    // Boosts below HR share skill_boost, which is written anew for each of them
                    // with the same content. They need no area file, as Draw names none.
                    templates.Use(BoostEffect(boost), 0);
                    break;
                case Helpers:
                    // Helpers strike with the same small area as a missile, centred and at once.
                    // Their call effect is already written above, so only the area is left.
                    templates.Area(skill.Key, Curve.BlowReach, 0, [0]);
                    break;
            }
    }

    /// <summary>
    /// Used for all helpers, also for those whose own icon has another name, such as lantern_pack.
    /// </summary>
    const string CallEffect = "skill_summon_golem";
    /// <summary>The rarest two are worth a show of their own.</summary>
    static string BoostEffect(Boost boost) => boost.Grade >= Grade.HR ? boost.Icon : "skill_boost";
    static string HitEffect(Look look) => "hit_" + look.ToString().ToLowerInvariant();
    /// <summary>
    /// Only missiles cast with this; areas, boosts and helpers have their effects from elsewhere,
    /// as the switch in Draw shows.
    /// </summary>
    static string CastEffect(Look look) => "cast_" + look.ToString().ToLowerInvariant();

    /// <summary>
    /// The order of the parts sets only the order of the rows, since the draws read the lists and
    /// not the tables.
    /// </summary>
    public static void Write(Tables tables)
    {
        foreach (var skill in all)
            Write(tables, skill);
        PassiveSkills.Write(tables);
        // All skills of a grade share equally, the passive ones included. Grade A has five active
        // skills and one passive, so each gets 166666 of the million, and Draws.Write adds the
        // remaining 4 to one of them.
        foreach (var (coin, grade) in Vouchers)
            Draws.Write(tables, Draws.Coupon(coin), [.. All.Where(skill => skill.Grade == grade).Select(skill => (1.0, Draws.Of(Prize.Skill, skill.Id, grade)))]);
    }

    /// <summary>
    /// The one place where a skill's rows are put together. The shape, the battle numbers and, for
    /// boosts, the buff all reuse the skill's id, so a skill whose id changes takes its other rows
    /// along.
    /// </summary>
    static void Write(Tables tables, Skill skill)
    {
        var id = skill.Id;
        var family = Grades.Family(skill.Grade);
        // Boost falls under the default arm. The type goes on to Fight, so the skill row and the
        // battle row can't disagree.
        var type = skill switch { Area => GT_SkillType.Range, Missile => GT_SkillType.Shoot, Helpers => GT_SkillType.Summon, _ => GT_SkillType.Buff };
        // Seconds and percent are put into both descriptions before Row picks one. A missing
        // Unhurt stays null, which tells Row to keep the usual words.
        var row = Row(tables, id, skill.Key, skill.Grade, skill.Name, Describe(skill, skill.Description), skill.Unhurt is { } words ? Describe(skill, words) : null);
        (row.SHAPE_ID, row.TYPE, row.ICON_SPRITE_KEY) = (id, type, skill.Icon);
        // The id decides what owning the skill gives: 1001 is odd and raises attack, 1002 is even
        // and raises skill damage. Neighbouring skills thus differ, and a new id can change the
        // bonus.
        row.HOLDING_EFFECT = [Curve.SkillHolding(family, id % 2 == 0 ? Stat.Base_Increase_SkillDamage : Stat.Base_Increase_Attack)];
        tables.Add(row);
        Draw(tables, skill);
        Fight(tables, skill, type, family);
    }

    /// <summary>What all skills have: words, and what their levels cost.</summary>
    public static SkillRow Row(Tables tables, int id, string key, Grade grade, Text name, Text description, Text? unhurt)
    {
        // Skills of one family agree in level cost, cap group and teardown value. Family 3 has cap
        // group 24 and a teardown value of 4.
        var family = Grades.Family(grade);
        // Leaves type, icon and owned bonus to the caller, who also adds the row. The words for
        // Global get a key of their own that ends in _gb, so they never stand under the key of the
        // usual description. Both conditions are needed: on Global a skill without such words
        // falls back to the usual ones.
        return new SkillRow
        {
            ID = id, GRADE = grade,
            NAME_KEY = tables.Texts.Add(TextSheet.Skill, "text_key_name_skill_" + key, name),
            DESC_KEY = tables.Global && unhurt is { } words
                ? tables.Texts.Add(TextSheet.Skill, $"text_key_desc_skill_{key}_gb", words)
                : tables.Texts.Add(TextSheet.Skill, "text_key_desc_skill_" + key, description),
            LEVELUP_COST_TYPE = Coin.Circuit_Skill, LEVELUP_COST_VALUE = Curve.SkillLevelCost(family), LEVELUP_COST_GROW_BASIS_TYPE = Basis.Level,
            OVERLEVEL_GROUP_ID = OverLevels.Skill(family), TEARDOWN_GET_CURRENCY_TYPE = Coin.Circuit_OverLevel, TEARDOWN_GET_VALUE = 1 + family,
        };
    }

    /// <summary>
    /// Fills {time} and {value} in every language at once and leaves {0} as it stands, because the
    /// damage changes with the skill's level and can't be written down here.
    /// </summary>
    static Text Describe(Skill skill, Text description)
    {
        // Areas and missiles have neither, and helpers have only a time. A placeholder used in the
        // wrong description would show 0 and raise no error.
        var (time, value) = skill switch { Boost boost => (boost.Time, boost.Value), Helpers helpers => (helpers.Time, 0), _ => (0, 0) };
        // Rounding turns the share into a whole percent, so 1.2 shows as 120 and no trace of
        // floating point arithmetic gets into the text. A Value finer than a hundredth would lose
        // its decimals here.
        return description.Each(words => words.Replace("{time}", $"{time}").Replace("{value}", $"{Math.Round(100 * value)}"));
    }

    /// <summary>
    /// Names what is seen and heard at the cast. Except for the helpers' figure, each effect or
    /// area named here is a file from WriteTemplates, and the switches must choose the same names
    /// as the cases there. Where a skill has no such part the field holds the word none.
    /// </summary>
    static void Draw(Tables tables, Skill skill)
    {
        // Counts on the enum listing grades from common to rare. Only areas shake the camera, with
        // 0.4 for 0.45 from grade R up and 0.2 for 0.25 below.
        var strong = skill.Grade >= Grade.R;
        // The sound usually follows the look, but a skill can set its own: nine_thousand sounds
        // like skill_dark and still shows hit_fire. In the choice of the dark effect SR must be
        // tested before HR, because an SR skill passes both tests and would otherwise get Type_1.
        tables.Add(new SkillShapeRow
        {
            ID = skill.Id, USE_SOUND_KEY = "skill_" + skill.Sound.ToString().ToLowerInvariant(),
            // Only a boost follows the hero about.
            IS_WORLD = skill is not Boost,
            USE_FX_ID = skill switch { Area => skill.Icon, Boost boost => BoostEffect(boost), Helpers => CallEffect, _ => CastEffect(skill.Look) },
            SHOOT_FX_ID = skill is Missile missile ? missile.Shot : "none",
            HIT_FX_ID = skill is Boost ? "none" : HitEffect(skill.Look),
            // One area a skill: the game keeps a single object for each name, and two casts at once would share it.
            RANGE_DETECTOR_ID = skill is Boost ? "none" : skill.Key,
            SUMMON_FX_ID = skill is Helpers helpers ? helpers.Figure : "none",
            CAM_SHAKE_POWER = skill is Area ? strong ? 0.4 : 0.2 : 0, CAM_SHAKE_TIME = skill is Area ? strong ? 0.45 : 0.25 : 0,
            MOTION_TYPE = skill is Missile ? 0 : 1, MOTION_DELAY = 0.35,
            DARK_EFFECT_TYPE = skill.Grade >= Grade.SR ? GT_SkillDarkEffectType.Type_2 : skill.Grade >= Grade.HR ? GT_SkillDarkEffectType.Type_1 : GT_SkillDarkEffectType.None,
        });
    }

    /// <summary>
    /// The wait counts in tenths: 8 seconds give 0.8 of the family's damage and 24 seconds give
    /// 2.4. For helpers 0.3 is shared among their number, so three wolves with a wait of 32 seconds
    /// have 3.2 * 0.3 / 3 = 0.32 each, and one clay friend with 30 seconds has 0.9. A boost has 0.
    /// How many numbers or blows a skill shows doesn't enter into it.
    /// </summary>
    static void Fight(Tables tables, Skill skill, GT_SkillType type, int family)
    {
        // A longer wait hits harder, helpers spread theirs over their blows.
        var damage = Curve.SkillDamage(family) * skill.CoolTime / 10 * skill switch { Helpers helpers => 0.3 / helpers.Count, Boost => 0, _ => 1 };
        // Growth is a share of the damage, so it carries the wait and the number of helpers with
        // it and is 0 for a boost. The fields that only one sort of skill has are filled in the
        // switch.
        var row = new SkillLevelRow
        {
            ID = skill.Id, SKILL_TYPE = type, COOL_TIME = skill.CoolTime, DAMAGE = damage, DAMAGE_GROW_VALUE = damage * Curve.SkillGrowth,
        };
        switch (skill)
        {
            // The number of blows must equal the number of steps in the area's template. Both come
            // from Blows, so a blow added to the list reaches both.
            case Area area:
                (row.HIT_COUNT, row.DETECT_COUNT) = (area.Numbers, area.Blows.Length);
                break;
            // All missiles fly at the same speed. The number of detections stays unset, as the
            // template of a missile has only one step.
            case Missile missile:
                (row.HIT_COUNT, row.SPEED) = (missile.Numbers, 5);
                break;
            // All helpers fight with one shared status, so they differ only in figure, count, time
            // and damage.
            case Helpers helpers:
                (row.SUMMON_COUNT, row.SUMMON_TYPE, row.SUMMON_AI_TYPE, row.LIFE_TIME, row.UNIT_STATUS_ID) = (helpers.Count, 2, 2, helpers.Time, Monsters.HelperStatus);
                break;
            case Boost boost:
                // The buff has the id of its skill, which makes the link unique without numbers of
                // its own.
                row.BUFF_ID = skill.Id;
                // The value goes in as a share, 0.3 and not 30; only the description turns it into
                // percent. A boost that works by its type alone, like dinner_bell, has the value
                // 0.
                tables.Add(new BuffRow { ID = skill.Id, TYPE = boost.Type, TIME = boost.Time, VALUE = boost.Value });
                break;
        }
        // Comes after the switch, so the row goes to the tables with the fields of its sort
        // already filled.
        tables.Add(row);
    }
}
