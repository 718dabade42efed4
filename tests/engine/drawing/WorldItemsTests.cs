/*
 * Checks the order in which figures and particles of the world are drawn, by collecting a small
 * tree and comparing names from back to front.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class WorldItemsTests() : EngineTest(TestFolders.Resources)
{
    /// <summary>
    /// The collider sits on the unit and the figure on a child, so the depth must be taken from the
    /// unit above.
    /// </summary>
    static SceneObject Unit(string name, float depth)
    {
        var unit = new SceneObject(name) { LocalPosition = new Vector3(0, 0, depth) };
        unit.AddComponent<BoxCollider>();
        new SceneObject(name + " figure", unit).AddComponent<Figure>();
        return unit;
    }

    [Fact]
    public void Far_units_come_first_then_old_ones_and_within_a_unit_the_tree_decides()
    {
        var young = new SceneObject("Pool");
        var near = Unit("near", -1);
        var middle = Unit("middle", 0);
        Unit("far", 3);
        Unit("middle too", 0);
        // Depths within a unit change nothing.
        new SceneObject("hit", middle) { LocalPosition = new Vector3(0, 0, 9) }.AddComponent<Particles>();
        near.SetParent(young);
        // Neither this inactive unit, the farthest of all, nor the figure below a panel may turn
        // up.
        var hidden = Unit("hidden", 5);
        hidden.SetActive(false);
        var screen = new SceneObject("screen");
        screen.AddComponent<Panel>();
        new SceneObject("preview", screen).AddComponent<Figure>();

        var items = new WorldItems();
        items.Collect(Host.Tree);
        var names = new List<string>();
        foreach (var item in items.All)
            names.Add(item.Thing.Object.Name);
        Assert.Equal(["far figure", "middle figure", "hit", "middle too figure", "near figure"], names);
    }
}
