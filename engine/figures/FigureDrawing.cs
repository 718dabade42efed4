using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>The looks of each slot of a figure, cut out of its drawings; slots in the order in which they are drawn.</summary>
internal sealed partial class FigureDrawing
{
    // What reaches over the drawing's own box is drawn too.
    const float Room = 300;

    readonly List<string> slots = [];
    readonly Dictionary<string, Dictionary<string, Artwork>> looks = new(StringComparer.OrdinalIgnoreCase);

    public FigureDrawing(Rig rig, IEnumerable<string> files, Dictionary<string, string[]> colors)
    {
        foreach (var file in files)
            Read(rig, file, colors);
    }

    public IReadOnlyList<string> Slots => slots;

    public bool Has(string slot, string look) => looks.TryGetValue(slot, out var own) && own.ContainsKey(look);

    public Artwork? Find(string slot, string? look) =>
        look is not null && looks[slot].TryGetValue(look, out var art) ? art : null;

    public IEnumerable<Artwork> Artworks => looks.Values.SelectMany(l => l.Values);

    void Read(Rig rig, string file, Dictionary<string, string[]> colors)
    {
        var root = XDocument.Load(file).Root!;
        float[] view = [.. root.Attribute("viewBox")!.Value.Split(' ').Select(v => float.Parse(v, CultureInfo.InvariantCulture))];
        var (corner, size) = (new Vector2(view[0] - Room, view[1] - Room), new Vector2(view[2] + 2 * Room, view[3] + 2 * Room));
        var gradients = new Dictionary<string, string>();
        foreach (var part in root.Elements())
        {
            if (part.Name.LocalName == "defs")
                foreach (var gradient in part.Elements())
                    gradients[gradient.Attribute("id")!.Value] = Repainted(gradient, colors).ToString(SaveOptions.DisableFormatting);
            if (part.Name.LocalName != "g" || part.Attribute("id")?.Value is not { } id)
                continue;
            var (slot, look) = id.Split('.', 2) is [var s, var l] ? (s, l) : (id, "");
            if (!looks.TryGetValue(slot, out var own))
            {
                slots.Add(slot);
                looks[slot] = own = new(StringComparer.OrdinalIgnoreCase);
            }
            if (part.HasElements)
                own[look] = new Artwork($"{rig.Name}:{id}", () => Cut(part, gradients, corner, size)) { Corner = corner };
            else if (rig.Extended?.Drawing.looks.GetValueOrDefault(slot) is { } taken)
                foreach (var (name, art) in taken)
                    own[name] = art;
        }
    }

    static XElement Repainted(XElement gradient, Dictionary<string, string[]> colors)
    {
        if (colors.TryGetValue(gradient.Attribute("id")!.Value, out var stops))
            foreach (var (stop, color) in gradient.Elements().Zip(stops))
                stop.SetAttributeValue("stop-color", color);
        return gradient;
    }

    /// <summary>A drawing of its own, with the gradients that the part uses.</summary>
    static string Cut(XElement part, Dictionary<string, string> gradients, Vector2 corner, Vector2 size)
    {
        string body = part.ToString(SaveOptions.DisableFormatting);
        var text = new StringBuilder(string.Create(CultureInfo.InvariantCulture,
            $"""<svg xmlns="http://www.w3.org/2000/svg" width="{size.X}" height="{size.Y}" viewBox="{corner.X} {corner.Y} {size.X} {size.Y}"><defs>"""));
        foreach (var name in GradientUse().Matches(body).Select(m => m.Groups[1].Value).Distinct())
            text.Append(gradients[name]);
        return text.Append("</defs>").Append(body).Append("</svg>").ToString();
    }

    [GeneratedRegex(@"url\(#([^)]+)\)")]
    private static partial Regex GradientUse();
}
