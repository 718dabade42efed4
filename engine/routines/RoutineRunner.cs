/*
 * Runs routines on behalf of components. Start takes a routine to its first wait and lists it only
 * if it has not ended; RunDue and RunFrameEnd then carry it on. Ended routines stay listed until
 * RunDue sweeps them, so indexes hold while routines run.
 */
namespace Lanternfall.Engine;

/// <summary>Keeps the waiting routines and resumes, in the order of their start, those that are due.</summary>
internal sealed class RoutineRunner(Clock clock)
{
    readonly List<Routine> waiting = [];

    public int Count => waiting.Count(r => !r.Ended);

    public Routine Start(Component? host, IEnumerator steps)
    {
        var routine = new Routine(host, steps, clock);
        // The overloaded == also equals null for a destroyed host, which "is not null" lets
        // through.
        if (host is not null && (host == null || !host.Object.ActiveInHierarchy))
        {
            Log.Warning($"Routine {steps.GetType().Name} not started: {host} is not active");
            routine.Stop();
            return routine;
        }
        if (host is not null)
            (host.Object.Routines ??= []).Add(routine);
        routine.Advance();
        if (!routine.Ended)
            waiting.Add(routine);
        return routine;
    }

    public void StopHostedBy(Component host)
    {
        // Iterates over a copy, since stopping a routine may change the host's list.
        if (host.Object.Routines is { } own)
            foreach (var routine in own.Where(r => ReferenceEquals(r.Host, host)).ToArray())
                routine.Stop();
    }

    public void RunDue()
    {
        // Fixed beforehand: routines started during this pass have already run to their first
        // wait.
        int count = waiting.Count;
        for (int i = 0; i < count; i++)
            if (waiting[i] is { Ended: false, WaitsForFrameEnd: false } routine)
                routine.Resume();
        // Who waits for a routine that ended just now goes on in the same frame.
        for (bool more = true; more;)
        {
            // Repeats while any Resume returns true, so chains listed in reverse order still
            // finish.
            more = false;
            for (int i = 0; i < waiting.Count; i++)
                if (waiting[i] is { Ended: false, WaitsForRoutine: true } routine)
                    more |= routine.Resume();
        }
        waiting.RemoveAll(static r => r.Ended);
    }

    public void RunFrameEnd()
    {
        int count = waiting.Count;
        for (int i = 0; i < count; i++)
            if (waiting[i] is { Ended: false, WaitsForFrameEnd: true } routine)
                routine.Advance();
    }
}
