/*
 * Checks the static helpers of G_UIBase for scrolling, emptying, label text, colours and sprite
 * size, and two controls that fill labels from the data tables. Each test builds its widgets from
 * a scrap of XML through Show, calls the code and reads the widget back. Tests that need table
 * rows write them with Rows before the control that reads them is shown.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ListTests : ScreenTest
{
    /// <summary>
    /// The view is 500 high and the content 2000, so 1500 is the farthest it can move. Cell 3
    /// already lies within the first 500. For cell 10 a move of 600 brings the stretch from 600 to
    /// 1100 into view.
    /// </summary>
    [Theory]
    [InlineData(3, 20, 0)]
    [InlineData(10, 20, 600)]
    [InlineData(18, 20, 1500)]
    [InlineData(18, 21, 1500)] // Asked for one cell more than there is, it leaves no gap at the end.
    public void A_list_scrolls_until_a_cell_is_in_view(int iCell, int iCells, float fMoved)
    {
        var vScroll = Show<ScrollView>("""<Scroll size="200 500"><Group size="200 2000"/></Scroll>""");
        vScroll.ResetPosition();
        // The distance is measured from where the content rests after the reset, which need not be
        // zero.
        float fStart = vScroll.Content!.LocalPosition.Y;
        G_UIBase.ResetScrollCenterOnChild(true, vScroll, iCell, iCells, 100);
        Assert.Equal(fMoved, vScroll.Content.LocalPosition.Y - fStart, 0.01f);
    }

    [Fact]
    public void Deleting_the_children_of_a_list_empties_it_within_the_call()
    {
        var vGrid = Show<Grid>("<Grid><Group/><Group/><Group active=\"false\"/></Grid>");
        // No frame runs between the call and the check, so the items may not wait for the end of
        // the frame to go.
        G_UIBase.DeleteAllChildInGrid(vGrid);
        Assert.Empty(vGrid.Items);
    }

    /// <summary>
    /// One value, 5, is passed. The second text wants two values and the third has an unclosed
    /// brace, so both must keep the old text and leave a line in the log.
    /// </summary>
    [Theory]
    [InlineData("Level {0}", "Level 5")]
    [InlineData("Level {0} of {1}", "before")]
    [InlineData("Level {0", "before")]
    public void A_text_that_does_not_fit_its_values_changes_nothing(string strText, string strShown)
    {
        var vLabel = Show<Label>("""<Label text="before"/>""");
        G_UIBase.ResetUILabelText(vLabel, strText, 5);
        Assert.Equal(strShown, vLabel.Text);
        Assert.Equal(strShown == "before", Said.Any(s => s.Contains("Format Exception")));
    }

    [Fact]
    public void Colours_are_written_in_six_digits()
    {
        var vOrange = new Color(1, 128 / 255f, 0);
        Assert.Equal("FF8000", G_UIBase.ColorToBBCode(vOrange));
        Assert.Equal("FF8000", G_UIBase.HexToBBCode(0xFF8000));
        Assert.Equal(vOrange, G_UIBase.BBCodeToColor32("FF8000"));
        Assert.Equal(vOrange, G_UIBase.HexToColor(0xFF8000));
    }

    [Fact]
    public void A_picture_takes_the_width_given_and_its_own_shape()
    {
        var vSprite = Show<Sprite>("""<Sprite picture="row"/>""");
        G_UIBase.ResetSpriteWithRatio(vSprite, "no such picture", 50);
        Assert.Equal("row", vSprite.Picture);
        // Only the width is given; the height of 30 comes from the picture's own proportions, 48
        // to 30.
        G_UIBase.ResetSpriteWithRatio(vSprite, "button_primary", 48);
        Assert.Equal(new Vector2(48, 30), vSprite.Size);
    }

    [Fact]
    public void A_label_follows_the_language_when_it_is_shown_again()
    {
        Rows(GT_DataTable.Text, """[{"ID": 1, "TEXT": "key", "KR": "등불", "EN": "lantern"}]""");
        Player.a_eSystemLanguage = SystemLanguage.Korean;
        var vLabel = Show<Label>("""<Label component="G_UILocalize" m_strLocalizeKey="key"/>""");
        // The label can find its key only once the text table has been loaded, so the test waits
        // for that before showing it again.
        Host.RunUntil(() => G_GlobalDataMGR.a_instance.a_bLoadTextComplete, 5);
        void ShowAgain()
        {
            vLabel.Object.SetActive(false);
            vLabel.Object.SetActive(true);
        }
        ShowAgain();
        Assert.Equal("등불", vLabel.Text);
        // Text set by hand survives a new showing as long as the language is the same; a change of
        // language overwrites it.
        vLabel.Text = "changed";
        ShowAgain();
        Assert.Equal("changed", vLabel.Text);
        Player.a_eSystemLanguage = SystemLanguage.English;
        ShowAgain();
        Assert.Equal("lantern", vLabel.Text);
    }

    /// <summary>
    /// Adds nothing to its base; the template below names it in its component attribute.
    /// </summary>
    sealed class Effects : G_UIEffectInfoTableCtrl;

    [Fact]
    public void An_effect_table_keeps_its_title_and_one_row_for_each_effect()
    {
        Rows(GT_DataTable.BaseStat, """[{"ID": 1, "TYPE": 101, "NAME_KEY": "attack"}, {"ID": 2, "TYPE": 114, "NAME_KEY": "critical"}]""");
        var vTable = Show<Effects>("""<Table component="Effects" m_vTable="#" columns="1"><Label text="Title"/></Table>""");
        var vAttack = new G_EffectStatClass(GT_BaseStatType.Base_Attack, 100, 10);
        var vUnknown = new G_EffectStatClass(GT_BaseStatType.Base_HP, 1, 1);
        var vCritical = new G_EffectStatClass(GT_BaseStatType.Base_CriticalDamage, 0.1f, 0.01f);

        // Gives one string for each row in view, its label texts joined by spaces. The title is
        // left out because it does not lie below a row control.
        string[] Fill(int iLevel, int iEndLevel, params G_EffectStatClass[] arrayEffect)
        {
            vTable.SetEffectData([.. arrayEffect], iLevel, iEndLevel);
            vTable.ResetCtrl(0, iLevel);
            return [.. vTable.Object.GetComponentsBelow<G_UIEffectInfoLabelCtrl>().Select(r => string.Join(' ', r.Object.GetComponentsBelow<Label>().Select(l => l.Text)))];
        }

        // A value is the base plus the step times level - 1: 100 + 10 * 4 = 140, and 150 for the
        // next level. An effect given twice gets two rows.
        Assert.Equal(["attack 140 150", "critical 14% 15%", "attack 140 150"], Fill(5, 10, vAttack, vCritical, vAttack));
        // The one without a row in the tables leaves no gap and no old value behind.
        Assert.Equal(["critical 14% MAX"], Fill(5, 5, vUnknown, vCritical));
        // An end level of 0 drops the next value altogether, where an end level equal to the
        // current one shows MAX. The two children left are the title and one row.
        Assert.Equal(["attack 140"], Fill(5, 0, vAttack));
        Assert.Equal(2, vTable.Object.ChildCount);
    }
}
