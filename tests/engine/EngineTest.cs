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

    /// <summary>A second of sound: a ramp that rises by one step a sample.</summary>
    protected void WriteSound(string path)
    {
        const int rate = 8000;
        using var bytes = new MemoryStream();
        using var wave = new BinaryWriter(bytes);
        wave.Write("RIFF"u8); wave.Write(36 + rate * 2); wave.Write("WAVEfmt "u8); wave.Write(16);
        wave.Write((short)1); wave.Write((short)1); wave.Write(rate); wave.Write(rate * 2); wave.Write((short)2); wave.Write((short)16);
        wave.Write("data"u8); wave.Write(rate * 2);
        for (int i = 0; i < rate; i++)
            wave.Write((short)i);
        Write(path, bytes.ToArray());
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
