/*
 * Turns a figure's JSON into a finished Rig, which Rig.Load then keeps for later callers. Read
 * goes back through Rig.Load for the figure named by "extends", so a chain of figures is completed
 * from its base upwards. Bones are settled first, because the shadow, the order and the motions'
 * ByBone tables refer to them by number. Inherited rigs are shared, so their lists and
 * dictionaries are copied before anything is laid over them.
 */
using System.Text.Json;

namespace Lanternfall.Engine;

/// <summary>
/// Reads the skeleton file of a figure and merges it into the one it extends: bones field by field, motions
/// track by track, lists of events as a whole.
/// </summary>
internal static class RigReader
{
    public static Rig Read(string file)
    {
        // The document is disposed on return, while the drawing is made later: whatever the
        // drawing needs must be copied out as strings here.
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        var root = json.RootElement;
        string name = Path.GetFileNameWithoutExtension(file), folder = Path.GetDirectoryName(file)!;
        // Looked for in the same folder; the chain of "extends" must come to an end, as each step
        // reads its base first.
        var extended = root.TryGetProperty("extends", out var other) ? Rig.Load(Path.Combine(folder, other.GetString() + ".json")) : null;

        var bones = ReadBones(root, extended);
        int Number(string bone) => Array.FindIndex(bones, b => b.Name == bone) is >= 0 and var n ? n : throw new FormatException($"{file}: there is no bone {bone}.");
        var motions = new Dictionary<string, Motion>(extended?.Motions ?? [], StringComparer.OrdinalIgnoreCase);
        Motion[] always = extended?.Always ?? [];
        // Motions called "*" add up with the inherited ones and loop unless told otherwise; a
        // motion of any other name is laid over its namesake, whatever the case of the letters.
        foreach (var motion in Fields(root, "motions"))
            if (motion.Name == "*")
                always = [.. always, ReadMotion(motion, null, loops: true)];
            else
                motions[motion.Name] = ReadMotion(motion, motions.GetValueOrDefault(motion.Name), loops: false);
        // New bones may have come: what is taken over is numbered again.
        motions = motions.ToDictionary(m => m.Key, m => Numbered(m.Value, bones), StringComparer.OrdinalIgnoreCase);
        // Without "drawing" it is the SVG named after this figure, not after the one it extends.
        // Colors aren't inherited either.
        var files = !root.TryGetProperty("drawing", out var drawing) ? [name + ".svg"]
            : drawing.ValueKind == JsonValueKind.String ? [drawing.GetString()!]
            : drawing.EnumerateArray().Select(f => f.GetString()!).ToArray();
        var colors = Fields(root, "colors").ToDictionary(c => c.Name, c => c.Value.EnumerateArray().Select(v => v.GetString()!).ToArray());

        return new Rig(name, extended, rig => new FigureDrawing(rig, files.Select(f => Path.Combine(folder, f)), colors))
        {
            Bones = bones,
            Order = InOrder(bones),
            SlotBones = Merged(extended?.SlotBones, Fields(root, "slots"), v => v.GetString()!),
            Looks = Merged(extended?.Looks, Fields(root, "looks"), v => v.GetString()),
            Guests = Merged(extended?.Guests, Fields(root, "guests"), ReadGuests),
            Motions = motions,
            Always = [.. always.Select(m => Numbered(m, bones))],
            Shadow = ReadShadow(root, extended, Number),
            Size = root.TryGetProperty("size", out var size) ? Pair(size) : extended?.Size ?? default,
        };
    }

    static RigShadow? ReadShadow(JsonElement root, Rig? extended, Func<string, int> number)
    {
        // Bones that are taken over keep their numbers.
        var shadow = extended?.Shadow;
        // Each field changes a copy, so the inherited shadow stays as it was. A file with radii
        // alone, and nothing inherited, gets its shadow at bone 0.
        foreach (var field in Fields(root, "shadow"))
        {
            shadow ??= new RigShadow(0, default);
            shadow = field.Name == "bone" ? shadow with { Bone = number(field.Value.GetString()!) } : shadow with { Radii = Pair(field.Value) };
        }
        return shadow;
    }

    /// <summary>
    /// Inherited bones come first and new ones are appended as listed: over five inherited bones,
    /// the first new one gets number 5. A known name is changed in place.
    /// </summary>
    static Bone[] ReadBones(JsonElement root, Rig? extended)
    {
        var bones = new List<Bone>(extended?.Bones ?? []);
        var own = Fields(root, "bones").ToArray();
        // Names first: legs aim at feet that are listed after them.
        foreach (var bone in own)
            if (!bones.Exists(b => b.Name == bone.Name))
                bones.Add(new Bone(bone.Name, default, -1, -1, false, null));
        // An explicit null for "parent" or "aim" gives -1 and so removes an inherited one, whereas
        // a missing field keeps it.
        int Number(string? name) => name is null ? -1 : bones.FindIndex(b => b.Name == name) is >= 0 and var n ? n : throw new FormatException($"There is no bone {name}.");
        foreach (var bone in own)
        {
            int at = Number(bone.Name);
            var before = bones[at];
            bones[at] = new Bone(bone.Name,
                bone.Value.TryGetProperty("at", out var joint) ? Pair(joint) : before.Joint,
                bone.Value.TryGetProperty("parent", out var parent) ? Number(parent.GetString()) : before.Parent,
                bone.Value.TryGetProperty("aim", out var aim) ? Number(aim.GetString()) : before.Aim,
                bone.Value.TryGetProperty("rigid", out var rigid) ? rigid.GetBoolean() : before.Rigid,
                bone.Value.TryGetProperty("drag", out var drag) ? new Drag(Pair(drag), drag[2].GetSingle()) : before.Drag);
        }
        return [.. bones];
    }

