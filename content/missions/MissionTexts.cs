/*
 * Turns a mission and its target into a sentence in six languages and registers it on the mission
 * sheet of the Tables it is given. Add chooses between two static tables: counted holds sentences
 * whose number is filled in here, plain holds sentences that are stored as they stand, with any
 * {0} still in them. Raise and Strengthen build part of counted while the static fields are set
 * up, and neither table gains an entry after that. A kind may stand in both tables, as
 * Kill_Monster does, or in one, as Spawn and Equipped_Wing do, so the target decides which lookups
 * can succeed.
 */
using System.Globalization;

namespace Lanternfall.Content;

/// <summary>What a mission of each kind asks for, as a sentence. The game adds the progress; stages give their world and number.</summary>
static class MissionTexts
{
    /// <summary>Once, or for as long as a pass runs.</summary>
    static readonly Dictionary<Mission, Text> plain = new()
    {
        [Mission.Complete_Level_Account] = new("계정 레벨 달성", "Reach account level", "アカウントレベル到達", "帳號等級達到", "账号等级达到", "Capai level akun"),
        [Mission.Reward_Attend] = new("출석 도장 찍기", "Get your stamp", "出席スタンプをもらう", "簽到蓋章", "签到盖章", "Ambil stempel absen"),
        [Mission.Kill_Monster] = new("몬스터 물리치기", "Defeat monsters", "モンスターを倒す", "擊敗怪物", "击败怪物", "Kalahkan monster"),
        [Mission.Clear_FieldStage] = new("스테이지 깨기", "Clear stages", "ステージをクリア", "通關關卡", "通关关卡", "Selesaikan stage"),
        [Mission.Clear_FieldStage_First] = new("{0}-{1} 보스를 불러 물리치기", "Call and beat the boss of {0}-{1}", "{0}-{1}のボスを呼んで倒す", "向{0}-{1}的首領叫陣並獲勝", "向{0}-{1}的首领叫阵并获胜", "Panggil dan kalahkan bos {0}-{1}"),
        [Mission.Clear_NormalDungeon_1_First] = new("왕의 무기고 {0}층 깨기", "Clear the Arsenal, floor {0}", "武器庫{0}階をクリア", "通過武器庫第{0}層", "通过武器库第{0}层", "Selesaikan Gudang Senjata lantai {0}"),
        [Mission.Clear_NormalDungeon_2_First] = new("현자의 숲 {0}층 깨기", "Clear the Sages' Forest, floor {0}", "賢者の森{0}階をクリア", "通過賢者森林第{0}層", "通过贤者森林第{0}层", "Selesaikan Hutan Para Bijak lantai {0}"),
        [Mission.Clear_NormalDungeon_3_First] = new("천사 묘지 {0}층 깨기", "Clear the Graveyard, floor {0}", "天使の墓地{0}階をクリア", "通過天使墓園第{0}層", "通过天使墓园第{0}层", "Selesaikan Makam Malaikat lantai {0}"),
        [Mission.Clear_SpecialDungeon_2_First] = new("운명의 신전 {0}층 깨기", "Clear the Temple, floor {0}", "運命の神殿{0}階をクリア", "通過命運神殿第{0}層", "通过命运神殿第{0}层", "Selesaikan Kuil Takdir lantai {0}"),
        [Mission.Play_SpecialDungeon_1] = new("보물 창고의 용 간지럽히기", "Tickle the treasure dragon", "宝物庫の竜をくすぐる", "幫寶庫的龍搔癢", "给宝库的龙挠痒", "Gelitik naga Gudang Harta"),
        [Mission.Clear_Dungeon_Wing_First] = new("날개 시련 {0} 통과하기", "Pass wing trial {0}", "翼の試練{0}に合格", "通過翅膀試煉{0}", "通过翅膀试炼{0}", "Lulus ujian sayap {0}"),
        [Mission.Equipped_Mount_Item] = new("다른 장비 장착하기", "Change gear", "装備を付け替える", "換一件裝備", "换一件装备", "Ganti gear"),
        [Mission.Equipped_Wing] = new("날개 장착하기", "Equip wings", "翼を身につける", "戴上翅膀", "戴上翅膀", "Pakai sayap"),
        [Mission.Equip_Leader_Pet] = new("대장 펫 정하기", "Choose a leader pet", "リーダーペットを決める", "選擇隊長寵物", "选择队长宠物", "Pilih ketua pet"),
        [Mission.Ride_SupportUnit] = new("펫 타기", "Ride your pet", "ペットに乗る", "騎寵物", "骑宠物", "Tunggangi pet"),
        [Mission.Equipped_Extragear] = new("룬 싣기", "Load a rune", "ルーンを積む", "裝上符文", "装上符文", "Pasang rune"),
        [Mission.Equipped_Skill] = new("스킬 배치하기", "Place a skill", "スキルをセット", "配置技能", "配置技能", "Pasang skill"),
        [Mission.Overlevelup_MountItem] = new("끝까지 키운 장비 돌파하기", "Break through gear at its cap", "レベル上限の装備を突破", "突破滿級的裝備", "突破满级的装备", "Terobos gear di level maks"),
        [Mission.Overlevelup_Skill] = new("끝까지 키운 스킬 돌파하기", "Break through a skill at its cap", "レベル上限のスキルを突破", "突破滿級的技能", "突破满级的技能", "Terobos skill di level maks"),
        [Mission.Compose_MountItem] = new("장비 합성하기", "Combine gear", "装備を合成", "合成裝備", "合成装备", "Gabungkan gear"),
        [Mission.SetPotential_Weapon] = new("무기 잠재력 다시 뽑기", "Roll a weapon's potential", "武器の潜在能力を引き直す", "重抽武器潛能", "洗练武器潜能", "Kocok ulang potensi senjata"),
        [Mission.SetPotential_Costume] = new("의상 잠재력 다시 뽑기", "Roll a costume's potential", "衣装の潜在能力を引き直す", "重抽服裝潛能", "洗练服装潜能", "Kocok ulang potensi kostum"),
        [Mission.Enchant_Wing] = new("날개에 마법 부여하기", "Enchant wings", "翼をエンチャントする", "為翅膀附魔", "为翅膀附魔", "Beri mantra pada sayap"),
        [Mission.Reset_Ability] = new("재능 다시 뽑기", "Roll talents", "才能を引き直す", "重抽天賦", "洗练天赋", "Kocok ulang bakat"),
    };

