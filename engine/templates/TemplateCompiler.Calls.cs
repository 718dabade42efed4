using System.Reflection;

namespace Lanternfall.Engine;

internal sealed partial class TemplateCompiler
{
    /// <summary>
    /// "Method", "Method(1, Gold, #id)" or "#id.Method()": on the nearest component that has the method with
    /// such arguments, the element's own first.
    /// </summary>
    CallValue ReadCall(string text, TemplateNode node, TemplateMarks marks)
    {
        int open = text.IndexOf('(');
        if (open >= 0 && !text.EndsWith(')'))
            throw new FormatException($"\"{text}\" has no closing bracket");
        string name = (open < 0 ? text : text[..open]).Trim();
        string[] arguments = open < 0 ? [] : SplitOutside(text[(open + 1)..^1], ',');
        IEnumerable<TemplateNode> places = Reach(node);
        if (name.LastIndexOf('.') is >= 0 and var dot)
        {
            places = [Marked(name[..dot], node, marks)];
            name = name[(dot + 1)..];
        }
        string? refused = null;
        foreach (var place in places)
            foreach (var (slot, type) in place.Parts)
                foreach (var method in Methods(type, name, arguments.Length))
                    try
                    {
                        var parameters = method.GetParameters();
                        var values = parameters.Select((p, i) => i < arguments.Length
                            ? ReadArgument(p.ParameterType, arguments[i], node, marks)
                            : new SharedValue(p.DefaultValue));
                        return new CallValue(new SlotValue(slot), method, [.. values]);
                    }
                    catch (FormatException fault)
                    {
                        refused = $"{type.Name}.{name}: {fault.Message}";
                    }
        throw refused is null
            ? new UnboundException($"no component here or above has a method {name} with {arguments.Length} arguments")
            : new FormatException(refused);
    }

    /// <summary>The method may stand in the template around this one.</summary>
    sealed class UnboundException(string message) : FormatException(message);

    TemplateValue ReadArgument(Type type, string text, TemplateNode node, TemplateMarks marks)
    {
        if (text.Length > 1 && text[0] == '\'' && text[^1] == '\'')
            text = text[1..^1];
        else if (type == typeof(object) && text.StartsWith('#'))
            return new SlotValue(Marked(text, node, marks).Object);
        else if (text == "null" && !type.IsValueType)
            return new SharedValue(null);
        return Read(type, text, node, marks);
    }

    /// <summary>Methods that take that many arguments, those without further optional ones first.</summary>
    static IEnumerable<MethodInfo> Methods(Type type, string name, int arguments)
    {
        var found = new List<MethodInfo>();
        for (Type? at = type; at is not null && at != typeof(object); at = at.BaseType)
            foreach (var method in at.GetMethods(Member.Declared))
                if (method.Name == name && method.GetParameters() is var parameters && parameters.Length >= arguments
                    && parameters.Skip(arguments).All(p => p.IsOptional))
                    found.Add(method);
        return found.OrderBy(m => m.GetParameters().Length);
    }

    /// <summary>Parts between separators that stand neither in brackets nor in quotes; empty ones are left out.</summary>
    static string[] SplitOutside(string text, char separator)
    {
        var parts = new List<string>();
        int from = 0, depth = 0;
        bool quoted = false;
        for (int i = 0; i <= text.Length; i++)
        {
            char c = i < text.Length ? text[i] : separator;
            if (c == '\'')
                quoted = !quoted;
            else if (c is '(' or ')' && !quoted)
                depth += c == '(' ? 1 : -1;
            if (i < text.Length && (c != separator || quoted || depth > 0))
                continue;
            if (text[from..i].Trim() is { Length: > 0 } part)
                parts.Add(part);
            from = i + 1;
        }
        return [.. parts];
    }
}
