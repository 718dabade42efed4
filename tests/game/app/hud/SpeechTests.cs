/*
 * Sends the hero lines through the scene and reads the label of the message system to see which
 * one is showing. An empty label means silence.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class SpeechTests : HudTest
{
    static string? Said => Text(Scene.m_vCharMessgaeSystem, "m_vText");

    [Fact]
    public void A_boss_interrupts_him()
    {
        Host.Run(2);
        Scene.OnShowCharMessage("one");
        Host.Run(0.5);
        Assert.Equal("one", Said);
        Mode.CallBoss();
        Host.Run(0.1);
        Assert.Equal("", Said);
    }

    [Fact]
    public void The_hero_says_one_thing_at_a_time_and_is_not_struck_dumb_by_a_change_of_language()
    {
        // A new field silences him.
        Host.Run(2);
        Scene.OnShowCharMessage("one");
        Host.Run(0.5);
        // The second line is dropped while the first still shows. The change of language clears
        // the label and must also free the way for the next line.
        Scene.OnShowCharMessage("two");
        Host.Run(0.5);
        Assert.Equal("one", Said);
        Scene.OnLanguageChange();
        Host.Run(0.1);
        Assert.Equal("", Said);
        Scene.OnShowCharMessage("three");
        Host.Run(0.5);
        Assert.Equal("three", Said);
        // Four seconds are enough for the third line to run out.
        Host.Run(4);
        Scene.OnShowCharMessage("four");
        Host.Run(0.5);
        Assert.Equal("four", Said);
    }
}
