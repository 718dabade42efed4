namespace Lanternfall.Engine;

public enum LabelEffect { None, Outline, Shadow }

public enum TextAlign { Left, Middle, Right }

public enum TextLevel { Middle, Top, Bottom }

/// <summary>
/// Text with inline colours: "[RRGGBB]…[-]", nestable. Without a width it is as wide as its text; with one,
/// too long a text gets smaller letters, then a second line, as far as the height allows. Setting a text is
/// cheap: its letters are placed when the label is drawn or measured.
/// </summary>
public class Label : Widget
{
    readonly TextLayout letters = new();
    string text = "";
    FontFace face;
    float fontSize = 20, lineHeight = 1.35f;
    bool wrap, literal;
    TextAlign? align;

    // What the letters were last placed for.
    bool read, known;
    float knownWidth, knownHeight;

    /// <summary>Null counts as empty.</summary>
    public string? Text
    {
        get => text;
        set
        {
            if (text != (value ?? ""))
                Change(ref text, value ?? "");
        }
    }

    public FontFace Face
    {
        get => face;
        set => Change(ref face, value);
    }

    public float FontSize
    {
        get => fontSize;
        set => Change(ref fontSize, value);
    }

    /// <summary>As a share of the font size.</summary>
    public float LineHeight
    {
        get => lineHeight;
        set => Change(ref lineHeight, value);
    }

    /// <summary>Breaks into lines at the width that is set.</summary>
    public bool Wrap
    {
        get => wrap;
        set => Change(ref wrap, value);
    }

    /// <summary>Shows tags as they are written: for names and chat lines of players.</summary>
    public bool Literal
    {
        get => literal;
        set => Change(ref literal, value);
    }

    public LabelEffect Effect { get; set; }
    public Color EffectColor { get; set; } = Color.Black;

    /// <summary>How far outline or shadow reach outside the letters.</summary>
    public float EffectSize { get; set; } = 2.5f;

    /// <summary>Unset, the text stands at the edge that the label holds, or at its pivot.</summary>
    public TextAlign? Align
    {
        get => align;
        set => Change(ref align, value);
    }

    /// <summary>Where the lines stand in a box that is higher than they are.</summary>
    public TextLevel Level { get; set; }

    /// <summary>How many letters are drawn; the typewriter counts it up.</summary>
    public int ShownLetters { get; set; } = int.MaxValue;

    /// <summary>Letters of the text without its tags.</summary>
    public int LetterCount
    {
        get
        {
            Read();
            return letters.Count;
        }
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        read = known = false;
        // In a box of its own the text moves nobody.
        if (Object is not null && (FittedWidth || FittedHeight))
            Unsettle();
    }

    void Read()
    {
        if (!read)
            letters.Read(text, face, literal);
        read = true;
    }

    void BreakFor(float width, float height)
    {
        if (known && knownWidth == width && knownHeight == height)
            return;
        read &= !letters.EndCut;
        Read();
        letters.Break(fontSize, width, height, lineHeight, wrap, balance: Side == 0.5f);
        (known, knownWidth, knownHeight) = (true, width, height);
    }

    /// <summary>Whether the text, made as small as it may get, still is cut or sticks out of its room.</summary>
    public bool TooLong
    {
        get
        {
            if (text.Length == 0)
                return false;
            var area = Area;
            BreakFor(FittedWidth ? float.PositiveInfinity : area.Width, FittedHeight ? float.PositiveInfinity : area.Height);
            return letters.EndCut || !FittedWidth && letters.Width > area.Width + 0.25f * letters.FontSize;
        }
    }

    protected override Vector2 Fit(float? width, float? height)
    {
        if (width is not null && height is not null)
            return default;
        BreakFor(width ?? float.PositiveInfinity, height ?? float.PositiveInfinity);
        return new Vector2(letters.Width, text.Length == 0 ? 0 : letters.LinesHeight(lineHeight));
    }

    /// <summary>0 left to 1 right.</summary>
    float Side => align is { } side ? (int)side / 2f : Object.GetComponent<Anchor>() switch
    {
        { Left: not null, Right: null } => 0,
        { Left: null, Right: not null } => 1,
        _ => Pivot.X,
    };

    protected override void Draw(DrawList list)
    {
        if (text.Length == 0)
            return;
        var area = Area;
        BreakFor(FittedWidth ? float.PositiveInfinity : area.Width, FittedHeight ? float.PositiveInfinity : area.Height);
        var color = Material is null ? Color : Color * Material.DisabledText;
        var corner = new Vector2(Side, Level switch { TextLevel.Top => 1, TextLevel.Bottom => 0, _ => 0.5f });
        var placed = letters.Place(area, corner, lineHeight, Fonts.CapHeight(face), color, ShownLetters);
        float reach = Effect == LabelEffect.None ? 0 : EffectSize * letters.FontSize / fontSize;
        list.Text(placed, new TextStyle(face, letters.FontSize,
            Outline: Effect == LabelEffect.Outline ? reach : 0,
            Shadow: Effect == LabelEffect.Shadow ? new Vector2(0, -reach) : default,
            EffectColor: EffectColor.Faded(color.A)));
    }
}
