namespace Lanternfall.Engine;

/// <summary>
/// Work that waits: an iterator that stops at each yield and goes on when its wait is over. It ends when
/// it has run through, when it is stopped, when its host is switched off or destroyed, or with an error.
/// </summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> parts = new();
    readonly Component? host;
    readonly Clock clock;
    object? waitingFor;
    bool running;
    long waitsSince;

    internal Routine(Component? host, IEnumerator steps, Clock clock)
    {
        this.host = host;
        this.clock = clock;
        parts.Push(steps);
    }

    public bool Ended { get; private set; }

    internal Component? Host => host;
    internal bool WaitsForFrameEnd => waitingFor is Wait.EndOfFrameWait;
    internal bool WaitsForRoutine => waitingFor is Routine;

    /// <summary>Harmless when it has ended. A routine that stops itself still runs on to its next wait.</summary>
    public void Stop()
    {
        if (Ended)
            return;
        End();
        if (!running)
            Dispose();
    }

    void End()
    {
        Ended = true;
        host?.Object.Routines?.Remove(this);
    }

    void Dispose()
    {
        while (parts.TryPop(out var part))
            (part as IDisposable)?.Dispose();
    }

    /// <summary>Goes on if the wait is over; a condition that fails ends the routine.</summary>
    internal bool Resume()
    {
        bool due;
        try
        {
            due = Due;
        }
        catch (Exception fault)
        {
            Log.Fault(host, "routine", fault);
            Stop();
            return false;
        }
        if (due)
            Advance();
        return due;
    }

    /// <summary>Whoever waits for another routine goes on in the frame in which it ends, all others one frame later at the earliest.</summary>
    bool Due => waitingFor is Routine other ? other.Ended
        : waitsSince < clock.FrameNumber && (waitingFor is not Wait wait || wait.Over(clock));

    /// <summary>Runs to the next wait that isn't over at once.</summary>
    internal void Advance()
    {
        waitsSince = clock.FrameNumber;
        running = true;
        try
        {
            while (parts.Count > 0)
            {
                if (!parts.Peek().MoveNext())
                {
                    (parts.Pop() as IDisposable)?.Dispose();
                    if (Ended)
                        break;
                    continue;
                }
                if (Ended)
                    break;
                waitingFor = parts.Peek().Current;
                if (waitingFor is IEnumerator part)
                    parts.Push(part);
                else if (waitingFor is Routine { Ended: true } || waitingFor is Wait wait && wait.OverAtOnce(clock))
                    continue;
                else
                    return;
            }
            if (!Ended)
                End();
        }
        catch (Exception fault)
        {
            Log.Fault(host, "routine", fault);
            if (!Ended)
                End();
        }
        finally
        {
            running = false;
            if (Ended)
                Dispose();
        }
    }
}
