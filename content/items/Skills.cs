namespace Lanternfall.Content;

/// <summary>Thirty things that a lamplighter learns on the road. A skill's shape and battle numbers bear its id.</summary>
static class Skills
{
    /// <summary>What shows on those who are hit.</summary>
    enum Look { Fire, Ice, Lightning, Poison, Wind, Earth, Holy, Dark }

    abstract record Skill(string Key, Grade Grade, string Icon, Look Look, double CoolTime, Text Name, Text Description);

    /// <summary>Hits all in its area, some steps before the hero or about him.</summary>
    /// <param name="Numbers">How many show the damage of a blow.</param>
    /// <param name="Ahead">From the hero to the middle of the area, in units of the world.</param>
    /// <param name="Blows">Seconds from the cast. The effect, which bears the name of the icon, strikes in these moments.</param>
    sealed record Area(string Key, Grade Grade, string Icon, Look Look, double CoolTime, int Numbers, double Ahead, double[] Blows, Text Name, Text Description)
        : Skill(Key, Grade, Icon, Look, CoolTime, Name, Description);

    /// <summary>Flies to the target and hits what stands there.</summary>
    sealed record Missile(string Key, Grade Grade, string Icon, string Shot, Look Look, double CoolTime, int Numbers, Text Name, Text Description)
        : Skill(Key, Grade, Icon, Look, CoolTime, Name, Description);

    /// <summary>Calls helpers with the figure of a monster.</summary>
    sealed record Helpers(string Key, Grade Grade, string Icon, double CoolTime, string Figure, int Count, double Time, Text Name, Text Description)
        : Skill(Key, Grade, Icon, Look.Earth, CoolTime, Name, Description);

    sealed record Boost(string Key, Grade Grade, string Icon, double CoolTime, GT_BuffType Type, double Value, double Time, Text Name, Text Description)
        : Skill(Key, Grade, Icon, Look.Holy, CoolTime, Name, Description);

    const int FirstId = 1001;