    /// <summary>More than once: the target stands in the sentence.</summary>
    static readonly Dictionary<Mission, Text> counted = new()
    {
        [Mission.Complete_Level_Account] = new("계정 레벨 {0} 달성하기", "Reach account level {0}", "アカウントレベル{0}に到達", "讓帳號升到{0}級", "让账号升到{0}级", "Capai level akun {0}"),
        [Mission.WatchAd] = new("광고 {0}번 보기", "Watch {0} ads", "広告を{0}回見る", "觀看{0}次廣告", "观看{0}次广告", "Tonton {0} iklan"),
        [Mission.Perfect_Clear_DailyMission] = new("일일 퀘스트 {0}개 끝내기", "Finish {0} daily quests", "デイリークエストを{0}個終える", "完成{0}個每日任務", "完成{0}个每日任务", "Selesaikan {0} misi harian"),
        [Mission.Perfect_Clear_WeeklyMission] = new("주간 퀘스트 {0}개 끝내기", "Finish {0} weekly quests", "ウィークリークエストを{0}個終える", "完成{0}個每週任務", "完成{0}个每周任务", "Selesaikan {0} misi mingguan"),
        [Mission.Playtime] = new("{0}분 동안 플레이하기", "Play for {0} minutes", "{0}分間プレイする", "遊玩{0}分鐘", "游玩{0}分钟", "Main selama {0} menit"),
        [Mission.Reward_Attend] = new("출석 도장 {0}번 찍기", "Collect {0} stamps", "出席スタンプを{0}回もらう", "簽到蓋章{0}次", "签到盖章{0}次", "Kumpulkan {0} stempel absen"),
        [Mission.Kill_Monster] = new("몬스터 {0}마리 물리치기", "Defeat {0} monsters", "モンスターを{0}体倒す", "擊敗{0}隻怪物", "击败{0}只怪物", "Kalahkan {0} monster"),
        [Mission.Clear_FieldStage] = new("스테이지 {0}번 깨기", "Clear {0} stages", "ステージを{0}回クリアする", "通過{0}個關卡", "通过{0}个关卡", "Selesaikan {0} stage"),
        [Mission.Clear_Dungeon] = new("던전 {0}번 깨기", "Clear {0} dungeons", "ダンジョンを{0}回クリアする", "通關地下城{0}次", "通关地下城{0}次", "Selesaikan {0} dungeon"),
        [Mission.Play_SpecialDungeon_1] = new("보물 창고의 용 {0}번 간지럽히기", "Tickle the treasure dragon {0} times", "宝物庫の竜を{0}回くすぐる", "幫寶庫的龍搔癢{0}次", "给宝库的龙挠痒{0}次", "Gelitik naga Gudang Harta {0}x"),

        [Mission.Complete_Level_Base_Attack] = Raise("공격력", "Attack", "攻撃力", "攻擊力", "攻击力", "Serangan"),
        [Mission.Complete_Level_Base_HP] = Raise("체력", "HP", "HP", "生命", "生命", "HP"),
        [Mission.Complete_Level_Base_Defense] = Raise("방어력", "Defense", "防御力", "防禦力", "防御力", "Pertahanan"),
        [Mission.Complete_Level_Base_CriticalRate] = Raise("치명타 확률", "Critical Rate", "会心率", "暴擊率", "暴击率", "Peluang Kritis"),
        [Mission.Complete_Level_Property_Increase_Attack] = Raise("공격력 특성", "the Attack trait", "攻撃力の特性", "攻擊力特性", "攻击力特性", "trait Serangan"),
        [Mission.Complete_Level_Property_AttackSpeed] = Raise("공격 속도 특성", "the Attack Speed trait", "攻撃速度の特性", "攻擊速度特性", "攻击速度特性", "trait Kecepatan Serang"),
        [Mission.Complete_Level_Property_Increase_Gain_GoldAmount] = Raise("골드 획득 특성", "the Gold Gain trait", "ゴールド獲得の特性", "金幣獲得特性", "金币获得特性", "trait Perolehan Emas"),

        [Mission.Levelup_BaseStatus] = Strengthen("기본 능력치", "basic stats", "基本能力", "基礎能力", "基础属性", "stat dasar"),
        [Mission.Levelup_PropertyStatus] = Strengthen("특성", "traits", "特性", "特性", "特性", "trait"),
        [Mission.Levelup_WingStatus] = Strengthen("날개 능력치", "wing stats", "翼の能力", "翅膀能力", "翅膀属性", "stat sayap"),
        [Mission.Levelup_MountItem] = Strengthen("장비", "gear", "装備", "裝備", "装备", "gear"),
        [Mission.Levelup_Wing] = Strengthen("날개", "wings", "翼", "翅膀", "翅膀", "sayap"),
        [Mission.Levelup_SupportUnit] = Strengthen("펫", "pets", "ペット", "寵物", "宠物", "pet"),
        [Mission.Levelup_Extragear] = Strengthen("룬", "runes", "ルーン", "符文", "符文", "rune"),
        [Mission.Levelup_Skill] = Strengthen("스킬", "skills", "スキル", "技能", "技能", "skill"),

        [Mission.Compose_MountItem] = new("장비 {0}번 합성하기", "Combine gear {0} times", "装備を{0}回合成する", "合成裝備{0}次", "合成装备{0}次", "Gabungkan gear {0}x"),
        [Mission.SetPotential_Weapon] = new("무기 잠재력 {0}번 다시 뽑기", "Roll weapon potentials {0} times", "武器の潜在能力を{0}回引き直す", "重抽武器潛能{0}次", "洗练武器潜能{0}次", "Kocok ulang potensi senjata {0}x"),
        [Mission.SetPotential_Costume] = new("의상 잠재력 {0}번 다시 뽑기", "Roll costume potentials {0} times", "衣装の潜在能力を{0}回引き直す", "重抽服裝潛能{0}次", "洗练服装潜能{0}次", "Kocok ulang potensi kostum {0}x"),
        [Mission.Enchant_Wing] = new("날개에 마법 {0}번 부여하기", "Enchant wings {0} times", "翼を{0}回エンチャントする", "為翅膀附魔{0}次", "为翅膀附魔{0}次", "Beri mantra pada sayap {0}x"),
        [Mission.Reset_Ability] = new("재능 {0}번 다시 뽑기", "Roll talents {0} times", "才能を{0}回引き直す", "重抽天賦{0}次", "洗练天赋{0}次", "Kocok ulang bakat {0}x"),
        [Mission.Spawn_MountItem] = new("장비 {0}개 소환하기", "Summon {0} pieces of gear", "装備を{0}個召喚する", "召喚{0}件裝備", "召唤{0}件装备", "Summon {0} gear"),
        [Mission.Spawn_Skill] = new("스킬 {0}개 소환하기", "Summon {0} skills", "スキルを{0}個召喚する", "召喚{0}個技能", "召唤{0}个技能", "Summon {0} skill"),
        [Mission.Spawn_SupportUnit] = new("펫 {0}마리 소환하기", "Summon {0} pets", "ペットを{0}匹召喚する", "召喚{0}隻寵物", "召唤{0}只宠物", "Summon {0} pet"),
        [Mission.Spawn] = new("무엇이든 {0}번 소환하기", "Summon anything {0} times", "何でもいいから{0}回召喚する", "隨便召喚{0}次", "随便召唤{0}次", "Summon apa saja {0}x"),
    };

