/*
 * Writes one stage for each pair of wings, with a boss borrowed from the road and that pair as the
 * certain reward.
 */
namespace Lanternfall.Content;

/// <summary>A boss for each pair of wings, and nobody else.</summary>
static class WingTrial
{
    public static void Write(Tables tables)
    {
        var name = tables.Texts.Add(TextSheet.Contents, "text_key_name_wing_trial", new("날개 시련", "Wing Trial", "翼の試練", "翅膀試煉", "翅膀试炼", "Ujian Sayap"));
        for (var number = 1; number <= Wings.Count; number++)
        {
            var id = Stages.Id(Mode.Wing_Trial, 0, number);
            // Whole-number division steps by one and two worlds in turn: trials 1 to 5 take worlds
            // 1, 2, 4, 5 and 7.
            var world = 1 + (number - 1) * 3 / 2;
            tables.Add(new StageRow
            {
                ID = id, TYPE = Field.Wing_Trial, SUB_TYPE = Mode.Wing_Trial, STAGE_NUMBER = number, LEVEL = Curve.WingTrialLevel(number),
                NAME_KEY = name, FIELD_NAME = "isles", TIME_LIMIT = 40,
                MONSTER_ID = Monsters.Of(world), BOSS_ID = Monsters.Boss(world), DISPLAY_REWARD = id, CLEAR_REWARD = id,
            });
            // The grade is read from the wing's own row, so the wings must be written before this
            // runs.
            Loot.Item(tables, id, Prize.Wing, 1, (Wings.Id(number), tables.Get<WingRow>(Wings.Id(number)).GRADE));
        }
    }
}