    static readonly Skill[] all =
    [
        new Missile("spark_toss", Grade.C, "skill_fire_spark", "shot_fire", Look.Fire, 8, 1,
            new("불씨 던지기", "Spark Toss", "火種投げ", "拋火種", "抛火种", "Lempar Percik"),
            new("불씨를 던져 공격력의 {0}% 피해를 준다. 안 보고 던진다.", "Throws a spark for {0}% of attack. Aiming is optional.", "火種を投げて攻撃力の{0}%のダメージ。狙いは適当。", "拋出火種，造成攻擊力{0}%的傷害。不太瞄準。", "抛出火种，造成攻击力{0}%的伤害。不太瞄准。", "Melempar percik api: {0}% serangan. Bidikan opsional.")),
        new Area("broom_sweep", Grade.C, "skill_slash_wave", Look.Wind, 9, 2, 2, [0.2],
            new("빗자루 쓸기", "Broom Sweep", "ほうき払い", "掃帚橫掃", "扫帚横扫", "Sapuan Gagang"),
            new("앞의 적을 쓸어 내며 공격력의 {0}% 피해를 준다. 바닥도 깨끗해진다.", "Sweeps the foes in front for {0}% of attack. The floor thanks you.", "前の敵を払い攻撃力の{0}%のダメージ。床もきれいになる。", "掃飛前方敵人，造成攻擊力{0}%的傷害。地板也乾淨了。", "扫飞前方敌人，造成攻击力{0}%的伤害。地板也干净了。", "Menyapu musuh di depan: {0}% serangan. Lantai pun bersih.")),
        new Area("cold_feet", Grade.C, "skill_ice_ring", Look.Ice, 12, 2, 0, [0.3],
            new("시린 발", "Cold Feet", "冷え性", "腳底發涼", "脚底发凉", "Kaki Dingin"),
            new("주위를 얼려 공격력의 {0}% 피해를 준다. 양말은 챙겼나?", "Frost around you for {0}% of attack. Did you pack socks?", "周りを凍らせ攻撃力の{0}%のダメージ。靴下は持った？", "冰凍周圍，造成攻擊力{0}%的傷害。襪子帶了嗎？", "冰冻周围，造成攻击力{0}%的伤害。袜子带了吗？", "Embun beku di sekitarmu: {0}% serangan. Bawa kaus kaki?")),
        new Boost("pep_talk", Grade.C, "skill_attack_aura", 30, GT_BuffType.Increase_Attack, 0.3, 10,
            new("혼잣말 응원", "Pep Talk", "ひとり応援", "自我喊話", "自我喊话", "Semangat Diri"),
            new("스스로를 응원한다. 10초 동안 공격력 30% 증가.", "You can do it! Attack +30% for 10 s.", "自分を励ます。10秒間、攻撃力+30%。", "為自己打氣。10秒內攻擊力+30%。", "为自己打气。10秒内攻击力+30%。", "Kamu pasti bisa! Serangan +30% selama 10 dtk.")),

        new Area("arrow_drizzle", Grade.B, "skill_arrow_rain", Look.Wind, 12, 1, 2, [0.45, 0.75, 1.05],
            new("화살 이슬비", "Arrow Drizzle", "矢の小雨", "箭雨綿綿", "箭雨绵绵", "Gerimis Panah"),
            new("화살이 부슬부슬 내려 공격력의 {0}% 피해를 준다.", "A light drizzle of arrows for {0}% of attack.", "矢がしとしと降り攻撃力の{0}%のダメージ。", "箭矢綿綿落下，造成攻擊力{0}%的傷害。", "箭矢绵绵落下，造成攻击力{0}%的伤害。", "Hujan panah tipis: {0}% serangan.")),
        new Missile("ice_spear", Grade.B, "skill_ice_spear", "shot_ice", Look.Ice, 9, 1,
            new("고드름 창", "Icicle Spear", "つらら槍", "冰柱長槍", "冰柱长枪", "Tombak Es"),
            new("처마에서 딴 고드름으로 공격력의 {0}% 피해를 준다.", "Fresh from the eaves: {0}% of attack.", "軒先のつららで攻撃力の{0}%のダメージ。", "用屋簷下的冰柱造成攻擊力{0}%的傷害。", "用屋檐下的冰柱造成攻击力{0}%的伤害。", "Segar dari atap: {0}% serangan.")),
        new Area("dizzy_turn", Grade.B, "skill_whirlwind", Look.Wind, 11, 2, 0, [0.35, 0.75],
            new("어질어질 돌기", "Dizzy Turn", "目まわし斬り", "暈眩迴旋", "晕眩回旋", "Putaran Pusing"),
            new("빙글빙글 돌며 공격력의 {0}% 피해를 준다. 멈추는 법은 모른다.", "Spins for {0}% of attack. Stopping is another lesson.", "ぐるぐる回り攻撃力の{0}%のダメージ。止まり方は未習得。", "不停旋轉，造成攻擊力{0}%的傷害。還沒學會停。", "不停旋转，造成攻击力{0}%的伤害。还没学会停。", "Berputar: {0}% serangan. Cara berhenti belum dipelajari.")),
        new Boost("second_wind", Grade.B, "skill_second_wind", 35, GT_BuffType.Increase_AttackSpeed, 0.5, 10,
            new("뒷심", "Second Wind", "底力", "後勁", "后劲", "Napas Kedua"),
            new("10초 동안 공격 속도 50% 증가. 첫 번째 바람은 어디 갔지?", "Attack speed +50% for 10 s. Nobody knows what became of the first.", "10秒間、攻撃速度+50%。", "10秒內攻擊速度+50%。", "10秒内攻击速度+50%。", "Kecepatan serang +50% selama 10 dtk.")),

        new Area("lamp_oil", Grade.A, "skill_fire_pool", Look.Fire, 13, 1, 2.5, [0.35, 0.75, 1.15],
            new("등유 쏟기", "Spilled Lamp Oil", "こぼれた灯油", "打翻燈油", "打翻灯油", "Minyak Tumpah"),
            new("실수로 쏟은 등유가 불타 공격력의 {0}% 피해를 준다. 정말 실수였다.", "Burns for {0}% of attack. It was an accident, honest.", "うっかりこぼれた灯油が燃え攻撃力の{0}%のダメージ。", "不小心打翻的燈油燃燒，造成攻擊力{0}%的傷害。", "不小心打翻的灯油燃烧，造成攻击力{0}%的伤害。", "Terbakar: {0}% serangan. Sungguh tak sengaja.")),
        new Area("thunder_ladle", Grade.A, "skill_lightning", Look.Lightning, 14, 3, 2.5, [0.3],
            new("벼락 국자", "Thunder Ladle", "雷おたま", "雷霆湯杓", "雷霆汤勺", "Sendok Guntur"),
            new("하늘에서 벼락을 한 국자 퍼 와 공격력의 {0}% 피해를 준다.", "One ladle of thunderstorm: {0}% of attack.", "空から雷をひとすくい。攻撃力の{0}%のダメージ。", "從天上舀一杓雷，造成攻擊力{0}%的傷害。", "从天上舀一勺雷，造成攻击力{0}%的伤害。", "Satu sendok badai: {0}% serangan.")),
        new Area("mushroom_cough", Grade.A, "skill_poison", Look.Poison, 15, 1, 2.5, [0.4, 0.75, 1.1, 1.45, 1.8],
            new("버섯 기침", "Mushroom Cough", "きのこの咳", "蘑菇咳嗽", "蘑菇咳嗽", "Batuk Jamur"),
            new("포자 구름이 공격력의 {0}% 피해를 준다. 입을 가려 주세요.", "A cloud of spores for {0}% of attack. Please cover your mouth.", "胞子の雲が攻撃力の{0}%のダメージ。口をおおってね。", "孢子雲造成攻擊力{0}%的傷害。請掩住口鼻。", "孢子云造成攻击力{0}%的伤害。请掩住口鼻。", "Awan spora: {0}% serangan. Tutup mulutmu.")),
        new Boost("paper_screen", Grade.A, "skill_shield", 30, GT_BuffType.Increase_Defense, 1, 15,
            new("종이 갓", "Paper Shade", "紙のかさ", "紙燈罩", "纸灯罩", "Tudung Kertas"),
            new("등불 갓을 뒤집어쓴다. 15초 동안 방어력 100% 증가.", "Hide in a lampshade. Defense +100% for 15 s.", "ランプのかさに隠れる。15秒間、防御力+100%。", "躲進燈罩裡。15秒內防禦力+100%。", "躲进灯罩里。15秒内防御力+100%。", "Sembunyi di tudung lampu. Pertahanan +100% 15 dtk.")),
        new Boost("dinner_bell", Grade.A, "skill_dinner_bell", 25, GT_BuffType.Aggressive, 0, 6,
            new("저녁 종", "Dinner Bell", "夕飯の鐘", "晚餐鐘", "晚餐钟", "Lonceng Makan"),
            new("6초 동안 모든 몬스터가 달려온다. 메뉴는 너.", "All monsters come running for 6 s. You are on the menu.", "6秒間、全モンスターが寄ってくる。献立はきみ。", "6秒內所有怪物都會跑來。菜單上是你。", "6秒内所有怪物都会跑来。菜单上是你。", "Semua monster datang 6 dtk. Menunya: kamu.")),

        new Missile("crescent", Grade.S, "skill_crescent", "shot_slash_wave", Look.Holy, 10, 2,
            new("초승달 베기", "Crescent", "三日月斬り", "新月斬", "新月斩", "Bulan Sabit"),
            new("달을 한 조각 베어 던져 공격력의 {0}% 피해를 준다. 달은 다시 자란다.", "Throws a slice of moon for {0}% of attack. It grows back.", "月をひと切れ投げ攻撃力の{0}%のダメージ。月はまた育つ。", "拋出一片月亮，造成攻擊力{0}%的傷害。月亮會長回來。", "抛出一片月亮，造成攻击力{0}%的伤害。月亮会长回来。", "Melempar sepotong bulan: {0}% serangan. Nanti tumbuh lagi.")),
        new Area("frost_garden", Grade.S, "skill_frost_garden", Look.Ice, 16, 1, 2, [0.3, 0.55, 0.8],
            new("서리 정원", "Frost Garden", "霜の庭", "霜之花園", "霜之花园", "Taman Embun Beku"),
            new("얼음꽃이 피어 공격력의 {0}% 피해를 준다. 꺾지 마세요.", "Ice flowers bloom for {0}% of attack. Please don't pick them.", "氷の花が咲き攻撃力の{0}%のダメージ。摘まないでね。", "冰花綻放，造成攻擊力{0}%的傷害。請勿採摘。", "冰花绽放，造成攻击力{0}%的伤害。请勿采摘。", "Bunga es mekar: {0}% serangan. Jangan dipetik.")),
        new Helpers("clay_friend", Grade.S, "skill_summon_golem", 30, "colossus_clay", 1, 12,
            new("진흙 친구", "Clay Friend", "泥んこの友", "泥巴朋友", "泥巴朋友", "Teman Tanah Liat"),
            new("12초 동안 함께 싸우며 칠 때마다 공격력의 {0}% 피해를 준다.", "Fights beside you for 12 s, {0}% of attack a blow.", "12秒間ともに戦い、一撃ごとに攻撃力の{0}%のダメージ。", "並肩作戰12秒，每擊造成攻擊力{0}%的傷害。", "并肩作战12秒，每击造成攻击力{0}%的伤害。", "Bertarung bersamamu 12 dtk, {0}% serangan per pukulan.")),
        new Boost("hot_temper", Grade.S, "skill_hot_temper", 35, GT_BuffType.Increase_SkillDamage, 0.6, 12,
            new("욱하는 성미", "Hot Temper", "かんしゃく", "火爆脾氣", "火爆脾气", "Naik Darah"),
            new("12초 동안 스킬 피해 60% 증가.", "Skill damage +60% for 12 s.", "12秒間、スキルダメージ+60%。", "12秒內技能傷害+60%。", "12秒内技能伤害+60%。", "Kerusakan keterampilan +60% selama 12 dtk.")),
        new Boost("lucky_coin", Grade.S, "skill_lucky_coin", 35, GT_BuffType.Increase_CriticalDamage, 0.8, 12,
            new("행운의 동전", "Lucky Coin", "幸運のコイン", "幸運硬幣", "幸运硬币", "Koin Mujur"),
            new("12초 동안 치명타 피해 80% 증가. 뒷면이 나와도 괜찮다.", "Critical damage +80% for 12 s. Heads or tails.", "12秒間、会心ダメージ+80%。", "12秒內暴擊傷害+80%。", "12秒内暴击伤害+80%。", "Kerusakan kritis +80% selama 12 dtk.")),

        new Area("meteor", Grade.R, "skill_meteor", Look.Earth, 18, 3, 2.5, [0.5],
            new("떨어진 별", "Dropped Star", "落とした星", "掉落的星星", "掉落的星星", "Bintang Jatuh"),
            new("누가 별을 떨어뜨렸다. 공격력의 {0}% 피해를 준다. 주인을 찾습니다.", "Somebody dropped a star: {0}% of attack. Owner wanted.", "誰かの落とした星が攻撃力の{0}%のダメージ。落とし主募集中。", "有人掉了星星，造成攻擊力{0}%的傷害。尋找失主中。", "有人掉了星星，造成攻击力{0}%的伤害。寻找失主中。", "Ada yang menjatuhkan bintang: {0}% serangan. Dicari pemiliknya.")),
        new Area("storm_kite", Grade.R, "skill_storm_kite", Look.Lightning, 16, 1, 2, [0.25, 0.5, 0.75, 1, 1.25],
            new("폭풍 연", "Storm Kite", "嵐の凧", "風暴風箏", "风暴风筝", "Layang-layang Badai"),
            new("연줄을 타고 번개가 내려와 공격력의 {0}% 피해를 준다. 따라 하지 마세요.", "Lightning down the string for {0}% of attack. Don't try this at home.", "凧糸を雷が走り攻撃力の{0}%のダメージ。まねしないでね。", "閃電沿線而下，造成攻擊力{0}%的傷害。請勿模仿。", "闪电沿线而下，造成攻击力{0}%的伤害。请勿模仿。", "Petir turun lewat benang: {0}% serangan. Jangan ditiru.")),
        new Area("dragon_hiccup", Grade.R, "skill_dragon_breath", Look.Fire, 17, 1, 4, [0.3, 0.65, 1],
            new("용의 딸꾹질", "Dragon's Hiccup", "竜のしゃっくり", "龍之打嗝", "龙之打嗝", "Cegukan Naga"),
            new("용의 딸꾹질이 공격력의 {0}% 피해를 준다. 놀라게 하면 멎는다.", "A hot hiccup for {0}% of attack. Scaring the dragon helps.", "熱いしゃっくりで攻撃力の{0}%のダメージ。驚かすと止まる。", "滾燙的嗝，造成攻擊力{0}%的傷害。嚇一嚇就好。", "滚烫的嗝，造成攻击力{0}%的伤害。吓一吓就好。", "Cegukan panas: {0}% serangan. Kagetkan naganya.")),
        new Helpers("lantern_pack", Grade.R, "skill_lantern_pack", 32, "wolf_ember", 3, 12,
            new("등불 늑대들", "Lantern Pack", "灯りの群れ", "燈籠狼群", "灯笼狼群", "Kawanan Lentera"),
            new("늑대 셋이 12초 동안 칠 때마다 공격력의 {0}% 피해를 준다. 간식은 별도.", "Three wolves for 12 s, {0}% of attack a bite. Treats not included.", "狼三匹が12秒間、ひと噛み攻撃力の{0}%のダメージ。", "三隻狼作戰12秒，每咬造成攻擊力{0}%的傷害。零食另計。", "三只狼作战12秒，每咬造成攻击力{0}%的伤害。零食另计。", "Tiga serigala 12 dtk, {0}% serangan per gigitan.")),
        new Boost("marching_song", Grade.R, "skill_marching_song", 40, GT_BuffType.Increase_AttackDamage, 1, 15,
            new("행진가", "Marching Song", "行進の歌", "行軍歌", "行军歌", "Lagu Mars"),
            new("15초 동안 일반 공격 피해 100% 증가. 가사는 몰라도 된다.", "Normal hits +100% for 15 s. Humming is fine.", "15秒間、通常攻撃ダメージ+100%。鼻歌でもいい。", "15秒內普通攻擊傷害+100%。哼的也行。", "15秒内普通攻击伤害+100%。哼的也行。", "Serangan biasa +100% selama 15 dtk. Boleh bersenandung.")),

        new Area("star_shower", Grade.HR, "skill_star_shower", Look.Holy, 20, 1, 1.5, [0.45, 0.7, 0.95, 1.2, 1.45],
            new("별 소나기", "Star Shower", "星のにわか雨", "星之陣雨", "星之阵雨", "Hujan Bintang"),
            new("별이 쏟아져 공격력의 {0}% 피해를 준다. 소원은 한 사람당 하나.", "Stars pour down for {0}% of attack. One wish per person.", "星が降りそそぎ攻撃力の{0}%のダメージ。願いは一人一つ。", "群星傾瀉，造成攻擊力{0}%的傷害。每人限許一願。", "群星倾泻，造成攻击力{0}%的伤害。每人限许一愿。", "Bintang tercurah: {0}% serangan. Satu harapan per orang.")),
        new Area("winters_yawn", Grade.HR, "skill_winters_yawn", Look.Ice, 19, 2, 3, [0.4, 0.9],
            new("겨울의 하품", "Winter's Yawn", "冬のあくび", "冬之哈欠", "冬之哈欠", "Kuap Musim Dingin"),
            new("겨울이 하품을 해 공격력의 {0}% 피해를 준다. 옮으니 조심.", "Winter yawns for {0}% of attack. Catching, too.", "冬のあくびが攻撃力の{0}%のダメージ。うつるので注意。", "冬天打哈欠，造成攻擊力{0}%的傷害。小心傳染。", "冬天打哈欠，造成攻击力{0}%的伤害。小心传染。", "Musim dingin menguap: {0}% serangan. Awas menular.")),
        new Helpers("twin_giants", Grade.HR, "skill_twin_giants", 36, "yeti", 2, 15,
            new("눈사람 형제", "Snow Brothers", "雪だるま兄弟", "雪人兄弟", "雪人兄弟", "Saudara Salju"),
            new("둘이 15초 동안 칠 때마다 공격력의 {0}% 피해를 준다. 사이는 좋다.", "Two big brothers for 15 s, {0}% of attack a blow.", "二人で15秒間、一撃ごとに攻撃力の{0}%のダメージ。", "兄弟倆作戰15秒，每擊造成攻擊力{0}%的傷害。", "兄弟俩作战15秒，每击造成攻击力{0}%的伤害。", "Dua saudara besar 15 dtk, {0}% serangan per pukulan.")),
        new Boost("perfect_swing", Grade.HR, "skill_perfect_swing", 40, GT_BuffType.Increase_SuperCriticalDamage, 1.2, 15,
            new("완벽한 스윙", "Perfect Swing", "完璧なひと振り", "完美一揮", "完美一挥", "Ayunan Sempurna"),
            new("15초 동안 슈퍼 치명타 피해 120% 증가.", "Super critical damage +120% for 15 s.", "15秒間、超会心ダメージ+120%。", "15秒內超級暴擊傷害+120%。", "15秒内超级暴击伤害+120%。", "Kerusakan kritis super +120% selama 15 dtk.")),

        new Area("nine_thousand", Grade.SR, "skill_nine_thousand", Look.Fire, 24, 1, 0, [0.5, 0.8, 1.1, 1.4, 1.75],
            new("구천 등불의 밤", "Night of Nine Thousand", "九千灯の夜", "九千燈之夜", "九千灯之夜", "Malam Sembilan Ribu"),
            new("그날 밤이 한 번 더 온다. 공격력의 {0}% 피해를 준다. 이번엔 졸지 않았다.", "That night once more, for {0}% of attack. Nobody slept this time.", "あの夜がもう一度。攻撃力の{0}%のダメージ。今度は寝ていない。", "那一夜再度降臨，造成攻擊力{0}%的傷害。這次沒有睡著。", "那一夜再度降临，造成攻击力{0}%的伤害。这次没有睡着。", "Malam itu sekali lagi: {0}% serangan. Kali ini tak tertidur.")),
        new Area("dragon_sneeze", Grade.SR, "skill_dragon_sneeze", Look.Fire, 22, 4, 4, [0.45],
            new("용의 재채기", "Dragon's Sneeze", "竜のくしゃみ", "龍之噴嚏", "龙之喷嚏", "Bersin Naga"),
            new("딸꾹질보다 나쁜 것. 공격력의 {0}% 피해를 준다.", "Worse than the hiccup: {0}% of attack. Bless you.", "しゃっくりより悪いもの。攻撃力の{0}%のダメージ。", "比打嗝更糟。造成攻擊力{0}%的傷害。", "比打嗝更糟。造成攻击力{0}%的伤害。", "Lebih gawat dari cegukan: {0}% serangan.")),
        new Boost("first_light", Grade.SR, "skill_first_light", 45, GT_BuffType.Increase_HyperCriticalDamage, 2, 20,
            new("첫 빛", "First Light", "夜明けの光", "第一道光", "第一道光", "Cahaya Pertama"),
            new("20초 동안 하이퍼 치명타 피해 200% 증가. 모두 일어나세요.", "Hyper critical damage +200% for 20 s. Everybody up.", "20秒間、極会心ダメージ+200%。みんな起きて。", "20秒內極限暴擊傷害+200%。大家起床了。", "20秒内极限暴击伤害+200%。大家起床了。", "Kerusakan kritis hiper +200% selama 20 dtk. Ayo bangun.")),
    ];

