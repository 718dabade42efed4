/*
 * Registers the texts that belong to no single feature: short words, sentences and failure
 * messages, each in six languages. Three private tables hold them under short keys; Write walks
 * through each table once, puts the key prefix in front and files the text on that table's own
 * sheet. The embers that stand for rarity look the same in each language, so Write builds them in
 * a loop instead. Nothing changes the tables after they are built, so a new text needs only an
 * entry in the right one.
 */
namespace Lanternfall.Content;

/// <summary>What many screens say: buttons, conditions, the words of common windows and failures.</summary>
static class CommonTexts
{
    /// <summary>
    /// The order is fixed: Korean, English, Japanese, traditional Chinese, simplified Chinese,
    /// Indonesian. Position alone tells them apart, so two swapped strings still compile. A key
    /// written twice doesn't fail either: the later entry replaces the earlier one.
    /// </summary>
    static readonly Dictionary<string, Text> words = new()
    {
        ["ok"] = new("확인", "OK", "OK", "好", "好", "Oke"),
        ["confirm"] = new("확인", "Confirm", "決定", "確定", "确定", "Setuju"),
        ["cancel"] = new("취소", "Cancel", "やめる", "取消", "取消", "Batal"),
        ["new"] = new("신규", "New", "新着", "新", "新", "Baru"),
        ["complete"] = new("완료", "Done", "完了", "完成", "完成", "Selesai"),
        ["stage"] = new("스테이지", "Stage", "ステージ", "關卡", "关卡", "Stage"),
        ["conquest"] = new("정복전", "Conquest", "征服戦", "征服戰", "征服战", "Penaklukan"),
        ["exp"] = new("경험치", "Experience", "経験値", "經驗值", "经验值", "Pengalaman"),
        ["title_reward_items"] = new("보상", "Rewards", "報酬", "獎勵", "奖励", "Hadiah"),
        ["title_currency_info"] = new("보유 재화", "Your pouch", "持ち物", "你的錢袋", "你的钱袋", "Isi kantong"),
        ["recommended_mounting_result"] = new("추천 장착", "Best gear put on", "おすすめ装備", "已穿上推薦裝備", "已穿上推荐装备", "Perlengkapan terbaik"),
    };

    /// <summary>
    /// Numbers in braces are holes for values and must mean the same in all six languages, though a
    /// language may place them elsewhere in its sentence. With 3 and 7, the text for a cleared
    /// stage reads "Opens after stage 3-7."
    /// </summary>
    static readonly Dictionary<string, Text> sentences = new()
    {
        ["desc_exp"] = new(
            "모으면 계정 레벨이 오릅니다.", "Enough of it raises your account level.", "ためるとアカウントレベルが上がる。",
            "累積後提升帳號等級。", "累积后提升账号等级。", "Cukup banyak menaikkan level akun."),
        ["desc_tooltip_skill_active"] = new(
            "스킬. 남는 사본이 재료가 됩니다.", "A skill. Spare copies serve as material.", "スキル。余ったものが素材になる。",
            "技能。多餘的可作為材料。", "技能。多余的可作为材料。", "Keterampilan. Salinan sisa menjadi bahan."),
        ["conquest_empty_enter_condition"] = new(
            "누구나 들어갈 수 있습니다.", "Open to everyone.", "誰でも入れる。", "任何人都能進入。", "任何人都能进入。", "Terbuka untuk semua."),
        ["conquest_enter_condition"] = new(
            "[{0}] {1} 필요", "Needs [{0}] {1}", "[{0}] {1} が必要", "需要 [{0}] {1}", "需要 [{0}] {1}", "Perlu [{0}] {1}"),
        ["conquest_enter_condition_with_rarity"] = new(
            "[{0}] {1} {2} 필요", "Needs [{0}] {1} {2}", "[{0}] {1} {2} が必要", "需要 [{0}] {1} {2}", "需要 [{0}] {1} {2}", "Perlu [{0}] {1} {2}"),
        ["cannot_now"] = new(
            "지금은 할 수 없습니다.", "Not possible right now.", "今はできません。", "現在無法進行。", "现在无法进行。", "Belum bisa sekarang."),
        ["contentsopen_guide_type_account_level"] = new(
            "계정 레벨 {0}에 열립니다.", "Opens at account level {0}.", "アカウントレベル{0}で開放。", "帳號等級{0}開放。", "账号等级{0}开放。", "Terbuka di level akun {0}."),
        ["contentsopen_guide_type_stage_clear"] = new(
            "스테이지 {0}-{1}을 클리어하면 열립니다.", "Opens after stage {0}-{1}.", "ステージ{0}-{1}のクリアで開放。", "通關關卡{0}-{1}後開放。", "通关关卡{0}-{1}后开放。", "Terbuka setelah stage {0}-{1}."),
        ["contentsopen_guide_type_guide_quest"] = new(
            "'{0}' 퀘스트 후에 열립니다.", "Opens after the quest \"{0}\".", "クエスト「{0}」の後に開放。", "完成任務「{0}」後開放。", "完成任务“{0}”后开放。", "Terbuka setelah misi \"{0}\"."),
        ["potential_open_condition_gain_item"] = new(
            "획득 시", "When you own it", "入手時", "獲得時", "获得时", "Saat dimiliki"),
        ["potential_open_condition_level_content"] = new(
            "레벨 {0}", "Level {0}", "レベル{0}", "等級{0}", "等级{0}", "Level {0}"),
        ["potential_open_condition_stage_content"] = new(
            "{0} 클리어", "Clear {0}", "{0}をクリア", "通關{0}", "通关{0}", "Selesaikan {0}"),
    };

