namespace Lanternfall.Content;

/// <summary>
/// When each part of the game opens: something new every few minutes of the first hour, then something every day of
/// the first week. At first the road sets the pace; where it grows steep, the account's level does, which every monster
/// raises. The slots of skills and talents stand in <see cref="Variables"/> and fill the gaps.
/// </summary>
static class Openings
{
    static readonly Dictionary<Contents, int> stages = new()
    {
        [Contents.Equipment] = 2, [Contents.Summons] = 2,
        [Contents.Skill] = 4, [Contents.Summons_Skill] = 4,
        [Contents.Growth_Property] = 7,
        [Contents.Summons_Helmet] = 9, [Contents.Summons_Armor] = 11,
        [Contents.Dungeon] = 13, [Contents.Base_Dungeon_1] = 13,
        [Contents.Summons_Ring] = 15, [Contents.Summons_Neckless] = 17,
        [Contents.SupportUnit] = 19, [Contents.Summons_Pet] = 19,
        [Contents.Growth_Ability] = 23,
        [Contents.Wing] = 30,
    };

    static readonly Dictionary<Contents, int> levels = new()
    {
        [Contents.Base_Dungeon_2] = 10,
        [Contents.Base_Dungeon_3] = 11,
        [Contents.Growth_Rune] = 13,
        // The main menu opens the special dungeons with the second: it must be the first of them.
        [Contents.Special_Dungeon_2] = 14,
        [Contents.Special_Dungeon_1] = 16,
        // Whoever has tickled the dragon has medals for them.
        [Contents.Artifact] = 17,
        [Contents.Growth_Costume] = 20,

        // The second day; the next ones bring the last two slots.
        [Contents.Special_Dungeon_3] = 50,
    };

    /// <summary>The stage that opens it, or else the level.</summary>
    public static (int? Stage, int Level) Of(Contents contents) => stages.TryGetValue(contents, out var stage) ? (stage, 0) : (null, levels[contents]);

    public static void Write(Tables tables)
    {
        foreach (var contents in stages.Keys.Concat(levels.Keys))
        {
            var (stage, level) = Of(contents);
            tables.Add(new ContentsOpenRow
            {
                ID = (int)contents, UI_MENU_TYPE = contents, OPEN_TYPE = stage is null ? GT_ContentsOpenType.AccountLevel : GT_ContentsOpenType.Stage,
                OPEN_CONDITION_VALUE = stage is { } last ? Stages.Road(last) : level,
            });
        }
    }
}
