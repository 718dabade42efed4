using System.Text;

namespace Lanternfall.Engine;

/// <summary>
/// The picture of one frame, from back to front. Who draws sets <see cref="Place"/> and gives rectangles in
/// its own units; the list turns them into triangles and hands them to the graphics card in few calls.
/// </summary>
public sealed class DrawList
{
    /// <summary>Takes the coordinates of all calls that follow to the screen, see <see cref="ScreenSpace"/>.</summary>
    public Matrix3x2 Place { get; set; } = Matrix3x2.Identity;

    /// <summary>Opacity of all calls that follow.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Cuts off what the calls that follow draw outside this part of the screen; null ends it.</summary>
    public Rect? Clip { get; set; }

    /// <summary>A picture over that area: its edges keep their size if it has slices, otherwise it is stretched.</summary>
    public void Picture(Picture picture, Rect area, Color color, Look look = Look.Plain) { }

    /// <summary>Only a share of the picture: from the left, from below, or clockwise from the top.</summary>
    public void Filled(Picture picture, Rect area, FillKind kind, float share, Color color, Look look = Look.Plain) { }

    /// <summary>A plain rectangle.</summary>
    public void Box(Rect area, Color color) { }

    /// <summary>Letters at their places; outlines lie under all fills.</summary>
    public void Text(ReadOnlySpan<Letter> letters, in TextStyle style) { }
}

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

/// <summary>One letter; <paramref name="At"/> is where it starts on its base line, y up.</summary>
public readonly record struct Letter(Rune Rune, Vector2 At, Color Color);

/// <param name="Size">Font size in the units of the letters' places.</param>
/// <param name="Outline">Width of the line around the letters; 0 for none.</param>
/// <param name="Shadow">Where the shadow falls; 0,0 for none.</param>
/// <param name="EffectColor">Of outline and shadow.</param>
public readonly record struct TextStyle(FontFace Face, float Size, float Outline = 0, Vector2 Shadow = default, Color EffectColor = default);
