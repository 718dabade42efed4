namespace Lanternfall.Bench;

/// <summary>
/// Somebody who enjoys the game: looks at it every few seconds at first, does one thing at a time, follows the guide,
/// and spends what comes in.
/// </summary>
sealed class Player
{
    readonly BossCalls bosses = new();
    readonly Habit[] habits;
    int next;

    /// <param name="gates">He wins the trials of wings and the conquest, too.</param>
    /// <param name="pays">He buys what there is for money.</param>
    public Player(bool gates, bool pays) => habits =
    [
        new GuideQuests(), bosses, new Missions(), new StatLevels(GT_DataTable.BaseStat, GT_UIContentsType.Growth_Status), new GearCare(), new SkillCare(), new Summoning(),
        new StatLevels(GT_DataTable.PropertyStat, GT_UIContentsType.Growth_Property), new PetCare(), new OtherFields(gates), new Talents(), new WingCare(),
        new StatLevels(GT_DataTable.WingStat, GT_UIContentsType.Wing), new Enchants(), new RuneCare(), new Artifacts(), new Potentials(), new Exchange(),
        new Purchases(pays), new Boosts(),
    ];

    public void Watch() => bosses.Watch();

    /// <summary>One visit to the next screen where there is something to do. False when there is nothing anywhere.</summary>
    public bool Look()
    {
        habits[0].Visit();
        for (int i = 0; i < habits.Length; i++)
        {
            var habit = habits[next];
            next = (next + 1) % habits.Length;
            if (habit.Visit())
                return true;
        }
        return false;
    }

    /// <summary>Everything there is to do.</summary>
    public void LookAround()
    {
        const int most = 500;
        for (int i = 0; i < most && Look(); i++) { }
    }
}
