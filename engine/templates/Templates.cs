namespace Lanternfall.Engine;

/// <summary>
/// Makes scene objects from XML files below the resources: "Prefebs/UI/x" is the file Prefebs/UI/x.xml.
/// </summary>
public static class Templates
{
    static TemplateLibrary Library => Host.Current.Templates;

    public static bool Exists(string path) => Host.Current.Resources.FindFile(path + ".xml") is not null;

    /// <summary>
    /// A new object as the last child of <paramref name="parent"/>, named after its file; null, with a line
    /// in the log, when there is no such template.
    /// </summary>
    public static SceneObject? Create(string path, SceneObject? parent = null) => Library.Find(path)?.Build(parent);

    /// <summary>A new object from elements written in code: for galleries, tests and lists that only code knows.</summary>
    /// <param name="name">What the object and messages about it are called.</param>
    public static SceneObject CreateFrom(string xml, string name, SceneObject? parent = null)
    {
        var faults = new List<TemplateFault>();
        var plan = Library.CompileText(xml, name, faults);
        foreach (var fault in faults)
            Log.Error(fault.ToString());
        return plan.Build(parent)!;
    }

    /// <summary>The path of the first template with that file name.</summary>
    public static string? Find(string fileName) => AllPaths().FirstOrDefault(p => p.EndsWith("/" + fileName, StringComparison.Ordinal));

    static IEnumerable<string> AllPaths() =>
        from folder in Host.Current.Resources.Folders
        from part in new[] { "Prefebs", "Scenes", "Gallery" }
        where Directory.Exists(Path.Combine(folder, part))
        from file in Directory.EnumerateFiles(Path.Combine(folder, part), "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        select Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');

    /// <summary>
    /// A copy of a live object with everything below it; references inside the tree point into the copy.
    /// Components of the game take along their public fields and those that their template has set; what
    /// else they have learnt since stays behind.
    /// </summary>
    public static SceneObject Copy(SceneObject source, SceneObject? parent = null) => LiveCopy.Of(source, parent);

    /// <summary>All faults of a template, needed fields that nothing fills included.</summary>
    public static IReadOnlyList<TemplateFault> Check(string path)
    {
        var faults = new List<TemplateFault>();
        if (Library.Compile(path, faults, strict: true) is null && faults.Count == 0)
            faults.Add(new TemplateFault(path, 0, "", "there is no such template"));
        return faults;
    }

    /// <summary>
    /// The faults of all templates and scenes. A name without a field is none in a template that others
    /// use: it is judged where it is placed.
    /// </summary>
    public static IReadOnlyList<TemplateFault> CheckAll()
    {
        var found = AllPaths().Distinct().ToDictionary(path => path, Check);
        return [.. found.SelectMany(f => Library.Used.Contains(f.Key) ? f.Value.Where(v => !v.Unbound) : f.Value).Distinct()];
    }

    internal static string ScenePath(string name) => $"Scenes/{name}";
}
