using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>Texts and whole numbers by key, kept on the device. This base keeps them in memory only.</summary>
public class Store
{
    protected readonly Dictionary<string, string> Values = new(StringComparer.Ordinal);

    public bool Has(string key) => Values.ContainsKey(key);
    public string GetText(string key, string missing = "") => Values.GetValueOrDefault(key, missing);
    public int GetNumber(string key, int missing = 0) => int.TryParse(GetText(key), CultureInfo.InvariantCulture, out int number) ? number : missing;

    public void Set(string key, string value)
    {
        Values[key] = value;
        Changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key) => Changed |= Values.Remove(key);

    public bool Changed
    {
        get => changed;
        protected set => changed = value;
    }

    volatile bool changed;

    /// <summary>Something has been noted since the last flush.</summary>
    bool noted;

    /// <summary>Raised at the start of a flush or a note: who keeps unsaved records writes them now.</summary>
    public event Action? Flushing;

    /// <summary>Writes what has changed. Only an orderly exit waits for the disk.</summary>
    public void Flush(bool wait = false)
    {
        Flushing?.Invoke();
        bool write = Changed || noted;
        // Before writing: a failed write sets it again.
        Changed = noted = false;
        if (write || wait)
            Write(wait);
    }

    /// <summary>
    /// Leaves it to the system when the disk gets what has changed. It outlives the game, whatever ends that, but not a power cut:
    /// for what changes every second, all day long.
    /// </summary>
    public void Note()
    {
        Flushing?.Invoke();
        if (!Changed)
            return;
        (Changed, noted) = (false, true);
        WriteNote();
    }

    /// <summary>How often in a row the disk has refused what was flushed or noted.</summary>
    public virtual int Refused => 0;

    /// <summary>Ends when the disk has what was last flushed, or the system what was last noted, or when it was refused.</summary>
    public virtual Task Written => Task.CompletedTask;

    protected virtual void Write(bool wait) { }

    protected virtual void WriteNote() => Write(wait: false);
}
