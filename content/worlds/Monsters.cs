/*
 * Fills the monster table and the table of fighting habits that it points to. Write first adds a
 * status row for each temper, then goes through the worlds and adds every kind twice, once for the
 * road and once as a guard, and the world's boss once. Stages elsewhere never look a monster up:
 * they work out its id from the world's number with Of, Guards and Boss, so those formulas and the
 * rows written here must agree.
 */
namespace Lanternfall.Content;

/// <summary>
/// Everything that found a lantern and kept it. A world has three kinds and a boss of its own; a figure bears the
/// monster's name.
/// </summary>
static class Monsters
{
    /// <summary>The roar of the treasure house's dragon goes by this number.</summary>
    public const int Dragon = 200138;

    /// <summary>Stands on the scales in the hall of trials, weighing blows.</summary>
    public const int Judge = 200165;

    public const int HelperStatus = (int)Temper.Helper;

    /// <summary>
    /// The numbers serve as ids of the status rows and as STATUS_ID of the monsters. Counting on
    /// from 1, Boss is 4 and Helper 5, so a new temper in the middle would shift HelperStatus too.
    /// </summary>
    enum Temper { Slow = 1, Steady, Quick, Boss, Helper }

    /// <summary>By world: three kinds and a boss. Pace evens out the length of their steps.</summary>
    static readonly ((string Figure, Temper Temper, double Size, double Pace)[] Kinds, string Boss, double BossSize)[] worlds =
    [
        ([("slime", Temper.Slow, 1, 1), ("shroom", Temper.Steady, 1, 1.8), ("wolf", Temper.Quick, 1, 1)], "colossus", 1),
        ([("helm", Temper.Steady, 1, 1.8), ("slime_ember", Temper.Slow, 1, 1), ("bat_ember", Temper.Quick, 1, 1)], "drake", 1),
        ([("bat", Temper.Quick, 1, 1), ("gecko", Temper.Quick, 1, 1), ("lampkin", Temper.Slow, 1, 1)], "geode", 1),
        ([("penguin", Temper.Steady, 1, 1), ("yeti", Temper.Slow, 1.1, 1.4), ("wolf_snow", Temper.Quick, 1, 1)], "mammoth", 1),
        ([("shroom_gold", Temper.Steady, 1, 1.8), ("raccoon", Temper.Quick, 1, 1), ("leaf_boar", Temper.Steady, 1.1, 1)], "scarecrow", 0.95),
        ([("gecko_gold", Temper.Quick, 1, 1), ("cactus", Temper.Slow, 1, 1), ("water_jar", Temper.Slow, 1, 1)], "sphinx", 1),
        ([("frog", Temper.Steady, 1, 1), ("shroom_night", Temper.Steady, 1, 1.8), ("yeti_moss", Temper.Slow, 1.1, 1.4)], "slime_king", 1),
        ([("cloud_sheep", Temper.Slow, 1, 1), ("kite", Temper.Quick, 1, 1), ("bat_frost", Temper.Quick, 1, 1)], "thunder_ram", 1),
        ([("crab", Temper.Steady, 1, 1), ("penguin_gold", Temper.Steady, 1, 1), ("puffer", Temper.Slow, 1, 1)], "kraken", 0.95),
        ([("gecko_ember", Temper.Quick, 1, 1), ("yeti_ember", Temper.Slow, 1.1, 1.4), ("wolf_ember", Temper.Quick, 1, 1)], "forge_colossus", 1.1),
        ([("lampkin_night", Temper.Slow, 1, 1), ("ghost", Temper.Steady, 1, 1), ("helm_frost", Temper.Steady, 1, 1.8)], "fallen_angel", 0.95),
        ([("owl", Temper.Quick, 1, 1), ("grumpy_book", Temper.Steady, 1, 1), ("penguin_moss", Temper.Steady, 1, 1)], "old_oak", 1),
        ([("helm_gold", Temper.Steady, 1, 1.8), ("buckler", Temper.Steady, 1, 1), ("toy_lancer", Temper.Quick, 1, 1)], "empty_king", 0.95),
        ([("lampkin_frost", Temper.Slow, 1, 1), ("mask", Temper.Steady, 1, 1), ("temple_cat", Temper.Quick, 1, 1)], "fate_weaver", 1.1),
        ([("mimic", Temper.Slow, 1.1, 1), ("coin_imp", Temper.Quick, 1, 1), ("goblet", Temper.Steady, 1, 1)], "gold_hamster", 1.1),
        ([("bull", Temper.Quick, 1.1, 1), ("gladiator", Temper.Steady, 1, 1), ("eagle", Temper.Quick, 1, 1)], "judge", 1.2),
        ([("cuckoo", Temper.Quick, 1, 1), ("tin_soldier", Temper.Steady, 1, 1), ("cogling", Temper.Slow, 1, 1)], "clock_tower", 0.9),
        ([("star_jelly", Temper.Slow, 1, 1), ("comet_fox", Temper.Quick, 1, 1), ("lost_lamp", Temper.Steady, 1, 1)], "great_moth", 1.05),
    ];

