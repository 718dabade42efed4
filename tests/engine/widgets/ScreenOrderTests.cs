/*
 * Checks the order in which a screen's things are drawn, the lowest first. A row's XML becomes a
 * template, the created tree is collected by a ScreenOrder, and the names of its sprites and
 * figures, read by index, must match the row's second string. What is inactive or lies in a group
 * of alpha 0 must be missing.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class ScreenOrderTests : EngineTest
{
    /// <summary>
    /// In the third row b has depth 100 and is still drawn below a: its panel lies under the one of
    /// depth 5, and panels count first.
    /// </summary>
    [Theory]
    [InlineData("""<Panel><Sprite id="a"/><Sprite id="b"/></Panel>""", "a b")]
    [InlineData("""<Panel><Sprite id="a" depth="1"/><Sprite id="b"/><Sprite id="c" depth="-1"/></Panel>""", "c b a")]
    [InlineData("""<Panel><Panel depth="5"><Sprite id="a"/></Panel><Sprite id="b" depth="100"/></Panel>""", "b a")]
    // Without a depth a panel lies 1 above the one around it; of equal ones the later is above.
    [InlineData("""<Panel><Panel><Sprite id="a"/></Panel><Panel depth="1"><Sprite id="b"/></Panel><Panel depth="0"><Sprite id="c"/></Panel></Panel>""", "c a b")]
    [InlineData("""<Panel><Sprite id="a"/><Group alpha="0"><Sprite id="b"/></Group><Sprite id="c" active="false"/></Panel>""", "a")]
    [InlineData("""<Panel><Figure id="front" depth="3" drawnAfter="#a"/><Figure id="back" drawnAfter="#a"/><Sprite id="a"/><Sprite id="b"/></Panel>""", "a back front b")]
    public void Things_draw_by_panel_then_depth_then_place_in_the_tree(string xml, string order)
    {
        Write("UI/test.xml", xml);
        Lanternfall.Engine.Templates.Create("UI/test");
        var items = new ScreenOrder<IScreenItem>(i => i.Depth, visibleOnly: true);
        items.Collect(Host.Tree);
        var names = Enumerable.Range(0, items.Count).Select(i => items[i].Thing).Where(t => t is Sprite or Figure).Select(t => t.Object.Name);
        Assert.Equal(order, string.Join(' ', names));
    }
}
