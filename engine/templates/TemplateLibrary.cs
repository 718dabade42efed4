using System.Xml.Linq;

namespace Lanternfall.Engine;

/// <summary>The plans of all templates that were asked for, and the theme they share. Scenes are read by other threads too.</summary>
internal sealed class TemplateLibrary(Resources resources)
{
    readonly Dictionary<string, TemplatePlan?> plans = new(StringComparer.Ordinal);
    // One for all hosts: what is known about types is shared.
    static readonly object reading = new();
    Theme? theme;

    public Resources Resources => resources;
    public Theme Theme => theme ??= new Theme(resources.FindFile("theme.xml") is { } file ? XDocument.Load(file).Root : null);

    /// <summary>Templates that others use, as far as those have been read.</summary>
    public HashSet<string> Used { get; } = [];

    /// <summary>Null, said once in the log, when there is none. Faults are logged at the first reading.</summary>
    public TemplatePlan? Find(string path)
    {
        lock (reading)
            return FindAlone(path);
    }

    TemplatePlan? FindAlone(string path)
    {
        if (plans.TryGetValue(path, out var plan))
            return plan;
        var faults = new List<TemplateFault>();
        plans[path] = plan = Compile(path, faults);
        foreach (var fault in faults)
            Log.Error(fault.ToString());
        if (plan is null && faults.Count == 0)
            Log.Warning($"There is no template \"{path}\"");
        return plan;
    }

    /// <summary>Reads everything again: its files have changed.</summary>
    public void Forget()
    {
        lock (reading)
        {
            plans.Clear();
            theme = null;
        }
    }

    /// <summary>Not kept: for elements that code writes.</summary>
    public TemplatePlan CompileText(string xml, string name, List<TemplateFault> faults)
    {
        lock (reading)
            return new TemplateCompiler(Theme, faults).Compile(new TemplateReader(this, faults).Read(XElement.Parse(xml, LoadOptions.SetLineInfo), name));
    }

    /// <param name="strict">Also asks for what the fields of the components need.</param>
    public TemplatePlan? Compile(string path, List<TemplateFault> faults, bool strict = false)
    {
        lock (reading)
        {
            if (new TemplateReader(this, faults).Read(path) is not { } root)
                return null;
            var compiler = new TemplateCompiler(Theme, faults);
            var plan = compiler.Compile(root);
            if (strict)
                compiler.CheckNeeds();
            return plan;
        }
    }
}