    public static IEnumerable<(int Id, Grade Grade)> All => all.Select((skill, index) => (FirstId + index, skill.Grade));

    public static int Id(string key) => FirstId + Array.FindIndex(all, skill => skill.Key == key);

    public static void WriteTemplates(TemplateFiles files)
    {
        var templates = new SkillTemplates(files);
        foreach (var look in Enum.GetValues<Look>())
            templates.Hit(HitEffect(look));
        templates.Use(BoostEffect, 0);
        templates.Use(CallEffect, 0);
        foreach (var skill in all)
            switch (skill)
            {
                case Area area:
                    templates.Use(area.Icon, area.Ahead);
                    templates.Area(area.Key, Curve.SkillReach(Grades.Family(area.Grade)), area.Ahead, area.Blows);
                    break;
                case Missile missile:
                    templates.Use(CastEffect(missile.Look), 0);
                    templates.Shot(missile.Shot);
                    templates.Area(missile.Key, Curve.BlowReach, 0, [0]);
                    break;
                case Helpers:
                    templates.Area(skill.Key, Curve.BlowReach, 0, [0]);
                    break;
            }
    }

    const string BoostEffect = "skill_boost", CallEffect = "skill_summon_golem";
    static string HitEffect(Look look) => "hit_" + look.ToString().ToLowerInvariant();
    static string CastEffect(Look look) => "cast_" + look.ToString().ToLowerInvariant();

