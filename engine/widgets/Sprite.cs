namespace Lanternfall.Engine;

public enum FillKind { Horizontal, Vertical, Radial }

/// <summary>A picture by name. An empty name or "none" draws nothing; an unknown one says so once.</summary>
public class Sprite : Widget
{
    public string Picture { get; set; } = "";

    /// <summary>0 to 1: the visible share, see <see cref="FillKind"/>.</summary>
    public float FillAmount { get; set; } = 1;
    public FillKind FillKind { get; set; }

    /// <summary>The picture's own size; 0 when it has none.</summary>
    public Vector2 PictureSize => default;
}
