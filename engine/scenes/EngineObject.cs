namespace Lanternfall.Engine;

/// <summary>
/// What scenes are made of: objects and components. Once destroyed, a reference equals null, so the
/// question "is it still there?" is always <c>x == null</c>, never <c>x?.</c>, <c>??</c> or <c>is null</c>.
/// </summary>
public abstract class EngineObject
{
    /// <summary>False from the moment the object has been taken out of its scene.</summary>
    public bool Alive { get; private protected set; } = true;

    /// <summary>Its last hooks run: whatever they do, it isn't switched on again.</summary>
    private protected bool Ending { get; set; }

    public abstract string Name { get; set; }

    /// <summary>Takes effect at the end of the frame; routines end within the call.</summary>
    public abstract void Destroy();

    /// <summary>Says in the log that something was asked of a destroyed object.</summary>
    private protected bool Gone(string operation)
    {
        if (Alive)
            return false;
        Log.Warning($"{GetType().Name} :: {operation} :: the object is destroyed");
        return true;
    }

    public static bool operator ==(EngineObject? a, EngineObject? b)
    {
        bool noA = a is null || !a.Alive, noB = b is null || !b.Alive;
        return noA || noB ? noA && noB : ReferenceEquals(a, b);
    }

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
