using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternfall.Engine;

/// <summary>
/// Keeps all keys in one file, so that what belongs together is never torn apart. A new snapshot is written
/// beside it, flushed and put in its place; the one before stays and is read when the newest can't be.
/// The files belong to the user alone: they hold sign-ins. A second copy of the game is locked out.
/// </summary>
public sealed class FileStore : Store, IDisposable
{
    /// <summary>The file's own key: a checksum over all others.</summary>
    const string Sum = "sum";

    static readonly JsonWriterOptions format = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly FileStream held;
    KeyValuePair<string, string>[]? next;
    Task writer = Task.CompletedTask;
    volatile int refused;

    /// <exception cref="StoreInUseException">Another copy of the game runs on this folder.</exception>
    public FileStore(string folder)
    {
        Folder = folder;
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        held = Hold(Path.Combine(folder, "lock"));
        // A whole snapshot first, were it the older one; then what is left of a damaged one.
        if (!Load(Newest) && !Load(Before) && !Load(Newest, damaged: true) && !Load(Before, damaged: true) && File.Exists(Newest))
            Log.Error($"{Newest} can't be read, and there is none before it: starting anew, the file stays as {SetAside()}");
    }

    public string Folder { get; }
    string Newest => Path.Combine(Folder, "store.json");
    string Before => Path.Combine(Folder, "store.before.json");
    string Coming => Path.Combine(Folder, "store.new.json");

    static FileStream Hold(string file)
    {
        try
        {
            return Open(file, FileMode.OpenOrCreate);
        }
        catch (IOException fault) when (IsShared(fault))
        {
            throw new StoreInUseException($"The game is already running on {Path.GetDirectoryName(file)}.", fault);
        }
    }

    /// <summary>Other faults, a disk that can't be written above all, speak for themselves.</summary>
    static bool IsShared(IOException fault)
    {
        const int onWindows = 32, onLinux = 11, onMac = 35;
        return (fault.HResult & 0xFFFF) == (OperatingSystem.IsWindows() ? onWindows : OperatingSystem.IsMacOS() ? onMac : onLinux);
    }

    static FileStream Open(string file, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(file, options);
    }

    bool Load(string file, bool damaged = false)
    {
        if (!File.Exists(file))
            return false;
        try
        {
            var read = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file));
            if (read is null || read.ContainsValue(null!))
                throw new JsonException("Something is null.");
            if (read.Remove(Sum, out string? sum) && sum != SumOf(read) && !damaged)
                throw new JsonException("It isn't as it was written.");
            foreach (var (key, value) in read)
                Values[key] = value;
            if (file == Before && File.Exists(Newest))
                Log.Warning($"{Newest} can't be read: going on from the snapshot before it; the file stays as {SetAside()}");
            return true;
        }
        catch (Exception fault) when (fault is JsonException or IOException)
        {
            Log.Warning($"{file}: {fault.Message}");
            return false;
        }
    }

    static string SumOf(IEnumerable<KeyValuePair<string, string>> values)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var (key, value) in values)
            sum.AppendData(Encoding.UTF8.GetBytes($"{key}\n{value}\n"));
        return Convert.ToBase64String(sum.GetHashAndReset());
    }

    /// <summary>Moves a damaged file out of the way, or the next write would put it in the place of the good one before.</summary>
    string SetAside()
    {
        string damaged = Path.Combine(Folder, "store.damaged.json");
        File.Move(Newest, damaged, overwrite: true);
        return damaged;
    }

    public override Task Written => writer;
    public override int Refused => refused;

    /// <summary>Takes the snapshot at once and writes it on another thread; if several come in a row, only the last one.</summary>
    protected override void Write(bool wait)
    {
        next = [.. Values];
        writer = writer.ContinueWith(_ => WriteNext(), TaskScheduler.Default);
        if (wait)
            writer.Wait();
    }

    void WriteNext()
    {
        // None is left when an earlier writer has taken the last one.
        if (Interlocked.Exchange(ref next, null) is not { } snapshot)
            return;
        try
        {
            Save(snapshot);
            refused = 0;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{Newest} not written: {fault.Message}");
            refused++;
            Changed = true;
        }
    }

    void Save(KeyValuePair<string, string>[] snapshot)
    {
        using (var file = Open(Coming, FileMode.Create))
        {
            using (var json = new Utf8JsonWriter(file, format))
            {
                json.WriteStartObject();
                foreach (var (key, value) in snapshot)
                    json.WriteString(key, value);
                json.WriteString(Sum, SumOf(snapshot));
                json.WriteEndObject();
            }
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(Newest))
            // Windows would rather not write than lose the rights that somebody has given to the file.
            File.Replace(Coming, Newest, Before, ignoreMetadataErrors: true);
        else
            File.Move(Coming, Newest);
    }

    public void Dispose()
    {
        writer.Wait();
        held.Dispose();
    }
}

public sealed class StoreInUseException(string message, Exception inner) : IOException(message, inner);
