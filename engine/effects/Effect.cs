/*
 * Turns effects.json into effects that can be looked up by name, and gives the dust colour of a
 * scenery. Each lookup goes through In, which finds the file and parses it whole on first use; the
 * result is then shared by all callers under the file's path. ReadAll resolves the palettes first,
 * since Read hands their colours on to the emitters and the echo.
 */
using System.Collections.Concurrent;
using System.Text.Json;

namespace Lanternfall.Engine;

/// <summary>Shakes the picture by so many screen units.</summary>
internal readonly record struct FieldShake(float Reach, float Length, float Start);

/// <summary>Darkens what is behind the figures.</summary>
internal readonly record struct FieldDim(Color Color, float Alpha, float Length);

/// <summary>Copies that a figure leaves behind, so many screen units apart.</summary>
internal readonly record struct FigureEcho(int Count, float Distance, float Alpha, Color Color, float Length);

/// <summary>A playable effect of effects.json. Times are seconds.</summary>
internal sealed class Effect
{
    /// <summary>All that effects.json holds.</summary>
    /// <param name="Dust">Its colour in each scenery.</param>
    sealed record Book(Dictionary<string, Effect> Effects, Dictionary<string, Color> Dust);

    /// <summary>
    /// Keyed by path, so a different file found later gets its own entry. Threads that ask at once
    /// may both parse, but only one result is kept.
    /// </summary>
    static readonly ConcurrentDictionary<string, Book> read = new();

    /// <summary>
    /// The next lookup parses the file again; effects already handed out stay as they were.
    /// </summary>
    public static void Forget() => read.Clear();

    /// <summary>
    /// Null without a file, which the lookups turn into no effect, no names or white. A parse that
    /// throws stores nothing, so the next call tries again.
    /// </summary>
    static Book? In(Resources resources) => resources.FindFile("effects/effects.json") is { } file ? read.GetOrAdd(file, ReadAll) : null;

    public required Emitter[] Emitters { get; init; }
    public float Length { get; init; }

    /// <summary>How long the figures that take part freeze, in the picture only.</summary>
    public float Hold { get; init; }
    public FieldShake? Shake { get; init; }
    public FieldDim? Dim { get; init; }
    public FigureEcho? Echo { get; init; }

    public static Effect? Find(string name, Resources resources) => In(resources)?.Effects.GetValueOrDefault(name);

    public static IEnumerable<string> Names(Resources resources) => In(resources)?.Effects.Keys.AsEnumerable() ?? [];

    public static Color DustOf(string scenery, Resources resources) => In(resources)?.Dust.TryGetValue(scenery, out var color) == true ? color : Color.White;

    static Book ReadAll(string file)
    {
        // Everything must be copied out before this is disposed, hence ToDictionary and ToArray
        // instead of lazy queries.
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        var palettes = json.RootElement.GetProperty("palettes").EnumerateObject()
            .ToDictionary(p => p.Name, p => p.Value.EnumerateArray().Select(c => Color.Parse(c.GetString()!)).ToArray());
        // Names that differ only in case count as duplicates and throw; palette names are matched
        // exactly.
        return new Book(
            json.RootElement.GetProperty("effects").EnumerateObject()
                .ToDictionary(e => e.Name, e => Read(e.Value, palettes[e.Value.GetProperty("palette").GetString()!]), StringComparer.OrdinalIgnoreCase),
            json.RootElement.GetProperty("ground").EnumerateObject().ToDictionary(g => g.Name, g => Color.Parse(g.Value.GetString()!), StringComparer.OrdinalIgnoreCase));
    }

    static Effect Read(JsonElement json, Color[] palette)
    {
        // A missing field gives null, so Hold falls back to 0.
        T? Optional<T>(string name, Func<JsonElement, T> value) where T : struct => json.TryGetProperty(name, out var field) ? value(field) : null;
        // Milliseconds in the file: 250 becomes 0.25. The echo lasts this long too.
        float length = json.GetProperty("length").GetSingle() / 1000;
        return new Effect
        {
            Length = length,
            Emitters = [.. json.GetProperty("emitters").EnumerateArray().Select(e => Emitter.Read(e, palette))],
            Hold = Optional("hold", h => h.GetSingle() / 1000) ?? 0,
            Shake = Optional("shake", s => new FieldShake(s[0].GetSingle(), s[1].GetSingle() / 1000, s.GetArrayLength() > 2 ? s[2].GetSingle() / 1000 : 0)),
            Dim = Optional("dim", d => new FieldDim(Color.Parse(d[0].GetString()!), d[1].GetSingle(), d[2].GetSingle() / 1000)),
            Echo = Optional("echo", e => new FigureEcho(e[0].GetInt32(), e[1].GetSingle(), e[2].GetSingle(), palette[0], length)),
        };
    }
}
