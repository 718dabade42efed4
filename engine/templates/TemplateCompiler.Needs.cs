using System.Reflection;

namespace Lanternfall.Engine;

internal sealed partial class TemplateCompiler
{
    static readonly NullabilityInfoContext nullability = new();

    /// <summary>
    /// Fields of the game's components that hold scene objects, components or lists of them must be filled,
    /// unless their type is nullable. Pictures, effects and figures must exist.
    /// </summary>
    public void CheckNeeds()
    {
        foreach (var node in nodes)
            foreach (var (slot, type) in node.Parts)
                if (type.Assembly != typeof(Component).Assembly)
                    foreach (var field in Needed(type))
                        if (!filled[slot].Contains(field))
                            Fault(node.Source, $"{type.Name} needs {field.Name} ({NameOf(field.FieldType)})", unbound: true);
        foreach (var setting in settings)
            if (setting.Value is SharedValue shared && shared.For([]) is string { Length: > 0 } name && Missing(setting.Member.Name, name) is { } kind)
                Fault(nodes.Last(n => n.Parts.Any(p => p.Slot == setting.Slot)).Source, $"there is no {kind} \"{name}\"");
    }

    /// <summary>What kind of thing the name should be of; null when there is one, or the member holds no such name.</summary>
    static string? Missing(string member, string name)
    {
        var resources = Host.Current.Resources;
        return member switch
        {
            _ when name.Equals("none", StringComparison.OrdinalIgnoreCase) => null,
            nameof(Sprite.Picture) or nameof(ProgressBar.Filling) => Pictures.Find(name) is null ? "picture" : null,
            nameof(Particles.Effect) => Effect.Find(name, resources) is null ? "effect" : null,
            nameof(Figure.Data) => Rig.Find(name, resources) is null ? "figure" : null,
            _ => null,
        };
    }

    static IEnumerable<FieldInfo> Needed(Type type)
    {
        object? fresh = null;
        for (var at = type; at is not null && at.Assembly != typeof(Component).Assembly; at = at.BaseType)
            foreach (var field in at.GetFields(Member.Declared))
                if (typeof(EngineObject).IsAssignableFrom(ValueReader.ElementOf(field.FieldType) ?? field.FieldType)
                    && nullability.Create(field).ReadState != NullabilityState.Nullable
                    && field.GetValue(fresh ??= Activator.CreateInstance(type, nonPublic: true)) is null)
                    yield return field;
    }

    static string NameOf(Type type) => ValueReader.ElementOf(type) is { } element ? $"list of {element.Name}" : type.Name;
}
