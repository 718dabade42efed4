/*
 * Holds the rows of one region in memory and writes them out as JSON. Reflection finds the row
 * types by their SheetAttribute once, and each Tables then keeps a dictionary by ID for every
 * type. Add, All and Get pick the sheet by their type argument, while Save groups the sheets by
 * file and turns the public fields of a row into columns. The texts travel along, but Save leaves
 * them out.
 */
using System.Reflection;

namespace Lanternfall.Content;

/// <summary>The tables of one region: rows by sheet, in the order in which they were added.</summary>
sealed class Tables(bool global, Texts texts)
{
    /// <summary>
    /// Ordinal sorting keeps files and sheets in the same order on every machine.
    /// </summary>
    static readonly Type[] rowTypes =
    [
        .. typeof(Row).Assembly.GetTypes()
            .Where(type => type.IsDefined(typeof(SheetAttribute)))
            .OrderBy(type => SheetOf(type).File, StringComparer.Ordinal)
            .ThenBy(type => SheetOf(type).Name, StringComparer.Ordinal),
    ];

    readonly Dictionary<Type, Dictionary<int, Row>> sheets = rowTypes.ToDictionary(type => type, _ => new Dictionary<int, Row>());

    /// <summary>The Global region has a file set of its own; all others share the plain one.</summary>
    public bool Global => global;

    public Texts Texts => texts;

    /// <summary>Rows without an id get the next number of their sheet.</summary>
    public T Add<T>(T row) where T : Row
    {
        // The static type picks the sheet, so T has to be the row's own class, not a base of it.
        var sheet = sheets[typeof(T)];
        // The number comes from the count, not the highest ID: if the sheet holds only ID 2, the
        // next row without one also gets 2 and is refused below.
        if (row.ID == 0)
            row.ID = sheet.Count + 1;
        if (!sheet.TryAdd(row.ID, row))
            throw new ContentFault($"{typeof(T).Name} {row.ID} is there twice");
        return row;
    }

    /// <summary>
    /// A lazy view: adding to the same sheet while looping over it throws.
    /// </summary>
    public IEnumerable<T> All<T>() where T : Row => sheets[typeof(T)].Values.Cast<T>();

    public T Get<T>(int id) where T : Row => (T)sheets[typeof(T)][id];

    public void Save(string folder)
    {
        foreach (var file in rowTypes.GroupBy(type => SheetOf(type).File))
            TableFile.Save(
                Path.Combine(folder, (global ? "GB_" : "") + file.Key + ".json"),
                file.Select(type => (SheetOf(type).Name, sheets[type].Values.Select(Columns))));
    }

    static SheetAttribute SheetOf(Type rowType) => rowType.GetCustomAttribute<SheetAttribute>()!;

    static IEnumerable<(string, object?)> Columns(Row row)
    {
        yield return (nameof(Row.ID), row.ID);
        foreach (var field in FieldsOf(row.GetType()).Where(field => field.Name != nameof(Row.ID)))
            if (field.GetCustomAttribute<LinesAttribute>() is { } lines)
                foreach (var column in Numbered(field, (Array)field.GetValue(row)!, lines.Count))
                    yield return column;
            else
                yield return (field.Name, field.GetValue(row));
    }

    /// <summary>
    /// Short arrays are filled up with default values, so all rows of a sheet get the same columns:
    /// one entry with room for three still gives _1, _2 and _3. The array may be empty but not
    /// null.
    /// </summary>
    static IEnumerable<(string, object?)> Numbered(FieldInfo field, Array values, int count)
    {
        if (values.Length > count)
            throw new ContentFault($"{field.Name} has room for {count} entries, not {values.Length}");
        var type = field.FieldType.GetElementType()!;
        for (var i = 0; i < count; i++)
        {
            var value = i < values.Length ? values.GetValue(i) : Activator.CreateInstance(type);
            if (type.IsPrimitive)
                yield return ($"{field.Name}_{i + 1}", value);
            else
                foreach (var part in FieldsOf(type))
                    yield return ($"{field.Name}_{i + 1}_{part.Name}", part.GetValue(value));
        }
    }

    /// <summary>
    /// Reflection promises no order, but metadata tokens follow the declaration, so moving a field
    /// moves its column.
    /// </summary>
    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken);
}
