/*
 * Checks when routines go on, end and clean up, measured in frames of 0.02 s. Most tests start Say
 * on a Recorder: it writes its strings into heard and yields the rest as waits, so the text in
 * Heard shows how far it has come. Host.Frame drives them on, and the hooks of a Recorder place
 * their words among those of the routines.
 */
using System.Collections;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class RoutineTests : EngineTest
{
    readonly Recorder host;
    readonly List<string> heard = [];

    public RoutineTests() => host = new SceneObject("host").AddComponent<Recorder>();

    /// <summary>
    /// Being an iterator, it does nothing until it's started. Strings in a row are heard without a
    /// wait between them.
    /// </summary>
    IEnumerator Say(params object?[] steps)
    {
        foreach (var step in steps)
            if (step is string word)
                heard.Add(word);
            else
                yield return step;
    }

    string Heard => string.Join(" ", heard);

    /// <summary>
    /// The waits are functions, so that each run gets a fresh one, made after the time scale is
    /// set. Half a second at scale 0.4 takes 0.5 / 0.008 = 62.5, thus 63 frames. The counted
    /// condition is asked once at the start and once a frame, and holds at the fourth asking, after
    /// 3 frames. No seconds still cost a frame, no real seconds none.
    /// </summary>
    public static TheoryData<string, Func<object?>, float, int> Waits => new()
    {
        // How many frames of 0.02 s until it goes on, at which time scale.
        { "next frame", () => null, 1, 1 },
        { "next frame", () => null, 0, 1 },
        { "seconds", () => Wait.Seconds(0.5f), 1, 25 },
        { "seconds in slow motion", () => Wait.Seconds(0.5f), 0.4f, 63 },
        { "no seconds", () => Wait.Seconds(0), 1, 1 },
        { "real seconds", () => Wait.RealSeconds(0.5f), 0.4f, 25 },
        { "no real seconds", () => Wait.RealSeconds(0), 1, 0 },
        { "a condition that holds", () => Wait.Until(() => true), 1, 0 },
        { "a condition", () => { int asked = 0; return Wait.Until(() => ++asked > 3); }, 1, 3 },
        { "a part of its own", () => Enumerable.Repeat<object?>(null, 3).GetEnumerator(), 1, 3 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void A_wait_ends_in_its_frame(string what, Func<object?> wait, float scale, int frames)
    {
        Time.Scale = scale;
        host.StartRoutine(Say("in", wait(), "out"));
        int passed = 0;
        // The limit of 100 frames makes a wait that doesn't end fail instead of hanging.
        while (heard.Count < 2 && passed < 100)
        {
            Assert.Equal("in", Heard);
            Host.Frame();
            passed++;
        }
        Assert.True(frames == passed, $"{what}: {passed} frames");
    }

    [Fact]
    public void A_routine_runs_to_its_first_wait_inside_the_call_through_nested_starts_too()
    {
        IEnumerator Outer()
        {
            heard.Add("outer");
            host.StartRoutine(Say("inner", null, "late"));
            heard.Add("after");
            yield return null;
        }
        host.StartRoutine(Outer());
        // No frame has run, so all of this happened within StartRoutine, and late is still to
        // come.
        Assert.Equal("outer inner after", Heard);
    }

    [Fact]
    public void One_that_waits_a_frame_goes_on_after_the_next_frames_callbacks_and_one_at_the_end_after_drawing()
    {
        host.On["frame"] = () =>
        {
            heard.Add("frame");
            // Only the first frame starts the routine; in the second, heard already holds three
            // words.
            if (heard.Count == 1)
                host.StartRoutine(Say("start", null, "next", Wait.EndOfFrame, "end"));
        };
        Host.Frame();
        // A routine started within a frame doesn't use up its wait in that same frame.
        Assert.Equal("frame start", Heard);
        Host.Frame();
        Assert.Equal("frame start frame next end", Heard);
    }

    [Fact]
    public void Waiting_for_a_routine_ends_in_the_same_frame_however_that_one_ended()
    {
        var other = new SceneObject("other").AddComponent<Recorder>();
        // The brackets matter: a bare null would be taken as the whole array of steps, not as one
        // step.
        var finishes = other.StartRoutine(Say([null]));
        var stopped = other.StartRoutine(Say(Wait.Seconds(9)));
        var fails = other.StartRoutine(Fail());
        var dies = other.StartRoutine(Say(Wait.Seconds(9)));
        host.StartRoutine(Say(finishes, "finished", stopped, "stopped", fails, "failed", dies, "died"));
        Host.Frame();
        Assert.Equal("finished", Heard);
        stopped.Stop();
        // A second Stop must change nothing.
        stopped.Stop();
        Host.Frame();
        // The failing routine had already ended in the first frame, so waiting for it costs no
        // further frame.
        Assert.Equal("finished stopped failed", Heard);
        other.Object.SetActive(false);
        Host.Frame();
        Assert.Equal("finished stopped failed died", Heard);

        static IEnumerator Fail()
        {
            // The wait lets StartRoutine return first, so the exception comes up inside a frame,
            // where the host must catch it.
            yield return null;
            throw new InvalidOperationException("boom");
        }
    }

    /// <summary>
    /// Each action gets the child object and must end its routines, whether by way of the object,
    /// its parent or its component.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>> Ends => new()
    {
        { "switched off", t => t.SetActive(false) },
        { "parent switched off", t => t.Parent!.SetActive(false) },
        { "destroyed", t => t.Destroy() },
        { "parent removed", t => t.Parent!.Remove() },
        { "component destroyed", t => t.GetComponent<Recorder>()!.Destroy() },
        { "stopped", t => t.GetComponent<Recorder>()!.StopAllRoutines() },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void All_routines_of_an_object_end_within_the_call_and_the_running_one_at_its_next_wait(string how, Action<SceneObject> end)
    {
        var child = new SceneObject("child", host.Object).AddComponent<Recorder>();
        // Ends its own object while it's running. Its code can't be interrupted between two
        // yields, so on is still heard, but it isn't resumed after the next one.
        IEnumerator Self()
        {
            yield return null;
            end(child.Object);
            heard.Add("on");
            yield return null;
            heard.Add("never");
        }
        child.StartRoutine(Self());
        // Started second, it would go on after Self in the same frame, but by then it has been
        // ended.
        var other = child.StartRoutine(Say(null, "never"));
        Host.Frame();
        Assert.True(other.Ended, how);
        // Switching the objects on again must not revive what has ended.
        host.Object.SetActive(true);
        child.Object.SetActive(true);
        Host.Run(0.1);
        Assert.Equal("on", Heard);
        Assert.Equal(0, Host.Census.Routines);
    }

    [Fact]
    public void Stopping_ends_the_parts_of_a_routine_and_runs_their_last_blocks()
    {
        IEnumerator Part()
        {
            try
            {
                yield return Wait.Seconds(9);
            }
            finally
            {
                heard.Add("cleaned");
            }
        }
        var other = host.StartRoutine(Say("other", null, "goes on"));
        var outer = host.StartRoutine(Say(Part(), "never"));
        outer.Stop();
        Host.Frame();
        // The finally block of an iterator left at a yield runs only when that is disposed, so
        // Stop has to reach the inner part too. It's heard before the other routine goes on, which
        // was started first.
        Assert.Equal("other cleaned goes on", Heard);
        Assert.True(other.Ended);
    }

    [Fact]
    public void Work_elsewhere_takes_no_game_time_and_is_answered_on_the_main_thread()
    {
        int main = Environment.CurrentManagedThreadId;
        // The task takes 50 ms of real time, yet its answer comes before what is due after 0.1 s
        // of game time: game time waits for the work.
        Host.WhenDone(Task.Run(async () => { await Task.Delay(50); return "answer"; }), done => heard.Add($"{done.Result} {Environment.CurrentManagedThreadId == main}"));
        host.CallAfter(0.1f, () => heard.Add("later"));
        Host.Run(0.1);
        Assert.Equal(["answer True", "later"], heard);
    }
}