    public static void Write(Tables tables)
    {
        for (var i = 0; i < all.Length; i++)
            Write(tables, FirstId + i, all[i]);
        foreach (var (coin, grade) in new[]
        {
            (Coin.SummonCoupon_Skill_Grade_A, Grade.A), (Coin.SummonCoupon_Skill_Grade_S, Grade.S),
            (Coin.SummonCoupon_Skill_Grade_R, Grade.R), (Coin.SummonCoupon_Skill_Grade_HR, Grade.HR),
        })
            Draws.Write(tables, Draws.Coupon(coin), [.. All.Where(skill => skill.Grade == grade).Select(skill => (1.0, Draws.Of(Prize.Skill, skill.Id, grade)))]);
    }

    static void Write(Tables tables, int id, Skill skill)
    {
        var family = Grades.Family(skill.Grade);
        var type = skill switch { Area => GT_SkillType.Range, Missile => GT_SkillType.Shoot, Helpers => GT_SkillType.Summon, _ => GT_SkillType.Buff };
        tables.Add(new SkillRow
        {
            ID = id, SHAPE_ID = id, GRADE = skill.Grade, TYPE = type, ICON_SPRITE_KEY = skill.Icon,
            NAME_KEY = tables.Texts.Add(TextSheet.Skill, "text_key_name_skill_" + skill.Key, skill.Name),
            DESC_KEY = tables.Texts.Add(TextSheet.Skill, "text_key_desc_skill_" + skill.Key, skill.Description),
            HOLDING_EFFECT = [Curve.SkillHolding(family, id % 2 == 0 ? Stat.Base_Increase_SkillDamage : Stat.Base_Increase_Attack)],
            LEVELUP_COST_TYPE = Coin.Circuit_Skill, LEVELUP_COST_VALUE = Curve.SkillLevelCost(family), LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial,
            OVERLEVEL_GROUP_ID = OverLevels.Skill(family), TEARDOWN_GET_CURRENCY_TYPE = Coin.Circuit_OverLevel, TEARDOWN_GET_VALUE = 1 + family,
        });
        Draw(tables, id, skill);
        Fight(tables, id, skill, type, family);
    }

