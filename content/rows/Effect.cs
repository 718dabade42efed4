namespace Lanternfall.Content;

/// <summary>A stat that a thing raises: its value at level 1 and what each further level adds. 0.1 is 10 % except for the flat stats 101 to 104.</summary>
readonly struct Effect(Stat type, double value, double grow = 0)
{
    public readonly Stat TYPE = type;
    public readonly double VALUE = value;
    public readonly double GROW_VALUE = grow;
}

/// <summary>An effect that has no levels: of a worn costume or a ridden pet.</summary>
readonly struct FixedEffect(Stat type, double value)
{
    public readonly Stat TYPE = type;
    public readonly double VALUE = value;
}
