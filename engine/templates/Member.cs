using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>A field or property of any visibility, looked up once and then set quickly.</summary>
internal sealed class Member
{
    /// <summary>All that a class itself declares. Its base classes are asked in turn, or their private members would be missed.</summary>
    public const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<(Type, string), Member?> known = [];

    readonly MethodInvoker? getter, setter;

    Member(FieldInfo field) => (Field, Type, Name) = (field, field.FieldType, field.Name);

    Member(PropertyInfo property)
    {
        (Type, Name) = (property.PropertyType, property.Name);
        if (property.GetMethod is { } get)
            getter = MethodInvoker.Create(get);
        if (property.SetMethod is { } set)
            setter = MethodInvoker.Create(set);
    }

    public string Name { get; }
    public Type Type { get; }
    public FieldInfo? Field { get; }

    /// <summary>False for a list that is filled but never replaced.</summary>
    public bool Writable => Field is not null || setter is not null;

    public object? Get(object target) => Field is not null ? Field.GetValue(target) : getter!.Invoke(target);

    public void Set(object target, object? value)
    {
        if (Field is not null)
            Field.SetValue(target, value);
        else
            setter!.Invoke(target, value);
    }

    /// <summary>
    /// A field of exactly that name, or a property whatever the case of its first letter. The nearest base
    /// class that has one wins; the engine's own fields stay its own.
    /// </summary>
    public static Member? Find(Type type, string name)
    {
        if (known.TryGetValue((type, name), out var member))
            return member;
        for (var at = type; member is null && at is not null && at != typeof(object); at = at.BaseType)
        {
            if (at.Assembly != typeof(Member).Assembly && at.GetField(name, Declared) is { } field)
                member = new Member(field);
            else if (at.GetProperty(name, Declared | BindingFlags.IgnoreCase) is { } property
                && (property.SetMethod is not null || typeof(IList).IsAssignableFrom(property.PropertyType)))
                member = new Member(property);
        }
        return known[(type, name)] = member;
    }

    public static Member Of(FieldInfo field) => new(field);
    public static Member Of(PropertyInfo property) => new(property);

    public override string ToString() => Name;
}
