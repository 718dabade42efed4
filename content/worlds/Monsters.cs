namespace Lanternfall.Content;

/// <summary>Everything that gets in the way, by its id. Each is drawn as the figure that bears its name.</summary>
static class Monsters
{
    public const int Slime = 200011, Shroom = 200012, Wolf = 200013, Colossus = 200015;

    /// <summary>How they move and strike, by temper.</summary>
    enum Temper { Slow = 1, Steady, Quick, Boss }

    public static void Write(Tables tables)
    {
        foreach (var (temper, pause, range, speed) in new[] { (Temper.Slow, 0.9, 1, 1.2), (Temper.Steady, 0.6, 1, 2), (Temper.Quick, 0.4, 1, 3), (Temper.Boss, 1.2, 1.8, 1.8) })
            tables.Add(new UnitStatusRow { ID = (int)temper, ATTACK_COOL_TIME = pause, ATTACK_RANGE = range, ATTACK_SPEED = 1, MOVE_SPEED = speed });

        Add(tables, Slime, "slime", Temper.Slow, health: 0.9);
        Add(tables, Shroom, "shroom", Temper.Steady, pace: 1.8);
        Add(tables, Wolf, "wolf", Temper.Quick, attack: 1.1, defense: 0.9);
        AddBoss(tables, Colossus, "colossus", pace: 0.8);
    }

    static void Add(Tables tables, int id, string figure, Temper temper, double health = 1, double attack = 1, double defense = 1, double size = 1, double pace = 1) =>
        tables.Add(new MonsterRow
        {
            ID = id, SHAPE_ID = figure, STATUS_ID = (int)temper,
            HP = health, ATK = attack, DEF = defense, UNIT_SIZE = size, FX_SIZE = size, ANI_ACCEL = pace,
        });

    static void AddBoss(Tables tables, int id, string figure, double health = 1, double size = 1, double pace = 1) =>
        tables.Add(new MonsterRow
        {
            ID = id, SHAPE_ID = figure, STATUS_ID = (int)Temper.Boss, TYPE = GT_MonsterType.Boss, AGGRESSIVE = true,
            HP = 15 * health, ATK = 2, DEF = 1, UNIT_SIZE = size, FX_SIZE = 2 * size, ANI_ACCEL = pace,
        });
}