    static void Draw(Tables tables, int id, Skill skill)
    {
        var strong = skill.Grade >= Grade.R;
        tables.Add(new SkillShapeRow
        {
            ID = id, USE_SOUND_KEY = "skill_" + skill.Look.ToString().ToLowerInvariant(),
            // Only a boost follows the hero about.
            IS_WORLD = skill is not Boost,
            USE_FX_ID = skill switch { Area => skill.Icon, Boost => BoostEffect, Helpers => CallEffect, _ => CastEffect(skill.Look) },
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

    static void Fight(Tables tables, int id, Skill skill, GT_SkillType type, int family)
    {
        // A longer wait hits harder, helpers spread theirs over their blows.
        var damage = Curve.SkillDamage(family) * skill.CoolTime / 10 * skill switch { Helpers helpers => 0.3 / helpers.Count, Boost => 0, _ => 1 };
        var row = new SkillLevelRow
        {
            ID = id, SKILL_TYPE = type, COOL_TIME = skill.CoolTime, DAMAGE = damage, DAMAGE_GROW_VALUE = damage * Curve.SkillGrowth,
        };
        switch (skill)
        {
            case Area area:
                (row.HIT_COUNT, row.DETECT_COUNT) = (area.Numbers, area.Blows.Length);
                break;
            case Missile missile:
                (row.HIT_COUNT, row.SPEED) = (missile.Numbers, 5);
                break;
            case Helpers helpers:
                (row.SUMMON_COUNT, row.SUMMON_TYPE, row.SUMMON_AI_TYPE, row.LIFE_TIME, row.UNIT_STATUS_ID) = (helpers.Count, 2, 2, helpers.Time, Monsters.HelperStatus);
                break;
            case Boost boost:
                row.BUFF_ID = id;
                tables.Add(new BuffRow { ID = id, TYPE = boost.Type, TIME = boost.Time, VALUE = boost.Value });
                break;
        }
        tables.Add(row);
    }
}
