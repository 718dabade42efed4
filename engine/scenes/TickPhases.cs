using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>The passes of one frame in which components take part, in this order.</summary>
[Flags]
internal enum TickPhases
{
    None = 0,
    FixedStep = 1,
    Figures = 2,
    Frame = 4,
    Tweens = 8,
    Animators = 16,
    Layout = 32,
}

/// <summary>
/// The components of one phase in the order of their making. Components that stop running drop out at
/// the next pass; those that join during a pass wait for the following one.
/// </summary>
internal sealed class TickList(TickPhases phase)
{
    readonly List<Component> members = [];
    bool sorted = true;

    public void Add(Component component)
    {
        if ((component.Queued & (int)phase) != 0)
            return;
        component.Queued |= (int)phase;
        if (members.Count > 0 && members[^1].Age > component.Age)
            sorted = false;
        members.Add(component);
    }

    public void Run(float seconds)
    {
        if (!sorted)
        {
            members.Sort(static (a, b) => a.Age.CompareTo(b.Age));
            sorted = true;
        }
        int count = members.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var member = members[i];
            if (member.Running)
                member.Run(phase, seconds);
            // Asked again: the call may have switched it off.
            if (member.Running)
                members[kept++] = member;
            else
                member.Queued &= ~(int)phase;
        }
        if (kept < count)
            members.RemoveRange(kept, count - kept);
    }
}

/// <summary>Which hooks a component type really has, so that the others cost nothing.</summary>
internal static class TickHooks
{
    static readonly Dictionary<Type, TickPhases> known = [];

    public static TickPhases Of(Component component)
    {
        var type = component.GetType();
        if (!known.TryGetValue(type, out var phases))
        {
            if (Overrides(type, "OnFixedStep"))
                phases |= TickPhases.FixedStep;
            if (Overrides(type, "OnFrame"))
                phases |= TickPhases.Frame;
            known[type] = phases;
        }
        return phases | component.ExtraPhases;
    }

    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
