/*
 * Checks that references by id between the figures of a template end at Figure components of the
 * same unit, in the first object and in its copy alike.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class FigureTemplateTests() : EngineTest(TestFolders.Resources)
{
    [Fact]
    public void Figures_find_who_wears_and_who_carries_them_also_in_a_copy()
    {
        var unit = Templates.CreateFrom("""
            <Object>
              <Figure id="wings" name="wings" data="wings" on="#body" behind="true"/>
              <Figure id="body" name="body" data="hero"/>
              <Figure id="weapon" name="weapon" data="weapon" on="#body"><Tween tint="ff9090 ffffff" flash="1 0"/></Figure>
              <Figure name="pet" data="lion" rider="#body #weapon"/>
            </Object>
            """, "unit");
        foreach (var made in new[] { unit, Templates.Copy(unit) })
        {
            Figure Of(string name) => made.FindChild(name)!.GetComponent<Figure>()!;
            // The wings stand before the body in the template, so their reference reaches forward;
            // in the copy, Same fails if it still points into the first unit.
            Assert.Same(Of("body"), Of("wings").On);
            Assert.Same(Of("body"), Of("weapon").On);
            Assert.Equal([Of("body"), Of("weapon")], Of("pet").Rider);
            Assert.Equal([Of("wings"), Of("weapon")], Of("body").Overlays);
            // Overlays leaves out a figure whose object is switched off.
            Of("wings").Object.SetActive(false);
            Assert.Equal([Of("weapon")], Of("body").Overlays);
            Of("wings").Object.SetActive(true);
        }
    }
}
