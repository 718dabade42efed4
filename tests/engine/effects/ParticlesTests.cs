/*
 * Plays one effect on game time and checks when it stops.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class ParticlesTests() : EngineTest(TestFolders.Resources)
{
    [Fact]
    public void An_effect_plays_for_its_length_of_game_time_and_ends_with_its_object()
    {
        var effect = new SceneObject("effect").AddComponent<Particles>();
        effect.Effect = "LEVEL_UP";
        Assert.False(effect.Playing);
        effect.Play();
        Time.Scale = 0.5f;
        // At half speed the effect lasts twice its length, so it still plays 0.1 seconds before
        // that and has ended 0.1 after.
        Host.Run(effect.Length * 2 - 0.1);
        Assert.True(effect.Playing);
        Host.Run(0.2);
        Assert.False(effect.Playing);

        effect.Loop = true;
        effect.Play();
        Host.Run(20);
        Assert.True(effect.Playing);
        // Switching the object off ends even a loop, and switching it on does not resume it.
        effect.Object.SetActive(false);
        effect.Object.SetActive(true);
        Assert.False(effect.Playing);
    }
}
