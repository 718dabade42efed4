namespace Lanternfall.Engine;

/// <summary>
/// A place in a template that names and calls are looked up from: a scene object with its components, one
/// component written as an element, or a record.
/// </summary>
internal sealed class TemplateNode(TemplateElement source, TemplateNode? up)
{
    public TemplateElement Source => source;
    public TemplateNode? Up => up;

    /// <summary>The object that it is or belongs to.</summary>
    public required int Object { get; init; }
    public bool IsObject { get; init; }

    /// <summary>Its components, or its one record.</summary>
    public List<(int Slot, Type Type)> Parts { get; } = [];

    /// <summary>What fits the type: the object itself or the first such component.</summary>
    public int? SlotFor(Type wanted)
    {
        foreach (var (slot, type) in Parts)
            if (wanted.IsAssignableFrom(type) && wanted != typeof(object))
                return slot;
        return wanted.IsAssignableFrom(typeof(SceneObject)) ? Object : null;
    }

    public string PartNames => Parts.Count == 0 ? "no component" : string.Join(", ", Parts.Select(p => p.Type.Name));
}
