namespace Lanternfall.Engine;

/// <summary>An element of a template after styles and used templates have been put in its place.</summary>
internal sealed class TemplateElement(string tag, string file, int line)
{
    public string Tag => tag;
    public string File => file;
    public int Line => line;
    public List<TemplateAttribute> Attributes { get; } = [];
    public List<TemplateElement> Children { get; } = [];

    /// <summary>The path of the template whose root this is.</summary>
    public string? RootOf { get; set; }

    public TemplateAttribute? this[string name]
    {
        get
        {
            int at = Attributes.FindIndex(a => a.Name == name);
            return at < 0 ? null : Attributes[at];
        }
    }

    public string? Text(string name) => this[name]?.Value;

    /// <summary>Adds what is not there yet: the nearer word holds.</summary>
    public void Default(TemplateAttribute attribute)
    {
        int at = Attributes.FindIndex(a => a.Name == attribute.Name);
        if (at < 0)
            Attributes.Add(attribute);
        else if (attribute.Name == "component")
            Attributes[at] = attribute with { Value = $"{attribute.Value} {Attributes[at].Value}" };
    }

    public override string ToString() => Text("name") is { } name ? $"{tag} name=\"{name}\"" : tag;
}

/// <param name="Marks">Where "#id" in the value is looked up.</param>
/// <param name="UseLine">Where the use stands that gives it; 0 for what the element says itself.</param>
internal readonly record struct TemplateAttribute(string Name, string Value, TemplateMarks Marks, int UseLine = 0);

/// <summary>The ids of one file; what a used template does not have itself is looked up in the one around it.</summary>
internal sealed class TemplateMarks(string file, TemplateMarks? around)
{
    readonly Dictionary<string, TemplateNode> nodes = [];

    public string File => file;

    public bool Add(string id, TemplateNode node) => nodes.TryAdd(id, node);

    public TemplateNode? Find(string id) => nodes.TryGetValue(id, out var node) ? node : around?.Find(id);
}
