using System.Reflection;

namespace Lanternfall.Gallery;

/// <summary>
/// One widget, popup or unit alone, in the states that are hard to reach in play. Found by its class name:
/// <c>./shot NAME</c> draws it, <c>./play --gallery NAME</c> opens it with its steps as buttons, and the
/// tests run the same steps without a window.
/// </summary>
public abstract class GalleryScene
{
    readonly List<GalleryStep> steps = [];

    /// <summary>All scenes by class name.</summary>
    public static IReadOnlyList<Type> All { get; } =
        [.. Assembly.GetExecutingAssembly().GetTypes().Where(t => t.IsSubclassOf(typeof(GalleryScene)) && !t.IsAbstract).OrderBy(t => t.Name, StringComparer.Ordinal)];

    public static Type? Find(string name) => All.FirstOrDefault(t => t.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    internal static GalleryScene Make(string name) => (GalleryScene)Activator.CreateInstance(Find(name)!, nonPublic: true)!;

    /// <summary>What the start options ask of the scene.</summary>
    public static string With { get; set; } = "";

    /// <summary>The whole screen: widgets go below it. Things of the world stand beside it.</summary>
    public SceneObject Screen { get; private set; }

    public IReadOnlyList<GalleryStep> Steps => steps;

    /// <summary>False where texts are too long on purpose.</summary>
    public virtual bool FitsItsTexts => true;

    protected abstract void Build();

    /// <summary>Something that happens on the scene after all that was said before.</summary>
    protected void Step(string name, Action action) => steps.Add(new GalleryStep(name, action));

    /// <summary>Must hold after the steps before it.</summary>
    protected void Check(string name, Func<bool> holds) => steps.Add(new GalleryStep(name, null, holds));

    /// <summary>Lets the game run for that many seconds.</summary>
    protected void Pause(float seconds) => steps.Add(new GalleryStep("", null, null, seconds));

    /// <summary>A template on the screen, by its path or by its file name alone.</summary>
    /// <exception cref="InvalidDataException">Nothing of that kind can be opened; the log tells the faults of the template.</exception>
    protected T Open<T>(string template, SceneObject? parent = null) where T : class
    {
        string path = Templates.Exists(template) ? template : Templates.Find(template)
            ?? throw new InvalidDataException($"There is no template {template}.");
        var thing = Templates.Create(path, parent is null ? Screen : parent);
        return (thing == null ? null : thing.GetComponent<T>())
            ?? throw new InvalidDataException($"{path}.xml gives no {typeof(T).Name}.");
    }

    /// <summary>Elements written like those of a template.</summary>
    protected SceneObject Show(string xml) => Templates.CreateFrom(xml, GetType().Name, Screen);

    internal void Start()
    {
        Fonts.Han = SystemLanguages.HanOf(SystemLanguages.OfDevice);
        Screen = new SceneObject("Screen");
        Screen.AddComponent<ScreenRoot>();
        Screen.AddComponent<Panel>();
        Build();
    }
}

/// <summary>Does something, asks whether something holds, or only lets time pass.</summary>
public sealed record GalleryStep(string Name, Action? Action, Func<bool>? Holds = null, float Seconds = 0.1f);
