using System.Text.Json;

namespace Lanternfall.Engine;

/// <summary>Least and most of a value that each particle draws for itself.</summary>
internal readonly record struct Span(float From, float To)
{
    public float At(float share) => From + (To - From) * share;
}

/// <summary>
/// Particles of one kind within an effect, as effects.json describes them. Lengths are screen units, y down;
/// times are seconds; angles are degrees, 0 forward, -90 up.
/// </summary>
internal sealed class Emitter
{
    public required string Sprite;
    public int Count;
    public float Start, Over;
    public Span Life, Size, Speed, Out, Turn, Spin, Flip, Arc, Row;
    public string At = "body";
    public Vector2 Shift, Box;
    public float Drag, Gravity, OutFlat = 1, Fan, Flat = 1;

    /// <summary>Share of the speed kept at a bounce on the ground; below 0 for things that fall through.</summary>
    public float Bounce = -1;

    /// <summary>Seconds after birth at which the flight home starts, and its length; 0 for none.</summary>
    public Vector2 Home;
    public bool Along, Rises, Hangs, Behind, Glows, Mixed;
    public Vector2[] Scale = [new(0, 1), new(1, 1)], Alpha = [new(0, 1), new(1, 1)];

    /// <summary>Steps over the life; null is the colour of the ground.</summary>
    public Color?[] Colors = [];

    /// <summary>The sprite several times from back to front: size and colour.</summary>
    public (float Size, Color? Color)[] Stack = [];

    /// <summary>Where in its box, row or arc a particle is born: 0 to 1, one after the other, or here and there.</summary>
    public float ShareOf(int index) => Mixed ? (index + 0.5f) * 0.618f % 1 : (index + 0.5f) / Count;

    /// <summary>Largest width a particle ever has.</summary>
    public float Largest => largest ??= MathF.Max(Size.From, Size.To) * Scale.Max(p => p.Y);

    float? largest;

    public static Emitter Read(JsonElement json, Color[] palette)
    {
        Color? ReadColor(JsonElement c) => c.ValueKind == JsonValueKind.Number ? palette[c.GetInt32()] : c.GetString() == "ground" ? null : Color.Parse(c.GetString()!);
        var emitter = new Emitter { Sprite = json.GetProperty("sprite").GetString()! };
        foreach (var field in json.EnumerateObject())
        {
            var value = field.Value;
            Span Pair(float factor = 1) => new(value[0].GetSingle() * factor, value[1].GetSingle() * factor);
            Vector2 Point() => new(value[0].GetSingle(), value[1].GetSingle());
            Vector2[] Points() => [.. value.EnumerateArray().Select(p => new Vector2(p[0].GetSingle(), p[1].GetSingle()))];
            switch (field.Name)
            {
                case "sprite": break;
                case "n": emitter.Count = value.GetInt32(); break;
                case "t": emitter.Start = value.GetSingle() / 1000; break;
                case "over": emitter.Over = value.GetSingle() / 1000; break;
                case "life": emitter.Life = Pair(0.001f); break;
                case "size": emitter.Size = Pair(); break;
                case "at": emitter.At = value.GetString()!; break;
                case "shift": emitter.Shift = Point(); break;
                case "box": emitter.Box = Point(); break;
                case "dir": emitter.Arc = Pair(); break;
                case "speed": emitter.Speed = Pair(); break;
                case "out": emitter.Out = Pair(); break;
                case "outflat": emitter.OutFlat = value.GetSingle(); break;
                case "drag": emitter.Drag = value.GetSingle(); break;
                case "gravity": emitter.Gravity = value.GetSingle(); break;
                case "floor": emitter.Bounce = value.GetSingle(); break;
                case "home": emitter.Home = Point() / 1000; break;
                case "turn": emitter.Turn = Pair(); break;
                case "spin": emitter.Spin = Pair(); break;
                case "along": emitter.Along = value.GetBoolean(); break;
                case "flip": emitter.Flip = Pair(); break;
                case "row": emitter.Row = Pair(); break;
                case "fan": emitter.Fan = value.GetSingle(); break;
                case "scale": emitter.Scale = Points(); break;
                case "alpha": emitter.Alpha = Points(); break;
                case "colour": emitter.Colors = [.. value.EnumerateArray().Select(ReadColor)]; break;
                case "stack": emitter.Stack = [.. value.EnumerateArray().Select(s => (s[0].GetSingle(), ReadColor(s[1])))]; break;
                case "flat": emitter.Flat = value.GetSingle(); break;
                case "rise": emitter.Rises = value.GetBoolean(); break;
                case "hang": emitter.Hangs = value.GetBoolean(); break;
                case "behind": emitter.Behind = value.GetBoolean(); break;
                case "mixed": emitter.Mixed = value.GetBoolean(); break;
                case "add": emitter.Glows = value.GetBoolean(); break;
                default: throw new FormatException($"An emitter has no field \"{field.Name}\".");
            }
        }
        return emitter;
    }
}