    /// <summary>
    /// Depth first: with leg 1 aiming at foot 2, and both children of 0, the result is 0, 2, 1.
    /// </summary>
    static int[] InOrder(Bone[] bones)
    {
        var order = new List<int>();
        void Add(int bone)
        {
            // Parents and aims must not form a ring: a bone is listed only after both of its own,
            // so this check wouldn't stop one.
            if (bone < 0 || order.Contains(bone))
                return;
            Add(bones[bone].Parent);
            Add(bones[bone].Aim);
            order.Add(bone);
        }
        for (int i = 0; i < bones.Length; i++)
            Add(i);
        return [.. order];
    }

    static Motion ReadMotion(JsonProperty source, Motion? old, bool loops)
    {
        var json = source.Value;
        // Length and loop come before all tracks, since a Track computes its slopes from them.
        float length = json.TryGetProperty("length", out var l) ? l.GetSingle() : old?.Length ?? 1;
        bool loop = json.TryGetProperty("loop", out var b) ? b.GetBoolean() : old?.Loop ?? loops;
        // Keys are taken in the order of the file; Track searches them by time, so they must
        // ascend, and there must be at least one.
        Track? ReadTrack(JsonElement from, string name) =>
            from.TryGetProperty(name, out var keys) ? new Track([.. keys.EnumerateArray().Select(ReadKey)], length, loop) : null;

        var bones = (old?.Bones ?? []).ToDictionary(t => t.Key, t => t.Value.In(length, loop));
        // A bone named here replaces its inherited tracks together: if only "rotate" is given, its
        // move and scale become null.
        foreach (var bone in Fields(json, "bones"))
            bones[bone.Name] = new BoneTracks(ReadTrack(bone.Value, "rotate"), ReadTrack(bone.Value, "move"), ReadTrack(bone.Value, "scale"));
        var slots = (old?.Slots ?? []).ToDictionary(t => t.Key, t => t.Value.In(length, loop));
        // Also replaced as a whole. Looks must be listed by time, because LookAt takes the last
        // entry that is due.
        foreach (var slot in Fields(json, "slots"))
            slots[slot.Name] = new SlotTracks(
                slot.Value.TryGetProperty("show", out var show) ? [.. show.EnumerateArray().Select(k => (k[0].GetSingle(), k[1].GetString()))] : null,
                ReadTrack(slot.Value, "opacity"));
        // Events at the same time keep their listed order, and an empty list silences the
        // inherited ones. ByBone stays empty until Numbered fills it.
        return new Motion
        {
            Name = source.Name,
            Length = length,
            Loop = loop,
            Opacity = ReadTrack(json, "opacity") ?? old?.Opacity?.In(length, loop),
            Bones = bones,
            Slots = slots,
            Events = json.TryGetProperty("events", out var events) ? [.. events.EnumerateArray().Select(ReadEvent).OrderBy(e => e.Time)] : old?.Events ?? [],
        };
    }

    /// <summary>
    /// Bones without tracks get null, and tracks whose name matches no bone are left out.
    /// </summary>
    static Motion Numbered(Motion motion, Bone[] bones) => motion with { ByBone = [.. bones.Select(b => motion.Bones.GetValueOrDefault(b.Name))] };

    /// <summary>Time, one or two values, and the ease of the stretch that follows.</summary>
    static Key ReadKey(JsonElement key)
    {
        int count = key.GetArrayLength();
        // Dropping the ease from the count tells one value from two: [0.5, 10, "hold"] leaves 2,
        // so Y is 0, while [0.5, 10, 20, "hold"] leaves 3 and Y is 20.
        var ease = key[count - 1].ValueKind == JsonValueKind.String ? Enum.Parse<KeyEase>(key[--count].GetString()!, ignoreCase: true) : KeyEase.Curve;
        return new Key(key[0].GetSingle(), new Vector2(key[1].GetSingle(), count > 2 ? key[2].GetSingle() : 0), ease);
    }

    static MotionEvent ReadEvent(JsonElement e) =>
        new(e[0].GetSingle(), new FigureEvent(e[1].GetString()!, e.GetArrayLength() > 2 ? e[2].GetString()! : ""));

    static Guests ReadGuests(JsonElement json) => new(
        json.GetProperty("bone").GetString()!, json.GetProperty("joint").GetString()!,
        [.. json.GetProperty("figures").EnumerateArray().Select(f => f.GetString()!)],
        Fields(json, "motions").ToDictionary(m => m.Name, m => m.Value.GetString()!));

    /// <summary>
    /// An own entry replaces the inherited one entirely, and a null value is stored rather than
    /// removing the name.
    /// </summary>
    static Dictionary<string, T> Merged<T>(Dictionary<string, T>? old, IEnumerable<JsonProperty> own, Func<JsonElement, T> value)
    {
        var all = new Dictionary<string, T>(old ?? []);
        foreach (var field in own)
            all[field.Name] = value(field.Value);
        return all;
    }

    /// <summary>
    /// A missing section counts as empty, so callers needn't check; one that is present must be an
    /// object.
    /// </summary>
    static IEnumerable<JsonProperty> Fields(JsonElement from, string name) =>
        from.TryGetProperty(name, out var fields) ? fields.EnumerateObject() : Enumerable.Empty<JsonProperty>();

    static Vector2 Pair(JsonElement json) => new(json[0].GetSingle(), json[1].GetSingle());
}
