using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class TransformTests : EngineTest
{
    [Theory]
    // Left-handed with y up: a turn about y takes forward (+z) to the right (+x); z turns first, then x, then y.
    [InlineData(0, 90, 0, 0, 0, 1, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, 0, 1, 0, -1, 0)]
    [InlineData(0, 0, 90, 1, 0, 0, 0, 1, 0)]
    [InlineData(0, 90, 90, 1, 0, 0, 0, 1, 0)]
    [InlineData(90, 90, 0, 0, 1, 0, 1, 0, 0)]
    public void Angles_turn_about_z_then_x_then_y(float x, float y, float z, float px, float py, float pz, float wx, float wy, float wz)
    {
        var thing = new SceneObject { LocalEuler = new Vector3(x, y, z) };
        var child = new SceneObject("", thing) { LocalPosition = new Vector3(px, py, pz) };
        Assert.True((child.Position - new Vector3(wx, wy, wz)).Length() < 1e-5, $"{child.Position}");
        // Read back from the rotation they give the same turn again.
        var again = new SceneObject { LocalRotation = thing.LocalRotation };
        Assert.True(MathF.Abs(Quaternion.Dot(again.LocalRotation, new SceneObject { LocalEuler = again.LocalEuler }.LocalRotation)) > 0.9999f);
    }

    [Fact]
    public void A_place_in_the_world_survives_writing_it_and_a_change_of_parents()
    {
        var parent = new SceneObject { LocalPosition = new(5, 1, 0), LocalEuler = new(20, 180, 0), LocalScale = new(2, 2, 2) };
        var child = new SceneObject("", parent) { Position = new(1, 2, 3) };
        Assert.True((child.Position - new Vector3(1, 2, 3)).Length() < 1e-4);
        child.SetParent(null, keepWorldPlace: true);
        Assert.True((child.Position - new Vector3(1, 2, 3)).Length() < 1e-4);
        Assert.True(MathF.Abs(Quaternion.Dot(child.Rotation, parent.Rotation)) > 0.9999f);
    }
}
