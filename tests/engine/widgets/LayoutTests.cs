/*
 * Tests where widgets end up: by edges, rows, columns, tables and grids, after changes, and when
 * the window changes shape. Most tests build a tree from XML through Open and compare boxes or
 * heights. The expected values are plain sums of sizes, spacing, padding and insets. One test sets
 * up its own host with a device of variable shape, and another makes 3000 random changes and
 * compares each result with a fresh layout.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

using Templates = Lanternfall.Engine.Templates;

public class LayoutTests : EngineTest
{
    /// <summary>
    /// Also asserts that nothing was logged, so a mistake in a test's markup fails here and not as
    /// a wrong box. A test that expects a log line must create its object itself.
    /// </summary>
    SceneObject Open(string xml)
    {
        Write("UI/test.xml", xml);
        var thing = Templates.Create("UI/test")!;
        Assert.Empty(Said);
        return thing;
    }

    /// <summary>Left, top, width and height of a child, counted from the upper left corner of the box around it.</summary>
    static string BoxOf(SceneObject child)
    {
        // Y grows upwards in these boxes, so the distance from the top is the parent's Top minus
        // the child's. The invariant culture keeps the decimal point the same on every machine.
        var (box, around) = (Widget.BoxOf(child), child.Parent!.GetComponent<Widget>()!.Area);
        return FormattableString.Invariant($"{box.X - around.X:0.#} {around.Top - box.Top:0.#} {box.Width:0.#} {box.Height:0.#}");
    }

    /// <summary>
    /// A scaled box is measured at its scaled size: 50 wide at scale 2 and 10 from the right of 200
    /// gives 200 - 10 - 100 = 90. In the table, column one is as wide as its widest item plus
    /// padding on both sides, 70 + 2 * 5 = 80, so the second item starts at 80 + 5 = 85. Row one is
    /// 40 + 2 * 2 = 44 high, which centres the 20 high item at 12 and starts the next row's item at
    /// 46.
    /// </summary>
    [Theory]
    // Edges.
    [InlineData("""<Group size="200 100"><Group left="10" top="5" size="50 20"/></Group>""", "10 5 50 20")]
    [InlineData("""<Group size="200 100"><Group right="10" bottom="5" size="50 20"/></Group>""", "140 75 50 20")]
    [InlineData("""<Group size="200 100"><Group margin="10 20 30 40"/></Group>""", "10 20 160 40")]
    [InlineData("""<Group size="200 100"><Group top="5" size="50 20"/></Group>""", "75 5 50 20")]
    [InlineData("""<Group size="200 100"><Group shift="10 -5" size="50 20" pivot="0 0"/></Group>""", "85 45 50 20")]
    [InlineData("""<Group size="200 100"><Group right="10" top="0" size="50 20" scale="2"/></Group>""", "90 0 100 40")]
    [InlineData("""<Group size="200 100" pivot="0 1"><Group right="0" bottom="0" size="50 20"/></Group>""", "150 80 50 20")]
    [InlineData("""<Group size="200 100"><Group left="40"/></Group>""", "40 0 160 100")]
    // Rows and columns.
    [InlineData("""<Group layout="row" spacing="10"><Group size="50 20"/><Group size="30 40"/></Group>""", "0 10 50 20", "60 0 30 40")]
    [InlineData("""<Group layout="column" spacing="10" inset="5 6 7 8"><Group size="50 20"/><Group size="30 40" left="0"/></Group>""", "5 6 50 20", "5 36 30 40")]
    [InlineData("""<Group size="200 100" layout="row" align="end"><Group size="50 20"/></Group>""", "150 40 50 20")]
    [InlineData("""<Group size="200 100" layout="row" share="true" spacing="20"><Group height="20"/><Group height="20"/></Group>""", "0 40 90 20", "110 40 90 20")]
    [InlineData("""<Group layout="row"><Group size="50 20"/><Group size="10 10" right="-5" top="-5"/><Group size="50 20"/></Group>""", "0 0 50 20", "95 -5 10 10", "50 0 50 20")]
    // Tables take each item with twice the padding, grids equal cells; what is switched off takes no room.
    [InlineData("""<Table columns="2" padding="5 2"><Group size="50 20"/><Group size="30 40"/><Group active="false" size="9 9"/><Group size="70 10"/></Table>""", "5 12 50 20", "85 2 30 40", null, "5 46 70 10")]
    [InlineData("""<Grid cellWidth="100" cellHeight="50" perLine="2"><Group size="50 20"/><Group size="80 40"/><Group size="50 20" scale="0.8"/></Grid>""", "25 15 50 20", "110 5 80 40", "30 67 40 16")]
    public void Children_stand_where_edges_and_layouts_put_them(string xml, params string?[] boxes)
    {
        var thing = Open(xml);
        // The index is that of the child, so a null keeps the place of one that is switched off
        // and has no box to compare.
        for (int i = 0; i < boxes.Length; i++)
            if (boxes[i] is { } box)
                Assert.Equal(box, BoxOf(thing.Child(i)));
    }

    /// <summary>
    /// No frame runs between a change and the reading, so the height has to be worked out when it
    /// is asked for.
    /// </summary>
    [Fact]
    public void A_list_follows_its_rows_by_itself_and_reading_a_size_is_never_late()
    {
        var list = Open("""<Table columns="1" padding="0 4"><Group size="50 20"/><Label width="100" wrap="true" fontSize="20" lineHeight="1.5"/></Table>""");
        var (table, widget, text) = (list.GetComponent<Table>()!, list.GetComponent<Widget>()!, list.Child(1).GetComponent<Label>()!);
        // The first row is 20 + 2 * 4 = 28 high; the label is still empty and adds just its
        // padding of 8.
        Assert.Equal(28 + 8, widget.Height);
        text.Text = "one two three four five six";
        float two = widget.Height;
        Assert.Equal(28 + 8 + text.Height, two);
        // One line is 20 * 1.5 = 30 high, so 60 means that the text was wrapped onto at least two
        // lines.
        Assert.True(text.Height >= 60);
        list.Child(0).SetActive(false);
        Assert.Equal(two - 28, widget.Height);
        table.Clear();
        Assert.Equal((0, 0f), (list.ChildCount, widget.Height));
        // Added without the table being told; it must notice the row itself: 30 + 8 = 38.
        new SceneObject("row", list).AddComponent<Group>().Size = new Vector2(30, 30);
        Assert.Equal(38, widget.Height);
    }

    /// <summary>
    /// Each round makes one random change, notes the boxes, unsettles every widget and reads the
    /// boxes again. A difference means that the change failed to reach some widget that depends on
    /// it.
    /// </summary>
    [Fact]
    public void After_any_change_all_stands_as_if_laid_out_anew()
    {
        string[] kinds =
        [
            """<Table columns="2" padding="3 3"/>""", """<Grid cellWidth="50" cellHeight="30" perLine="3"/>""",
            """<Group layout="row" spacing="4"/>""", """<Group margin="5"/>""", """<Group right="2" size="20 20"/>""", """<Label text="one two" wrap="true"/>""",
        ];
        // The fixed seed repeats the same sequence, so the change number in a failure message can
        // be found again.
        var random = new Random(1);
        var screen = Open("""<Group size="600 400" layout="column"/>""");
        for (int change = 0; change < 3000; change++)
        {
            var widgets = screen.GetComponentsBelow<Widget>();
            var (one, other) = (widgets[random.Next(widgets.Count)], widgets[random.Next(widgets.Count)]);
            // Below 60 widgets the draws 6 and 7 add a new one; from 60 on only 0 to 4 are drawn,
            // which curbs growth. A case whose guard fails falls through to default and adds one
            // too.
            switch (random.Next(widgets.Count < 60 ? 8 : 5))
            {
                case 0 when one.Object != screen: one.Object.Remove(); break;
                case 1 when one.Object != screen: one.Object.SetActive(false); break;
                // Only a widget without children is moved, so it can never end up below itself.
                case 2 when one.Object.ChildCount == 0 && one != other && one.Object != screen: one.Object.SetParent(other.Object); break;
                case 3: one.Width = random.Next(20, 200); break;
                case 4 when one is Label label: label.Text = new string('a', random.Next(9)) + " b c"; break;
                case 5 when one.Object.ChildCount > 0: one.Object.Child(0).SetActive(true); break;
                default: Templates.CreateFrom(kinds[random.Next(kinds.Length)], "new", one.Object); break;
            }
            // Read again, because the change may have added, removed or hidden widgets.
            widgets = screen.GetComponentsBelow<Widget>();
            var before = widgets.ConvertAll(w => Widget.BoxOf(w.Object));
            widgets.ForEach(w => w.Unsettle());
            for (int i = 0; i < widgets.Count; i++)
                Assert.True((Widget.BoxOf(widgets[i].Object).Center - before[i].Center).Length() < 0.1f, $"{widgets[i]} after change {change}");
        }
        Assert.Empty(Said);
    }

    /// <summary>
    /// The 5000 other widgets held by the right edge are there so that the corner is not served
    /// merely because there is little to update.
    /// </summary>
    [Fact]
    public void What_holds_the_edges_of_the_screen_follows_the_window_however_much_it_is()
    {
        var device = new WideDevice();
        using var host = new HeadlessHost(Path.GetTempPath(), device: device);
        var screen = new SceneObject("Screen").AddComponent<ScreenRoot>();
        for (int i = 0; i < 5000; i++)
            new SceneObject("other", screen.Object).AddComponent<Group>().Object.AddComponent<Anchor>().Right = 10;
        var corner = new SceneObject("corner", screen.Object);
        corner.AddComponent<Group>().Size = new Vector2(40, 40);
        corner.AddComponent<Anchor>().Right = 10;
        host.Frame();
        // Half of a 16:9 screen 720 high is 360 * 16 / 9 = 640 wide. The corner's centre lies 10
        // for the edge plus half its width, 20, further in. At 21:9 the half is 840.
        Assert.Equal(640 - 30, corner.LocalPosition.X, 0.1f);
        device.Shape = 21f / 9;
        host.Frame();
        Assert.Equal(840 - 30, corner.LocalPosition.X, 0.1f);
        // The screen is 2 high in the world.
        Assert.Equal(810 / 360f, corner.Position.X, 0.001f);
    }

    /// <summary>
    /// Lets the test change the window's shape between two frames.
    /// </summary>
    sealed class WideDevice : Device
    {
        public float Shape = 16f / 9;
        public override float Aspect => Shape;
    }

    /// <summary>
    /// The row takes its height from its children, while the second child reaches from 10 above the
    /// row to its bottom and is thus always taller than what it is measured against. Open is not
    /// used, since it would fail on the expected log line.
    /// </summary>
    [Fact]
    public void A_size_that_depends_on_itself_ends_with_a_line_in_the_log()
    {
        Write("UI/test.xml", """<Group layout="row" inset="5 5 5 5"><Group left="0" right="0" top="-10" bottom="0" height="9"/><Group top="-10" bottom="0" width="20"/></Group>""");
        var thing = Templates.Create("UI/test")!;
        // The value hardly matters; the point is that reading it comes to an end.
        Assert.True(thing.GetComponent<Widget>()!.Height >= 0);
        Assert.Contains(Said, line => line.Contains("never comes to rest"));
    }
}
