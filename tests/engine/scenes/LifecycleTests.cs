/*
 * Checks in which order components get their hooks, and what becomes of objects that are switched,
 * removed, destroyed or unloaded, even from within a hook. Recorder notes its hooks in a log
 * shared by all, and a test can hang an action on one of them with On. Recorder.Take returns the
 * log and empties it, so each comparison covers what happened since the last Take. Creating and
 * switching are noted within the call, while starts, steps and the end of destroyed objects need
 * Host.Frame.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class LifecycleTests : EngineTest
{
    /// <summary>
    /// The log is static, so what earlier tests left must go first.
    /// </summary>
    public LifecycleTests() => Recorder.Take();

    static Recorder Make(string name, SceneObject? parent = null) => new SceneObject(name, parent).AddComponent<Recorder>();

    [Fact]
    public void Hooks_come_in_order_and_between_objects_in_the_order_of_creation()
    {
        var first = Make("a");
        Make("b", first.Object);
        Assert.Equal(["a created", "a enabled", "b created", "b enabled"], Recorder.Take());
        Host.Frame();
        // Everybody is started before anybody steps, and all steps come before the first frame
        // hook.
        Assert.Equal(["a started", "b started", "a step", "b step", "a frame", "b frame"], Recorder.Take());
        first.Object.SetActive(false);
        Host.Frame();
        // The child goes off with its parent within the call, and the frame adds nothing.
        Assert.Equal(["a disabled", "b disabled"], Recorder.Take());
        first.Object.SetActive(true);
        // Unlike SetActive, this concerns the one component, so b goes on.
        first.Enabled = false;
        Host.Frame();
        Assert.Equal(["a enabled", "b enabled", "a disabled", "b step", "b frame"], Recorder.Take());
        first.Object.Destroy();
        Assert.Empty(Recorder.Take());
        Host.Frame();
        // The destroyed objects live through one more frame. The child goes before its parent, and
        // a isn't disabled a second time.
        Assert.Equal(["b step", "b frame", "b disabled", "b destroyed", "a destroyed"], Recorder.Take());
    }

    [Fact]
    public void An_inactive_object_gets_its_created_hook_when_it_first_becomes_active()
    {
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        Make("child", parent);
        Host.Frame();
        Assert.Empty(Recorder.Take());
        parent.SetActive(true);
        Assert.Equal(["child created", "child enabled"], Recorder.Take());
    }

    [Fact]
    public void A_created_hook_finds_everything_that_came_to_life_with_it()
    {
        // In the scene b comes after a and is nested, so a finds it only if the whole scene exists
        // before the first created hook runs.
        Write("Scenes/Two.xml", """<Scene><Object name="a" component="Seeker"/><Object><Object name="b" component="Seeker"/></Object></Scene>""");
        Scenes.Load("Two");
        Host.Frame();
        Assert.Equal(["a sees b", "b sees b"], Recorder.Take());
        Templates.Copy(SceneObject.Find("a")!);
        Assert.Equal(["a sees b"], Recorder.Take());
    }

    /// <summary>
    /// Writes into the log of Recorder, so that Take returns its lines too. If b isn't found, the
    /// line ends after sees.
    /// </summary>
    public class Seeker : Component
    {
        protected override void OnCreated() => Recorder.Heard.Add($"{Object.Name} sees {SceneObject.Find("b")?.GetComponent<Seeker>()?.Object.Name}");
    }

    [Fact]
    public void An_exception_in_one_hook_is_told_with_its_object_and_stops_nobody()
    {
        Make("a").On["step"] = () => throw new InvalidOperationException("boom");
        Make("b");
        // Takes the started hooks out of the way; the step throws in this frame as well as in the
        // next.
        Host.Frame();
        Recorder.Take();
        Host.Frame();
        Assert.Equal(["a step", "b step", "a frame", "b frame"], Recorder.Take());
        // The log names the component and its object, without which nobody could tell whose hook
        // failed.
        Assert.Contains(Said, l => l.Contains("Recorder on a") && l.Contains("boom"));
    }

    [Fact]
    public void Who_is_switched_off_by_a_neighbour_misses_the_same_step()
    {
        var first = Make("a");
        var second = Make("b");
        Host.Frame();
        // Set after the first frame, so that b has started and would have had its turn right after
        // a.
        first.On["step"] = () => second.Object.SetActive(false);
        Recorder.Take();
        Host.Frame();
        Assert.Equal(["a step", "b disabled", "a frame"], Recorder.Take());
    }

    [Fact]
    public void Who_is_switched_on_at_an_odd_moment_is_called_neither_before_its_start_nor_after_its_end()
    {
        var (first, second) = (Make("a"), Make("b"));
        second.Object.SetActive(false);
        first.On["step"] = () => second.Object.SetActive(true);
        Recorder.Take();
        Host.Frame();
        // b comes on during the round of steps, so it misses that round, but is started before its
        // first frame hook.
        Assert.Equal(["a started", "a step", "b enabled", "b started", "a frame", "b frame"], Recorder.Take());
        // Switches itself on again while it's being destroyed, which must not put it back among
        // those called.
        second.On["disabled"] = () => second.Object.SetActive(true);
        first.On.Clear();
        second.Object.Destroy();
        Host.Frame();
        Recorder.Take();
        Host.Frame();
        Assert.Equal(["a step", "a frame"], Recorder.Take());
    }

    [Fact]
    public void Nobody_is_left_behind_by_the_last_hooks_of_others()
    {
        var parent = new SceneObject("parent");
        Make("first", parent);
        var second = Make("second", parent).Object;
        // Removes a sibling while the children of the destroyed parent are being taken down, which
        // changes the list in the middle of that work.
        Make("third", parent).On["disabled"] = second.Remove;
        parent.Destroy();
        Host.Frame();
        Recorder.Take();
        Host.Frame();
        Assert.Empty(Recorder.Take());

        Write("Scenes/Beside.xml", """<Scene><Object name="beside" component="Recorder"/></Scene>""");
        Write("Scenes/Next.xml", "<Scene/>");
        Scenes.LoadAdditive("Beside");
        Host.Frame();
        // Makes a new object while its scene is being unloaded; that one must not outlive the
        // change either.
        SceneObject.FindComponent<Recorder>()!.On["disabled"] = () => Make("late");
        Scenes.Load("Next");
        Host.Frame();
        // Throws away the hooks of the change itself; the next frame shows whether anybody is
        // left.
        Recorder.Take();
        Host.Frame();
        Assert.Empty(Recorder.Take());
    }

    [Fact]
    public void A_destroyed_object_equals_null_and_does_nothing_but_log()
    {
        var thing = Make("a").Object;
        var component = thing.GetComponent<Recorder>()!;
        thing.Destroy();
        // Until the end of the frame a destroyed object still counts as there.
        Assert.True(thing != null && component != null);
        Host.Frame();
        Recorder.Take();
        // The comparison is the engine's own: the variables still hold their objects, yet these
        // equal null and each other.
        Assert.True(thing == null && component == null && thing! == component!);
        Said.Clear();
        thing!.SetActive(true);
        thing.Destroy();
        thing.SetParent(null);
        component!.Enabled = false;
        // Even here the caller gets a routine, one that has already ended, and needn't check for
        // null.
        Assert.True(component.StartRoutine(Forever()).Ended);
        // One line for each of the five calls above.
        Assert.Equal(5, Said.Count);
        Assert.Empty(Recorder.Take());
        static System.Collections.IEnumerator Forever() { for (;;) yield return null; }
    }

    [Fact]
    public void Removing_detaches_within_the_call_destroying_at_the_end_of_the_frame()
    {
        var parent = new SceneObject("parent");
        var (destroyed, removed) = (Make("destroyed", parent).Object, Make("removed", parent).Object);
        Recorder.Take();
        destroyed.Destroy();
        removed.Remove();
        Assert.Equal(["removed disabled"], Recorder.Take());
        // The destroyed one is still a child until the frame ends, while the removed one is gone
        // from the list at once.
        Assert.Equal([destroyed], parent.Children);
        Host.Frame();
        Assert.Empty(parent.Children);
        Assert.True(removed == null);
    }

    [Fact]
    public void A_scene_in_the_background_is_neither_found_nor_run_until_it_takes_over()
    {
        Write("Scenes/Next.xml", """<Scene><Object name="SceneManager" component="Recorder"/></Scene>""");
        var kept = Make("kept").Object;
        Scenes.Keep(kept);
        var old = Make("old").Object;
        var load = Scenes.LoadInBackground("Next");
        Host.Run(0.1);
        Recorder.Take();
        // Loading halts at 0.9 and isn't done until Activate is set, and until then Find doesn't
        // see the new objects.
        Assert.Equal((0.9f, false, true), (load.Progress, load.Done, SceneObject.Find("SceneManager") == null));
        load.Activate = true;
        // What the old scene makes while it goes must not slip into the new one; the list of hooks
        // below would show it.
        old.GetComponent<Recorder>()!.On["disabled"] = () => Make("left behind");
        Host.Frame();
        Assert.True(load.Done && old == null && kept != null && SceneObject.Find("SceneManager") != null);
        Assert.Contains("SceneManager created", Recorder.Take());
        Host.Frame();
        Assert.Equal(["SceneManager started", "SceneManager step", "SceneManager frame"], Recorder.Take().Where(h => !h.StartsWith("kept")));
        // Moved into the active scene, kept loses its protection and goes with that scene.
        Scenes.Move(kept, Scenes.Active);
        Scenes.Load("Missing");
        Host.Frame();
        // A scene that can't be found must not cost the present one.
        Assert.True(kept != null);
        Scenes.Load("Next");
        Host.Frame();
        Assert.True(kept == null);
    }
}
