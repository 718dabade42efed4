using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>A place in a figure where one of several looks is drawn, or guests.</summary>
internal sealed class FigureSlot(string name, int bone, Guests? guests)
{
    public string Name => name;
    public int Bone => bone;
    public Guests? Guests => guests;
    public Dictionary<string, Artwork> Looks { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The look that was drawn last: it stays until the next one has been rasterised, or a face would vanish at its first blink.</summary>
    public Artwork? Shown { get; set; }
}

/// <summary>The looks of each slot of a figure, cut out of its drawings; slots in the order in which they are drawn.</summary>
internal sealed partial class FigureDrawing
{
    // What reaches over the drawing's own box is drawn too.
    const float Room = 300;

    readonly List<FigureSlot> slots = [];

    public FigureDrawing(Rig rig, IEnumerable<string> files, Dictionary<string, string[]> colors)
    {
        foreach (var file in files)
            Read(rig, file, colors);
    }

    public List<FigureSlot> Slots => slots;

    /// <summary>The upper edge of the first drawing.</summary>
    public float Top { get; private set; } = float.NaN;
    public float Width { get; private set; }

    public FigureSlot? Find(string slot) => slots.Find(s => s.Name.Equals(slot, StringComparison.OrdinalIgnoreCase));

    void Read(Rig rig, string file, Dictionary<string, string[]> colors)
    {
        var root = XDocument.Load(file).Root!;
        float[] view = [.. root.Attribute("viewBox")!.Value.Split(' ').Select(v => float.Parse(v, CultureInfo.InvariantCulture))];
        var (corner, size) = (new Vector2(view[0] - Room, view[1] - Room), new Vector2(view[2] + 2 * Room, view[3] + 2 * Room));
        var gradients = new Dictionary<string, string>();
        if (float.IsNaN(Top))
            (Top, Width) = (view[1], view[2]);
        foreach (var part in root.Elements())
        {
            if (part.Name.LocalName == "defs")
                foreach (var gradient in part.Elements())
                    gradients[gradient.Attribute("id")!.Value] = Repainted(gradient, colors).ToString(SaveOptions.DisableFormatting);
            if (part.Name.LocalName != "g" || part.Attribute("id")?.Value is not { } id)
                continue;
            var (slot, look) = id.Split('.', 2) is [var s, var l] ? (s, l) : (id, "");
            if (Find(slot) is not { } own)
                slots.Add(own = new FigureSlot(slot, rig.BoneNumber(rig.SlotBones.GetValueOrDefault(slot, slot)), rig.Guests.GetValueOrDefault(slot)));
            if (part.HasElements)
                own.Looks[look] = new Artwork($"{rig.Name}:{id}", () => Cut(part, gradients, corner, size)) { Corner = corner };
            else if (rig.Extended?.Drawing.Find(slot) is { } taken)
                foreach (var (name, art) in taken.Looks)
                    own.Looks[name] = art;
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
