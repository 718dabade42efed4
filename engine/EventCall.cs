using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>
/// A method of an object, found by name whatever its visibility, with its arguments: what buttons, tweens
/// and clips call. Equal when target, method and arguments are.
/// </summary>
public sealed class EventCall : IEquatable<EventCall>
{
    readonly MethodInfo method;

    public EventCall(object target, string method, params object?[] arguments)
    {
        Target = target;
        Arguments = arguments;
        this.method = Find(target.GetType(), method, arguments.Length)
            ?? throw new MissingMethodException($"{target.GetType().Name} has no method {method} with {arguments.Length} arguments.");
    }

    internal EventCall(object target, MethodInfo method, object?[] arguments) =>
        (Target, this.method, Arguments) = (target, method, arguments);

    public object Target { get; }
    public string Method => method.Name;
    public object?[] Arguments { get; }

    /// <summary>The same method with another target and other arguments.</summary>
    internal EventCall For(object target, object?[] arguments) => new(target, method, arguments);

    /// <summary>Does nothing when the target has been destroyed.</summary>
    public void Run()
    {
        if (Target is EngineObject { Alive: false })
            return;
        method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, Arguments, null);
    }

    static MethodInfo? Find(Type type, string name, int arguments)
    {
        for (Type? at = type; at is not null; at = at.BaseType)
            foreach (var candidate in at.GetMethods(Member.Declared))
                if (candidate.Name == name && candidate.GetParameters().Length == arguments)
                    return candidate;
        return null;
    }

    public bool Equals(EventCall? other) =>
        other is not null && ReferenceEquals(Target, other.Target) && method == other.method && Arguments.SequenceEqual(other.Arguments);

    public override bool Equals(object? other) => Equals(other as EventCall);
    public override int GetHashCode() => HashCode.Combine(method, Arguments.Length);
    public override string ToString() => $"{Target.GetType().Name}.{Method}" + (Arguments.Length > 0 ? $"({string.Join(", ", Arguments)})" : "");
}
