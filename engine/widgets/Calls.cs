namespace Lanternfall.Engine;

internal static class Calls
{
    /// <summary>Runs all in their order. A fault in one is logged and stops no other; calls added meanwhile wait for the next time.</summary>
    public static void Run(this List<EventCall> calls, Component owner)
    {
        for (int i = 0, count = calls.Count; i < count && i < calls.Count; i++)
            try
            {
                calls[i].Run();
            }
            catch (Exception fault)
            {
                Log.Fault(owner, calls[i].ToString(), fault);
            }
    }

    /// <summary>The same for the listeners of an event.</summary>
    public static void Raise(this Action? listeners, Component owner, string name)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener();
            }
            catch (Exception fault)
            {
                Log.Fault(owner, name, fault);
            }
    }
}
