using System.Globalization;

namespace Lanternfall.Engine;

internal sealed partial class TemplateCompiler
{
    /// <summary>Lists that several elements fill, in the order they were first named.</summary>
    readonly OrderedDictionary<(int Slot, string Member), (Member Member, List<TemplateValue?> Entries)> lists = [];
    readonly HashSet<(int, string)> taken = [];

    void BindAttributes(TemplateNode node)
    {
        var source = node.Source;
        if (source["name"] is { } name)
            bindings.Add(() => BindName(node, name.Value));
        // Defaults first: the margin of a style gives way to an edge of the element.
        foreach (var attribute in source.Attributes.AsEnumerable().Reverse())
            if (!(node.IsObject ? Vocabulary.OfTheObject.Contains(attribute.Name) : attribute.Name is "id" || attribute.Name == "name" && IsField(attribute.Value)))
                bindings.Add(() => BindAttribute(node, attribute));
    }

    static bool IsField(string name) => name.StartsWith("m_", StringComparison.Ordinal);

    void BindAttribute(TemplateNode node, TemplateAttribute attribute)
    {
        if (MemberFor(node, attribute.Name) is not var (slot, member))
        {
            Fault(node.Source, attribute, $"{node.PartNames} has no such field or property");
            return;
        }
        try
        {
            Set(slot, member, Read(member.Type, attribute.Value, node, attribute.Marks));
        }
        catch (FormatException fault)
        {
            Fault(node.Source, attribute, fault.Message, unbound: fault is UnboundException);
        }
    }

    /// <summary>"TYPE.member" names one of several components that have such a member.</summary>
    (int Slot, Member Member)? MemberFor(TemplateNode node, string name)
    {
        if (node.IsObject && Composes(name, out var composing))
            return (node.SlotFor(composing.Component)!.Value, Member.Find(composing.Component, composing.Member)!);
        int dot = name.IndexOf('.');
        foreach (var (slot, type) in node.Parts)
            if ((dot < 0 || Named(type, name[..dot])) && Member.Find(type, name[(dot + 1)..]) is { } member)
                return (slot, member);
        return null;
    }

    static bool Named(Type? type, string name)
    {
        for (; type is not null; type = type.BaseType)
            if (type.Name == name)
                return true;
        return false;
    }

    void Set(int slot, Member member, TemplateValue value)
    {
        settings.Add(new TemplatePlan.Setting(slot, member, value, Adds: !member.Writable));
        if (member.Field is { } field && filled.TryGetValue(slot, out var fields))
            fields.Add(field);
    }

    TemplateValue Read(Type type, string text, TemplateNode node, TemplateMarks marks)
    {
        if (type == typeof(EventCall))
            return ReadCall(text, node, marks);
        if (ValueReader.ElementOf(type) is { } element)
        {
            var parts = element == typeof(EventCall) ? SplitOutside(text, ';') : text.Length == 0 ? [] : ValueReader.Split(text, element);
            return new ListValue(type, element, [.. parts.Select(p => Read(element, p, node, marks))]);
        }
        if (!IsReference(type))
            return new SharedValue(ValueReader.Read(type, text, theme));
        if (text is "" or "null")
            return new SharedValue(null);
        return new SlotValue(Refer(type, text, node, marks));
    }

    static bool IsReference(Type type) => type.IsSubclassOf(typeof(EngineObject)) || type == typeof(EngineObject) || type.IsInterface;

    int Refer(Type type, string text, TemplateNode node, TemplateMarks marks)
    {
        var other = Marked(text, node, marks);
        return other.SlotFor(type) ?? throw new FormatException($"{text} has {other.PartNames}, not {type.Name}");
    }

    static TemplateNode Marked(string text, TemplateNode node, TemplateMarks marks) =>
        text == "#" ? node
        : text.StartsWith('#') ? marks.Find(text[1..]) ?? throw new FormatException($"nothing has the id \"{text[1..]}\"")
        : throw new FormatException($"\"{text}\" should be \"#id\"");

    /// <summary>Puts the element into the field that its name means: "m_vX", "m_arrayX[3]", or "m_arrayX[]" for the next place.</summary>
    void BindName(TemplateNode node, string name)
    {
        if (!IsField(name))
            return;
        int bracket = name.IndexOf('[');
        string fieldName = bracket < 0 ? name : name[..bracket];
        if (FindField(node.Up, fieldName) is not var (slot, member))
        {
            Fault(node.Source, $"no component above has the field {fieldName}", unbound: true);
            return;
        }
        var wanted = bracket < 0 ? member.Type : ValueReader.ElementOf(member.Type);
        if (wanted is null || node.SlotFor(wanted) is not { } own)
        {
            Fault(node.Source, $"{fieldName} takes {(wanted ?? member.Type).Name}, the element has {node.PartNames}");
            return;
        }
        if (bracket < 0)
        {
            if (taken.Add((slot, fieldName)))
                Set(slot, member, new SlotValue(own));
            else
                Fault(node.Source, $"two elements for the field {fieldName}");
            return;
        }
        var entries = Entries(slot, member);
        int index = entries.Count;
        if (name[bracket..] != "[]" && !int.TryParse(name[(bracket + 1)..].TrimEnd(']'), NumberStyles.None, null, out index))
        {
            Fault(node.Source, $"{name} should end with a place like [3], or with [] for the next one");
            return;
        }
        while (entries.Count <= index)
            entries.Add(null);
        if (entries[index] is not null)
            Fault(node.Source, $"two elements for {name}");
        entries[index] = new SlotValue(own);
    }

    /// <summary>
    /// In the nearest record or component above that has it; after those, on the element that "wires" of an
    /// element above points at.
    /// </summary>
    (int Slot, Member Member)? FindField(TemplateNode? from, string name)
    {
        foreach (var node in Reach(from))
            foreach (var (slot, type) in node.Parts)
                if (Member.Find(type, name) is { } member)
                    return (slot, member);
        return null;
    }

    static IEnumerable<TemplateNode> Reach(TemplateNode? from)
    {
        for (var node = from; node is not null; node = node.Up)
            yield return node;
        for (var node = from; node is not null; node = node.Up)
            if (node.Source["wires"] is { } wires && wires.Marks.Find(wires.Value.TrimStart('#')) is { } other)
                yield return other;
    }

    List<TemplateValue?> Entries(int slot, Member member)
    {
        if (!lists.TryGetValue((slot, member.Name), out var list))
            lists[(slot, member.Name)] = list = (member, []);
        return list.Entries;
    }

    void BindLists()
    {
        foreach (var ((slot, _), (member, entries)) in lists)
            Set(slot, member, new ListValue(member.Type, ValueReader.ElementOf(member.Type)!, [.. entries]));
    }
}
