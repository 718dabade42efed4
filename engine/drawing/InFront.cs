namespace Lanternfall.Engine;

/// <summary>On a unit: draws it over all others, however near they stand, so that the eye finds it in any crowd.</summary>
public class InFront : Component;
