using System.Collections.Concurrent;

namespace Lanternfall.Engine;

// How the game goes on: frame by frame, and with what comes back from other threads.
public abstract partial class Host
{
    readonly ConcurrentQueue<Action> handedBack = new();
    readonly List<Action> frameEnd = [];
    int unanswered;

    /// <summary>Runs the action on the main thread in one of the next frames; may be called from any thread.</summary>
    public void OnMainThread(Action action) => handedBack.Enqueue(action);

    /// <summary>
    /// Hands the result of work that goes on elsewhere back to the main thread. A headless host starts no
    /// frame before that, so requests take no game time.
    /// </summary>
    public void WhenDone<T>(Task<T> work, Action<Task<T>> then)
    {
        Interlocked.Increment(ref unanswered);
        work.ContinueWith(done =>
        {
            OnMainThread(() => then(done));
            Interlocked.Decrement(ref unanswered);
        }, TaskScheduler.Default);
    }

    internal bool Unanswered => Volatile.Read(ref unanswered) > 0;

    internal void AtFrameEnd(Action action) => frameEnd.Add(action);

    /// <summary>
    /// Input, fixed steps with figures, frame callbacks, tweens, animators, layouts, routines that are due, drawing,
    /// routines that waited for it, removal of the destroyed.
    /// </summary>
    protected void RunFrame(double realSeconds)
    {
        while (handedBack.TryDequeue(out var action))
            Guard(action);
        int steps = Clock.Advance(realSeconds);
        Tree.StartNew();
        Input.Dispatch(Tree);
        for (; steps > 0; steps--)
            Tree.Step(Clock.FixedStep);
        Tree.Frame(Clock.Delta);
        Tree.Routines.RunDue();
        Draw();
        Tree.Routines.RunFrameEnd();
        Input.Touches.LetGo(Tree);
        Tree.RemoveDestroyed();
        var last = frameEnd.ToArray();
        frameEnd.Clear();
        foreach (var action in last)
            Guard(action);
        Input.EndFrame();
    }

    protected abstract void Draw();

    /// <summary>Tells the game that it was sent to the background or comes back.</summary>
    public void Pause(bool paused) => Tree.Tell(c => c.TellPaused(paused));

    public void Focus(bool focused)
    {
        // The system lifts the finger when another window comes up: that is no click.
        if (!focused)
            Guard(Input.Touches.LetGo);
        Tree.Tell(c => c.TellFocused(focused));
    }

    static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Log.Fault(null, "frame", fault);
        }
    }
}