    /// <summary>
    /// Builds one counted sentence for a level to reach. The doubled braces come out of the
    /// interpolation as a plain {0}, which Add fills later: "Attack" becomes "Raise Attack to level
    /// {0}", and with a target of 50 it reads "Raise Attack to level 50". The names go in the same
    /// language order as the literal entries, and since all six are strings, the compiler can't
    /// notice two that are swapped. English names bring their own article where they need one, as
    /// "the Attack trait" does. A brace inside a name would be taken for part of the format.
    /// </summary>
    static Text Raise(string kr, string en, string jp, string tw, string cn, string idn) =>
        new($"{kr} {{0}}레벨까지 올리기", $"Raise {en} to level {{0}}", $"{jp}をレベル{{0}}にする", $"把{tw}升到{{0}}級", $"把{cn}升到{{0}}级", $"Naikkan {idn} ke level {{0}}");

    /// <summary>
    /// Builds one counted sentence for a number of upgrades, where Raise names a level to arrive
    /// at. "basic stats" becomes "Level up basic stats {0} times", and the daily target of 100
    /// makes it "Level up basic stats 100 times". The English name has to read well after "Level
    /// up", so it is a plural or a mass noun without an article. The spaces around the name and the
    /// number belong to each language's template, so names are passed without any of their own.
    /// </summary>
    static Text Strengthen(string kr, string en, string jp, string tw, string cn, string idn) =>
        new($"{kr} {{0}}번 강화하기", $"Level up {en} {{0}} times", $"{jp}を{{0}}回強化する", $"強化{tw}{{0}}次", $"强化{cn}{{0}}次", $"Kuatkan {idn} {{0}}x");

