using System.Collections.Concurrent;

namespace Lanternfall.Engine;

/// <param name="Joint">In the drawing.</param>
/// <param name="Parent">A lower number, or -1.</param>
/// <param name="Aim">The bone at whose joint this one always ends, or -1.</param>
/// <param name="Rigid">Takes the parent's place and turn but not its scale.</param>
/// <param name="Drag">A tip that trails behind.</param>
internal sealed record Bone(string Name, Vector2 Joint, int Parent, int Aim, bool Rigid, Drag? Drag);

internal sealed record Drag(Vector2 Tip, float Seconds);

/// <summary>Other figures drawn inside this one: which motion they play for which of ours.</summary>
internal sealed record Guests(string Bone, string Joint, string[] Figures, Dictionary<string, string> Motions);

internal sealed record RigShadow(int Bone, Vector2 Radii);

/// <summary>The skeleton of a figure with its motions, complete with all that it takes over from the one it extends.</summary>
internal sealed class Rig
{
    static readonly ConcurrentDictionary<string, Rig> read = new(StringComparer.Ordinal);

    public static void Forget() => read.Clear();

    readonly Lazy<FigureDrawing> drawing;

    public Rig(string name, Rig? extended, Func<Rig, FigureDrawing> drawing)
    {
        Name = name;
        Extended = extended;
        this.drawing = new Lazy<FigureDrawing>(() => drawing(this));
    }

    public string Name { get; }
    public Rig? Extended { get; }

    /// <summary>Parents before children; the joint of the first is the ground point.</summary>
    public required Bone[] Bones { get; init; }

    /// <summary>The bones in an order in which each comes after its parent and the one it aims at.</summary>
    public required int[] Order { get; init; }

    /// <summary>Which bone carries a slot, where the names differ.</summary>
    public required Dictionary<string, string> SlotBones { get; init; }
    public required Dictionary<string, string?> Looks { get; init; }
    public required Dictionary<string, Guests> Guests { get; init; }
    public required Dictionary<string, Motion> Motions { get; init; }

    /// <summary>Always on, on a clock of their own.</summary>
    public required Motion[] Always { get; init; }
    public required RigShadow? Shadow { get; init; }

    /// <summary>Half the width and the height over the ground of what is seen at rest.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Read only when somebody looks.</summary>
    public FigureDrawing Drawing => drawing.Value;

    public Vector2 Ground => Bones[0].Joint;

    /// <summary>-1 for none. Asked for riders in every picture: a search with a closure would leave garbage.</summary>
    public int BoneNumber(string name)
    {
        for (int i = 0; i < Bones.Length; i++)
            if (Bones[i].Name == name)
                return i;
        return -1;
    }

    /// <summary>
    /// The figure of a path such as "Skeleton/Monster/X/X_SkeletonData": its last part without the ending,
    /// in lower case. Null when there is none.
    /// </summary>
    public static Rig? Find(string data, Resources resources)
    {
        string name = data[(data.LastIndexOf('/') + 1)..];
        if (name.EndsWith("_SkeletonData", StringComparison.OrdinalIgnoreCase))
            name = name[..^"_SkeletonData".Length];
        name = name.ToLowerInvariant();
        return name.Length > 0 && resources.FindFile($"figures/{name}.json") is { } file ? Load(file) : null;
    }

    public static Rig Load(string file) => read.TryGetValue(file, out var rig) ? rig : read.GetOrAdd(file, RigReader.Read(file));
}
