using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>What the tags and the composing attributes of templates stand for.</summary>
internal static class Vocabulary
{
    /// <summary>Elements that are scene objects, with the components they bring.</summary>
    public static readonly Dictionary<string, Type[]> Objects = new()
    {
        ["Object"] = [],
        ["Group"] = [typeof(Group)],
        ["Label"] = [typeof(Label)],
        ["Sprite"] = [typeof(Sprite)],
        ["Box"] = [typeof(Box)],
        ["Button"] = [typeof(Sprite), typeof(Button)],
        ["Touch"] = [typeof(Group), typeof(TouchArea)],
        ["Panel"] = [typeof(Panel), typeof(Group)],
        ["Popup"] = [typeof(Panel), typeof(Sprite)],
        ["Grid"] = [typeof(Grid), typeof(Group)],
        ["Table"] = [typeof(Table), typeof(Group)],
        ["Scroll"] = [typeof(ScrollView), typeof(Panel), typeof(Group)],
        ["ScrollBar"] = [typeof(ScrollBar)],
        ["Bar"] = [typeof(ProgressBar)],
        ["Input"] = [typeof(TextInput)],
        ["Screen"] = [typeof(ScreenRoot), typeof(Panel)],
        ["Figure"] = [typeof(Figure)],
        ["Camera"] = [typeof(Camera)],
    };

    /// <summary>Elements that are components of the object around them.</summary>
    public static readonly Dictionary<string, Type> Parts = new()
    {
        ["Tween"] = typeof(Tween),
        ["Collider"] = typeof(BoxCollider),
        ["Sphere"] = typeof(SphereCollider),
        ["Sound"] = typeof(SoundSource),
        ["Particles"] = typeof(Particles),
        ["Typewriter"] = typeof(Typewriter),
    };

    /// <summary>Elements that are entries of a list: of a component, which is added when missing, or of the entry around them.</summary>
    public static readonly Dictionary<(Type? Around, string Tag), (Type Owner, string List)> Entries = new()
    {
        [(null, "Clip")] = (typeof(Animator), nameof(Animator.Timelines)),
        [(typeof(Clip), "Tween")] = (typeof(Clip), nameof(Clip.Tweens)),
        [(typeof(Clip), "Call")] = (typeof(Clip), nameof(Clip.Calls)),
    };

    /// <summary>Attributes that bring a component of their own.</summary>
    public static readonly Dictionary<string, (Type Component, string Member)> Composing = new()
    {
        ["left"] = (typeof(Anchor), nameof(Anchor.Left)),
        ["top"] = (typeof(Anchor), nameof(Anchor.Top)),
        ["right"] = (typeof(Anchor), nameof(Anchor.Right)),
        ["bottom"] = (typeof(Anchor), nameof(Anchor.Bottom)),
        ["margin"] = (typeof(Anchor), nameof(Anchor.Margin)),
        ["shift"] = (typeof(Anchor), nameof(Anchor.Shift)),
        ["layout"] = (typeof(Stack), nameof(Stack.Direction)),
        ["onBack"] = (typeof(BackKey), nameof(BackKey.OnBack)),
    };

    /// <summary>Attributes that mean the object itself, not one of its components.</summary>
    public static readonly HashSet<string> OfTheObject =
        ["name", "id", "component", "style", "wires", "at", "turn", "scale", "layer", "active"];

    static Dictionary<string, Type> components = [];
    static int assembliesSeen;

    /// <summary>A component type by its plain name, from the engine and all assemblies that build on it.</summary>
    public static Type? Component(string name)
    {
        if (!components.TryGetValue(name, out var type) && Refresh())
            components.TryGetValue(name, out type);
        return type;
    }

    /// <summary>False when no assembly has come since the last time.</summary>
    static bool Refresh()
    {
        var engine = typeof(Vocabulary).Assembly.GetName();
        // The game's assembly may not have been touched yet when its first template is read.
        foreach (var name in Assembly.GetEntryAssembly()?.GetReferencedAssemblies() ?? [])
            if (name.Name!.StartsWith("Lanternfall", StringComparison.Ordinal))
                Assembly.Load(name);
        var assemblies = AppDomain.CurrentDomain.GetAssemblies();
        if (assemblies.Length == assembliesSeen)
            return false;
        assembliesSeen = assemblies.Length;
        var found = new Dictionary<string, Type>();
        foreach (var assembly in assemblies)
            if (assembly.GetName().Name == engine.Name || assembly.GetReferencedAssemblies().Any(a => a.Name == engine.Name))
                foreach (var type in assembly.GetTypes())
                    if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters)
                        found[type.Name] = type;
        components = found;
        return true;
    }
}
