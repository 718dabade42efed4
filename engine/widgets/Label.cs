namespace Lanternfall.Engine;

public enum LabelEffect { None, Outline, Shadow }

/// <summary>Text with inline colours: "[RRGGBB]…[-]", nestable.</summary>
public class Label : Widget
{
    string text = "";

    /// <summary>Null counts as empty.</summary>
    public string? Text
    {
        get => text;
        set => text = value ?? "";
    }

    public float FontSize { get; set; } = 20;
    public LabelEffect Effect { get; set; }
    public Color EffectColor { get; set; } = Color.Parse("2a1b3d");
    public bool Wrap { get; set; }

    /// <summary>Shows tags as they are written: for names and chat lines of players.</summary>
    public bool Literal { get; set; }
}
