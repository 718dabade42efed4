namespace Lanternfall.Content;

/// <summary>Scene templates that follow from the tables. Asking twice for the same one writes it once.</summary>
sealed class TemplateFiles(string folder)
{
    readonly HashSet<string> written = [];

    /// <param name="path">Below the resources, without extension.</param>
    public void Write(string path, string text)
    {
        if (!written.Add(path))
            return;
        var file = Path.Combine(folder, path + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text + "\n");
    }
}
