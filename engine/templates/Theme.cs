using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>
/// The one file of styles, theme.xml: <c>&lt;Label style="title" fontSize="32"/&gt;</c> is what
/// <c>&lt;Label style="title"&gt;</c> starts from, <c>&lt;Label fontSize="20"/&gt;</c> what every label
/// starts from. <c>like="name"</c> builds on another style of the same tag. Elements inside a style come
/// before the element's own. <c>&lt;Label in="Button" like="button"/&gt;</c> is the style of a label directly in a
/// button that names none. <c>&lt;Color name="ink" value="2a1b3d"/&gt;</c> names a colour,
/// <c>&lt;Attribute name="key" component="Translation" member="Key"/&gt;</c> a short way to a component with that member.
/// </summary>
internal sealed class Theme
{
    readonly Dictionary<(string Tag, string Name), XElement> styles = [];
    readonly Dictionary<(string Around, string Tag), string> insides = [];
    readonly Dictionary<string, Color> colors = [];

    /// <summary>As <see cref="Vocabulary.Composing"/>.</summary>
    public Dictionary<string, (Type Component, string Member)> Composing { get; } = [];

    public Theme(XElement? root)
    {
        foreach (var element in root?.Elements() ?? [])
            if (element.Name.LocalName == "Color")
                colors[(string)element.Attribute("name")!] = Lanternfall.Engine.Color.Parse((string)element.Attribute("value")!);
            else if (element.Name.LocalName == "Attribute")
                AddComposing(element);
            else if (element.Attribute("in") is { } around)
                insides[(around.Value, element.Name.LocalName)] = (string?)element.Attribute("like") ?? "";
            else
                styles[(element.Name.LocalName, (string?)element.Attribute("style") ?? "")] = element;
    }

    void AddComposing(XElement element)
    {
        string Word(string name) => (string?)element.Attribute(name) ?? "";
        // Programs that show templates without the game don't have its components.
        if (Vocabulary.Component(Word("component")) is { } type)
            Composing[Word("name")] = (type, Word("member"));
    }

    public XElement? Style(string tag, string name) => styles.GetValueOrDefault((tag, name));

    public string StyleInside(string around, string tag) => insides.GetValueOrDefault((around, tag), "");

    /// <summary>A named colour or digits, either with an opacity behind it: "night 0.66".</summary>
    public Color Color(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length is not (1 or 2))
            throw new FormatException($"\"{text}\" is no colour");
        var color = colors.TryGetValue(parts[0], out var named) ? named
            : Lanternfall.Engine.Color.TryParse(parts[0], out var read) ? read
            : throw new FormatException($"\"{parts[0]}\" is neither a colour of the theme nor RRGGBB");
        return parts.Length == 1 ? color : color with { A = ValueReader.Number(parts[1]) };
    }
}
