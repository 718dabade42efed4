using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>A value of a template, as each new instance gets it.</summary>
internal abstract class TemplateValue
{
    /// <param name="made">All objects, components and records of the instance by slot.</param>
    public abstract object? For(object[] made);
}

/// <summary>The same value in every instance.</summary>
internal sealed class SharedValue(object? value) : TemplateValue
{
    public override object? For(object[] made) => value;
}

/// <summary>An object, component or record of the same instance.</summary>
internal sealed class SlotValue(int slot) : TemplateValue
{
    public override object? For(object[] made) => made[slot];
}

/// <summary>A list or array of the instance's own.</summary>
internal sealed class ListValue(Type type, Type element, TemplateValue?[] entries) : TemplateValue
{
    public override object For(object[] made)
    {
        var array = Array.CreateInstance(element, entries.Length);
        for (int i = 0; i < entries.Length; i++)
            if (entries[i] is { } entry)
                array.SetValue(entry.For(made), i);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }
}

internal sealed class CallValue(TemplateValue target, MethodInfo method, TemplateValue[] arguments) : TemplateValue
{
    public override EventCall For(object[] made)
    {
        var values = arguments.Length == 0 ? [] : new object?[arguments.Length];
        for (int i = 0; i < values.Length; i++)
            values[i] = arguments[i].For(made);
        return new EventCall(target.For(made)!, method, values);
    }
}
