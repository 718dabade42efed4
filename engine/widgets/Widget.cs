namespace Lanternfall.Engine;

/// <summary>
/// Something on the screen with a size. All lengths are screen units, 720 from bottom to top.
/// A side that is neither set nor held at both edges is as long as the content needs: a label fits its
/// text, a sprite its picture, a table its items.
/// </summary>
public abstract partial class Widget : Component, IScreenItem
{
    int depth;

    /// <summary>Tints this widget only.</summary>
    public virtual Color Color { get; set; } = Color.White;

    /// <summary>Fades this widget and everything below it.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Order within the panel; equal ones draw in the order of the tree.</summary>
    public int Depth
    {
        get => depth;
        set => depth = Math.Clamp(value, short.MinValue, short.MaxValue);
    }

    /// <summary>Replaces the widget's own look; null gives it back.</summary>
    public Material? Material { get; set; }

    /// <summary>What its pictures are multiplied with: darker when it can't be used.</summary>
    private protected Color PictureColor => Material is null ? Color : Color * Material.Disabled;

    Widget? IScreenItem.DrawnAfter => null;

    void IScreenItem.Draw(DrawList list) => Draw(list);

    protected virtual void Draw(DrawList list) { }
}

/// <summary>A way to draw, found by path; "Shader/grayscale_1" is the look of what can't be used.</summary>
public sealed record Material(string Path)
{
    /// <summary>Multiplied with pictures that can't be used.</summary>
    internal static readonly Color Disabled = Color.Parse("8b82c6");

    /// <summary>The same for the words on them, which must stay readable.</summary>
    internal static readonly Color DisabledText = Color.Parse("d9d3ee");
}
