using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternfall.Engine;

/// <summary>
/// Keeps all keys in one file, so that what belongs together is never torn apart. A new snapshot is written
/// beside it, flushed and put in its place; the one before stays and is read when the newest can't be. After a power cut the new one
/// may still lie beside it.
/// Notes are snapshots, too, in two files of their own that take turns and are written over where they lie: the disk gets one of many.
/// The files belong to the user alone: they hold sign-ins. A second copy of the game is locked out.
/// </summary>
public sealed class FileStore : Store, IDisposable
{
    /// <summary>The file's own keys: a checksum over all others, how many were written before, and the checksum of the snapshot that was the newest then.</summary>
    const string Sum = "sum", Number = "number", After = "after";

    static readonly JsonWriterOptions format = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly FileStream held;
    Snapshot? next;
    Task writer = Task.CompletedTask;

    /// <summary>Of the last file that was written, and the checksum of the newest snapshot.</summary>
    (int Number, string Sum) last;
    volatile int refused;

    /// <summary>
    /// The disk has taken what it was given last. Until then nothing is only noted: a full disk still has the room of the notes, and the
    /// player would never hear of it.
    /// </summary>
    bool accepts;

    /// <exception cref="StoreInUseException">Another copy of the game runs on this folder.</exception>
    public FileStore(string folder)
    {
        Folder = folder;
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        held = Hold(Path.Combine(folder, "lock"));
        var (newest, before, coming) = (Read(Newest), Read(Before), Read(Coming));
        var later = Notes.Select(file => Read(file)).Append(coming).OfType<Snapshot>().ToArray();
        // Others belong to a snapshot that somebody has replaced. If it is the snapshot that can't be read, the last of all counts.
        var found = newest is null ? later.Append(before).MaxBy(one => one?.Number) : later.Where(one => one.After == newest.Sum).Append(newest).MaxBy(one => one.Number);
        last = (later.Append(newest).Append(before).Max(one => one?.Number ?? 0), newest?.Sum ?? "");
        if (found is not null && newest is null && File.Exists(Newest))
            Log.Warning($"{Newest} can't be read: going on from what was written before or after it; the file stays as {SetAside()}");
        if (found is null && (found = Read(Newest, damaged: true) ?? Read(Before, damaged: true)) is not null)
            Log.Warning($"{Newest} is damaged, and there is none before it: going on from what is left");
        if (found is null && File.Exists(Newest))
            Log.Error($"{Newest} can't be read, and there is none before it: starting anew, the file stays as {SetAside()}");
        // Out of the way of the next save, which is written there.
        if (coming is not null && found == coming && Try(PutInPlace))
            last.Sum = coming.Sum;
        foreach (var (key, value) in found?.Values ?? [])
            Values[key] = value;
    }

    sealed record Snapshot(IReadOnlyCollection<KeyValuePair<string, string>> Values, int Number = 0, string Sum = "", string After = "", bool IsNote = false);

    public string Folder { get; }
    string Newest => Path.Combine(Folder, "store.json");
    string Before => Path.Combine(Folder, "store.before.json");
    string Coming => Path.Combine(Folder, "store.new.json");
    string[] Notes => [Path.Combine(Folder, "store.note0.json"), Path.Combine(Folder, "store.note1.json")];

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

    static Snapshot? Read(string file, bool damaged = false)
    {
        // An empty one was only just begun.
        if (new FileInfo(file) is not { Exists: true, Length: > 0 })
            return null;
        try
        {
            var read = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file));
            if (read is null || read.ContainsValue(null!))
                throw new JsonException("Something is null.");
            if (read.Remove(Sum, out string? sum) && sum != SumOf(read) && !damaged)
                throw new JsonException("It isn't as it was written.");
            // Older versions wrote neither.
            read.Remove(After, out string? after);
            int number = read.Remove(Number, out string? text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : 0;
            return new Snapshot(read, number, sum ?? "", after ?? "");
        }
        catch (Exception fault) when (fault is JsonException or IOException)
        {
            // Nothing to worry about in itself: whoever kills the game may leave a note half written.
            Log.Info($"{file}: {fault.Message}");
            return null;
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

    protected override void Write(bool wait)
    {
        Take(isNote: false);
        if (wait)
            writer.Wait();
    }

    protected override void WriteNote() => Take(isNote: true);

    /// <summary>Takes the snapshot at once and writes it on another thread; if several come in a row, only the last one.</summary>
    void Take(bool isNote)
    {
        // Who has flushed before still wants it on the disk.
        next = new Snapshot([.. Values], IsNote: isNote && next is not { IsNote: false });
        writer = writer.ContinueWith(_ => WriteNext(), TaskScheduler.Default);
    }

    void WriteNext()
    {
        // None is left when an earlier writer has taken the last one.
        if (Interlocked.Exchange(ref next, null) is not { } snapshot)
            return;
        snapshot = snapshot with { IsNote = snapshot.IsNote && accepts };
        accepts = Try(() => Save(snapshot));
        if (accepts)
        {
            refused = 0;
            return;
        }
        refused++;
        Changed = true;
        if (!snapshot.IsNote)
            Try(() => Save(snapshot with { IsNote = true }));
    }

    bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{Newest} not written: {fault.Message}");
            return false;
        }
    }

    void Save(Snapshot snapshot)
    {
        int number = last.Number + 1;
        var values = snapshot.Values.Append(new(Number, number.ToString(CultureInfo.InvariantCulture))).Append(new(After, last.Sum));
        string sum = SumOf(values);
        using (var file = snapshot.IsNote ? Open(Notes[number % 2], FileMode.OpenOrCreate) : Open(Coming, FileMode.Create))
            try
            {
                using (var json = new Utf8JsonWriter(file, format))
                {
                    json.WriteStartObject();
                    foreach (var (key, value) in values)
                        json.WriteString(key, value);
                    json.WriteString(Sum, sum);
                    json.WriteEndObject();
                }
                if (snapshot.IsNote)
                    // What was there may have been longer. Emptied first, the file would go to the disk at once.
                    file.SetLength(file.Position);
                else
                    file.Flush(flushToDisk: true);
            }
            catch (IOException) when (!snapshot.IsNote)
            {
                // Half a save would take the last room of a full disk, and the notes need some to grow.
                file.SetLength(0);
                throw;
            }
        if (!snapshot.IsNote)
            PutInPlace();
        last = (number, snapshot.IsNote ? last.Sum : sum);
    }

    void PutInPlace()
    {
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
