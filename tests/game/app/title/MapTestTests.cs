/*
 * Hands G_Test.LoadMap objects with different names and checks which scene is loaded afterwards;
 * both map scenes are written first, so that either name has something to load.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class MapTestTests : GameTest
{
    [Fact]
    public void One_map_is_shown_at_a_time()
    {
        Write("Scenes/map_test_0.xml", "<Scene><Object name=\"none\"/></Scene>");
        Write("Scenes/map_test_3.xml", "<Scene><Object name=\"third\"/></Scene>");
        var vTest = Templates.CreateFrom("<Object component=\"G_Test\"><Label name=\"m_vMapSceneStateLabel\"/></Object>", "Test").GetComponent<G_Test>()!;
        // A name that is no number leads to map_test_0, and this second round also shows that
        // map_test_3 has gone.
        foreach (var (strButton, strMap) in new[] { ("3", "map_test_3"), ("meadow", "map_test_0") })
        {
            vTest.LoadMap(new SceneObject(strButton));
            // Ignored: one is on its way.
            vTest.LoadMap(new SceneObject("3"));
            Host.Run(0.5);
            Assert.Equal([strMap], Scenes.Loaded.Select(v => v.Name).Where(v => v.StartsWith("map_test")));
        }
        Assert.Equal("Load Complete !", vTest.Object.GetComponentBelow<Label>()!.Text);
    }
}
