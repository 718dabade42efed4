/*
 * Writes a row for each costume, with effects and potential derived from its grade. The table
 * below is the only source: Write goes through it from top to bottom, and Id lets other content
 * find a costume's number by its figure. The figure serves as sprite key, attachment name and end
 * of the text key, so renaming one changes all three.
 */
namespace Lanternfall.Content;

/// <summary>What is worn is the whole figure. All that are owned help, worn or not.</summary>
static class Costumes
{
    /// <summary>
    /// IDs are given by hand and so don't depend on the order. They must be unique, or Tables.Add
    /// throws, and figures too, as Id stops at the first match.
    /// </summary>
    static readonly (int Id, string Figure, Grade Grade, Text Name)[] all =
    [
        (5000001, "hero", Grade.C, new("수습 등불지기", "Apprentice", "見習い灯守", "見習點燈人", "见习点灯人", "Murid Penyala")),
        (5000002, "hero_fox", Grade.A, new("여우 옷", "Fox Suit", "きつねの着ぐるみ", "狐狸裝", "狐狸装", "Baju Rubah")),
        (5000003, "hero_cat", Grade.A, new("고양이 옷", "Cat Suit", "ねこの着ぐるみ", "貓咪裝", "猫咪装", "Baju Kucing")),
        (5000004, "hero_pirate", Grade.S, new("뱃멀미 해적", "Seasick Pirate", "船酔い海賊", "暈船的海盜", "晕船的海盗", "Bajak Laut Mabuk Laut")),
        (5000005, "hero_forest", Grade.S, new("길 잃은 숲지기", "Lost Ranger", "迷子の森番", "迷路巡山員", "迷路护林员", "Penjaga Hutan Tersesat")),
        (5000006, "fox_ember", Grade.S, new("난로 옆 여우", "Fireside Fox", "炉ばたのきつね", "爐邊狐狸", "炉边狐狸", "Rubah Perapian")),
        (5000007, "hero_knight", Grade.R, new("삐걱삐걱 기사", "Squeaky Knight", "ギシギシ騎士", "嘎吱嘎吱騎士", "嘎吱嘎吱骑士", "Ksatria Berderit")),
        (5000008, "hero_frost", Grade.R, new("겨울 담당", "Winter's Deputy", "冬の当番", "冬天值日生", "冬天值日生", "Piket Musim Dingin")),
        (5000009, "hero_wizard", Grade.R, new("독학 마법사", "Self-Taught Wizard", "独学の魔法使い", "自學的魔法師", "自学的魔法师", "Penyihir Otodidak")),
        (5000010, "hero_sun", Grade.HR, new("해님 대역", "Stand-In for the Sun", "お日さまの代役", "太陽的代班", "太阳的替班", "Pengganti Matahari")),
        (5000011, "hero_king", Grade.SR, new("하루 임금님", "King for a Day", "一日王様", "一日國王", "一日国王", "Raja Sehari")),
        (5000012, "fox_night", Grade.UR, new("별을 훔친 여우", "Fox Who Stole a Star", "星を盗んだきつね", "偷走星星的狐狸", "偷走星星的狐狸", "Rubah Pencuri Bintang")),
    ];

    /// <summary>
    /// If nothing matches, FirstOrDefault gives a tuple of defaults with Id 0, which the pattern
    /// turns away; real IDs therefore have to be above 0.
    /// </summary>
    public static int Id(string figure) => all.FirstOrDefault(costume => costume.Figure == figure) is { Id: > 0 } found ? found.Id : throw new ContentFault($"There is no costume {figure}");

    public static void Write(Tables tables)
    {
        foreach (var (id, figure, grade, name) in all)
        {
            // Costumes of one family share their numbers: family 2 gives 0.1 × 3 = 0.3 for
            // holding, 0.02 × 3 = 0.06 for each costume effect, and potential 103. Potentials
            // writes rows only for families below Grades.Families.
            var family = Grades.Family(grade);
            tables.Add(new CostumeRow
            {
                ID = id, GRADE = grade, SPRITE_KEY = figure, ATTACHMENT_NAME = figure,
                NAME_TEXT_KEY = tables.Texts.Add(TextSheet.Item, "text_key_name_costume_" + figure, name), DESC_TEXT_ID = "text_key_desc_tooltip_costume",
                HOLDING_EFFECT = [new(Stat.Base_Increase_Attack, 0.1 * (1 + family))],
                COSTUME_EFFECT = [new(Stat.Base_Increase_Attack, 0.02 * (1 + family)), new(Stat.Base_Increase_HP, 0.02 * (1 + family))],
                LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial, OVERLEVEL_GROUP_ID = OverLevels.Costume, POTENTIAL_ID = Potentials.Costume(family),
            });
        }
    }
}
