using System.Globalization;
using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>
/// Reads single values from text. Numbers of a vector are parted by blanks, vectors in a list or pair by commas.
/// </summary>
internal static class ValueReader
{
    static readonly CultureInfo plain = CultureInfo.InvariantCulture;

    /// <exception cref="FormatException">Says what was expected.</exception>
    public static object? Read(Type type, string text, Theme theme)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return text is "" or "null" ? null : Read(inner, text, theme);
        if (type == typeof(string))
            return text;
        if (type == typeof(bool))
            return bool.TryParse(text, out bool yes) ? yes : throw new FormatException($"\"{text}\" is neither true nor false");
        if (type.IsEnum)
            return Enum.TryParse(type, text.Replace(' ', ','), ignoreCase: true, out var value) ? value
                : throw new FormatException($"{type.Name} has no \"{text}\"");
        if (type == typeof(float))
            return Number(text);
        if (type == typeof(Color))
            return theme.Color(text);
        if (type == typeof(Vector2))
            return Numbers(text, 2) is var two ? new Vector2(two[0], two[1]) : default;
        if (type == typeof(Vector3))
            return Vector(text);
        if (type == typeof(Vector4))
            return Numbers(text, 4) is var four ? new Vector4(four[0], four[1], four[2], four[3]) : default;
        if (type == typeof(Margins))
            return Margins(text);
        if (type == typeof(BigInteger))
            return BigInteger.TryParse(text, NumberStyles.Integer, plain, out var big) ? big : throw new FormatException($"\"{text}\" is no whole number");
        if (type.IsPrimitive)
            return Primitive(type, text);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ValueTuple<,>))
            return Pair(type, text, theme);
        // What is found by path: sounds, materials, templates and the like.
        if (type.GetMethod("Load", BindingFlags.Public | BindingFlags.Static, [typeof(string)]) is { } load)
            return text is "" or "none" ? null : load.Invoke(null, [text]) ?? throw new FormatException($"there is no {type.Name} \"{text}\"");
        if (type.GetConstructor([typeof(string)]) is { } byPath)
            return byPath.Invoke([text]);
        throw new FormatException($"a {type.Name} can't be written as text");
    }

    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, plain, out float number) ? number : throw new FormatException($"\"{text}\" is no number");

    static object Primitive(Type type, string text)
    {
        try
        {
            return Convert.ChangeType(text, type, plain);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            throw new FormatException($"\"{text}\" is no {type.Name}");
        }
    }

    /// <summary>Two or three numbers, the missing one 0; a single one counts for all directions.</summary>
    public static Vector3 Vector(string text)
    {
        var numbers = Numbers(text, 0);
        if (numbers.Length is 0 or > 3)
            throw new FormatException($"\"{text}\" is no vector: write up to three numbers");
        return numbers.Length == 1 ? new Vector3(numbers[0]) : new Vector3(numbers[0], numbers[1], numbers.ElementAtOrDefault(2));
    }

    /// <summary>One number for all directions, or one each.</summary>
    public static Vector3 Scale(string text) =>
        Numbers(text, 0) switch
        {
            [var all] => new Vector3(all),
            [var x, var y] => new Vector3(x, y, 1),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => throw new FormatException($"\"{text}\" is no scale: write one to three numbers"),
        };

    /// <summary>Left, top, right, bottom; one number for all edges, two for the sides and for top and bottom.</summary>
    static Margins Margins(string text) =>
        Numbers(text, 0) switch
        {
            [var all] => new Margins(all, all, all, all),
            [var sides, var ends] => new Margins(sides, ends, sides, ends),
            [var left, var top, var right, var bottom] => new Margins(left, top, right, bottom),
            _ => throw new FormatException($"\"{text}\" are no margins: write 1, 2 or 4 numbers"),
        };

    static float[] Numbers(string text, int count)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (count > 0 && parts.Length != count)
            throw new FormatException($"\"{text}\" should have {count} numbers");
        return Array.ConvertAll(parts, Number);
    }

    static object Pair(Type type, string text, Theme theme)
    {
        var types = type.GetGenericArguments();
        var parts = Split(text, types[0]);
        if (parts.Length != 2)
            throw new FormatException($"\"{text}\" should be two values");
        return Activator.CreateInstance(type, Read(types[0], parts[0], theme), Read(types[1], parts[1], theme))!;
    }

    /// <summary>The entries of a list: at commas, or at blanks when no entry needs them itself; texts at "|" if there is one.</summary>
    public static string[] Split(string text, Type element)
    {
        bool severalWords = element == typeof(Vector2) || element == typeof(Vector3) || element == typeof(Vector4) || element == typeof(Margins);
        char at = element == typeof(string) && text.Contains('|') ? '|' : severalWords || text.Contains(',') ? ',' : ' ';
        return text.Split(at, StringSplitOptions.TrimEntries | (at == ' ' ? StringSplitOptions.RemoveEmptyEntries : 0));
    }

    /// <summary>What a list or array holds; null for any other type.</summary>
    public static Type? ElementOf(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;
}
