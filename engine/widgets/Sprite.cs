namespace Lanternfall.Engine;

public enum FillKind { Horizontal, Vertical, Radial }

/// <summary>A picture by name. An empty name or "none" draws nothing; an unknown one says so once.</summary>
public class Sprite : Widget
{
    string name = "";
    float fillAmount = 1;
    Picture? picture;
    bool found;

    public string Picture
    {
        get => name;
        set
        {
            // Texts without a value may come as null from tables.
            value ??= "";
            if (name == value)
                return;
            name = value;
            found = false;
            Unsettle();
        }
    }

    /// <summary>0 to 1: the visible share, see <see cref="FillKind"/>.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => fillAmount = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    public FillKind FillKind { get; set; }

    /// <summary>How the picture's own colours are used.</summary>
    public Look Look { get; set; }

    /// <summary>Fills the whole box out of proportion. Otherwise a picture without stretching parts keeps its shape and stands in the middle.</summary>
    public bool Squeeze { get; set; }

    /// <summary>Fills the whole box and keeps its shape: what sticks out is for a panel around it to cut.</summary>
    public bool Cover { get; set; }

    /// <summary>Seen from the other side.</summary>
    public bool Mirrored { get; set; }

    /// <summary>The picture's own size; 0 when it has none.</summary>
    public Vector2 PictureSize => Found is { } picture ? picture.Size : default;

    Picture? Found
    {
        get
        {
            if (found)
                return picture;
            found = true;
            return picture = Pictures.Find(name, this);
        }
    }

    protected override Vector2 Fit(float? width, float? height)
    {
        if (width is not null && height is not null)
            return default;
        var size = PictureSize;
        if (size.X == 0 || size.Y == 0 || Found!.Stretch != Stretch.Whole)
            return size;
        // One given side carries the other along.
        return width is { } w ? new Vector2(w, w * size.Y / size.X) : height is { } h ? new Vector2(h * size.X / size.Y, h) : size;
    }

    protected override void Draw(DrawList list)
    {
        if (Found is not { } picture || fillAmount == 0)
            return;
        var color = PictureColor;
        // What can't be used has lost its colour: gold that is only darker looks like mud.
        var look = Material is null || Look != Look.Plain ? Look : Look.Grey;
        if (Object.GetComponent<Button>() is { } button)
            color *= button.Tint;
        var area = Area;
        if (!Squeeze && picture.Stretch == Stretch.Whole)
            area = InShape(area, picture.Size);
        if (Mirrored)
            list.Place = Matrix3x2.CreateScale(-1, 1, area.Center) * list.Place;
        if (fillAmount < 1)
            list.Filled(picture, area, FillKind, fillAmount, color, look);
        else
            list.Picture(picture, area, color, look);
    }

    Rect InShape(Rect area, Vector2 size)
    {
        float wide = area.Width / size.X, high = area.Height / size.Y, scale = Cover ? MathF.Max(wide, high) : MathF.Min(wide, high);
        var drawn = size * scale;
        return new Rect(area.Center.X - drawn.X / 2, area.Center.Y - drawn.Y / 2, drawn.X, drawn.Y);
    }
}
