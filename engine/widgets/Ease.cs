namespace Lanternfall.Engine;

/// <summary>How a value runs from its start to its end.</summary>
public enum Ease
{
    Linear,
    In,
    Out,
    InOut,

    /// <summary>Shoots a little over the end and comes back.</summary>
    Back,
}
