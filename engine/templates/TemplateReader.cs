using System.Xml;
using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>Turns the XML of a template into one tree, with its styles and the templates it uses.</summary>
internal sealed class TemplateReader(TemplateLibrary library, List<TemplateFault> faults)
{
    /// <summary>Of styles that build on each other.</summary>
    const int LongestChain = 20;

    /// <summary>The templates that are being read, one inside the other.</summary>
    readonly Stack<string> open = [];

    /// <summary>Null when there is no such file or its XML can't be read.</summary>
    public TemplateElement? Read(string path)
    {
        if (Load(path) is not { } root)
            return null;
        FillWords(root, []);
        return Read(root, path);
    }

    public TemplateElement Read(XElement root, string path)
    {
        open.Push(path);
        var element = Read(root, path, new TemplateMarks(path, null), []);
        element.RootOf = path;
        return element;
    }

    XElement? Load(string path)
    {
        if (library.Resources.FindFile(path + ".xml") is not { } file)
            return null;
        try
        {
            return XDocument.Load(file, LoadOptions.SetLineInfo).Root;
        }
        catch (XmlException fault)
        {
            faults.Add(new TemplateFault(path, fault.LineNumber, "", fault.Message));
            return null;
        }
    }

    /// <param name="given">What the use of a template says about its root: it holds.</param>
    TemplateElement Read(XElement source, string file, TemplateMarks marks, TemplateAttribute[] given, string around = "")
    {
        if (source.Name.LocalName == "Use")
            return ReadUse(source, file, marks, given);
        string tag = source.Name.LocalName;
        var element = new TemplateElement(tag, file, Line(source));
        element.Attributes.AddRange(given.Where(a => !IsWord(a.Name)));
        foreach (var attribute in source.Attributes().Where(a => !IsWord(a.Name.LocalName)))
            element.Default(new TemplateAttribute(attribute.Name.LocalName, attribute.Value, marks));
        AddStyles(element, around, marks);
        if (source.Nodes().OfType<XText>().FirstOrDefault(t => !string.IsNullOrWhiteSpace(t.Value)) is { } words)
            faults.Add(new TemplateFault(file, element.Line, element.ToString(), $"\"{words.Value.Trim()}\" stands loose: write text=\"…\""));
        foreach (var child in source.Elements())
            element.Children.Add(Read(child, file, marks, [], tag));
        return element;
    }

    TemplateElement ReadUse(XElement source, string file, TemplateMarks marks, TemplateAttribute[] given)
    {
        string path = (string?)source.Attribute("template") ?? "";
        var missing = new TemplateElement("Object", file, Line(source));
        if (open.Contains(path))
        {
            faults.Add(new TemplateFault(file, Line(source), "Use", $"{path} uses itself"));
            return missing;
        }
        if (Load(path) is not { } root)
        {
            faults.Add(new TemplateFault(file, Line(source), "Use", $"there is no template \"{path}\""));
            return missing;
        }
        library.Used.Add(path);
        // The root of a file says words for the file itself.
        if (source.Parent is not null)
            foreach (var word in source.Attributes().Where(a => IsWord(a.Name.LocalName) && !Takes(root, a.Name.LocalName)))
                faults.Add(new TemplateFault(file, Line(source), "Use", $"{path} has no place for {word.Name}"));
        // A template whose root is itself a use: the outermost word holds.
        given = [.. given, .. source.Attributes()
            .Where(a => a.Name.LocalName != "template" && !Array.Exists(given, g => g.Name == a.Name.LocalName))
            .Select(a => new TemplateAttribute(a.Name.LocalName, a.Value, marks, Line(source)))];
        FillWords(root, given);
        open.Push(path);
        var element = Read(root, path, new TemplateMarks(path, marks), given);
        open.Pop();
        element.RootOf = path;
        foreach (var child in source.Elements())
            element.Children.Add(Read(child, file, marks, []));
        return element;
    }

    /// <summary>
    /// What a template leaves open: picture="_icon" takes the _icon of the use, or else that of the template's root.
    /// </summary>
    static void FillWords(XElement root, TemplateAttribute[] given)
    {
        var words = root.Attributes().Where(a => IsWord(a.Name.LocalName)).ToDictionary(a => a.Name.LocalName, a => a.Value);
        foreach (var word in given.Where(a => IsWord(a.Name)))
            words[word.Name] = word.Value;
        if (words.Count > 0)
            foreach (var attribute in root.DescendantsAndSelf().Attributes())
                if (words.TryGetValue(attribute.Value, out string? value))
                    attribute.Value = value;
    }

    bool Takes(XElement root, string word) =>
        root.Attribute(word) is not null || root.DescendantsAndSelf().Attributes().Any(a => a.Value == word)
        || root.Name.LocalName == "Use" && Load((string?)root.Attribute("template") ?? "") is { } inner && Takes(inner, word);

    static bool IsWord(string attribute) => attribute[0] == '_';

    void AddStyles(TemplateElement element, string around, TemplateMarks marks)
    {
        var own = new List<TemplateElement>();
        var names = (element.Text("style") ?? library.Theme.StyleInside(around, element.Tag)).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (string name in names.Append(""))
        {
            string? next = name;
            for (int chain = 0; next is not null && chain < LongestChain; chain++)
            {
                var style = library.Theme.Style(element.Tag, next);
                if (style is null && next.Length > 0)
                    faults.Add(new TemplateFault(element.File, element.Line, element.ToString(), $"the theme has no style \"{next}\" for {element.Tag}"));
                foreach (var attribute in style?.Attributes() ?? [])
                    if (attribute.Name.LocalName is not ("style" or "like"))
                        element.Default(new TemplateAttribute(attribute.Name.LocalName, attribute.Value, marks));
                own.InsertRange(0, (style?.Elements() ?? []).Select(e => Read(e, "theme", marks, [])));
                next = (string?)style?.Attribute("like");
            }
        }
        element.Children.AddRange(own);
    }

    static int Line(XElement element) => ((IXmlLineInfo)element).LineNumber;
}
