namespace Lanternfall.Engine;

/// <summary>Something on the screen with a size. Sizes are in screen units, 720 from bottom to top.</summary>
public abstract class Widget : Component
{
    public virtual float Width { get; set; } = 100;
    public virtual float Height { get; set; } = 100;

    public Vector2 Size
    {
        get => new(Width, Height);
        set => (Width, Height) = (value.X, value.Y);
    }

    /// <summary>0,0 lower left, 1,1 upper right: the point that stands at the object's place.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>Tints this widget only.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Fades this widget and everything below it.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Order within the panel; equal ones draw in the order of the tree.</summary>
    public int Depth { get; set; }

    /// <summary>Replaces the widget's own look; null gives it back.</summary>
    public Material? Material { get; set; }

    /// <summary>The nearest panel above.</summary>
    public Panel? Panel => Object.GetComponentAbove<Panel>();
}

/// <summary>A way to draw, found by path; "Shader/grayscale_1" is the look of what can't be used.</summary>
public sealed record Material(string Path);
