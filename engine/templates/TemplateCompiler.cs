using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>
/// Makes a plan from the elements of a template. First all objects, components and records get their slots;
/// then, when every name and id is known, attributes, names and calls are bound.
/// </summary>
internal sealed partial class TemplateCompiler(Theme theme, List<TemplateFault> faults)
{
    readonly List<TemplatePlan.ObjectStep> objects = [];
    readonly List<TemplatePlan.RecordStep> records = [];
    readonly List<TemplatePlan.Setting> settings = [];
    readonly Dictionary<int, HashSet<FieldInfo>> filled = [];
    readonly List<Action> bindings = [];
    readonly List<TemplateNode> nodes = [];
    int slots;

    public TemplatePlan Compile(TemplateElement root)
    {
        if (root.Tag == "Scene")
            foreach (var child in root.Children)
                AddObject(child, null);
        else
            AddObject(root, null);
        foreach (var bind in bindings)
            bind();
        BindLists();
        return new TemplatePlan
        {
            Objects = [.. objects],
            Records = [.. records],
            // Listeners come last: a value that is set for the first time tells nobody.
            Settings = [.. settings.OrderBy(s => s.Adds)],
            Slots = slots,
            Roots = [.. objects.Where(o => o.Parent == TemplatePlan.NoSlot).Select(o => o.Slot)],
        };
    }

    void Fault(TemplateElement element, string message, bool unbound = false) =>
        faults.Add(new TemplateFault(element.File, element.Line, element.ToString(), message) { Unbound = unbound });

    /// <summary>What a use says wrongly is its own fault, not that of the template used.</summary>
    void Fault(TemplateElement element, TemplateAttribute attribute, string message, bool unbound = false) =>
        faults.Add(attribute.UseLine == 0
            ? new TemplateFault(element.File, element.Line, element.ToString(), $"{attribute.Name}: {message}") { Unbound = unbound }
            : new TemplateFault(attribute.Marks.File, attribute.UseLine, "Use", $"{attribute.Name}: {message}") { Unbound = unbound });

    bool Composes(string attribute, out (Type Component, string Member) composing) =>
        Vocabulary.Composing.TryGetValue(attribute, out composing) || theme.Composing.TryGetValue(attribute, out composing);