    /// <summary>
    /// Three ids whatever the world, without a look at the table: a world that has no entry there
    /// still gets ids, but no monsters behind them.
    /// </summary>
    public static int[] Of(int world) => [Id(world, 1), Id(world, 2), Id(world, 3)];

    /// <summary>The same at home, in dungeons and by night, where they mean it.</summary>
    public static int[] Guards(int world) => [.. Of(world).Select(id => id + 1000)];

    /// <summary>
    /// One row serves every place that names this boss. Boss(7) guards the end of the seventh world
    /// on the road and also the first group of the conquest, so a change to it is felt in both.
    /// </summary>
    public static int Boss(int world) => Id(world, 5);

    /// <summary>
    /// Each world has ten ids, so a place must stay a single digit: world 3, place 2 is 200032.
    /// Guards lie 1000 higher, at 201032 for the same kind, clear of all the worlds' own ids.
    /// </summary>
    static int Id(int world, int place) => 200000 + 10 * world + place;

    public static void Write(Tables tables)
    {
        // Every temper needs its row here, since monsters carry only its number. The helper's is
        // used by no monster below and is reached through HelperStatus.
        foreach (var (temper, pause, range, speed) in new[]
        {
            (Temper.Slow, 0.9, 1.0, 1.2), (Temper.Steady, 0.6, 1.0, 2.0), (Temper.Quick, 0.4, 1.0, 3.0), (Temper.Boss, 1.2, 1.8, 1.8), (Temper.Helper, 0.6, 1.2, 4.0),
        })
            tables.Add(new UnitStatusRow { ID = (int)temper, ATTACK_COOL_TIME = pause, ATTACK_RANGE = range, ATTACK_SPEED = 1, MOVE_SPEED = speed });

        for (var world = 1; world <= worlds.Length; world++)
        {
            var (kinds, boss, bossSize) = worlds[world - 1];
            for (var place = 1; place <= kinds.Length; place++)
            {
                var (figure, temper, size, pace) = kinds[place - 1];
                // The slow are tough, the quick bite.
                var (health, attack) = temper switch { Temper.Slow => (1.2, 0.9), Temper.Quick => (0.8, 1.2), _ => (1.0, 1.0) };
                // Both rows share figure, temper and health; only the attack differs, by the
                // road's or the guards' factor. Of gives exactly three ids, so a fourth kind in a
                // world would run past the end of the array.
                foreach (var (id, strength) in new[] { (Of(world)[place - 1], Curve.RoadAttack), (Guards(world)[place - 1], Curve.GuardAttack) })
                    tables.Add(new MonsterRow
                    {
                        ID = id, SHAPE_ID = figure, STATUS_ID = (int)temper, HP = health, ATK = attack * strength, UNIT_SIZE = size, FX_SIZE = size, ANI_ACCEL = pace,
                    });
            }
            AddBoss(Boss(world), boss, bossSize);
        }
        // The dragon belongs to no world: its number would be place 8 of world 13, which neither
        // kinds nor boss take, so it needs a row of its own. The judge needs none, as 200165 is
        // Boss(16) and the loop has written it.
        AddBoss(Dragon, "MOB_DRAGON_RED_01", 1.2);

        // Health and attack are the same for all bosses, so only figure and size tell them apart
        // here. Effects are drawn for twice the size: 1.1 gives an FX_SIZE of 2.2.
        void AddBoss(int id, string figure, double size) => tables.Add(new MonsterRow
        {
            ID = id, SHAPE_ID = figure, STATUS_ID = (int)Temper.Boss, TYPE = GT_MonsterType.Boss, AGGRESSIVE = true,
            HP = Curve.BossHealth, ATK = Curve.BossAttack, UNIT_SIZE = size, FX_SIZE = 2 * size, ANI_ACCEL = 0.8,
        });
    }
}
