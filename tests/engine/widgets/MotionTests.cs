/*
 * Tests tweens, animator clips and the typewriter by running the host for a given time and reading
 * the resulting position, alpha or number of letters. The constructor makes one object with a
 * Group and a Listener; events are wired to Listener.Hear, and Listener.Take then tells which came
 * and in what order. Take empties the list, so each reading covers just the time since the last
 * one.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class MotionTests : EngineTest
{
    readonly SceneObject thing;
    readonly Listener listener;

    public MotionTests()
    {
        thing = new SceneObject("thing");
        thing.AddComponent<Group>();
        listener = thing.AddComponent<Listener>();
        // The list is static and outlives a test, so entries left by an earlier one have to go.
        Listener.Heard.Clear();
    }

    /// <summary>
    /// Ten units in one second make Y ten times the seconds played. The tween stands still until it
    /// is told to play.
    /// </summary>
    Tween Rise()
    {
        var tween = thing.AddComponent<Tween>();
        tween.Position = (Vector3.Zero, new Vector3(0, 10, 0));
        tween.Duration = 1;
        tween.OnFinish.Add(new EventCall(listener, "Hear", "end"));
        return tween;
    }

    float Y => thing.LocalPosition.Y;

    [Fact]
    public void A_tween_goes_both_ways_and_starts_again_when_told()
    {
        var tween = Rise();
        Host.Run(0.5);
        Assert.Equal(0, Y);
        tween.PlayForward();
        Host.Run(0.5);
        Assert.Equal(5, Y, 0.01f);
        // Turns round where it stands: from 5 down for 0.2 seconds gives 3.
        tween.PlayReverse();
        Host.Run(0.2);
        Assert.Equal(3, Y, 0.01f);
        tween.PlayForward();
        Host.Run(1);
        Assert.Equal((10f, "end", false), (Y, Listener.Take(), tween.Playing));
        tween.Restart();
        Assert.Equal(0, Y);
        Host.Run(2);
        tween.PlayReverse();
        Host.Run(2);
        // One "end" is from the restarted run, the other from the way back.
        Assert.Equal((0f, "end end"), (Y, Listener.Take()));
    }

    [Fact]
    public void A_tween_waits_while_its_object_is_inactive_and_follows_the_time_scale()
    {
        var tween = Rise();
        tween.Delay = 0.2f;
        tween.Restart();
        Host.Run(0.5);
        thing.SetActive(false);
        Host.Run(1);
        thing.SetActive(true);
        // 0.5 seconds less the delay of 0.2 leaves 0.3, so Y is 3; the second spent inactive adds
        // nothing.
        Assert.Equal(3, Y, 0.01f);
        Time.Scale = 0.5f;
        // At half speed 0.4 seconds count as 0.2, which takes Y from 3 to 5.
        Host.Run(0.4);
        Assert.Equal(5, Y, 0.01f);
    }

    [Fact]
    public void An_animator_keeps_its_place_and_makes_each_call_once()
    {
        var animator = thing.AddComponent<Animator>();
        animator.Timelines.Add(new Clip
        {
            Name = "open",
            Length = 2,
            Tweens = { new ClipTween { At = 0.5f, Time = 0.5f, Alpha = (0, 1) }, new ClipTween { At = 1.5f, Time = 0.5f, Alpha = (1, 0.5f) } },
        });
        // Calls at the very start, in the middle and at the very end, to catch one that is missed
        // or made twice at the borders.
        foreach (float at in (float[])[0, 1, 2])
            animator.AddCall("open", at, new EventCall(listener, "Hear", $"{at}"));
        animator.Play("open");
        var widget = thing.GetComponent<Widget>()!;
        // The first tween begins at 0.5, but its starting alpha applies as soon as the clip plays.
        Assert.Equal(0, widget.Alpha);
        Host.Run(0.76);
        // (0.76 - 0.5) / 0.5 is about half of the way from 0 to 1.
        Assert.Equal(0.5f, widget.Alpha, 0.05f);
        thing.SetActive(false);
        Host.Run(5);
        thing.SetActive(true);
        Assert.Equal(("0", "open"), (Listener.Take(), animator.Current));
        // 0.76 + 1.3 passes the length of 2, so the clip ends and Current becomes null.
        Host.Run(1.3);
        Assert.Equal((0.5f, "1 2", null), (widget.Alpha, Listener.Take(), animator.Current));
    }

    /// <summary>
    /// Both calls of "a" are due at the same moment. The first starts "b", and the second must then
    /// be dropped.
    /// </summary>
    [Fact]
    public void A_call_may_start_the_next_clip()
    {
        var animator = thing.AddComponent<Animator>();
        animator.Timelines.AddRange([new Clip { Name = "a", Length = 0.1f }, new Clip { Name = "b", Length = 0.1f }]);
        animator.AddCall("a", 0.1f, new EventCall(animator, "Play", "b"));
        animator.AddCall("a", 0.1f, new EventCall(listener, "Hear", "too late"));
        animator.AddCall("b", 0.1f, new EventCall(listener, "Hear", "b"));
        animator.Play("a");
        Host.Run(1);
        Assert.Equal("b", Listener.Take());
    }

    [Fact]
    public void A_typewriter_shows_letter_by_letter_and_tells_its_end()
    {
        var label = new SceneObject("label").AddComponent<Label>();
        var typewriter = label.Object.AddComponent<Typewriter>();
        typewriter.LettersPerSecond = 10;
        typewriter.OnShown.Add(new EventCall(listener, "Hear", "shown"));
        typewriter.Show("[ff0000]lan[-]tern");
        Host.Run(0.45);
        // 0.45 seconds at 10 letters a second show 4; the colour marks in brackets do not count as
        // letters.
        Assert.Equal((4, ""), (label.ShownLetters, Listener.Take()));
        Host.Run(0.5);
        Assert.Equal("shown", Listener.Take());
        Assert.True(label.ShownLetters >= 7);
        typewriter.Show("lantern");
        Host.Run(0.3);
        // Replacing the text halfway ends the showing without the OnShown call.
        label.Text = "";
        Host.Run(1);
        Assert.Equal("", Listener.Take());
    }
}
