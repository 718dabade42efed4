using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

/// <summary>Where bones stand, against values that the reference player (resources/figures/tools/preview.py) gives.</summary>
public class FigurePoseTests
{
    static Rig Load(string name) => Rig.Load(Path.Combine(TestFolders.Root, "tests/engine/figures/figures", name + ".json"));

    [Theory]
    // Between two keys.
    [InlineData("crane", "peck", 0.3, 0.2, "body", 100.00f, 100.00f, 153.65f, 104.62f)]
    // An ease that holds.
    [InlineData("crane", "peck", 0.65, 0.2, "body", 117.09f, 106.84f, 115.40f, 160.66f)]
    // The last pose stays.
    [InlineData("crane", "peck", 9, 0.2, "body", 125.00f, 110.00f, 175.00f, 130.00f)]
    // Before the first key of a loop.
    [InlineData("crane", "walk", 0.05, 0.9, "body", 100.26f, 103.44f, 151.24f, 126.45f)]
    // Keys past the length of a loop.
    [InlineData("crane", "walk", 7.35, 0.9, "foot", 87.14f, 180.00f, 137.14f, 200.00f)]
    // Aims and stretches.
    [InlineData("crane", "walk", 0.6, 0.9, "leg", 105.25f, 103.53f, 155.36f, 110.05f)]
    // Rigid on a body that squashes.
    [InlineData("crane", "walk", 0.3, 0.9, "head", 142.59f, 56.86f, 193.55f, 74.27f)]
    // Drag and a motion that is always on.
    [InlineData("crane", "walk", 0.2, 1.5, "tail", 56.79f, 93.74f, 112.68f, 109.45f)]
    // Drag on drag, held within 50 degrees.
    [InlineData("crane", "peck", 0.52, 1.5, "tip", 71.97f, 54.03f, 124.12f, 40.58f)]
    // Inherited body, own head.
    [InlineData("crane_hat", "peck", 0.5, 3.1, "head", 159.87f, 123.76f, 112.41f, 149.21f)]
    // Two motions that are always on.
    [InlineData("crane_hat", "walk", 0.5, 3.1, "plume", 144.15f, 5.28f, 196.82f, -5.93f)]
    public void Bones_stand_where_the_reference_player_puts_them(string figure, string motion, double time, double clock, string bone, float x, float y, float x2, float y2)
    {
        var rig = Load(figure);
        var pose = new FigurePose(rig);
        pose.Set(this, rig.Motions[motion], time, time, clock);
        Check(pose, rig, bone, new(x, y), new(x2, y2));
    }

    [Theory]
    [InlineData(0.02, 140.95f, 48.66f, 193.42f, 60.78f)]
    [InlineData(0.05, 139.98f, 55.32f, 190.99f, 72.56f)]
    [InlineData(0.081, 138.49f, 58.54f, 188.25f, 79.13f)]
    public void A_new_motion_takes_over_from_what_was_shown(double time, float x, float y, float x2, float y2)
    {
        var rig = Load("crane");
        var pose = new FigurePose(rig);
        pose.Set("first", rig.Motions["walk"], 0.5, 0.5, 0);
        pose.Set("second", rig.Motions["peck"], 0, 0, 0);
        pose.Set("second", rig.Motions["peck"], time, time, 0);
        Check(pose, rig, "head", new(x, y), new(x2, y2));
    }

    /// <summary>The joint and a point beside it.</summary>
    static void Check(FigurePose pose, Rig rig, string name, Vector2 joint, Vector2 beside)
    {
        int bone = rig.BoneNumber(name);
        var at = Vector2.Transform(rig.Bones[bone].Joint + new Vector2(50, 20), pose[bone]);
        Assert.True(Vector2.Distance(pose.Joint(bone), joint) < 0.05f, $"joint at {pose.Joint(bone)}, not {joint}");
        Assert.True(Vector2.Distance(at, beside) < 0.05f, $"point at {at}, not {beside}");
    }
}
