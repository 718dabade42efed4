/*
 * Checks which BoxColliders Physics.OverlapBox finds, in which order, and that asking allocates
 * nothing. Box makes a collider on the layer MainObject, and Find asks around the origin and joins
 * the names found in their order. The list found is shared by the queries of a test, and each
 * query replaces its content.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class OverlapTests : EngineTest
{
    readonly List<BoxCollider> found = [];

    /// <summary>
    /// A size left out, or given as zero, becomes a unit cube.
    /// </summary>
    static BoxCollider Box(string name, Vector3 at, Vector3 size = default, Vector3 turn = default, SceneObject? parent = null)
    {
        var box = new SceneObject(name, parent) { LocalPosition = at, LocalEuler = turn, Layer = Layers.Number("MainObject") }.AddComponent<BoxCollider>();
        box.Size = size == default ? Vector3.One : size;
        return box;
    }

    /// <summary>
    /// Takes half sizes, unlike Box, which takes full ones. The angles go through a SceneObject, so
    /// both boxes are turned by the same rules.
    /// </summary>
    string Find(Vector3 half, Vector3 turn = default)
    {
        var rotation = new SceneObject { LocalEuler = turn }.LocalRotation;
        Physics.OverlapBox(default, half, rotation, Layers.Mask("MainObject"), found);
        return string.Join(" ", found.Select(f => f.Name));
    }

    /// <summary>
    /// Faces that just meet count as touching: 1 + 0.5 = 1.5. At (1.9, 1.9) the upright hulls
    /// overlap, as 1.414 + 0.5 = 1.914, but along the diagonal the centres are 2.687 apart and the
    /// boxes reach 1 + 0.707. With both turned, (1, 1) is 1.414 away, within 1 + 0.5.
    /// </summary>
    [Theory]
    // Unit box at the place, asked with a box of half size 1.
    [InlineData(1.5f, 0, 0, 0, 0, true)]
    [InlineData(1.51f, 0, 0, 0, 0, false)]
    [InlineData(0, 0, -1.49f, 0, 0, true)]
    // Turned by 45 degrees its corner reaches 0.707, not 0.5.
    [InlineData(1.7f, 0, 0, 45, 0, true)]
    [InlineData(1.72f, 0, 0, 45, 0, false)]
    // Corner against corner: the upright boxes around both would meet.
    [InlineData(1.9f, 1.9f, 0, 0, 45, false)]
    [InlineData(1, 1, 0, 45, 45, true)]
    public void Boxes_touch_exactly(float x, float y, float z, float turn, float askedTurn, bool touches)
    {
        Box("box", new(x, y, z), turn: new(0, 0, turn));
        Assert.Equal(touches ? "box" : "", Find(Vector3.One, new(0, 0, askedTurn)));
    }

    [Fact]
    public void Edges_that_cross_in_space_are_told_apart()
    {
        // Two long sticks, one across the other, edge towards edge: no face parts them, only the line upright on both.
        Box("stick", new(0, 1, 0), new(10, 0.5f, 0.5f), new(45, 0, 0));
        // The lower edge of the stick lies at 1 - 0.25 * 1.414 = 0.646. The asked box has its
        // upper edge at 0.46 * 1.414 = 0.651, which touches, and with 0.45 at 0.636, which
        // doesn't.
        Assert.Equal("stick", Find(new(0.46f, 0.46f, 5), new(0, 0, 45)));
        Assert.Equal("", Find(new(0.45f, 0.45f, 5), new(0, 0, 45)));
    }

    [Fact]
    public void Only_active_colliders_of_the_layers_are_found_nearest_first()
    {
        // The parent's scale puts far at x = 1.8 with half size 1, so it begins at 0.8 and is
        // reached.
        var parent = new SceneObject("parent") { LocalScale = new(2, 2, 2) };
        Box("far", new(0.9f, 0, 0), parent: parent);
        Box("twin1", new(0, 1, 0));
        Box("twin2", new(0, -1, 0));
        Box("near", new(0.1f, 0, 0));
        // These three lie at the origin and would come first if they counted.
        Box("off", default).Object.SetActive(false);
        Box("disabled", default).Enabled = false;
        Box("elsewhere", default).Object.Layer = 0;
        // The twins are equally far away and come in the order of their creation.
        Assert.Equal("near twin1 twin2 far", Find(Vector3.One));
        found[0].Object.Destroy();
        // Destroy takes effect at the end of a frame, so near would still be there without this
        // one. The move of the parent after it needs no frame to be seen.
        Host.Frame();
        parent.LocalPosition = new(9, 0, 0);
        Assert.Equal("twin1 twin2", Find(Vector3.One));
    }

    [Fact]
    public void The_world_box_reaches_around_a_turned_and_scaled_one()
    {
        var box = Box("box", default, new(2, 4, 6), new(0, 90, 0));
        box.Object.LocalScale = new(1, 2, 1);
        // Scaled, the box measures (2, 8, 6), half of that is (1, 4, 3), and the quarter turn
        // about y swaps x and z.
        Assert.True((box.WorldExtents - new Vector3(3, 4, 1)).Length() < 1e-4, $"{box.WorldExtents}");
    }

    [Fact]
    public void Asking_makes_no_garbage()
    {
        for (int i = 0; i < 30; i++)
            Box("box", new(i * 0.1f, 0, 0));
        // Room for all 30 boxes, so that the list needn't grow while allocations are counted.
        found.Capacity = 64;
        // A first query lets one-time allocations happen before the count. The loop calls
        // OverlapBox directly, because Find itself allocates an object and a string.
        Find(Vector3.One);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            Physics.OverlapBox(default, Vector3.One, Quaternion.Identity, -1, found);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
