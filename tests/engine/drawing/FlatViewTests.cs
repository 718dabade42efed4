/*
 * Checks where the camera puts points of the world in the flat picture, and how much of a shake
 * gets through. The camera hangs below an anchor that holds its place, and its own local position
 * is the shake. Expected values are pixels of a 1280 x 720 picture, converted from viewport
 * shares.
 */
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
        // A unit is 77.7 pixels at rest and grows by tan(resting / 2) / tan(angle / 2): for 21
        // against 30 degrees that is 1.445, or 112.3 pixels. Depth is held within limits: -1000
        // lowers the point by just 33. Viewport y runs upwards, hence the 1 - y.
        var at = camera.WorldToViewport(new Vector3(x, y, z));
        Assert.Equal(left, at.X * 1280, 0.1f);
        Assert.Equal(top, (1 - at.Y) * 720, 0.1f);
    }

    [Fact]
    public void A_swing_hardly_shakes_the_picture_and_a_landing_does()
    {
        var rest = camera.WorldToViewport(default);
        camera.Object.Parent!.LocalPosition += new Vector3(0, 5, 0);
        Assert.Equal(rest, camera.WorldToViewport(default));
        Assert.Equal((0, 0), Shaken(default));
        var swing = Shaken(new Vector3(0.07f, 0.07f, 0));
        // Undamped, 0.07 units would be 5.4 pixels, and the three units below would be 233.
        Assert.InRange(swing.Left, 1, 2.5);
        Assert.Equal(swing.Left, swing.Down, 0.01);
        Assert.InRange(Shaken(new Vector3(0, 3, 0)).Down, 20, 25);

        (double Left, double Down) Shaken(Vector3 shake)
        {
            camera.Object.LocalPosition = shake;
            var now = camera.WorldToViewport(default);
            return ((rest.X - now.X) * 1280, (rest.Y - now.Y) * 720);
        }
    }
}
