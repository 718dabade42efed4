namespace Lanternfall.Engine;

public enum Direction { Row, Column }

/// <summary>Which end of the room the items of a <see cref="Stack"/> stand at.</summary>
public enum StackAlign { Middle, Start, End }

/// <summary>
/// Children in a row from left to right or a column from top to bottom, a gap apart. Templates make one
/// from the attribute layout="row" or "column".
/// </summary>
public class Stack : Layout
{
    public Direction Direction { get; set; }
    public float Spacing { get; set; }
    public StackAlign Align { get; set; }
}
