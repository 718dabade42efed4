using System.Reflection;

namespace Lanternfall.Engine;

internal sealed partial class TemplateCompiler
{
    static readonly NullabilityInfoContext nullability = new();

    /// <summary>
    /// Fields of the game's components that hold scene objects, components or lists of them must be filled,
    /// unless their type is nullable. Pictures must exist.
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
            if (setting.Member.Name == nameof(Sprite.Picture) && setting.Value is SharedValue shared && shared.For([]) is string picture)
                CheckPicture(setting.Slot, picture);
    }

    static IEnumerable<FieldInfo> Needed(Type type)
    {
        object? fresh = null;
        for (var at = type; at is not null && at.Assembly != typeof(Component).Assembly; at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (typeof(EngineObject).IsAssignableFrom(ValueReader.ElementOf(field.FieldType) ?? field.FieldType)
                    && nullability.Create(field).ReadState != NullabilityState.Nullable
                    && field.GetValue(fresh ??= Activator.CreateInstance(type, nonPublic: true)) is null)
                    yield return field;
    }

    void CheckPicture(int slot, string picture)
    {
        if (picture.Length > 0 && !picture.Equals("none", StringComparison.OrdinalIgnoreCase) && Pictures.Find(picture) is null)
            Fault(nodes.First(n => n.Parts.Any(p => p.Slot == slot)).Source, $"there is no picture \"{picture}\"");
    }

    static string NameOf(Type type) => ValueReader.ElementOf(type) is { } element ? $"list of {element.Name}" : type.Name;
}
