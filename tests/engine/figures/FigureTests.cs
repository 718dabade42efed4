/*
 * Checks how a Figure plays motions on numbered tracks and tells their events. The constructor
 * sets up one figure for each test and subscribes Hear, which writes the events into heard. Tests
 * then call Play, let time pass with Host.Run, and compare heard or the returned entry, whose
 * Complete and Time outlast its place on the track.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class FigureTests : EngineTest
{
    readonly Figure figure;
    readonly List<string> heard = [];

    public FigureTests() : base(Path.Combine(TestFolders.Root, "tests/engine/figures"))
    {
        figure = new SceneObject("unit").AddComponent<Figure>();
        figure.Data = "Skeleton/Monster/CRANE/CRANE_SkeletonData";
        figure.Happened += Hear;
    }

    void Hear(FigureEntry entry, FigureEvent what) => heard.Add(what.Text.Length > 0 ? $"{what.Name} {what.Text}" : what.Name);

    /// <summary>
    /// Peck tells its hit between 0.48 and 0.5 s and is done by 1.2 s. The high speeds put
    /// everything into one frame: 56 * 0.02 = 1.12 s of walk passes the end of the loop and the
    /// first step of the next round, which must be told as in many small frames.
    /// </summary>
    [Theory]
    [InlineData("peck", false, 1f, 0.48, "")]
    [InlineData("peck", false, 1f, 0.5, "hit, sound peck")]
    [InlineData("peck", false, 1f, 5, "hit, sound peck, done")]
    [InlineData("peck", false, 100f, 0.02, "hit, sound peck, done")]
    [InlineData("peck", false, 0.5f, 1.2, "hit, sound peck")]
    [InlineData("walk", true, 1f, 0.02, "start")]
    [InlineData("walk", true, 1f, 1.1, "start, step left, end, start, step left")]
    [InlineData("walk", true, 56f, 0.02, "start, step left, end, start, step left")]
    public void Every_event_passed_is_told_in_order(string motion, bool loop, float speed, double seconds, string expected)
    {
        figure.TimeScale = speed;
        figure.Play(0, motion, loop);
        Host.Run(seconds);
        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void A_listener_that_shows_another_motion_silences_the_old_one()
    {
        // Hear was subscribed first, so it notes the hit before this listener plays walk. The
        // sound peck due in the same frame is then dropped, because its entry has left the track.
        figure.Happened += (_, what) => { if (what.Name == "hit") figure.Play(0, "walk", true); };
        var entry = figure.Play(0, "peck", false)!;
        Host.Run(0.5);
        Assert.Equal(["hit", "start"], heard);
        Assert.True(entry.Complete);
    }

    [Fact]
    public void An_entry_reads_complete_when_played_through_or_gone()
    {
        var entry = figure.Play(3, "peck", false)!;
        // Frames last 0.02 s, so 59 of them leave peck just short of its end and the 60th
        // completes it.
        Host.Run(1.18);
        Assert.False(entry.Complete);
        Host.Run(0.02);
        Assert.True(entry.Complete);
        // A motion that has played through keeps its place on the track until something removes
        // it.
        Assert.Same(entry, figure.GetEntry(3));

        // A looping entry doesn't complete by itself, only by leaving its track. Playing on track
        // 0 counts as such a removal for track 3 too.
        foreach (Action removal in (Action[])[() => figure.ClearTracks(), () => figure.Play(0, "peck", false), () => figure.Initialize()])
        {
            var loop = figure.Play(3, "walk", true)!;
            Host.Run(2);
            Assert.False(loop.Complete);
            removal();
            Assert.True(loop.Complete);
            Assert.Null(figure.GetEntry(3));
        }
    }

    [Fact]
    public void What_it_does_not_know_changes_nothing()
    {
        var entry = figure.Play(1, "walk", true);
        Assert.Null(figure.Play(1, "swim", true));
        // With data that can't be found, Initialize must leave the running entry alone, though
        // with known data it empties the tracks.
        figure.Data = "Skeleton/Monster/NOBODY/NOBODY_SkeletonData";
        figure.Initialize();
        Assert.Same(entry, figure.GetEntry(1));
        Assert.False(entry!.Complete);
    }

    [Fact]
    public void Listeners_count_once_and_go_with_a_new_start()
    {
        // The constructor has already added Hear, so a second entry in heard would mean that it
        // was subscribed twice.
        figure.Happened += Hear;
        figure.Play(0, "walk", true);
        Assert.Equal(["start"], heard);
        figure.Initialize();
        figure.Play(0, "walk", true);
        Assert.Equal(["start"], heard);
    }

    [Fact]
    public void It_stands_still_while_switched_off()
    {
        var entry = figure.Play(0, "peck", false)!;
        Host.Run(0.4);
        figure.Object.SetActive(false);
        Host.Run(3);
        Assert.Empty(heard);
        figure.Object.SetActive(true);
        Host.Run(0.1);
        Assert.Equal(2, heard.Count);
        // 0.4 s before and 0.1 s after the break make 0.5; the 3 s switched off don't count.
        Assert.Equal(0.5f, entry.Time, 0.001f);
    }
}