    void AddObject(TemplateElement element, TemplateNode? up)
    {
        if (!Vocabulary.Objects.TryGetValue(element.Tag, out var own))
        {
            Fault(element, "is no element of templates");
            own = [];
        }
        var node = new TemplateNode(element, up) { Object = slots++, IsObject = true };
        nodes.Add(node);
        int at = objects.Count;
        objects.Add(default);
        foreach (string name in (element.Text("component") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (Vocabulary.Component(name) is { } type)
                AddPart(node, type);
            else
                Fault(element, $"there is no component \"{name}\"");
        foreach (var type in own)
            AddPart(node, type);
        foreach (var attribute in element.Attributes)
            if (Composes(attribute.Name, out var composing) && node.SlotFor(composing.Component) is null)
                AddPart(node, composing.Component);
        Mark(node);
        BindAttributes(node);
        foreach (var child in element.Children)
            AddChild(child, node);

        string plainName = element.RootOf is { } path && (up is null || element.Text("name") is null)
            ? path[(path.LastIndexOf('/') + 1)..]
            : element.Text("name") ?? element.Text("id") ?? element.Tag;
        objects[at] = new TemplatePlan.ObjectStep(
            node.Object, up?.Object ?? TemplatePlan.NoSlot, plainName, element.File, LayerOf(element),
            Own(element, "active", typeof(bool)) is not false,
            Own(element, "at", typeof(Vector3)) is Vector3 place ? place : default,
            Own(element, "turn", typeof(Vector3)) is Vector3 turn ? turn : default,
            ScaleOf(element), [.. node.Parts.Select(StepOf)]);
    }

    void AddChild(TemplateElement element, TemplateNode node)
    {
        // Fields begin with a small letter, elements with a capital one.
        if (char.IsLower(element.Tag[0]))
            AddRecord(element, node, null);
        else if (Vocabulary.Entries.TryGetValue((null, element.Tag), out var entry))
            AddRecord(element, node, entry);
        else if (Vocabulary.Parts.TryGetValue(element.Tag, out var type))
            AddPartElement(element, node, type);
        else
            AddObject(element, node);
    }

    int AddPart(TemplateNode node, Type type)
    {
        int slot = slots++;
        node.Parts.Add((slot, type));
        filled[slot] = [];
        return slot;
    }

    void AddPartElement(TemplateElement element, TemplateNode around, Type type)
    {
        int slot = AddPart(around, type);
        var node = new TemplateNode(element, around) { Object = around.Object };
        node.Parts.Add((slot, type));
        nodes.Add(node);
        Mark(node);
        BindAttributes(node);
        foreach (var child in element.Children)
            Fault(child, $"can't stand in a {element.Tag}");
    }

    /// <summary>An entry of a list field of the nearest component above that has it.</summary>
    void AddRecord(TemplateElement element, TemplateNode around, (Type Owner, string List)? entry)
    {
        var list = FindList(element, around, entry);
        if (list is not { } found || ValueReader.ElementOf(found.Member.Type) is not { IsClass: true } type || type == typeof(string))
        {
            Fault(element, "no component above has a list of records of that name");
            return;
        }
        var record = new TemplateNode(element, around) { Object = around.Object };
        int slot = slots++;
        record.Parts.Add((slot, type));
        records.Add(new TemplatePlan.RecordStep(slot, Constructor(type)));
        bindings.Add(() => Entries(found.Slot, found.Member).Add(new SlotValue(slot)));
        Mark(record);
        BindAttributes(record);
        foreach (var child in element.Children)
            if (Vocabulary.Entries.TryGetValue((type, child.Tag), out var inner))
                AddRecord(child, record, inner);
            else
                AddChild(child, record);
    }

    (int Slot, Member Member)? FindList(TemplateElement element, TemplateNode around, (Type Owner, string List)? entry)
    {
        if (entry is not var (owner, name))
            return FindField(around, element.Tag);
        int slot = around.SlotFor(owner) ?? AddPart(around, owner);
        return (slot, Member.Find(owner, name)!);
    }

    TemplatePlan.PartStep StepOf((int Slot, Type Type) part) => new(part.Slot, Constructor(part.Type), filled[part.Slot]);

    static ConstructorInvoker Constructor(Type type) =>
        ConstructorInvoker.Create(type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])
            ?? throw new MissingMethodException($"{type.Name} needs a constructor without parameters to stand in a template."));

    void Mark(TemplateNode node)
    {
        if (node.Source["id"] is { } id && !id.Marks.Add(id.Value, node))
            Fault(node.Source, $"the id \"{id.Value}\" is taken");
    }

    object? Own(TemplateElement element, string name, Type type)
    {
        if (element.Text(name) is not { } text)
            return null;
        try
        {
            return type == typeof(Vector3) ? ValueReader.Vector(text) : ValueReader.Read(type, text, theme);
        }
        catch (FormatException fault)
        {
            Fault(element, $"{name}: {fault.Message}");
            return null;
        }
    }

    Vector3 ScaleOf(TemplateElement element)
    {
        try
        {
            return element.Text("scale") is { } text ? ValueReader.Scale(text) : Vector3.One;
        }
        catch (FormatException fault)
        {
            Fault(element, $"scale: {fault.Message}");
            return Vector3.One;
        }
    }

    int LayerOf(TemplateElement element)
    {
        if (element.Text("layer") is not { } name)
            return -1;
        int layer = int.TryParse(name, out int number) ? number : Layers.Number(name);
        if (layer is < 0 or > 31)
            Fault(element, $"there is no layer \"{name}\"");
        return layer;
    }
}
