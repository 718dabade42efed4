/*
 * Checks how a name leads to a picture: folders and case are ignored, so two drawings can claim
 * one name, and a catalogue lists the losers as Hidden. Names that lead nowhere give null and are
 * reported through the log, which the base class collects.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class PicturesTests() : EngineTest(TestFolders.Resources)
{
    [Theory]
    [InlineData("button_primary", 96, 60, Stretch.Nine, 36)]
    [InlineData("BUTTON_ROUND", 64, 64, Stretch.Whole, 0)]
    [InlineData("UI/Somewhere/Weapon_1", 128, 128, Stretch.Whole, 0)]
    public void A_picture_is_found_by_the_last_part_of_its_name_whatever_the_case(string name, int width, int height, Stretch stretch, int left)
    {
        var picture = Pictures.Find(name)!;
        Assert.Equal((new(width, height), stretch, left), (picture.Size, picture.Stretch, picture.Margins.Left));
    }

    [Fact]
    public void A_name_is_given_to_one_drawing()
    {
        // The game's own resources must hold no such clash.
        Assert.Equal([], Host.Pictures.Hidden.Concat(Host.EffectPictures.Hidden));
        Write("sprites/a/Lamp.svg", "<svg/>");
        Write("sprites/b/lamp.svg", "<svg/>");
        // A folder in front may have drawings of its own.
        Write("sprites/a/button_primary.svg", "<svg/>");
        // The two lamps clash within one folder of resources, so one is hidden. The button
        // replaces one from another folder and is not listed.
        Assert.Equal("lamp", Path.GetFileNameWithoutExtension(Assert.Single(new PictureCatalogue(Host.Resources, "sprites").Hidden)), ignoreCase: true);
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    [InlineData("None", 0)]
    [InlineData("no_such_picture_1", 1)]
    public void A_name_without_picture_is_said_once_and_an_empty_one_never(string? name, int lines)
    {
        // Asked twice, since the second miss must add no line.
        Assert.Null(Host.Pictures.Find(name));
        Assert.Null(Host.Pictures.Find(name));
        Assert.Equal(lines, Said.Count);
    }
}
