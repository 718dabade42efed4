namespace Lanternfall.Content;

/// <summary>When each part of the game opens: after a stage of the road. Something new every few minutes of the first hour.</summary>
static class Openings
{
    static readonly Dictionary<Contents, int> stages = new()
    {
        [Contents.Equipment] = 2, [Contents.Summons] = 2,
        [Contents.Skill] = 4, [Contents.Summons_Skill] = 4,
        [Contents.Growth_Property] = 7,
        [Contents.Summons_Helmet] = 9, [Contents.Summons_Armor] = 11, [Contents.Summons_Ring] = 14, [Contents.Summons_Neckless] = 16,
        [Contents.Dungeon] = 12, [Contents.Base_Dungeon_1] = 12,
        [Contents.SupportUnit] = 18, [Contents.Summons_Pet] = 18,
        [Contents.Growth_Ability] = 21,
        [Contents.Base_Dungeon_2] = 24,
        [Contents.Wing] = 28,
        [Contents.Base_Dungeon_3] = 32,
        [Contents.Growth_Rune] = 36, [Contents.Special_Dungeon_2] = 36,
        [Contents.Growth_Costume] = 40,
        [Contents.Special_Dungeon_1] = 44, [Contents.Artifact] = 44,
        [Contents.Special_Dungeon_3] = 50,
    };

    public static int Stage(Contents contents) => stages[contents];

    public static void Write(Tables tables)
    {
        foreach (var (contents, stage) in stages)
            tables.Add(new ContentsOpenRow { ID = (int)contents, UI_MENU_TYPE = contents, OPEN_TYPE = GT_ContentsOpenType.Stage, OPEN_CONDITION_VALUE = Stages.Road(stage) });
    }
}
