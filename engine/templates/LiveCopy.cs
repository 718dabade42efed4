using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>Marks a property of an engine component that is worked out from others: copies don't take it along.</summary>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class NotCopiedAttribute : Attribute;

/// <summary>
/// Copies a live tree. Engine components take along their public properties, the game's components their
/// public fields and those that a template has filled.
/// </summary>
internal sealed class LiveCopy
{
    static readonly Dictionary<Type, Member[]> engineMembers = [];
    static readonly Dictionary<Type, Member[]> gameMembers = [];

    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    SceneObject? root;

    public static SceneObject Of(SceneObject source, SceneObject? parent)
    {
        var work = new LiveCopy();
        var copy = work.Make(source, parent);
        foreach (var (from, to) in work.copies.ToArray())
            if (from is Component component)
                work.Fill(component, (Component)to);
        copy.RefreshActive();
        return copy;
    }

    SceneObject Make(SceneObject source, SceneObject? parent)
    {
        var copy = new SceneObject(source.Name, parent, quiet: true)
        {
            Template = source.Template,
            LocalPosition = source.LocalPosition,
            LocalEuler = source.LocalEuler,
            LocalScale = source.LocalScale,
        };
        if (parent == null || source.Parent is { } above && above.Layer != source.Layer)
            copy.Layer = source.Layer;
        copy.SetActive(source.ActiveSelf);
        copies[source] = copy;
        root ??= copy;
        foreach (var component in source.Components)
        {
            var part = copy.Adopt((Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!);
            part.Filled = component.Filled;
            copies[component] = part;
        }
        // A copy may be made into its source.
        foreach (var child in source.Children)
            if (!ReferenceEquals(child, root))
                Make(child, copy);
        return copy;
    }

    void Fill(Component from, Component to)
    {
        to.Enabled = from.Enabled;
        foreach (var member in MembersOf(from.GetType(), engineMembers, EngineMembers))
            if (member.Writable)
                member.Set(to, Copied(member.Get(from)));
            else
                foreach (var entry in (IList)member.Get(from)!)
                    ((IList)member.Get(to)!).Add(Copied(entry));
        foreach (var member in MembersOf(from.GetType(), gameMembers, GameMembers))
            if (member.Field!.IsPublic || from.Filled is { } filled && filled.Contains(member.Field))
                member.Set(to, Copied(member.Get(from)));
    }

    object? Copied(object? value)
    {
        switch (value)
        {
            case null or string or ValueType or Delegate:
                return value;
            case EngineObject:
                return copies.GetValueOrDefault(value, value);
            case EventCall call:
                return call.For(Copied(call.Target)!, Array.ConvertAll(call.Arguments, Copied));
            case IList list when ValueReader.ElementOf(value.GetType()) is { } element:
                var array = Array.CreateInstance(element, list.Count);
                for (int i = 0; i < array.Length; i++)
                    array.SetValue(Copied(list[i]), i);
                return value is Array ? array : Activator.CreateInstance(value.GetType(), array);
            default:
                return CopiedRecord(value);
        }
    }

    /// <summary>Plain classes that templates fill are copied; what is found by path and everything else is shared.</summary>
    object CopiedRecord(object value)
    {
        var type = value.GetType();
        if (copies.TryGetValue(value, out var known))
            return known;
        if (type.GetConstructor([]) is null || type.IsGenericType || type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true)
            return value;
        var copy = Activator.CreateInstance(type)!;
        copies[value] = copy;
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
            foreach (var field in at.GetFields(Member.Declared))
                if (!IsListener(field))
                    field.SetValue(copy, Copied(field.GetValue(value)));
        return copy;
    }

    /// <summary>Who listens to the source doesn't listen to the copy.</summary>
    static bool IsListener(FieldInfo field) => typeof(Delegate).IsAssignableFrom(field.FieldType);

    static Member[] MembersOf(Type type, Dictionary<Type, Member[]> known, Func<Type, IEnumerable<Member>> find)
    {
        if (known.TryGetValue(type, out var members))
            return members;
        var found = new List<Member>();
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
            found.AddRange(find(at));
        return known[type] = [.. found];
    }

    static IEnumerable<Member> EngineMembers(Type level) =>
        level.Assembly != typeof(LiveCopy).Assembly ? []
        : from property in level.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
          where !property.IsDefined(typeof(NotCopiedAttribute)) && property.GetMethod is not null
          where property.SetMethod is { IsPublic: true } || property.SetMethod is null && typeof(IList).IsAssignableFrom(property.PropertyType)
          select Member.Of(property);

    static IEnumerable<Member> GameMembers(Type level) =>
        level.Assembly == typeof(LiveCopy).Assembly ? []
        : from field in level.GetFields(Member.Declared)
          where !IsListener(field) && !typeof(IDictionary).IsAssignableFrom(field.FieldType) && field.FieldType != typeof(Routine)
          select Member.Of(field);
}
