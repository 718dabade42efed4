using System.Xml;
using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>Turns the XML of a template into one tree, with its styles and the templates it uses.</summary>
internal sealed class TemplateReader(TemplateLibrary library, List<TemplateFault> faults)
{
    /// <summary>Of styles that build on each other.</summary>
    const int LongestChain = 20;
    static readonly XElement nothing = new("Nothing");

    /// <summary>The templates that are being read, one inside the other.</summary>
    readonly Stack<string> open = [];

    /// <summary>Null when there is no such file or its XML can't be read.</summary>
    public TemplateElement? Read(string path)
    {
        if (Load(path) is not { } root)
            return null;
        FillWords(root, nothing);
        return Read(root, path);
    }

    public TemplateElement Read(XElement root, string path)
    {
        open.Push(path);
        var element = Read(root, path, new TemplateMarks(path, null), nothing, null);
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

    /// <param name="use">The element that uses this one as the root of a template: its attributes hold, its children follow.</param>
    TemplateElement Read(XElement source, string file, TemplateMarks marks, XElement use, TemplateMarks? useMarks, string around = "")
    {
        if (source.Name.LocalName == "Use")
            return ReadUse(source, file, marks, use, useMarks);
        string tag = source.Name.LocalName;
        var element = new TemplateElement(tag, file, Line(source));
        foreach (var attribute in use.Attributes())
            if (attribute.Name.LocalName != "template" && !IsWord(attribute))
                element.Attributes.Add(new TemplateAttribute(attribute.Name.LocalName, attribute.Value, useMarks!, Line(use)));
        foreach (var attribute in source.Attributes().Where(a => !IsWord(a)))
            element.Default(new TemplateAttribute(attribute.Name.LocalName, attribute.Value, marks));
        AddStyles(element, around, marks);
        if (source.Nodes().OfType<XText>().FirstOrDefault(t => !string.IsNullOrWhiteSpace(t.Value)) is { } words)
            faults.Add(new TemplateFault(file, element.Line, element.ToString(), $"\"{words.Value.Trim()}\" stands loose: write text=\"…\""));
        foreach (var child in source.Elements())
            element.Children.Add(Read(child, file, marks, nothing, null, tag));
        return element;
    }

    TemplateElement ReadUse(XElement source, string file, TemplateMarks marks, XElement use, TemplateMarks? useMarks)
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
            foreach (var word in source.Attributes().Where(a => IsWord(a) && !Takes(root, a.Name.LocalName)))
                faults.Add(new TemplateFault(file, Line(source), "Use", $"{path} has no place for {word.Name}"));
        if (use != nothing)
        {
            // A template whose root is itself a use: the outermost word holds.
            source = new XElement(source);
            foreach (var attribute in use.Attributes().Where(a => a.Name.LocalName != "template"))
                source.SetAttributeValue(attribute.Name, attribute.Value);
        }
        FillWords(root, source);
        open.Push(path);
        var element = Read(root, path, new TemplateMarks(path, marks), source, marks);
        open.Pop();
        element.RootOf = path;
        foreach (var child in source.Elements())
            element.Children.Add(Read(child, file, marks, nothing, null));
        return element;
    }

    /// <summary>
    /// What a template leaves open: picture="_icon" takes the _icon of the use, or else that of the template's root.
    /// </summary>
    static void FillWords(XElement root, XElement use)
    {
        var words = new Dictionary<string, string>();
        foreach (var word in root.Attributes().Concat(use.Attributes()).Where(IsWord))
            words[word.Name.LocalName] = word.Value;
        if (words.Count > 0)
            foreach (var attribute in root.DescendantsAndSelf().Attributes())
                if (words.TryGetValue(attribute.Value, out string? value))
                    attribute.Value = value;
    }

    bool Takes(XElement root, string word) =>
        root.Attribute(word) is not null || root.DescendantsAndSelf().Attributes().Any(a => a.Value == word)
        || root.Name.LocalName == "Use" && Load((string?)root.Attribute("template") ?? "") is { } inner && Takes(inner, word);

    static bool IsWord(XAttribute attribute) => attribute.Name.LocalName[0] == '_';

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
                own.InsertRange(0, (style?.Elements() ?? []).Select(e => Read(e, "theme", marks, nothing, null)));
                next = (string?)style?.Attribute("like");
            }
        }
        element.Children.AddRange(own);
    }

    static int Line(XElement element) => ((IXmlLineInfo)element).LineNumber;
}
