/*
 * Collects the names of pictures, figures, effects and backdrops from the tables and looks each up
 * the way its kind is stored. Names turns column lists into distinct names, and the test gathers
 * those that nothing answers to. Only the tables outside Global are read.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Content;

/// <summary>What the tables show has a drawing, or a line in the stand-ins says what serves meanwhile.</summary>
public class PictureTests
{
    static readonly Resources resources = new(TestFolders.Resources);

    /// <summary>SHEET.COLUMN, with what the game puts in front of the name.</summary>
    static readonly string[] pictures =
    [
        "Currency.ICON_SPRITE", "Grade.SPRITE_FRAME_NAME", "Stat.SPRITE_KEY", "Property.SPRITE_KEY", "WingStat.SPRITE_KEY", "Probability.SPRITE_KEY", "Artifact.SPRITE_KEY",
        "Equipment.SPRITE_KEY", "ExtraGear.SPRITE_KEY", "Skill.ICON_SPRITE_KEY", "SupportUnit.SPRITE_KEY", "SupportUnit.SPRITE_KEY BIG_",
        "Wing.SPRITE_KEY", "Wing.SPRITE_KEY WAKEUP_", "Costume.SPRITE_KEY", "Costume.SPRITE_KEY SLOT_", "Costume.SPRITE_KEY MAIN_", "Stage.FIELD_NAME", "Product.SPRITE_KEY",
    ];

    static readonly string[] figures = ["Monster.SHAPE_ID", "SupportUnit.ATTACHMENT_NAME", "Costume.ATTACHMENT_NAME", "Wing.ATTACHMENT_NAME", "Wing.ATTACHMENT_NAME WAKEUP_", "SkillShape.SUMMON_FX_ID"];

    static readonly string[] effects = ["SkillShape.USE_FX_ID", "SkillShape.SHOOT_FX_ID", "SkillShape.HIT_FX_ID"];

    /// <summary>
    /// Stage.FIELD_NAME is checked twice, as a sprite and as the first sky of a backdrop. Figures
    /// are looked up in lower case, backdrops as the cell spells them. A failure lists the missing
    /// names.
    /// </summary>
    [Fact]
    public void Everything_in_the_tables_can_be_shown()
    {
        var catalogue = new PictureCatalogue(resources, "sprites");
        var missing = Names(pictures).Where(name => catalogue.Find(name) is null)
            .Concat(Names(figures).Where(name => resources.FindFile($"figures/{name.ToLowerInvariant()}.json") is null))
            .Concat(Names(effects).Where(name => Effect.Find(name, resources) is null))
            .Concat(Names(["Stage.FIELD_NAME"]).Where(name => resources.FindFile($"backdrops/{name}-1-sky.svg") is null));
        Assert.Empty(missing);
    }

    /// <summary>
    /// The dot and the space split an entry into sheet, column and prefix: with "Wing.SPRITE_KEY
    /// WAKEUP_" a cell X becomes WAKEUP_X. Without a prefix the third part is null, which adds
    /// nothing. Grouping leaves each name once.
    /// </summary>
    static IEnumerable<string> Names(string[] columns) =>
        from column in columns
        let parts = column.Split('.', ' ')
        from cell in GameTables.Of(false).Cells(parts[0], parts[1])
        where cell.Value is not ("" or "none")
        group cell by parts.ElementAtOrDefault(2) + cell.Value into name
        select name.Key;
}