    /// <param name="target">How often, or which level; 1 for what is done once or has many targets.</param>
    public static string Add(Tables tables, Mission mission, int target = 1)
    {
        var key = "text_key_mission_" + mission.ToString().ToLowerInvariant();
        // The number becomes part of the words, so each target needs a key of its own. For
        // Kill_Monster with 10,000, "Defeat {0} monsters" first becomes "Defeat {0:N0} monsters"
        // and then "Defeat 10,000 monsters", under a key that ends in _10000 without the comma.
        // The invariant culture gives all languages the same comma on any machine. Only an exact
        // {0} is given the grouping, and any other brace in a counted sentence would have to be
        // valid for string.Format. A target of 1 skips this branch, so the daily Reset_Ability
        // reads "Roll talents" and not "Roll talents 1 times".
        if (target > 1 && counted.TryGetValue(mission, out var text))
            return tables.Texts.Add(TextSheet.Mission, $"{key}_{target}", text.Each(words => string.Format(CultureInfo.InvariantCulture, words.Replace("{0}", "{0:N0}"), target)));
        // Reached with a target of 1 or less, or with a kind that counted doesn't hold; in that
        // second case the number is left out of both key and words. The sentence isn't formatted,
        // so "Clear the Arsenal, floor {0}" keeps its hole, and one key serves every floor. The
        // indexer throws KeyNotFoundException for a kind without a plain sentence: Spawn with a
        // target of 1 would stop here, while Spawn with 50 is answered above. A new kind that is
        // used with a target of 1 therefore needs an entry in plain.
        return tables.Texts.Add(TextSheet.Mission, key, plain[mission]);
    }
}
