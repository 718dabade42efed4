using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class FlatViewTests : EngineTest
{
    readonly Camera camera;

    public FlatViewTests() : base(TestFolders.Resources)
    {
        var anchor = new SceneObject("Anchor") { LocalPosition = new Vector3(2, 6.6f, -16) };
        camera = new SceneObject("Camera", anchor).AddComponent<Camera>();
    }

    // Pixels of a picture 1280 x 720, from the upper left corner.
    [Theory]
    [InlineData(30, 30, 2, 0, 0, 640, 482)]
    [InlineData(30, 30, 3, 1, 0, 717.7, 404.3)]
    [InlineData(30, 30, 2, 0, 1, 640, 465.5)]
    [InlineData(30, 30, 2, 0, -1000, 640, 515)]
    // Near a boss the world grows around the ground.
    [InlineData(21, 30, 3, 1, 0, 752.3, 369.7)]
    // Other maps rest at another angle.
    [InlineData(50, 50, 3, 1, 0, 717.7, 404.3)]
    public void A_point_of_the_world_stands_in_the_picture(float angle, float resting, float x, float y, float z, float left, float top)
    {
        (camera.FieldOfView, camera.RestingFieldOfView) = (angle, resting);
        var at = camera.WorldToViewport(new Vector3(x, y, z));
        Assert.Equal(left, at.X * 1280, 0.1f);
        Assert.Equal(top, (1 - at.Y) * 720, 0.1f);
        if (z == 0)
            Assert.True(Vector3.Distance(new Vector3(x, y, 0), camera.ViewportToWorld(at)) < 0.001f);
    }

    [Fact]
    public void Shaking_the_camera_moves_the_picture_and_the_height_of_its_anchor_does_not()
    {
        var rest = camera.WorldToViewport(default);
        camera.Object.Parent!.LocalPosition += new Vector3(0, 5, 0);
        Assert.Equal(rest, camera.WorldToViewport(default));
        camera.Object.LocalPosition = new Vector3(0.02f, 0.02f, 0);
        var shaken = camera.WorldToViewport(default);
        Assert.Equal((-1.55f, -1.55f), ((shaken.X - rest.X) * 1280, (shaken.Y - rest.Y) * 720), new Near(0.01f));
        camera.Object.LocalPosition = new Vector3(0, 3, 0);
        Assert.InRange((rest.Y - camera.WorldToViewport(default).Y) * 720, 20, 25);
    }

    sealed class Near(float distance) : IEqualityComparer<(float X, float Y)>
    {
        public bool Equals((float X, float Y) a, (float X, float Y) b) => MathF.Abs(a.X - b.X) < distance && MathF.Abs(a.Y - b.Y) < distance;
        public int GetHashCode((float X, float Y) point) => 0;
    }
}
