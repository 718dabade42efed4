using Lanternfall.Engine;

namespace Lanternfall.Tests.Engine;

/// <summary>A headless host on resources that the test writes itself, and what the log says meanwhile.</summary>
public abstract class EngineTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lanternfall-test").FullName;

    /// <param name="more">Folders of further resources.</param>
    protected EngineTest(string? more = null)
    {
        Log.Written += Listen;
        Host = new HeadlessHost(more is null ? folder : $"{folder}{Path.PathSeparator}{more}");
    }

    protected HeadlessHost Host { get; }
    protected List<string> Said { get; } = [];

    /// <summary>A file among the resources.</summary>
    protected void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    protected void Write(string path, byte[] bytes)
    {
        string file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }

    void Listen(LogLevel level, string line)
    {
        if (level > LogLevel.Information)
            lock (Said)
                Said.Add(line);
    }

    public void Dispose()
    {
        Host.Dispose();
        Log.Written -= Listen;
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
