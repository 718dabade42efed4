namespace Lanternfall.Engine;

/// <summary>How the colours of a picture are used.</summary>
public enum Look
{
    Plain,

    /// <summary>Its shape in white, to be tinted: flashes.</summary>
    White,

    /// <summary>Without colour.</summary>
    Grey,

    /// <summary>Added to what is behind it: light.</summary>
    Glow,
}