    /// <summary>
    /// Keys stand here without "error_", which Write adds: "not_found_mail_data" becomes
    /// "text_key_error_not_found_mail_data".
    /// </summary>
    static readonly Dictionary<string, Text> failures = new()
    {
        ["cant_reward_full_extragear_inven"] = new(
            "룬 가방이 가득 찼습니다.", "Your rune bag is full.", "ルーン袋がいっぱいです。", "符文袋已滿。", "符文袋已满。", "Kantong rune penuh."),
        ["not_found_base_data"] = new(
            "게임에 없는 물건입니다.", "The game doesn't know this item.", "ゲームにない品物です。", "遊戲中沒有這件物品。", "游戏中没有这件物品。", "Barang ini tidak dikenal."),
        ["mail_not_found_parameter_data"] = new(
            "우편의 내용이 비어 있습니다.", "This letter has nothing in it.", "手紙の中身がありません。", "信裡沒有東西。", "信里没有东西。", "Surat ini kosong."),
        ["not_found_mail_data"] = new(
            "우편을 찾을 수 없습니다.", "This letter is gone.", "手紙が見つかりません。", "找不到這封信。", "找不到这封信。", "Surat tidak ditemukan."),
    };

    public static void Write(Tables tables)
    {
        foreach (var (key, text) in words)
            tables.Texts.Add(TextSheet.Word, "text_key_" + key, text);
        // Words and sentences share one prefix and differ only by sheet, so a short key used in
        // both tables would give the same full key twice.
        foreach (var (key, text) in sentences)
            tables.Texts.Add(TextSheet.Message, "text_key_" + key, text);
        foreach (var (key, text) in failures)
            tables.Texts.Add(TextSheet.Error, "text_key_error_" + key, text);
        // One to four lit embers, in every language.
        for (int rarity = 1; rarity <= 4; rarity++)
        {
            // The character repeated: rarity 3 gives ◆◆◆.
            string embers = new('◆', rarity);
            // The number in the key has two digits, so rarity 3 is filed under
            // "text_key_name_equip_item_rarity_03".
            tables.Texts.Add(TextSheet.Item, $"text_key_name_equip_item_rarity_{rarity:00}", new(embers, embers, embers, embers, embers, embers));
        }
    }
}
